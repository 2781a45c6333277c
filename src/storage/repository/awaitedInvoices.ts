import { isFiniteNumber, isRecord } from '../../engine/values'
import { db } from '../database'

/**
 * Records can arrive from another device before the invoices that they name. Until those are here,
 * are known to be lost, or a month has passed, a job counts as billed: else somebody would bill it again.
 */

const KEY = 'xqb_pdr_awaited_invoices'

const LONGEST_WAIT_MS = 30 * 24 * 60 * 60 * 1000

type Awaited = { invoiceId: string; since: number; namedBy: string[] }

const isAwaited = (value: unknown): value is Awaited =>
  isRecord(value) && isFiniteNumber(value.since) && Array.isArray(value.namedBy)

const listAwaited = (stored: unknown) => (Array.isArray(stored) ? stored.filter(isAwaited) : [])

const INVOICE_LINKS = ['invoiceId', 'creditedByInvoiceId', 'replacedByInvoiceId']

const readStored = async () => listAwaited((await db.appStorage.get(KEY))?.value)

/** Belongs into the transaction that stores the record, so that nobody sees it without this. */
export async function noteAwaitedInvoices(row: { id: string }) {
  const fields: { [name: string]: unknown } = row
  for (const name of INVOICE_LINKS) {
    const invoiceId = fields[name]
    if (typeof invoiceId !== 'string' || !invoiceId || (await db.invoices.get(invoiceId))) continue
    const awaited = await readStored()
    const known = awaited.find((entry) => entry.invoiceId === invoiceId)
    if (known?.namedBy.includes(row.id)) continue
    const { since = Date.now(), namedBy = [] } = known ?? {}
    const others = awaited.filter((entry) => entry !== known)
    const value = [...others, { invoiceId, since, namedBy: [...namedBy, row.id] }]
    await db.appStorage.put({ key: KEY, value })
  }
}

/** Those that still count. */
export async function listAwaitedInvoices(): Promise<ReadonlySet<string>> {
  const isExpected = ({ since }: Awaited) => Math.abs(Date.now() - since) < LONGEST_WAIT_MS
  const awaited = (await readStored()).filter(isExpected)
  return new Set(awaited.map(({ invoiceId }) => invoiceId))
}

/** Invoices that came, or were deleted by now, are awaited no longer. Gives who named them. */
export async function endAwaiting(isDeleted: (id: string) => boolean) {
  if ((await readStored()).length === 0) return []
  return db.transaction('rw', db.appStorage, db.invoices, async () => {
    const awaited = await readStored()
    const stored = await db.invoices.bulkGet(awaited.map(({ invoiceId }) => invoiceId))
    const isOver = ({ invoiceId }: Awaited, index: number) =>
      stored[index] !== undefined || isDeleted(invoiceId)
    const over = awaited.filter(isOver)
    if (over.length > 0) {
      await db.appStorage.put({ key: KEY, value: awaited.filter((entry) => !over.includes(entry)) })
    }
    return over.flatMap(({ namedBy }) => namedBy)
  })
}
