/*
 * Keeps a store of insurance cases by job and refreshes it after writes. Ids of written invoices
 * gather in `unread`, shared by all calls, until a run takes them. A write to the cases themselves
 * leads to a full read.
 */
import { useEffect } from 'react'
import { create } from 'zustand'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { joinUnread, listenToWrites, type WrittenIds } from '../../storage/writtenRows'
import { joinRun } from '../../utils/joinedRuns'

/** The jobs that have an insurance case, and whether it is billed. */
export const useCaseStates = create(() => ({
  caseStates: new Map<string, 'active' | 'complete'>(),
}))

let unread: WrittenIds = 'all'

/** Reads all cases, or those alone that the written invoices may have billed. */
function loadCaseStates(invoiceIds: WrittenIds = 'all') {
  unread = joinUnread(unread, invoiceIds)
  return joinRun('insurance cases', async () => {
    // Taken and emptied before the await, so that ids written during the read are kept for a later
    // run.
    const ids = unread
    unread = new Set()
    try {
      const read = await estimateRepo.listCaseStates(ids)
      // A full read replaces the map, which drops cases that are gone; a partial one is laid over
      // it.
      if (ids === 'all') useCaseStates.setState({ caseStates: read })
      else if (read.size > 0) {
        useCaseStates.setState(({ caseStates }) => ({
          caseStates: new Map([...caseStates, ...read]),
        }))
      }
    } catch (failure) {
      console.warn('[insurance] the cases were not read', failure)
      // The taken ids are no longer in `unread`, so the next run reads everything.
      unread = 'all'
    }
  })
}

export function useLiveCaseStates() {
  useEffect(() => {
    void loadCaseStates()
    const stops = [
      listenToWrites('insurance_workflows', () => loadCaseStates()),
      listenToWrites('invoices', loadCaseStates),
    ]
    return () => stops.forEach((stop) => void stop())
  }, [])
}
