import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { FORCEABLE_REPORT_SLOTS } from '../../records/numbering/forcedReportCounters'
import { getReportCounter } from '../../records/numbering/reportNumbering'
import { invoicePrefixOf, numberStem } from '../../storage/numbering/invoiceNumbers'
import { getAllReportNumberNumerics } from '../../storage/repository/numbersInUse'
import { currentTexts } from '../../storage/stores/currentTexts'
import { readStoredSettings, useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  type ForcedNumbers,
  INVOICE_SLOT,
  noteForcedNumbers,
} from '../../vault/shared/forcedNumbers'

/** The next numbers that were typed since the settings were stored. */
function findTypedNumbers(): ForcedNumbers {
  const [stored, typed] = [readStoredSettings(), useSettings.getState()]
  const numbers: ForcedNumbers = {}
  for (const { slotKey, documentType, jobType } of FORCEABLE_REPORT_SLOTS) {
    const [before, next] = [stored, typed].map(({ reportCounters }) =>
      getReportCounter(reportCounters, documentType, jobType),
    )
    if (next && next !== before) numbers[slotKey] = { next, text: String(next) }
  }
  const { invoiceNextNumber: next, invoiceNextNumberStr: text = String(next) } = typed
  if (next && next !== stored.invoiceNextNumber) numbers[INVOICE_SLOT] = { next, text }
  return numbers
}

/**
 * Without it the other devices would raise a lower number again. Throws for the number of an invoice
 * that exists. Gives what to do once the settings are stored; nothing where no number was typed.
 */
export async function prepareTypedNumbers() {
  const numbers = findTypedNumbers()
  if (Object.keys(numbers).length === 0 || !(await isWorkFolderInUse())) return undefined
  const invoice = numbers[INVOICE_SLOT]
  const prefix = invoicePrefixOf(useSettings.getState())
  const used = invoice && (await getAllReportNumberNumerics(numberStem(prefix)))
  if (used?.has(invoice?.next ?? 0)) {
    const number = `${prefix}${invoice?.text}`
    throw new Error(fillPlaceholders(currentTexts().forceSetNumberInUse, { number }))
  }
  return () => noteForcedNumbers(numbers)
}
