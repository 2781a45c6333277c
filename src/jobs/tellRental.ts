/*
 * Builds the history line for an event of a rental agreement and leaves the writing of it to the
 * caller.
 */
import type { TextKey } from '../locales/types'
import type { RentalAgreementRecord } from '../records/types/rental'
import type { EventName } from '../storage/audit/eventNames'
import { currentTexts } from '../storage/stores/currentTexts'
import type { HistoryLine } from './writeChange'

/** What happens to an agreement is told by its job. */
export function tellRental(
  { id: rentalId, rentalNumber = '', rapportId, rapportNumber }: RentalAgreementRecord,
  [eventName, label]: readonly [EventName, TextKey],
  detail = '',
  metadata: HistoryLine['metadata'] = {},
): HistoryLine {
  // An empty rapportNumber falls back to the rental's own number, which then stands twice in the
  // summary. Metadata of the caller is spread last and wins over the ids here.
  return {
    eventCategory: 'document',
    eventName,
    severity: 'audit',
    summary: `${rapportNumber || rentalNumber}: ${currentTexts()[label]} ${rentalNumber}${detail}`,
    metadata: { rentalId, rentalNumber, rapportId, rapportNumber, ...metadata },
  }
}
