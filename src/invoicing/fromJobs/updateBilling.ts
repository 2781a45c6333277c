import { showAlert } from '../../dialogs/notice'
import type { EstimateRecord } from '../../records/types/estimate'
import { pendingReplacementInvoice } from '../../state/pendingReplacement'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { recalculateLinkedInvoice } from './recalculateLinkedInvoice'
import { replaceInvoice } from './replaceInvoice'

/** After the save of a job: bills it anew where that was waited for, or brings its invoice up to date. */
export async function updateBilling({ id, invoiceId }: EstimateRecord, isInvoiceOutdated: boolean) {
  const pending = pendingReplacementInvoice.get()
  if (pending?.jobIds.includes(id)) {
    pendingReplacementInvoice.close()
    await replaceInvoice(pending.replacedId, pending.jobIds)
  } else if (invoiceId && isInvoiceOutdated) {
    const refusal = await recalculateLinkedInvoice(invoiceId).catch(errorText)
    if (refusal) showAlert(refusal)
    else await offerNewMail(invoiceId)
  }
}

/** The customer goes by what he has been sent. The bill to a principal is still just that. */
async function offerNewMail(id: string) {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice?.emailSentAt || !invoice.changedAfterSend) return
  const { invoiceNumber: number = '' } = invoice
  const { invoiceChangedAfterSend, erneutSenden } = currentTexts()
  const send = async () =>
    (await import('../../delivery/invoiceMails/emailInvoicePDF')).emailInvoicePDF(id)
  showToast({
    text: fillPlaceholders(invoiceChangedAfterSend, { number }),
    tone: 'warning',
    action: { label: erneutSenden, onClick: () => void send() },
  })
}
