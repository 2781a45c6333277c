import { afterEach, beforeEach, vi } from 'vitest'
import { auditService } from '../data/audit/auditService'
import type { InvoiceRecord } from '../data/records/invoice'
import type { AppSettings } from '../data/records/settings'
import type { Tombstone } from '../data/records/tombstone'
import { freshDatabaseForEachTest } from '../data/repository/testDatabase'
import { useSettings } from '../data/state/settings'
import {
  attachWorkFolderMirror,
  type WorkFolderMirror,
  workFolderMirror,
} from '../host/workFolder/workFolderMirror'

/** An empty database, and a history that nobody waits for. The file imports `fake-indexeddb/auto` first. */
export function freshBillingForEachTest(settings: AppSettings) {
  freshDatabaseForEachTest()
  beforeEach(() => {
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
  const files = new Map<string | undefined, InvoiceRecord>()
  const tombstones: Tombstone[] = []
  const nothingAttached = await workFolderMirror()
  const folder: WorkFolderMirror = {
    ...nothingAttached,
    async mirrorInvoice(invoice) {
      if (invoice.invoiceNumber) files.set(invoice.invoiceNumber, invoice)
      return true
    },
    readInvoiceRecordFromVault: async ({ invoiceNumber }) => files.get(invoiceNumber) ?? null,
    removeInvoiceFromVault: async ({ invoiceNumber }) => files.delete(invoiceNumber),
    readTombstones: async () => tombstones,
    async appendTombstone(tombstone) {
      tombstones.push(tombstone)
      return true
    },
    ...operations,
  }
  attachWorkFolderMirror(async () => folder)
  return { files, tombstones }
}
