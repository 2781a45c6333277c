import { getHostBridge } from '../../host/detect'
import { type HostReply, isSuccess } from '../../host/hostReply'
import { bytesToBase64 } from '../../utils/base64'
import { wait } from '../../utils/wait'
import type { BackupArchiveSink } from '../archiveSink'
import { withWriteTimeout } from '../backupErrors'
import { BACKUP_CEILING_FULL_MS, type BackupProgressHooks } from '../runGuard'
import { type BackupTier, tierIncludesPhotos } from '../tiers'
import { writeFullBackupArchive } from './writeFullBackupArchive'

const getBackupBridge = () => getHostBridge()?.backup

export const hasHostBackupBridge = () => getBackupBridge() !== undefined

async function ask<Body extends object>(reply: Promise<HostReply<Body>>) {
  const { status, body } = await reply
  if (isSuccess({ status })) return body as Body
  throw new Error(body.error || `The host answered ${status}`)
}

type Bridge = NonNullable<ReturnType<typeof getBackupBridge>>

/** The host takes no longer request. Whole groups of three bytes can be put together in base64. */
const PIECE_SIZE = 3 * 4 * 1024 * 1024

type FolderPhoto = {
  archivePath: string
  vaultRelativePath: string
  answer: (missing: boolean) => void
  fail: (failure: unknown) => void
}

/** A question to the host takes as long as ten photos: those that come meanwhile go in one. */
function askTogether(bridge: Bridge, sessionId: string) {
  const waiting: FolderPhoto[] = []
  async function sendAll() {
    // Until whoever asks has named the others too.
    await wait(0)
    while (waiting.length > 0) {
      const photos = waiting.map(({ archivePath, vaultRelativePath }) => ({
        archivePath,
        vaultRelativePath,
      }))
      const { missing } = await ask(bridge.addPhotosFromVault({ sessionId, photos }))
      const answered = waiting.splice(0, missing.length)
      for (const [index, { answer }] of answered.entries()) answer(missing[index] ?? true)
    }
  }
  return (archivePath: string, vaultRelativePath: string) =>
    new Promise<boolean>((answer, fail) => {
      waiting.push({ archivePath, vaultRelativePath, answer, fail })
      if (waiting.length > 1) return
      sendAll().catch((failure) => {
        for (const photo of waiting.splice(0)) photo.fail(failure)
      })
    })
}

function hostSink(bridge: Bridge, sessionId: string) {
  const isMissing = askTogether(bridge, sessionId)
  const photos = { inline: 0, inFolder: 0, missing: 0 }
  const addPiece = async (
    archivePath: string,
    content: string,
    encoding: 'text' | 'base64',
    final: boolean,
  ) => {
    const piece = { append: !final, final }
    await ask(bridge.addFile({ sessionId, archivePath, content, encoding, ...piece }))
  }
  const sink: BackupArchiveSink = {
    addText: async (archivePath, content) => {
      await ask(bridge.addFile({ sessionId, archivePath, content, encoding: 'text' }))
    },
    async addBinary(path, bytes) {
      photos.inline += 1
      for (let start = 0; start === 0 || start < bytes.length; start += PIECE_SIZE) {
        const end = start + PIECE_SIZE
        const content = bytesToBase64(bytes.subarray(start, end))
        await addPiece(path, content, 'base64', end >= bytes.length)
      }
    },
    async addPhotoFromVault(archivePath, vaultRelativePath) {
      photos.inFolder += 1
      const missing = await isMissing(archivePath, vaultRelativePath)
      if (missing) photos.missing += 1
      return { missing }
    },
    addTextChunk: (path, text, isFinal) => addPiece(path, text, 'text', isFinal),
  }
  const isFolderAway = () =>
    photos.inFolder > 0 && photos.missing === photos.inFolder && photos.inline === 0
  return { sink, isFolderAway }
}

const HEARTBEAT_MS = 10_000

/** The host is silent while it finishes a large file. */
async function whileTicking<Result>(work: Promise<Result>, onTick: (() => void) | undefined) {
  const timer = setInterval(() => {
    try {
      onTick?.()
    } catch {
      // Whoever watches is of no concern to the file.
    }
  }, HEARTBEAT_MS)
  try {
    return await work
  } finally {
    clearInterval(timer)
  }
}

type HostTarget = {
  target: 'downloads' | 'vault' | 'safe'
  outputName: string
  /** For the one copy that will be left: the finished file is read once more. */
  isReadWhole?: boolean
}

/** The host writes the file by itself. Null where no host does. */
export async function streamBackupViaHost(
  tier: BackupTier,
  { isReadWhole = false, ...place }: HostTarget,
  progress: BackupProgressHooks = {},
) {
  const bridge = getBackupBridge()
  if (!bridge) return null
  const { sessionId } = await ask(bridge.start(place))
  try {
    progress.onSession?.(sessionId)
  } catch {
    // As above.
  }
  progress.onTick?.()
  try {
    const { sink, isFolderAway } = hostSink(bridge, sessionId)
    const gaps = await writeFullBackupArchive(sink, tier, progress)
    if (tierIncludesPhotos(tier) && isFolderAway()) {
      throw new Error(
        'Fotos im Arbeitsordner nicht erreichbar — vollständiges Backup nicht möglich',
      )
    }
    const keepOlder = gaps.missingPhotos > 0 || gaps.unreadableRows > 0
    const finishing = ask(bridge.finish({ sessionId, keepOlder, isReadWhole }))
    // Its ticks prove nothing, so the time is limited here.
    const watched = withWriteTimeout(finishing, BACKUP_CEILING_FULL_MS, 'finish')
    return { ...(await whileTicking(watched, progress.onTick)), ...gaps }
  } catch (failure) {
    await bridge.cancel({ sessionId }).catch(() => {})
    throw failure
  }
}
