/*
 * Puts two functions on the page: one stores jobs and photo records that point to files, the other
 * runs a backup and throws when it fails or photos are missing.
 */
import { runBackup } from '../../src/backup/runBackup'
import { db } from '../../src/storage/database'

/** Jobs whose photos lie in the work folder, as most do. */
async function storeJobs(photos: number) {
  // 1,000 photos make 100 jobs; photo 257 belongs to job 57 with sort order 2.
  const jobs = Array.from({ length: photos / 10 }, (_, index) => ({ id: `job-${index}` }))
  await db.estimates.bulkAdd(jobs)
  await db.photos.bulkAdd(
    Array.from({ length: photos }, (_, index) => ({
      id: `photo-${index}`,
      estimateId: `job-${index % jobs.length}`,
      sortOrder: Math.floor(index / jobs.length),
      relativePath: `${index}.jpg`,
    })),
  )
}

async function backUp() {
  const result = await runBackup({ target: 'safe' })
  if (!result.ok) throw new Error(result.error)
  if (result.missingPhotos > 0) throw new Error(`${result.missingPhotos} photos are missing`)
}

Object.assign(window, { works: { storeJobs, backUp } })
