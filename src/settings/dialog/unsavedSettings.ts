import { credentialStore } from '../../host/secrets/credentials'
import { migrateSettingsPricingUnit, raiseSmallRate } from '../../records/pricingUnit'
import type { AppSettings, SettingsSecrets } from '../../records/types/settings'
import { isTextSafe } from '../../storage/storedTexts'
import {
  editSettings,
  readStoredSettings,
  SETTINGS_STORAGE_KEY,
  storeAllSettings,
  useSettings,
} from '../../storage/stores/settings'
import { changedFields } from '../../utils/changedFields'
import { logNewNumbers } from '../documents/logNewNumbers'

const SECRETS = {
  smtpPass: 'smtp_pass',
  imapPass: 'imap_pass',
  docScanApiKey: 'doc_scan_key',
} satisfies Record<keyof SettingsSecrets, string>

const SECRET_FIELDS = Object.keys(SECRETS) as (keyof SettingsSecrets)[]

export const isSecret = (field: keyof AppSettings) => Object.hasOwn(SECRETS, field)

const readStoredSecrets = (): SettingsSecrets =>
  Object.fromEntries(SECRET_FIELDS.map((field) => [field, credentialStore.get(SECRETS[field])]))

/** As the next start will find them. */
export const readSavedSettings = (): AppSettings => ({
  ...readStoredSettings(),
  ...readStoredSecrets(),
})

/** A secret that is missing and one that is empty are the same. */
function withAllSecrets(settings: AppSettings) {
  const shown = { ...settings }
  for (const field of SECRET_FIELDS) shown[field] ??= ''
  return shown
}

/** As they count now. */
export const readShownSettings = () => withAllSecrets(useSettings.getState())

/** What counts now but won't after a restart, by field. */
export const findUnsavedFields = (now: AppSettings) =>
  Object.keys(
    changedFields<AppSettings>(readSavedSettings(), withAllSecrets(now)),
  ) as (keyof AppSettings)[]

/** False when anything of it would be gone after a restart. */
export async function saveSettings(): Promise<boolean> {
  // As every job takes them.
  editSettings((now) => migrateSettingsPricingUnit(now, raiseSmallRate))
  const settings = useSettings.getState()
  const changed = SECRET_FIELDS.filter(
    (field) => (settings[field] ?? '') !== credentialStore.get(SECRETS[field]),
  )
  const answers = await Promise.all(
    changed.map((field) => credentialStore.set(SECRETS[field], settings[field] ?? '')),
  )
  const before = readStoredSettings()
  const isStored = storeAllSettings() && (await isTextSafe(SETTINGS_STORAGE_KEY))
  if (isStored) logNewNumbers(before, settings)
  return isStored && answers.every(Boolean)
}
