/*
 * Gathers the state of this installation in one snapshot, from which the hints and the report are
 * made. Four readers run side by side: table counts, folder, orphaned photos and storage. The
 * tables and the folder carry an error text of their own, so one of them failing leaves the rest
 * readable. A reader that rejects ends the whole run, so a new one has to catch what it expects.
 */
import { getHostPlatform, type HostPlatform } from '../../host/detect'
import { readStorageUsage } from '../../settings/storage/useStorageUsage'
import { db } from '../../storage/database'
import { useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { getRunningVersion } from '../getRunningVersion'
import { countOrphanedPhotos, type OrphanedPhotos } from './countOrphanedPhotos'
import { diagnoseFolder, type FolderDiagnosis } from './diagnoseFolder'

/**
 * The rows of the report follow this order, and a test counts on photos being the third.
 */
const DIAGNOSE_TABLES = [
  'estimates',
  'invoices',
  'photos',
  'activity_logs',
  'document_versions',
  'email_logs',
  'pdf_snapshots',
  'document_links',
  'sub_assignments',
  'sub_billing_statements',
  'appStorage',
]

type TableCount = { table: string; count: number; error?: string }

export type DiagnosticsSnapshot = {
  generatedAt: string
  runtime: {
    appVersion: string
    platform: HostPlatform
    region: string
    locale: string
    userAgent: string
  }
  tables: readonly TableCount[]
  vault: FolderDiagnosis
  orphanedPhotos: OrphanedPhotos
  /** What is missing the browser doesn't tell; so many photos are measured only when asked to. */
  storage: {
    usageBytes?: number | undefined
    quotaBytes?: number | undefined
    photoBytesInDatabase?: number | undefined
  }
}

/**
 * Looks the name up first, so that a table the database lacks can be told from a count that
 * failed. Both give a count of 0 next to the error, so readers must look at error before they
 * believe the number.
 */
async function countTable(table: string): Promise<TableCount> {
  if (!db.tables.some(({ name }) => name === table)) {
    return { table, count: 0, error: 'table missing' }
  }
  try {
    return { table, count: await db.table(table).count() }
  } catch (failure) {
    return { table, count: 0, error: errorText(failure) }
  }
}

/**
 * A quota of 0 means that nothing usable was told. Usage and quota are then both left out, and the
 * report says 'n/a' instead of a zero.
 */
async function measureStorage(measuresAllPhotos: boolean): Promise<DiagnosticsSnapshot['storage']> {
  const { used, quota, photoBytes } = await readStorageUsage(measuresAllPhotos)
  return {
    photoBytesInDatabase: photoBytes,
    ...(quota > 0 && { usageBytes: used, quotaBytes: quota }),
  }
}

/** How this installation is doing. It only reads, and what fails says so in its own part. */
export async function runDiagnostics(
  locale: string,
  measuresAllPhotos = false,
): Promise<DiagnosticsSnapshot> {
  const [tables, vault, orphanedPhotos, storage] = await Promise.all([
    Promise.all(DIAGNOSE_TABLES.map(countTable)),
    diagnoseFolder(),
    countOrphanedPhotos(),
    measureStorage(measuresAllPhotos),
  ])
  // The time is taken after the four readers are done, so it tells when the snapshot was complete,
  // not when it was asked for.
  return {
    generatedAt: new Date().toISOString(),
    runtime: {
      appVersion: getRunningVersion(),
      platform: getHostPlatform(),
      region: useSettings.getState().region || 'CH',
      locale,
      userAgent: navigator.userAgent,
    },
    tables,
    vault,
    orphanedPhotos,
    storage,
  }
}
