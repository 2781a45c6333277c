/*
 * Tells the user in toasts how the issuing of an invoice ended. What became of payments on
 * replaced invoices comes first, through tellPayments; then one toast follows for the outcome, in
 * which a taken number is an error and the rest is a success or a warning. The early returns keep
 * these apart, so the order of the checks matters.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { IssueResult } from './issueInvoiceCore'
import { tellPayments } from './takeOverPayments'

/** A car was added by itself: whoever doesn't want that learns what to do. */
function withBilledCar(
  text: string,
  { rentalAutoAdded, customerSnapshot, currency }: InvoiceRecord,
) {
  if (!rentalAutoAdded) return text
  const { rentalNumber: nummer = '', rentalGrossTotal = 0 } = customerSnapshot ?? {}
  const betrag = formatMoney(rentalGrossTotal, getCurrencyFormat(currency))
  const suffix = fillPlaceholders(currentTexts().rentalAutoBilledToastSuffix, { nummer, betrag })
  // A full stop at the very end goes, so that the suffix follows the last word directly.
  return text.replace(/\.$/, '') + suffix
}

/** Without a work folder there is nobody to verify a number with, and nothing to tell of it. */
export async function tellIssue({
  halves,
  outcome,
  warning,
  replaced = [],
  moved = [],
}: IssueResult) {
  const t = currentTexts()
  tellPayments(halves, replaced, moved)
  if (outcome === 'taken') return showToast({ text: t.issueVerifyFailedToast, tone: 'error' })
  // The folder is asked about only after an offline outcome. If none is in use, the usual text for
  // an issued invoice follows.
  if (outcome === 'offline' && (await isWorkFolderInUse())) {
    return showToast({ text: withBilledCar(t.issueOfflineWarn, halves[0]) })
  }
  // Two halves numbered 12 and 13 read as "12 + 13".
  const numbers = halves.map(({ invoiceNumber }) => invoiceNumber).join(' + ')
  const issued = isCreditNote(halves[0])
    ? t.gutschriftErfolgreich.replace('{nummer}', numbers)
    : withBilledCar(t.issueSuccessToast.replace('{number}', numbers), halves[0])
  if (!warning?.shouldWarn) return showToast({ text: issued, tone: 'success' })
  showToast({ text: `${issued}\n${t.issueStaleVaultWarn}`, tone: 'warning' })
}
