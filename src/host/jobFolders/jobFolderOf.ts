import type { EstimateRecord } from '../../records/types/estimate'
import type { VaultFolderPath } from '../workFolder/vaultFs'
import { buildFolderPath, folderPathToVaultRelative } from './jobFolderPath'

export type FiledJob = Pick<
  EstimateRecord,
  'lastFolderPath' | 'estimatePayload' | 'customerSnapshot' | 'reportNumber'
>

/** Where the data of a job want its folder. Another job may lie there. */
export const wantedJobFolder = ({
  estimatePayload = {},
  customerSnapshot,
  reportNumber,
}: FiledJob) => buildFolderPath(estimatePayload, customerSnapshot, reportNumber)

/** Two phones can give out one number: then the second folder is "KV-7 VW Golf - ZH 1 (2)". */
export const isSameOrNumbered = (folder: string, wanted: string) =>
  folder === wanted ||
  (folder.startsWith(`${wanted} (`) && /^ \(\d+\)$/.test(folder.slice(wanted.length)))

/** Where the files of a job lie, whatever its data say since it was last saved. */
export function jobFolderOf(job: FiledJob): VaultFolderPath {
  const [year = '', firma, jobFolder, ...rest] = (job.lastFolderPath ?? '')
    .replaceAll('\\', '/')
    .split('/')
  const isFolder = /^\d{4}$/.test(year) && firma && jobFolder && rest.length === 0
  return isFolder ? { year, firma, jobFolder } : wantedJobFolder(job)
}

export const jobFolderPathOf = (job: FiledJob) => folderPathToVaultRelative(jobFolderOf(job))
