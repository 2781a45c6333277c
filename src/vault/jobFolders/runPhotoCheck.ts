/*
 * Checks the photos of one job on demand and tells the result in a single toast. The folder and
 * its files are put in order first, then the job is read and its photo paths are healed, and the
 * counts from that become the text. A failure in any of these steps is logged and told as a check
 * that could not be made.
 */
import { logWarn } from '../../host/hostLog'
import { followHeal, writeRelinked } from '../../jobs/attachments/followHeal'
import {
  type HealedPhotos,
  healRecordPhotoPaths,
} from '../../jobs/attachments/healRecordPhotoPaths'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { updateJobFolder } from '../../storage/repository/updateJobFolder'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { forgetListings } from '../records/jobFolderSearch'
import { bringFolderBack, lookForFiles } from './bringFilesBack'

function describeCheck({ total, changed, missing, listingFailed }: HealedPhotos) {
  const t = currentTexts()
  if (total === 0) return { text: t.photoCheckNoPhotos, tone: 'success' } as const
  const relinked = changed > 0 && writeRelinked(changed)
  // A failed listing outranks the number missing, which is not told then. With nothing missing
  // this is false, and the tone stays success.
  const problem = listingFailed
    ? t.photoCheckUnavailable
    : missing > 0 && t.photoCheckMissing.replace('{n}', `${missing}`)
  if (!problem) return { text: relinked || t.photoCheckAllOk, tone: 'success' } as const
  return { text: [relinked, problem].filter(Boolean).join(' · '), tone: 'error' } as const
}

async function check(id: string) {
  forgetListings()
  // Another device may have moved the folder to where the data of the job want it.
  await updateJobFolder(id)
  await bringFolderBack(id)
  await lookForFiles(id)
  // Read after the steps above, so that healing starts from the job as they left it.
  const job = await estimateRepo.get(id)
  if (!job) return
  const healed = await healRecordPhotoPaths(job, { audit: true })
  followHeal(job, healed, 'manual')
  showToast(describeCheck(healed))
}

/** Tells how it went, whatever comes of it. */
export const runPhotoCheck = (id: string) =>
  check(id).catch((failure) => {
    logWarn('[photos:heal]', 'manual check failed', failure)
    showToast({ text: currentTexts().photoCheckUnavailable, tone: 'error' })
  })
