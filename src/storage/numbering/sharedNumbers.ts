import { isFiniteNumber, isRecord } from '../../engine/values'
import { type VaultCounters, workFolderMirror } from '../../host/workFolder/workFolderMirror'
import type { AppSettings } from '../../records/types/settings'
import { pickFields } from '../../utils/pickFields'
import { numberStem } from './invoiceNumbers'
import { NUMBER_SERIES, stemOf } from './numberSeries'

/**
 * How far all devices of a business have counted. Each prefix counts on its own, for at New Year, or
 * where somebody has just typed another one, devices go on under different ones. Earlier releases have
 * one counter for all prefixes of a series: where they have changed it, it counts for the prefix that they
 * have written beside it.
 */

type Region = Pick<AppSettings, 'region'>

const settingsOf = (counters: VaultCounters, { region }: Region): AppSettings => ({
  region,
  ...pickFields(counters, [
    'invoicePrefix',
    'invoiceNextNumber',
    'creditNotePrefix',
    'creditNoteNextNumber',
    'assignmentPrefix',
    'assignmentNextNumber',
    'reportPrefixes',
    'reportCounters',
  ]),
})

/** By what stands before the hyphen. */
export type NextByPrefix = ReadonlyMap<string, number>

const numbersIn = (table: unknown) =>
  new Map(
    Object.entries(isRecord(table) ? table : {}).filter((entry): entry is [string, number] =>
      isFiniteNumber(entry[1]),
    ),
  )

export function readNextByPrefix(counters: VaultCounters, region: Region): NextByPrefix {
  const numbers = numbersIn(counters.nextByPrefix)
  const noted = numbersIn(counters.notedCounters)
  const settings = settingsOf(counters, region)
  for (const series of NUMBER_SERIES) {
    const next = series.nextOf(settings)
    const before = noted.get(series.slotKey)
    if (!isFiniteNumber(next) || next === before) continue
    const stem = stemOf(series, settings)
    const known = numbers.get(stem) ?? next
    // Only somebody who has typed it lowers a counter.
    numbers.set(stem, before && next < before ? next : Math.max(known, next))
  }
  return numbers
}

/** With what a device has counted itself. */
export function countOn(inFolder: VaultCounters, own: VaultCounters, region: Region): NextByPrefix {
  const numbers = new Map(readNextByPrefix(inFolder, region))
  const settings = settingsOf(own, region)
  for (const series of NUMBER_SERIES) {
    const stem = stemOf(series, settings)
    const known = [series.nextOf(settings), numbers.get(stem)].filter(isFiniteNumber)
    if (known.length > 0) numbers.set(stem, Math.max(...known))
  }
  return numbers
}

/** What belongs into the file beside the counters of earlier releases. */
export const noteNextByPrefix = (
  counters: VaultCounters,
  next: NextByPrefix,
  region: Region,
): VaultCounters => {
  const settings = settingsOf(counters, region)
  const noted = NUMBER_SERIES.map((series) => [series.slotKey, series.nextOf(settings)])
  return {
    ...counters,
    nextByPrefix: Object.fromEntries(next),
    notedCounters: Object.fromEntries(noted),
  }
}

/** Nothing where nobody has counted under the prefix. */
export async function readSharedNumber(prefix: string, region: Region) {
  const counters = await (await workFolderMirror()).readVaultCounters()
  return counters ? readNextByPrefix(counters, region).get(numberStem(prefix)) : undefined
}

/**
 * The next number under a prefix that no other device takes at the same time; at least `next`. It is used up
 * by that, so only whoever stores a document asks for it.
 */
export const takeSharedNumber = async (prefix: string, next: number) =>
  (await workFolderMirror()).takeVaultNumber(numberStem(prefix), next)

export const giveBackSharedNumber = async (prefix: string, number: number) =>
  (await workFolderMirror()).giveBackVaultNumber(numberStem(prefix), number)
