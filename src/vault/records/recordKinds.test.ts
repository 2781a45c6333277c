/*
 * Holds the two directions together: the path made for a record has to lead back to its table, and
 * paths that merely look similar must lead to none.
 */
import { expect, test } from 'vitest'
import { RECORD_TABLES, recordPathOf, recordTableOf } from './recordKinds'

test('each record file is known by its path, also the second one under a number', () => {
  // Half an hour before the year ends in UTC: a clock one hour ahead already shows 2026, yet the
  // paths have to say 2025.
  const createdAt = '2025-12-31T23:30:00.000Z'
  const paths = {
    invoices: recordPathOf('invoices', { id: 'a', createdAt, invoiceNumber: 'RE/7' }),
    receipts: recordPathOf('receipts', { id: 'a', createdAt, receiptNumber: 'Q-7' }),
    rentalAgreements: recordPathOf('rentalAgreements', { id: 'a', createdAt, rentalNumber: 'M-7' }),
    estimates: recordPathOf('estimates', {
      id: 'a',
      reportNumber: 'ARB-0042',
      customerSnapshot: { customerType: 'private' },
      estimatePayload: {
        documentDate: '2025-05-03',
        vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 12345' },
      },
    }),
  }
  // The slash in 'RE/7' becomes a dash, as it would otherwise open another folder.
  expect(paths).toEqual({
    invoices: '2025/Rechnungen/backup/RE-7 - Backup.json',
    receipts: '2025/Quittungen/Q-7/_record.json',
    rentalAgreements: '2025/Mietvertraege/M-7/_record.json',
    estimates: '2025/Privatkunde/ARB-0042 VW Golf - ZH 12345/_record.json',
  })
  for (const table of RECORD_TABLES) expect(recordTableOf(paths[table])).toBe(table)
  expect(recordTableOf('2025/Rechnungen/backup/RE-7 (2) - Backup.json')).toBe('invoices')
})

// Near misses: a right file name at the wrong depth or in the wrong folder, or a right folder with
// the wrong name.
test.each([
  '_index/customers.json',
  '_snapshots/deleted/a/_record.json',
  '2025/Rechnungen/RE-7/_record.json',
  '2025/Rechnungen/backup/RE-7.json',
  '2025/Meier AG/KV-7 VW/_history/2025.jsonl',
  '2025/Meier AG/KV-7 VW/Dokumente/_record.json',
  '2025/Meier AG/KV-7 VW/KV-7 - Backup.json',
])('%s is no record file', (path) => expect(recordTableOf(path)).toBeUndefined())
