import type { JobFileKind } from '../jobFiles/opening/jobFileKind'
import { partnerFiles } from '../jobFiles/opening/partnerFiles'
import { transferFiles } from '../jobFiles/takeOver/transferFiles'

/** What other workshops send. The first that knows a file opens it. */
export const JOB_FILE_KINDS: readonly JobFileKind[] = [transferFiles, partnerFiles]
