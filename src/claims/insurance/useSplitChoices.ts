import { useState } from 'react'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { readSplitChoices, type SplitChoices } from '../../records/insurance/splitChoices'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import type { CaseFacts } from './caseFacts'

type Entered = Partial<SplitChoices>

/** The deductible belongs to the job, whose papers name it; the rest to its case. */
async function storeChoices(jobId: string, { selbstbehalt, ...ofCase }: Entered) {
  if (selbstbehalt !== undefined) {
    await changeStoredJob(jobId, {
      right: 'always',
      keep: () => undefined,
      change: ({ selbstbehalt: _before, ...job }) =>
        selbstbehalt > 0 ? { ...job, selbstbehalt } : job,
      event: () => undefined,
    })
  }
  if (Object.keys(ofCase).length > 0) {
    await estimateRepo.changeInsuranceCase(jobId, (stored) => ({ ...stored, ...ofCase }))
  }
}

/**
 * Who pays how much, as it stands on the screen. What is typed counts at once and is stored when its
 * field is left.
 */
export function useSplitChoices(facts: CaseFacts, refresh: () => Promise<void>) {
  const { job, insuranceCase } = facts
  /** Until it is stored. */
  const [entered, setEntered] = useState<Entered>({})
  const choices = { ...readSplitChoices(job, insuranceCase), ...entered }

  async function save(change: Entered = entered) {
    if (Object.keys(change).length === 0) return
    setEntered((before) => ({ ...before, ...change }))
    try {
      await storeChoices(job.id, change)
      await refresh()
      setEntered((before) => {
        const isStored = ([name, value]: [string, unknown]) =>
          change[name as keyof Entered] === value
        return Object.fromEntries(Object.entries(before).filter((entry) => !isStored(entry)))
      })
    } catch (failure) {
      showToast({ text: errorText(failure), tone: 'error' })
    }
  }
  return {
    choices,
    entered,
    /** A choice that needs no typing. */
    choose: (change: Entered) => void save(change),
    type: (change: Entered) => setEntered((before) => ({ ...before, ...change })),
    save,
  }
}

export type ChoicesInUse = ReturnType<typeof useSplitChoices>
