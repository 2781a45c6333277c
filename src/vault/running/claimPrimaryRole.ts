import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import type { AppSettings } from '../../records/types/settings'
import { getDeviceId } from '../../storage/deviceIdentity'
import { currentTexts } from '../../storage/stores/currentTexts'
import { findSetHere, newBusinessSettings } from '../../storage/stores/setHere'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { withFreeLock } from '../../utils/keyedLock'
import { hasCompanyData } from '../scan/scanSettings'
import { takeOverPrimaryRole } from '../shared/primaryDevice'
import { readSettingsToReplace } from '../shared/sharedSettings'
import { askAboutClashes, takeOver } from './offerPrimarySettings'
import {
  compareSettings,
  readSettingsTakenOver,
  stampImportedPrimaryDevice,
} from './primarySettings'

type Settings = Partial<AppSettings>

/** As if they had been taken over before anybody entered anything here. */
function asBeforeEntries(now: AppSettings, next: Settings): Settings {
  const [set, untouched] = [findSetHere(now), newBusinessSettings(now)]
  const fields = Object.keys(next) as (keyof AppSettings)[]
  return Object.fromEntries(fields.map((field) => [field, (field in set ? untouched : now)[field]]))
}

/** Whatever nobody has set here comes from the folder. False when the user puts off what to do with the rest. */
async function completeFromFolder({ settingsUpdatedAt: updatedAt = 0, ...next }: Settings) {
  const now = readStoredSettings()
  const known = (await readSettingsTakenOver()) ?? asBeforeEntries(now, next)
  const { taken, clashes } = compareSettings(now, next, known)
  const primary = await readPrimaryDevice()
  const name = (await nameOfDevice(primary?.deviceId)) || currentTexts().vaultPartSettings
  const kept = clashes.length > 0 ? await askAboutClashes(clashes, { name, next }) : []
  if (!kept) return false
  const decided = clashes.filter((field) => !kept.includes(field))
  await takeOver([...taken, ...decided], { deviceId: getDeviceId(), next, updatedAt }, true)
  return true
}

/**
 * From now on the settings of this device are those of the business. A new computer that takes the place
 * of a stolen one has none yet, and would clear them on all others.
 */
export async function claimPrimaryRole(options?: {
  onlyIfAbsent?: boolean
}): Promise<'claimed' | 'putOff' | 'failed'> {
  try {
    const shared = await readSettingsToReplace()
    if (shared === 'broken') {
      // What nobody can read may still arrive whole. Only who has the settings can stand in for it.
      if (!hasCompanyData(readStoredSettings())) return 'failed'
    } else if (shared && !(await completeFromFolder(shared))) return 'putOff'
    return (await takeOverPrimaryRole(options)) ? 'claimed' : 'failed'
  } catch (failure) {
    console.warn('[vault] the settings of the business stay where they are', failure)
    return 'failed'
  }
}

/**
 * Somebody has to publish the settings of the business: the first device that has any. False when it has to
 * be tried again.
 */
export async function claimWhereNobodyIs() {
  let outcome: Awaited<ReturnType<typeof claimPrimaryRole>> = 'failed'
  // Both the start and the first company data lead here, and a question is asked once.
  await withFreeLock('primary role', async () => {
    outcome = await claimPrimaryRole({ onlyIfAbsent: true })
    if (outcome !== 'claimed') return
    storeSettings((now) => stampImportedPrimaryDevice(now, getDeviceId()))
    console.info('[vault:bootstrap] auto-claimed primary device for this vault')
  })
  return outcome !== 'failed'
}
