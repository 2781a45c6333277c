import { hasHostFileSystem, isAndroid } from '../../host/detect'
import { pickSettingsForVault } from '../../host/sharedFiles/pickSettingsForVault'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import type { MasterLists } from '../../records/types/masterLists'
import { getDeviceId } from '../../storage/deviceIdentity'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings, useSettings } from '../../storage/stores/settings'
import { canonicalJson } from '../../utils/json'
import { claimWhereNobodyIs } from '../running/claimPrimaryRole'
import { whenFolderRead } from '../running/folderRead'
import { hasCompanyData } from '../scan/scanSettings'
import { countersOf, mirrorCounters } from './counters'
import { publishForcedNumbers } from './forcedNumbers'
import { noteOwnChanges, publishPeerSettings } from './peerSettingsLedger'
import {
  mirrorAuftraggeber,
  mirrorAuftraggeberCustomers,
  mirrorCustomers,
  mirrorInsuranceCompanies,
  mirrorSubcontractors,
} from './sharedLists'
import { mirrorSettings } from './sharedSettings'

type SharedFile = {
  /** Another one when there is something to publish; what somebody is typing is none. */
  read: () => unknown
  /** False when the folder still lacks something. */
  publish: () => Promise<boolean>
}

const listFile = <Name extends keyof MasterLists>(
  name: Name,
  mirror: (rows: MasterLists[Name]) => Promise<boolean>,
): SharedFile => ({
  read: () => useMasterLists.getState()[name],
  publish: () => mirror(useMasterLists.getState()[name]),
})

const FILES: readonly SharedFile[] = [
  listFile('customers', mirrorCustomers),
  listFile('subcontractors', mirrorSubcontractors),
  listFile('auftraggeber', mirrorAuftraggeber),
  listFile('auftraggeberCustomers', mirrorAuftraggeberCustomers),
  listFile('insuranceCompanies', mirrorInsuranceCompanies),
  {
    read: () => canonicalJson(countersOf(readStoredSettings())),
    publish: async () => (await publishForcedNumbers()) && mirrorCounters(),
  },
  {
    read: () => canonicalJson(pickSettingsForVault(readStoredSettings())),
    async publish() {
      noteOwnChanges()
      const primary = await readPrimaryDevice()
      if (primary === undefined) return false
      // The first folder is often chosen before anybody has entered his company.
      if (!primary && hasCompanyData(readStoredSettings())) return claimWhereNobodyIs()
      return primary?.deviceId === getDeviceId() ? mirrorSettings() : publishPeerSettings()
    },
  },
]

/** Whoever enters a customer changes him several times. */
const PAUSE_MS = 1_000
const TRY_AGAIN_MS = 30_000

/**
 * Publishes address book, numbers and settings as they change, and at the start whatever the folder
 * lacks by then. Gives how to stop.
 */
export function followSharedFiles() {
  // A phone with a folder of its own has nobody to share with.
  if (!hasHostFileSystem() || (isAndroid() && !getUseCloudSync())) return () => undefined
  const published = new Map<SharedFile, unknown>()
  const isNew = (file: SharedFile) => published.get(file) !== file.read()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isPublishing = false
  let stops = [() => clearTimeout(timer)]

  async function publish() {
    isPublishing = true
    let pauseMs = PAUSE_MS
    for (const file of FILES.filter(isNew)) {
      const state = file.read()
      if (await file.publish()) published.set(file, state)
      else pauseMs = TRY_AGAIN_MS
    }
    isPublishing = false
    if (FILES.some(isNew)) plan(pauseMs)
  }
  function plan(pauseMs: number) {
    clearTimeout(timer)
    if (stops.length > 0 && !isPublishing) timer = setTimeout(() => void publish(), pauseMs)
  }

  // What the others have entered comes first, or each device would write twice.
  void whenFolderRead().then(() => {
    if (stops.length === 0) return
    const follow = () => plan(PAUSE_MS)
    stops.push(useMasterLists.subscribe(follow), useSettings.subscribe(follow))
    follow()
  })
  return () => {
    for (const stop of stops) stop()
    stops = []
  }
}
