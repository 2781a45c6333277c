import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate } from '../../state/openJob'
import { patchFields } from '../../utils/patchFields'

/** Sets fields of the open job; those set to `undefined` go. */
export const patchEstimate = (patch: Partial<JobPayload>) =>
  changeEstimate((job) => patchFields(job, patch))
