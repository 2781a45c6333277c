/*
 * Connects transfer files to their reader and dialog. The file is read first, so a bad one fails
 * early; the job list is loaded before the dialog checks for duplicates.
 */
import { loadEstimatesList } from '../../lists/loadEstimatesList'
import { isTransferManifest } from '../../records/jobFiles/transferManifest'
import type { JobFileKind } from '../opening/jobFileKind'
import { JobTransferImport } from './JobTransferImport'
import { readTransfer } from './readTransfer'

/** A whole job that another workshop hands over or shares. */
export const transferFiles: JobFileKind = {
  isMeant: isTransferManifest,
  async open(file) {
    const transfer = await readTransfer(file)
    await loadEstimatesList()
    return <JobTransferImport transfer={transfer} />
  },
}
