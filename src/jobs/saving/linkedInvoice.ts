import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { formatDate } from '../../engine/format'
import { createLazyPort } from '../../host/lazyPort'
import { isInvoiceCancelled, keepsAmounts } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { pendingReplacementInvoice } from '../../state/pendingReplacement'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { getPolicyOfInvoice } from '../changeStoredInvoice'
import { isFinancialChange } from '../classifyChange'
import type { SaveContext } from './saveContext'

/** A price that somebody was asked to pay changes only together with his invoice, or not at all. */
export async function checkLinkedInvoice({ stored, change, pricing }: SaveContext) {
  const invoice = stored?.invoiceId ? await estimateRepo.getInvoice(stored.invoiceId) : undefined
  if (!invoice || isInvoiceCancelled(invoice) || !isFinancialChange(change)) return undefined
  const { texts: t } = pricing
  const { invoiceNumber: number = '', emailSentAt } = invoice
  if (!getPolicyOfInvoice(invoice).canEdit) {
    showAlert(t.lockedFinancialChangeBlocked.replace('{nummer}', number))
    return 'stop'
  }
  const sent = fillPlaceholders(t.nachVersandBearbeitenInfo, {
    nummer: number,
    datum: formatDate(emailSentAt),
  })
  const isKept = keepsAmounts(invoice)
  const effect = isKept
    ? t.linkedInvoiceStays.replace('{nummer}', number)
    : t.linkedInvoiceEditWarning
  const isWanted = await showConfirm({
    title: t.bearbeiten,
    message: [...(emailSentAt ? [sent] : []), effect].join('\n\n'),
    confirmLabel: isKept ? t.save : t.speichernUndAktualisieren,
    variant: 'warning',
  })
  return isWanted ? undefined : 'stop'
}

type UpdateBilling = (job: EstimateRecord, isPriceChanged: boolean) => Promise<void>

const billing = createLazyPort<UpdateBilling>(async () => undefined)

export const attachBilling = billing.attach

/** Where the price of a job changed and nobody saved it. */
export async function updateBillingOf(job: EstimateRecord) {
  const updateBilling = await billing.use()
  await updateBilling(job, true)
}

/** The job is safe by now: a failure here never fails its save. */
export async function updateLinkedInvoice({ written, change }: SaveContext) {
  if (!written || !(written.invoiceId || pendingReplacementInvoice.get())) return
  try {
    const updateBilling = await billing.use()
    await updateBilling(written, change?.category === 'compliance')
  } catch (failure) {
    console.error('Auto-recalculate linked invoice failed:', failure)
  }
}
