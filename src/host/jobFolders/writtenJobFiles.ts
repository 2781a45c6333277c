import type { EstimateRecord } from '../../records/types/estimate'
import { useSettings } from '../../storage/stores/settings'
import { ATTACHMENT_DIRS } from './attachmentFiles'
import { buildJobFilenames, DEFAULT_FILENAME_TEMPLATE_RAPPORT } from './filenameTemplates'
import { jobFileVariables } from './jobFileVariables'
import { readJobRecordFile } from './jobFolderOwner'

/** Left behind when the application ended while it compared two folders. */
export const CHECK_FILE_PREFIX = '_folder-check-'

const FIXED_NAMES =
  /^(_record\.json|_history|_history\.jsonl|.* - Backup\.json|Kundenbestätigung\.pdf|Abtretungserklärung(_.*\d)?\.pdf)$/

async function reportNames(folder: string, job: EstimateRecord | undefined) {
  const record = (await readJobRecordFile(folder)) ?? job
  if (!record) return []
  try {
    const { filenameTemplateRapport } = useSettings.getState()
    const template = filenameTemplateRapport || DEFAULT_FILENAME_TEMPLATE_RAPPORT
    const variables = jobFileVariables(record, record.customerSnapshot)
    const names = buildJobFilenames(template, variables, true).map((file) => file.filename)
    return [...names, ...Object.keys(record.writtenFiles?.files ?? {})]
  } catch {
    // The record file of another release or program; its reports move along.
    return []
  }
}

/**
 * Tells the files that the application wrote itself, and writes again, from those that the user put
 * into a job folder. Those may begin with the job's number too, and so may a report under an older
 * name: rather one file too many. `job` counts where the folder has no record any more.
 */
export async function findWrittenJobFiles(folder: string, job?: EstimateRecord) {
  const written = new Set([...ATTACHMENT_DIRS, ...(await reportNames(folder, job))])
  return (diskName: string) => {
    // Some disks give accents back as signs of their own.
    const name = diskName.normalize()
    return written.has(name) || FIXED_NAMES.test(name) || name.startsWith(CHECK_FILE_PREFIX)
  }
}
