import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { chmod, mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import { findFreePort } from '../src/host/testing/findFreePort'
import { test as base, passLanguageQuestion } from './test'

/** A browser that the test can join, whichever host has opened it. */
async function makeJoinable(folder: string) {
  const port = await findFreePort()
  const file = join(folder, 'chromium')
  await writeFile(
    file,
    `#!/bin/sh\nexec "${findChromium()}" "$@" --remote-debugging-port=${port}\n`,
  )
  await chmod(file, 0o755)
  async function joinWindow() {
    const browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`)
    const session = await browser.newBrowserCDPSession()
    const [page] = browser.contexts().flatMap((context) => context.pages())
    if (!page) throw new Error('The program has no window')
    page.setDefaultTimeout(60_000)
    await page.setViewportSize({ width: 1280, height: 900 })
    return { page, browser, session }
  }
  return { file, join: joinWindow }
}

type End = () => Promise<unknown>

async function startProgram(folder: string, main: string, ends: End[]) {
  const browserFile = await makeJoinable(folder)
  const workFolder = join(folder, 'Arbeitsordner')
  await mkdir(workFolder, { recursive: true })
  const args = [main, '--headless', '--work-folder', workFolder]
  const env = {
    ...process.env,
    HOME: folder,
    ZELVANO_DATA: join(folder, 'data'),
    ZELVANO_CHROMIUM: browserFile.file,
  }
  const host = spawn(process.execPath, args, { env, stdio: ['ignore', 'pipe', 'inherit'] })
  ends.push(async () => {
    // After an update the window belongs to a host of the new version.
    if (host.exitCode === null) host.kill('SIGKILL')
    else await browserFile.join().then(({ session }) => session.send('Browser.close'))
  })
  await once(host.stdout, 'data')
  const { page, session } = await browserFile.join()
  const { processInfo } = await session.send('SystemInfo.getProcessInfo')
  const browserId = processInfo.find(({ type }) => type === 'browser')?.id ?? Number.NaN
  await passLanguageQuestion(page)
  return {
    page,
    host,
    /** The window of the program as it is now, after another host has opened it. */
    join: browserFile.join,
    /** As when the power fails: neither of them can finish anything. */
    async kill() {
      const isOver = once(host, 'exit')
      host.kill('SIGKILL')
      process.kill(browserId, 'SIGKILL')
      await isOver
    },
  }
}

type Program = Awaited<ReturnType<typeof startProgram>>

export const test = base.extend<{ startProgram: (main?: string) => Promise<Program> }>({
  /** The program itself, as it runs on the machine of a user. */
  startProgram: async ({ folder }, use) => {
    const ends: End[] = []
    await use((main = 'dist/server/main.js') => startProgram(folder, main, ends))
    // Its browser ends with it, and may have done so.
    for (const end of ends) await end().catch(() => undefined)
  },
})
