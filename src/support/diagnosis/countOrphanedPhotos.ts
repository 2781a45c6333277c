import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { errorText } from '../../utils/errorText'

export type OrphanedPhotos = {
  totalPhotos: number
  /** Their job is gone. */
  orphanedCount: number
  uniqueOrphanEstimateIds: number
  /** They name no job: it may not be saved yet. */
  unassignedCount: number
  error?: string
}

/** From the indexes alone: the photos themselves can be larger than the memory. */
async function count(): Promise<OrphanedPhotos> {
  const ids = (await estimateRepo.listEstimateIdsWithPhotos()).filter(Boolean)
  const stored = new Set(await db.estimates.toCollection().primaryKeys())
  const lost = ids.filter((id) => !stored.has(id))
  const [totalPhotos, assigned, orphanedCount] = await Promise.all([
    db.photos.count(),
    db.photos.where('estimateId').above('').count(),
    db.photos.where('estimateId').anyOf(lost).count(),
  ])
  const unassignedCount = totalPhotos - assigned
  return { totalPhotos, orphanedCount, uniqueOrphanEstimateIds: lost.length, unassignedCount }
}

export const countOrphanedPhotos = () =>
  count().catch((failure): OrphanedPhotos => {
    const nothing = { totalPhotos: 0, orphanedCount: 0, uniqueOrphanEstimateIds: 0 }
    return { ...nothing, unassignedCount: 0, error: errorText(failure) }
  })
