import type { Table } from 'dexie'
import { db } from '../database'
import { findWaysBack } from '../merging/waysBack'
import type { InvoiceRecord } from '../records/invoice'
import { endAwaiting } from './awaitedInvoices'
import { normalizeInvoiceOnRead } from './normalizeInvoiceOnRead'

/** Reading more at once would hold up who is typing. */
const PAGE_SIZE = 200

type Named = { id: string; jobIds?: string[] }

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

/** The records that a record names. */
export function listLinks(row: Named): string[] {
  const { jobIds } = row
  const links = LINKS.map((name) => (row as { [name: string]: unknown })[name])
  const all: unknown[] = [...links, ...(Array.isArray(jobIds) ? jobIds : [])]
  return all.filter((id): id is string => typeof id === 'string' && id !== '')
}

async function readInPages<Row extends Named>(
  table: Table<Row, string>,
  isWanted: (row: Row) => boolean,
) {
  const found: Row[] = []
  const ids = await table.toCollection().primaryKeys()
  for (let start = 0; start < ids.length; start += PAGE_SIZE) {
    const page = await table.bulkGet(ids.slice(start, start + PAGE_SIZE))
    for (const row of page) if (row && isWanted(row)) found.push(row)
  }
  return found
}

const without = <Row extends object>({ ...row }: Row, ...names: (keyof Row)[]) => {
  for (const name of names) delete row[name]
  return row
}

/** What the ways back of some records are made of: all papers that name them or are named by them. */
async function readPapers(ids: ReadonlySet<string>) {
  const isNear = (row: Named) => ids.has(row.id) || listLinks(row).some((id) => ids.has(id))
  const bills = await readInPages(db.invoices, isNear)
  const billIds = new Set(bills.map(({ id }) => id))
  // Whether an invoice still counts depends on what was credited of it.
  const isCredit = ({ id, creditNoteForInvoiceId = '' }: InvoiceRecord) =>
    !billIds.has(id) && billIds.has(creditNoteForInvoiceId)
  const credits = bills.length > 0 ? await readInPages(db.invoices, isCredit) : []
  return {
    invoices: [...bills, ...credits].map((row) =>
      without(normalizeInvoiceOnRead(row), 'lines', 'customerSnapshot'),
    ),
    receipts: await readInPages(db.receipts, isNear),
    rentalAgreements: await readInPages(db.rentalAgreements, isNear),
  }
}

const RELINKED = ['estimates', 'invoices', 'rentalAgreements'] as const

async function readLinked(ids: readonly string[]) {
  const found = await Promise.all(RELINKED.map((name) => db.table(name).bulkGet([...ids])))
  return found.flat().filter((row): row is Named => row !== undefined)
}

/** Nobody changed these rows: they are stored without a new version. */
const storeLinks = (ids: readonly string[], waysBack: ReturnType<typeof findWaysBack>) =>
  db.transaction('rw', db.estimates, db.invoices, db.rentalAgreements, async () => {
    for (const name of RELINKED) {
      const table = db.table(name)
      const rows = (await table.bulkGet([...ids])).filter((row) => row !== undefined)
      const linked = rows.map((row) => waysBack[name](row))
      const changed = linked.filter((row, index) => row !== rows[index])
      if (changed.length > 0) await table.bulkPut(changed)
    }
  })

/**
 * Sets anew by which lists tell what is billed, settled, credited or replaced: of the given records,
 * after copies of other devices were taken over or deleted.
 */
export async function relinkRecords(changed: Iterable<string>, isDeleted: (id: string) => boolean) {
  const ids = [...new Set([...changed, ...(await endAwaiting(isDeleted))])]
  if (ids.length === 0) return
  const near = new Set(ids)
  for (let start = 0; start < ids.length; start += PAGE_SIZE) {
    const rows = await readLinked(ids.slice(start, start + PAGE_SIZE))
    for (const id of rows.flatMap(listLinks)) near.add(id)
  }
  const waysBack = findWaysBack(await readPapers(near), isDeleted)
  for (let start = 0; start < ids.length; start += PAGE_SIZE) {
    await storeLinks(ids.slice(start, start + PAGE_SIZE), waysBack)
  }
}
