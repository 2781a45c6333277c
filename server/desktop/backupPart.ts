import { randomUUID } from 'node:crypto'
import { stat } from 'node:fs/promises'
import { dirname } from 'node:path'
import type { HostBridge } from '../../src/host/hostBridge'
import { Refusal, replyWith } from '../../src/host/refusal'
import { VAULT_BACKUPS_DIR } from '../../src/host/workFolder/workFolderLayout'
import { host as german } from '../../src/locales/de/host'
import { errorText } from '../../src/utils/errorText'
import { withKeyedLock } from '../../src/utils/keyedLock'
import {
  type BackupFile,
  type BackupTarget,
  refuseEntry,
  refuseName,
  startBackupFile,
} from '../backup/backupFile'
import { copyIntoZip, readAhead } from '../backup/readAhead'
import { createSafeFolder, type Place } from '../backup/safeFolder'
import type { UserFolders } from '../backup/userFolders'
import type { OpenEntry } from '../backup/zipWriter'
import { resolveInside } from '../folder/resolveInside'
import type { WorkFolderChoice } from './workFolderChoice'

type Backup = Required<Required<HostBridge>['backup']>
type Request<Name extends keyof Backup> = Parameters<Backup[Name]>[0]

/** The page counts as waiting in vain when it hears nothing for much longer. */
const PATIENCE_MS = 5000

interface Session {
  target: BackupTarget
  place: Place
  file: BackupFile
  /** Comes in pieces. */
  open?: OpenEntry
}

interface Surroundings {
  profileFolder: string
  choice: WorkFolderChoice
  findUserFolders: () => Promise<UserFolders>
  /** Answers the empty text when the user cancels. */
  pickFolder: (title: string) => Promise<string>
  showFolder: (path: string) => Promise<void>
}

const isFolder = (path: string) =>
  stat(path).then(
    (entry) => entry.isDirectory(),
    () => false,
  )

/** The part `backup` of the bridge: archives that this machine writes, piece by piece. */
export function createBackupPart(surroundings: Surroundings) {
  const { profileFolder, choice, findUserFolders, pickFolder, showFolder } = surroundings
  const sessions = new Map<string, Session>()
  const safeFolder = createSafeFolder(
    profileFolder,
    choice.current,
    async () => (await findUserFolders()).documents,
  )

  async function placesFor(target: BackupTarget): Promise<Place[]> {
    if (target === 'safe') return safeFolder.places()
    const folder =
      target === 'vault'
        ? await resolveInside(await choice.reachable(), VAULT_BACKUPS_DIR)
        : (await findUserFolders()).downloads
    return [{ folder, fallbackTier: 'none', isMade: true }]
  }

  async function start({ target, outputName }: Request<'start'>) {
    refuseName(outputName)
    const sessionId = randomUUID()
    let failure: unknown
    for (const place of await placesFor(target)) {
      try {
        const file = await startBackupFile(place.folder, outputName, sessionId, place.isMade)
        sessions.set(sessionId, { target, place, file })
        return { sessionId }
      } catch (error) {
        failure ??= error
      }
    }
    throw failure
  }

  /** One after the other: a page that gives up doesn't wait for the answer that it gave up on. */
  const inSession = <Body extends object>(
    sessionId: string,
    work: (session: Session) => Promise<Body>,
  ) =>
    replyWith(
      () =>
        withKeyedLock(sessionId, () => {
          const session = sessions.get(sessionId)
          if (!session) throw new Refusal(404, 'Diese Sicherung läuft nicht mehr')
          return work(session)
        }),
      german.hostBackupFailed,
    )

  function begin({ file, open }: Session, archivePath: string) {
    refuseEntry(archivePath)
    if (open) throw new Refusal(400, 'Der letzte Eintrag ist nicht zu Ende')
    if (file.zip.has(archivePath)) throw new Refusal(400, 'Diesen Eintrag gibt es schon')
    return file.zip.begin(archivePath)
  }

  async function addFile(session: Session, request: Request<'addFile'>) {
    const { archivePath, content, encoding, append, final } = request
    const entry = session.open?.path === archivePath ? session.open : begin(session, archivePath)
    const isLast = final || !append
    session.open = isLast ? undefined : entry
    await entry.append(Buffer.from(content, encoding === 'text' ? 'utf8' : 'base64'), isLast)
    if (isLast) await entry.end()
    return {}
  }

  async function addFromWorkFolder(
    session: Session,
    photos: Request<'addPhotosFromVault'>['photos'],
  ) {
    const root = await choice.reachable().catch(() => null)
    const started = Date.now()
    const missing: boolean[] = []
    const paths = photos.map(({ vaultRelativePath }) => vaultRelativePath)
    for await (const source of readAhead(root, paths)) {
      const entry = begin(session, photos[missing.length]?.archivePath ?? '')
      missing.push(!source || !(await copyIntoZip(source, entry)))
      if (Date.now() - started > PATIENCE_MS) break
    }
    return { missing }
  }

  async function finish({ target, place, file }: Session, request: Request<'finish'>) {
    const { sessionId, keepOlder: isPartial = false, isReadWhole = false } = request
    const isSafe = target === 'safe'
    const { filePath, sizeBytes } = await file.finish(
      target,
      isReadWhole,
      async (path) => isSafe && safeFolder.note(path, isPartial),
    )
    sessions.delete(sessionId)
    const { folder: effectiveDir, fallbackTier } = place
    if (isSafe) {
      await safeFolder.prune(effectiveDir).catch((error: unknown) => {
        console.warn(`Old backups stay: ${errorText(error)}`)
      })
    }
    const usedFallback = fallbackTier !== 'none'
    return { filePath, sizeBytes, usedFallback, fallbackTier, effectiveDir }
  }

  const cancel = (sessionId: string) =>
    inSession(sessionId, async ({ file }) => {
      sessions.delete(sessionId)
      await file.discard()
      return {}
    })

  const operations: Backup = {
    start: (request) => replyWith(() => start(request), german.hostBackupNotBegun),
    addFile: (request) => inSession(request.sessionId, (session) => addFile(session, request)),
    addPhotosFromVault: ({ sessionId, photos }) =>
      inSession(sessionId, (session) => addFromWorkFolder(session, photos)),
    finish: (request) => inSession(request.sessionId, (session) => finish(session, request)),
    cancel: ({ sessionId }) => cancel(sessionId),
    /** A file would be opened in place of its folder. */
    revealFile: ({ filePath }) =>
      replyWith(async () => {
        const folder = (await isFolder(filePath)) ? filePath : dirname(filePath)
        if (!(await isFolder(folder))) throw new Refusal(404, german.hostFolderMissing)
        await showFolder(folder)
        return {}
      }, german.hostFolderShut),
    safeDir: () => replyWith(safeFolder.describe, 'invalid'),
    pickSafeDir: () =>
      replyWith(
        async () => safeFolder.pick(await pickFolder('Ordner für Sicherungen wählen')),
        'invalid',
      ),
    setSafeDir: ({ dir }) => replyWith(() => safeFolder.use(dir), 'invalid'),
    listOwn: () => replyWith(async () => ({ paths: await safeFolder.listOwn() }), 'invalid'),
    removeOwn: () => replyWith(async () => ({ paths: await safeFolder.removeOwn() }), 'invalid'),
  }
  return {
    operations,
    /** The page is gone that would have finished them. */
    leave: () => Promise.all([...sessions.keys()].map(cancel)),
  }
}

export type BackupPart = ReturnType<typeof createBackupPart>
