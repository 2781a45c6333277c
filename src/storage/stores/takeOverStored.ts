import { SETTINGS_STORAGE_KEY, takeOverSettings } from './settings'

/**
 * Every window holds the settings in memory. What counts is what is stored now: the event may tell of
 * a text that this window has changed since.
 */
export function takeOverStored({ key }: Pick<StorageEvent, 'key'>) {
  if (key === SETTINGS_STORAGE_KEY) takeOverSettings()
}
