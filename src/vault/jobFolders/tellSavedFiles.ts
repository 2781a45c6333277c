import { isDesktopHost } from '../../host/detect'
import { revealJobFolder } from '../../host/jobFolders/jobFolderFiles'
import { formatDisplayPath } from '../../host/jobFolders/jobFolderPath'
import type { VaultFolderPath } from '../../host/workFolder/vaultFs'
import type { EstimateRecord } from '../../records/types/estimate'
import { getDeviceId } from '../../storage/deviceIdentity'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** Whoever saved the job still thinks of it. Later the files arrive without a word. */
const RECENT_MS = 60_000

/** Where many jobs follow at once, the first tells enough. */
const PAUSE_MS = 10_000

let toldAt = 0

type Saved = Pick<EstimateRecord, 'updatedAt' | 'lastEditedByDeviceId'>

function isToBeTold({ updatedAt = '', lastEditedByDeviceId }: Saved) {
  const now = Date.now()
  const isRecent = now - Date.parse(updatedAt) < RECENT_MS && lastEditedByDeviceId === getDeviceId()
  if (!isRecent || now - toldAt < PAUSE_MS) return false
  toldAt = now
  return true
}

/** Whoever looks into the folder now finds no report there. */
export function tellPapersFollow(saved: Saved) {
  if (!isToBeTold(saved)) return
  showToast({ text: currentTexts().autoSavePapersFollow, tone: 'warning', isPassing: true })
}

/** Tells where the files of a job lie that was just saved here, and leads there. */
export function tellSavedFiles(
  saved: Saved,
  folder: VaultFolderPath,
  /** The folder of a job may have another name by the time of the click. */
  reveal: () => Promise<unknown> = () => revealJobFolder(folder),
) {
  if (!isToBeTold(saved)) return
  const t = currentTexts()
  showToast({
    text: `${t.autoSaveSuccess} ${formatDisplayPath(folder)}`,
    tone: 'success',
    isPassing: true,
    ...(isDesktopHost() && {
      action: { label: t.ordnerOeffnen, onClick: () => void reveal() },
    }),
  })
}
