/*
 * Brings a report that one subcontractor has passed on into the stored jobs, either as a new job
 * or as a newer state of one already here. The import first insists on the forward flag and the
 * principal's rates, then searches by report number and ends in one of three ways: update, refusal
 * or addition. That search runs once without the lock and again inside it, just before anything is
 * added. What the user enters for the report reaches only the addition, because an update builds
 * on the stored origin. A separate helper works out which fields a principal's own record gains
 * from the forward.
 */
import type { ForwardOrigin, PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { subImportError } from '../../records/jobFiles/subImportError'
import { DEFAULT_SUB_PERMISSIONS } from '../../records/subWork/subPermissions'
import type { AuftraggeberRecord, RateSnapshot } from '../../records/types/auftraggeber'
import type { AssignmentTerms, ForwardParty, SubJobOrigin } from '../../records/types/partnerWork'
import type { SubPermissions } from '../../records/types/paymentModel'
import type { PartyId } from '../../records/types/stamp'
import { storablePhotos } from '../../storage/jobFiles/packagePhotos'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { withKeyedLock } from '../../utils/keyedLock'
import { patchFields } from '../../utils/patchFields'
import { becomeReceived, takeNews, withOrigin } from './becomeReceived'
import { type ForwardTarget, findForwardTarget } from './findTargets'
import type { ForwardTerms } from './forwardTerms'
import { type PartnerFile, type PartnerJobFile, requireJob } from './readPartnerFile'
import { brandingOf } from './subJobOrigin'
import { updateFromFile } from './updateFromFile'
import { workWrittenAt } from './workWrittenAt'

export type ForwardImport = {
  estimateId: string
  reportNumber: string
  updated: boolean
  /** Who passed it on. */
  forwardedFromCompany: string
  /** For whom it is, and who pays. */
  auftraggeberCompany: string
}

/**
 * Read only when a report is added; an update ignores it. Without permissions here, the new job
 * gets `DEFAULT_SUB_PERMISSIONS`.
 */
type Given = {
  auftraggeberId: PartyId | undefined
  auftraggeberPermissions?: SubPermissions | undefined
  terms: ForwardTerms
}

/** What a principal lets a workshop do that he knows only by a report which was passed on to it. */
export const FORWARD_CREATED_AUFTRAGGEBER_PERMISSIONS: Required<SubPermissions> = {
  canEditRapport: true,
  canCreateRapports: false,
  canCreateNewJobs: false,
  canInvoiceCustomerDirect: false,
  noCustomerContact: false,
}

/** What a forward tells of its principal: one who is known here only gets the rates that he lacks. */
export function buildForwardAuftraggeberPatch(
  { rateSnapshot, senderTax: _tax, ...identity }: ForwardOrigin,
  existing: AuftraggeberRecord | undefined,
): Partial<AuftraggeberRecord> {
  // Spread after the snapshot below, so the time of this call replaces a `capturedAt` that the
  // file may carry.
  const capturedAt = new Date().toISOString()
  // A principal who already has rates keeps them, and the patch is then empty.
  const isLacking = rateSnapshot && !existing?.rateSnapshot
  return {
    ...(isLacking && { rateSnapshot: { ...rateSnapshot, capturedAt, capturedVia: 'forward' } }),
    ...(!existing && {
      ...identity,
      permissions: { ...FORWARD_CREATED_AUFTRAGGEBER_PERMISSIONS },
      isActive: true,
    }),
  }
}

/**
 * The rates are required here, so the steps after `requireForward` use them without checking
 * again.
 */
type Forward = PartnerJobFile & { principal: ForwardOrigin & { rateSnapshot: RateSnapshot } }

function requireForward(received: PartnerFile): Forward {
  const { isSubForward, forwardOrigin } = received.manifest
  if (!isSubForward) throw new Error('Not a sub forward')
  const { rateSnapshot } = forwardOrigin ?? {}
  // A manifest without `forwardOrigin` ends here too, since the empty fallback has no rates.
  if (!rateSnapshot) {
    const message = 'Forward file carries no Auftraggeber rate snapshot'
    throw subImportError('SUB_FORWARD_NO_RATE_SNAPSHOT', message)
  }
  return { ...requireJob(received), principal: { ...forwardOrigin, rateSnapshot } }
}

/**
 * An empty `exportedAt` counts as missing, so the time of the import stands in for it.
 */
const describeForwarder = ({ sender, exportedAt }: PartnerManifest, now: string): ForwardParty => ({
  subCompany: sender.company ?? '',
  ...(sender.email && { subEmail: sender.email }),
  forwardedAt: exportedAt || now,
})

const nameContact = ({ contactPerson, firstName, lastName }: ForwardOrigin) =>
  contactPerson || [firstName, lastName].filter(Boolean).join(' ')

/**
 * All four values come from one source: where `senderTax` exists but lacks a `vatRate`, the one in
 * the rates is not used to fill the gap.
 */
function getTaxes({ senderTax, rateSnapshot }: Forward['principal']) {
  const { region, vatRate, mwstPflichtig, vatExemptionType } = senderTax ?? rateSnapshot
  return patchFields<NonNullable<SubJobOrigin['senderTax']>>(
    {},
    { region, vatRate, mwstPflichtig, vatExemptionType },
  )
}

/**
 * `subOriginKind` and `forwardedFrom` must both be set, as `findForwardTarget` needs them to
 * recognise the next file of the same forwarder as an update. The agreed amount starts at 0
 * because `ForwardTerms` has none.
 */
function describeOrigin({ manifest, principal }: Forward, given: Given, now: string): SubJobOrigin {
  const { paymentModel, parkPaymentModel, currency, paymentTermsDays } = given.terms
  return patchFields<SubJobOrigin>(
    {},
    {
      subOriginKind: 'sub_originated',
      senderCompany: principal.companyName,
      senderContact: nameContact(principal),
      senderEmail: principal.email ?? '',
      originalReportNumber: manifest.job.reportNumber,
      assignmentTerms: patchFields<AssignmentTerms>(
        { agreedAmount: 0 },
        { paymentModel, parkPaymentModel, currency, paymentTermsDays },
      ),
      senderTax: getTaxes(principal),
      permissions: given.auftraggeberPermissions ?? DEFAULT_SUB_PERMISSIONS,
      auftraggeberId: given.auftraggeberId,
      senderBranding: brandingOf(principal),
      importedAt: now,
      formatVersion: 2,
      forwardedFrom: describeForwarder(manifest, now),
      workWrittenAt: workWrittenAt(manifest),
    },
  )
}

const tell = ({ manifest, principal }: Forward) => ({
  forwardedFromCompany: manifest.sender.company ?? '',
  auftraggeberCompany: principal.companyName ?? '',
})

/** Only the work is new: the terms were agreed when the report came first. */
async function updateReport(id: string, file: Forward): Promise<ForwardImport | undefined> {
  const now = new Date().toISOString()
  // Works on the job that `updateFromFile` hands in, not on the one the search found, of which
  // only the id is passed.
  const updated = await updateFromFile(id, 'sub_forward_update', (job) => {
    // Terms, permissions and `auftraggeberId` survive through the spread; just the two fields
    // after it are replaced.
    const origin = {
      ...job.subJobOrigin,
      forwardedFrom: describeForwarder(file.manifest, now),
      workWrittenAt: workWrittenAt(file.manifest),
    }
    return {
      job: withOrigin(job, origin),
      incoming: takeNews(file.job, job, origin, file.principal.rateSnapshot),
    }
  })
  if (!updated) return undefined
  const { estimateId, reportNumber } = updated
  // `updated` means that the report was already here, even if the file changed nothing in it.
  return { estimateId, reportNumber, updated: true, ...tell(file) }
}

/**
 * Called with the lock held, after the second search. A file without a number matches nothing
 * there, so it is added with an empty one.
 */
async function addReport(file: Forward, given: Given): Promise<ForwardImport> {
  const now = new Date().toISOString()
  const { reportNumber = '' } = file.manifest.job
  const origin = describeOrigin(file, given, now)
  const rates = file.principal.rateSnapshot
  const { job, baseline } = becomeReceived(file.job, origin, { reportNumber, rates })
  const { id: estimateId } = await estimateRepo.addWithPhotos(
    { ...job, subUpdateBaselineHash: baseline },
    storablePhotos(file.photos, job.id, now),
  )
  return { estimateId, reportNumber, updated: false, ...tell(file) }
}

/**
 * An archived report counts as a conflict as well: if number 12 is stored only in the archive,
 * `findForwardTarget` gives no update target and a file with number 12 is refused.
 */
function refuseConflict(
  { manifest }: Forward,
  { conflict, conflictOwnForward }: ForwardTarget,
): void {
  if (!conflict) return
  const { reportNumber } = manifest.job
  throw subImportError(
    'SUB_FORWARD_NUMBER_CONFLICT',
    `Report number ${reportNumber} already exists (${conflict.reportNumber})`,
    { reportNumber, ownForward: conflictOwnForward === true },
  )
}

/**
 * Takes over a report that another subcontractor made for a principal and has passed on to this
 * workshop, which then bills that principal. Nothing when the user's own entries in an earlier state of
 * it could not be saved, which he has been told.
 */
export async function importSubForward(
  received: PartnerFile,
  given: Given,
): Promise<ForwardImport | undefined> {
  const file = requireForward(received)
  const found = findForwardTarget(file.manifest, await estimateRepo.list())
  if (found.updateTarget) return updateReport(found.updateTarget.id, file)
  refuseConflict(file, found)
  // `importSubJob` uses the same key, so both kinds of import add their jobs one after the other.
  // Without the lock, two runs could each find the number free and store it twice.
  return withKeyedLock('partner files', async () => {
    // Another window may have been quicker.
    const twin = findForwardTarget(file.manifest, await estimateRepo.listNewJobs())
    if (twin.updateTarget) return updateReport(twin.updateTarget.id, file)
    refuseConflict(file, twin)
    return addReport(file, given)
  })
}
