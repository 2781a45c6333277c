import type { TextTable } from '../locales/types'
import { toPlainDecimal } from '../utils/parseDecimal'

export type NumberRules = {
  region: string
  min?: number | undefined
  max?: number | undefined
  /** What becomes of a number above `max`: it is refused, or counts as `max`. */
  beyondMax?: 'refused' | 'cut' | undefined
  /** Most decimals that may be typed. */
  decimals: number
}

/** A sentence about the text, in the language of the screen. */
export type Remark = (t: TextTable) => string

type Reading =
  | { isValid: true; number: number | undefined; remark?: Remark }
  | { isValid: false; remark: Remark }

/**
 * More decimals than the field takes are refused, not rounded: somebody who types 1.234 into a
 * money field mostly means a thousand, and must not be billed 1.23.
 */
export function readNumberText(text: string, rules: NumberRules): Reading {
  const { region, min = -Infinity, max = Infinity, beyondMax = 'refused', decimals } = rules
  if (text.trim() === '') return { isValid: true, number: undefined }
  const plain = toPlainDecimal(text, region)
  if (plain === undefined) return { isValid: false, remark: describeNumber(rules) }
  if ((plain.split('.')[1] ?? '').length > decimals) {
    return { isValid: false, remark: describeDecimals(decimals) }
  }
  const number = Number(plain)
  const isAbove = number > max
  if (number < min || (isAbove && beyondMax === 'refused')) {
    return { isValid: false, remark: describeRange(rules) }
  }
  if (!isAbove) return { isValid: true, number }
  const limit = write(max, rules)
  return { isValid: true, number: max, remark: (t) => t.numberAtMost.replace('{max}', limit) }
}

const write = (number: number, rules: NumberRules) => writeNumberText(number, rules, false)

function describeNumber(rules: NumberRules): Remark {
  if (rules.min !== undefined && rules.max !== undefined) return describeRange(rules)
  const example = write(rules.decimals > 0 ? 12.5 : 12, rules)
  return (t) => t.numberLike.replace('{example}', example)
}

const describeDecimals =
  (decimals: number): Remark =>
  (t) =>
    decimals === 0 ? t.numberWhole : t.numberDecimals.replace('{count}', String(decimals))

function describeRange(rules: NumberRules): Remark {
  const { min, max } = rules
  const lowest = min === undefined ? '' : write(min, rules)
  const highest = max === undefined ? '' : write(max, rules)
  return (t) => {
    const sentence = !highest ? t.numberAtLeast : lowest ? t.numberBetween : t.numberAtMost
    return sentence.replace('{min}', lowest).replace('{max}', highest)
  }
}

const formats = new Map<string, Intl.NumberFormat>()

/** Making one takes longer than a hundred numbers, and a key in a table writes dozens. */
function getFormat(minimumFractionDigits: number, maximumFractionDigits: number) {
  const key = `${minimumFractionDigits}-${maximumFractionDigits}`
  const known = formats.get(key)
  if (known) return known
  const format = new Intl.NumberFormat('en', {
    useGrouping: false,
    minimumFractionDigits,
    maximumFractionDigits,
  })
  formats.set(key, format)
  return format
}

/** Ungrouped, with the region's decimal sign, so that it reads back as the same number. */
export function writeNumberText(
  number: number | undefined,
  { region, decimals }: NumberRules,
  fixed: boolean,
): string {
  if (number === undefined || !Number.isFinite(number)) return ''
  return writeDecimalSign(getFormat(fixed ? decimals : 0, decimals).format(number), region)
}

export const writeDecimalSign = (text: string, region: string) =>
  region === 'CH' || region === 'AU' ? text : text.replace('.', ',')
