import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage, resolveEstimateDocumentLanguage } from '../documentLanguage'
import { estimateRepo } from '../repository/estimateRepo'

const firstJobId = (invoice: InvoiceRecord | undefined) =>
  invoice?.lines?.find(({ jobId }) => jobId)?.jobId

/** A credit note may name no job; then it is about those of the credited invoice. */
export async function findFirstInvoicedJob(invoice: InvoiceRecord) {
  const creditedId = invoice.creditNoteForInvoiceId
  const jobId =
    firstJobId(invoice) ??
    (creditedId ? firstJobId(await estimateRepo.getInvoice(creditedId)) : undefined)
  return jobId ? estimateRepo.get(jobId) : undefined
}

/** An invoice speaks the language of its first job: that of the principal, if there is one. */
export async function resolveInvoiceDocumentLanguage(
  invoice: InvoiceRecord | null | undefined,
  settings: Pick<AppSettings, 'language' | 'documentLanguage'>,
) {
  try {
    const job = invoice ? await findFirstInvoicedJob(invoice) : undefined
    return resolveEstimateDocumentLanguage(settings, job)
  } catch (failure) {
    console.warn('The language of an invoice was taken from the settings:', failure)
    return resolveDocumentLanguage(settings)
  }
}
