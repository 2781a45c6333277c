/*
 * Fills a backup sink entry by entry: first the manifest with settings, lists and records, then,
 * unless the tier is standard, the photos, documents and remaining tables. Table rows stream
 * through one shared generator, which checks for an abandoned run, reports a tick and gives the
 * window its turn. A single gaps object is passed down and counted up on the way, so the caller
 * learns what could not be read or found.
 */
import type { Table } from 'dexie'
import { normalizeEstimateOnRead } from '../../records/sanitizing/normalizeEstimateOnRead'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import { fitReceiptShape } from '../../records/sanitizing/receiptShape'
import { fitRentalShape } from '../../records/sanitizing/rentalShape'
import { stripCredentialFields } from '../../records/settingsSecrets'
import { db } from '../../storage/database'
import { readDemoMark } from '../../storage/demoMark'
import { iterateAllRows } from '../../storage/repository/iterateAllRows'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings } from '../../storage/stores/settings'
import { createTurns } from '../../utils/eachInTurns'
import { pickFields } from '../../utils/pickFields'
import {
  BACKUP_MARKER,
  HISTORY_PATHS,
  MANIFEST_PATH,
  type ManifestTable,
  SIDE_PATHS,
  SNAPSHOTS_PATH,
} from '../archivePaths'
import type { BackupArchiveSink } from '../archiveSink'
import { type BackupProgressHooks, guardArchiveWriter, refuseAbandoned } from '../runGuard'
import { type BackupTier, tierIncludesPhotos } from '../tiers'
import { writeDocuments, writePhotos } from './writeAttachments'
import { openTextEntry, writeRows } from './writeRows'

export type ArchiveGaps = {
  /** Photos and documents whose bytes were nowhere. */
  missingPhotos: number
  /** Rows beside the jobs and invoices that the database could not read. */
  unreadableRows: number
}

const noGaps = (): ArchiveGaps => ({ missingPhotos: 0, unreadableRows: 0 })

/** What can be read is saved; without a job or an invoice it would be no backup. */
const noteUnreadable = (gaps: ArchiveGaps, table: string) => (count: number, failure: unknown) => {
  console.warn(`[backup] ${count} rows of ${table} can't be read`, failure)
  gaps.unreadableRows += count
}

const NEWEST_FIRST = { isNewestFirst: true }

function listRecords(gaps: ArchiveGaps) {
  const byCreation = (table: string) => ({
    index: 'createdAt',
    ...NEWEST_FIRST,
    onUnreadable: noteUnreadable(gaps, table),
  })
  // The keys become the names of the arrays in the manifest, and the type check at the end demands
  // one for each ManifestTable. Estimates and invoices get no onUnreadable on purpose: their
  // failures are not counted as gaps.
  return {
    estimates: {
      rows: iterateAllRows(db.estimates, { index: 'updatedAt', ...NEWEST_FIRST }),
      read: normalizeEstimateOnRead,
    },
    invoices: {
      rows: iterateAllRows(db.invoices, { index: 'updatedAt', ...NEWEST_FIRST }),
      read: normalizeInvoiceOnRead,
    },
    receipts: {
      rows: iterateAllRows(db.receipts, byCreation('receipts')),
      read: fitReceiptShape,
    },
    rentalAgreements: {
      rows: iterateAllRows(db.rentalAgreements, byCreation('rentalAgreements')),
      read: fitRentalShape,
    },
  } satisfies Record<ManifestTable, unknown>
}

/** Thousands of rows pass before any is written. Between them the window gets its turn. */
function followRows(onRead: () => void) {
  // One for the whole run, so that many short tables share their turns just as one long table
  // does.
  const takeTurns = createTurns()
  // The check in onRead comes before the yield, so it runs before the row is written. What follows
  // the yield waits until the consumer asks for the next row, when this one has been dealt with.
  return async function* follow<Row>(rows: AsyncIterable<Row>) {
    for await (const row of rows) {
      onRead()
      yield row
      await takeTurns()
    }
  }
}

type Follow = ReturnType<typeof followRows>

/** In pieces: the jobs of a large business are longer than any text can be. */
async function writeManifest(
  sink: BackupArchiveSink,
  tier: BackupTier,
  gaps: ArchiveGaps,
  follow: Follow,
) {
  const { customers, insuranceCompanies, subcontractors, auftraggeber, auftraggeberCustomers } =
    useMasterLists.getState()
  const entry = openTextEntry(sink, MANIFEST_PATH)
  const head = {
    version: 1,
    exportedAt: new Date().toISOString(),
    appVersion: BACKUP_MARKER,
    tier,
    settings: stripCredentialFields(readStoredSettings()),
    customers,
  }
  // Without its last brace the object stays open for the arrays that follow: {"version":1} would
  // become {"version":1 and go on with ,"estimates":[ behind it.
  await entry.add(JSON.stringify(head).slice(0, -1))
  for (const [name, { rows, read }] of Object.entries(listRecords(gaps))) {
    // Starts empty for each table, so no comma stands before the first row: no rows give [], two
    // give [a,b].
    let separator = ''
    await entry.add(`,"${name}":[`)
    for await (const row of follow<object>(rows)) {
      // The loop mixes four readers with different row types, and never is the one type that each
      // of them accepts.
      await entry.add(separator + JSON.stringify(read(row as never)))
      separator = ','
    }
    await entry.add(']')
  }
  const lists = { insuranceCompanies, subcontractors, auftraggeber, auftraggeberCustomers }
  const demo = await readDemoMark()
  // A missing demo mark leaves the key out altogether; of an existing one only these two fields
  // are saved.
  const tail = { ...lists, ...(demo && { demo: pickFields(demo, ['region', 'jobIds']) }) }
  // The mirror of the cut in the head: the tail loses its opening brace, and its closing one ends
  // the whole manifest. It needs at least one field, or a comma would stand before the brace.
  await entry.close(`,${JSON.stringify(tail).slice(1)}`)
}

/**
 * Tables that are read along their timestamp index. For other names no index is asked for.
 */
const TIMED = ['activity_logs', 'document_versions', 'email_logs', 'pdf_snapshots']

async function writeTables(
  sink: BackupArchiveSink,
  paths: { readonly [table: string]: string },
  gaps: ArchiveGaps,
  follow: Follow,
) {
  for (const [name, path] of Object.entries(paths)) {
    // The keys of the path maps must be table names of the database, since Dexie throws for a name
    // it doesn't know.
    const table: Table<object, string> = db.table(name)
    const order = TIMED.includes(name) ? { index: 'timestamp' } : {}
    const onUnreadable = noteUnreadable(gaps, name)
    await writeRows(sink, path, follow(iterateAllRows(table, { ...order, onUnreadable })))
  }
}

/** Writes everything that the tier holds, one entry after the other. */
export async function writeFullBackupArchive(
  target: BackupArchiveSink,
  tier: BackupTier,
  progress: BackupProgressHooks = {},
): Promise<ArchiveGaps> {
  // Everything below writes to the guarded sink; writing to target directly would pass by the
  // guard.
  const sink = guardArchiveWriter(target, progress)
  const gaps = noGaps()
  const onRead = () => {
    refuseAbandoned(progress)
    progress.onTick?.()
  }
  const follow = followRows(onRead)
  await writeManifest(sink, tier, gaps, follow)
  // The manifest is all that this tier holds, so its missingPhotos stays at 0.
  if (tier === 'standard') return gaps
  const isWhole = tierIncludesPhotos(tier)
  // These rows never reach the lists that writePhotos and writeDocuments work through, so their
  // own counts of missing files leave them out.
  const onUnreadable = (count: number, failure: unknown) => {
    console.warn(`[backup] ${count} photos or documents can't be read`, failure)
    gaps.missingPhotos += count
  }
  const photos = await writePhotos(sink, { isWhole, onRead, onUnreadable })
  const documents = await writeDocuments(sink, { isWhole, onUnreadable })
  // Added to what onUnreadable has counted already: 2 unreadable rows, 1 photo and 3 documents
  // without bytes make 6.
  gaps.missingPhotos += photos.missing + documents.missing
  await writeTables(sink, { ...HISTORY_PATHS, ...SIDE_PATHS }, gaps, follow)
  if (tier === 'archiv') await writeTables(sink, { pdf_snapshots: SNAPSHOTS_PATH }, gaps, follow)
  return gaps
}
