import type { DocumentTab } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import type { InvoiceRecord } from '../data/records/invoice'
import { matchesWords } from '../data/search/matchesWords'
import { invoiceRule } from '../data/search/searchRules'
import { getJobTab, isPutAway } from './jobsOfTab'
import { matchesDocumentSearch } from './matchesDocumentSearch'

export type Hits = { tab: DocumentTab; isArchive: boolean; count: number }

/** Where a search finds documents once no other choice leaves them out. */
export function findElsewhere(
  jobs: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[],
  search: string,
): Hits[] {
  const places = new Map<string, Hits>()
  for (const job of jobs.filter((job) => matchesDocumentSearch(job, search))) {
    const [tab, isArchive] = [getJobTab(job), isPutAway(job)]
    const key = `${isArchive} ${tab}`
    places.set(key, { tab, isArchive, count: (places.get(key)?.count ?? 0) + 1 })
  }
  const found = invoices.filter((invoice) => matchesWords(invoiceRule.texts(invoice), search))
  if (found.length > 0) {
    places.set('rechnung', { tab: 'rechnung', isArchive: false, count: found.length })
  }
  return [...places.values()]
}
