import { readLocalStorage } from '../../storage/safeLocalStorage'
import { isTextSafe, storeText } from '../../storage/storedTexts'
import { parseJsonOrNull } from '../../utils/json'
import { wait } from '../../utils/wait'
import type { HostReply } from '../hostReply'
import type { VaultFs } from './vaultFs'

/**
 * Holds the folder that was used before, from the moment when another one is chosen until the user
 * has said what is to happen with it. Kept where all windows see it, and where it outlives a crash: the
 * host uses the chosen folder at once.
 */
export const UNSETTLED_FOLDER_KEY = 'xqb_pdr_folder_unsettled'

type Unsettled = {
  /** Null when there was none. */
  before: string | null
  /** Its contents are on their way, so neither folder is whole. */
  isMoving?: boolean
}

/** Nothing while the work folder is settled. */
const read = () => parseJsonOrNull(readLocalStorage(UNSETTLED_FOLDER_KEY) ?? '') as Unsettled | null

const store = (unsettled: Unsettled | null) =>
  storeText(UNSETTLED_FOLDER_KEY, JSON.stringify(unsettled))

/** False when it can't be kept: then no folder may be changed. */
export const isChoiceKept = () => isTextSafe(UNSETTLED_FOLDER_KEY)

export const isFolderUnsettled = () => read() !== null
export const folderBeforeChoice = () => read()?.before || null
export const isFolderMoving = () => read()?.isMoving ?? false

/** False when it can't be kept. */
export const markFolderUnsettled = (before: string | null) =>
  isFolderUnsettled() || store({ before })

export const markFolderMoving = (isMoving: boolean) =>
  store({ before: folderBeforeChoice(), isMoving })

export function markFolderSettled() {
  if (isFolderUnsettled()) store(null)
}

const REFUSED = {
  status: 503,
  body: { error: 'Der Arbeitsordner ist noch nicht bestätigt', code: 'UNSETTLED' },
}

let running = 0
let answeredAt = 0

/** When the folder has last shown that it is there, in milliseconds since 1970. */
export const folderAnsweredAt = () => answeredAt

const resting =
  <Request, Body extends object>(operation: (request: Request) => Promise<HostReply<Body>>) =>
  async (request: Request): Promise<HostReply<Body>> => {
    if (isFolderUnsettled()) return REFUSED as HostReply<Body>
    running += 1
    try {
      const reply = await operation(request)
      if (reply.status < 500) answeredAt = Date.now()
      return reply
    } finally {
      running -= 1
    }
  }

/** The same folder, of which nothing can be read or written before it is settled: all that waits. */
export const restWhileUnsettled = (fs: VaultFs): VaultFs => ({
  ...fs,
  saveFiles: resting(fs.saveFiles),
  readFile: resting(fs.readFile),
  checkExisting: resting(fs.checkExisting),
  cleanupSubfolder: resting(fs.cleanupSubfolder),
  readVaultFile: resting(fs.readVaultFile),
  writeVaultFile: resting(fs.writeVaultFile),
  appendVaultFile: resting(fs.appendVaultFile),
  listVaultDir: resting(fs.listVaultDir),
  renameVaultPath: resting(fs.renameVaultPath),
  removeVaultPath: resting(fs.removeVaultPath),
  copyMissingFiles: resting(fs.copyMissingFiles),
})

const LOOK_AGAIN_MS = 20
const LONGEST_WAIT_MS = 10_000

/** What had begun before would go on in the folder that comes next. */
export async function whenFolderRests() {
  const lastLook = Date.now() + LONGEST_WAIT_MS
  while (running > 0 && Date.now() < lastLook) await wait(LOOK_AGAIN_MS)
}
