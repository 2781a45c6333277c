/*
 * Compares the amounts of a document with those of the job and sorts the rows into new, replaced
 * and kept, without changing the job. The batch of the last import tells which existing rows it
 * wrote. Parts are planned apart from this, with the document's total beside the one that the job
 * reaches with its own rounding.
 */
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import type { RoundFn } from '../../../engine/types'
import { asList, numberOrZero, ownEntry, readNumber } from '../../../engine/values'
import type { DocImportBatch, JobPayload } from '../../../records/types/estimate'
import type { DocumentPatch, ImportedCost, ImportedParts, ImportedWork } from '../documentTypes'
import type { MoneyRow, PartsPlan } from './importPlan'

type JobRow = {
  label?: string
  price?: number | string | null
  amount?: number | string | null
}

const describeRow = (row: JobRow, state: MoneyRow['state']): MoneyRow => {
  // Job rows carry either a price or an amount; the price goes first, and a row with neither
  // counts as 0.
  const label = row.label ?? ''
  return { label, price: numberOrZero(row.price ?? row.amount), sourceLabel: label, state }
}

/** What the last import wrote gives way to the rows of this one; everything else stays. */
function planRows(
  existing: readonly JobRow[],
  incoming: readonly (ImportedCost | ImportedWork)[] = [],
  previous: readonly string[] = [],
): MoneyRow[] {
  // Existing rows come first and incoming ones after them. An imported 'Himmel' of 100 becomes
  // 'replaced', and the 120 of the new document follows as 'new'.
  return [
    ...existing.map((row): MoneyRow => {
      const isImported = previous.includes(row.label ?? '')
      // An empty or absent list replaces nothing, so earlier imported rows stay and are marked as
      // such.
      if (isImported && incoming.length > 0) return describeRow(row, 'replaced')
      return { ...describeRow(row, 'kept'), ...(isImported && { fromPreviousImport: true }) }
    }),
    ...incoming.map(
      (row): MoneyRow => ({
        label: row.label,
        price: 'price' in row ? row.price : row.amount,
        sourceLabel: row.sourceLabel,
        state: 'new',
        ...(row.ze !== undefined && { ze: row.ze }),
        ...(row.std !== undefined && { std: row.std }),
      }),
    ),
  ]
}

export function planMoneyRows(patch: DocumentPatch, job: JobPayload) {
  const batch: Partial<DocImportBatch> = job.docImportBatch ?? {}
  // Paint and the removal work of earlier releases share this list. Splitting it by isLegacy puts
  // each service into one of the two results, never both.
  const services: readonly JobRow[] = asList(job.fremdleistungen)
  const isLegacy = ({ label }: JobRow) => batch.fremdLabels?.includes(label ?? '') ?? false
  return {
    demontageRows: planRows(
      asList(job.demontageItems),
      patch.demontageItems,
      batch.demontageLabels,
    ),
    nebenkostenRows: planRows(asList(job.nebenkosten), patch.nebenkosten, batch.nebenkostenLabels),
    lackierungRows: planRows(
      services.filter((row) => !isLegacy(row)),
      patch.lackierung,
      batch.lackierungLabels,
    ),
    legacyFremdRows: services.filter(isLegacy).map((row) => describeRow(row, 'replaced')),
  }
}

/** What the document adds up to, and what the job makes of it with its own coins. */
export const comparePrices = (prices: readonly number[], round: RoundFn) => ({
  documentTotal: round2(sum(prices)),
  appTotal: round(sum(prices.map(round))),
})

export function planParts(
  { lines, prices, documentTotal }: ImportedParts,
  existing: string[],
  round: RoundFn,
): PartsPlan {
  // A part without a price keeps null here, though it adds 0 to the total below.
  const incoming = lines.map((line) => ({ line, price: ownEntry(prices, line) ?? null }))
  const { appTotal } = comparePrices(
    incoming.map(({ price }) => readNumber(price) ?? 0),
    round,
  )
  return { incoming, existing, documentTotal, appTotal, importPrices: true }
}
