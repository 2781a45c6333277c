import { hasHostFileSystem } from '../../host/detect'
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import type { Tombstone } from '../../records/types/tombstone'
import { ascending } from '../../utils/ascending'
import { db } from '../database'
import { estimateRepo } from '../repository/estimateRepo'
import { useSettings } from '../stores/settings'
import { invoicePrefixOf, numberStem, parseInvoiceNumber } from './invoiceNumbers'
import { mayBeWithCustomer } from './mayBeWithCustomer'

/** A number that no invoice has any more, or never had. */
export type FreedNumber = {
  numericPart: number
  /** Of the marker that freed it. */
  tombstoneId: string
  /** Empty when nobody deleted an invoice with it. */
  deletedAt: string
  /** It is missing in the series, and nobody knows why. */
  structural?: true
}

/** Older gaps than these stay. */
const STRUCTURAL_GAP_WINDOW = 15

/** What the marker of a deleted invoice tells of its number. */
export const buildInvoiceNumberTombstoneFields = (
  number: string,
  prefix: string,
  reusable: boolean,
) => ({
  ...(number && { reportNumber: number }),
  documentType: 'rechnung',
  prefix: numberStem(prefix),
  numericPart: parseInvoiceNumber(number, prefix)?.numeric,
  reusable,
  neverOut: reusable,
})

type Deletion = Omit<Tombstone, 'type'>

const numberOf = ({ prefix, numericPart, label }: Deletion, stem: string) =>
  prefix === stem && numericPart !== undefined
    ? numericPart
    : parseInvoiceNumber(label, stem)?.numeric

/** The history comes back with a backup, the markers don't where the work folder is lost or there never was one. */
async function listDeletedInvoices(): Promise<Deletion[]> {
  const markers = hasHostFileSystem() ? await (await workFolderMirror()).readTombstones() : []
  return [...markers.filter(({ type }) => type === 'invoice'), ...(await listToldDeletions())]
}

async function listToldDeletions(): Promise<Deletion[]> {
  const events = await db.activity_logs.where('eventName').equals('document.deleted').toArray()
  return events.flatMap(({ entityType, entityId: id, timestamp: deletedAt, metadata = {} }) => {
    const { invoiceNumber: label, reusable, neverOut } = metadata
    if (entityType !== 'invoice' || typeof label !== 'string') return []
    return [{ id, deletedAt, label, reusable: reusable === true, neverOut: neverOut === true }]
  })
}

/** A number that somebody may have seen is given out no more, whatever else freed it. */
export async function readInvoiceNumberTombstones(stem: string) {
  const consumed = new Set<number>()
  const candidates: FreedNumber[] = []
  for (const deletion of await listDeletedInvoices()) {
    const { id, deletedAt, reusable, neverOut, prefix, numericPart } = deletion
    const number = numberOf(deletion, stem)
    if (number === undefined) continue
    const isFree = reusable === true && (neverOut === true || !(await mayBeWithCustomer(id)))
    if (!isFree) consumed.add(number)
    else if (prefix === stem && numericPart !== undefined) {
      candidates.push({ numericPart, tombstoneId: id, deletedAt })
    }
  }
  return { consumed, candidates }
}

type Search = {
  exclude: ReadonlySet<number>
  includeStructuralGaps: boolean
  /** The next number to be given out. */
  upperBound: number
}

export async function findReusableInvoiceNumber(
  stem: string,
  { exclude, includeStructuralGaps, upperBound }: Search,
): Promise<FreedNumber | undefined> {
  if (!hasHostFileSystem()) return undefined
  const { consumed, candidates } = await readInvoiceNumberTombstones(stem)
  const taken = new Set([...consumed, ...exclude])
  const free = candidates
    .filter(({ numericPart }) => !taken.has(numericPart))
    .sort((a, b) => ascending(a.numericPart, b.numericPart))
  if (free.length === 0 && !includeStructuralGaps) return undefined
  const used = await estimateRepo.getAllReportNumberNumerics(stem)
  const freed = free.find(({ numericPart }) => !used.has(numericPart))
  if (freed || !includeStructuralGaps) return freed
  return findStructuralInvoiceGap(used, candidates, taken, upperBound)
}

export function findStructuralInvoiceGap(
  used: ReadonlySet<number>,
  candidates: readonly FreedNumber[],
  exclude: ReadonlySet<number>,
  upperBound: number,
): FreedNumber | undefined {
  const sorted = [...used].sort(ascending)
  const lowest = sorted[0]
  const highest = sorted.at(-1)
  if (lowest === undefined || highest === undefined) return undefined
  const known = new Set([...used, ...exclude, ...candidates.map(({ numericPart }) => numericPart)])
  const end = Math.max(upperBound, highest)
  for (let number = Math.max(lowest, highest - STRUCTURAL_GAP_WINDOW); number < end; number += 1) {
    if (known.has(number)) continue
    return {
      numericPart: number,
      tombstoneId: `structural:${number}`,
      deletedAt: '',
      structural: true,
    }
  }
  return undefined
}

function yearsToLookAt({ deletedAt, structural }: FreedNumber) {
  const now = new Date()
  const thisYear = now.getFullYear()
  const deletion = deletedAt ? new Date(deletedAt).getFullYear() : thisYear
  return new Set([thisYear, deletion, ...(structural ? [thisYear - 1, thisYear - 2] : [])])
}

/** Another device may have given it out since it was offered. */
export async function isFreedNumberStillFree(
  freed: FreedNumber,
  number: string,
  safeCounter: number,
  invoiceId: string,
) {
  try {
    const stem = numberStem(invoicePrefixOf(useSettings.getState()))
    const used = await estimateRepo.getAllReportNumberNumerics(stem)
    if (used.has(freed.numericPart) || freed.numericPart >= safeCounter) return false
    const { readInvoiceRecordFromVault } = await workFolderMirror()
    for (const year of yearsToLookAt(freed)) {
      for (const invoiceNumber of [number, `${number}A`, `${number}B`]) {
        const found = await readInvoiceRecordFromVault({ createdAt: String(year), invoiceNumber })
        if (found && found.id !== invoiceId) return false
      }
    }
    return true
  } catch {
    return false
  }
}

/** How the series goes on after its last numbers were freed. */
export async function computeNextInvoiceCounterFromStore(stem: string) {
  const { max, maxPadWidth } = await estimateRepo.getMaxReportNumberWithPadding(stem)
  const { consumed } = await readInvoiceNumberTombstones(stem)
  return { newNext: Math.max(max, ...consumed) + 1, maxPadWidth }
}
