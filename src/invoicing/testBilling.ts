/*
 * Prepares what the invoicing tests share: a fresh database, known settings, a mocked history and,
 * if asked for, a work folder that exists only in memory. The first function registers hooks and
 * belongs at the top level of a test file. The second is called inside a test.
 */
import { afterEach, beforeEach, vi } from 'vitest'
import {
  attachWorkFolderMirror,
  type WorkFolderMirror,
  workFolderMirror,
} from '../host/workFolder/workFolderMirror'
import type { InvoiceRecord } from '../records/types/invoice'
import type { AppSettings } from '../records/types/settings'
import { auditService } from '../storage/audit/auditService'
import { listAuditOutbox } from '../storage/repository/auditOutbox'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { useSettings } from '../storage/stores/settings'

/** An empty database, and a history that nobody waits for. The file imports `fake-indexeddb/auto` first. */
export function freshBillingForEachTest(settings: AppSettings) {
  freshDatabaseForEachTest()
  beforeEach(() => {
    // `true` replaces the whole state, so no setting of an earlier test is left.
    useSettings.setState(settings, true)
    vi.spyOn(auditService, 'logActivity').mockImplementation(async (event) => ({
      ...event,
      id: event.eventName,
      timestamp: '',
    }))
  })
  afterEach(() => useSettings.setState(useSettings.getInitialState(), true))
}

/** A work folder with the record files of invoices, by their numbers. */
export async function attachTestFolder(operations: Partial<WorkFolderMirror> = {}) {
  // Keyed by number: of two invoices with the same number, the one mirrored last has the file.
  const files = new Map<string | undefined, InvoiceRecord>()
  vi.stubGlobal('window', { zelvanoHost: {}, ...globalThis.window })
  /** They wait for the folder, and count already. */
  const readTombstones = async () =>
    (await listAuditOutbox(100)).flatMap((row) => (row.kind === 'tombstone' ? row.event : []))
  // The base for whatever isn't overridden below. `operations` is spread last, so a test can
  // replace any of it.
  const nothingAttached = await workFolderMirror()
  const folder: WorkFolderMirror = {
    ...nothingAttached,
    async mirrorInvoice(invoice) {
      if (invoice.invoiceNumber) files.set(invoice.invoiceNumber, invoice)
      return true
    },
    readInvoiceRecordFromVault: async ({ invoiceNumber }) => files.get(invoiceNumber) ?? null,
    // A file that belongs to another invoice with this number is left alone, which counts as
    // success.
    removeInvoiceFromVault: async ({ id, invoiceNumber }) =>
      files.get(invoiceNumber)?.id !== id || files.delete(invoiceNumber),
    readTombstones,
    ...operations,
  }
  attachWorkFolderMirror(async () => folder)
  return { files, readTombstones }
}
