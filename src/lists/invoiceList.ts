import { useEffect } from 'react'
import { create } from 'zustand'
import { isFullyCredited, sumCreditNotesForInvoice } from '../records/invoices/creditNotes'
import { isCreditNote, isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { listenToWrites } from '../storage/writtenRows'
import { joinRun } from '../utils/joinedRuns'
import { loadEstimatesList } from './loadEstimatesList'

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
    void loadEstimatesList().then(loadInvoiceList)
    return listenToWrites('invoices', loadInvoiceList)
  }, [])
}

export const loadInvoiceList = () => joinRun('invoice list', readInvoices)

/** After a failure the list keeps what it had. */
async function readInvoices() {
  try {
    const invoices = await estimateRepo.listInvoices()
    const billedJobIds = listBilledJobs(invoices)
    useInvoiceList.setState({
      invoices,
      hasFailed: false,
      billedJobIds,
      withdrawnJobIds: listWithdrawn(invoices, billedJobIds),
      creditedIds: listCredited(invoices),
    })
  } catch (error) {
    console.error('Error loading invoices:', error)
    useInvoiceList.setState({ hasFailed: true })
  }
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

const listCredited = (invoices: readonly InvoiceRecord[]) =>
  new Set(
    invoices
      .filter(
        ({ id, creditedByInvoiceId, totals }) =>
          creditedByInvoiceId &&
          isFullyCredited(totals?.gross, sumCreditNotesForInvoice(id, invoices)),
      )
      .map(({ id }) => id),
  )
