import { create } from 'zustand'
import { isRecord } from '../../engine/values'
import { parseJsonOrNull } from '../../utils/json'
import { layChanges } from '../../utils/layChanges'
import { rememberLast } from '../../utils/rememberLast'
import { defaultSettings } from '../defaultSettings'
import type { AppSettings } from '../records/settings'
import { readLocalStorage } from '../safeLocalStorage'
import { stripCredentialFields } from '../settingsSecrets'
import { storeText } from '../storedTexts'

export const SETTINGS_STORAGE_KEY = 'xqb_pdr_settings'

/** As they count now, also what was typed in the settings and not saved. */
export const useSettings = create<AppSettings>(defaultSettings)

type Change = (now: AppSettings) => AppSettings

/** In memory only; a field that the change leaves out is gone. */
export function editSettings(change: Change) {
  useSettings.setState(change, true)
}

function write(settings: AppSettings) {
  return storeText(SETTINGS_STORAGE_KEY, JSON.stringify(stripCredentialFields(settings)))
}

/** With pictures it is a long text, and the settings ask at every key. */
const parseSettings = rememberLast((text: string): AppSettings => {
  const stored = parseJsonOrNull(text)
  return isRecord(stored) ? stored : defaultSettings()
})

/** As the next start will find them. */
export const readStoredSettings = () => parseSettings(readLocalStorage(SETTINGS_STORAGE_KEY) ?? '')

/**
 * Stores just what the change changes, for what else stands in memory may be half typed. Secrets are
 * never written. False when the storage did not take it.
 */
export function storeSettings(change: Change) {
  const before = useSettings.getState()
  editSettings(change)
  return write(layChanges(readStoredSettings(), before, useSettings.getState()))
}

/** Stores everything as it stands in memory, always without the secrets. */
export const storeAllSettings = () => write(useSettings.getState())
