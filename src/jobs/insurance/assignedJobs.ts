/*
 * Keeps a store of job ids that is filled on mount and read again after writes to `assignments`.
 */
import { useEffect } from 'react'
import { create } from 'zustand'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listenToWrites } from '../../storage/writtenRows'
import { joinRun } from '../../utils/joinedRuns'

/** The jobs whose customer has assigned his claim. */
export const useAssignedJobs = create(() => ({ assignedJobIds: new Set<string>() }))

const loadAssignedJobs = () =>
  joinRun('assigned jobs', async () => {
    try {
      const assignedJobIds = new Set(await estimateRepo.listAssignedJobIds())
      useAssignedJobs.setState({ assignedJobIds })
    } catch (failure) {
      // A failed read leaves the former set in place and doesn't reject, as callers don't handle
      // the promise.
      console.warn('[claims] the jobs with an assignment were not read', failure)
    }
  })

export function useLiveAssignedJobs() {
  useEffect(() => {
    void loadAssignedJobs()
    // The returned function ends the listening on unmount.
    return listenToWrites('assignments', loadAssignedJobs)
  }, [])
}
