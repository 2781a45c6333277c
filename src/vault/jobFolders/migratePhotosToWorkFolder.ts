import { isAndroid } from '../../host/detect'
import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { FileOutcome } from '../waitingQueue'
import { fileWriters } from '../writers'
import { type PhotoMigrationProgress, photoMigrationTarget } from './photoMigrationTarget'

/** One photo in memory at a time. */
const countInline = (jobId: string) =>
  db.photos
    .where('estimateId')
    .equals(jobId)
    .filter(({ compressedDataUrl }) => Boolean(compressedDataUrl))
    .count()

const labelOf = async (jobId: string) =>
  (await estimateRepo.get(jobId))?.reportNumber ?? jobId.slice(0, 8)

/** Not behind all that waits. What fails waits with the others. */
async function writeJob(id: string): Promise<FileOutcome> {
  const outcome = await fileWriters.estimates(id).catch(() => 'failed' as const)
  if (outcome !== 'done') await noteWaitingFile('estimates', id)
  return outcome
}

/**
 * Brings the photos that lie in the database into the folders of their jobs, one job after the other.
 * Each makes room as soon as it has arrived, so it can be broken off anywhere.
 */
export async function migratePhotosToWorkFolder(
  onProgress: (progress: PhotoMigrationProgress) => void,
) {
  const ids = await estimateRepo.listEstimateIdsWithPhotos()
  const counts = { photosMigrated: 0, photosFailed: 0 }
  for (const [estimatesProcessed, id] of ids.entries()) {
    const inline = await countInline(id)
    if (inline === 0) continue
    const currentLabel = await labelOf(id)
    onProgress({ ...counts, estimatesProcessed, estimatesTotal: ids.length, currentLabel })
    const outcome = await writeJob(id)
    const left = await countInline(id)
    counts.photosMigrated += inline - left
    counts.photosFailed += left
    // The others would fail too.
    if (outcome === 'away') break
  }
  return counts
}

type Moved = Pick<PhotoMigrationProgress, 'photosMigrated' | 'photosFailed'>

function tellMoved({ photosMigrated: n, photosFailed: errors }: Moved) {
  if (n === 0) return
  const { photoMigrationDoneToast, photoMigrationFailedToast } = currentTexts()
  const text = errors > 0 ? photoMigrationFailedToast : photoMigrationDoneToast
  showToast({ text: fillPlaceholders(text, { n, errors }), tone: errors > 0 ? 'error' : 'success' })
}

/** Earlier releases kept photos in the database of the phone. What can't move now does so later. */
export async function movePhotosOnce() {
  const settings = useSettings.getState()
  if (!isAndroid() || settings.androidPhotoFolderMigrationDone) return
  if (!isPhotoFolderModeActive(settings, await getStoredDirectoryPath())) return
  let isShown: boolean | undefined
  const counts = await migratePhotosToWorkFolder((progress) => {
    // Whoever works on meanwhile has put it into the background.
    isShown = isShown === undefined || photoMigrationTarget.get() !== null
    if (isShown) photoMigrationTarget.open(progress)
  }).finally(photoMigrationTarget.close)
  tellMoved(counts)
  if (counts.photosFailed > 0) return
  storeSettings((now) => ({ ...now, androidPhotoFolderMigrationDone: true }))
}
