import { useMemo } from 'react'
import { useOpenJob } from '../../app/state/openJob'
import { buildTechnicianInitials } from '../../engine/technicians/technicianInitials'
import { findTechnicianIndex, parseTechnicianList } from '../../engine/technicians/technicians'
import type { Maybe } from '../../engine/types'
import { useSubFlags } from '../../jobs/subFlags'

/** The technicians among whom the work can be shared out; none where there is nothing to share. */
export function useAssignableTechnicians() {
  const techniker = useOpenJob((job) => job.currentEstimate.techniker)
  const { isAuftraggeberSub } = useSubFlags()
  return useMemo(() => {
    const names = parseTechnicianList(techniker)
    const isAssignable = names.length >= 2 && !isAuftraggeberSub
    return isAssignable ? { names, initials: buildTechnicianInitials(names) } : undefined
  }, [techniker, isAuftraggeberSub])
}

/** Unassigned, first, second, ..., last, unassigned; a name that left the job counts as none. */
export function nextTechnician(value: Maybe<string>, names: readonly string[]): string | undefined {
  const index = findTechnicianIndex(value, names)
  return index === null ? names[0] : names[index + 1]
}
