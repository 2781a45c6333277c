/*
 * Turns the file of a subcontractor into the note of who did the work and on what terms, laid over
 * the note that is already known. Figures, terms and branding that the file lacks are taken from
 * the known note. Some marks are reset with each import, others just when the file brings figures
 * or different terms.
 */
import { isFiniteNumber } from '../../engine/values'
import type { ManifestJob, PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { subBrandingFromSender } from '../../records/jobFiles/senderTests'
import { sameAssignmentTerms } from '../../records/subPayment/sameTerms'
import { JOB_EXTRAS_KEYS } from '../../records/subWork/jobExtras'
import type {
  AssignmentTerms,
  OriginatedBySub,
  SubJobExtras,
} from '../../records/types/partnerWork'
import { patchFields } from '../../utils/patchFields'
import { subIdOf } from './findTargets'
import { workWrittenAt } from './workWrittenAt'

/** Nothing when the file names no figure. */
export function jobExtrasFromManifest(job: ManifestJob): SubJobExtras | undefined {
  const named = JOB_EXTRAS_KEYS.filter((key) => isFiniteNumber(job[key]))
  // Undefined rather than an empty object, because describeSub falls back with `??`: an empty
  // object would push out the known figures.
  return named.length > 0 ? Object.fromEntries(named.map((key) => [key, job[key]])) : undefined
}

function getTerms({ assignment }: PartnerManifest): AssignmentTerms | undefined {
  if (!assignment) return undefined
  const { paymentModel, parkPaymentModel, agreedAmount, currency, paymentTermsDays } = assignment
  return patchFields<AssignmentTerms>(
    {},
    { paymentModel, parkPaymentModel, agreedAmount, currency, paymentTermsDays },
  )
}

/** Who did the work, for what. What this workshop has noted of it stays, as long as it still holds. */
export function describeSub(
  manifest: PartnerManifest,
  importedAt: string,
  known: OriginatedBySub = {},
): OriginatedBySub {
  const terms = getTerms(manifest)
  const extras = jobExtrasFromManifest(manifest.job)
  // A file without terms leaves the override alone, and so does one that repeats the known terms.
  // It is dropped once the terms it was made for no longer hold.
  const isOverrideOld = terms && !sameAssignmentTerms(terms, known.assignmentTerms)
  return patchFields<OriginatedBySub>(known, {
    subId: subIdOf(manifest.sender),
    subCompany: manifest.sender.company ?? '',
    importedAt,
    workWrittenAt: workWrittenAt(manifest),
    assignmentTerms: terms ?? known.assignmentTerms,
    jobExtras: extras ?? known.jobExtras,
    subBranding: subBrandingFromSender(manifest.sender) ?? known.subBranding,
    correctionSentAt: undefined,
    billedJobExtras: undefined,
    ...(extras && { figuresChangedAt: undefined, postPaymentJobExtras: undefined }),
    ...(isOverrideOld && { assignmentTermsOverride: undefined }),
  })
}
