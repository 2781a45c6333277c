import {
  findJob,
  type OpenJob,
  takeOverJobs,
  useOpenJob,
  useWaitingJobs,
} from '../../state/openJob'

/**
 * The session in which a job can be given something that was meant for it. A job that was left
 * without entries is in no session any more: it then waits in the header.
 */
export function reachJob(job: OpenJob): number {
  if (findJob(job.session)) return job.session
  const listOpen = () => [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]
  const id = job.currentEstimateId ?? undefined
  const opened = listOpen().find(({ currentEstimateId }) => currentEstimateId === id)
  if (opened) return opened.session
  takeOverJobs([job])
  return listOpen().at(-1)?.session ?? job.session
}
