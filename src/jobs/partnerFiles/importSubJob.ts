import type { ManifestAssignment, PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { isParkModelOnWireSender } from '../../records/jobFiles/senderVersion'
import { subImportError } from '../../records/jobFiles/subImportError'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AssignmentTerms, SubJobOrigin } from '../../records/types/partnerWork'
import type { PartyId } from '../../records/types/stamp'
import { readStoredAuftraggeber } from '../../storage/contacts/partnerRecords'
import { storablePhotos } from '../../storage/jobFiles/packagePhotos'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { canonicalJson } from '../../utils/json'
import { withKeyedLock } from '../../utils/keyedLock'
import { patchFields } from '../../utils/patchFields'
import { computeBilledAmount } from '../pricing/agreedShare'
import { getSubPricing } from '../pricing/subAmountOfJob'
import { becomeReceived, takeNews, withOrigin } from './becomeReceived'
import { findDelegatedResendTarget } from './findTargets'
import { applyIncomingSubUpdate } from './incomingUpdate'
import { type PartnerFile, type PartnerJobFile, requireJob } from './readPartnerFile'
import { refuseArchived } from './refuseArchived'
import { brandingOf } from './subJobOrigin'
import { type UpdatedJob, updateFromFile } from './updateFromFile'
import { workWrittenAt } from './workWrittenAt'

export type SubJobImport = Partial<UpdatedJob> & { estimateId: string; reportNumber: string }

type Order = PartnerManifest & { assignment: ManifestAssignment }

function takeTerms(manifest: Order, known: AssignmentTerms = {}): AssignmentTerms {
  const { paymentModel, parkPaymentModel, ...rest } = manifest.assignment
  const { agreedAmount, currency, paymentTermsDays } = rest
  // Older releases wrote something there that nobody had agreed.
  const isMeant = isParkModelOnWireSender(manifest)
  return patchFields<AssignmentTerms>(
    {},
    {
      paymentModel,
      parkPaymentModel: isMeant ? parkPaymentModel : known.parkPaymentModel,
      agreedAmount,
      currency,
      paymentTermsDays,
    },
  )
}

/** What changes with each file of the principal. */
const describeSender = (
  { manifest, payloadHash }: { manifest: Order; payloadHash?: string | undefined },
  auftraggeberId: PartyId | undefined,
  known: SubJobOrigin = {},
): SubJobOrigin => ({
  ...known,
  senderCompany: manifest.sender.company,
  senderContact: manifest.sender.contact,
  senderEmail: manifest.sender.email,
  assignmentTerms: takeTerms(manifest, known.assignmentTerms),
  ownTerms: undefined,
  permissions: manifest.assignment.permissions,
  notes: manifest.assignment.notes,
  appointmentDate: manifest.assignment.appointmentDate,
  appointmentTime: manifest.assignment.appointmentTime,
  senderTax: manifest.senderTax ?? known.senderTax,
  auftraggeberId: auftraggeberId ?? known.auftraggeberId,
  senderBranding: brandingOf(manifest.sender),
  exportPayloadHash: payloadHash,
  workWrittenAt: workWrittenAt(manifest),
})

/** Days of payment and permissions alone change nothing about the job. */
const priceOf = ({ agreedAmount, currency, paymentModel, parkPaymentModel }: AssignmentTerms) =>
  canonicalJson([agreedAmount, currency, paymentModel, parkPaymentModel])

const hasNewTerms = (before: SubJobOrigin | undefined, after: SubJobOrigin) =>
  before?.assignmentTerms !== undefined &&
  priceOf(before.assignmentTerms) !== priceOf(after.assignmentTerms ?? {})

type Given = { reportNumber: string; auftraggeberId: PartyId | undefined }
type OrderFile = PartnerJobFile & { manifest: Order }

/** What was agreed on here stays as long as the terms of the principal give nothing for the job. */
function keepOwnTerms(known: SubJobOrigin, job: EstimateRecord, origin: SubJobOrigin) {
  const { ownTerms, assignmentTerms: own } = known
  const isSameMoney = getTermsCurrency(known) === getTermsCurrency(origin)
  if (!ownTerms || !isSameMoney || computeBilledAmount(job, getSubPricing()).amount > 0) {
    return origin
  }
  const { paymentTermsDays } = origin.assignmentTerms ?? {}
  return { ...origin, ownTerms, assignmentTerms: patchFields({ ...own }, { paymentTermsDays }) }
}

function describeUpdate(file: OrderFile, job: EstimateRecord, auftraggeberId?: PartyId) {
  const { subJobOrigin: known = {} } = job
  const sent = describeSender(file, auftraggeberId, known)
  const rates = file.manifest.sender.rateSnapshot
  const origin = keepOwnTerms(known, withOrigin(takeNews(file.job, job, sent, rates), sent), sent)
  return {
    job: withOrigin(job, origin),
    incoming: takeNews(file.job, job, origin, rates),
    hasNewTerms: hasNewTerms(job.subJobOrigin, origin),
  }
}

/** The job as it will stand once the newest state of its principal was taken over. */
export function previewUpdate(file: PartnerFile, stored: EstimateRecord) {
  const { job, incoming } = describeUpdate(requireOrder(file), stored)
  return applyIncomingSubUpdate(job, incoming)
}

/** His newest state of the job. Its photos stay those of this workshop. */
const updateJob = (id: string, file: OrderFile, { auftraggeberId }: Given) =>
  updateFromFile(id, 'delegated_resend_import', (job) => describeUpdate(file, job, auftraggeberId))

async function addJob(file: OrderFile, { reportNumber, auftraggeberId }: Given) {
  const { manifest, job: sent, photos } = file
  const importedAt = new Date().toISOString()
  const origin = {
    ...describeSender(file, auftraggeberId),
    originalReportNumber: manifest.job.reportNumber,
    exportedAt: manifest.exportedAt,
    importedAt,
    formatVersion: manifest.formatVersion,
  }
  const rates = manifest.sender.rateSnapshot
  const { job, baseline } = becomeReceived(sent, origin, { reportNumber, rates })
  const stored = await estimateRepo.addWithPhotos(
    { ...job, importPayloadHash: baseline },
    storablePhotos(photos, job.id, importedAt),
  )
  return { estimateId: stored.id, reportNumber }
}

function refuseToUpdate(job: EstimateRecord): never {
  const { reportNumber, subJobOrigin } = job
  if (!subJobOrigin?.forwardedTo) refuseArchived('SUB_RESEND_ARCHIVED', job)
  const forwardedToCompany = subJobOrigin.forwardedTo.subCompany
  const message = `Rapport ${reportNumber} was forwarded to ${forwardedToCompany} — the update cannot be applied here`
  throw subImportError('SUB_RESEND_FORWARDED', message, { reportNumber, forwardedToCompany })
}

function requireOrder(file: PartnerFile): OrderFile {
  const { assignment } = file.manifest
  if (!assignment) throw new Error('Invalid .zelvano file: missing assignment block')
  return { ...requireJob(file), manifest: { ...file.manifest, assignment } }
}

const findAmong = (manifest: PartnerManifest, jobs: readonly EstimateRecord[]) =>
  findDelegatedResendTarget(manifest, jobs, readStoredAuftraggeber())

/** The job that the file brings up to date; nothing for a new one. Throws where it can't be changed. */
export async function findResentJob(manifest: PartnerManifest) {
  const { target, archived } = findAmong(manifest, await estimateRepo.list())
  if (archived) refuseToUpdate(archived)
  return target
}

/**
 * Takes over a job that a principal gives to this workshop, or his newest state of one that is here.
 * `reportNumber` is that of a new one. Nothing when the user's own entries in it could not be saved,
 * which he has been told.
 */
export async function importSubJob(
  received: PartnerFile,
  given: Given,
): Promise<SubJobImport | undefined> {
  const file = requireOrder(received)
  const target = await findResentJob(file.manifest)
  if (target) return updateJob(target.id, file, given)
  return withKeyedLock('partner files', async () => {
    // Another window may have been quicker.
    const { target: twin } = findAmong(file.manifest, await estimateRepo.listNewJobs())
    return twin ? updateJob(twin.id, file, given) : addJob(file, given)
  })
}
