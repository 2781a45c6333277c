import { type CDPSession, chromium } from 'playwright-core'
import { LEAVE_SIGNALS } from '../leaveSignals'
import { type BridgeSetup, installBridge } from './bridgeScript'
import { keepNoSecrets } from './keepNoSecrets'
import { persist } from './persist'
import { servePhotos } from './photoScheme'

interface WindowOptions {
  executablePath: string
  /** Belongs to the browser alone: it keeps the database of the page there. */
  browserFolder: string
  port: number
  headless: boolean
  setup: BridgeSetup
  workFolder: () => string | null
}

const GRANTED = ['camera', 'clipboard-read', 'clipboard-write', 'persistent-storage']

async function grantPermissions(session: CDPSession, origin: string) {
  for (const name of GRANTED) {
    const permission = { name }
    await session
      .send('Browser.setPermission', { permission, setting: 'granted', origin })
      .catch((error: unknown) => console.warn(`Permission ${name}:`, error))
  }
}

/**
 * The window of the application. Its address never changes, whatever the port: all data of the
 * page belong to the address.
 */
export async function openWindow(options: WindowOptions) {
  const { port, headless, setup } = options
  const { hostname } = new URL(setup.origin)
  // An empty page: the bridge has to be in place before the first load of the application.
  const start = `${setup.origin}/host/start`
  const launch = async () => {
    await keepNoSecrets(options.browserFolder).catch(console.warn)
    return chromium.launchPersistentContext(options.browserFolder, {
      executablePath: options.executablePath,
      headless,
      chromiumSandbox: process.getuid?.() !== 0,
      args: [
        `--app=${start}`,
        `--host-resolver-rules=MAP ${hostname}:80 127.0.0.1:${port}`,
        // No bar above the page that warns of the line before.
        '--test-type',
      ],
      ignoreDefaultArgs: ['--enable-automation'],
      ...LEAVE_SIGNALS,
      viewport: null,
      // Otherwise the library puts settings of its own in place of the user's.
      colorScheme: null,
      reducedMotion: null,
      forcedColors: null,
      contrast: null,
    })
  }
  const context = await persist(launch)
  const closed = new Promise((resolve) => context.on('close', resolve))
  // A browser that has died can't be closed any more. That must not end the host, which may still write.
  const close = () => context.close().catch(() => {})
  const page = context.pages()[0] ?? (await context.newPage())
  const session = await context.newCDPSession(page)
  await servePhotos(session, options.workFolder)
  await grantPermissions(session, setup.origin)
  // As in any browser window; else the library takes downloads away, or they replace one another.
  await session.send('Browser.setDownloadBehavior', { behavior: 'default' })
  // Without a listener every question of the page is answered with no before anybody sees it.
  context.on('dialog', () => {})
  // Further windows, such as an opened document, have no life of their own.
  page.on('close', () => void close())
  await page.addInitScript(installBridge, setup)
  try {
    await page.goto(`${setup.origin}/`)
    // Else Back would lead to the empty page, and nothing from there.
    await session.send('Page.resetNavigationHistory')
  } catch (error) {
    // The user may have closed it already.
    if (!page.isClosed()) {
      await close()
      throw error
    }
  }
  return { page, close, closed }
}
