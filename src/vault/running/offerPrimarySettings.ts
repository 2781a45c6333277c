import { showConfirm } from '../../dialogs/confirm'
import { askWhichValues } from '../../dialogs/valueQuestion'
import { isAndroid } from '../../host/detect'
import { takeOverMailServer } from '../../host/mail/mailPasswords'
import { getScanProvider } from '../../host/scan/scanAccess'
import { getDocScanApiKey, setDocScanApiKey } from '../../host/secrets/credentials'
import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import { type PrimaryDeviceFile, readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { migrateReportPrefixesToNested } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { getDeviceId } from '../../storage/deviceIdentity'
import { followPrefixes } from '../../storage/numbering/numberSeries'
import { currentTexts } from '../../storage/stores/currentTexts'
import { editSettings, readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { whenAtRest } from '../../ui/whenAtRest'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withFreeLock } from '../../utils/keyedLock'
import { pickFields } from '../../utils/pickFields'
import type { VaultScanResult } from '../scan/scanResult'
import { diffPeerSettingKeys, type PeerSettingsLedger } from '../shared/peerSettings'
import {
  noteOwnChanges,
  notePeerSettings,
  readPeerSettingsLedger,
} from '../shared/peerSettingsLedger'
import { readListTimes, readVaultSettings } from '../shared/sharedSettings'
import { useFolderRead } from './folderRead'
import {
  compareSettings,
  type KnownSettings,
  keepKnownSettings,
  readKnownSettings,
  stampImportedPrimaryDevice,
} from './primarySettings'
import { settingWords } from './settingWords'

type Settings = Partial<AppSettings>
type Field = keyof AppSettings

type Offer = {
  deviceId: string
  name: string
  next: Settings
  updatedAt: number
}

/** Whoever has restored a backup of the primary device has the same settings: there is nothing to ask. */
function isNothingNew(next: Settings) {
  const now = readStoredSettings()
  const { taken, clashes } = compareSettings(now, next, undefined)
  return [...taken, ...clashes].every((field) => (now[field] ?? next[field] ?? null) === null)
}

/** Prices of new jobs follow it from then on. */
async function describeNewRate(next: Settings) {
  const now = readStoredSettings()
  if (next.hourlyRate === undefined || next.hourlyRate === now.hourlyRate) return ''
  const { describeSetting } = await settingWords()
  const t = currentTexts()
  const [own, other] = [now, { ...now, ...next }].map((one) =>
    describeSetting('hourlyRate', one, t),
  )
  return own ? `${own.label}: ${own.value} → ${other?.value}` : ''
}

async function isWanted({ name, next }: Offer) {
  if (isNothingNew(next)) return true
  // Loaded only then, they would let something else open meanwhile.
  await settingWords()
  await whenAtRest()
  const t = currentTexts()
  const message = fillPlaceholders(t.primaryImportPromptMessage, { name })
  return showConfirm({
    title: t.primaryImportPromptTitle,
    message: [message, await describeNewRate(next)].filter(Boolean).join('\n\n'),
    variant: 'warning',
    confirmLabel: t.uebernehmen,
    cancelLabel: t.abbrechen,
  })
}

/** Gives the fields in which the own value stays; nothing when the user puts the question off. */
export async function askAboutClashes(
  clashes: readonly Field[],
  { name, next }: Pick<Offer, 'name' | 'next'>,
) {
  const t = currentTexts()
  const { describeSetting } = await settingWords()
  const now = readStoredSettings()
  const choices = clashes.flatMap((field) => {
    const [own, other] = [now, { ...now, ...next }].map((one) => describeSetting(field, one, t))
    // What no card shows nobody has typed.
    if (!own || (own.value && own.value === other?.value)) return []
    const values = { own: own.value ?? t.vaultConflictLocal, other: other?.value ?? name }
    return [{ field, label: own.label, ...values, who: name }]
  })
  if (choices.length === 0) return []
  await whenAtRest()
  const chosen = await askWhichValues(choices)
  return chosen && choices.flatMap(({ field }, index) => (chosen[index] === 'own' ? field : []))
}

/** A list that was changed here since goes to the primary device, which doesn't know it yet. */
function withoutOlderLists(fields: readonly Field[], times: PeerSettingsLedger | undefined) {
  noteOwnChanges()
  const own: { [field: string]: number } = readPeerSettingsLedger()
  const told: { [field: string]: number } = times ?? own
  return fields.filter((field) => (told[field] ?? 0) >= (own[field] ?? 0))
}

export async function takeOver(
  fields: readonly Field[],
  { deviceId, next, updatedAt }: Omit<Offer, 'name'>,
  isAll: boolean,
) {
  const times = await readListTimes()
  const { reportPrefixes, ...values } = pickFields(next, withoutOlderLists(fields, times))
  const before = readStoredSettings()
  // What is older is offered again.
  const stampOf = ({ settingsUpdatedAt = updatedAt }: AppSettings) =>
    isAll ? updatedAt : Math.min(settingsUpdatedAt, updatedAt - 1)
  storeSettings((now) => {
    const taken = takeOverMailServer(now, {
      ...stampImportedPrimaryDevice(now, deviceId),
      ...values,
      ...(reportPrefixes && {
        reportPrefixes: migrateReportPrefixesToNested(reportPrefixes, next.region ?? now.region),
      }),
      ...(updatedAt > 0 && { settingsUpdatedAt: stampOf(now) }),
    })
    return followPrefixes(taken, now)
  })
  const changed = diffPeerSettingKeys(before, readStoredSettings())
  const changedAt = changed.map((key) => [key, times?.[key] ?? updatedAt])
  if (updatedAt > 0) notePeerSettings(Object.fromEntries(changedAt))
}

/** Older releases shared it in the file. It belongs into the safe of this device. */
async function keepScanKey(shared: Settings) {
  const { docScanApiKey } = shared
  if (!docScanApiKey || getDocScanApiKey()) return
  const docScanKeyProvider = getScanProvider(shared)
  storeSettings((now) => ({ ...now, docScanKeyProvider }))
  await setDocScanApiKey(docScanApiKey)
  editSettings((now) => ({ ...now, docScanApiKey }))
}

/** What was put off is asked again at the next start. */
let putOff = ''

async function offer(offered: Offer, isAccepted = false) {
  const { deviceId, name, next, updatedAt } = offered
  let known: KnownSettings | undefined = await readKnownSettings(deviceId)
  if (known?.isDeclined && !isAccepted) return
  // This device doesn't know any more what it has published.
  const isForgotten = deviceId === getDeviceId()
  const { lastImportedPrimaryDeviceId, settingsUpdatedAt = 0 } = readStoredSettings()
  const isNew = lastImportedPrimaryDeviceId !== deviceId
  // Read before newer ones were taken over, as at the start of a reading that takes minutes.
  if (!isAccepted && !isNew && updatedAt < settingsUpdatedAt) return
  if (isAccepted || isForgotten || isNew) {
    if (!isAccepted && !(await isWanted(offered))) {
      await keepKnownSettings({ deviceId, settings: {}, isDeclined: true })
      storeSettings((now) => stampImportedPrimaryDevice(now, deviceId))
      return
    }
    // Whoever wants them wants all of them.
    known = undefined
  }
  const { docScanApiKey, ...shared } = next
  const hasNews = !isNothingNew(next)
  const { taken, clashes } = compareSettings(readStoredSettings(), shared, known?.settings)
  const offerKey = `${deviceId} ${updatedAt}`
  const isPutOff = clashes.length > 0 && putOff === offerKey
  const kept = isPutOff ? undefined : await askAboutClashes(clashes, offered)
  if (!kept) putOff = offerKey
  const decided = kept ? clashes.filter((field) => !kept.includes(field)) : []
  await takeOver([...taken, ...decided], offered, kept !== undefined)
  await keepScanKey(next)
  const open = kept ? {} : pickFields(known?.settings ?? {}, clashes)
  await keepKnownSettings({ deviceId, settings: { ...shared, ...open } })
  if (!hasNews || taken.length + decided.length === 0) return
  const t = currentTexts()
  const text = fillPlaceholders(t.arrivedFrom, { name, parts: t.vaultPartSettings })
  showToast({ text, tone: 'success' })
}

/** Nothing where nobody else has settings of the business. */
async function describePrimary(device: PrimaryDeviceFile | null | undefined) {
  const hasOthers = !isAndroid() || getUseCloudSync()
  if (!device || !hasOthers) return undefined
  const name = (await nameOfDevice(device.deviceId)) || device.deviceName || 'Primärgerät'
  return { deviceId: device.deviceId, name }
}

/** Whoever asks for them wants them, also when he has said no before. False where there are none. */
export async function takeOverPrimarySettings() {
  const primary = await describePrimary(await readPrimaryDevice())
  const isOther = primary && primary.deviceId !== getDeviceId()
  const file = isOther && (await readVaultSettings())
  if (!file) return false
  const { settingsUpdatedAt: updatedAt = 0, ...next } = file
  await offer({ ...primary, next, updatedAt }, true)
  return true
}

/** The settings of the business, as its primary device has them. A no stays. */
export async function offerPrimarySettings(
  result: Pick<VaultScanResult, 'primaryDevice' | 'nextSettings' | 'nextSettingsTimestamp'>,
) {
  const { primaryDevice, nextSettings: next, nextSettingsTimestamp: updatedAt } = result
  const primary = await describePrimary(primaryDevice)
  if (!primary || !next) return
  await withFreeLock('primary settings', async () => {
    useFolderRead.setState({ isOffering: true })
    await offer({ ...primary, next, updatedAt }).finally(() =>
      useFolderRead.setState({ isOffering: false }),
    )
  }).catch((failure) => console.warn('[vaultScan] settings were not taken over', failure))
}
