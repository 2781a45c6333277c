import { useDeferredValue, useMemo } from 'react'
import { findOnlyJob } from '../records/invoices/findOnlyJob'
import {
  balanceInvoices,
  type InvoiceBalance,
  isInvoicePutAway,
} from '../records/invoices/invoiceBalance'
import { isReceiptCancelled } from '../records/receipts/receiptFacts'
import { isRentalFeatureOn } from '../records/rentals/billRental'
import { matchesWords } from '../records/search/matchesWords'
import { listInvoiceTexts, receiptRule, rentalRule } from '../records/search/searchRules'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import type { ReceiptRecord } from '../records/types/receipt'
import type { RentalAgreementRecord } from '../records/types/rental'
import type { DocumentTab } from '../state/navigation'
import { useSettings } from '../storage/stores/settings'
import type { ListedKind } from './documentTabs'
import { useInvoiceList } from './invoiceList'
import { getTabRule, isPutAway, type TabRule, useTabRule } from './jobsOfTab'
import { useJobList } from './loadEstimatesList'
import { matchesDocumentSearch } from './matchesDocumentSearch'
import { useReceiptList } from './receiptList'
import { useRentalList } from './rentalList'

type Listed = {
  jobs: EstimateRecord
  invoices: InvoiceRecord
  receipts: ReceiptRecord
  rentals: RentalAgreementRecord
}

/** As far as they were read. */
type Rows = { readonly [Kind in ListedKind]: readonly Listed[Kind][] | undefined }

type Balances = ReadonlyMap<string, InvoiceBalance>

type Documents = Partial<Rows> & { tabOfJob?: TabRule; balances?: Balances }

type Rule<Row> = {
  tabOf: (row: Row) => DocumentTab
  isPutAway: (row: Row) => boolean | undefined
  matches: (row: Row, search: string) => boolean
}

const listRules = (
  tabOfJob: TabRule,
  jobs: ReadonlyMap<string, EstimateRecord>,
  balances: Balances,
): { readonly [Kind in ListedKind]: Rule<Listed[Kind]> } => ({
  jobs: { tabOf: tabOfJob, isPutAway, matches: matchesDocumentSearch },
  invoices: {
    tabOf: () => 'rechnung',
    isPutAway(invoice) {
      const balance = balances.get(invoice.id)
      return balance && isInvoicePutAway(invoice, balance)
    },
    matches: (invoice, search) =>
      matchesWords(listInvoiceTexts(invoice, findOnlyJob(invoice, jobs)), search),
  },
  receipts: {
    tabOf: () => 'quittung',
    isPutAway: isReceiptCancelled,
    matches: (receipt, search) => matchesWords(receiptRule.texts(receipt), search),
  },
  rentals: {
    tabOf: () => 'mietvertrag',
    isPutAway: ({ status }) => status === 'cancelled',
    matches: (rental, search) => matchesWords(rentalRule.texts(rental), search),
  },
})

export type Place = { tab: DocumentTab; isArchive: boolean; count: number }

type Choices = {
  search?: string
  /** Tabs that list what is put away among the others. */
  showArchived?: { readonly [tab in DocumentTab]?: boolean }
}

/** Where documents stand, whatever kind they are. */
export function countPlaces(documents: Documents, { search, showArchived }: Choices = {}) {
  const places = new Map<string, Place>()
  const rows: Partial<Rows> = documents
  // Only a search asks for the cars of invoices.
  const jobs = new Map(search ? documents.jobs?.map((job) => [job.id, job]) : [])
  const balances =
    documents.balances ?? balanceInvoices(documents.invoices ?? [], useSettings.getState().region)
  const rules = listRules(documents.tabOfJob ?? getTabRule(), jobs, balances)
  function countKind<Kind extends ListedKind>(kind: Kind) {
    const rule: Rule<Listed[Kind]> = rules[kind]
    for (const row of rows[kind] ?? []) {
      if (search && !rule.matches(row, search)) continue
      const tab = rule.tabOf(row)
      const isArchive = Boolean(rule.isPutAway(row)) && !showArchived?.[tab]
      const key = `${isArchive} ${tab}`
      const place = places.get(key) ?? { tab, isArchive, count: 0 }
      place.count += 1
      places.set(key, place)
    }
  }
  for (const kind of Object.keys(rules) as ListedKind[]) countKind(kind)
  return [...places.values()]
}

/** All that the tabs list. */
export function useDocuments(): Rows & Documents {
  // Whatever has changed them goes on first.
  const jobs = useDeferredValue(useJobList((list) => (list.isIncomplete ? undefined : list.jobs)))
  const invoices = useDeferredValue(useInvoiceList((list) => list.invoices))
  const receipts = useReceiptList((list) => (list.isIncomplete ? undefined : list.receipts))
  const listedRentals = useRentalList((list) => (list.isIncomplete ? undefined : list.rentals))
  const rentals = useSettings(isRentalFeatureOn) ? listedRentals : undefined
  const tabOfJob = useTabRule()
  const region = useSettings((settings) => settings.region)
  const balances = useMemo(() => balanceInvoices(invoices ?? [], region), [invoices, region])
  return useMemo(
    () => ({ jobs, invoices, receipts, rentals, tabOfJob, balances }),
    [jobs, invoices, receipts, rentals, tabOfJob, balances],
  )
}
