import { groupBy } from '../../engine/groupBy'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { sameVaultPath } from '../../host/workFolder/vaultPaths'
import { mergeCopies } from '../../records/merging/mergeCopies'
import { RECORD_FACTS } from '../../records/recordFacts'
import { recordVersionOf } from '../../records/recordVersions'
import type { Tombstone } from '../../records/types/tombstone'
import { getDeviceId } from '../../storage/deviceIdentity'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { errorText } from '../../utils/errorText'
import { askDisplaced, askOwners } from '../records/askOwners'
import { invalidateContentHashes } from '../records/contentHashes'
import { readRecordFile } from '../records/readRecordFile'
import type { RecordTable } from '../records/recordKinds'
import { MOST_COPIES, numberedPath } from '../records/recordPlace'
import { createAwaitedFiles, type Expected, readRow } from './awaitedFiles'
import { type FollowedCopy, followTakenCopies, isMixed, listNeighbours } from './followTakenCopies'
import { takeMetCopies } from './metCopies'
import { pathOfRow } from './readOwnFile'
import type { RecordPath } from './recordPaths'
import type { ScannedRecordSnapshot, VaultScanResult } from './scanResult'
import { settlePlace } from './settlePlace'
import { takeOverFile } from './takeOverFile'

/** How much is remembered before the links and totals that follow from it are set. */
const FOLLOW_AFTER = 500

/** The client of a cloud brings the list of changes before the changed file. */
const OWN_STANDS_FOR_MS = 10 * 60 * 1000

/** Half a file is whole soon, unless whoever wrote it was switched off. */
const BROKEN_AFTER_MS = 60 * 1000

const MOST_SAMPLES = 10

const COUNTED = {
  estimates: 'estimatesUpdated',
  invoices: 'invoicesUpdated',
  receipts: 'receiptsUpdated',
  rentalAgreements: 'rentalsUpdated',
} as const satisfies { [Table in RecordTable]: keyof VaultScanResult }

export const addSample = ({ errorSamples }: VaultScanResult, sample: string) => {
  if (errorSamples.length < MOST_SAMPLES) errorSamples.push(sample.slice(0, 160))
}

export type RecordSource = RecordPath & { mtimeMs?: number }

/** A copy that a cloud client has set aside goes once all of it is in the file itself. */
async function settleConflictCopy(
  table: RecordTable,
  path: string,
  copyOf: string,
  copy: RecordCopy,
) {
  const original = await readRecordFile<RecordCopy>(copyOf)
  if (original.kind === 'error' || original.kind === 'broken') return
  const { record } = original.kind === 'ok' ? original : {}
  if (record && record.id !== copy.id) return
  if (record && mergeCopies(table, record, copy).record === record) await removeVaultPath(path)
  else {
    invalidateContentHashes(copyOf)
    await noteWaitingFile(table, copy.id)
  }
}

/** It lay beside others of its number, and has taken the place of one of them since. */
async function settleSecondFile(table: RecordTable, path: string, copy: RecordCopy) {
  for (let number = 1; number <= MOST_COPIES; number += 1) {
    const before = numberedPath(pathOfRow(table, copy), number)
    if (sameVaultPath(before, path)) return
    const file = await readRecordFile(before)
    if (file.kind !== 'ok' || file.record.id !== copy.id) continue
    await settleConflictCopy(table, path, before, copy)
    return
  }
}

/** Somebody removed an older copy without knowing of this one. */
async function restoreMissing(table: RecordTable, path: string, id = '') {
  const row = await readRow(table, id)
  if (row && pathOfRow(table, row) === path) await noteWaitingFile(table, id)
}

/** Takes over one record file after the other, and keeps account of them in the result. */
export function createRecordScan(
  result: VaultScanResult,
  { markers, ...files }: Expected & { markers: readonly Tombstone[] },
) {
  const byId = groupBy(markers, ({ id }) => id)
  const markersOf = (id: string) => byId.get(id) ?? []
  const awaited = createAwaitedFiles(files, (id) => markersOf(id).length > 0)
  const { expected, waitFor } = awaited
  const seen = new Set<string>()
  let followed: FollowedCopy[] = []
  let neighbours: string[] = []

  /** Counts what is different here since a copy came. */
  function tell({ table, taken, file }: FollowedCopy) {
    const { before, record, conflicts } = taken
    if (!record) return
    const { marker: kind } = RECORD_FACTS[table as RecordTable]
    const { id } = record
    result[COUNTED[table as RecordTable]] += 1
    if (before) result.conflictsAutoResolved += 1
    const wasConflict = isMixed({ table, taken, file })
    // What the user is asked about hasn't been merged by itself.
    if (wasConflict && conflicts.length === 0) result.conflictsMerged += 1
    result.conflicts.push(...conflicts.map((conflict) => ({ ...conflict, kind, id })))
    result.replacedSnapshots.push({
      kind,
      id,
      previous: before ?? null,
      ...(before && { taken: record }),
      wasConflict,
      fromDeviceId: file?.lastEditedByDeviceId,
    } as ScannedRecordSnapshot)
  }
  for (const copy of takeMetCopies()) tell(copy)

  /** What became of a record that is here. */
  function note(copy: FollowedCopy) {
    const { table, taken } = copy
    const { before, record, outcome } = taken
    if (taken.isFileBehind) result.localWinnersReMirrored += 1
    if (outcome === 'unchanged') {
      result.recordsKeptLocal += 1
      return
    }
    if (outcome === 'deleted' || !record) {
      result.tombstonesApplied += 1
      followed.push(copy)
      return
    }
    tell(copy)
    // A first look at a folder brings thousands of them: nothing of theirs is kept in memory.
    if (before) followed.push(copy)
    else neighbours.push(...listNeighbours(table, taken))
  }

  async function tryToRead(source: RecordSource): Promise<RecordCopy | undefined> {
    const { table, path, copyOf, mtimeMs } = source
    const file = await takeOverFile(table, path, mtimeMs, markersOf)
    if (file.kind === 'refused') {
      result.recordsFailed += 1
      addSample(result, `${path}: ${file.reason}`)
      return undefined
    }
    if (file.kind === 'absent' && expected[path]?.version === 0) return undefined
    if (file.kind !== 'read') {
      const waitedMs = waitFor(path)
      if (file.kind === 'absent') {
        if (waitedMs > BROKEN_AFTER_MS) await restoreMissing(table, path, expected[path]?.id)
        await awaited.endWhereSettled(table, path, waitedMs)
        return undefined
      }
      result.recordsFailed += 1
      if (file.kind === 'broken' && waitedMs > BROKEN_AFTER_MS) await askOwners(table, path)
      return undefined
    }
    const { copy, before, stands, followed: met } = file
    const { id, version = 0 } = expected[path] ?? {}
    // Where a cloud joins folders, another record can lie there until the announced one comes.
    const told = id === undefined || id === copy.id ? copy : await readRow(table, id)
    const toldVersion = told ? recordVersionOf(told) : 0
    const since = expected[path]?.since ?? Date.now()
    if (version > toldVersion) await awaited.endWhereSettled(table, path, waitFor(path))
    // Two devices can save one version each: this one is our own.
    else if (
      version === toldVersion &&
      told?.lastEditedByDeviceId === getDeviceId() &&
      Date.now() - since < OWN_STANDS_FOR_MS
    ) {
      waitFor(path)
    }
    if (met) note(met)
    else result.recordsKeptLocal += 1
    if (copyOf) await settleConflictCopy(table, path, copyOf, copy)
    else if (stands) {
      if (table !== 'estimates') await settleSecondFile(table, path, copy)
      for (const left of await settlePlace(table, path, copy, { before, stands })) waitFor(left)
    }
    // After a look through the whole folder all are asked at once.
    if (!result.isWhole) await askDisplaced(table, path, copy.id)
    if (!met) return copy
    return met.taken.isFileBehind ? undefined : met.taken.record
  }

  async function follow() {
    const [copies, ids] = [followed, neighbours]
    followed = []
    neighbours = []
    await followTakenCopies(copies, markers, ids)
  }

  return {
    awaited,
    note,
    follow,
    /** Nothing has changed there. */
    skip(path: string) {
      seen.add(path)
      result.recordFilesSeen += 1
      result.recordsKeptLocal += 1
    },
    /** What was announced is not there yet. */
    waitForUnseen() {
      for (const path of Object.keys(expected)) if (!seen.has(path)) waitFor(path)
    },
    /** Gives the record that stands here, when the file holds all of it. */
    async read(source: RecordSource) {
      seen.add(source.path)
      result.recordFilesSeen += 1
      try {
        const copy = await tryToRead(source)
        if (followed.length > FOLLOW_AFTER) await follow()
        return copy
      } catch (failure) {
        waitFor(source.path)
        result.recordsFailed += 1
        addSample(result, `${source.path}: ${errorText(failure)}`)
        return undefined
      }
    },
  }
}

export type RecordScan = ReturnType<typeof createRecordScan>
