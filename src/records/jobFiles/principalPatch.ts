/*
 * Works out which fields of a stored principal change when a manifest from that principal is
 * opened. buildAuftraggeberPatchFromManifest merges separate patches for rates, terms, language,
 * permissions and report prefix, and returns the result without saving it. Rates and terms are
 * measured against the time of the stored rate snapshot, so those of an older file are dropped
 * where that time is known. Language and permissions are taken whatever the age of the file. A key
 * that is absent from the patch leaves the stored value alone.
 */
import { patchFields } from '../../utils/patchFields'
import { generateUniqueSubPrefix } from '../subWork/subPrefix'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { SubPermissions } from '../types/paymentModel'
import type { PartnerManifest } from './partnerManifest'
import { isEnforcementEraSender } from './senderVersion'

type Patch = Partial<AuftraggeberRecord>
type Stored = AuftraggeberRecord | undefined

/**
 * Times are compared as text, which is right for ISO times of one format. An unknown time on
 * either side is never earlier, and neither is an equal one, so the same file can be opened twice.
 */
const isEarlier = (time: string | undefined, than: string | undefined) =>
  time !== undefined && than !== undefined && time < than

/** Files can be opened in another order than they were written; rates out of a forward are a help. */
const getKnownTime = (stored: Stored) =>
  stored?.rateSnapshot?.capturedVia === 'forward'
    ? undefined
    : stored?.rateSnapshot?.capturedFromExportedAt

function patchRates({ sender }: PartnerManifest, stored: Stored, now: string): Patch {
  const { rateSnapshot } = sender
  if (!rateSnapshot || isEarlier(rateSnapshot.capturedFromExportedAt ?? '', getKnownTime(stored))) {
    return {}
  }
  // The sender's capturedFromExportedAt is kept, since the next file is measured against it;
  // capturedAt only tells when it was read here.
  return { rateSnapshot: { ...rateSnapshot, capturedAt: now } }
}

/** The terms of one job hold for it alone: an older release, which sends no others, can only begin with them. */
function patchTerms(manifest: PartnerManifest, stored: Stored): Patch {
  const { assignment, exportedAt, isTermsUpdate } = manifest
  if (!assignment || isEarlier(exportedAt || undefined, getKnownTime(stored))) return {}
  const { usualTerms } = assignment
  // Usual terms replace those of the job as a whole, even when empty: a job at 40 percent with
  // empty usual terms teaches nothing.
  const { paymentModel, parkPaymentModel, paymentTermsDays = 0 } = usualTerms ?? assignment
  const taught: Patch = {
    ...(paymentModel && { lastPaymentModel: paymentModel }),
    ...(parkPaymentModel && { lastParkPaymentModel: parkPaymentModel }),
    ...(paymentTermsDays > 0 && { lastPaymentTermsDays: paymentTermsDays }),
  }
  // Known terms are spread last and win: a stored 75 percent stays against a sent 40, while 10
  // days are added if none were known.
  return usualTerms || isTermsUpdate ? taught : { ...taught, ...pickKnownTerms(stored) }
}

const pickKnownTerms = ({
  lastPaymentModel,
  lastParkPaymentModel,
  lastPaymentTermsDays,
}: Patch = {}) =>
  patchFields<Patch>({}, { lastPaymentModel, lastParkPaymentModel, lastPaymentTermsDays })

/**
 * Only a true grants; a missing right becomes false, so the result is complete.
 */
export const toPermissions = (given: SubPermissions): Required<SubPermissions> => ({
  canInvoiceCustomerDirect: given.canInvoiceCustomerDirect === true,
  canCreateNewJobs: given.canCreateNewJobs === true,
  canEditRapport: given.canEditRapport === true,
  canCreateRapports: given.canCreateRapports === true,
  noCustomerContact: given.noCustomerContact === true,
})

/** An older release writes no where nobody decided: it can allow, and not forbid. */
function patchPermissions(manifest: PartnerManifest, stored: Stored, now: string): Patch {
  const given = manifest.assignment?.permissions
  if (!given) return {}
  const permissions = toPermissions(given)
  if (isEnforcementEraSender(manifest)) return { permissions, permissionsAuthoritativeAt: now }
  const { canEditRapport, canCreateRapports } = stored?.permissions ?? {}
  return {
    permissions: {
      ...permissions,
      canEditRapport: permissions.canEditRapport || canEditRapport === true,
      canCreateRapports: permissions.canCreateRapports || canCreateRapports === true,
    },
  }
}

type PrefixConflict = { proposed: string; assigned: string }

/** Two principals may propose the same one, since neither knows the other. */
function choosePrefix(
  { assignment }: PartnerManifest,
  stored: Stored,
  principals: readonly AuftraggeberRecord[],
): { prefix?: string; conflictPrefix?: PrefixConflict } {
  const proposed = assignment?.assignedRapportPrefix
  if (!proposed || stored?.actualRapportPrefix) return {}
  // The principal's own record is left out by id, else it could clash with itself.
  const inUse = principals
    .filter(({ id }) => !stored || id !== stored.id)
    .map(({ actualRapportPrefix }) => actualRapportPrefix)
  if (!inUse.includes(proposed)) return { prefix: proposed }
  try {
    const assigned = generateUniqueSubPrefix(inUse)
    return { prefix: assigned, conflictPrefix: { proposed, assigned } }
  } catch {
    // Without a free prefix the principal gets none for now, and the rest of the patch still goes
    // through.
    return {}
  }
}

/** What a file teaches about the principal that sent it. */
export function buildAuftraggeberPatchFromManifest(
  manifest: PartnerManifest,
  stored: Stored,
  principals: readonly AuftraggeberRecord[],
): { patch: Patch; conflictPrefix?: PrefixConflict } {
  const now = new Date().toISOString()
  const { language } = manifest.sender
  // The rest holds conflictPrefix only after a clash, so otherwise the key is missing from the
  // result.
  const { prefix, ...conflict } = choosePrefix(manifest, stored, principals)
  return {
    patch: {
      ...patchRates(manifest, stored, now),
      ...patchTerms(manifest, stored),
      ...(language && !stored?.languageSetManually && { language }),
      ...patchPermissions(manifest, stored, now),
      ...(prefix && { actualRapportPrefix: prefix }),
    },
    ...conflict,
  }
}
