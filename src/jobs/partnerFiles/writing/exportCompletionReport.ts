/*
 * Turns a job done for a principal into the file that he gets back, be it the answer to his order
 * or a report begun here. The stored job is first put into its done state where that applies, then
 * its photos are gathered, and describeReport makes the manifest from the same job that is copied
 * as the record. Whether the report was modified is decided once and then used for the manifest,
 * the file name and the result. The history of the job goes along without its changed values.
 */
import { copyForPrincipal } from '../../../records/jobFiles/partnerCopy'
import type { PartnerManifest } from '../../../records/jobFiles/partnerManifest'
import { isRapportModified } from '../../../records/jobFiles/payloadHash'
import { asDone } from '../../../records/jobs/jobDates'
import { getOutsideNumber, isSentAsDone } from '../../../records/subWork/subJobs'
import type { AuditEvent } from '../../../records/types/audit'
import type { EstimateRecord } from '../../../records/types/estimate'
import type { SubJobExtras, SubJobOrigin } from '../../../records/types/partnerWork'
import { auditService } from '../../../storage/audit/auditService'
import { useSettings } from '../../../storage/stores/settings'
import { describeReporter, describeTaxes } from './manifestSender'
import {
  describeVehicle,
  nameCustomer,
  readJobToSend,
  readPhotosToSend,
  writePartnerFile,
} from './partnerFile'

const MAX_EVENTS = 200

/**
 * The whole object is also handed to writePartnerFile in the place of the key.
 */
type Report = {
  jobId: string
  /** A report that this workshop started itself has no state that it could differ from. */
  kind?: 'completion' | 'sub_originated'
  changeNote?: string | undefined
  /** Of the principal. */
  encryptionKey?: string | undefined
  jobExtras?: SubJobExtras
  withInvoice?: boolean
}

/**
 * Without terms this is undefined, and spreading that adds nothing, so the manifest then has no
 * assignment at all. The permissions are stored beside the terms but travel inside them.
 */
const describeAssignment = ({ assignmentTerms, permissions }: SubJobOrigin) =>
  assignmentTerms && { assignment: { ...assignmentTerms, permissions } }

/** Only what was sent can have been changed. */
function describeCompletion(origin: SubJobOrigin, rapportModified: boolean, changeNote: string) {
  // Spreading an empty string adds no keys, so changeNote is there only when it has text. The
  // hash, by contrast, is always sent, as '' when none was stored.
  return {
    originalExportHash: origin.exportPayloadHash ?? '',
    originalReportNumber: origin.originalReportNumber,
    rapportModified,
    ...(changeNote && { changeNote }),
  }
}

function describeReport(job: EstimateRecord, origin: SubJobOrigin, report: Report) {
  const { estimatePayload: payload, customerNotifiedAt, customerNotifiedTo } = job
  const isSubOriginated = report.kind === 'sub_originated'
  // A note of spaces only counts as none, and one given for a report begun here is dropped.
  const changeNote = isSubOriginated ? '' : (report.changeNote?.trim() ?? '')
  // A note alone is enough: 'Door replaced' gives true without a look at the payload, while ''
  // leaves the answer to isRapportModified. For a report begun here it stays false.
  const rapportModified = !isSubOriginated && (changeNote !== '' || isRapportModified(job))
  const reportNumber = getOutsideNumber(job)
  const settings = useSettings.getState()
  const manifest: PartnerManifest = {
    formatVersion: 1,
    exportedAt: new Date().toISOString(),
    sender: describeReporter(settings),
    // By it the principal's statement has the VAT of the bill.
    senderTax: describeTaxes(settings),
    ...describeAssignment(origin),
    job: {
      reportNumber,
      documentType: payload?.documentType ?? 'sub_arbeitsrapport',
      vehicle: describeVehicle(payload),
      customerName: nameCustomer(job) || origin.senderCompany,
      ...report.jobExtras,
    },
    isCompletionReport: !isSubOriginated,
    isSubOriginated,
    ...(report.withInvoice && { withInvoice: true }),
    ...(isSubOriginated
      ? { rapportModified, originalReportNumber: job.reportNumber || origin.originalReportNumber }
      : describeCompletion(origin, rapportModified, changeNote)),
    delegationId: origin.delegationId,
    customerNotifiedAt,
    customerNotifiedTo,
  }
  return { manifest, rapportModified }
}

/**
 * An unchanged order with the number 17 is named from 'Fertigmeldung', '17', make and model, a
 * changed one from 'Abweichung'. A report begun here is a 'Sub-Rapport' in either case. Make and
 * model may be undefined.
 */
function nameFile({ manifest, rapportModified }: ReturnType<typeof describeReport>) {
  const { reportNumber, vehicle } = manifest.job
  const kind = rapportModified ? 'Abweichung' : 'Fertigmeldung'
  const title = manifest.isSubOriginated ? 'Sub-Rapport' : kind
  return [title, reportNumber || 'job', vehicle?.make, vehicle?.model]
}

/** What it cost in between is nobody else's business. */
const withoutValues = ({
  metadata: { changedValues, ...metadata } = {},
  ...event
}: AuditEvent) => ({
  ...event,
  metadata,
})

/**
 * The finished work as its principal gets it, or a report that this workshop started for him. Nothing
 * when the user stopped.
 */
export async function exportCompletionReport(report: Report) {
  const stored = await readJobToSend(report.jobId)
  // From here on only this job is used, so that the photos, the manifest and the record show the
  // same state.
  const job = isSentAsDone(stored, report.withInvoice) ? asDone(stored) : stored
  const { subJobOrigin } = job
  // Without an origin there is no delegation to answer. The check also narrows the type for
  // describeReport.
  if (!subJobOrigin) throw new Error('Not a sub_arbeitsrapport')
  const found = await readPhotosToSend(job)
  // Leaving here means that no audit log is read and no file is written.
  if (!found) return undefined
  const { photos, arePhotosMissing } = found
  const described = describeReport(job, subJobOrigin, report)
  // The entries are read under the id of the job, at most MAX_EVENTS are asked for, and each
  // passes through withoutValues before it gets into the manifest. The flag for missing photos is
  // added only when it is set.
  const file = await writePartnerFile(
    nameFile(described),
    {
      manifest: {
        ...described.manifest,
        ...(arePhotosMissing && { arePhotosMissing }),
        subAuditLog: (await auditService.getLogsForEntity('estimate', job.id, MAX_EVENTS)).map(
          withoutValues,
        ),
      },
      record: { path: 'estimate.json', content: copyForPrincipal(job) },
      photos,
    },
    report,
  )
  return { file, rapportModified: described.rapportModified }
}
