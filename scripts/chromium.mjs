import { spawnSync } from 'node:child_process'
import { accessSync, constants, existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
  'chrome',
  'msedge',
]

const USUAL_PLACES = [
  '/usr/bin/chromium',
  '/snap/bin/chromium',
  '/opt/google/chrome/chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
]

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** The installed browser: the setting ZELVANO_CHROMIUM, then PATH, then the usual places. */
export function findChromium(env = process.env) {
  if (env.ZELVANO_CHROMIUM) return isProgram(env.ZELVANO_CHROMIUM) ? env.ZELVANO_CHROMIUM : null
  const folders = (env.PATH ?? '').split(delimiter).filter(Boolean)
  const names = process.platform === 'win32' ? NAMES.map((name) => `${name}.exe`) : NAMES
  const onPath = folders.flatMap((folder) => names.map((name) => join(folder, name)))
  return [...onPath, ...USUAL_PLACES].find(isProgram) ?? null
}

/**
 * Draws no window of its own and takes a quarter less work. Only for pages that tests open: a
 * document that it prints can call out.
 */
export const SMALL_CHROMIUM = '/usr/bin/chromium-headless-shell'

const canInstallPackages = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')

/** Installs Debian packages where that is possible without asking anybody. */
export function installDebianPackages(...packages) {
  if (!canInstallPackages()) return false
  console.log(`… install ${packages.join(', ')}`)
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  const apt = (...args) =>
    spawnSync('apt-get', args, { env, stdio: ['ignore', 'ignore', 'inherit'] })
  const install = () =>
    apt('install', '-y', '-qq', '--no-install-recommends', ...packages).status === 0
  return install() || (apt('update', '-qq').status === 0 && install())
}

export function ensureChromium() {
  const found = findChromium()
  if (found || process.env.ZELVANO_CHROMIUM) return found
  // The payment part of a Swiss invoice must be printed in this font or one like it.
  return installDebianPackages('chromium', 'fonts-liberation') ? findChromium() : null
}

export const CHROMIUM_MISSING =
  'Please install Chromium or Google Chrome, or name one in the setting ZELVANO_CHROMIUM.'
