import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate } from '../../state/openJob'

/** For the plain fields of a job: `onChange={changeField('auftragsNr')}`. */
export const changeField =
  <Name extends keyof JobPayload>(name: Name) =>
  (value: JobPayload[Name]) =>
    changeEstimate((job) => ({ ...job, [name]: value }))
