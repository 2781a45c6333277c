import { db } from '../../storage/database'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'

/** Whether anybody else was ever seen on the records of this device. */

export const FOREIGN_DEVICE_SEEN_KEY = 'xqb_pdr_vault_foreign_device_seen'

const isAnySeen = async () => Boolean(await getAppStorage(FOREIGN_DEVICE_SEEN_KEY))

async function keepSeen(deviceId: string) {
  if (await isAnySeen()) return
  const seen = { deviceId, seenAt: new Date().toISOString() }
  await setAppStorage(FOREIGN_DEVICE_SEEN_KEY, JSON.stringify(seen))
}

let isNoted = false

export async function noteForeignBeaconSeen({ deviceId }: { deviceId: string }) {
  if (isNoted) return
  isNoted = true
  await keepSeen(deviceId).catch(() => undefined)
}

export const hasMultiDeviceEvidence = async () => isNoted || (await isAnySeen())

type Edited = { lastEditedByDeviceId?: string }

async function findForeignEditor(ownDeviceId: string) {
  const isForeign = ({ lastEditedByDeviceId: editor }: Edited) =>
    Boolean(editor) && editor !== ownDeviceId
  const job = await db.estimates.filter(isForeign).first()
  return (job ?? (await db.invoices.filter(isForeign).first()))?.lastEditedByDeviceId
}

/** Reading all records takes seconds, and who comes later leaves a beacon. */
let search: Promise<string | undefined> | undefined

/** Also devices that left no beacon are known by what they edited. */
export async function detectForeignDeviceEvidence(ownDeviceId: string) {
  try {
    if (await hasMultiDeviceEvidence()) return true
    search ??= findForeignEditor(ownDeviceId)
    const editor = await search
    if (editor) await noteForeignBeaconSeen({ deviceId: editor })
    return Boolean(editor)
  } catch {
    search = undefined
    return false
  }
}
