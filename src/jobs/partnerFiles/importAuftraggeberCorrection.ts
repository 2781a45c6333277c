import { subImportError } from '../../records/jobFiles/subImportError'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import { readStoredAuftraggeber } from '../../storage/contacts/partnerRecords'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { takeNews, withOrigin } from './becomeReceived'
import { findCorrectionTarget, numberOfCorrection } from './findTargets'
import { applyIncomingSubUpdate } from './incomingUpdate'
import { type PartnerFile, type PartnerJobFile, requireJob } from './readPartnerFile'
import { refuseArchived } from './refuseArchived'
import { updateFromFile } from './updateFromFile'
import { workWrittenAt } from './workWrittenAt'

export type CorrectionImport = {
  estimateId: string
  /** Of the report here. */
  reportNumber: string
  /** As the file names it. */
  subRapportNumber: string
  changed: boolean
  /** What was billed for the report before. */
  invoiceId?: string | undefined
  auftraggeberCompany: string
}

function describeCorrection({ manifest, job: corrected }: PartnerJobFile, job: EstimateRecord) {
  const origin = { ...job.subJobOrigin, workWrittenAt: workWrittenAt(manifest) }
  const incoming = takeNews(corrected, job, origin, manifest.sender.rateSnapshot)
  return { job: withOrigin(job, origin), incoming }
}

/** The report as it will stand once the correction was taken over. */
export function previewCorrection(file: PartnerJobFile, stored: EstimateRecord) {
  const { job, incoming } = describeCorrection(file, stored)
  return applyIncomingSubUpdate(job, incoming)
}

/**
 * Takes over what a principal has changed in a report that this workshop made for him. Nothing when the
 * user's own entries there could not be saved, which he has been told.
 */
export async function importAuftraggeberCorrection(
  received: PartnerFile,
  principals: readonly AuftraggeberRecord[] = readStoredAuftraggeber(),
): Promise<CorrectionImport | undefined> {
  const { manifest } = received
  if (!manifest.isAuftraggeberCorrection) throw new Error('Not an Auftraggeber correction')
  const file = requireJob(received)
  const { target, archived } = findCorrectionTarget(manifest, await estimateRepo.list(), principals)
  const subRapportNumber = numberOfCorrection(manifest)
  if (archived) refuseArchived('SUB_CORRECTION_ARCHIVED', archived)
  if (!target) {
    const message = `No matching sub rapport found for ${subRapportNumber}`
    throw subImportError('SUB_CORRECTION_NO_MATCH', message, { reportNumber: subRapportNumber })
  }
  const updated = await updateFromFile(target.id, 'auftraggeber_correction_import', (job) =>
    describeCorrection(file, job),
  )
  return (
    updated && {
      estimateId: updated.estimateId,
      reportNumber: updated.reportNumber,
      subRapportNumber,
      changed: updated.changed,
      invoiceId: target.invoiceId,
      auftraggeberCompany: manifest.sender.company ?? '',
    }
  )
}
