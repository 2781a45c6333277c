/*
 * Builds the rows of a workshop for a given number of jobs, so that a small and a large business
 * differ in length and not in kind. The position of a job in the list decides its state, its age
 * and which other records refer to it. Jobs are made first; invoices and the other records take
 * over their ids and dates, and credit notes are derived from invoices.
 */
import { HAIL_PANELS } from '../../src/engine/hail/hailPanels'

/** With the newest ones somebody is still working: so many in each state. */
export const IN_HAND = 10

const CUSTOMERS = 500

/**
 * Four hours lie between two jobs: 100 of them go back some 17 days, 20,000 about nine years.
 */
const dayOf = (index: number) => new Date(Date.now() - index * 4 * 3_600_000).toISOString()

function makeJob(index: number, hasInvoice: boolean) {
  const status = index < IN_HAND ? 'In Arbeit' : 'Erledigt'
  const company = `Muster ${index % CUSTOMERS} AG`
  const licensePlate = `ZH ${100_000 + index}`
  return {
    id: `job ${index}`,
    region: 'CH',
    reportNumber: `ARB-${100_000 - index}`,
    status,
    createdAt: dayOf(index),
    updatedAt: dayOf(index),
    customerName: company,
    customerSnapshot: { company },
    rego: licensePlate,
    totalCHF: 1081,
    ...(hasInvoice && { invoiceId: `invoice ${index}` }),
    estimatePayload: {
      documentType: 'arbeitsrapport',
      jobType: 'HAGEL',
      status,
      documentDate: dayOf(index).slice(0, 10),
      // Billed at the total, as every tariff that is not known here.
      profileId: 'later',
      vehicle: { make: 'Skoda', model: 'Octavia', licensePlate },
      panels: HAIL_PANELS.map(({ id, nameKey }, panel) => ({
        id,
        nameKey,
        dentSizes: { small: 20 + panel, medium: 3 + panel, large: panel % 4 },
      })),
    },
  }
}

function makeInvoice(job: ReturnType<typeof makeJob>, index: number, isUndated: boolean) {
  // The index is that of the job, not the place among the invoices: billed jobs from 21 to 39 are
  // open, later ones paid. An open invoice has no `deliveredAt`, whatever `isUndated` says.
  const isOpen = index < 4 * IN_HAND
  return {
    id: `invoice ${index}`,
    invoiceNumber: `RE-${100_000 - index}`,
    invoiceStatus: isOpen ? 'Rechnung erstellt' : 'Rechnung bezahlt',
    createdAt: job.createdAt,
    updatedAt: job.createdAt,
    ...(!isOpen && !isUndated && { deliveredAt: job.createdAt }),
    currency: 'CHF',
    customerName: job.customerName,
    customerSnapshot: job.customerSnapshot,
    jobIds: [job.id],
    lines: [{ jobId: job.id, reportNumber: job.reportNumber, amount: 1000 }],
    totals: { netTotal: 1000, vatAmount: 81, gross: 1081, vatRate: 8.1 },
  }
}

/** Of one in sixty, a part was given back. */
const makeCreditNote = ({ id, invoiceNumber, ...invoice }: ReturnType<typeof makeInvoice>) => ({
  ...invoice,
  id: `credit of ${id}`,
  invoiceNumber: `GS-${invoiceNumber}`,
  invoiceType: 'credit_note',
  invoiceStatus: 'Gutschrift bezahlt',
  creditNoteForInvoiceId: id,
  creditNoteForInvoiceNumber: invoiceNumber,
  totals: { netTotal: 100, vatAmount: 8.1, gross: 108.1, vatRate: 8.1 },
})

/**
 * What a workshop has in its tables after so many jobs, newest first: three in four are billed. With
 * `isUndated` its paid invoices don't say when they were delivered, as an earlier release left them.
 */
export function makeBusiness(jobs: number, { isUndated = false } = {}) {
  // The newest 20 stay unbilled: 0 to 9 are in hand, 10 to 19 finished and ready to be billed.
  // Then 20 is left out, 21 to 23 are billed, 24 is left out.
  const hasInvoice = (index: number) => index >= 2 * IN_HAND && index % 4 > 0
  const estimates = Array.from({ length: jobs }, (_, index) => makeJob(index, hasInvoice(index)))
  const billed = estimates.flatMap((job, index) =>
    hasInvoice(index) ? makeInvoice(job, index, isUndated) : [],
  )
  // With 4 it picks 20, 24, 28 and so on, just the jobs that `hasInvoice` leaves out, so a receipt
  // never meets an invoice. With 5 or 6 it picks billed and unbilled ones.
  const ofJobs = <Row>(every: number, make: (job: ReturnType<typeof makeJob>) => Row) =>
    estimates.filter((_, index) => index >= 2 * IN_HAND && index % every === 0).map(make)
  // The count runs over invoices, not jobs. Of 100 jobs 60 are billed, which gives one credit
  // note, for job 99, right behind its invoice.
  return {
    estimates,
    invoices: billed.flatMap((invoice, index) =>
      index % 60 === 59 ? [invoice, makeCreditNote(invoice)] : invoice,
    ),
    receipts: ofJobs(4, ({ id, reportNumber, createdAt, customerName }) => ({
      id: `receipt of ${id}`,
      receiptNumber: `QUT-${reportNumber}`,
      rapportId: id,
      rapportNumber: reportNumber,
      status: 'active',
      createdAt,
      updatedAt: createdAt,
      customerName,
      currency: 'CHF',
      grossTotal: 1081,
      paymentMethod: 'cash',
    })),
    assignments: ofJobs(5, ({ id, reportNumber, createdAt }) => ({
      id: `assignment of ${id}`,
      estimateId: id,
      assignmentNumber: `ABT-${reportNumber}`,
      status: 'Unterschrieben',
      createdAt,
      updatedAt: createdAt,
    })),
    insurance_workflows: ofJobs(6, ({ id, createdAt }) => ({
      id: `case of ${id}`,
      estimateId: id,
      region: 'CH',
      steps: { insuranceCaseConfirmed: true },
      createdAt,
      updatedAt: createdAt,
    })),
  }
}
