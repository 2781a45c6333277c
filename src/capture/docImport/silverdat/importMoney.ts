/*
 * Turns the amounts of a read printout into job lists for labour, extra costs, paint and parts,
 * plus an hourly rate. Labour, costs and paint rows go through splitByAmount, which parts the
 * usable ones from those to be named to the user; parts take a path of their own, because equal
 * labels are merged there. importMoney is the entry: it checks permissions and currency, runs the
 * builders and joins what they left out. The builders share no state and only read the printout.
 */
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import type { TextTable } from '../../../locales/types'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { AnalysisContext, DocumentPatch, ImportedCost, ImportedParts } from '../documentTypes'
import { clampLabel, cleanLabel } from './cleanLabel'
import { PLAUSIBLE_RATE } from './silverdatNotes'
import type { SilverdatPrintout } from './silverdatPrintout'

/**
 * The limit itself still passes: 100000 is accepted, 100000.01 is not.
 */
const MOST_MONEY = 100_000

/**
 * False for a missing amount, zero, a negative one and NaN. Rows that pass have a real amount, so
 * the `?? 0` fallbacks further down only satisfy the type checker.
 */
const isValid = (amount: number | undefined) =>
  amount !== undefined && amount > 0 && amount <= MOST_MONEY

/** Discounts and misprints fit into no list of the job, so they are named to the user. */
function splitByAmount<Row>(
  rows: readonly Row[],
  amountOf: (row: Row) => number | undefined,
  nameOf: (row: Row) => string,
) {
  // A row of exactly 0 lands in neither list. A missing amount is left out by name, and so is a
  // good amount whose name comes out empty; a dash fills the gap. An amount of -50 under the name
  // Rabatt gives "Rabatt -50.00".
  return {
    valid: rows.filter((row) => isValid(amountOf(row)) && nameOf(row)),
    leftOut: rows
      .filter((row) => amountOf(row) !== 0 && !(isValid(amountOf(row)) && nameOf(row)))
      .map((row) => `${nameOf(row) || '—'} ${amountOf(row)?.toFixed(2) ?? '—'}`),
  }
}

function importLabour({ labour, unit }: SilverdatPrintout) {
  const nameOf = ({ benennung }: (typeof labour)[number]) => cleanLabel(benennung)
  const { valid, leftOut } = splitByAmount(labour, ({ chf }) => chf, nameOf)
  // `ze` counts hundredths of an hour, so 125 gives 1.25 in `std`. The field is absent unless the
  // document itself is in hours.
  const items = valid.map((row) => ({
    label: nameOf(row),
    amount: row.chf ?? 0,
    sourceLabel: row.benennung,
    ze: row.ze,
    ...(unit === 'std' && { std: Math.round(row.ze) / 100 }),
  }))
  return { items, leftOut }
}

function importCosts({ parts }: SilverdatPrintout) {
  const costs = parts.filter(({ kind }) => kind === 'nebenkosten')
  const nameOf = ({ benennung }: (typeof parts)[number]) => cleanLabel(benennung)
  const { valid, leftOut } = splitByAmount(costs, ({ total }) => total, nameOf)
  const items = valid.map(
    (row): ImportedCost => ({
      label: nameOf(row),
      price: row.total ?? 0,
      sourceLabel: row.benennung,
    }),
  )
  return { items, leftOut }
}

function nameStage(stage: string, t: TextTable) {
  // The capitals serve the comparison alone; an unknown stage keeps its printed spelling. The
  // empty result for ARBEITSAUFWAND makes importPaint use the panel name without a stage.
  const printed = stage.toUpperCase()
  if (printed.startsWith('NEUTEIL')) return t.docImportLackStufeNeuteil
  if (/^OBERFL(?:AE|Ä)CHE/.test(printed)) return t.docImportLackStufeOberflaeche
  if (printed.startsWith('INSTANDSETZUNG')) return t.docImportLackStufeInstandsetzung
  return printed.startsWith('ARBEITSAUFWAND') ? '' : cleanLabel(stage)
}

/** What the material costs beside that of each row. */
function importPaintRest({ lack }: SilverdatPrintout['totals'], t: TextTable): ImportedCost[] {
  // A missing figure counts as 0 and drops out, so the label names just what was charged: a
  // constant of 40 and a disposal of 5.5 give one line of 45.50 that doesn't mention the sample
  // sheet.
  const parts = [
    { name: t.docImportLackKonstante, amount: lack?.konstante ?? 0 },
    { name: t.docImportLackMusterblech, amount: lack?.musterblech ?? 0 },
    { name: t.docImportLackEntsorgung, amount: lack?.entsorgung ?? 0 },
  ].filter(({ amount }) => amount > 0)
  const price = round2(sum(parts.map(({ amount }) => amount)))
  if (!isValid(price)) return []
  const names = parts.map(({ name }) => name).join(', ')
  const label = fillPlaceholders(t.docImportLackRemainder, { parts: names })
  return [{ label, price, sourceLabel: 'Summenblock Lackierung' }]
}

function importPaint({ lackierung, totals }: SilverdatPrintout, t: TextTable) {
  // A stage printed at the end of the name is cut before cleaning: "TUER V.L. NEUTEIL:" becomes
  // "TUER V.L.". The stage comes from `stufe` instead.
  const nameOf = ({ benennung }: (typeof lackierung)[number]) =>
    cleanLabel(benennung.replace(/\s[A-ZÄÖÜ]+:$/, ''))
  const { valid, leftOut } = splitByAmount(lackierung, ({ chf }) => chf, nameOf)
  const lines = valid.map((row): ImportedCost => {
    const [name, stufe] = [nameOf(row), nameStage(row.stufe, t)]
    const label = stufe ? fillPlaceholders(t.docImportLackPanelLabel, { name, stufe }) : name
    return {
      label: clampLabel(label),
      price: row.chf,
      sourceLabel: row.benennung,
      std: row.std,
    }
  })
  // The remainder goes in only beside at least one valid row; it never forms a paint list alone.
  return { items: lines.length > 0 ? [...lines, ...importPaintRest(totals, t)] : [], leftOut }
}

/** Equal parts are one line with the price of both. */
function importParts({ parts }: SilverdatPrintout) {
  // Keyed by the final label, in printed order. An undefined value marks a line that is listed
  // without a price, such as a group header.
  const prices = new Map<string, number | undefined>()
  const leftOut: string[] = []
  for (const { kind, dvn, benennung, anzahl = 1, total } of parts) {
    if (kind === 'nebenkosten') continue
    const name = clampLabel(kind === 'group-header' ? `${dvn} ${benennung}` : benennung)
    // The quantity is part of the key, so "X (2×)" and a single "X" stay two lines.
    const line = anzahl > 1 && kind === 'part' ? clampLabel(`${name} (${anzahl}×)`) : name
    if (!line) continue
    const known = prices.get(line)
    if (isValid(total)) prices.set(line, round2((known ?? 0) + (total ?? 0)))
    else {
      // Registers the label without losing a sum from an earlier equal row. A total of 0 or none
      // passes silently, any other unusable one is named.
      prices.set(line, known)
      if (total) leftOut.push(`${line} ${total.toFixed(2)}`)
    }
  }
  // Two equal rows of 12.50 arrive here as one entry of 25. Lines without a price stay in `lines`
  // but are absent from `prices` and the total.
  const priced = [...prices].filter((entry): entry is [string, number] => entry[1] !== undefined)
  const teile: ImportedParts = {
    lines: [...prices.keys()],
    prices: Object.fromEntries(priced),
    documentTotal: round2(sum(priced.map(([, price]) => price))),
  }
  return { teile, leftOut }
}

function importRate({ totals }: SilverdatPrintout, current: number | undefined) {
  // A rate of 1.25 per unit is 125 per hour. The lower bound is included, the upper one is not,
  // and a rate within half a cent of the current one yields undefined, so no change is proposed.
  const rate = round2((totals.lsfr?.ratePerZe ?? 0) * 100)
  const isPlausible = rate >= PLAUSIBLE_RATE.min && rate < PLAUSIBLE_RATE.max
  const isOther = current === undefined || Math.abs(rate - current) > 0.005
  return isPlausible && isOther ? rate : undefined
}

type MoneyPatch = Pick<
  DocumentPatch,
  'demontageItems' | 'nebenkosten' | 'lackierung' | 'teile' | 'hourlyRate'
>

/** The lists of amounts that enter the job. `leftOut` names those that can't. */
export function importMoney(
  printout: SilverdatPrintout,
  { t, money }: Pick<AnalysisContext, 't' | 'money'>,
  isPaintWithheld: boolean,
): { patch: MoneyPatch; leftOut: string[] } {
  if (!money.fremdAllowed || printout.currency !== 'CHF') return { patch: {}, leftOut: [] }
  const labour = importLabour(printout)
  const costs = importCosts(printout)
  const paint = isPaintWithheld ? { items: [], leftOut: [] } : importPaint(printout, t)
  const parts = money.teilePricingAllowed ? importParts(printout) : undefined
  const hourlyRate = importRate(printout, money.currentHourlyRate)
  // Empty lists are omitted, not passed on: listReadOnlyMoney tests such keys for presence, and an
  // empty array would count as present.
  return {
    patch: {
      ...(labour.items.length > 0 && { demontageItems: labour.items }),
      ...(costs.items.length > 0 && { nebenkosten: costs.items }),
      ...(paint.items.length > 0 && { lackierung: paint.items }),
      ...(parts && parts.teile.lines.length > 0 && { teile: parts.teile }),
      ...(hourlyRate !== undefined && { hourlyRate }),
    },
    leftOut: [labour, costs, paint, parts].flatMap((part) => part?.leftOut ?? []),
  }
}
