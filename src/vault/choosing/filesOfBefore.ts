import { isSuccess } from '../../host/hostReply'
import { listDocumentPlaces } from '../../host/jobFolders/documentPlaces'
import { isUnsafeVaultPath } from '../../host/workFolder/checkedVaultFs'
import { getChosenFolder, getVaultAdapter } from '../../host/workFolder/vaultAdapter'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { writeCount } from '../../locales/writeCount'
import { db } from '../../storage/database'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { iterateAllRows } from '../../storage/repository/iterateAllRows'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillingTarget } from '../seeding/fillingTarget'

/**
 * A copy of the work folder lacks the photos, documents and kept PDFs that were added since it was made.
 * Their bytes stand nowhere else, so they come from the folder of before.
 */

const AT_ONCE = 100

/** Each with the places in which it can lie. */
async function listFiles() {
  const files: string[][] = []
  for await (const { relativePath, compressedDataUrl } of iterateAllRows(db.photos)) {
    if (relativePath && !compressedDataUrl) files.push([relativePath])
  }
  for await (const document of iterateAllRows(db.documents)) {
    if (!document.blob) files.push(await listDocumentPlaces(document))
  }
  for await (const { filePath, fileDeletedAt } of iterateAllRows(db.pdf_snapshots)) {
    if (filePath && !fileDeletedAt) files.push([filePath])
  }
  return files
    .map((places) => places.filter((place) => !isUnsafeVaultPath(place)))
    .filter((places) => places.length > 0)
}

type OnDone = (done: number, total: number) => void

/** Only a computer can read two folders: elsewhere nothing is said of them. */
async function bring(
  folder: VaultFs | null,
  oldPath: string,
  { isTrial = false, onDone = () => undefined }: { isTrial?: boolean; onDone?: OnDone },
) {
  const outcome = { isReached: true, missing: 0 }
  const files = await listFiles()
  for (let start = 0; start < files.length; start += AT_ONCE) {
    const request = { oldPath, files: files.slice(start, start + AT_ONCE), isTrial }
    const reply = await folder?.copyMissingFiles(request)
    if (!reply || reply.body.error === 'NOT_AVAILABLE') return { isReached: true, missing: 0 }
    if (!isSuccess(reply)) throw new Error(reply.body.error)
    const { isReached = true, missing = [] } = reply.body
    outcome.isReached &&= isReached
    outcome.missing += missing.length
    onDone(Math.min(start + AT_ONCE, files.length), files.length)
  }
  return outcome
}

/** How many files nobody can bring into the folder that was just chosen, while the one before is away. */
export async function countOutOfReach(before: string) {
  const { isReached, missing } = await bring(getChosenFolder(), before, { isTrial: true })
  return isReached ? 0 : missing
}

const KEY = 'work_folder_before'

/** Until all is there, also after a crash. */
export const noteFolderBefore = (path: string) => setAppStorage(KEY, path)

/** What is looked through in a moment needs no dialog. */
const SHOWN_AFTER_MS = 1000

export async function bringFilesOfBefore() {
  const before = await getAppStorage(KEY)
  if (typeof before !== 'string') return
  const beganAt = Date.now()
  const onDone: OnDone = (done, total) => {
    if (Date.now() - beganAt > SHOWN_AFTER_MS) fillingTarget.open({ done, total, beganAt })
  }
  const { isReached, missing } = await bring(getVaultAdapter(), before, { onDone }).finally(
    fillingTarget.close,
  )
  if (isReached) await deleteAppStorage(KEY)
  else if (missing > 0) {
    const text = writeCount(currentTexts(), 'folderFilesOfBefore', missing, { old: before })
    showToast({ text, tone: 'error' })
  }
}
