import { afterEach, expect, test, vi } from 'vitest'
import type { CustomerSnapshot, JobPayload } from '../../records/types/estimate'
import { folderPathToSafeRelative } from '../workFolder/pathSegments'
import {
  auditArchiveFilePath,
  isDevicesPath,
  legacyAuditStreamPath,
  peerSettingsPath,
} from '../workFolder/workFolderLayout'
import {
  invoiceBackupPath,
  invoiceSidecarSubfolder,
  invoiceVaultYear,
  receiptPdfPath,
} from './documentFolders'
import {
  buildFolderPath,
  buildLegacyFolderPath,
  buildVaultRelativePath,
  buildYearAndFirma,
  formatDisplayPath,
  jobRecordPath,
} from './jobFolderPath'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.unstubAllEnvs()
  vi.useRealTimers()
})

test.each<[string, CustomerSnapshot | null, string]>([
  ['signs that no disk takes', { company: 'A/B: C' }, 'A-B- C'],
  ['a company of blanks', { company: '  ', firstName: 'Eva', surname: 'Muster' }, 'Eva Muster'],
  ['nothing but blanks', { company: '  ' }, 'Kein Kunde'],
  ['no type, but a name', { surname: 'Muster' }, 'Privatkunde'],
  ['a company without its name', { customerType: 'company', surname: 'Muster' }, 'Muster'],
  ['a private customer with a company', { customerType: 'private', company: 'X' }, 'Privatkunde'],
  ['two dots in a row', { company: 'Garage Meier...' }, 'Garage Meier.'],
  ['runs of blanks', { company: ' Garage   Meier\tAG ' }, 'Garage Meier\tAG'],
  ['an accent beside its letter', { company: 'Mu\u0308ller' }, 'M\u00fcller'],
  ['nobody', null, 'Kein Kunde'],
])('company folder of %s', (_, customer, firma) => {
  expect(buildYearAndFirma({ documentDate: '2025-05-03' }, customer)).toEqual({
    year: '2025',
    firma,
  })
})

const golf = { make: 'VW', model: 'Golf' }

test.each<[JobPayload['vehicle'], string | undefined, string]>([
  [{ ...golf, licensePlate: ' ZH 1 ' }, 'KV-7', 'KV-7 VW Golf - ZH 1'],
  [{ ...golf, chassisNr: 'WVWZZZ1KZ6W000123' }, 'KV-7', 'KV-7 VW Golf - 000123'],
  [{ make: 'VW', chassisNr: '123' }, 'KV/7', 'KV-7 VW - 123'],
  [undefined, undefined, 'Unbekannt Fahrzeug - OhneKennzeichen'],
])('job folder of %j, number %s', (vehicle, number, jobFolder) => {
  const payload = { documentDate: '2025-05-03', vehicle }
  expect(buildFolderPath(payload, null, number).jobFolder).toBe(jobFolder)
  const legacy = buildLegacyFolderPath(payload, null).jobFolder
  expect(jobFolder.endsWith(` ${legacy}`)).toBe(true)
})

test('without a document date the folder belongs to the current year of this device', () => {
  vi.useFakeTimers({ now: new Date(2031, 0, 1, 0, 5) })
  expect(buildYearAndFirma({}, null).year).toBe('2031')
})

test('an invoice lies in the year in which the user wrote it', () => {
  vi.stubEnv('TZ', 'Europe/Zurich')
  expect(invoiceVaultYear({ createdAt: '2025-12-31T23:30:00.000Z' })).toBe('2026')
  expect(invoiceVaultYear({ createdAt: '2024 (old import)' })).toBe('2024')
})

test('paths are the same on every device', () => {
  const folderPath = { year: '2025', firma: 'A/B', jobFolder: 'KV-7 VW' }
  expect([
    jobRecordPath(folderPath),
    buildVaultRelativePath(folderPath, 'Fotos', 'a..b.jpg'),
    buildVaultRelativePath({ year: '2025', firma: 'Rechnungen', jobFolder: '' }, '', 'RE-1.pdf'),
    folderPathToSafeRelative({ year: '', firma: ' ', jobFolder: '' }),
    invoiceBackupPath('2025', 'RE/1'),
    receiptPdfPath('2025', 'Q/1'),
    peerSettingsPath('pdr:1'),
    legacyAuditStreamPath('email_logs'),
    auditArchiveFilePath(2024, 'email_logs', 'pdr-1/../x'),
    auditArchiveFilePath(2024, 'email_logs'),
    invoiceSidecarSubfolder({ invoiceNumber: 'RE-2024/001', id: 'x' }),
    invoiceSidecarSubfolder({ id: 'x y' }),
  ]).toEqual([
    '2025/A-B/KV-7 VW/_record.json',
    '2025/A-B/KV-7 VW/Fotos/a..b.jpg',
    '2025/Rechnungen/RE-1.pdf',
    'Unbekannt/Unbekannt',
    '2025/Rechnungen/backup/RE-1 - Backup.json',
    '2025/Quittungen/Q-1/Q-1.pdf',
    '_index/settings-peer-pdr-1.json',
    '_audit/email_logs.jsonl',
    '_audit/archive/2024--email_logs--pdr-1x.jsonl',
    '_audit/archive/2024--email_logs.jsonl',
    'RE-2024_001',
    'x_y',
  ])
  expect(['_devices', '_devices/a.json', '_devicesX/a'].map(isDevicesPath)).toEqual([
    true,
    true,
    false,
  ])
})

test('a place is shown as its system writes it', () => {
  const companyFolder = { year: '2025', firma: 'Garage', jobFolder: '' }
  expect(formatDisplayPath(companyFolder)).toBe('2025/Garage')
  vi.stubGlobal('window', { zelvanoHost: {} })
  expect(formatDisplayPath(companyFolder)).toBe('2025\\Garage')
})
