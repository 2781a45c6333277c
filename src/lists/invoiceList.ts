import { useEffect } from 'react'
import { create } from 'zustand'
import { isFullyCredited, sumCreditNotesForInvoice } from '../records/invoices/creditNotes'
import { isCreditNote, isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { listenToWrites } from '../storage/writtenRows'
import { loadEstimatesList } from './loadEstimatesList'
import { createSignedListReader } from './signedRows'

/** They stand among the statuses and answer who still owes something. */
export const OPEN = 'open'
export const DELIVERED = 'delivered'
export const OVERDUE = 'overdue'

interface InvoiceList {
  /** Missing until they were read. */
  invoices: readonly InvoiceRecord[] | undefined
  hasFailed: boolean
  /** Whoever stands on an invoice that counts. */
  billedJobIds: ReadonlySet<string>
  /** The bill to their principal was cancelled, and none has taken its place. */
  withdrawnJobIds: ReadonlySet<string>
  /** Taken back as a whole. */
  creditedIds: ReadonlySet<string>
}

export const useInvoiceList = create<InvoiceList>(() => ({
  invoices: undefined,
  hasFailed: false,
  billedJobIds: new Set(),
  withdrawnJobIds: new Set(),
  creditedIds: new Set(),
}))

/** Follows every write. At the start the jobs come first: people wait for them. */
export function useLiveInvoiceList() {
  useEffect(() => {
    void loadEstimatesList().then(() => loadInvoiceList())
    return listenToWrites('invoices', loadInvoiceList)
  }, [])
}

export const loadInvoiceList = createSignedListReader({
  name: 'invoices',
  newestBy: 'updatedAt',
  iterate: estimateRepo.iterateInvoicesChunked,
  read: estimateRepo.getInvoice,
  listed: () => useInvoiceList.getState().invoices,
  // Of half of them the sums would be wrong.
  show: (invoices, isIncomplete) => isIncomplete || showInvoices(invoices),
  fail: () => useInvoiceList.setState({ hasFailed: true }),
})

function showInvoices(invoices: readonly InvoiceRecord[]) {
  const billedJobIds = listBilledJobs(invoices)
  useInvoiceList.setState({
    invoices,
    hasFailed: false,
    billedJobIds,
    withdrawnJobIds: listWithdrawn(invoices, billedJobIds),
    creditedIds: listCredited(invoices),
  })
}

const listBilledJobs = (invoices: readonly InvoiceRecord[]) =>
  new Set(
    invoices
      .filter((invoice) => !isInvoiceCancelled(invoice) && !isCreditNote(invoice))
      .flatMap(({ jobIds }) => jobIds ?? []),
  )

function listWithdrawn(invoices: readonly InvoiceRecord[], billedJobIds: ReadonlySet<string>) {
  const withdrawn = invoices.filter(
    (invoice) => invoice.invoiceSubType === 'sub_invoice' && isInvoiceCancelled(invoice),
  )
  const jobIds = withdrawn.flatMap((invoice) => invoice.jobIds ?? [])
  return new Set(jobIds.filter((id) => !billedJobIds.has(id)))
}

function listCredited(invoices: readonly InvoiceRecord[]) {
  const creditNotes = invoices.filter(isCreditNote)
  const credited = invoices.filter(
    ({ id, creditedByInvoiceId, totals }) =>
      creditedByInvoiceId &&
      isFullyCredited(totals?.gross, sumCreditNotesForInvoice(id, creditNotes)),
  )
  return new Set(credited.map(({ id }) => id))
}
