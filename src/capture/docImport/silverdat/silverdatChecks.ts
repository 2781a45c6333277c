/*
 * Compares the figures of a printout with each other, and its dent times with the results of the
 * tariff probe. Each check gives a pass, a fail, or 'na' where the figures it needs are missing; a
 * net total that doesn't add up is also 'na'. Times are compared in units of a hundred to the hour
 * and turned into the printout's own unit only for the label. The labour rates worked out here
 * also serve the notes, so both agree on which rows have none.
 */
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import type { TextTable } from '../../../locales/types'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { AnalysisContext, DocumentImportCheck } from '../documentTypes'
import { listNames } from '../listNames'
import { TRUNK_CHOICE } from './dvnTable'
import {
  isSameTime,
  matchesAmount,
  matchesSum,
  writeHours,
  writeRate,
  writeTime,
} from './printedFigures'
import { isTimed, type ProbeResult } from './probeAw'
import type { DentRow, LabourRow, SilverdatPrintout } from './silverdatPrintout'

type Check = Omit<DocumentImportCheck, 'id'>
type Values = Parameters<typeof fillPlaceholders>[1]

const skip = (text: string, values: Values = {}): Check => ({
  state: 'na',
  label: fillPlaceholders(text, values),
})

/**
 * `rowIds` is left out, not set to an empty list, when there is no row to point to.
 */
const judge = (isRight: boolean, text: string, values: Values, rowIds?: string[]): Check => ({
  state: isRight ? 'pass' : 'fail',
  label: fillPlaceholders(text, values),
  ...(rowIds && rowIds.length > 0 && { rowIds }),
})

/** For rows that the review doesn't show, so that they are found in the document. */
const withNames = (check: Check, rows: readonly { benennung: string; dvn: string }[]): Check => ({
  ...check,
  label: [check.label, listNames(rows.map((row) => `${row.dvn} ${row.benennung}`.trim()))]
    .filter(Boolean)
    .join(' — '),
})

/** Where the review shows them. */
const idsOf = (rows: readonly DentRow[]) =>
  rows.flatMap(({ entry, dvn }) =>
    entry?.target === TRUNK_CHOICE ? ['trunkUpper', 'trunkLower'] : (entry?.target ?? dvn),
  )

/**
 * A row without a time counts as 0, so a time that couldn't be read shows up as a difference from
 * the printed sum.
 */
const sumTimes = (rows: readonly { ze: number | undefined }[]) => sum(rows.map(({ ze = 0 }) => ze))

/**
 * The extras include the set-up time as well as the surcharges of single rows.
 */
const dentTime = ({ lsfr, lsfrExtras }: SilverdatPrintout) => sumTimes(lsfr) + sumTimes(lsfrExtras)

function checkDentCounts({ lsfr }: SilverdatPrintout, t: TextTable): Check {
  const counted = lsfr.filter(({ anzahl }) => anzahl !== undefined)
  if (counted.length === 0) return skip(t.docImportCheckAnzahlNa)
  // The number printed in the row must equal the sum of the lines below it: 12 is right with 8 and
  // 4, wrong with 8 and 3. Rows without a printed number were set aside above.
  const wrong = counted.filter(({ anzahl, details }) => anzahl !== sum(details.map(({ n }) => n)))
  const values = { ok: counted.length - wrong.length, n: counted.length }
  return judge(wrong.length === 0, t.docImportCheckAnzahl, values, idsOf(wrong))
}

function checkDentTime(printout: SilverdatPrintout, t: TextTable): Check {
  const printed = printout.totals.lsfr?.ze
  if (printed === undefined) return skip(t.docImportCheckZeNa)
  const read = dentTime(printout)
  return judge(isSameTime(read, printed), t.docImportCheckZe, {
    printed: writeTime(printed, printout.unit),
    read: writeTime(read, printout.unit),
  })
}

function checkTariff(
  { lsfr }: SilverdatPrintout,
  probe: readonly ProbeResult[],
  { t, baseAwFor }: AnalysisContext,
): Check {
  // Rows with a typed time are only counted for the label; their times aren't judged here.
  const m = lsfr.filter((row) => isTimed(row) && row.manual).length
  const n = probe.length
  if (!baseAwFor || n + m === 0) return skip(t.docImportCheckAwNa)
  if (n === 0) return skip(t.docImportCheckAwAllManual, { m })
  const off = probe.filter(({ verdict }) => verdict === 'off')
  const d = probe.filter(({ verdict }) => verdict === 'mixed-size').length
  // Mixed sizes take precedence over typed times in the choice of the text, though both numbers
  // are passed on.
  const text =
    d > 0 ? t.docImportCheckAwMixed : m > 0 ? t.docImportCheckAwManual : t.docImportCheckAw
  // Rows of mixed size are neither right nor wrong. Of 10 probed rows with 1 off and 2 mixed, 7
  // are ok and the check fails for the one; with none off it passes, with 8 ok.
  const values = { ok: n - off.length - d, n, m, d }
  return judge(off.length === 0, text, values, idsOf(off.map(({ row }) => row)))
}

function checkSurcharges({ lsfr, lsfrExtras, totals }: SilverdatPrintout, t: TextTable): Check {
  // Leaves out the set-up time, whose parentIndex is -1 and which has no row to be a quarter of.
  const lines = lsfrExtras.filter(({ parentIndex }) => parentIndex >= 0)
  if (lines.length === 0) return skip(t.docImportCheck25Na)
  const rate = totals.lsfr?.ratePerZe
  const right = lines.filter(({ parentIndex, ze, chf }) => {
    const whole = lsfr[parentIndex]?.ze
    // A surcharge is a quarter of its row's time, give or take one unit for rounding. For a row of
    // 50 units the quarter is 12.5, rounded to 13, so 12, 13 and 14 are accepted. A row that is
    // missing or has no time makes its surcharge wrong.
    if (whole === undefined || Math.abs(ze - Math.round(whole / 4)) > 1) return false
    // Without a rate or an amount the time alone decides.
    return rate === undefined || chf === undefined || matchesAmount(ze * rate, chf)
  })
  const values = { ok: right.length, n: lines.length }
  const wrong = lines.filter((line) => !right.includes(line))
  return withNames(
    judge(wrong.length === 0, t.docImportCheck25, values),
    wrong.flatMap(({ parentIndex }) => lsfr[parentIndex] ?? []),
  )
}

function checkLabourTime({ labour, totals, unit }: SilverdatPrintout, t: TextTable): Check {
  const { categories } = totals
  // One category without a time would make the printed sum too low, so the check then doesn't run.
  // The length is tested too because `every` is true for an empty list.
  const isWhole = categories.length > 0 && categories.every(({ ze }) => ze !== undefined)
  if (labour.length === 0 || !isWhole) return skip(t.docImportCheckLabourNa)
  const [printed, read] = [sumTimes(categories), sumTimes(labour)]
  return judge(isSameTime(printed, read), t.docImportCheckLabour, {
    printed: writeTime(printed, unit),
    read: writeTime(read, unit),
  })
}

/** By the category of the row, where they are not all paid alike. */
export function readLabourRates({ totals }: SilverdatPrintout) {
  const all = new Set<number>()
  const byArt = new Map<string | undefined, Set<number>>()
  for (const { art, ratePerZe } of totals.categories) {
    if (ratePerZe === undefined) continue
    all.add(ratePerZe)
    byArt.set(art, (byArt.get(art) ?? new Set()).add(ratePerZe))
  }
  // Two different rates leave the answer open, and no rate is better than a guessed one.
  const only = (rates: Set<number> | undefined) => (rates?.size === 1 ? [...rates][0] : undefined)
  // A rate shared by all categories holds for every row, even one without a category. If K costs
  // 1.20 and M 1.40 per unit, a K row gets 1.20 and a row without a category gets undefined.
  return ({ art }: LabourRow) => only(all) ?? (art ? only(byArt.get(art)) : undefined)
}

function checkLabourPrices(printout: SilverdatPrintout, t: TextTable): Check {
  const rateOf = readLabourRates(printout)
  const rows = printout.labour.map((row) => ({ row, rate: rateOf(row) }))
  const rated = rows.filter(({ rate }) => rate !== undefined)
  // Rows without a rate are left out of the verdict, but their number changes the text, so that a
  // pass doesn't seem to cover them.
  const u = rows.length - rated.length
  if (rated.length === 0)
    return rows.length > 0
      ? skip(t.docImportCheckPriceUnratedNa, { n: rows.length })
      : skip(t.docImportCheckPriceNa)
  // A row that has a rate but no amount counts as wrong.
  const wrong = rated.filter(
    ({ row: { ze, chf }, rate = 0 }) => chf === undefined || !matchesAmount(ze * rate, chf),
  )
  // Rates are made unique after writing, so two that look the same in print are shown once.
  const rates = [...new Set(rated.map(({ rate = 0 }) => writeRate(rate, printout)))]
  const values = { rate: rates.join(' · '), ok: rated.length - wrong.length, n: rated.length, u }
  const check = judge(
    wrong.length === 0,
    u > 0 ? t.docImportCheckPriceUnrated : t.docImportCheckPrice,
    values,
    wrong.map(({ row }) => row.dvn || row.benennung),
  )
  return withNames(
    check,
    wrong.map(({ row }) => row),
  )
}

function checkLabourTotal(printout: SilverdatPrintout, t: TextTable): Check {
  const { totals, labour, unit } = printout
  const { ze, amount } = totals.summeArbeitsloehne ?? {}
  if (ze === undefined || amount === undefined) return skip(t.docImportCheckClosureNa)
  // The printed total covers ordinary labour and dent repair together, so both go into the time
  // and, below, into the amount.
  const readZe = sumTimes(labour) + dentTime(printout)
  const lines = [...totals.categories, totals.lsfr]
  // Amounts come from the lines of the totals, not from the rows; a line without one adds 0.
  const readChf = sum(lines.map((line) => line?.amount ?? 0))
  return judge(isSameTime(readZe, ze) && matchesSum(readChf, amount), t.docImportCheckClosure, {
    printedZe: writeTime(ze, unit),
    printedChf: amount.toFixed(2),
    readZe: writeTime(readZe, unit),
    readChf: readChf.toFixed(2),
  })
}

function checkPaintWage({ lackierung, totals }: SilverdatPrintout, t: TextTable): Check {
  // Without a wage total of its own, the wage amount takes its place; if both are missing, that
  // comparison is left out below.
  const { lohnZeit, lohnRate, lohnChf, summeLohn = lohnChf } = totals.lack ?? {}
  if (lackierung.length === 0) return skip(t.docImportCheckLackNa)
  if (lohnZeit === undefined || lohnRate === undefined) return skip(t.docImportCheckLackLohnNa)
  // The rate is by the hour and `ze` in hundredths of one: 150 units at 120.00 make 180.00.
  const wageOf = (ze: number) => (ze * lohnRate) / 100
  // Rounding removes the error of binary fractions, as 1.15 * 100 gives 114.99999999999999.
  const [printed, read] = [Math.round(lohnZeit * 100), sumTimes(lackierung)]
  // The amount of a row includes its material, while the wage total doesn't. That is why material
  // is added for the rows and left out for the sum.
  const isRight =
    isSameTime(printed, read) &&
    lackierung.every(({ ze, chf, materialkosten = 0 }) =>
      matchesAmount(wageOf(ze) + materialkosten, chf),
    ) &&
    (summeLohn === undefined || matchesSum(wageOf(read), summeLohn))
  const values = { printed: writeHours(printed), read: writeHours(read) }
  return { ...judge(isRight, t.docImportCheckLackLohn, values), withholds: 'lackierung' }
}

function checkPaintTotal({ lackierung, totals }: SilverdatPrintout, t: TextTable): Check {
  if (lackierung.length === 0) return skip(t.docImportCheckLackNa)
  const printed = totals.summeLackierung
  if (printed === undefined) return skip(t.docImportCheckLackClosureNa)
  const { konstante = 0, musterblech = 0, entsorgung = 0 } = totals.lack ?? {}
  // The rows' amounts already hold their material, so only the three extra items are added, each
  // as 0 where it isn't printed.
  const read = sum([...lackierung.map(({ chf }) => chf), konstante, musterblech, entsorgung])
  const values = { printed: printed.toFixed(2), read: read.toFixed(2) }
  return {
    ...judge(matchesSum(read, printed), t.docImportCheckLackClosure, values),
    withholds: 'lackierung',
  }
}

/** Each part of the sum, or nothing where the document has it and doesn't say how much. */
function listPartSums({ totals, parts, lackierung }: SilverdatPrintout) {
  const { ersatzteile, kleinmaterial, summeErsatzteile, summeNebenkosten, nebenkosten } = totals
  // One of the two is enough for a sum, with the other as 0. Only when both are missing does it
  // stay open.
  const single =
    ersatzteile === undefined && kleinmaterial === undefined
      ? undefined
      : (ersatzteile ?? 0) + (kleinmaterial ?? 0)
  // No rows means that the part really is 0. With rows but no printed sum it is unknown, and
  // undefined makes checkNetTotal skip.
  const zeroWithout = (rows: readonly unknown[]) => (rows.length === 0 ? 0 : undefined)
  const isCost = ({ kind }: (typeof parts)[number]) => kind === 'nebenkosten'
  // The printed sum of a group goes before its single figures. Labour has no fallback to 0, so
  // without its total the net isn't checked. Group headers count with the parts, not the costs.
  return [
    summeErsatzteile ?? single ?? zeroWithout(parts.filter((part) => !isCost(part))),
    summeNebenkosten ?? nebenkosten ?? zeroWithout(parts.filter(isCost)),
    totals.summeArbeitsloehne?.amount,
    totals.summeLackierung ?? zeroWithout(lackierung),
  ]
}

function checkNetTotal(printout: SilverdatPrintout, t: TextTable): Check {
  const printed = printout.totals.reparaturNetto
  const sums = listPartSums(printout)
  if (printed === undefined || sums.includes(undefined)) return skip(t.docImportCheckNettoNa)
  const read = sum(sums.map((part) => part ?? 0))
  const values = {
    printed: printed.toFixed(2),
    read: read.toFixed(2),
    delta: round2(printed - read).toFixed(2),
  }
  // A difference doesn't fail but stays 'na' and names the gap: 1000.00 printed against 950.00
  // read gives a delta of 50.00.
  return matchesSum(read, printed)
    ? judge(true, t.docImportCheckNetto, values)
    : skip(t.docImportCheckNettoOpen, values)
}

function checkCodes({ lsfr }: SilverdatPrintout, t: TextTable): Check {
  const unknown = lsfr.filter(({ entry }) => !entry)
  const targets = lsfr.map(({ entry }) => entry?.target)
  // Marks the second and later rows with the same target, not the first: of A, B, A only the last.
  // Unknown codes have no target and must be kept out, or they would count as repeats of each
  // other.
  const twice = lsfr.filter(({ entry }, index) => entry && targets.indexOf(entry.target) < index)
  const wrong = [...unknown, ...twice]
  if (wrong.length === 0) return judge(true, t.docImportCheckDvnOk, { n: lsfr.length })
  const values = { unknown: unknown.length, dup: twice.length }
  // Only the unknown codes serve as row ids; the label names the repeated rows as well.
  const codes = unknown.map(({ dvn }) => dvn)
  return withNames(judge(false, t.docImportCheckDvnBad, values, codes), wrong)
}

/** The document against itself and against the job's tariff. */
export function silverdatChecks(
  printout: SilverdatPrintout,
  context: AnalysisContext,
  probe: readonly ProbeResult[],
): DocumentImportCheck[] {
  const { t } = context
  // The order here is the order of the result, whatever the numbers in the ids. It holds because
  // none of the keys is a plain integer, which JavaScript would move to the front.
  const checks: { [id: string]: Check } = {
    'c-s1': checkDentCounts(printout, t),
    'c-s2': checkDentTime(printout, t),
    'c-s5': checkTariff(printout, probe, context),
    'c-s6': checkSurcharges(printout, t),
    'c-s3': checkLabourTime(printout, t),
    'c-s4': checkLabourPrices(printout, t),
    'c-s8': checkLabourTotal(printout, t),
    'c-s9': checkPaintWage(printout, t),
    'c-s10': checkPaintTotal(printout, t),
    'c-s11': checkNetTotal(printout, t),
    'c-s7': checkCodes(printout, t),
  }
  return Object.entries(checks).map(([id, check]) => ({ id, ...check }))
}
