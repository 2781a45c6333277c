import { db } from '../database'
import type { EstimateRecord } from '../records/estimate'
import type { PhotoRecord } from '../records/photo'
import { tellingQuota } from './photos'
import { putNextVersion, withTimes } from './stampedPut'

/** A new job with all of its photos, or nothing at all: a part of it would look like the whole. */
export const addWithPhotos = (job: EstimateRecord, photos: readonly PhotoRecord[]) =>
  tellingQuota(() =>
    db.transaction('rw', db.estimates, db.photos, async () => {
      await db.photos.bulkAdd(photos.map((photo) => ({ ...photo, estimateId: job.id })))
      return putNextVersion(db.estimates, withTimes(job))
    }),
  )
