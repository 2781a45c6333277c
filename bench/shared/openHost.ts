/*
 * Starts the desktop host without a visible window for a benchmark. The caller makes the folder
 * first, closes the host afterwards and then removes the folder.
 */
import { mkdtemp } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { CHROMIUM_MISSING, ensureChromium } from '../../scripts/chromium.mjs'
import { startDesktop } from '../../server/desktop/startDesktop'

type Options = Partial<Parameters<typeof startDesktop>[0]>

export function requireChromium() {
  const executablePath = ensureChromium()
  if (!executablePath) throw new Error(CHROMIUM_MISSING)
  return executablePath
}

export const makeFolder = () => mkdtemp(join(tmpdir(), 'zelvano-bench-'))

/** The host with its window, as on a desktop. */
export async function openHost(folder: string, pageFolder: string, options: Options) {
  // The options of the caller come last and win over these, so a profile folder of its own
  // replaces this one.
  const desktop = await startDesktop({
    executablePath: requireChromium(),
    mainFile: '',
    pageFolder,
    profileFolder: join(folder, 'profile'),
    appVersion: '',
    headless: true,
    ...options,
  })
  if (!desktop) throw new Error('Another host has taken its place')
  return desktop
}
