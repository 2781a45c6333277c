import { CircleCheck, ShieldCheck } from 'lucide-react'
import { useCaseStates } from '../../jobs/insurance/caseStates'
import { isInsurable, isNextStepOfCase } from '../../jobs/insurance/isNextStepOfCase'
import type { JobAction } from '../../jobs/jobActions'
import type { JobMark, MarkSource } from '../../jobs/jobMarks'
import { hasTransferLink } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'

/** Loaded with the first case that is opened. */
const openCase = async (id: string) => (await import('./openInsuranceCase')).openInsuranceCase(id)

const insure = (isMeant: (job: EstimateRecord) => boolean): JobAction => ({
  describe(job, t) {
    if (!isInsurable(job) || !isMeant(job)) return undefined
    const hasCase = useCaseStates.getState().caseStates.has(job.id)
    const look = { icon: ShieldCheck, label: t.direktVersicherung }
    return hasCase ? { ...look, tone: 'active' } : look
  },
  run: openCase,
})

/** Finished work whose insurer is to pay waits for both bills, not for one over everything. */
export const insureNext: JobAction = insure(isNextStepOfCase)

export const insureDirectly: JobAction = insure((job) => !isNextStepOfCase(job))

/** A mark has no place of its own for what goes wrong. */
const openFromMark = (id: string) =>
  void openCase(id).catch((failure) => showToast({ text: errorText(failure), tone: 'error' }))

/** An insurer pays for the job. */
export const insuranceMark: MarkSource<JobMark> = {
  useDescribe() {
    const { caseStates } = useCaseStates()
    return (job, t) => {
      const state = caseStates.get(job.id)
      if (!state || hasTransferLink(job)) return undefined
      return {
        text: t.direktBadge,
        title: t.direktVersicherung,
        open: openFromMark,
        ...(state === 'complete' && { icon: CircleCheck }),
      }
    }
  },
}
