import { asList, isRecord } from '../../engine/values'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import type { AppSettings } from '../../records/types/settings'
import { getOwnTextsLanguage, resolveDocumentLanguage } from '../../storage/documentLanguage'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { canonicalJson } from '../../utils/json'

type Settings = Partial<AppSettings>
type Field = keyof AppSettings

/** What this device knows of the settings of the primary one. */
export type KnownSettings = {
  deviceId: string
  /** As they were taken over last, to tell who has changed a field since. */
  settings: Settings
  isDeclined?: boolean
}

const KEY = 'xqb_pdr_primary_settings_known'

export async function readKnownSettings(deviceId: string) {
  const known = await getAppStorage(KEY)
  return isRecord(known) && known.deviceId === deviceId ? (known as KnownSettings) : undefined
}

/** As they were taken over last, from whatever device that was primary then. */
export async function readSettingsTakenOver(): Promise<Settings | undefined> {
  const known = (await getAppStorage(KEY)) as KnownSettings | null
  return known && !known.isDeclined ? known.settings : undefined
}

/** Whether somebody here has said no to the settings of the device that is primary now. */
export async function arePrimarySettingsDeclined() {
  const primary = await readPrimaryDevice()
  return Boolean(primary && (await readKnownSettings(primary.deviceId))?.isDeclined)
}

export const keepKnownSettings = (known: KnownSettings) => setAppStorage(KEY, known)

export const stampImportedPrimaryDevice = (settings: AppSettings, deviceId: string) =>
  settings.lastImportedPrimaryDeviceId === deviceId
    ? settings
    : { ...settings, lastImportedPrimaryDeviceId: deviceId }

/** As good as none. Null can mean "without limit", and false "switched off". */
const UNSET: readonly unknown[] = ['', 'auto']

const writeSetting = (value: unknown) =>
  canonicalJson({ value: UNSET.includes(value) ? undefined : value })

const isSame = (a: unknown, b: unknown) => writeSetting(a) === writeSetting(b)

/** The own categories go only for other ones. */
const isWithoutCategories = (field: Field, now: AppSettings, next: Settings) =>
  field === 'invoiceCategories' &&
  asList(next.invoiceCategories?.list).length === 0 &&
  asList(now.invoiceCategories?.list).length > 0

/** Each reads the screens in the language that he has chosen; the papers of the business are in one. */
const isOwnLanguage = (field: Field, now: AppSettings, next: Settings) =>
  Boolean(now.language) &&
  (field === 'language' ||
    (field === 'documentLanguage' && resolveDocumentLanguage(now) === next.documentLanguage) ||
    (field === 'ownTextsLanguage' && getOwnTextsLanguage(now) === next.ownTextsLanguage))

/** Where customers pay to. Anybody who can write to the work folder could enter his own account. */
const ACCOUNTS: readonly Field[] = ['iban', 'qrIban', 'accountNumber', 'bsbNumber']

/** Some type it in groups of four. */
const compact = (value: unknown) => String(value ?? '').replace(/\s/g, '')

const isSameNumber = (a: unknown, b: unknown) => compact(a) === compact(b)

/**
 * Which fields are to be taken over, and about which the user decides: those that were changed here too
 * since the last time, and another account for his money. What only this device has changed stays.
 */
export function compareSettings(now: AppSettings, next: Settings, known: Settings | undefined) {
  const news = (Object.keys(next) as Field[]).filter(
    (field) =>
      !isSame(now[field], next[field]) &&
      !isOwnLanguage(field, now, next) &&
      !isWithoutCategories(field, now, next) &&
      !(known && field in known && isSame(known[field], next[field])),
  )
  const isChangedHere = (field: Field) =>
    known !== undefined && field in known && !isSame(known[field], now[field])
  const hasAccount = ACCOUNTS.some((field) => now[field])
  const isOtherAccount = (field: Field) =>
    hasAccount && ACCOUNTS.includes(field) && !isSameNumber(now[field], next[field])
  const isClash = (field: Field) => isChangedHere(field) || isOtherAccount(field)
  return {
    taken: news.filter((field) => !isClash(field)),
    clashes: news.filter(isClash),
  }
}
