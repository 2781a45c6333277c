/*
 * Finds out whether another device has left a trace, asking the cheapest source first: a flag in
 * memory, then a stored note, then the index of edited records. A find among the records goes into
 * the flag and the note, so that later calls can end early.
 */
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
  // Set before the write is awaited, so that overlapping calls store one note; a failed write is
  // not tried again in this run.
  isNoted = true
  await keepSeen(deviceId).catch(() => undefined)
}

export const hasMultiDeviceEvidence = async () => isNoted || (await isAnySeen())

async function findForeignEditor(ownDeviceId: string) {
  for (const table of [db.estimates, db.invoices]) {
    // An empty id names no editor. Asking for keys gives the device id from the index without
    // loading a record.
    const foreign = table.where('lastEditedByDeviceId').noneOf(['', ownDeviceId])
    const [editor] = await foreign.limit(1).keys()
    if (editor) return String(editor)
  }
  return undefined
}

/** Also devices that left no beacon are known by what they edited. */
export async function detectForeignDeviceEvidence(ownDeviceId: string) {
  try {
    if (await hasMultiDeviceEvidence()) return true
    const editor = await findForeignEditor(ownDeviceId)
    if (editor) await noteForeignBeaconSeen({ deviceId: editor })
    return Boolean(editor)
  } catch {
    return false
  }
}
