import { isRecord } from '../../engine/values'
import { UNSETTLED_FOLDER_KEY } from '../../host/workFolder/unsettledFolder'
import { DEVICE_ID_KEY, DEVICE_NAME_KEY } from '../../storage/deviceIdentity'
import { keepLocalStorageEmptied } from '../../storage/emptiedStorage'
import { reconcileText } from '../../storage/storedTexts'
import { SETTINGS_STORAGE_KEY } from '../../storage/stores/settings'
import { parseJsonOrNull } from '../../utils/json'

const isSettings = (text: string) => isRecord(parseJsonOrNull(text))

/** Settings and identity are read from the local storage, which may have lost its last minute. */
export async function reconcileStores() {
  try {
    await keepLocalStorageEmptied()
    await reconcileText(SETTINGS_STORAGE_KEY, isSettings)
    await reconcileText(DEVICE_ID_KEY)
    await reconcileText(DEVICE_NAME_KEY)
    await reconcileText(UNSETTLED_FOLDER_KEY)
  } catch (error) {
    console.error('Load error:', error)
  }
}
