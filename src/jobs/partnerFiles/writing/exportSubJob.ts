/*
 * Sends a job to a subcontractor as an order, with terms, taxes, photos and, if there is one, a
 * work order. The rates are pinned first, and all later steps work on that pinned job. One copy of
 * it is both written to the file and used for the hash and the entries given back, so these match
 * what the receiver holds. The format version depends on the terms, as older releases can't read
 * each kind of them rightly.
 */
import { isParkingPayload } from '../../../engine/documentTypes'
import { pickExchangedEntries } from '../../../records/jobFiles/exchangedEntries'
import { copyForSubcontractor } from '../../../records/jobFiles/partnerCopy'
import type { ManifestAssignment, PartnerManifest } from '../../../records/jobFiles/partnerManifest'
import { computePayloadHash } from '../../../records/jobFiles/payloadHash'
import { toPermissions } from '../../../records/jobFiles/principalPatch'
import { resolveConsumablesShare } from '../../../records/subPayment/subAmount'
import type { EstimateRecord } from '../../../records/types/estimate'
import type { SubJobExtras } from '../../../records/types/partnerWork'
import type { PaymentModel, SubPermissions } from '../../../records/types/paymentModel'
import type { SubAssignment } from '../../../records/types/subAssignment'
import type { SubcontractorRecord } from '../../../records/types/subcontractor'
import { useSettings } from '../../../storage/stores/settings'
import { getBillingContext } from '../../pricing/billingContext'
import { materializePricingPins } from '../../saving/pinStoredRates'
import { ESTIMATE_PATH, WORK_ORDER_PATH } from '../readPartnerFile'
import { buildManifestSender, describeTaxes } from './manifestSender'
import {
  describeVehicle,
  type FileKey,
  nameCustomer,
  readJobToSend,
  readPhotosToSend,
  writePartnerFile,
} from './partnerFile'
import { type ContactTerms, describeUsualTerms } from './usualTerms'

/**
 * The terms of this one job are in assignment; subRecord has what is usual with this subcontractor
 * and fills the gaps.
 */
type Order = FileKey & {
  jobId: string
  assignment: SubAssignment
  permissions: SubPermissions
  subRecord: ContactTerms & Pick<SubcontractorRecord, 'assignedRapportPrefix'>
  jobExtras?: SubJobExtras
  /** As a PDF. */
  workOrder?: Blob
}

/** Older releases would pay such terms in full. */
const paysForPart = (model: PaymentModel | undefined) =>
  model?.subGetsConsumables === false ||
  model?.subGetsVorbereitung === false ||
  resolveConsumablesShare(model) < 1

/**
 * Either sign is enough, the payload or the type on the record itself. A missing type becomes the
 * text 'undefined', which doesn't match.
 */
const isParking = ({ documentType, estimatePayload }: EstimateRecord) =>
  isParkingPayload(estimatePayload) || String(documentType) === 'parkschadenrapport'

function describeAssignment(
  job: EstimateRecord,
  { assignment, permissions, subRecord }: Order,
): ManifestAssignment {
  // The default stands in only for undefined; an amount of 0 is kept as it is.
  const { paymentModel, agreedAmount = 0, currency, paymentTermsDays } = assignment
  const { notes, appointmentDate, appointmentTime } = assignment
  // On a parking damage job the model of the order is itself the one for parking damage; on other
  // jobs the subcontractor's usual one is taken. Both yield to a parkPaymentModel set in the
  // order.
  const usualParkModel = isParking(job) ? paymentModel : subRecord.parkPaymentModel
  return {
    paymentModel,
    parkPaymentModel: assignment.parkPaymentModel ?? usualParkModel,
    agreedAmount,
    currency,
    paymentTermsDays,
    notes,
    permissions: toPermissions(permissions),
    assignedRapportPrefix: subRecord.assignedRapportPrefix,
    appointmentDate,
    appointmentTime,
    usualTerms: describeUsualTerms(subRecord),
  }
}

/**
 * What the job was calculated with goes before the settings. An empty region falls through to the
 * next one, but a VAT rate of 0 counts: with 0 on the job and 8 in the settings, 0 is sent.
 */
function describeJobTaxes({ estimatePayload = {}, region }: EstimateRecord) {
  const taxes = describeTaxes(useSettings.getState())
  return {
    ...taxes,
    region: estimatePayload.region || region || taxes.region,
    vatRate: estimatePayload.mwstRateUsed ?? taxes.vatRate,
  }
}

function describeJob(job: EstimateRecord, order: Order): PartnerManifest {
  const assignment = describeAssignment(job, order)
  const { estimatePayload: payload } = job
  // One of the three is enough for version 2. If the main model pays in full but the one for
  // parking damage has subGetsConsumables set to false, the file is still version 2. Leaving out
  // one of the models would let an older release accept terms that it pays wrongly.
  const isPartial =
    paysForPart(assignment.paymentModel) ||
    paysForPart(assignment.parkPaymentModel) ||
    payload?.preparationManual === true
  const exportedAt = new Date().toISOString()
  // A report for a principal is priced by his rates, not by those of this workshop.
  const hasOwnRates = job.subJobOrigin?.subOriginKind !== 'sub_originated'
  // order.jobExtras is spread last within the job, so a field in it replaces one of the same name
  // above.
  return {
    formatVersion: isPartial ? 2 : 1,
    exportedAt,
    sender: buildManifestSender(useSettings.getState(), exportedAt, hasOwnRates),
    assignment,
    job: {
      reportNumber: job.reportNumber ?? '',
      documentType: payload?.documentType ?? 'arbeitsrapport',
      vehicle: describeVehicle(payload),
      customerName: nameCustomer(job),
      ...order.jobExtras,
    },
    senderTax: describeJobTaxes(job),
  }
}

/**
 * A job as its subcontractor gets it, with the hash by which his report finds it again and the entries with
 * which it is compared: whoever sends the file stores both once it is out. Nothing when the user stopped.
 */
export async function exportSubJob(order: Order) {
  // The stored job is only read here. The pinned one lives in this function, and nothing in it
  // writes that back.
  const stored = await readJobToSend(order.jobId)
  // With its rates pinned the job has the same price at the other workshop, and comes back with it.
  const job = materializePricingPins(stored, getBillingContext())
  const found = await readPhotosToSend(job)
  if (!found) return undefined
  // Made once and kept, because the same content is needed again after the file is written.
  const content = copyForSubcontractor(job, 'order')
  const manifest = describeJob(job, order)
  const { make, model } = manifest.job.vehicle ?? {}
  // Without a work order its path is still listed, with undefined in place of the PDF.
  const file = await writePartnerFile(
    [job.reportNumber || 'job', make, model],
    {
      manifest,
      record: { path: ESTIMATE_PATH, content },
      photos: found.photos,
      papers: { [WORK_ORDER_PATH]: order.workOrder },
    },
    order,
  )
  // Taken from the copy that was sent, not from the job. The hash of the job's own payload would
  // also cover whatever copyForSubcontractor leaves out or alters, and then not fit the file.
  const { estimatePayload } = content
  return {
    file,
    exportPayloadHash: computePayloadHash(estimatePayload),
    exchangedEntries: pickExchangedEntries(estimatePayload),
  }
}
