/*
 * Turns the stored figures of an invoice row into the small text lines printed under it.
 * `formatInvoiceRowFigureLines` prints them all, `formatDiscountOnlyLines` just the discount, and
 * both share `discountLines`. Helpers give lists of lines, where an empty list means that there is
 * nothing to print. Figures are tested before they are formatted, since their types can't vouch
 * for stored data.
 */
import { formatMoney, formatNumber } from '../../engine/format'
import { round2 } from '../../engine/money'
import type { CurrencyFormat } from '../../engine/types'
import { asList, isFiniteNumber, ownEntry, positiveRate } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { writePanelCount } from '../../locales/writePanelCount'
import type { InvoiceRowFigures } from '../../records/types/invoice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { discountExclusionSuffix } from '../discountExclusionSuffix'

type Figures = InvoiceRowFigures | null | undefined

/** Units, percentages and marks say nothing on their own. */
const PRINTED_ALONE = [
  'ausbeulAW',
  'demontageAW',
  'demontagePauschal',
  'hourlyRate',
  'consumables',
  'teile',
  'fremdleistungen',
  'nebenkosten',
  'discountAmount',
  'surcharges',
  'subBase',
  'subPercentage',
] as const satisfies (keyof InvoiceRowFigures)[]

/**
 * A figure of 0 counts as present, null and undefined do not. Being a type guard, it also spares
 * its callers a further test for null.
 */
export const hasRowFigures = (figures: Figures): figures is InvoiceRowFigures =>
  PRINTED_ALONE.some((name) => (figures?.[name] ?? null) !== null) ||
  asList(figures?.extras).length > 0

/**
 * A key without a text is printed as it stands, so the line isn't lost.
 */
const textOf = (t: TextTable, key: string) => ownEntry(t, key) || key

const inParens = (text: string | undefined) => (text ? ` (${text})` : '')

/** The small lines under the row of a job. They may come from another workshop's file. */
export function formatInvoiceRowFigureLines(
  figures: Figures,
  t: TextTable,
  currency: CurrencyFormat,
  { preDiscountAmount }: { preDiscountAmount?: number | undefined } = {},
): string[] {
  if (!hasRowFigures(figures)) return []
  const money = (amount: unknown) =>
    isFiniteNumber(amount) ? formatMoney(amount, currency) : undefined
  // Gives a list so that a missing value adds nothing once `flat` has run.
  const line = (label: string, value: string | undefined) => (value ? [`${label}: ${value}`] : [])
  // The units decide: without them there is no line, while a missing amount only drops the
  // parentheses.
  const work = (label: string, units: unknown, amount: unknown) =>
    isFiniteNumber(units)
      ? [`${label}: ${formatNumber(units, currency)}${inParens(money(amount))}`]
      : []
  const perHour = (rate: unknown, units = '') =>
    isFiniteNumber(rate) ? `${money(rate)} ${t.pdfProStunde}${units}` : undefined

  // Changes labels only; the figures are not converted.
  const isInHours = figures.awUnit === 'Std'
  const { hourlyRate, demontageRate, subPercentage, subConsumablesSharePct: share } = figures
  const consumables = isInHours ? t.kleinmaterial : t.consumables
  // The order here is the order on paper. Entries may hold no line, one or several, which `flat`
  // makes into one list.
  return [
    line(t.subFigBase, money(figures.subBase)),
    work(repairLabel(figures, t), figures.ausbeulAW, figures.subAusbeulAmount),
    work(
      isInHours ? t.deMontageStdLabel : t.demontageAW,
      figures.demontageAW,
      figures.subDemontageAmount,
    ),
    flatRateLines(figures, t, currency),
    line(
      figures.rateKind === 'ausbeul' ? t.pdfAusbeulAnsatz : t.pdfStundenansatz,
      perHour(hourlyRate, unitsPerHour(figures, t)),
    ),
    line(t.pdfDemontageAnsatz, perHour(demontageRate)),
    line(t.demontagePauschalTotalRowLabel, money(figures.demontagePauschal)),
    line(
      consumables + inParens(isFiniteNumber(share) ? `${share}%` : undefined),
      money(figures.consumables),
    ),
    line(t.teileTotalRowLabel, money(figures.teile)),
    line(t.fremdleistungenTotalRowLabel, money(figures.fremdleistungen)),
    line(t.nebenkostenTotalRowLabel, money(figures.nebenkosten)),
    line(t.zuschlaege, money(figures.surcharges)),
    asList(figures.subExclusionKeys)
      .filter(Boolean)
      .map((key) => textOf(t, key)),
    line(t.subFigShare, isFiniteNumber(subPercentage) ? `${subPercentage}%` : undefined),
    discountLines(figures, t, currency, preDiscountAmount),
  ].flat()
}

/**
 * A missing unit is treated as `AW`, as in `flatRateLines`.
 */
function repairLabel({ awUnit }: InvoiceRowFigures, t: TextTable) {
  if (awUnit === 'Std') return t.ausbeulenStd
  return awUnit === 'UT' ? t.upexPdrColumn : t.ausbeulenAW
}

function flatRateLines(
  { extras, awUnit }: InvoiceRowFigures,
  t: TextTable,
  currency: CurrencyFormat,
) {
  const unit = { AW: ` ${t.aw}`, Std: ` ${t.invoiceRowFiguresHoursUnit}`, UT: '' }[awUnit ?? 'AW']
  // Extras without a usable number of units are skipped, though they did count in `hasRowFigures`.
  return asList(extras)
    .filter(({ aw }) => isFiniteNumber(aw))
    .map(({ key, aw, count }) => {
      // A count of 0 would come through as a number, so `undefined` replaces it below and no
      // parentheses are printed.
      const panels = count && writePanelCount(count, t)
      return `${textOf(t, key)}: ${formatNumber(aw, currency)}${unit}${inParens(panels || undefined)}`
    })
}

/**
 * Tells how many units make an hour, behind the hourly rate. That helps only where units are
 * printed, so it needs `AW` as the stated unit, some units and a positive count; a missing unit
 * isn't taken for `AW` here.
 */
function unitsPerHour(figures: InvoiceRowFigures, t: TextTable) {
  const { awUnit, ausbeulAW, demontageAW, extras } = figures
  const count = positiveRate(figures.awPerHour)
  const hasUnits = ausbeulAW || demontageAW || asList(extras).length > 0
  if (awUnit !== 'AW' || !hasUnits || !count) return ''
  return inParens(fillPlaceholders(t.invoiceRowFiguresAwPerHour, { count }))
}

/** Gross and discount, where there is one. */
function discountLines(
  figures: InvoiceRowFigures,
  t: TextTable,
  currency: CurrencyFormat,
  preDiscountAmount: number | undefined,
) {
  // A discount of zero or less prints nothing, not even the gross amount.
  if (!positiveRate(figures.discountAmount)) return []
  const discount = formatRowDiscountLine(figures, t, currency)
  return isFiniteNumber(preDiscountAmount)
    ? [`${t.invoiceRowBrutto}: ${formatMoney(preDiscountAmount, currency)}`, discount]
    : [discount]
}

/**
 * The discount is stored as a positive amount and printed as a negative one: 10 becomes -10.
 */
function formatRowDiscountLine(
  figures: InvoiceRowFigures,
  t: TextTable,
  currency: CurrencyFormat,
): string {
  const { discountPercent, discountAmount = 0 } = figures
  const { discountExclTeile, discountExclFremd, discountExclNebenkosten } = figures
  const exclusions = discountExclusionSuffix(
    discountExclTeile,
    discountExclFremd,
    discountExclNebenkosten,
    t,
  )
  // What the discount leaves out is told only together with its percentage.
  const terms = isFiniteNumber(discountPercent) ? `${discountPercent}%${exclusions}` : undefined
  return `${t.invoiceRowDiscount}${inParens(terms)}: ${formatMoney(-discountAmount, currency)}`
}

/** For invoices that show the discount but no other figures. */
export function formatDiscountOnlyLines(
  rowAmount: number | undefined,
  figures: Figures,
  t: TextTable,
  currency: CurrencyFormat,
): string[] {
  // Null figures make this undefined as well; they are tested again below so that the type is
  // narrowed.
  const discount = positiveRate(figures?.discountAmount)
  if (!figures || !discount || !isFiniteNumber(rowAmount)) return []
  // The row amount already has the discount taken off, so adding it back gives the gross: 90 and
  // 10 make 100.
  return discountLines(figures, t, currency, round2(rowAmount + discount))
}
