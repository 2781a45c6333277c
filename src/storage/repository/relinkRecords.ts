import type { Table } from 'dexie'
import { groupBy } from '../../engine/groupBy'
import { listBilled } from '../../records/invoices/paymentPlaces'
import { pickIdentity } from '../../records/invoices/sameCustomer'
import { findWaysBack } from '../../records/merging/waysBack'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { InvoiceRecord } from '../../records/types/invoice'
import { pickFields } from '../../utils/pickFields'
import { db } from '../database'
import { endAwaiting } from './awaitedInvoices'
import { noteWaitingFiles } from './waitingFiles'

/** Reading more at once would hold up who is typing. */
const PAGE_SIZE = 200

type Named = { id: string }

const LINKS = [
  'estimateId',
  'rapportId',
  'invoiceId',
  'quittungId',
  'receiptId',
  'rentalAgreementId',
  'creditNoteForInvoiceId',
  'creditedByInvoiceId',
  'replacesInvoiceId',
  'replacedByInvoiceId',
  'replacesRentalId',
  'replacedByRentalId',
]

const LINK_LISTS = ['jobIds', 'replacesInvoiceIds']

/** The records that a record names. */
export function listLinks(row: Named): string[] {
  const fields = row as { [name: string]: unknown }
  const lists = LINK_LISTS.flatMap((name) => (Array.isArray(fields[name]) ? fields[name] : []))
  const all: unknown[] = [...LINKS.map((name) => fields[name]), ...lists]
  return all.filter((id): id is string => typeof id === 'string' && id !== '')
}

type Paper<Row> = { row: Row; links: string[] }

/** All rows, without what makes them large: somebody is typing meanwhile. */
async function readInPages<Row extends Named>(table: Table<Row, string>) {
  const papers: Paper<Row>[] = []
  const ids = await table.toCollection().primaryKeys()
  for (let start = 0; start < ids.length; start += PAGE_SIZE) {
    const page = await table.bulkGet(ids.slice(start, start + PAGE_SIZE))
    for (const found of page) {
      if (!found) continue
      const { lines, customerSnapshot, ...row } = found as Row & Partial<InvoiceRecord>
      const facts = customerSnapshot && {
        // By it a car knows the half of a split that bills it.
        ...pickFields(customerSnapshot, ['rentalBilledAmount']),
        ...pickIdentity(customerSnapshot),
      }
      const kept = { ...row, ...(facts && { customerSnapshot: facts }) }
      papers.push({ row: kept as unknown as Row, links: listLinks(found) })
    }
  }
  return papers
}

async function readPapers() {
  return {
    invoices: await readInPages(db.invoices),
    receipts: await readInPages(db.receipts),
    rentalAgreements: await readInPages(db.rentalAgreements),
  }
}

type Papers = Awaited<ReturnType<typeof readPapers>>

/** A payment can go over from one invoice to any other that bills the same jobs. */
function findSameJobs({ invoices }: Papers) {
  const pairs = invoices.flatMap(({ row }) => listBilled(row).map((jobId) => ({ jobId, row })))
  const billing = groupBy(pairs, ({ jobId }) => jobId)
  const jobsOf = new Map(invoices.map(({ row }) => [row.id, listBilled(row)]))
  return (ids: Iterable<string>) => {
    const found = new Set<string>()
    const jobIds = new Set([...ids].flatMap((id) => jobsOf.get(id) ?? id))
    // A set that grows is walked through to its end.
    for (const jobId of jobIds) {
      for (const { row } of billing.get(jobId) ?? []) {
        found.add(row.id)
        for (const other of jobsOf.get(row.id) ?? []) jobIds.add(other)
      }
    }
    return found
  }
}

/** What the ways back of some records are made of: the papers that name them or are named by them. */
function pickNear({ invoices, receipts, rentalAgreements }: Papers, ids: ReadonlySet<string>) {
  const pick = <Row extends Named>(papers: readonly Paper<Row>[]) =>
    papers.flatMap(({ row, links }) =>
      ids.has(row.id) || links.some((id) => ids.has(id)) ? row : [],
    )
  const bills = pick(invoices)
  const billIds = new Set(bills.map(({ id }) => id))
  // Whether an invoice still counts depends on what was credited of it.
  const credits = invoices.flatMap(({ row }) => {
    const isCredit = billIds.has(row.creditNoteForInvoiceId ?? '') && !billIds.has(row.id)
    return isCredit ? row : []
  })
  return {
    invoices: [...bills, ...credits].map(normalizeInvoiceOnRead),
    receipts: pick(receipts),
    rentalAgreements: pick(rentalAgreements),
  }
}

const RELINKED = ['estimates', 'invoices', 'rentalAgreements'] as const

async function readLinked(ids: readonly string[]) {
  const found = await Promise.all(RELINKED.map((name) => db.table(name).bulkGet([...ids])))
  return found.flat().filter((row): row is Named => row !== undefined)
}

const asRead = (name: string, row: InvoiceRecord) =>
  name === 'invoices' ? normalizeInvoiceOnRead(row) : row

/**
 * Nobody changed these rows: they are stored without a new version, but for invoices that got a payment.
 */
const storeLinks = (ids: readonly string[], waysBack: ReturnType<typeof findWaysBack>) =>
  db.transaction('rw', db.estimates, db.invoices, db.rentalAgreements, db.appStorage, async () => {
    for (const name of RELINKED) {
      const table = db.table(name)
      const stored = (await table.bulkGet([...ids])).filter((row) => row !== undefined)
      const rows = stored.map((row) => asRead(name, row))
      const linked = rows.map((row) => waysBack[name](row))
      const changed = linked.filter((row, index) => row !== rows[index])
      if (changed.length > 0) await table.bulkPut(changed)
      const paid = linked.filter(({ version }, index) => version !== rows[index]?.version)
      // In one go: hundreds of awaits that ask nothing of the database would end the transaction.
      await noteWaitingFiles(
        name,
        paid.map(({ id }) => id),
      )
    }
  })

/**
 * Sets anew by which lists tell what is billed, settled, credited or replaced: of the given records,
 * after copies of other devices were taken over or deleted.
 */
export async function relinkRecords(changed: Iterable<string>, isDeleted: (id: string) => boolean) {
  const named = new Set([...changed, ...(await endAwaiting(isDeleted))])
  if (named.size === 0) return
  const papers = await readPapers()
  const listSameJobs = findSameJobs(papers)
  const ids = [...new Set([...named, ...listSameJobs(named)])]
  for (let start = 0; start < ids.length; start += PAGE_SIZE) {
    const page = ids.slice(start, start + PAGE_SIZE)
    const linked = (await readLinked(page)).flatMap(listLinks)
    const near = new Set([...page, ...linked, ...listSameJobs(page)])
    await storeLinks(page, findWaysBack(pickNear(papers, near), isDeleted))
  }
}
