import { type DocumentType, isOwnWorkReport } from '../../engine/documentTypes'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { findReceipt } from '../../storage/receipts/findReceipt'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { findCancelBlocker } from './cancelRouting'
import { refuseChangedSince } from './statusHistory'

/** It may bill the job without a link back. A draft bills nothing yet. */
async function findInvoice({ id, invoiceId }: EstimateRecord) {
  const linked = invoiceId ? await estimateRepo.getInvoice(invoiceId) : undefined
  if (linked && !isInvoiceCancelled(linked)) return linked
  const invoices = await estimateRepo.findInvoicesForJobs([id])
  return invoices.find(({ invoiceNumber }) => invoiceNumber)
}

/** What the job was billed with, when that has to be cancelled first. */
export async function findBlockerText(job: EstimateRecord) {
  const blocker = findCancelBlocker(await findInvoice(job), await findReceipt(job))
  if (!blocker.blocked) return undefined
  const { stornoRapportHasInvoice, stornoRapportHasQuittung } = currentTexts()
  const text = blocker.by === 'invoice' ? stornoRapportHasInvoice : stornoRapportHasQuittung
  return text.replace('{nummer}', () => blocker.number)
}

/** A bill names the report that it is for, so that can't turn into an estimate. */
export async function findTypeBlocker(
  stored: EstimateRecord | null | undefined,
  type: DocumentType | undefined,
) {
  const isReport = isOwnWorkReport(stored?.estimatePayload?.documentType)
  return stored && isReport && type === 'kostenvoranschlag' ? findBlockerText(stored) : undefined
}

/** For the write itself: the job may have been billed while the user was asked. */
export function refuseBilledSince(asked: EstimateRecord, job: EstimateRecord) {
  const isBilledSince = job.invoiceId !== asked.invoiceId || job.quittungId !== asked.quittungId
  if (isBilledSince) refuseChangedSince()
}
