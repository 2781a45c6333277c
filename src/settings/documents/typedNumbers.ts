import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { FORCEABLE_REPORT_SLOTS } from '../../records/numbering/forcedReportCounters'
import { formatReportNumber } from '../../records/numbering/formatReportNumber'
import { invoicePrefixOf, numberStem } from '../../storage/numbering/invoiceNumbers'
import { INVOICE_SERIES, reportSeries, stemOf } from '../../storage/numbering/numberSeries'
import {
  getAllReportNumberNumerics,
  getMaxReportNumberWithPadding,
} from '../../storage/repository/numbersInUse'
import { currentTexts } from '../../storage/stores/currentTexts'
import { readStoredSettings, useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { type ForcedNumbers, noteForcedNumbers } from '../../vault/shared/forcedNumbers'

const FORCEABLE_SERIES = [
  INVOICE_SERIES,
  ...FORCEABLE_REPORT_SLOTS.map(({ documentType, jobType }) => reportSeries(documentType, jobType)),
]

/**
 * The next numbers that were typed since the settings were stored. Under a new prefix each device begins
 * anew by itself.
 */
function findTypedNumbers(): ForcedNumbers {
  const [stored, typed] = [readStoredSettings(), useSettings.getState()]
  const numbers: ForcedNumbers = {}
  for (const series of FORCEABLE_SERIES) {
    const next = series.nextOf(typed)
    const isBegun = next === 1 && stemOf(series, typed) !== stemOf(series, stored)
    if (!next || next === series.nextOf(stored) || isBegun) continue
    const text = series.textOf(typed) ?? String(next)
    numbers[series.slotKey] = { next, text, stem: stemOf(series, typed) }
  }
  return numbers
}

/**
 * Without it the other devices would raise a lower number again. Throws for the number of an invoice
 * that exists. Gives what to do once the settings are stored, and the highest numbers that were given
 * beyond those typed; nothing where no number was typed.
 */
export async function prepareTypedNumbers() {
  const numbers = findTypedNumbers()
  if (Object.keys(numbers).length === 0 || !(await isWorkFolderInUse())) return undefined
  const invoice = numbers[INVOICE_SERIES.slotKey]
  const prefix = invoicePrefixOf(useSettings.getState())
  const used = invoice && (await getAllReportNumberNumerics(numberStem(prefix)))
  if (used?.has(invoice?.next ?? 0)) {
    const number = `${prefix}${invoice?.text}`
    throw new Error(fillPlaceholders(currentTexts().forceSetNumberInUse, { number }))
  }
  return { share: () => noteForcedNumbers(numbers), beyond: await listNumbersBeyond(numbers) }
}

/** New documents go on after them, whatever was typed. */
async function listNumbersBeyond(numbers: ForcedNumbers) {
  const found = Object.values(numbers).map(async ({ next, stem = '' }) => {
    const { max, maxPadWidth } = await getMaxReportNumberWithPadding(stem)
    return max >= next ? formatReportNumber(stem, max, Math.max(3, maxPadWidth)) : []
  })
  return (await Promise.all(found)).flat()
}
