import { wait } from '../../utils/wait'
import type { InvoiceBalance } from '../invoices/invoiceBalance'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'

/**
 * Records arrive in chunks, so that no statistic needs all of them at once. A sequence can be read
 * only once: every call gets its own.
 */
export type StatsSources = {
  estimateChunks: AsyncIterable<readonly EstimateRecord[]>
  invoiceChunks: AsyncIterable<readonly InvoiceRecord[]>
  /** By the ids of the invoices, with all their credit notes, whatever a filter leaves out. */
  balances: ReadonlyMap<string, InvoiceBalance>
}

const CHUNK_SIZE = 100
/** A window that stands still for longer feels slow. */
const LONGEST_MS = 16

let begun = Number.NEGATIVE_INFINITY

/**
 * A list that is loaded already, with a turn for the window whenever the work on it has taken long.
 * Once the signal is given, it throws, so that newer work ends older one in its middle.
 */
export async function* inChunks<Row>(
  rows: readonly Row[],
  signal?: AbortSignal,
): AsyncGenerator<readonly Row[]> {
  for (let start = 0; start < rows.length; start += CHUNK_SIZE) {
    if (performance.now() - begun > LONGEST_MS) {
      await wait(0)
      begun = performance.now()
    }
    signal?.throwIfAborted()
    yield rows.slice(start, start + CHUNK_SIZE)
  }
}

/** Overdue invoices by the days since they were due. */
export const AGING_BUCKETS = [
  { label: '0-30', minDays: 0, maxDays: 30 },
  { label: '31-60', minDays: 31, maxDays: 60 },
  { label: '61-90', minDays: 61, maxDays: 90 },
  { label: '90+', minDays: 91, maxDays: Number.POSITIVE_INFINITY },
] as const
