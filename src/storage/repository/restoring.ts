import type { StampedTable } from '../../records/merging/recordParts'
import { RECORD_FACTS } from '../../records/recordFacts'
import type { DocumentRecord } from '../../records/types/document'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../database'
import { tellingQuota } from './photos'
import { RESTORE_PREFIX } from './restorePrefix'
import type { StampedRecord } from './stampedPut'
import { noteWaitingFiles, WAITING_KINDS } from './waitingFiles'

/**
 * A restore brings everything or nothing, and more than one transaction can hold. So all that comes is
 * first laid aside, in pages that note what they wrote; then one transaction moves the records into
 * their tables. Whoever finds notes of a restore that is over removes what they name.
 */

const WRITTEN = `${RESTORE_PREFIX}written:`
const LAID = `${RESTORE_PREFIX}laid:`
const MOVED_KEY = `${RESTORE_PREFIX}moved`

/** Rows that no list shows without their record. */
export type BesideTable =
  | 'photos'
  | 'documents'
  | 'activity_logs'
  | 'document_versions'
  | 'email_logs'
  | 'document_links'
  | 'pdf_snapshots'

type Written = { table: BesideTable; ids: string[] }
type Laid = { table: StampedTable; rows: StampedRecord[] }

/** What is left to do once the records are there. */
export type MovedRecords = {
  /** Jobs that were here before, and for which photos or documents are laid aside. */
  jobs: string[]
  added: { [Table in StampedTable]?: string[] }
}

/** Gives back its bytes to one of the job that has lost its file. */
export type LaidRow<Row> = Row & { lostId?: string }

/** Of a job that is here already: its photos join it one job at a time. */
export const laidFor = (jobId: string) => `${RESTORE_PREFIX}${jobId}`

async function readValue<Value>(key: string) {
  return (await db.appStorage.get(key))?.value as Value | undefined
}

const newKey = (prefix: string) => prefix + crypto.randomUUID()

/** Leaves out what is here. Gives how many rows were added. */
export const layBeside = (table: BesideTable, rows: readonly { id: string }[]) =>
  tellingQuota(() =>
    db.transaction('rw', db.table(table), db.appStorage, async () => {
      const ids = new Set(rows.map(({ id }) => id))
      const stored = db.table<{ id: string }, string>(table)
      const known = await stored
        .where('id')
        .anyOf([...ids])
        .primaryKeys()
      for (const id of known) ids.delete(id)
      const added = rows.filter(({ id }) => ids.delete(id))
      if (added.length === 0) return 0
      const value: Written = { table, ids: added.map(({ id }) => id) }
      await db.table(table).bulkAdd(added)
      await db.appStorage.put({ key: newKey(WRITTEN), value })
      return added.length
    }),
  )

export const layRecords = (table: StampedTable, rows: StampedRecord[]) =>
  tellingQuota(() => db.appStorage.put({ key: newKey(LAID), value: { table, rows } }))

const keysOf = (prefix: string) => db.appStorage.where('key').startsWith(prefix).primaryKeys()

const removeWritten = (key: string, { table, ids }: Written) =>
  db.transaction('rw', db.table(table), db.appStorage, async () => {
    await db.table(table).bulkDelete(ids)
    await db.appStorage.delete(key)
  })

/** The way back of a restore that didn't get as far as its records. */
export async function removeLaid() {
  for (const key of await keysOf(LAID)) await db.appStorage.delete(key)
  for (const key of await keysOf(WRITTEN)) {
    const written = await readValue<Written>(key)
    if (written) await removeWritten(key, written)
  }
}

type OfJob = StampedRecord & { estimateId?: string }

/** What is here by now stays as it is. */
async function readKnown(name: StampedTable) {
  const table = db.table(name)
  const ids = new Set<unknown>(await table.toCollection().primaryKeys())
  const isOne = RECORD_FACTS[name].isOneForJob
  const jobs = new Set<unknown>(isOne ? await table.orderBy('estimateId').keys() : [])
  return (row: OfJob) => ids.has(row.id) || (isOne && jobs.has(row.estimateId))
}

async function moveRows({ table: name, rows }: Laid, isKnown: (row: OfJob) => boolean) {
  const news = rows.filter((row) => !isKnown(row))
  await db.table(name).bulkAdd(news)
  const ids = news.map(({ id }) => id)
  await noteWaitingFiles(name, ids)
  return ids
}

/**
 * Moves the records into their tables, all or none, and `beside` stores what belongs to them. That may
 * await nothing but the database.
 */
export const moveLaidRecords = (jobs: readonly string[], beside: () => Promise<unknown>) =>
  tellingQuota(() =>
    db.transaction('rw', [...WAITING_KINDS, 'appStorage'], async () => {
      const added: MovedRecords['added'] = {}
      const known = new Map<StampedTable, Awaited<ReturnType<typeof readKnown>>>()
      const keys = await keysOf(LAID)
      for (const key of keys) {
        const laid = await readValue<Laid>(key)
        if (!laid) continue
        const isKnown = known.get(laid.table) ?? (await readKnown(laid.table))
        known.set(laid.table, isKnown)
        added[laid.table] = [...(added[laid.table] ?? []), ...(await moveRows(laid, isKnown))]
      }
      await beside()
      await db.appStorage.bulkDelete([...keys, ...(await keysOf(WRITTEN))])
      const moved: MovedRecords = { jobs: [...jobs], added }
      await db.appStorage.put({ key: MOVED_KEY, value: moved })
      return moved
    }),
  )

/** One record by itself. False when it is here already. */
export const addRestored = (name: StampedTable, row: StampedRecord) =>
  tellingQuota(() =>
    db.transaction('rw', db.table(name), db.appStorage, async () => {
      const isKnown = await readKnown(name)
      return (await moveRows({ table: name, rows: [row] }, isKnown)).length > 0
    }),
  )

/** What a restore has left behind, if any. */
export async function findLeftRestore(): Promise<'laid' | MovedRecords | undefined> {
  const moved = await readValue<MovedRecords>(MOVED_KEY)
  if (moved) return moved
  return (await keysOf(RESTORE_PREFIX)).length > 0 ? 'laid' : undefined
}

export const endRestore = () => db.appStorage.delete(MOVED_KEY)

export async function readLaidFor(jobId: string) {
  const laid = laidFor(jobId)
  const photos: LaidRow<PhotoRecord>[] = await db.photos.where('estimateId').equals(laid).toArray()
  const documents: LaidRow<DocumentRecord>[] = await db.documents
    .where('estimateId')
    .equals(laid)
    .toArray()
  return { photos, documents }
}

export const countLaidPhotos = (jobs: readonly string[]) =>
  db.photos.where('estimateId').anyOf(jobs.map(laidFor)).count()

/** Once the job has its own copies. */
export const removeLaidFor = (jobId: string) =>
  db.transaction('rw', db.photos, db.documents, async () => {
    for (const table of [db.photos, db.documents]) {
      await table.where('estimateId').equals(laidFor(jobId)).delete()
    }
  })
