import { getActiveAdapterLabel } from '../../host/workFolder/vaultAdapter'
import { inTurn } from '../inTurn'
import { writeDocuments } from './writeDocuments'
import { writePhotos } from './writePhotos'
import { writeReports } from './writeReports'

const writeAll = inTurn(writePhotos, writeDocuments, writeReports)

/**
 * What people find in the folder of a job, behind its record file. The folder of a phone itself is
 * nothing that people look into.
 */
export const writeJobFiles = (jobId: string) =>
  getActiveAdapterLabel() === 'android-local' ? writePhotos(jobId) : writeAll(jobId)
