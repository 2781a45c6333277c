import { addAlert } from '../../dialogs/notice'
import { getHostBridge } from '../../host/detect'
import {
  getDocScanApiKey,
  getImapPassword,
  getSmtpPassword,
  setDocScanApiKey,
  setImapPassword,
  setSmtpPassword,
} from '../../host/secrets/credentials'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import { sanitizeImportedSettings } from '../../records/sanitizing/sanitizeSettings'
import { stripCredentialFields } from '../../records/settingsSecrets'
import type { AppSettings } from '../../records/types/settings'
import { readStoredJson } from '../../storage/storedJson'
import { currentTexts } from '../../storage/stores/currentTexts'
import {
  editSettings,
  SETTINGS_STORAGE_KEY,
  storeAllSettings,
  storeSettings,
  takeOverSettings,
} from '../../storage/stores/settings'
import { upgradeSettings } from '../../storage/stores/upgradeSettings'
import { canonicalJson } from '../../utils/json'

/**
 * Older versions kept the passwords with the settings. One that the store refuses counts until the
 * application ends, and stands in the settings as not saved.
 */
async function moveSecretsToStore({ smtpPass, imapPass, docScanApiKey }: AppSettings) {
  const areKept = await Promise.all([
    !smtpPass || setSmtpPassword(smtpPass),
    !imapPass || setImapPassword(imapPass),
    !docScanApiKey || setDocScanApiKey(docScanApiKey),
  ])
  if (areKept.includes(false)) addAlert(currentTexts().passwordNotStored)
}

const withSecrets = (settings: AppSettings): AppSettings => ({
  ...settings,
  smtpPass: getSmtpPassword(),
  imapPass: getImapPassword(),
  docScanApiKey: getDocScanApiKey(),
})

const customerWord = (language = 'de') => getLoadedLanguage(language)?.t.kunde || 'Kunde'

/** Its window then tells from the first moment whose it is. */
function takeOverCompanyName() {
  const company = getHostBridge()?.companyName
  if (company) storeSettings((settings) => ({ ...settings, company }))
}

/** A new installation has nothing stored and keeps the defaults. */
export function loadStoredSettings() {
  const stored = readStoredJson(SETTINGS_STORAGE_KEY)
  if (stored === undefined) return takeOverCompanyName()
  takeOverSettings()
  const before = canonicalJson(stored)
  const settings = sanitizeImportedSettings(stored)
  void moveSecretsToStore(settings)
  const upgraded = upgradeSettings(settings, customerWord(settings.language))
  const isUpToDate = canonicalJson(stripCredentialFields(upgraded)) === before
  editSettings(() => withSecrets(upgraded))
  if (!isUpToDate) storeAllSettings()
}
