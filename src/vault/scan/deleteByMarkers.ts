import { groupBy } from '../../engine/groupBy'
import type { TextKey } from '../../locales/types'
import { isDeleted } from '../../records/merging/isDeleted'
import { isRevived } from '../../records/merging/revivers'
import { keepTold } from '../../records/merging/settleCopies'
import { RECORD_FACTS } from '../../records/recordFacts'
import type { Tombstone, TombstoneType } from '../../records/types/tombstone'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { keepOtherHalf } from '../../storage/repository/keepOtherHalf'
import { type RecordCopy, takeOverCopy } from '../../storage/repository/takeOverCopy'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { readStoredSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { RECORD_TABLES, type RecordTable } from '../records/recordKinds'
import type { FollowedCopy } from './followTakenCopies'
import { readOwnFile } from './readOwnFile'

/** How people call it, and in whose history it is told. */
const NAMES: { readonly [Type in TombstoneType]: [label: TextKey, entityType: string] } = {
  estimate: ['rapport', 'estimate'],
  invoice: ['rechnung', 'invoice'],
  receipt: ['quittung', 'receipt'],
  rental: ['mietvertrag', 'estimate'],
  sub_assignment: ['auditSubAssignment', 'assignment'],
  assignment: ['abtretungserklaerung', 'assignment'],
  insurance_workflow: ['direktVersicherung', 'estimate'],
}

/** A record that another device has deleted, but not as it stands by now. */
export type OutlivedDeletion = {
  table: RecordTable
  id: string
  marker: Tombstone
  /** Somebody fetched it out of a backup, and was told that it had been deleted. */
  isRevived: boolean
}

export type Deletions = {
  deleted: FollowedCopy[]
  outlived: OutlivedDeletion[]
  /** Nobody can tell yet whether their files say something else. */
  held: string[]
}

/** Tells the history of a deletion by another device, or that its record stays. */
export function logDeletion(marker: Tombstone, isApplied: boolean) {
  const { type, id, estimateId, label, deletedAt } = marker
  const [kind, entityType] = NAMES[type]
  const { region = 'CH' } = readStoredSettings()
  void auditService.logActivity(
    {
      entityType,
      entityId: entityType === 'estimate' ? (estimateId ?? id) : id,
      eventCategory: 'lifecycle',
      eventName: isApplied ? 'vault.tombstone_applied' : 'vault.tombstone_skipped_present_in_vault',
      actorId: 'system',
      actorName: 'Vault sync',
      actorType: 'system',
      region,
      severity: 'warning',
      ...writeForAll(() => {
        const t = currentTexts()
        const record = `${t[kind]} ${label || id}`
        return fillPlaceholders(isApplied ? t.auditDeletedElsewhere : t.auditKeptHere, { record })
      }),
      metadata: { tombDeletedAt: deletedAt, label },
    },
    // The history in the folder of the job would bring that folder back.
    { skipPerEntityMirror: true },
  )
}

type Options = {
  /** Only these are let go. What became of the other half of a bill counts all the same. */
  ids?: ReadonlySet<string>
  readFile?: (table: RecordTable, row: RecordCopy) => Promise<RecordCopy | undefined | 'unknown'>
}

/**
 * Lets go of the records that were deleted on other devices. Row and file count each by itself: what
 * somebody went on with stays, wherever it lies. Nothing else deletes records on the word of others.
 */
export async function deleteByMarkers(
  markers: readonly Tombstone[],
  { ids, readFile = readOwnFile }: Options = {},
): Promise<Deletions> {
  const deletions: Deletions = { deleted: [], outlived: [], held: [] }
  for (const table of RECORD_TABLES) {
    const { marker: kind } = RECORD_FACTS[table]
    const byId = groupBy(
      markers.filter(({ type }) => type === kind),
      ({ id }) => id,
    )
    const rows = db.table<RecordCopy, string>(table)
    for (const id of await rows
      .where('id')
      .anyOf([...byId.keys()].filter((id) => ids?.has(id) ?? true))
      .primaryKeys()) {
      const [row, marked = []] = [await rows.get(id), byId.get(id)]
      const marker = marked.at(-1)
      if (!row || !marker) continue
      const isKept =
        !isDeleted(row, marked) ||
        (table === 'invoices' && (await keepOtherHalf(row, (other) => byId.get(other))))
      if (isKept) {
        deletions.outlived.push({ table, id, marker, isRevived: isRevived(row, marker) })
        if (keepTold(row, marked) === row) continue
      }
      const file = await readFile(table, row)
      if (file === 'unknown') {
        deletions.held.push(id)
        continue
      }
      const taken = await takeOverCopy(table, id, file, marked)
      if (taken.outcome === 'unchanged') continue
      deletions.deleted.push({ table, taken, file })
      if (taken.outcome === 'deleted') logDeletion(marker, true)
    }
  }
  return deletions
}
