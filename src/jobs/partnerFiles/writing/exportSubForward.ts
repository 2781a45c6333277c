/*
 * Hands a report that was begun for a principal on to another subcontractor. The checks come right
 * after reading, before the photos are gathered and anything is written. As the receiver is to
 * bill the principal, the manifest carries the principal's address, bank details and rates in
 * forwardOrigin, apart from the sender, and the payment terms as a reference. The record is a copy
 * from which the local id of the customer is taken.
 */
import { copyForSubcontractor } from '../../../records/jobFiles/partnerCopy'
import type { ForwardOrigin, PartnerManifest } from '../../../records/jobFiles/partnerManifest'
import { subImportError } from '../../../records/jobFiles/subImportError'
import type { AuftraggeberRecord } from '../../../records/types/auftraggeber'
import type { EstimateRecord } from '../../../records/types/estimate'
import type { AssignmentTerms } from '../../../records/types/partnerWork'
import { useSettings } from '../../../storage/stores/settings'
import { pickFields } from '../../../utils/pickFields'
import { buildManifestSender } from './manifestSender'
import {
  describeVehicle,
  type FileKey,
  nameCustomer,
  readJobToSend,
  readPhotosToSend,
  writePartnerFile,
} from './partnerFile'

type Forward = FileKey & {
  estimateId: string
  /** For whom the report is. */
  auftraggeber: AuftraggeberRecord
}

/**
 * Throws at the first rule that is broken, so the order decides which code the user gets: a report
 * that was already forwarded and also lacks a key is refused for the forwarding.
 */
function refuseForward({ subJobOrigin }: EstimateRecord, { auftraggeber, encryptionKey }: Forward) {
  // A job without any origin gives undefined here and is refused as well, so the lines below can
  // rely on subJobOrigin.
  if (subJobOrigin?.subOriginKind !== 'sub_originated') {
    throw subImportError(
      'SUB_FORWARD_NOT_SUB_ORIGINATED',
      'Only sub-originated rapports can be forwarded',
    )
  }
  // This ends the chain after one step: what came in by a forward goes no further.
  if (subJobOrigin.forwardedFrom) {
    throw subImportError(
      'SUB_FORWARD_CHAIN_BLOCKED',
      'A forwarded rapport cannot be forwarded again',
    )
  }
  // The snapshot travels in forwardOrigin. Without it the receiver would know the principal but
  // not his rates.
  if (!auftraggeber.rateSnapshot) {
    throw subImportError('SUB_FORWARD_NO_RATE_SNAPSHOT', 'Auftraggeber has no rate snapshot')
  }
  // The manifest holds bank details and rates of the principal, so a missing key must stop the
  // export instead of reaching writePartnerFile.
  if (!encryptionKey) {
    throw subImportError('SUB_FORWARD_NO_KEY', 'Forward export requires an encryption key')
  }
}

/**
 * The fields are named one by one, so a field added to the record later stays here until it is
 * listed. The tax data come from the origin of the job, not from the principal's record.
 */
const describeOrigin = (
  auftraggeber: AuftraggeberRecord,
  { subJobOrigin }: EstimateRecord,
): ForwardOrigin => ({
  ...pickFields(auftraggeber, [
    'companyName',
    'email',
    'senderId',
    'language',
    'vatNumber',
    'contactPerson',
    'firstName',
    'lastName',
    'phone',
    'street',
    'postalCode',
    'city',
    'state',
    'country',
    'website',
    'ownerName',
    'bankName',
    'iban',
    'swift',
    'logoDataUrl',
    'logoMaxHeight',
    'rateSnapshot',
  ]),
  senderTax: subJobOrigin?.senderTax,
})

/**
 * The agreed amount is not among them: only the models and conditions of payment go along.
 */
function describeTerms(terms: AssignmentTerms) {
  return pickFields(terms, ['paymentModel', 'parkPaymentModel', 'paymentTermsDays', 'currency'])
}

/**
 * forwardReference is absent when the origin has no terms. The last argument for the sender is
 * false, as for a report begun for a principal in exportSubJob: the rates of this workshop don't
 * apply to it.
 */
function describeForward(job: EstimateRecord, { auftraggeber }: Forward): PartnerManifest {
  const { estimatePayload: payload, subJobOrigin } = job
  const { assignmentTerms } = subJobOrigin ?? {}
  const exportedAt = new Date().toISOString()
  return {
    formatVersion: 2,
    exportedAt,
    isSubForward: true,
    sender: buildManifestSender(useSettings.getState(), exportedAt, false),
    forwardOrigin: describeOrigin(auftraggeber, job),
    ...(assignmentTerms && { forwardReference: describeTerms(assignmentTerms) }),
    job: {
      reportNumber: job.reportNumber ?? '',
      documentType: payload?.documentType ?? 'sub_arbeitsrapport',
      vehicle: describeVehicle(payload),
      customerName: nameCustomer(job),
    },
  }
}

function copyToForward(job: EstimateRecord) {
  const { customerSnapshot, ...copy } = copyForSubcontractor(job, 'forward')
  if (!customerSnapshot) return copy
  // The id belongs to the records of this workshop, so the customer goes without it.
  const { id: _id, ...customer } = customerSnapshot
  return { ...copy, customerSnapshot: customer }
}

/**
 * A report for a principal that another subcontractor takes over, to do the work and bill it. Nothing
 * when the user stopped.
 */
export async function exportSubForward(forward: Forward) {
  const job = await readJobToSend(forward.estimateId)
  refuseForward(job, forward)
  // The job has passed the checks by now, so photos are gathered only for a report that may go
  // out.
  const found = await readPhotosToSend(job)
  if (!found) return undefined
  const manifest = describeForward(job, forward)
  const { make, model } = manifest.job.vehicle ?? {}
  return writePartnerFile(
    ['Weitergabe', job.reportNumber, make, model],
    {
      manifest,
      record: { path: 'payload/estimate.json', content: copyToForward(job) },
      photos: found.photos,
    },
    forward,
  )
}
