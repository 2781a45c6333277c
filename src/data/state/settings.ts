import { create } from 'zustand'
import { defaultSettings } from '../defaultSettings'
import type { AppSettings } from '../records/settings'
import { stripCredentialFields } from '../settingsSecrets'
import { storeText } from '../storedTexts'

export const SETTINGS_STORAGE_KEY = 'xqb_pdr_settings'

export const useSettings = create<AppSettings>(defaultSettings)

type Change = (now: AppSettings) => AppSettings

/** In memory only; a field that the change leaves out is gone. */
export function editSettings(change: Change) {
  useSettings.setState(change, true)
}

/** Also written, always without the secrets. False when the storage did not take it. */
export function storeSettings(change: Change) {
  editSettings(change)
  const stored = stripCredentialFields(useSettings.getState())
  return storeText(SETTINGS_STORAGE_KEY, JSON.stringify(stored))
}
