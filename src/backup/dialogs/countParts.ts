/*
 * Turns record counts into one line of text; the table of keys decides which counts appear and in
 * what order.
 */
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import type { RecordCounts } from '../../storage/countRecords'

type Counts = RecordCounts & { photos?: number }

const KEYS = {
  jobs: 'arrivedJobs',
  invoices: 'arrivedInvoices',
  receipts: 'arrivedReceipts',
  rentals: 'arrivedRentals',
  contacts: 'backupContacts',
  photos: 'backupPhotos',
} as const satisfies { [Name in keyof Counts]-?: unknown }

/** "3 Rapporte, 41 Fotos"; empty where there is nothing. */
export const writeParts = (t: TextTable, counts: Counts) =>
  Object.entries(KEYS)
    .flatMap(([name, key]) => {
      // A missing count is taken as 0 and leaves no part, so no stray comma appears.
      const count = counts[name as keyof Counts] ?? 0
      return count > 0 ? writeCount(t, key, count) : []
    })
    .join(', ')
