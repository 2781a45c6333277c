import { isFiniteNumber, isRecord } from '../../engine/values'
import { db } from '../database'
import { getAppStorage } from './appStorage'

/**
 * Jobs can arrive from another device before the invoices that bill them. Until those are here, or a
 * day has passed, the jobs count as billed: else somebody would bill them again.
 */

const KEY = 'xqb_pdr_awaited_invoices'

const DAY_MS = 24 * 60 * 60 * 1000

/** So long it is known which ones never came. */
const REMEMBERED_DAYS = 30

type Awaited = [invoiceId: string, since: number]

const listAwaited = (stored: unknown): Awaited[] =>
  Object.entries(isRecord(stored) ? stored : {}).filter((entry): entry is Awaited =>
    isFiniteNumber(entry[1]),
  )

/** Also where the clock was put back since. */
const isWithin = (since: number, days: number) => Math.abs(Date.now() - since) < days * DAY_MS

/** Belongs into the transaction that stores the job, so that nobody sees it without this. */
export async function noteAwaitedInvoice(invoiceId: string | undefined) {
  if (!invoiceId || (await db.invoices.get(invoiceId))) return
  const awaited = listAwaited((await db.appStorage.get(KEY))?.value)
  if (awaited.some(([id]) => id === invoiceId)) return
  const recent = awaited.filter(([, since]) => isWithin(since, REMEMBERED_DAYS))
  const value = Object.fromEntries([...recent, [invoiceId, Date.now()]])
  await db.appStorage.put({ key: KEY, value })
}

export async function listAwaitedInvoices(): Promise<ReadonlySet<string>> {
  const awaited = listAwaited(await getAppStorage(KEY))
  return new Set(awaited.flatMap(([id, since]) => (isWithin(since, 1) ? id : [])))
}
