import { queryFsPermissionState } from '../host/workFolder/baseDirectory'
import type { FileOutcome } from './waitingQueue'

/** After a write that did not succeed: whether the folder is away, or only this file has a problem. */
export const failedOutcome = async (): Promise<FileOutcome> =>
  (await queryFsPermissionState().catch(() => 'none')) === 'granted' ? 'failed' : 'away'
