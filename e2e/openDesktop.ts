/*
 * Gives tests a fixture that starts the desktop host on demand and hands back its window. All
 * calls in a test share one work folder below the test's folder, but the profile depends on the
 * device name, so two names act as two computers on the same files. What was opened is remembered
 * and closed once the test body has ended.
 */
import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import { findChromium } from '../scripts/chromium.mjs'
import { startDesktop } from '../server/desktop/startDesktop'
import { test as base, passLanguageQuestion } from './test'

async function openDesktop(folder: string, files: string[], device: string) {
  const workFolder = join(folder, 'Arbeitsordner')
  await mkdir(workFolder, { recursive: true })
  const desktop = await startDesktop({
    executablePath: findChromium() ?? '',
    mainFile: 'dist/server/main.js',
    pageFolder: 'dist/page',
    profileFolder: join(folder, device, 'profiles', 'default'),
    appVersion: '1.2.3',
    headless: true,
    workFolder,
    files,
    addresses: [{ ip: '127.0.0.1', iface: 'wlan0' }],
    userFolders: { documents: join(folder, 'Dokumente'), downloads: join(folder, 'Downloads') },
  })
  if (!desktop) throw new Error('Another host has taken the files')
  const { page, close, ended } = desktop
  // A window without a screen is a narrow one.
  await page.setViewportSize({ width: 1280, height: 900 })
  await passLanguageQuestion(page)
  // Waits for `ended` as well, so the next step doesn't begin while this host is still shutting
  // down.
  return { page, close: () => close().then(() => ended) }
}

type Desktop = Awaited<ReturnType<typeof openDesktop>>

export const test = base.extend<{
  openDesktop: (files?: string[], device?: string) => Promise<Desktop>
}>({
  /** The desktop host with its profile; all devices share the work folder of the test. */
  openDesktop: async ({ folder }, use) => {
    const opened: Desktop[] = []
    await use(async (files = [], device = '') => {
      const desktop = await openDesktop(folder, files, device)
      opened.push(desktop)
      return desktop
    })
    for (const { close } of opened) await close()
  },
})
