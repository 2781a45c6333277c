import { isAndroid } from '../../host/detect'
import {
  folderBeforeChoice,
  markFolderSettled,
  markFolderUnsettled,
  whenFolderRests,
} from '../../host/workFolder/unsettledFolder'
import { setUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { propfindChildren, webDavBasePath } from '../../host/workFolder/webDav/webDavListing'
import { type WebDavServer, ZelvanoWebDav } from '../../host/workFolder/webDav/webDavPlugin'
import { currentTexts } from '../../storage/stores/currentTexts'
import { decideOnFolder } from '../choosing/decideOnFolder'
import { whileChoosing } from '../choosing/restoreFolder'
import { beginUsing, takeUpFolder } from '../choosing/takeUpFolder'
import { removeOwnPresenceBeacon } from '../presence/ownBeacon'
import { startWorkFolder } from '../startWorkFolder'
import { joinWebDavUrl } from './joinWebDavUrl'
import { readWebDavServer } from './useWebDavServer'

type Answer = { success: boolean; code?: string; status?: number; error?: string }

function orThrow({ success, code, status, error }: Answer, otherwise: string) {
  if (success) return
  const login = status === 401 && currentTexts().webdavWrongLogin
  const reasons = [login, code, status && `HTTP ${status}`, error].filter(Boolean)
  throw new Error(reasons.join(' · ') || otherwise)
}

async function configure(server: WebDavServer) {
  const { success, code, error } = await ZelvanoWebDav.setServerConfig(server)
  orThrow(
    { success, ...(code && { code }), ...(error && { error }) },
    currentTexts().cloudSyncSaveFailure,
  )
}

/** What the phone knew before somebody looked for another folder. */
export type FormerServer = { baseUrl: string; isInUse: boolean }

/**
 * Lets the phone look around on a server. Its folders are no work folder yet: one that was in use
 * rests meanwhile, and what is saved waits on the phone.
 */
export async function connectServer(server: WebDavServer): Promise<FormerServer> {
  if (!isAndroid()) throw new Error('WebDAV-Setup ist nur auf Android verfügbar.')
  orThrow(await ZelvanoWebDav.testConnection(server), currentTexts().cloudSyncTestFailure)
  const { baseUrl, isInUse, lacksFolder } = await readWebDavServer()
  const former = { isInUse, baseUrl: (lacksFolder && folderBeforeChoice()) || baseUrl }
  if (isInUse && !lacksFolder) await removeOwnPresenceBeacon()
  if (isInUse && !markFolderUnsettled(former.baseUrl)) throw new Error(currentTexts().errorSaving)
  await whenFolderRests()
  await configure(server)
  return former
}

/** The folders below a folder of the server, by name. Throws why it can't be read. */
export async function listServerFolders(path: string) {
  const children = await propfindChildren(path, await webDavBasePath())
  if (!children) throw new Error('HTTP 404')
  return children
    .filter(({ isDir }) => isDir)
    .map(({ relativePath }) => ({
      path: relativePath,
      name: relativePath.slice(relativePath.lastIndexOf('/') + 1),
    }))
    .filter(({ name }) => /^[^_.]/.test(name))
    .sort((a, b) => a.name.localeCompare(b.name))
}

/** Nothing is written there before the user has seen what it holds and agreed. */
export async function showServerFolder(server: WebDavServer, path: string) {
  const baseUrl = joinWebDavUrl(server.baseUrl, path)
  if (!markFolderUnsettled(null)) throw new Error(currentTexts().errorSaving)
  await configure({ ...server, baseUrl })
  setUseCloudSync(true)
  return baseUrl
}

/** Back to looking around. */
export const returnToServer = (server: WebDavServer) => configure(server)

/** False when the user wants another folder. */
export async function takeServerFolder(baseUrl: string, { isWanted = false } = {}) {
  const plan = await whileChoosing(async () => {
    const choice = { path: baseUrl, before: folderBeforeChoice(), isWanted }
    const wanted = await decideOnFolder(choice)
    return wanted && takeUpFolder(choice, wanted)
  })
  await readWebDavServer()
  if (plan) void beginUsing(plan)
  return plan !== undefined
}

/**
 * Nobody agreed to a folder: all is as it was. Only the folder of another server can't be taken up
 * again without its password; until somebody enters it, everything waits on the phone.
 */
export async function leaveServer(server: WebDavServer, former: FormerServer) {
  const before = { ...server, baseUrl: former.baseUrl }
  const isOpen = former.baseUrl !== '' && (await ZelvanoWebDav.testConnection(before)).success
  if (isOpen) await configure(before)
  else if (!former.isInUse) await ZelvanoWebDav.clearServerConfig()
  if (!former.isInUse) setUseCloudSync(false)
  if (isOpen || !former.isInUse) markFolderSettled()
  await readWebDavServer()
}

/** Puts the work folder of this phone onto the server that it knows, or back into its own storage. */
export async function switchToServer(isWanted: boolean) {
  const { baseUrl } = await readWebDavServer()
  if (isWanted && !markFolderUnsettled(null)) throw new Error(currentTexts().errorSaving)
  setUseCloudSync(isWanted)
  if (isWanted && (await takeServerFolder(baseUrl))) return
  setUseCloudSync(false)
  markFolderSettled()
  await readWebDavServer()
  await startWorkFolder()
}

/** Throws why the phone keeps it. */
export async function forgetServer() {
  orThrow(await ZelvanoWebDav.clearServerConfig(), '')
  await switchToServer(false)
}
