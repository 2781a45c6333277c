import { showConfirm } from '../../app/dialogs/confirm'
import { changeOpenJob, isStillOpen, useOpenJob } from '../../app/state/openJob'
import { normalizeLegacyEstimate } from '../../data/jobs/normalizeEstimate'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { canonicalJson } from '../../utils/json'
import { keepState } from './keepVersion'
import type { SaveContext } from './saveContext'

/** Somebody else has changed the job since it was opened. Nothing of that is lost unasked. */
export async function askAboutOtherVersion(save: SaveContext) {
  const { session } = save.job
  if (!isChangedByPeer(session) && !isChangedInOtherWindow(save)) return
  const { texts } = save.pricing
  const isReplaced = await showConfirm({
    title: texts.replaceOtherVersionTitle,
    message: texts.replaceOtherVersionQuestion,
    variant: 'warning',
    confirmLabel: texts.replaceOtherVersionAction,
    cancelLabel: texts.abbrechen,
  })
  if (!isReplaced) return 'stop'
  const other = await estimateRepo.get(save.id)
  if (other) await keepState(save, other, { trigger: 'other_device', status: other.status })
  changeOpenJob(session, { peerChangedCurrentRecord: false })
}

const isChangedByPeer = (session: number) =>
  isStillOpen(session) && useOpenJob.getState().peerChangedCurrentRecord

/** What is entered in the editor; the rest of the record is kept by every save. */
const entriesOf = (job: EstimateRecord) =>
  canonicalJson([normalizeLegacyEstimate(job).estimatePayload, job.selbstbehalt])

function isChangedInOtherWindow({ stored, job: { openRecord } }: SaveContext) {
  return stored && openRecord ? entriesOf(stored) !== entriesOf(openRecord) : false
}
