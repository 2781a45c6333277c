/*
 * Finds which counters are taken among the numbers with a given prefix, and the highest of them.
 * Numbers come from the indexes of jobs, invoices and receipts and from the payload of jobs
 * without an indexed one, and a pattern reduces them to their digits. The highest for each prefix
 * is kept in one map in `db.appStorage`: `getHighestNumber` answers from it while it is exact, and
 * otherwise counts anew and stores the result. Counts without archived and cancelled records
 * bypass that map, since they cover another set.
 */
import type { Table } from 'dexie'
import { RECORD_FACTS, tablesWith } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import { escapeRegExp } from '../../utils/texts'
import { db } from '../database'
import {
  counterDigits,
  type HighestNumber,
  highestNumber,
  isCounter,
  KEPT_NUMBERS_KEY,
  type KeptNumbers,
  reportNumberPattern,
} from '../numbering/highestNumbers'

type QueryOptions = { excludeCancelledArchived?: boolean }

/**
 * The anchors refuse longer prefixes that `startsWith` lets through: for AB, both AB-12 and AB12
 * give 12, while ABC-12 gives nothing.
 */
const assignmentNumberPattern = (prefix: string) => new RegExp(`^${escapeRegExp(prefix)}-?(\\d+)$`)

/** From the index alone, which stays quick with many thousand records. */
async function numbersWith<Row>(
  prefix: string,
  table: Table<Row, string>,
  field: keyof Row & string,
  isLeftOut?: (row: Row) => boolean,
): Promise<unknown[]> {
  const withPrefix = table.where(field).startsWith(prefix)
  // A filter needs fields that the index does not hold, so the rows have to be loaded for it.
  if (!isLeftOut) return withPrefix.keys()
  const rows = await withPrefix.toArray()
  return rows.filter((row) => !isLeftOut(row)).map((row) => row[field])
}

/** Older jobs have their number in the payload alone. */
async function listJobsNumberedInPayload() {
  // Rows with a missing or empty number are not among these keys, so what remains after the
  // subtraction is loaded in full.
  const numbered = new Set(await db.estimates.where('reportNumber').above('').primaryKeys())
  const ids = await db.estimates.toCollection().primaryKeys()
  const jobs = await db.estimates.bulkGet(ids.filter((id) => !numbered.has(id)))
  // A job deleted between the two reads comes back as undefined.
  return jobs.filter((job) => job !== undefined)
}

const isArchivedJob = (job: EstimateRecord) => Boolean(job.isArchived)

const isOldInvoice = ({ isArchived, invoiceStatus }: InvoiceRecord) =>
  Boolean(isArchived) || invoiceStatus === 'Storniert'

const isCancelledReceipt = ({ status }: ReceiptRecord) => status === 'cancelled'

async function usedDigits(prefix: string, { excludeCancelledArchived: live }: QueryOptions = {}) {
  const older = await listJobsNumberedInPayload()
  const numbers = [
    await numbersWith(prefix, db.estimates, 'reportNumber', live ? isArchivedJob : undefined),
    older
      .filter((job) => !live || !isArchivedJob(job))
      .map((job) => job.estimatePayload?.reportNumber),
    await numbersWith(prefix, db.invoices, 'invoiceNumber', live ? isOldInvoice : undefined),
    await numbersWith(prefix, db.receipts, 'receiptNumber', live ? isCancelledReceipt : undefined),
  ]
  return counterDigits(numbers.flat(), reportNumberPattern(prefix))
}

const readKeptNumbers = async () =>
  ((await db.appStorage.get(KEPT_NUMBERS_KEY))?.value as KeptNumbers | undefined) ?? new Map()

/** Once for each prefix; from then on every write keeps it. */
const countHighestNumber = (prefix: string) =>
  db.transaction('rw', db.estimates, db.invoices, db.receipts, db.appStorage, async () => {
    // Counting and storing share one write transaction, so no new number can slip in between and
    // be missing from the kept one.
    const highest = highestNumber(await usedDigits(prefix))
    // The map holds the other prefixes too, so it is read, changed and put back whole.
    const value = (await readKeptNumbers()).set(prefix, highest)
    await db.appStorage.put({ key: KEPT_NUMBERS_KEY, value })
    return highest
  })

/** Exact where it is above `floor`. */
async function getHighestNumber(prefix: string, floor = 0): Promise<HighestNumber> {
  const kept = (await readKeptNumbers()).get(prefix)
  // With a kept max of 12 and `isFreed` set, a floor of 15 takes the kept entry, while a floor of
  // 9 counts again. Without `isFreed`, 12 serves for both.
  const isExact = kept && isCounter(kept.max) && (!kept.isFreed || kept.max <= floor)
  return isExact ? kept : countHighestNumber(prefix)
}

/** Among jobs, invoices and receipts. */
export async function getMaxReportNumberWithPadding(prefix: string, options: QueryOptions = {}) {
  const { max, maxPadWidth } = options.excludeCancelledArchived
    ? highestNumber(await usedDigits(prefix, options))
    : await getHighestNumber(prefix)
  return { max, maxPadWidth }
}

/** For who goes on above `floor` anyway: up to there, deleted documents may still count. */
export const getMaxReportNumber = async (prefix: string, floor?: number) =>
  (await getHighestNumber(prefix, floor)).max

/**
 * As numbers, counters of different padding fall together: 007 and 7 both become 7.
 */
export const getAllReportNumberNumerics = async (prefix: string) =>
  new Set((await usedDigits(prefix)).map(Number))

/** Among the kinds whose highest number nobody keeps. */
export async function getMaxNumberInIndex(prefix: string) {
  const numbers = await Promise.all(
    tablesWith({ highestNumber: 'inIndex' }).map((name) =>
      db[name].where(RECORD_FACTS[name].numberField).startsWith(prefix).keys(),
    ),
  )
  return highestNumber(counterDigits(numbers.flat(), reportNumberPattern(prefix))).max
}

export async function getMaxAssignmentNumber(prefix: string) {
  const numbers = await numbersWith(prefix, db.assignments, 'assignmentNumber')
  return highestNumber(counterDigits(numbers, assignmentNumberPattern(prefix)))
}
