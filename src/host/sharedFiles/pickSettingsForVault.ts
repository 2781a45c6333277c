import { isRecord } from '../../engine/values'
import type { AppSettings } from '../../records/types/settings'
import { SYNCED_SETTINGS_KEYS } from '../../records/types/syncedSettings'

type SyncedKey = (typeof SYNCED_SETTINGS_KEYS)[number]
export type PublishedSettings = { [Key in SyncedKey]?: AppSettings[Key] | null }

/** Published also when empty, so that the other devices go back to the defaults too. */
const ALWAYS_PUBLISHED: readonly SyncedKey[] = [
  'parkBvatSettings',
  'parkSmartSettings',
  'parkDentTableSettings',
]

/** Where null is a choice of its own: to keep the history for good. */
const isChosen = (key: SyncedKey, value: unknown) =>
  key === 'auditRetentionMonths' && value === null

const hasNoMembers = (value: unknown) =>
  isRecord(value) && Object.values(value).every((member) => member === undefined)

const isBlank = (value: unknown) =>
  (value ?? '') === '' ||
  (typeof value === 'string' && value.trim() === '') ||
  (Array.isArray(value) && value.length === 0)

/** What the devices of a business share of its settings, always in the same order. */
export function pickSettingsForVault(
  settings: Partial<AppSettings> | undefined,
): PublishedSettings {
  if (!settings) return {}
  const picked = SYNCED_SETTINGS_KEYS.flatMap((key): [SyncedKey, unknown][] => {
    const value = settings[key]
    if (!ALWAYS_PUBLISHED.includes(key))
      return isBlank(value) && !isChosen(key, value) ? [] : [[key, value]]
    return [[key, hasNoMembers(value) ? null : (value ?? null)]]
  })
  return Object.fromEntries(picked)
}
