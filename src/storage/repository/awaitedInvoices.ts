import { groupBy } from '../../engine/groupBy'
import { isFiniteNumber, isRecord } from '../../engine/values'
import { db } from '../database'

/**
 * Records can arrive from another device before the invoices that they name. Until those are here,
 * are known to be lost, or a month has passed, a job counts as billed: else somebody would bill it again.
 */

/** Earlier releases kept all of them in this one row. */
const KEY = 'xqb_pdr_awaited_invoices'

const keyOf = (invoiceId: string) => `${KEY}:${invoiceId}`

const LONGEST_WAIT_MS = 30 * 24 * 60 * 60 * 1000

type Awaited = { invoiceId: string; since: number; namedBy: string[] }

const isAwaited = (value: unknown): value is Awaited =>
  isRecord(value) && isFiniteNumber(value.since) && Array.isArray(value.namedBy)

const INVOICE_LINKS = ['invoiceId', 'creditedByInvoiceId', 'replacedByInvoiceId']

/** With those of earlier releases, so an invoice can stand there twice. */
async function readAwaited() {
  const rows = await db.appStorage.where('key').startsWith(KEY).toArray()
  return rows.flatMap(({ value }) => value).filter(isAwaited)
}

const toRow = (value: Awaited) => ({ key: keyOf(value.invoiceId), value })

/** Belongs into the transaction that stores the record, so that nobody sees it without this. */
export async function noteAwaitedInvoices(row: { id: string }) {
  const fields: { [name: string]: unknown } = row
  for (const name of INVOICE_LINKS) {
    const invoiceId = fields[name]
    if (typeof invoiceId !== 'string' || !invoiceId || (await db.invoices.get(invoiceId))) continue
    const known = (await db.appStorage.get(keyOf(invoiceId)))?.value
    if (isAwaited(known) && known.namedBy.includes(row.id)) continue
    const { since = Date.now(), namedBy = [] } = isAwaited(known) ? known : {}
    await db.appStorage.put(toRow({ invoiceId, since, namedBy: [...namedBy, row.id] }))
  }
}

/** Those that still count. */
export async function listAwaitedInvoices(): Promise<ReadonlySet<string>> {
  const isExpected = ({ since }: Awaited) => Math.abs(Date.now() - since) < LONGEST_WAIT_MS
  const awaited = (await readAwaited()).filter(isExpected)
  return new Set(awaited.map(({ invoiceId }) => invoiceId))
}

/** Each gets a row of its own: thousands can wait while a full work folder is read. */
async function splitOldRow() {
  const old = (await db.appStorage.get(KEY))?.value
  if (!Array.isArray(old)) return
  const awaited = groupBy(await readAwaited(), ({ invoiceId }) => invoiceId)
  const rows = [...awaited].map(([invoiceId, entries]) =>
    toRow({
      invoiceId,
      since: Math.min(...entries.map(({ since }) => since)),
      namedBy: [...new Set(entries.flatMap(({ namedBy }) => namedBy))],
    }),
  )
  await db.appStorage.bulkPut(rows)
  await db.appStorage.delete(KEY)
}

/** Invoices that came, or were deleted by now, are awaited no longer. Gives who named them. */
export async function endAwaiting(isDeleted: (id: string) => boolean) {
  if ((await db.appStorage.where('key').startsWith(KEY).count()) === 0) return []
  return db.transaction('rw', db.appStorage, db.invoices, async () => {
    await splitOldRow()
    const awaited = await readAwaited()
    const stored = await db.invoices.bulkGet(awaited.map(({ invoiceId }) => invoiceId))
    const over = awaited.filter(
      ({ invoiceId }, index) => stored[index] !== undefined || isDeleted(invoiceId),
    )
    await db.appStorage.bulkDelete(over.map(({ invoiceId }) => keyOf(invoiceId)))
    return over.flatMap(({ namedBy }) => namedBy)
  })
}
