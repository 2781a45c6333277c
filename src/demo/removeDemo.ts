import { hasHostFileSystem } from '../host/detect'
import { setStoredDirectoryPath } from '../host/workFolder/baseDirectory'
import { defaultSettings } from '../records/defaultSettings'
import { deleteEverything } from '../settings/storage/reset/deleteEverything'
import { isTextSafe, storeText } from '../storage/storedTexts'
import { readStoredSettings, SETTINGS_STORAGE_KEY } from '../storage/stores/settings'
import { holdsDemo } from '../vault/choosing/demoFolder'
import type { AfterDemo } from '../vault/choosing/leaveDemo'
import { skipGreetings } from './loading/finishDemo'

/**
 * Nothing of the demo is left but the language of the user, who goes on with his own records. They bring
 * his settings.
 */
export async function removeDemo(next: AfterDemo) {
  const { language } = readStoredSettings()
  const erasesFolder = hasHostFileSystem() && (await holdsDemo().catch(() => false))
  await deleteEverything({ erasesFolder, keepsServer: true })
  storeText(SETTINGS_STORAGE_KEY, JSON.stringify({ ...defaultSettings(), language }))
  await isTextSafe(SETTINGS_STORAGE_KEY)
  skipGreetings()
  if (next.kind === 'folder') await setStoredDirectoryPath(next.path)
}
