import { isFiniteNumber, isRecord } from '../../engine/values'
import { hasHostFileSystem } from '../../host/detect'
import { readVaultJson } from '../../host/workFolder/vaultFiles'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import {
  PEER_SETTINGS_FILE_PREFIX,
  peerSettingsPath,
  VAULT_INDEX_DIR,
} from '../../host/workFolder/workFolderLayout'
import type { PeerSettingsFile } from '../../host/workFolder/workFolderMirror'
import type { AppSettings } from '../../records/types/settings'
import { getDeviceId } from '../../storage/deviceIdentity'
import { parseJsonOrNull } from '../../utils/json'

/**
 * Lists that every device may change, not only the primary one. The newest change wins, and the
 * ledger holds when each was last changed here, in milliseconds.
 */
type PeerSettings = Pick<
  AppSettings,
  | 'enabledHailMatrices'
  | 'parkModesEnabled'
  | 'hagelPanelOrder'
  | 'demontageParts'
  | 'fremdleistungenCatalog'
>
export type PeerSettingsKey = keyof PeerSettings

export type PeerSettingsLedger = { [Key in PeerSettingsKey]?: number }

/** How a list becomes the setting. */
const AS_SETTING: { [Key in PeerSettingsKey]: (list: string[]) => PeerSettings[Key] } = {
  enabledHailMatrices: (list) => list,
  parkModesEnabled: (list) => list,
  hagelPanelOrder: (list) => list,
  demontageParts: (list) => ({ list }),
  fremdleistungenCatalog: (list) => ({ list }),
}

export const PEER_SETTINGS_KEYS = Object.keys(AS_SETTING) as PeerSettingsKey[]

export const PEER_SETTINGS_LEDGER_KEY = 'xqb_pdr_peer_settings_ledger'

const DAY_MS = 24 * 60 * 60 * 1000

/** An older change may come from a device that nobody uses any more. */
const PEER_SETTINGS_MAX_AGE_MS = 30 * DAY_MS

const isTime = (value: unknown): value is number => isFiniteNumber(value) && value > 0

/** An empty list counts as none. */
const isFilledList = (value: unknown): value is string[] =>
  Array.isArray(value) && value.length > 0 && value.every((entry) => typeof entry === 'string')

function listOf(settings: AppSettings | undefined, key: PeerSettingsKey) {
  const value = settings?.[key]
  const list = isRecord(value) ? value.list : value
  return isFilledList(list) ? [...list] : undefined
}

const isSame = (a: string[] | undefined, b: string[] | undefined) =>
  JSON.stringify(a) === JSON.stringify(b)

export const diffPeerSettingKeys = (
  before: AppSettings | undefined,
  after: AppSettings | undefined,
) => PEER_SETTINGS_KEYS.filter((key) => !isSame(listOf(before, key), listOf(after, key)))

/** An unreadable one is empty: nothing was ever changed here. */
export function parsePeerSettingsLedger(text: string | null): PeerSettingsLedger {
  const ledger = parseJsonOrNull(text ?? '')
  if (!isRecord(ledger)) return {}
  const known = PEER_SETTINGS_KEYS.filter((key) => isTime(ledger[key]))
  return Object.fromEntries(known.map((key) => [key, ledger[key]]))
}

/** What this device tells the primary one; nothing where it has changed no list. */
export function buildPeerSettingsFile(
  settings: AppSettings,
  deviceId: string,
  deviceName: string,
  ledger: { [key: string]: number },
): PeerSettingsFile | undefined {
  const changed = PEER_SETTINGS_KEYS.flatMap((key) => {
    const [value, updatedAt] = [listOf(settings, key), ledger[key]]
    return value && isTime(updatedAt) ? [[key, { value, updatedAt }] as const] : []
  })
  if (!deviceId || changed.length === 0) return undefined
  return {
    schemaVersion: 1,
    deviceId,
    ...(deviceName && { deviceName }),
    updatedAt: Math.max(...changed.map(([, { updatedAt }]) => updatedAt)),
    keys: Object.fromEntries(changed),
  }
}

const isPeerFile = (content: unknown): content is PeerSettingsFile =>
  isRecord(content) && typeof content.deviceId === 'string' && content.deviceId !== ''

/** Those of the other devices; what cannot be read is left out. Throws where some may be missing. */
export async function readPeerSettingsFiles(myDeviceId = getDeviceId()) {
  if (!hasHostFileSystem()) return []
  const { entries: files, partialFailureCount } = await listVaultDirectoryDelta(VAULT_INDEX_DIR)
  if (partialFailureCount > 0) throw new Error('not listed')
  const prefix = `${VAULT_INDEX_DIR}/${PEER_SETTINGS_FILE_PREFIX}`
  const paths = files
    .filter(({ isFile, relativePath }) => isFile && relativePath.startsWith(prefix))
    .map(({ relativePath }) => relativePath)
    .filter((path) => path.endsWith('.json') && path !== peerSettingsPath(myDeviceId))
  return (await Promise.all(paths.map(readVaultJson))).filter(isPeerFile)
}

export type PeerSettingUpdate = {
  key: PeerSettingsKey
  value: string[]
  updatedAt: number
  fromDeviceId: string
  fromDeviceName?: string
}

type Selection = {
  peerFiles: readonly PeerSettingsFile[]
  myDeviceId: string
  currentSettings: AppSettings
  ledger: PeerSettingsLedger
  nowMs?: number
  maxAgeMs?: number
}

function listUpdates({ deviceId, deviceName, keys }: PeerSettingsFile): PeerSettingUpdate[] {
  const entries: { [key: string]: unknown } = isRecord(keys) ? keys : {}
  return PEER_SETTINGS_KEYS.flatMap((key) => {
    const entry = entries[key]
    if (!isRecord(entry) || !isFilledList(entry.value) || !isTime(entry.updatedAt)) return []
    const { value, updatedAt } = entry
    const fromDevice = { fromDeviceId: deviceId, ...(deviceName && { fromDeviceName: deviceName }) }
    return [{ key, value: [...value], updatedAt, ...fromDevice }]
  })
}

/** Of each list the newest change that this device doesn't know. */
export function selectPeerSettingsToAdopt({
  peerFiles,
  myDeviceId,
  currentSettings,
  ledger,
  nowMs = Date.now(),
  maxAgeMs = PEER_SETTINGS_MAX_AGE_MS,
}: Selection): PeerSettingUpdate[] {
  function isNews({ key, updatedAt, fromDeviceId }: PeerSettingUpdate) {
    const ageMs = nowMs - updatedAt
    if (ageMs > maxAgeMs) {
      const days = Math.round(ageMs / DAY_MS)
      console.warn(`[vault:peerSettings] ignoring stale ${key} from ${fromDeviceId} (${days}d old)`)
      return false
    }
    return updatedAt > (ledger[key] ?? 0)
  }
  const newest = new Map<PeerSettingsKey, PeerSettingUpdate>()
  const others = peerFiles.filter(({ deviceId }) => deviceId !== myDeviceId)
  for (const update of others.flatMap(listUpdates).filter(isNews)) {
    const known = newest.get(update.key)
    if (!known || update.updatedAt > known.updatedAt) newest.set(update.key, update)
  }
  // Only now, or an older change would replace the newest one that stands here already.
  return [...newest.values()].filter(
    ({ key, value }) => !isSame(value, listOf(currentSettings, key)),
  )
}

/** The settings with what was adopted. */
export const layPeerSettings = (
  settings: AppSettings,
  updates: readonly PeerSettingUpdate[],
): AppSettings => ({
  ...settings,
  ...Object.fromEntries(updates.map(({ key, value }) => [key, AS_SETTING[key](value)])),
})
