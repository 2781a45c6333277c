import { readLocalStorage } from '../../storage/safeLocalStorage'
import { isTextSafe, storeText } from '../../storage/storedTexts'
import { parseJsonOrNull } from '../../utils/json'
import { wait } from '../../utils/wait'
import { isDesktopHost } from '../detect'
import type { HostReply } from '../hostReply'
import { createLazyPort } from '../lazyPort'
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

/**
 * - `ours`: it is the folder that this device uses
 * - `changed`: something else lies in its place
 * - `unknown`: nobody can tell now
 */
export type FolderFinding = 'ours' | 'changed' | 'unknown'

/** What a look into the folder has found that began at that time or later. */
export type FolderGuard = (sinceMs: number) => Promise<FolderFinding>

const guard = createLazyPort<FolderGuard>(async () => 'ours')

/** Until one is attached, every folder counts as the right one. */
export const attachFolderGuard = guard.attach

export const guardFolder = async (sinceMs = Date.now()) => (await guard.use())(sinceMs)

/**
 * So long an answer holds, since each needs a look into the folder. On a disk that is nothing beside a
 * write.
 */
const READS_TRUST_MS = 1_000
const SERVERS_STAY_MS = 10_000

/** Where nobody can tell, the folder answers by itself. */
async function isUsable(trustMs: number) {
  if (isFolderUnsettled()) return false
  const holdsMs = isDesktopHost() ? trustMs : SERVERS_STAY_MS
  const finding = await guardFolder(Date.now() - holdsMs)
  // Another folder may have been chosen meanwhile, and the host uses that at once.
  return finding !== 'changed' && !isFolderUnsettled()
}

/**
 * What was written before counts as written only then: the place of a drive that isn't mounted takes
 * everything.
 */
export const isFolderStillOurs = async () => (await guardFolder()) === 'ours'

const REFUSED = {
  status: 503,
  body: { error: 'Der Arbeitsordner ist noch nicht bestätigt', code: 'UNSETTLED' },
}

let running = 0
let answeredAt = 0
let restedAt = 0

/** When the folder has last shown that it is there, in milliseconds since 1970. */
export const folderAnsweredAt = () => answeredAt

/** Whoever has read it meanwhile has missed something. `time` in milliseconds since 1970. */
export const hasFolderRestedSince = (time: number) => restedAt >= time

const resting =
  <Request, Body extends object>(
    operation: (request: Request) => Promise<HostReply<Body>>,
    trustMs = 0,
  ) =>
  async (request: Request): Promise<HostReply<Body>> => {
    if (!(await isUsable(trustMs))) {
      restedAt = Date.now()
      return REFUSED as HostReply<Body>
    }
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
  readFile: resting(fs.readFile, READS_TRUST_MS),
  checkExisting: resting(fs.checkExisting, READS_TRUST_MS),
  cleanupSubfolder: resting(fs.cleanupSubfolder),
  readVaultFile: resting(fs.readVaultFile, READS_TRUST_MS),
  writeVaultFile: resting(fs.writeVaultFile),
  appendVaultFile: resting(fs.appendVaultFile),
  listVaultDir: resting(fs.listVaultDir, READS_TRUST_MS),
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
