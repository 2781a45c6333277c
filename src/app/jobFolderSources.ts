import { approvalFile, assignmentFile } from '../vault/jobFiles/claimFiles'
import type { JobFolderSource } from '../vault/jobFiles/jobFolderFiles'
import { protocolFile } from '../vault/jobFiles/protocolFile'
import { reportFiles } from '../vault/jobFiles/reportFiles'

/** What lies in the folder of a job beside its photos and documents. One line a feature. */
export const JOB_FOLDER_SOURCES: readonly JobFolderSource[] = [
  reportFiles,
  protocolFile,
  assignmentFile,
  approvalFile,
]
