/*
 * Checks how a path alone tells which table a record file belongs to, which file it is a copy of,
 * and which numbers its record may have.
 */
import { expect, test } from 'vitest'
import { listNumbers, readRecordPath } from './recordPaths'

const JOB = '2026/Garage/ARB-1 VW - ZH 1'
const BILL = '2026/Rechnungen/backup/RE-1 - Backup.json'

// What matters is where the addition stands: "RE-1 (2) - Backup.json" is an invoice file in its
// own right, while "RE-1 - Backup (1).json" has it behind the fixed part of the name and so counts
// as a copy.
test.each([
  [`${JOB}/_record.json`, 'estimates', undefined],
  [`${JOB}/_record (PC-2's conflicted copy 2026-01-05).json`, 'estimates', `${JOB}/_record.json`],
  [`${JOB}/_record-PC-2.json`, 'estimates', `${JOB}/_record.json`],
  [`${JOB}/_record.sync-conflict-20260105-101112-ABCDEFG.json`, 'estimates', `${JOB}/_record.json`],
  [`${JOB}/_record (1).json`, 'estimates', `${JOB}/_record.json`],
  [`${JOB}/_unreadable 12ab.json`, undefined, undefined],
  [`${JOB}/_record.json.tmp`, undefined, undefined],
  [`${JOB}/Fotos/_record.json`, undefined, undefined],
  [BILL, 'invoices', undefined],
  ['2026/Rechnungen/backup/RE-1 (2) - Backup.json', 'invoices', undefined],
  ['2026/Rechnungen/backup/RE-1 - Backup-PC-2.json', 'invoices', BILL],
  ['2026/Rechnungen/backup/RE-1 - Backup (1).json', 'invoices', BILL],
  ['2026/Quittungen/QUT-1/_record-PC.json', 'receipts', '2026/Quittungen/QUT-1/_record.json'],
  ['_index/settings-peer-pdr-1.json', undefined, undefined],
])('«%s» holds a record of %s, as a copy of %s', (path, table, copyOf) => {
  const found = readRecordPath(path)
  expect([found?.table, found?.copyOf]).toEqual([table, copyOf])
})

test('a broken file can only be the record whose number it names', () => {
  expect(listNumbers(`${JOB}/_record.json`)).toContain('ARB-1')
  // Numbers are built from whole words, "ARB-12" and then "ARB-12 VW", so a shorter number that
  // merely begins the same way doesn't match.
  expect(listNumbers('2026/Garage/ARB-12 VW/_record.json')).not.toContain('ARB-1')
  expect(listNumbers(BILL)).toEqual(['RE-1'])
  expect(listNumbers('2026/Rechnungen/backup/RE-1 (2) - Backup.json')).toContain('RE-1')
})
