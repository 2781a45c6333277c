import { showAlert } from '../../dialogs/notice'
import type { EstimateRecord } from '../../records/types/estimate'
import { pendingReplacementInvoice } from '../../state/pendingReplacement'
import { errorText } from '../../utils/errorText'
import { recalculateLinkedInvoice } from './recalculateLinkedInvoice'
import { replaceInvoice } from './replaceInvoice'

/** After the save of a job: bills it anew where that was waited for, or brings its invoice up to date. */
export async function updateBilling({ id, invoiceId }: EstimateRecord, isPriceChanged: boolean) {
  const pending = pendingReplacementInvoice.get()
  if (pending?.jobIds.includes(id)) {
    pendingReplacementInvoice.close()
    await replaceInvoice(pending.replacedId, pending.jobIds)
  } else if (invoiceId && isPriceChanged) {
    const refusal = await recalculateLinkedInvoice(invoiceId).catch(errorText)
    if (refusal) showAlert(refusal)
  }
}
