/*
 * Files one 'email.sent' line per rental in the audit log of its job, since `entityId` is
 * `rapportId` and the rental itself stands in the metadata.
 */
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** Told by the job, whose own report doesn't count as sent. */
async function recordSentRental(rentalId: string, mail: DeliveredMail) {
  const rental = await estimateRepo.getRental(rentalId)
  // A rental that isn't found, or has no job, has no log to go into and is passed over.
  if (!rental?.rapportId) return
  const { rapportId, rentalNumber, rapportNumber } = rental
  const { mietvertrag, auditEmailedTo } = currentTexts()
  await logMail({ entityType: 'estimate', entityId: rapportId, docKind: mietvertrag }, mail, {
    eventName: 'email.sent',
    summary: `${rentalNumber} ${auditEmailedTo} ${mail.to}`,
    metadata: { rentalId, rentalNumber, rapportNumber, kind: 'rental' },
  })
}

export const recordSentRentals = (ids: readonly string[], mail: DeliveredMail) =>
  recordEach(ids, (id) => recordSentRental(id, mail))
