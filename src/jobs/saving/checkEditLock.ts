import { showAlert } from '../../app/dialogs/notice'
import type { EstimateRecord } from '../../data/records/estimate'
import { getDefaultStatus } from '../../engine/documentTypes'
import { getDocumentPolicy } from '../documentPolicy'
import type { SaveContext } from './saveContext'

/** A job without status, from an old import, gets its first one with the save. */
export function getEditPolicy({ payload, pricing }: SaveContext, stored: EstimateRecord) {
  const documentType =
    stored.estimatePayload?.documentType || payload.documentType || 'arbeitsrapport'
  return getDocumentPolicy(
    documentType,
    stored.status || getDefaultStatus(documentType),
    pricing.ownSettings.region,
    Boolean(stored.emailSentAt),
  )
}

/** A cancelled or handed-over job stays as it is. */
export async function checkEditLock(save: SaveContext) {
  if (!save.stored) return
  const { canEdit, lockMessage } = getEditPolicy(save, save.stored)
  if (canEdit) return
  showAlert(save.pricing.texts[lockMessage ?? 'lockMessageDocument'])
  return 'stop'
}
