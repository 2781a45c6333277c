/*
 * Decides which date of an insurance case an invoice fills, and writes such dates once a mail is
 * delivered. The stamps travel on the attachments of the mail; stampCases collects them, groups
 * them by job and changes each case once. All stamps of a mail get its one sentAt, so they agree
 * with each other.
 */
import { groupBy } from '../../engine/groupBy'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InsuranceWorkflow } from '../../records/types/insuranceWorkflow'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** What an insurance case remembers of its papers: when they went out. */
export type CaseStamp = {
  jobId: string
  field: keyof Pick<
    InsuranceWorkflow,
    | 'insuranceInvoiceSentAt'
    | 'kopieRapportSentAt'
    | 'kopieRechnungSentAt'
    | 'customerInvoiceSentAt'
  >
}

/**
 * A subtype that is not listed gets no stamp. Both insurance kinds share one field.
 */
const BILLS: {
  readonly [SubType in NonNullable<InvoiceRecord['invoiceSubType']>]?: CaseStamp['field']
} = {
  insurance_full: 'insuranceInvoiceSentAt',
  insurance_direct: 'insuranceInvoiceSentAt',
  customer_deductible: 'customerInvoiceSentAt',
}

/** Nothing for an invoice that belongs to no case. */
export function getCaseStamp(invoice: InvoiceRecord) {
  // Only the first job counts; the default covers an invoice without a job list.
  const { invoiceSubType, jobIds: [jobId] = [] } = invoice
  const field = invoiceSubType && !isCreditNote(invoice) ? BILLS[invoiceSubType] : undefined
  return field && jobId ? { jobId, field } : undefined
}

/** A case that was reset since has nothing to remember. */
async function stampCase(jobId: string, fields: readonly CaseStamp['field'][], sentAt: string) {
  if (!(await estimateRepo.readInsuranceCase(jobId))) return
  // Two papers that name the same field fall together into one key.
  const stamps = Object.fromEntries(fields.map((field) => [field, sentAt]))
  await estimateRepo.changeInsuranceCase(jobId, (stored) => ({ ...stored, ...stamps }))
}

export async function stampCases({ attachments, sentAt }: DeliveredMail) {
  // An attachment without a stamp adds nothing to the list.
  const stamps = attachments.flatMap(({ caseStamp }) => caseStamp ?? [])
  const byJob = groupBy(stamps, ({ jobId }) => jobId)
  await recordEach([...byJob], ([jobId, ofJob]) =>
    stampCase(
      jobId,
      ofJob.map(({ field }) => field),
      sentAt,
    ),
  )
}
