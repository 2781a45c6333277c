/*
 * Turns the two retired document types into work reports and keeps what set them apart as a job
 * type or a status. The function for records finds a retired type, asks normalizeLegacyDocType
 * what becomes of it and writes the answer to a shallow copy. A record without a retired type
 * comes back as the same object, with changed set to false.
 */
import type { DocumentStatus, DocumentType } from '../../engine/documentTypes'
import type { EstimateRecord } from '../types/estimate'

type DocumentKind = { documentType?: DocumentType; jobType?: string }

type CurrentKind = DocumentKind & { status?: DocumentStatus; changed: boolean }

/** Parking-damage reports and receipts were once document types of their own. */
export const isLegacyDocumentType = (type: string | undefined) =>
  type === 'parkschadenrapport' || type === 'quittung'

export function normalizeLegacyDocType({
  documentType = 'arbeitsrapport',
  jobType,
}: DocumentKind): CurrentKind {
  if (documentType === 'parkschadenrapport') {
    return { documentType: 'arbeitsrapport', jobType: 'PARKSCHADEN', changed: true }
  }
  // A receipt without a job type becomes a finished HAGEL report; one that has a job type keeps
  // it.
  if (documentType === 'quittung') {
    return {
      documentType: 'arbeitsrapport',
      jobType: jobType || 'HAGEL',
      status: 'Erledigt',
      changed: true,
    }
  }
  return { documentType, jobType, changed: false }
}

export function applyLegacyDocTypeMigrationToRecord(record: EstimateRecord) {
  const payload = record.estimatePayload
  // The record's own type is looked at first: with 'quittung' there and 'parkschadenrapport' in
  // the payload, the receipt's rule decides for both places.
  const types = [record.documentType, payload?.documentType]
  const legacyType = types.find(isLegacyDocumentType)
  if (!legacyType) return { record, changed: false }

  const kind = normalizeLegacyDocType({ documentType: legacyType, jobType: payload?.jobType })
  const { documentType, jobType } = kind
  const migrated: EstimateRecord = { ...record, documentType }
  // Only a receipt brings a status, so a parking-damage report keeps the one it had.
  if (kind.status) migrated.status = kind.status
  if (payload) migrated.estimatePayload = { ...payload, documentType, jobType }
  return { record: migrated, changed: true }
}
