import { isRecord } from '../engine/values'
import { db } from './database'

/** Stands here as long as the business on this device is one to try the application with. */
export type DemoMark = {
  region: string
  /** Those that came with it. The others were made by the user. */
  jobIds: readonly string[]
  /** Passwords and files of what was here before are still to be removed. */
  isUnfinished?: boolean
  /** On a phone, whether its folder is the shared one. */
  usesCloud?: boolean
}

const KEY = 'demoBusiness'

export const putDemoMark = (value: DemoMark) => db.appStorage.put({ key: KEY, value })

export const readDemoMark = async () =>
  (await db.appStorage.get(KEY))?.value as DemoMark | undefined

/** As a file tells of it; what stands there may be anything. */
export function readFiledMark(file: unknown): Pick<DemoMark, 'region' | 'jobIds'> {
  const { region, jobIds } = isRecord(file) ? file : {}
  return {
    region: typeof region === 'string' ? region : 'CH',
    jobIds: Array.isArray(jobIds) ? jobIds.filter((id) => typeof id === 'string') : [],
  }
}

export const isDemo = async () => (await readDemoMark()) !== undefined

export async function countJobsMadeInDemo() {
  const own = new Set((await readDemoMark())?.jobIds)
  const ids = await db.estimates.toCollection().primaryKeys()
  return ids.filter((id) => !own.has(id)).length
}
