import type { SilverdatPrintout } from './silverdatPrintout'

/** How a calculation writes its figures, and when one of ours agrees with them. */

type Unit = SilverdatPrintout['unit']

export const writeHours = (ze: number) => `${(ze / 100).toFixed(2)} Std.`

export function writeTime(ze: number | undefined, unit: Unit) {
  if (ze === undefined) return '—'
  return unit === 'std' ? writeHours(ze) : `${ze} ZE`
}

export const writeHourlyRate = (rate: number, { currency }: Pick<SilverdatPrintout, 'currency'>) =>
  `${rate.toFixed(2)} ${currency}/Std`

export const writeRate = (ratePerZe: number, printout: SilverdatPrintout) =>
  printout.unit === 'std'
    ? writeHourlyRate(ratePerZe * 100, printout)
    : `${ratePerZe.toFixed(4)} ${printout.currency}/ZE`

/** Figures that would be equal if they were written down. */
const SLACK = 0.000_001

const isWithin = (a: number, b: number, reach: number) => Math.abs(a - b) <= reach + SLACK

/** Some programs round to cents, others to coins of five. */
export function matchesAmount(computed: number, printed: number) {
  const isInCoins = isWithin(printed * 20, Math.round(printed * 20), 0)
  return isWithin(computed, printed, isInCoins ? 0.025 : 0.005)
}

export const matchesSum = (read: number, printed: number) => isWithin(read, printed, 0.05)

/** Ten time units are one work unit. */
export const matchesTime = (aw: number, ze: number) => isWithin(aw * 10, ze, 0.5)

/** Times are whole units, also where adding them up leaves a trace of their binary form. */
export const isSameTime = (a: number, b: number) => isWithin(a, b, 0)
