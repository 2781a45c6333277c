/*
 * Reads a typed or numeric percentage, checks it against the permitted range and wraps a
 * percentage into payment terms.
 */
import { isFiniteNumber } from '../../engine/values'
import type { PaymentModel } from '../types/paymentModel'
import { roundCents } from './subAmount'

export const SUB_PERCENT_MIN = 1
export const SUB_PERCENT_MAX = 100

export const isValidSubPercent = (value: unknown) =>
  isFiniteNumber(value) && value >= SUB_PERCENT_MIN && value <= SUB_PERCENT_MAX

/** The share that two workshops have agreed on, as somebody types it: "12,5 %". */
export function parsePercentInput(input: number | string): number | undefined {
  // "12,5 %" becomes "12.5"; the sign must go before the pattern is tried.
  const text = String(input).trim().replace(/\s*%$/, '').replace(',', '.')
  const isNumber = typeof input === 'number' || /^\d+(\.\d*)?$/.test(text)
  const percent = isNumber ? Number(text) : undefined
  // The range is checked before rounding: 0.999 is refused, not raised to 1.
  return isValidSubPercent(percent) ? roundCents(Number(percent)) : undefined
}

export const percentagePaymentModel = (percentage: number): PaymentModel => ({
  type: 'percentage',
  percentage,
  percentageBase: 'net_after_discount',
})
