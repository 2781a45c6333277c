/*
 * Builds the file that another workshop receives from the job as it is stored. exportJobTransfer
 * reads the job, pins its prices, packs the photos and asks the user if some are missing. Then
 * writePackage gets a manifest describing the transfer, the stripped job, the photos and the key,
 * if there is one. The manifest, the record and the file name are derived from the same pinned
 * job, so they agree with each other. Sender, region and VAT come from the settings at the moment
 * of the export.
 */
import { usesChfForSwissHail } from '../../engine/rates'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { getReportGross } from '../../engine/storedTotals'
import { confirmPhotoShortfall } from '../../jobs/photoShortfall'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { materializePricingPins } from '../../jobs/saving/pinStoredRates'
import type { JobTransfer } from '../../jobs/transfer/markTransferred'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { personFullName } from '../../records/contacts/personFullName'
import { sanitizeFilename } from '../../records/jobFiles/fileNames'
import { withoutOwnEntries, withoutOwnTerms } from '../../records/jobFiles/ownTerms'
import {
  JOB_TRANSFER_FORMAT_VERSION,
  TRANSFER_MESSAGE_MAX_LENGTH,
  TRANSFER_PAYLOAD_PATH,
  type TransferManifest,
} from '../../records/jobFiles/transferManifest'
import { withTravellingFields } from '../../records/jobFiles/travels'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import { packPhotos } from '../../storage/jobFiles/packagePhotos'
import { writePackage } from '../../storage/jobFiles/writePackage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { APP_BUILD_VERSION } from '../../utils/version'

/**
 * The message goes into the manifest. It is kept apart from JobTransfer, which is also what gets
 * marked on the job.
 */
type Sent = JobTransfer & { message?: string | undefined }

/**
 * The name from the snapshot wins; customerName steps in when that gives an empty one, and without
 * either the result is an empty string.
 */
export const nameCustomer = ({ customerSnapshot, customerName = '' }: EstimateRecord) =>
  customerDisplayName(customerSnapshot) || customerName

/**
 * A VAT rate that is unset or 0 gives way to the default of the region. The seller counts as
 * liable for VAT unless the setting is explicitly false, so an unset one means liable.
 */
function getFrozenTotal(job: EstimateRecord) {
  const { region, vatRate, mwstPflichtig } = useSettings.getState()
  return getReportGross(job, vatRate || getDefaultVatRate(region), {
    sellerRegion: region,
    sellerIsMwstPflichtig: mwstPflichtig !== false,
  })
}

/**
 * Empty contact, mail and phone values become undefined instead of blank text, and smtpFrom goes
 * before the general address. The caller runs ensureSubSenderId before the export, so that
 * senderId is read after it.
 */
function describeSender(): TransferManifest['sender'] {
  const settings = useSettings.getState()
  const { subSenderId: senderId, company = '', smtpFrom, email, phone } = settings
  return {
    senderId,
    appVersion: APP_BUILD_VERSION,
    company,
    contact: personFullName(settings) || undefined,
    email: smtpFrom || email || undefined,
    phone: phone || undefined,
  }
}

function describeTransfer(job: EstimateRecord, sent: Sent, photoCount: number): TransferManifest {
  const settings = useSettings.getState()
  // A job without a payload is described as an 'arbeitsrapport' with an empty vehicle. The rest in
  // payload still serves the report number and the profile below.
  const {
    documentType = 'arbeitsrapport',
    jobType,
    vehicle = {},
    ...payload
  } = job.estimatePayload ?? {}
  const { make, model, licensePlate: plate, year, color } = vehicle
  // Trimmed before it is cut, so that leading blanks do not use up the permitted length. A message
  // of nothing but blanks becomes an empty string, and the spread below then leaves the field out.
  const message = sent.message?.trim().slice(0, TRANSFER_MESSAGE_MAX_LENGTH)
  return {
    kind: 'transfer',
    formatVersion: JOB_TRANSFER_FORMAT_VERSION,
    transferId: sent.transferId,
    mode: sent.mode,
    exportedAt: sent.exportedAt,
    region: job.region || settings.region || 'CH',
    ...(message && { message }),
    sender: describeSender(),
    job: {
      documentType,
      jobType,
      originalReportNumber: job.reportNumber || payload.reportNumber || '',
      customerName: nameCustomer(job),
      vehicle: { make, model, plate, year, color },
      photoCount,
      frozenGrossTotal: getFrozenTotal(job),
      frozenCurrency: getJobCurrency(job),
      billsInChf: usesChfForSwissHail(payload.profileId, settings),
    },
  }
}

/** The job as another workshop gets it. */
function stripForJobTransfer(job: EstimateRecord) {
  // Starts from what withTravellingFields gives for 'transfer', not from the job itself; the
  // payload and the snapshot then each pass a further filter. A missing payload becomes an empty
  // object, a missing snapshot stays missing.
  const { estimatePayload, customerSnapshot, ...fields } = withTravellingFields(job, 'transfer')
  return {
    ...fields,
    estimatePayload: withoutOwnEntries(estimatePayload ?? {}),
    customerSnapshot: customerSnapshot && withoutOwnTerms(customerSnapshot),
  }
}

function nameFile({ reportNumber, estimatePayload }: EstimateRecord) {
  const { make = '', model = '' } = estimatePayload?.vehicle ?? {}
  // Number ARB-1, make VW and model Golf give 'Übergabe ARB-1 VW Golf.zvx', if sanitizing changes
  // nothing. Without a number 'job' takes its place, and parts that end up empty are dropped.
  const parts = ['Übergabe', reportNumber || 'job', make, model].map((part) =>
    sanitizeFilename(part),
  )
  return `${parts.filter(Boolean).join(' ')}.zvx`
}

/** The whole job as a file. Nothing when the user would rather look for its photos first. */
export async function exportJobTransfer(jobId: string, sent: Sent): Promise<File | undefined> {
  // Read from storage instead of taken from the caller, so that a repeated export picks up what
  // was saved in between.
  const stored = await estimateRepo.get(jobId)
  if (!stored) throw new Error(currentTexts().estimateNotFound)
  // Has to come before the manifest and the record are made, as both are to carry the pinned
  // prices.
  const job = materializePricingPins(stored, getBillingContext())
  const { photos: rows } = await estimateRepo.readAttachments(jobId)
  const photos = await packPhotos(rows)
  // Rows that packPhotos did not return count as missing: 10 rows and 8 packed photos ask about 2
  // of 10. If the user declines, no package is written.
  if (!(await confirmPhotoShortfall(job, rows.length - photos.length, rows.length)))
    return undefined
  const file = await writePackage({
    manifest: describeTransfer(job, sent, photos.length),
    record: { path: TRANSFER_PAYLOAD_PATH, content: stripForJobTransfer(job) },
    photos,
    key: sent.encryptionKey,
  })
  // Gives the package its name. The type has to be passed on, since a new File would otherwise
  // have an empty one.
  return new File([file], nameFile(job), { type: file.type })
}
