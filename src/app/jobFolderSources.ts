import { approvalFile, assignmentFile } from '../vault/jobFolders/claimFiles'
import type { JobFolderSource } from '../vault/jobFolders/jobFolderFiles'
import { protocolFile } from '../vault/jobFolders/protocolFile'
import { reportFiles } from '../vault/jobFolders/reportFiles'

/** What lies in the folder of a job beside its photos and documents. One line a feature. */
export const JOB_FOLDER_SOURCES: readonly JobFolderSource[] = [
  reportFiles,
  protocolFile,
  assignmentFile,
  approvalFile,
]
