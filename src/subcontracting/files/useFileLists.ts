import { useEffect, useMemo, useState } from 'react'
import { useJobList } from '../../lists/loadEstimatesList'
import type { SubAssignment } from '../../records/types/subAssignment'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { listenToWrites } from '../../storage/writtenRows'
import type { Lists } from './findAffected'

/**
 * All that a file can be about, as it is by now: the user may restore a job while the file waits.
 * Nothing until all of it was read, since a job that is not found yet would count as a new one.
 */
export function useFileLists(): Lists | undefined {
  const { jobs, isIncomplete } = useJobList()
  const { auftraggeber, subcontractors } = useMasterLists()
  const settings = useSettings()
  const [assignments, setAssignments] = useState<readonly SubAssignment[]>()
  useEffect(() => {
    const read = () => void estimateRepo.listSubAssignments().then(setAssignments)
    read()
    return listenToWrites('sub_assignments', read)
  }, [])
  // Searched through only when one of them changes, and not with each letter that is typed.
  return useMemo(
    () =>
      jobs && !isIncomplete && assignments
        ? { jobs, auftraggeber, subcontractors, settings, assignments }
        : undefined,
    [jobs, isIncomplete, auftraggeber, subcontractors, settings, assignments],
  )
}
