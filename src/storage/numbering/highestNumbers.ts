import type { DBCore, DBCoreMutateRequest, DBCoreTable, DBCoreTransaction } from 'dexie'
import { ownEntry } from '../../engine/values'
import type { TablesWith } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import { escapeRegExp } from '../../utils/texts'

/**
 * The highest number of each prefix that was ever asked for, so that a new one needs no look at all
 * the others. It is kept in the transaction that writes a record, whoever writes it.
 */

export type HighestNumber = { max: number; maxPadWidth: number }

/** Freed: the document with that number was deleted, so the highest one is at most as high. */
type KeptNumber = HighestNumber & { isFreed?: boolean }

export type KeptNumbers = Map<string, KeptNumber>

export const KEPT_NUMBERS_KEY = 'highestNumbers'

/** A counter may carry the letter of one half of a split invoice pair. */
export const reportNumberPattern = (prefix: string) =>
  new RegExp(`^${escapeRegExp(prefix)}-?(\\d+)[AB]?$`)

/**
 * Numbers of imported documents may be longer than any series gets: days and times, or ids of another
 * program. The next one doesn't go on from them, nor from a counter that once did.
 */
export const isCounter = (counter: number | undefined): counter is number =>
  Number.isInteger(counter) && Number(counter) < 1e12

export const counterDigits = (numbers: readonly unknown[], pattern: RegExp) =>
  numbers
    .flatMap((number) => (typeof number === 'string' && pattern.exec(number)?.[1]) || [])
    .filter((digits) => isCounter(Number(digits)))

export function highestNumber(digits: readonly string[]): HighestNumber {
  let max = 0
  let maxPadWidth = 0
  for (const text of digits) {
    max = Math.max(max, Number(text))
    maxPadWidth = Math.max(maxPadWidth, text.length)
  }
  return { max, maxPadWidth }
}

function withWritten(kept: KeptNumber, { max, maxPadWidth }: HighestNumber): KeptNumber {
  if (max <= kept.max && maxPadWidth <= kept.maxPadWidth) return kept
  const highest = max > kept.max ? { max } : kept
  return { ...highest, maxPadWidth: Math.max(maxPadWidth, kept.maxPadWidth) }
}

const withoutDeleted = (kept: KeptNumber, { max }: HighestNumber): KeptNumber =>
  max > 0 && max === kept.max ? { ...kept, isFreed: true } : kept

/** Tells whether any has changed. */
function noteNumbers(kept: KeptNumbers, numbers: readonly unknown[], note: typeof withWritten) {
  const before = [...kept]
  for (const [prefix, known] of before) {
    const digits = counterDigits(numbers, reportNumberPattern(prefix))
    kept.set(prefix, note(known, highestNumber(digits)))
  }
  return before.some(([prefix, known]) => kept.get(prefix) !== known)
}

type NumberOf = (row: never) => unknown

const NUMBER_OF = {
  estimates: (job: EstimateRecord) => job.reportNumber || job.estimatePayload?.reportNumber,
  invoices: (invoice: InvoiceRecord) => invoice.invoiceNumber,
  receipts: (receipt: ReceiptRecord) => receipt.receiptNumber,
} satisfies Record<TablesWith<{ highestNumber: 'kept' }>, NumberOf>

/** Every writing transaction names the table `appStorage`, where the numbers are kept. */
export function keepHighestNumbers(core: DBCore): DBCore {
  /** Read once for each transaction, so that two writes at once note both their numbers. */
  const keptIn = new WeakMap<DBCoreTransaction, Promise<KeptNumbers | undefined>>()

  function readKept(trans: DBCoreTransaction) {
    const request = { trans, key: KEPT_NUMBERS_KEY }
    const reading =
      keptIn.get(trans) ??
      core
        .table('appStorage')
        .get(request)
        .then((row?: { value: KeptNumbers }) => row?.value)
    keptIn.set(trans, reading)
    return reading
  }

  function keepingNumbers(table: DBCoreTable, numberOf: NumberOf): DBCoreTable {
    const numbersOf = (rows: readonly unknown[]) => rows.map((row) => row && numberOf(row as never))

    function note(kept: KeptNumbers, request: DBCoreMutateRequest): unknown {
      const { trans } = request
      const values = [{ key: KEPT_NUMBERS_KEY, value: kept }]
      const store = (isChanged: boolean): unknown =>
        isChanged && core.table('appStorage').mutate({ type: 'put', trans, values })
      if (request.type === 'deleteRange') {
        kept.clear()
        return store(true)
      }
      if (request.type !== 'delete')
        return store(noteNumbers(kept, numbersOf(request.values), withWritten))
      return table
        .getMany(request)
        .then((deleted) => store(noteNumbers(kept, numbersOf(deleted), withoutDeleted)))
    }

    return {
      ...table,
      // With an `await` in here, Dexie takes another open transaction for one that broke off.
      mutate: (request) =>
        readKept(request.trans)
          .then((kept): unknown => kept?.size && note(kept, request))
          .then(() => table.mutate(request)),
    }
  }

  return {
    ...core,
    table(name) {
      const table = core.table(name)
      const numberOf = ownEntry(NUMBER_OF, name)
      return numberOf ? keepingNumbers(table, numberOf) : table
    },
  }
}
