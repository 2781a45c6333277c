/*
 * Turns stored invoices into the rows that the list filters, sorts and draws, each with its
 * balance, whether it is overdue, its damage and its job. Balances are worked out over all
 * invoices at once, so the full list has to be passed, not a selection.
 */
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { findOnlyJob } from '../../records/invoices/findOnlyJob'
import { getDamageKind } from '../../records/invoices/getInvoiceRowKeyData'
import { balanceInvoices, isInvoicePutAway } from '../../records/invoices/invoiceBalance'
import { deriveInvoiceDamageMix } from '../../records/invoices/invoiceDamageMix'
import { isRestOverdue } from '../../records/invoices/invoiceTerms'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { rememberLast } from '../../utils/rememberLast'

type Jobs = readonly EstimateRecord[]

/** Of older lines only their job tells what was repaired. */
function getDamage(invoice: InvoiceRecord, jobs: ReadonlyMap<string, EstimateRecord>) {
  // An invoice by hand states its damage itself, and its lines are not looked at.
  if (invoice.invoiceType === 'manual') return invoice.manualDamageType ?? null
  // Filtered once, so that the two lists below keep the same length and order.
  const lines = (invoice.lines ?? []).filter(({ reportNumber }) => reportNumber)
  return deriveInvoiceDamageMix(
    lines.map(({ reportNumber = '' }) => reportNumber),
    lines.map(({ damageKind, jobId = '' }) => damageKind ?? getDamageKind(jobs.get(jobId))),
  )
}

/** They stay while invoices change. */
const mapJobs = rememberLast((jobs: Jobs) => new Map(jobs.map((job) => [job.id, job])))

export function listInvoiceRows(
  invoices: readonly InvoiceRecord[],
  jobs: Jobs,
  { region, paymentTermsDays }: AppSettings,
): InvoiceRow[] {
  const jobsById = mapJobs(jobs)
  const balances = balanceInvoices(invoices, region)
  // Two passes keep just those invoices that a credit note names. For a note on invoice 7, damage
  // and job are then read from 7, while balance and due date stay those of the note. If 7 is not
  // in the list, the note stands for itself.
  const creditedIds = new Set(invoices.map((invoice) => invoice.creditNoteForInvoiceId))
  const credited = new Map(
    invoices.filter(({ id }) => creditedIds.has(id)).map((invoice) => [invoice.id, invoice]),
  )
  return invoices.flatMap((invoice) => {
    const balance = balances.get(invoice.id)
    // An invoice without a balance gets no row.
    if (!balance) return []
    const isOverdue = isRestOverdue(invoice, balance, paymentTermsDays)
    // A credit note for a part names no job.
    const billed = credited.get(invoice.creditNoteForInvoiceId ?? '') ?? invoice
    const damage = getDamage(billed, jobsById)
    const job = findOnlyJob(billed, jobsById)
    return [{ id: invoice.id, invoice, balance, isOverdue, damage, job }]
  })
}

/**
 * Judged by the balance as well as by the invoice, so it needs a finished row.
 */
export const isPutAway = ({ invoice, balance }: InvoiceRow) => isInvoicePutAway(invoice, balance)
