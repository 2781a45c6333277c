/*
 * Loads a stored job into the editor in two steps. The record is read and shown first; its photos
 * and documents follow in a second read and are added to the session that the first step opened. A
 * job still held with unsaved entries is brought back without reading the store. Loads can
 * overlap, so one shared id tells which request came last.
 */
import { showAlert } from '../dialogs/notice'
import { canonicalProfileId } from '../engine/profiles'
import { getDefaultCurrencyCode } from '../engine/regions/regions'
import { isParkingJob } from '../records/jobs/jobKind'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import type { PhotoRecord } from '../records/types/photo'
import { showView } from '../state/navigation'
import {
  changeOpenJob,
  hasUnsavedEntries,
  isStillOpen,
  putInEditor,
  takeUpJob,
  useOpenJob,
} from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { toIsoDay } from '../utils/days'
import { patchFields } from '../utils/patchFields'

/** The entries as the editor expects them; older jobs lack some. */
export function getEditorPayload(job: EstimateRecord): JobPayload {
  // Where `||` is used, an empty string counts as missing: reportNumber '' in the entries and
  // 'ARB-7' on the record give 'ARB-7'. With `??` an empty auftragsNr stays empty. The customer on
  // the record goes before the one among the entries.
  const { estimatePayload: payload = {}, createdAt, customerSnapshot, currencyOverride } = job
  return patchFields(payload, {
    // A save writes both back to the record.
    reportNumber: payload.reportNumber || job.reportNumber,
    auftragsNr: payload.auftragsNr ?? job.kvaNr,
    documentDate: payload.documentDate || toIsoDay(createdAt) || undefined,
    profileId: canonicalProfileId(payload.profileId),
    customerSnapshot: customerSnapshot ?? payload.customerSnapshot,
    ...(isParkingJob(job) && {
      parkCurrencyCode:
        currencyOverride?.code ||
        payload.parkCurrencyCode ||
        getDefaultCurrencyCode(job.region || useSettings.getState().region),
    }),
  })
}

/** What the editor holds of a stored job, its photos and documents aside. */
export const getEditorFields = (job: EstimateRecord) => ({
  currentEstimate: getEditorPayload(job),
  currentEstimateId: job.id,
  openRecord: job,
  originalDocumentType: job.estimatePayload?.documentType ?? 'kostenvoranschlag',
  selbstbehalt: job.selbstbehalt,
})

/** Nobody waits for the work folder. */
const relink = (job: EstimateRecord, photos: PhotoRecord[]) =>
  void import('./attachments/relinkOpenPhotos')
    .then(({ relinkOpenPhotos }) => relinkOpenPhotos(job, photos))
    .catch((failure) => console.warn('[photos:heal]', failure))

let newestId: string | undefined

/**
 * Puts a stored job into the editor, with the entries that wait for it. Whoever clicks two rows
 * gets the second.
 */
export async function openRecordInEditor(id: string) {
  if (takeUpJob((job) => job.currentEstimateId === id && hasUnsavedEntries(job))) {
    // Noted here too, so that a load of another job still under way gives up when its record
    // arrives.
    newestId = id
    showView('main')
    return
  }
  const { session: sessionBefore } = useOpenJob.getState()
  newestId = id
  try {
    const job = await estimateRepo.get(id)
    // Click A, then B: when A arrives, newestId is B and A ends without touching the editor. The
    // session to compare with has to be taken before the await.
    if (newestId !== id || !isStillOpen(sessionBefore)) return
    if (!job) {
      showAlert(currentTexts().estimateNotFound)
      return
    }
    const session = putInEditor({
      ...getEditorFields(job),
      attachedPhotos: undefined,
      attachedDocuments: undefined,
    })
    showView('main')
    const { photos, documents } = await estimateRepo.readAttachments(id)
    // Attached and untouched lists start out as the same arrays. If the read before this fails,
    // the job is already on screen with its attachments undefined.
    changeOpenJob(session, {
      attachedPhotos: photos,
      attachedDocuments: documents,
      untouchedPhotos: photos,
      untouchedDocuments: documents,
    })
    relink(job, photos)
  } catch (error) {
    console.error('Error loading estimate:', error)
    showAlert(currentTexts().errorLoadingEstimate)
  }
}
