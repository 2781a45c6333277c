/*
 * Tests the diagnosis from the counts in the database to the text that support reads. The first
 * test sends real rows through runDiagnostics; the others give the fixed SNAPSHOT or plain values
 * to the functions that format, shorten and hint. fake-indexeddb/auto sets up the global IndexedDB
 * and is therefore imported ahead of the database module.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { de } from '../../locales/de'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { shortenLoggedPaths } from '../contact/shortenLoggedPaths'
import { shortenVaultPath } from './diagnoseFolder'
import { findHints } from './findHints'
import { formatByteSize, formatDiagnosticsReport } from './formatDiagnosticsReport'
import { type DiagnosticsSnapshot, runDiagnostics } from './runDiagnostics'

freshDatabaseForEachTest()

// Photos 2 and 3 point to the same missing job, which makes two orphans but one orphan id. Photo 4
// has no estimateId at all and counts as unassigned, not as orphaned.
test('only photos whose job is gone count as orphans, and a browser has no folder to miss', async () => {
  await db.estimates.add({ id: 'kept', updatedAt: '2026-01-01' })
  const photo = (id: string, estimateId?: string) => ({ id, ...(estimateId && { estimateId }) })
  await db.photos.bulkAdd([photo('1', 'kept'), photo('2', 'gone'), photo('3', 'gone'), photo('4')])
  vi.stubGlobal('navigator', { userAgent: 'Test' })
  const snapshot = await runDiagnostics('de')
  expect(snapshot.orphanedPhotos).toEqual({
    totalPhotos: 4,
    orphanedCount: 2,
    uniqueOrphanEstimateIds: 1,
    unassignedCount: 1,
  })
  // Index 2 is the place of photos in DIAGNOSE_TABLES; the counts keep the order of that list.
  expect(snapshot.tables[2]).toEqual({ table: 'photos', count: 4 })
  expect(findHints(snapshot, de.t).map(({ text }) => text)).toEqual([
    '2 Fotos gehören zu Rapporten, die es nicht mehr gibt. Sie belegen nur noch Platz.',
  ])
})

/**
 * Holds the awkward cases on purpose for the report: an empty user agent, a table that failed, a
 * peer without name or version, a last sighting that is no date, and no photoBytesInDatabase.
 */
const SNAPSHOT: DiagnosticsSnapshot = {
  generatedAt: '2026-12-24T08:00:00.000Z',
  runtime: { appVersion: '4.27', platform: 'desktop', region: 'CH', locale: 'fr', userAgent: '' },
  tables: [
    { table: 'estimates', count: 1234 },
    { table: 'photos', count: 0, error: 'table missing' },
  ],
  vault: {
    platformSupportsVault: true,
    vaultPath: 'C:\\Users\\anna\\Zelvano\\',
    vaultPathTail: '…/anna/Zelvano',
    reachable: true,
    rootEntryCount: 0,
    peerListing: 'ok',
    peers: [
      {
        deviceId: 'pdr-12ab34cd',
        deviceName: '',
        platform: 'electron',
        transport: 'electron',
        appVersion: '',
        lastSeenAt: 'never',
        ageMs: 90 * 60_000,
        state: 'silent',
      },
    ],
  },
  orphanedPhotos: {
    totalPhotos: 12,
    orphanedCount: 0,
    uniqueOrphanEstimateIds: 0,
    unassignedCount: 0,
  },
  storage: { usageBytes: 650 * 2 ** 20, quotaBytes: 1000 * 2 ** 20 },
}

// Compares the whole text, so paddings, blank lines and the closing line break count too. The 650
// of 1000 MB come out as 65 %, and the peer's 90 minutes as 'vor 1 Std.'.
test('support can read the report in columns', () => {
  const rule = '─'.repeat(60)
  expect(formatDiagnosticsReport(SNAPSHOT)).toBe(`Zelvano — Diagnose-Bericht / Diagnose report
${rule}
Erstellt:    2026-12-24T08:00:00.000Z
Version:     4.27
Plattform:   Microsoft
Region:      CH
Sprache:     fr
User-Agent:  n/a

Datenbank-Tabellen / Database tables
${rule}
estimates                      1234
photos                      Fehler: table missing

Arbeitsordner / Vault
${rule}
Pfad (gekürzt):  …/anna/Zelvano
Erreichbar:      ja
Letzter Scan:    n/a
Einträge (root): 0
Andere Geräte:   1
  Gerät …34cd · Desktop n/a · zuletzt never (vor 1 Std., silent)

Verwaiste Fotos / Orphaned photos
${rule}
Fotos gesamt:           12
Davon verwaist:         0
Betroffene Rapport-IDs: 0

Speicher / Storage (IndexedDB)
${rule}
Belegt:              650.0 MB
Quota:               1000.0 MB
Auslastung:          65 %
Fotos in Datenbank:  n/a
`)
})

// Three hints are due, in the order findHints adds them: the table that failed, the folder out of
// reach, and the storage, for which 65 % is already enough. With no orphans in SNAPSHOT there is
// no fourth.
test('each hint leads to the card that mends it', () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  const vault = { ...SNAPSHOT.vault, reachable: false }
  const places = findHints({ ...SNAPSHOT, vault }, de.t).map(({ place }) => place?.[1])
  // Nobody is named whom a build without publisher could ask.
  expect(places).toEqual([undefined, 'work-folder', 'storage-usage'])
})

test.each([
  ['C:\\Users\\a\\Vault\\', '…/a/Vault'],
  ['a/b', 'a/b'],
])('the folder %s is shown as %s', (path, shown) => {
  expect(shortenVaultPath(path)).toBe(shown)
})

// Values at the borders: 1023 is the last below one KB, 1536 is 1.5 × 1024, and 2 ** 20 is the
// first that formatByteSize writes in MB itself.
test.each([
  [undefined, 'n/a'],
  [1023, '1023 B'],
  [1536, '1.5 KB'],
  [2 ** 20, '1.0 MB'],
])('%s bytes are written as %s', (bytes, text) => {
  expect(formatByteSize(bytes)).toBe(text)
})

// The number in brackets is the length of the text that was taken out: in the .zvx line, 25
// characters stood between the tag and the file extension. The line of the stack trace must come
// through whole, as support needs the position in it.
test.each([
  ["WARN [photos] ENOENT: open '/home/anna/2026/Müller's Garage/x.jpg'", "open '/home/…"],
  ['INFO [backup] 2026/Müller & Co AG/ARB-1_Golf: done', '[backup] 2026/…'],
  ['WARN [files] C:\\Users\\Anna Müller\\Zelvano\\x', 'C:\\Users\\…'],
  ['INFO read "file:///sdcard/Müller/x"', 'file:///sdcard/…'],
  ['INFO no path at all', 'INFO no path at all'],
  ['2026 WARN [jobFiles] no job file: ZH 1, Müller.zvx', '2026 WARN [jobFiles] …(25).zvx'],
  ['    Error: Bild Müller (ZH 1).JPG fehlt', '…(29).JPG fehlt'],
  ['ERROR Bild konnte nicht geladen werden: Müller.tif', '…(40).tif'],
  [
    '    at save (http://127.0.0.1:4711/assets/save-a1.js:1:23)',
    'at save (http://127.0.0.1:4711/assets/save-a1.js:1:23)',
  ],
])('what support gets of the log names no customer: %s', (line, kept) => {
  // The line 'next' shows that the shortening stops at the line break and doesn't swallow what
  // follows.
  const [first, second] = shortenLoggedPaths(`${line}\nnext`).split('\n')
  expect(first?.endsWith(kept)).toBe(true)
  expect(first).not.toContain('Müller')
  expect(second).toBe('next')
})
