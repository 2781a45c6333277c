import { db } from '../database'
import { softRead } from './softRead'

/** Null when there is none. */
export const getAppStorage = (key: string): Promise<unknown> =>
  softRead(async () => (await db.appStorage.get(key))?.value ?? null, null)

export const listAppStorageKeys = (prefix: string) =>
  softRead(() => db.appStorage.where('key').startsWith(prefix).primaryKeys(), [])

/** Takes any value that can be copied, handles of folders among them. */
export async function setAppStorage(key: string, value: unknown) {
  await db.appStorage.put({ key, value })
}

export async function deleteAppStorage(key: string) {
  await db.appStorage.delete(key)
}
