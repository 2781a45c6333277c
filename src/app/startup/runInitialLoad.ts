import { addAlert } from '../../dialogs/notice'
import { databaseLost, db } from '../../storage/database'
import { setAsideUnreadable } from '../../storage/storedJson'
import { currentTexts } from '../../storage/stores/currentTexts'
import { SETTINGS_STORAGE_KEY, useSettings } from '../../storage/stores/settings'
import { takeOverStored } from '../../storage/stores/takeOverStored'
import { loadStoredLists } from './loadStoredLists'
import { loadStoredSettings } from './loadStoredSettings'

/** False when they could not be read; they are then safe from being written over. */
function loadSettingsSafely() {
  try {
    loadStoredSettings()
    return true
  } catch (error) {
    console.error('Load error:', error)
    setAsideUnreadable(SETTINGS_STORAGE_KEY)
    return false
  }
}

/** Fills the application from what is stored on this device, now and whenever another window stores. */
export async function runInitialLoad() {
  window.addEventListener('storage', takeOverStored)
  const areSettingsReadable = loadSettingsSafely()
  const areListsReadable = await loadStoredLists(useSettings.getState().region ?? 'CH')
  const texts = currentTexts()
  if (!areSettingsReadable || !areListsReadable) addAlert(texts.storedDataUnreadable)
  if (!db.isOpen()) addAlert(texts.databaseUnavailable)
  void databaseLost.then(() => addAlert(currentTexts().databaseLost))
}
