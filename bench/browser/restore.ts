/*
 * Times three things on the same number of photos: storing them directly, writing a full backup
 * and restoring it. The steps depend on each other, since the backup packs what was stored and the
 * restore reads that archive from memory. The result holds the three durations in milliseconds.
 */
import { importBackup } from '../../src/backup/restoring/importBackup'
import { buildBackupZipBlob } from '../../src/backup/writing/buildBackupZipBlob'
import { db } from '../../src/storage/database'
import { blobBytesToBase64 } from '../../src/utils/base64'

const PHOTOS = 1000
const PHOTO_BYTES = 400_000
const JOBS = 100
/** Together they leave no room for anything else. */
const AT_ONCE = 10

function noise() {
  const bytes = new Uint8Array(PHOTO_BYTES)
  for (let start = 0; start < PHOTO_BYTES; start += 65_536) {
    // One call of `getRandomValues` fills at most 65,536 bytes, so 400,000 bytes take seven.
    // `subarray` stops at the end of the array, which leaves 6,784 bytes for the last.
    crypto.getRandomValues(bytes.subarray(start, start + 65_536))
  }
  return new Blob([bytes])
}

async function timed(action: () => Promise<unknown>) {
  const start = performance.now()
  await action()
  return performance.now() - start
}

/** The least that has to be done for the same photos. */
async function storePhotos() {
  let ms = 0
  for (let start = 0; start < PHOTOS; start += AT_ONCE) {
    const rows = await Promise.all(
      Array.from({ length: AT_ONCE }, async (_, index) => ({
        id: `photo-${start + index}`,
        estimateId: `job-${(start + index) % JOBS}`,
        sortOrder: Math.floor((start + index) / JOBS),
        contentHash: String(start + index),
        compressedDataUrl: `data:image/jpeg;base64,${await blobBytesToBase64(noise())}`,
      })),
    )
    // Only the insert is timed; making the noise and encoding it happen before the clock starts.
    ms += await timed(() => db.photos.bulkAdd(rows))
  }
  return ms
}

async function compare() {
  await db.estimates.bulkAdd(
    Array.from({ length: JOBS }, (_, index) => ({
      id: `job-${index}`,
      reportNumber: `ARB-${index}`,
      updatedAt: '2026-01-01T00:00:00.000Z',
    })),
  )
  const stored = await storePhotos()
  let zip = new Blob()
  const written = await timed(async () => {
    zip = (await buildBackupZipBlob('vollstaendig')).zip
  })
  // The restore has to start from an empty database; with `disableAutoOpen` false, Dexie opens it
  // again at the next access.
  await db.delete({ disableAutoOpen: false })
  const restored = await timed(async () => {
    const { photosImported } = await importBackup(zip)
    if (photosImported !== PHOTOS) throw new Error(`Only ${photosImported} photos came back`)
  })
  return { stored, written, restored }
}

export const works = { compare }
export type Works = typeof works
Object.assign(window, { works })
