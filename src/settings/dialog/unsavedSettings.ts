import type { AppSettings, SettingsSecrets } from '../../data/records/settings'
import { readStoredSettings, storeAllSettings, useSettings } from '../../data/state/settings'
import { credentialStore } from '../../host/secrets/credentials'
import { changedFields } from '../../utils/changedFields'

const SECRETS = {
  smtpPass: 'smtp_pass',
  imapPass: 'imap_pass',
  docScanApiKey: 'doc_scan_key',
} satisfies Record<keyof SettingsSecrets, string>

const SECRET_FIELDS = Object.keys(SECRETS) as (keyof SettingsSecrets)[]

export const isSecret = (field: keyof AppSettings) => Object.hasOwn(SECRETS, field)

const readStoredSecrets = (): SettingsSecrets =>
  Object.fromEntries(SECRET_FIELDS.map((field) => [field, credentialStore.get(SECRETS[field])]))

/** What counts now but won't after a restart, by field. */
export function findUnsavedFields(now: AppSettings): (keyof AppSettings)[] {
  const stored = { ...readStoredSettings(), ...readStoredSecrets() }
  // A secret that is missing and one that is empty are the same.
  const shown = { ...now }
  for (const field of SECRET_FIELDS) shown[field] ??= ''
  return Object.keys(changedFields<AppSettings>(stored, shown)) as (keyof AppSettings)[]
}

/** False when anything of it would be gone after a restart. */
export async function saveSettings(): Promise<boolean> {
  const settings = useSettings.getState()
  const changed = SECRET_FIELDS.filter(
    (field) => (settings[field] ?? '') !== credentialStore.get(SECRETS[field]),
  )
  const answers = await Promise.all(
    changed.map((field) => credentialStore.set(SECRETS[field], settings[field] ?? '')),
  )
  return storeAllSettings() && answers.every(Boolean)
}
