import { db } from '../database'

const DAY_MS = 24 * 60 * 60 * 1000

/**
 * The job that a hand-over has just become here, perhaps in another window. Only jobs of the last day
 * are read, since other windows wait meanwhile: the list shows the older ones.
 */
export function findTransferredJob(transferId: string) {
  const since = new Date(Date.now() - DAY_MS).toISOString()
  const newest = db.estimates.where('createdAt').above(since)
  return newest.filter(({ transferOrigin }) => transferOrigin?.transferId === transferId).first()
}
