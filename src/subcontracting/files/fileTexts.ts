/*
 * Chooses, from the text table passed in, the words for a partner's file: its title, its sender
 * line, the button that takes it over, a hint for computers with several businesses and the
 * sentence for an obstacle. The file's kind decides first, and the manifest or the impact on a
 * bill refines it. Obstacles arrive ready from findAffected, so nothing here looks for jobs.
 */
import { getStatusLabel } from '../../engine/documentTypes'
import { getPolicyOfJob } from '../../jobs/changeStoredJob'
import type { PartnerFile, PartnerFileKind } from '../../jobs/partnerFiles/readPartnerFile'
import { getLockText } from '../../jobs/writeChange'
import type { TextKey, TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { Obstacle } from './findAffected'
import type { CorrectionInvoiceImpact } from './partnerHandlers'

/**
 * Being a full Record, this stops compiling when a kind is added without a title. The switches
 * below have a default instead, so there a new kind gets the words of a plain job.
 */
const TITLES: Record<PartnerFileKind, TextKey> = {
  delegation: 'subJobImportTitle',
  terms: 'subJobImportTitle',
  job: 'subJobImportTitle',
  sub_originated: 'subJobImportTitle',
  completion: 'subCompletionImportTitle',
  forward: 'subForwardImportTitle',
  correction: 'subCorrectionImportTitle',
}

export const getTitle = ({ kind }: PartnerFile, t: TextTable) => t[TITLES[kind]]

export function getSenderLabel({ kind, manifest }: PartnerFile, t: TextTable) {
  switch (kind) {
    case 'completion':
      return manifest.rapportModified ? t.subCompletionFrom : t.jobTransferFrom
    case 'forward':
      return t.subForwardFrom
    case 'correction':
      return t.subCorrectionFrom
    default:
      return t.subJobFrom
  }
}

export function getConfirmLabel(
  { kind, manifest }: PartnerFile,
  impact: CorrectionInvoiceImpact | undefined,
  t: TextTable,
) {
  switch (kind) {
    case 'completion':
      return manifest.rapportModified
        ? t.subCompletionImportConfirm
        : t.subFertigmeldungImportConfirm
    case 'forward':
      return t.subForwardImportConfirm
    case 'correction':
      // Both conditions are needed to promise a new bill. While the impact is undefined, the plain
      // label stands.
      return impact?.payoutChanged && impact.autoEligible
        ? t.subCorrectionImportInvoiceConfirm
        : t.subCorrectionImportConfirm
    case 'terms':
      return t.subTermsUpdateImportConfirm
    case 'delegation':
      return t.subDelegationImportConfirm
    default:
      return t.subJobImportConfirm
  }
}

/** Perhaps the file is meant for another business on this computer. */
const COMPANY_HINTS: { readonly [code: string]: TextKey } = {
  SUB_COMPLETION_NO_MATCH: 'mehrereBetriebeCompletionNoMatchHint',
  SUB_CORRECTION_NO_MATCH: 'mehrereBetriebeCorrectionNoMatchHint',
  SUB_CORRECTION_ARCHIVED: 'mehrereBetriebeCorrectionArchivedHint',
  SUB_FORWARD_NUMBER_CONFLICT: 'mehrereBetriebeForwardConflictHint',
}

export function getCompanyHint(code: string | undefined, t: TextTable) {
  // Object.hasOwn keeps out inherited names: a code such as 'toString' would otherwise find a
  // function and use it as a text key.
  const key = code && Object.hasOwn(COMPANY_HINTS, code) ? COMPANY_HINTS[code] : undefined
  return key && t[key]
}

export function describeObstacle({ code, number = '—', job }: Obstacle, t: TextTable) {
  // For texts with placeholders; withNumber serves those that don't name the job, and so puts its
  // number behind them.
  const fill = (text: string) =>
    fillPlaceholders(text, { number, sub: job?.subJobOrigin?.forwardedTo?.subCompany ?? '—' })
  const withNumber = (text: string) => `${text} (${number})`
  switch (code) {
    case 'SELF':
      return t.subSelfImportWarning
    case 'SUB_RESEND_FORWARDED':
      return fill(t.subResendForwarded)
    case 'SUB_CORRECTION_NO_MATCH':
      return fill(t.subCorrectionNoTargetHint)
    case 'SUB_FORWARD_OWN':
      return fill(t.subForwardConflictOwn)
    case 'SUB_FORWARD_NUMBER_CONFLICT':
      return fill(t.subForwardNumberConflict)
    case 'SUB_COMPLETION_NO_MATCH':
      return fill(t.subCompletionNoAssignment)
    case 'SUB_COMPLETION_AMBIGUOUS':
      return withNumber(t.subCompletionAmbiguousSub)
    case 'LOCKED':
      return job
        ? `${getLockText(getPolicyOfJob(job))} (${number} · ${getStatusLabel(job.status ?? '', t)})`
        : t.lockMessageDocument
    // SUB_RESEND_ARCHIVED and SUB_CORRECTION_ARCHIVED both end here, as does any code without a
    // case.
    default:
      return withNumber(t.subResendArchived)
  }
}
