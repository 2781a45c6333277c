import { join } from 'node:path'
import { findChromium } from '../scripts/chromium.mjs'
import { startDesktop } from '../server/desktop/startDesktop'
import { answerLanguage } from './test'

/** The desktop host with its profile and its work folder in a folder of the test. */
export async function openDesktop(folder: string, files: string[] = []) {
  const desktop = await startDesktop({
    executablePath: findChromium() ?? '',
    mainFile: 'dist/server/main.js',
    pageFolder: 'dist/page',
    profileFolder: join(folder, 'profiles', 'default'),
    appVersion: '1.2.3',
    headless: true,
    workFolder: join(folder, 'Arbeitsordner'),
    files,
  })
  if (!desktop) throw new Error('Another host has taken the files')
  const { page, close, ended } = desktop
  await answerLanguage(page)
  return { page, close: () => close().then(() => ended) }
}
