import { showConfirm } from '../../app/dialogs/confirm'
import { isStillOpen, useOpenJob } from '../../app/state/openJob'
import { normalizeLegacyEstimate } from '../../data/jobs/normalizeEstimate'
import type { EstimateRecord } from '../../data/records/estimate'
import { canonicalJson } from '../../utils/json'
import type { SaveContext } from './saveContext'

/** Somebody else has changed the job since it was opened. Nothing of that is lost unasked, or for good. */
export async function askAboutOtherVersion(save: SaveContext) {
  const { session } = save.job
  if (!isChangedByPeer(session) && !hasOtherEntries(save.stored, save.job.openRecord)) return
  const { texts } = save.pricing
  const isReplaced = await showConfirm({
    title: texts.replaceOtherVersionTitle,
    message: texts.replaceOtherVersionQuestion,
    variant: 'warning',
    confirmLabel: texts.replaceOtherVersionAction,
    cancelLabel: texts.abbrechen,
  })
  if (!isReplaced) return 'stop'
  save.isOtherReplaced = true
  return undefined
}

const isChangedByPeer = (session: number) =>
  isStillOpen(session) && useOpenJob.getState().peerChangedCurrentRecord

/** What is entered in the editor; the rest of the record is kept by every save. */
const entriesOf = (job: EstimateRecord) =>
  canonicalJson([normalizeLegacyEstimate(job).estimatePayload, job.selbstbehalt])

export const hasOtherEntries = (
  stored: EstimateRecord | undefined,
  opened: EstimateRecord | null,
) => (stored && opened ? entriesOf(stored) !== entriesOf(opened) : false)
