import { randomBytes } from 'node:crypto'
import { rm } from 'node:fs/promises'
import type { AddressInfo } from 'node:net'
import { join, resolve } from 'node:path'
import { serve } from '@hono/node-server'
import { Hono } from 'hono'
import type { LanCandidate } from '../../src/host/companion/lanCandidates'
import { findUserFolders, type UserFolders } from '../backup/userFolders'
import { findCompanyName } from '../companies/companies'
import { allowOwnNetwork } from '../network/ownNetwork'
import { mountPage } from '../page'
import { closePdfBrowser } from '../pdf/renderPdf'
import { createPhonePart } from '../phone/phonePart'
import { sentCopiesDone, setSentCopyListener } from '../routes/sendEmail'
import { createBackupPart } from './backupPart'
import { BRIDGE_EVENTS, bridgeOperations, operationNames } from './bridgeOperations'
import { mountBridge } from './bridgeRoutes'
import type { BridgeSetup } from './bridgeScript'
import { closeFolderDialog, pickFolder } from './folderDialog'
import { createHostEvents, type HostEvents } from './hostEvents'
import { openJobFiles } from './openedFiles'
import { openProfile, type Profile } from './openProfile'
import { openWindow } from './openWindow'
import { persist } from './persist'
import { showFolder } from './showFolder'
import { becomeOnlyHost } from './singleHost'
import type { Updater } from './updaterPart'

/** All data of the page belong to this address: it must never change. */
const ORIGIN = 'http://zelvano.localhost'

interface DesktopOptions {
  executablePath: string
  /** What Node.js runs to start this program. */
  mainFile: string
  pageFolder: string
  profileFolder: string
  appVersion: string
  headless?: boolean
  /** Chosen before the start, where nobody can answer a dialog. */
  workFolder?: string
  /** Missing in a build that knows no updates. */
  updater?: Updater | undefined
  /** Job files to open. */
  files?: string[]
  /** Where phones can reach this machine; otherwise the system is asked. */
  addresses?: LanCandidate[]
  /** Where the user keeps his own files; otherwise the system is asked. */
  userFolders?: UserFolders
}

/** The page and everything that it asks of this machine, on a port that the system chooses. */
async function startBackend(
  profile: Profile,
  events: HostEvents,
  options: DesktopOptions,
  startOver: () => void,
  leave: () => void,
) {
  const secret = randomBytes(32).toString('hex')
  const program = { main: options.mainFile, headless: options.headless ?? false }
  const phone = createPhonePart(join(profile.folder, 'companion'), events, options.addresses)
  const backups = createBackupPart({
    profileFolder: profile.folder,
    choice: profile.choice,
    findUserFolders: async () => options.userFolders ?? findUserFolders(),
    pickFolder,
    showFolder,
  })
  const { updater } = options
  const operations = {
    ...bridgeOperations(profile, events, program, phone, backups, startOver),
    ...(updater && { updater: { ...updater.open(events, leave) } }),
  }
  const app = new Hono()
  const allDone = mountBridge(app, ORIGIN, secret, operations)
  mountPage(app, options.pageFolder)
  const server = await new Promise<ReturnType<typeof serve>>((started) => {
    const starting = serve({ fetch: app.fetch, hostname: '127.0.0.1', port: 0 }, () =>
      started(starting),
    )
  })
  const setup: BridgeSetup = {
    origin: ORIGIN,
    secret,
    appVersion: options.appVersion,
    companyName: await findCompanyName(options.profileFolder),
    operations: operationNames(operations),
    events: { ...BRIDGE_EVENTS, ...(updater && { updater: ['onEvent'] }) },
  }
  async function stop() {
    server.close()
    closeFolderDialog()
    phone.leave()
    await Promise.all([backups.leave(), allDone()])
  }
  return { setup, port: (server.address() as AddressInfo).port, stop }
}

/** The browser may hold its files for a moment longer. */
const REMOVAL = { recursive: true, force: true, maxRetries: 10 }

/**
 * The application in a window of its own, on the files of this machine. Ends with the window, and
 * tells whether it is to be opened anew. Null when it is open already; then it opens the files there.
 */
export async function startDesktop(options: DesktopOptions) {
  const { executablePath, profileFolder, headless = false, files = [], workFolder } = options
  const profile = await openProfile(profileFolder, headless)
  const events = createHostEvents()
  let comeToFront: () => unknown = () => {}
  let closeWindow: () => Promise<unknown> = async () => {}
  let startsOver = false
  const onFiles = (opened: string[]) => {
    void openJobFiles(opened, events)
    comeToFront()
  }
  const lock = await persist(() => becomeOnlyHost(profileFolder, files, onFiles))
  if (!lock) return null
  onFiles(files)
  if (workFolder) {
    await profile.choice.pick(resolve(workFolder)).catch((refusal) => {
      lock.close()
      throw refusal
    })
  }
  allowOwnNetwork()
  setSentCopyListener((copy) => events.emit('email.onEvent', { kind: 'imapAppendResult', ...copy }))

  const leave = () => void closeWindow()
  const startOver = () => {
    startsOver = true
    leave()
  }
  const { setup, port, stop } = await startBackend(profile, events, options, startOver, leave)
  const browserFolder = join(profileFolder, 'browser')
  async function end() {
    if (startsOver) {
      await closeWindow()
      await rm(browserFolder, REMOVAL).catch(console.warn)
    }
    // First, so that the next start finds the way free while the last files and mails are on theirs.
    lock?.close()
    await stop()
    await Promise.all([sentCopiesDone(), closePdfBrowser()])
    return startsOver
  }
  try {
    const workFolder = profile.choice.current
    const window = { executablePath, browserFolder, port, headless, setup, workFolder }
    const { page, closed, ...opened } = await openWindow(window)
    // A page that has crashed cannot; its window waits to be reloaded.
    comeToFront = () => page.bringToFront().catch(() => {})
    closeWindow = opened.close
    function close() {
      // The next start must not hand its files to a host that is leaving.
      lock?.close()
      return closeWindow()
    }
    return { page, close, ended: closed.then(end) }
  } catch (error) {
    await end()
    throw error
  }
}
