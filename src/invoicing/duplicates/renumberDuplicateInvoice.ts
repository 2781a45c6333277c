import { isInvoiceCancelled, isInvoiceDelivered } from '../../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import { enqueueCreation } from '../billingQueue'
import { joinNumbers, readHalves } from '../invoiceHalves'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { tellIssue } from '../issuing/tellIssue'

/** Of two invoices that got one number on two devices, this one takes a new one. */
export async function renumberDuplicateInvoice(id: string) {
  const t = currentTexts()
  const result = await enqueueCreation(async () => {
    const invoice = await estimateRepo.getInvoice(id)
    if (!invoice?.invoiceNumber) throw new Error(t.invoiceNotFound)
    const halves = await readHalves(invoice)
    if (halves.some((half) => isInvoiceDelivered(half) || isInvoiceCancelled(half))) {
      throw new Error(t.renumberSentBlocked)
    }
    await storeBilling({ invoices: halves.map((half) => ({ id: half.id, change: toDraft })) })
    const issued = await issueInvoiceCore(id, { alreadyInvoicedConfirmed: true })
    logRenumbering(joinNumbers(halves), issued.invoice)
    return issued
  })
  await tellIssue(result)
  return result.invoice
}

const toDraft = ({
  issuedAt,
  issuedByDeviceId,
  issueIncomplete,
  ...invoice
}: InvoiceRecord): InvoiceRecord => ({
  ...invoice,
  invoiceNumber: '',
  ...(invoice.splitPairInvoiceId && { splitPairInvoiceNumber: '' }),
})

function logRenumbering(oldNumbers: string, { id, invoiceNumber: newNumber }: InvoiceRecord) {
  if (!newNumber) return
  logHistory(STORED_INVOICES, id, () => ({
    eventCategory: 'document',
    eventName: 'invoice.renumbered_duplicate',
    severity: 'audit',
    summary: `${oldNumbers} → ${newNumber} (${currentTexts().duplicateRenumberedAudit})`,
    metadata: { oldNumbers, newNumber, neverSent: true },
  }))
}
