import { countPhotos, measurePhotos } from '../../storage/repository/photos'
import { useRead } from '../../utils/useRead'

/** Reading more of them takes seconds, so it waits until somebody asks. */
const MOST_PHOTOS_AT_ONCE = 1000

export type StorageUsage = {
  used: number
  /** 0 when the browser doesn't tell. */
  quota: number
  /** Absent while nobody has measured so many, and when they can't be read. */
  photoBytes?: number | undefined
  photoCount: number
}

const readEstimate = async () => (await navigator.storage?.estimate().catch(() => null)) ?? {}

export async function readStorageUsage(measuresAll: boolean): Promise<StorageUsage> {
  const { usage = 0, quota = 0 } = await readEstimate()
  const photoCount = await countPhotos().catch(() => 0)
  const isMeasured = measuresAll || photoCount <= MOST_PHOTOS_AT_ONCE
  const photoBytes = isMeasured ? await measurePhotos().catch(() => undefined) : undefined
  return { used: usage, quota, photoBytes, photoCount }
}

/** Undefined while it is measured. */
export function useStorageUsage() {
  const [usage, setUsage] = useRead(() => readStorageUsage(false))
  async function measure() {
    setUsage(undefined)
    setUsage(await readStorageUsage(true))
  }
  return { usage, measure }
}
