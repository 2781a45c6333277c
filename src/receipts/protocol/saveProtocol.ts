/*
 * Stores the acceptance protocol for a job, with or without the customer's signature, as part of
 * the job record itself. The stored job is read first, and entries that may not replace its
 * protocol are refused. Doubtful ones are put to the user. Only then is the protocol built and
 * written through changeStoredJob, which also gets the check against a signing in between, the
 * earlier state to keep and the history line. The question may stay open for long, so the job that
 * was read before it serves for comparison and not as the base of what is written.
 */
import { showConfirm } from '../../dialogs/confirm'
import { loadTextsOfJob } from '../../documents/loadDocumentTexts'
import { getAcceptanceText } from '../../documents/protocol/protocolTexts'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { refuseChangedSince } from '../../jobs/lifecycle/statusHistory'
import type { HistoryLine } from '../../jobs/writeChange'
import type { TextTable } from '../../locales/types'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { filledFields } from '../../utils/filledFields'
import { getOperatorSignature } from '../operatorSignature'
import { buildAcceptanceSnapshot } from './buildAcceptanceSnapshot'
import type { Handover } from './handover'

type Signature = Pick<AbnahmeProtokoll, 'place' | 'signature' | 'signatureType' | 'signedBy'>

type Entries = Handover & Signature

/** False when the user thinks better of it. Throws what to tell him. */
export async function saveProtocol(id: string, entries: Entries) {
  const t = currentTexts()
  const stored = await estimateRepo.get(id)
  if (!stored) throw new Error(t.abnahmeRapportNotFound)
  // Refused before the question, so that nobody confirms a replacement that is then turned down.
  refuseUnsigned(stored, entries)
  if (!(await askAboutDoubts(stored, entries))) return false
  // Taken after the answer, so the time for which the question stood open doesn't make the
  // protocol look older than it is.
  const signedAt = new Date().toISOString()
  const texts = await loadTextsOfJob(stored)
  await changeStoredJob(id, {
    // A car is handed back also after its job was billed.
    right: 'always',
    // Another window or device had it signed while the user was asked about the one before.
    check: (job) => signedAtOf(job) !== signedAtOf(stored) && refuseChangedSince(),
    keep: ({ abnahmeProtokoll: before }) =>
      before && {
        trigger: 'pre_edit',
        metadata: { trigger: 'acceptance_resigned', signedAt: before.signedAt },
        isSnapshot: true,
      },
    // Built from the job handed in here, not from `stored`, so the snapshot describes the same
    // state that it is saved with.
    change: (job) => ({ ...job, abnahmeProtokoll: buildProtocol(job, entries, signedAt, texts.t) }),
    event: describeSigning,
  })
  return true
}

/**
 * Undefined without a protocol, so two states that both lack one count as equal and a first
 * signing passes the check.
 */
const signedAtOf = ({ abnahmeProtokoll }: EstimateRecord) => abnahmeProtokoll?.signedAt

/** The customer has signed once, and what replaces that needs him again. */
export const wasSigned = ({ abnahmeProtokoll: before }: EstimateRecord) =>
  before !== undefined && before.signatureType !== 'none'

/**
 * An unsigned protocol may still follow none or another unsigned one; only a signed one can't be
 * replaced without a signature.
 */
function refuseUnsigned(job: EstimateRecord, { signatureType }: Entries) {
  if (wasSigned(job) && signatureType === 'none') {
    throw new Error(currentTexts().abnahmeResignSignatureRequired)
  }
}

/** Enter in a field, or a finger that taps twice, stores no paper without the customer's name to it. */
async function askAboutDoubts({ abnahmeProtokoll: before }: EstimateRecord, entries: Entries) {
  // Each doubt adds a sentence, and those that don't apply drop out. A first protocol with a
  // signature leaves '' and is stored without a dialog; replacing an emailed one without a
  // signature joins three sentences.
  const t = currentTexts()
  const doubts = [
    before && t.abnahmeResignConfirmMessage,
    before?.emailedAt && t.abnahmeResignEmailedWarning,
    entries.signatureType === 'none' && t.abnahmeEmailUnsignedWarning,
  ].filter(Boolean)
  const message = doubts.join(' ')
  return (
    message === '' ||
    showConfirm({
      title: before ? t.abnahmeResignConfirmTitle : t.abnahmePdfTitle,
      message,
      confirmLabel: before ? t.abnahmeResignConfirmAction : t.abnahmeModalConfirm,
      variant: 'warning',
    })
  )
}

function buildProtocol(
  job: EstimateRecord,
  { place, signature, signatureType, signedBy, acceptedWithReservations, ...more }: Entries,
  signedAt: string,
  t: TextTable,
): AbnahmeProtokoll {
  const settings = useSettings.getState()
  const statement = getAcceptanceText(t, acceptedWithReservations)
  return {
    ...{ signedAt, place, signature, signatureType, signedBy, acceptedWithReservations },
    ...getOperatorSignature(),
    ...(filledFields(more) as Partial<AbnahmeProtokoll>),
    snapshot: buildAcceptanceSnapshot(job, statement, settings, t),
  }
}

/**
 * Whether this is a repeated signing is read from the state before the change, since afterwards
 * there is a protocol in both cases. The line is worded in the current texts, while the statement
 * in the protocol uses those loaded for the job.
 */
function describeSigning(before: EstimateRecord, after: EstimateRecord): HistoryLine {
  const t = currentTexts()
  const { id: rapportId, reportNumber: rapportNumber = '', abnahmeProtokoll } = after
  const { acceptedWithReservations = false, signatureType } = abnahmeProtokoll ?? {}
  const resign = before.abnahmeProtokoll !== undefined
  const what = resign ? t.auditAbnahmeResigned : t.auditAbnahmeSigned
  const reservations = acceptedWithReservations ? ` (${t.abnahmeWithReservationsShort})` : ''
  return {
    eventCategory: 'document',
    eventName: 'acceptance_protocol_signed',
    severity: 'audit',
    summary: `${rapportNumber}: ${what}${reservations}`,
    metadata: {
      ...{ rapportId, rapportNumber, acceptedWithReservations, resign },
      signed: signatureType !== 'none',
    },
  }
}
