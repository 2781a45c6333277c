import { db } from '../database'

/** The job that a hand-over has become here. It reads all jobs, so ask only where it must be sure. */
export const findTransferredJob = (transferId: string) =>
  db.estimates.filter(({ transferOrigin }) => transferOrigin?.transferId === transferId).first()
