import { type PhoneDirectory, phoneFiles } from './android/phoneBridge'
import { getHostBridge, isAndroid } from './detect'
import { isSuccess } from './hostReply'

/** The safe folder of a phone: one of the app's own, outside of the work folder. */
export const PHONE_BACKUPS: { path: string; directory: PhoneDirectory } = {
  path: 'backups',
  directory: 'EXTERNAL',
}

/** Backups that this device has made outside of the work folder, by the folder in which they lie. */
export type OwnBackups = { folder: string; count: number }

const listOnPhone = async () =>
  (await phoneFiles.readdir(PHONE_BACKUPS)).files.filter(({ type }) => type === 'file')

async function describePhone(): Promise<OwnBackups[]> {
  const files = await listOnPhone()
  if (files.length === 0) return []
  const { uri } = await phoneFiles.getUri(PHONE_BACKUPS)
  return [{ folder: decodeURI(uri.replace(/^file:\/\//, '')), count: files.length }]
}

/** On a computer only those of this business: others may keep theirs in the same folder. */
async function describeComputer(): Promise<OwnBackups[]> {
  const reply = await getHostBridge()?.backup?.listOwn?.()
  if (!reply || !isSuccess(reply)) return []
  const counts = new Map<string, number>()
  for (const path of reply.body.paths ?? []) {
    const folder = path.replace(/[\\/][^\\/]*$/, '')
    counts.set(folder, (counts.get(folder) ?? 0) + 1)
  }
  return [...counts].map(([folder, count]) => ({ folder, count }))
}

export const findOwnBackups = () =>
  (isAndroid() ? describePhone() : describeComputer()).catch(() => [])

/** False when some of them stay. */
export async function removeOwnBackups() {
  if (!isAndroid()) {
    const reply = await getHostBridge()?.backup?.removeOwn?.()
    return reply !== undefined && isSuccess(reply) && reply.body.paths?.length === 0
  }
  const { path, directory } = PHONE_BACKUPS
  for (const { name } of await listOnPhone()) {
    await phoneFiles.deleteFile({ path: `${path}/${name}`, directory })
  }
  return true
}
