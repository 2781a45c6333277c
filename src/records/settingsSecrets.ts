import type { AppSettings, SettingsSecrets } from './types/settings'

/** For every writer of the settings: passwords and keys stay in the credential store. */
export function stripCredentialFields(
  settings: AppSettings,
): Omit<AppSettings, keyof SettingsSecrets> {
  const { smtpPass: _smtp, imapPass: _imap, docScanApiKey: _scan, ...rest } = settings
  return rest
}
