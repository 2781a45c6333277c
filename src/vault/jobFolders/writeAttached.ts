import { db } from '../../storage/database'
import { inTurn } from '../inTurn'
import type { FileWriter } from '../waitingQueue'
import { writeDocuments } from './writeDocuments'
import { writePhotos } from './writePhotos'

/** Photos or documents, wherever they are by now. */
export const hasAttached = (jobId: string) =>
  db.transaction('r', db.photos, db.documents, async () => {
    const counts = [db.photos, db.documents].map((table) =>
      table.where('estimateId').equals(jobId).count(),
    )
    return (await Promise.all(counts)).some((count) => count > 0)
  })

const writeBoth = inTurn(writePhotos, writeDocuments)

/** The photos and documents of a job. Most have none, and then nobody waits for their folder. */
export const writeAttached: FileWriter = async (jobId) =>
  (await hasAttached(jobId)) ? writeBoth(jobId) : 'done'
