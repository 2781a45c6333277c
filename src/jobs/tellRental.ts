import type { EventName } from '../data/audit/eventNames'
import type { RentalAgreementRecord } from '../data/records/rental'
import { currentTexts } from '../data/state/currentTexts'
import type { TextKey } from '../locales/types'
import type { HistoryLine } from './writeChange'

/** What happens to an agreement is told by its job. */
export function tellRental(
  { id: rentalId, rentalNumber = '', rapportId, rapportNumber }: RentalAgreementRecord,
  [eventName, label]: readonly [EventName, TextKey],
  detail = '',
  metadata: HistoryLine['metadata'] = {},
): HistoryLine {
  return {
    eventCategory: 'document',
    eventName,
    severity: 'audit',
    summary: `${rapportNumber || rentalNumber}: ${currentTexts()[label]} ${rentalNumber}${detail}`,
    metadata: { rentalId, rentalNumber, rapportId, rapportNumber, ...metadata },
  }
}
