import { useRef } from 'react'
import type { JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { pickFields } from '../../utils/pickFields'
import { patchEstimate } from './patchEstimate'

const getJob = () => useOpenJob.getState().currentEstimate

function listChanges(before: JobPayload, after: JobPayload) {
  const names = Object.keys({ ...before, ...after }) as (keyof JobPayload)[]
  return names.filter((name) => before[name] !== after[name])
}

/**
 * Remembers what the job held before a field changed it, so that all of it can be put back exactly:
 * a figure that was worked out is worked out again, and what followed from the typing goes as well.
 */
export function useOwnChanges() {
  const kept = useRef<JobPayload>({})
  const forget = () => {
    kept.current = {}
  }
  return {
    make(change: () => void) {
      const before = getJob()
      change()
      kept.current = { ...pickFields(before, listChanges(before, getJob())), ...kept.current }
    },
    takeBack() {
      patchEstimate(kept.current)
      forget()
    },
    /** The editing is over: what it changed stays. */
    forget,
  }
}
