import { create } from 'zustand'
import { isRecord } from '../../engine/values'
import { defaultSettings } from '../../records/defaultSettings'
import { stripCredentialFields } from '../../records/settingsSecrets'
import type { AppSettings } from '../../records/types/settings'
import { changedFields } from '../../utils/changedFields'
import { parseJsonOrNull } from '../../utils/json'
import { layChanges } from '../../utils/layChanges'
import { rememberLast } from '../../utils/rememberLast'
import { readLocalStorage } from '../safeLocalStorage'
import { storeText } from '../storedTexts'

export const SETTINGS_STORAGE_KEY = 'xqb_pdr_settings'

/** As they count now, also what was typed in the settings and not saved. */
export const useSettings = create<AppSettings>(defaultSettings)

type Change = (now: AppSettings) => AppSettings

/** In memory only; a field that the change leaves out is gone. */
export function editSettings(change: Change) {
  useSettings.setState(change, true)
}

/** With pictures it is a long text, and the settings ask at every key. */
const parseSettings = rememberLast((text: string): AppSettings => {
  const stored = parseJsonOrNull(text)
  return isRecord(stored) ? stored : defaultSettings()
})

/** As the next start will find them. */
export const readStoredSettings = () => parseSettings(readLocalStorage(SETTINGS_STORAGE_KEY) ?? '')

/** What of the stored settings has reached the memory, where the rest was typed and not saved. */
let known = defaultSettings()

/** Lays on the memory what another window has stored. What is no settings takes nothing from it. */
export function takeOverSettings(text = readLocalStorage(SETTINGS_STORAGE_KEY)) {
  const stored = parseJsonOrNull(text ?? '')
  if (!isRecord(stored)) return
  const before = known
  known = stripCredentialFields(stored)
  editSettings((now) => layChanges(now, before, known))
}

/** False while somebody types in them, and a page would show half an IBAN. */
export const areSettingsSaved = () =>
  Object.keys(changedFields(known, stripCredentialFields(useSettings.getState()))).length === 0

/** Two windows may store at once: the change is made again on what the other one has stored. */
function write(change: Change) {
  const changed = (settings: AppSettings) => stripCredentialFields(change(settings))
  const isWritten = storeText(SETTINGS_STORAGE_KEY, JSON.stringify(changed(readStoredSettings())), {
    makeAgain: (newest) => JSON.stringify(changed(parseSettings(newest))),
    takeOver: takeOverSettings,
  })
  if (isWritten) known = changed(known)
  return isWritten
}

/**
 * Stores just what the change changes, for what else stands in memory may be half typed. Secrets are
 * never written. The change may be made several times. False when the storage did not take it.
 */
export function storeSettings(change: Change) {
  editSettings(change)
  return write(change)
}

/** Stores everything that was typed, always without the secrets. */
export function storeAllSettings() {
  const [before, typed] = [known, useSettings.getState()]
  const isWritten = write((stored) => layChanges(stored, before, typed))
  // Nothing changes in memory by it, and whoever follows what is stored must hear of it.
  if (isWritten) editSettings((now) => ({ ...now }))
  return isWritten
}
