import type { pendingReplacementInvoice } from '../../app/state/pendingReplacement'
import { auditService } from '../../data/audit/auditService'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { readJobs } from './billedJobs'
import { createInvoiceFromJobs } from './createInvoice'

type Cancelled = NonNullable<ReturnType<typeof pendingReplacementInvoice.get>>

/** The cancellation stands, whatever becomes of the new invoice: the jobs are then unbilled. */
export async function replaceInvoice({ replaced, jobIds, reason }: Cancelled) {
  try {
    const jobs = await readJobs(jobIds)
    if (jobs.length === 0) return
    const ids = jobs.map(({ id }) => id)
    const invoice = await createInvoiceFromJobs(ids, replaced)
    if (!invoice) return
    const link = { sourceId: replaced.id, targetId: invoice.id, linkType: 'cancelled_by', reason }
    void auditService.createLink(link)
    tellPayment(invoice)
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}

function tellPayment({ actualPaymentAmount, currency }: InvoiceRecord) {
  if (actualPaymentAmount === undefined) return
  const amount = formatMoney(actualPaymentAmount, getCurrencyFormat(currency))
  showToast({ text: currentTexts().paymentCarriedOver.replace('{amount}', amount) })
}
