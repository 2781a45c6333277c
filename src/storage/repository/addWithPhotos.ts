import type { AuditEvent } from '../../records/types/audit'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../database'
import { addReportedHistory } from './partnerWork'
import { tellingQuota } from './photos'
import { putNextVersion, withTimes } from './stampedPut'

type Beside = {
  /** What came along of what another workshop did with the job. */
  history?: readonly AuditEvent[]
  /** The job's own time counts as that of its last change. */
  preserveUpdatedAt?: boolean
}

/** A new job with all of its photos, or nothing at all: a part of it would look like the whole. */
export const addWithPhotos = (
  job: EstimateRecord,
  photos: readonly PhotoRecord[],
  { history, preserveUpdatedAt }: Beside = {},
) =>
  tellingQuota(() =>
    db.transaction('rw', [db.estimates, db.photos, db.activity_logs, db.auditOutbox], async () => {
      await db.photos.bulkAdd(photos.map((photo) => ({ ...photo, estimateId: job.id })))
      await addReportedHistory(job.id, history)
      const updatedAt = preserveUpdatedAt ? job.updatedAt : undefined
      return putNextVersion(db.estimates, withTimes(job, updatedAt))
    }),
  )
