import { findChangedParts } from '../../records/merging/fieldRules'
import { RECORD_PARTS } from '../../records/merging/recordParts'
import type { ScannedKind, ScannedRecordSnapshot } from '../scan/scanResult'
import { listChangedTopLevelFields } from './changeCategories'

/** Where the rows of each kind are stored. */
export const TABLE_OF = {
  estimate: 'estimates',
  invoice: 'invoices',
  receipt: 'receipts',
  rental: 'rentalAgreements',
} as const satisfies { [Kind in ScannedKind]: string }

const attachedOf = (record: object) => ({
  photos: Reflect.get(record, 'photos'),
  documents: Reflect.get(record, 'documents'),
})

/** Photos and documents, which a job brings along. */
export const haveFilesChanged = (previous: object, taken: object) =>
  findChangedParts(RECORD_PARTS.estimates, attachedOf(previous), attachedOf(taken)).size > 0

/** Whether somebody would see that the record has changed. */
export function isSeen({ previous, taken }: ScannedRecordSnapshot) {
  if (!previous || !taken) return true
  const fields = listChangedTopLevelFields(previous, taken).filter(
    (field) => !field.startsWith('_'),
  )
  return fields.length > 0 || haveFilesChanged(previous, taken)
}
