import { asList, isFiniteNumber, isRecord, readNumber } from '../../engine/values'
import { hasHostFileSystem } from '../../host/detect'
import {
  mirrorCertImage,
  mirrorLogo,
  readVaultCertImage,
  readVaultLogo,
} from '../../host/sharedFiles/brandingFiles'
import { pickSettingsForVault } from '../../host/sharedFiles/pickSettingsForVault'
import { isPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { readIndexFile } from '../../host/sharedFiles/readIndexFile'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import {
  vaultCertImagePath,
  vaultIndexPath,
  vaultLogoPath,
} from '../../host/workFolder/workFolderLayout'
import { sanitizeImportedSettings } from '../../records/sanitizing/sanitizeSettings'
import type { AppSettings } from '../../records/types/settings'
import { SYNCED_SETTINGS_KEYS } from '../../records/types/syncedSettings'
import { getOwnTextsLanguage, resolveDocumentLanguage } from '../../storage/documentLanguage'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { readLocalStorage } from '../../storage/safeLocalStorage'
import {
  readStoredSettings,
  SETTINGS_STORAGE_KEY,
  storeSettings,
} from '../../storage/stores/settings'
import { canonicalJson } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { shortSha256Hex } from '../../utils/sha256'
import { wait } from '../../utils/wait'
import { withinTime } from '../../utils/withinTime'
import { changeSharedFile, LONGEST_CHANGE_MS } from './changeSharedFile'
import type { PeerSettingsLedger } from './peerSettings'
import { readPeerSettingsLedger } from './peerSettingsLedger'

/** The settings of the business, as its primary device publishes them. */
const SETTINGS = 'settings'

type SettingsFile = Partial<AppSettings> & {
  settingsUpdatedAt: number
  /** Once published and empty by now, so that nobody goes on printing a closed account. */
  clearedKeys?: string[]
  /** Of the lists that every device may change. Earlier releases don't tell. */
  listsChangedAt?: PeerSettingsLedger
}

const acceptSettings = (content: unknown) =>
  isRecord(content) && isFiniteNumber(content.settingsUpdatedAt)
    ? (content as SettingsFile)
    : undefined

/** Nothing of a broken file is missed, and a copy might keep the scan key that older ones held. */
const acceptReplaced = (content: unknown): Partial<SettingsFile> => acceptSettings(content) ?? {}

const readSettingsFile = async () => acceptSettings(await readIndexFile(SETTINGS))

/** What a folder has taken last: whatever differs is still to be published, also after a restart. */
type Confirmed = { folder: string | null; digest: string; keys: string[] }

const CONFIRMED_KEY = 'xqb_pdr_confirmed_settings'

async function readConfirmed(folder: string | null) {
  const confirmed = (await getAppStorage(CONFIRMED_KEY)) as Confirmed | null
  return confirmed?.folder === folder ? confirmed : undefined
}

const confirm = (confirmed: Confirmed) => setAppStorage(CONFIRMED_KEY, confirmed)

async function isUpToDate({ settingsUpdatedAt = 0 }: AppSettings) {
  const file = await readSettingsFile()
  return file !== undefined && file.settingsUpdatedAt >= settingsUpdatedAt
}

const digestOf = (settings: AppSettings) =>
  shortSha256Hex(canonicalJson(pickSettingsForVault(settings)))

async function publish(force: boolean) {
  if (!force && !(await isPrimaryDevice())) return false
  // An emptied storage reads as a new installation, which would clear the settings of all devices.
  if (readLocalStorage(SETTINGS_STORAGE_KEY) === null) return false
  // Somebody may be typing in those in memory.
  const settings = readStoredSettings()
  const published = pickSettingsForVault(settings)
  const folder = await getStoredDirectoryPath()
  const confirmed = await readConfirmed(folder)
  const digest = digestOf(settings)
  if (!force && confirmed?.digest === digest && (await isUpToDate(settings))) return true
  // Should it fail now, the next run goes on with it.
  if (force) await confirm({ folder, digest: '', keys: confirmed?.keys ?? [] })

  const { logo, invoiceCertImage, ...fields } = published
  // Whoever finds the new settings reads the images at once.
  const images = await Promise.all([mirrorLogo(logo), mirrorCertImage(invoiceCertImage)])
  if (images.includes(false)) return false
  let settingsUpdatedAt = 0
  const outcome = await changeSharedFile(
    { name: SETTINGS, operation: 'mirrorSettings', accept: acceptReplaced },
    (file) => {
      // What another device has published is not cleared because this one never had it.
      const before = confirmed?.keys ?? (force ? [] : Object.keys(file ?? {}))
      const known = [...before, ...asList(file?.clearedKeys)]
      const clearedKeys = SYNCED_SETTINGS_KEYS.filter(
        (key) => known.includes(key) && !(key in published),
      )
      // Others take over only what is newer, also when the clock of this device is slow.
      settingsUpdatedAt = Math.max(
        Date.now(),
        (file?.settingsUpdatedAt ?? 0) + 1,
        ...Object.values(readPeerSettingsLedger()),
      )
      const listsChangedAt = readPeerSettingsLedger()
      return { ...fields, clearedKeys, settingsUpdatedAt, listsChangedAt, schemaVersion: 1 }
    },
  )
  if (outcome !== 'written') return false
  storeSettings((now) => ({ ...now, settingsUpdatedAt }))
  await confirm({ folder, digest, keys: Object.keys(published) })
  return true
}

/**
 * Publishes the stored settings when the folder lacks something of them. Only the primary device does
 * so; `force` is for the one that becomes it. False when they are not there.
 */
export async function mirrorSettings({ force = false } = {}) {
  if (!hasHostFileSystem()) return false
  try {
    return await withinTime(publish(force), LONGEST_CHANGE_MS, false)
  } catch (failure) {
    console.warn('[vault mirrorSettings] failed:', failure)
    return false
  }
}

/** Whoever can write there must not set what each device has for itself. Older releases shared the key. */
const SHARED_FIELDS: readonly string[] = [
  ...SYNCED_SETTINGS_KEYS,
  'docScanApiKey',
  'settingsUpdatedAt',
]

/** Older releases wrote some numbers as they were typed ("4.50"), and null or nothing for an emptied one. */
const tell = (value: unknown) =>
  JSON.stringify(value, (_, part: unknown) =>
    part === '' ? undefined : (readNumber(part)?.toString() ?? part ?? undefined),
  )

/**
 * One of a wrong kind would stop the others, and its default would replace what they have: they keep
 * their own.
 */
function withoutDamaged(settings: Partial<AppSettings>): Partial<AppSettings> {
  const { hourlyRate, vatRate, vdRate } = settings
  // As text, a default would replace them.
  const rates = patchFields(structuredClone(settings), {
    hourlyRate: readNumber(hourlyRate) ?? hourlyRate,
    vatRate: readNumber(vatRate) ?? vatRate,
    vdRate: readNumber(vdRate) ?? vdRate,
  })
  const sound: { [name: string]: unknown } = sanitizeImportedSettings(rates)
  const isSound = ([name, value]: [string, unknown]) =>
    name in sound && tell(value) === tell(sound[name])
  const kept = Object.entries(settings).filter(isSound)
  return Object.fromEntries(kept.map(([name]) => [name, sound[name]]))
}

/** Those of the business, to be laid over one's own: what was cleared is there as `undefined`. */
export async function readVaultSettings(): Promise<Partial<AppSettings> | null> {
  const file = hasHostFileSystem() ? await readSettingsFile() : undefined
  if (!file) return null
  const { clearedKeys, ...fields } = file
  const settings = withoutDamaged(
    Object.fromEntries(Object.entries(fields).filter(([name]) => SHARED_FIELDS.includes(name))),
  )
  // The one follows from the other, so that a damaged one leaves both as they are here.
  const isLanguageSound = (['language', 'documentLanguage'] as const).every(
    (name) => name in settings === name in fields,
  )
  const names = asList(clearedKeys)
  const cleared = SYNCED_SETTINGS_KEYS.filter((key) => names.includes(key))
  const [logo, invoiceCertImage] = await Promise.all([
    settings.logo || readVaultLogo(),
    settings.invoiceCertImage || readVaultCertImage(),
  ])
  return {
    ...Object.fromEntries(cleared.map((key) => [key, undefined])),
    ...settings,
    // "As on screen" would mean another language on a device whose screens have another one.
    ...(isLanguageSound
      ? {
          documentLanguage: resolveDocumentLanguage(settings) ?? 'de',
          ownTextsLanguage: getOwnTextsLanguage(settings),
        }
      : pickFields(readStoredSettings(), ['language', 'documentLanguage', 'ownTextsLanguage'])),
    ...(logo ? { logo } : {}),
    ...(invoiceCertImage ? { invoiceCertImage } : {}),
  }
}

/** When the lists that the primary device has published were changed; nothing where it doesn't tell. */
export const readListTimes = async () => (await readSettingsFile())?.listsChangedAt

/**
 * What this device has published and doesn't know any more: somebody has put the whole computer back to an
 * earlier state, and changed no setting since.
 */
export async function readForgottenSettings(settings: AppSettings) {
  const confirmed = await readConfirmed(await getStoredDirectoryPath())
  if (confirmed?.digest !== digestOf(settings)) return null
  return (await isUpToDate({ settingsUpdatedAt: (settings.settingsUpdatedAt ?? 0) + 1 }))
    ? readVaultSettings()
    : null
}

/** Half a file, as a folder shows it while it is synchronised, is whole by then. */
const READ_AGAIN_MS = 2000

/** Null where there surely are none. Throws while the folder is away. */
export async function readSettingsToReplace(): Promise<Partial<AppSettings> | null | 'broken'> {
  const paths = [vaultIndexPath(SETTINGS), vaultLogoPath, vaultCertImagePath]
  const files = await Promise.all(paths.map((path) => readVaultFileWithEtagResult(path)))
  if (files.some(({ kind }) => kind === 'error')) throw new Error('The shared settings are away')
  const settings = await readVaultSettings()
  if (settings || files[0]?.kind === 'absent') return settings
  await wait(READ_AGAIN_MS)
  return (await readVaultSettings()) ?? 'broken'
}
