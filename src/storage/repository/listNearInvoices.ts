import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../database'
import { listInvoicesBy } from './invoices'
import { listLinks } from './relinkRecords'

const INDEXES = [
  'id',
  'jobIds',
  'estimateId',
  'rentalAgreementId',
  'creditNoteForInvoiceId',
] as const

/**
 * These invoices and all among which their payments can go over: those for the same jobs and lent cars,
 * those for what these bill, and so on, each with its credit notes.
 */
export const listNearInvoices = (invoices: readonly InvoiceRecord[]) =>
  db.transaction('r', db.invoices, async () => {
    const near = new Map(invoices.map((invoice) => [invoice.id, invoice]))
    const asked = new Set<string>()
    for (;;) {
      const named = new Set([...near.values()].flatMap((one) => [one.id, ...listLinks(one)]))
      const ids = [...named].filter((id) => !asked.has(id))
      if (ids.length === 0) return [...near.values()]
      for (const id of ids) asked.add(id)
      const found = await Promise.all(INDEXES.map((index) => listInvoicesBy(index, ids)))
      for (const invoice of found.flat()) near.set(invoice.id, invoice)
    }
  })
