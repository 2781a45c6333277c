import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { writeCount } from '../../locales/writeCount'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { joinRun } from '../../utils/joinedRuns'
import { flattenPhotoFileNames } from './flattenPhotoFileNames'
import { runOnce } from './layoutStep'
import { migrateInvoiceRecordFiles } from './migrateInvoiceRecordFiles'
import { migrateJobFolderNames } from './migrateJobFolderNames'

/** In this order: invoices and photos are looked for where the folders are by then. */
const STEPS = [
  {
    marker: 'vaultLayoutMigrationDone',
    step: migrateJobFolderNames,
    changed: 'layoutFoldersRenamed',
  },
  {
    marker: 'vaultInvoiceFlattenDone',
    step: migrateInvoiceRecordFiles,
    changed: 'layoutInvoicesMoved',
  },
] as const

const PHOTOS = {
  marker: 'vaultPhotoRenameMigrationDone',
  step: flattenPhotoFileNames,
  changed: 'layoutPhotosRenamed',
} as const

type Step = (typeof STEPS)[number] | typeof PHOTOS

async function run(folder: string, { marker, step, changed: text }: Step) {
  const { changed, isAway } = await runOnce(marker, folder, step)
  if (changed > 0) showToast({ text: writeCount(currentTexts(), text, changed), tone: 'success' })
  return !isAway
}

/** What failed alone waits for the next start, however often a scan asks until then. */
let upToDate: string | undefined

async function update(folder: string) {
  if (upToDate === folder) return true
  for (const step of STEPS) if (!(await run(folder, step))) return false
  upToDate = folder
  joinRun('photo names', () => run(folder, PHOTOS)).catch((failure) =>
    console.warn('[vault:layout] photos keep their old names', failure),
  )
  return true
}

/**
 * Brings a folder of an earlier release into today's layout. False when it is away. Photos follow
 * behind it: there can be hundreds of thousands, and each is found under its old name until then.
 */
export async function updateLayouts() {
  const folder = hasHostFileSystem() && (await getStoredDirectoryPath())
  return !folder || joinRun(`layout of ${folder}`, () => update(folder))
}
