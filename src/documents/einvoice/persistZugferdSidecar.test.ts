/*
 * Checks what `persistZugferdSidecar` leaves behind for an invoice: a snapshot record, and a file
 * as well once a work folder can be reached through `window.zelvanoHost.fs`.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import { getPdfSnapshotsForEntity } from '../../storage/audit/pdfSnapshots'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { persistZugferdSidecar } from './generate'

freshDatabaseForEachTest()
afterEach(() => vi.unstubAllGlobals())

const invoice = { id: 'i', invoiceNumber: 'RE/2026/001', createdAt: '2026-02-01T10:00:00.000Z' }
/**
 * The slashes in `RE/2026/001` become underscores, so the number makes one folder and not three
 * nested ones.
 */
const PATH = '2026/Rechnungen/RE_2026_001/factur-x.xml'

test('the data lie beside the invoice; without a work folder only their mark is kept', async () => {
  await persistZugferdSidecar(invoice, new Blob(['<x/>']))
  expect(await getPdfSnapshotsForEntity('invoice', 'i')).toMatchObject([{ filePath: '' }])

  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  await persistZugferdSidecar({ ...invoice, id: 'j' }, new Blob(['<x/>']))
  // An empty blob must change nothing: the first four bytes stay in the file, and the list below
  // still has a single record.
  await persistZugferdSidecar({ ...invoice, id: 'j' }, new Blob([]))
  expect(new TextDecoder().decode((await readVaultFile(PATH)) ?? undefined)).toBe('<x/>')
  expect(await getPdfSnapshotsForEntity('invoice', 'j')).toMatchObject([
    { variant: 'zugferd-xml', filename: 'factur-x.xml', sizeBytes: 4, filePath: PATH },
  ])
})
