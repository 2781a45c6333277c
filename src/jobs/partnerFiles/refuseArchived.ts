import { subImportError } from '../../records/jobFiles/subImportError'
import type { EstimateRecord } from '../../records/types/estimate'

/** Nobody sees what changes in the archive. Once restored, the same file finds the job. */
export function refuseArchived(code: string, { reportNumber }: EstimateRecord): never {
  const message = `Matching rapport ${reportNumber} is archived — un-archive it, then re-import`
  throw subImportError(code, message, { reportNumber })
}
