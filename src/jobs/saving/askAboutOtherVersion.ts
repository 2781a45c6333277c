import { askWhichValues } from '../../dialogs/valueQuestion'
import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import type { TextTable } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import { getDeviceId } from '../../storage/deviceIdentity'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withinTime } from '../../utils/withinTime'
import { composeRecord } from './composeRecord'
import { describeClash } from './describeClash'
import { layOnNewest } from './layOnNewest'
import { prepareJob, type SaveContext } from './saveContext'

/** Whoever saves doesn't wait for a folder that is out of reach. */
const LONGEST_WAIT_MS = 500

/** Who has changed the job: another device, else another window of this one. */
async function nameOther(stored: EstimateRecord | undefined, t: TextTable) {
  const deviceId = stored?.lastEditedByDeviceId
  if (!deviceId || deviceId === getDeviceId()) return t.whichValueOtherWindow
  const name = await withinTime(nameOfDevice(deviceId), LONGEST_WAIT_MS, undefined)
  return name ?? t.vaultConflictUseVaultBtn
}

/**
 * Somebody else has changed the job since it was opened. That stands unasked, unless the user has
 * changed the same: then he decides about just that.
 */
export async function askAboutOtherVersion(save: SaveContext) {
  const { id, job, stored, clashes, pricing } = save
  if (clashes.length === 0) return undefined
  const { job: withOthers } = layOnNewest(job, stored, clashes)
  const outcomes = {
    own: composeRecord(stored, save),
    other: composeRecord(stored, prepareJob(id, withOthers, stored)),
  }
  const who = await nameOther(stored, pricing.texts)
  const choices = clashes.map((clash) => ({
    ...describeClash(clash, outcomes, pricing.texts),
    who,
  }))
  const chosen = await askWhichValues(choices)
  if (!chosen) return 'stop'
  const fromOthers = clashes.filter((_, index) => chosen[index] === 'other')
  const { job: decided } = layOnNewest(job, stored, fromOthers)
  const decisions = choices.map(({ label, own, other }, index) => {
    const [kept, lost] = chosen[index] === 'own' ? [own, other] : [other, own]
    return () => fillPlaceholders(currentTexts().whichValueDecided, { label, kept, lost })
  })
  Object.assign(save, prepareJob(id, decided, stored), { fromOthers, decisions })
  return undefined
}
