import { useEffect } from 'react'
import { create } from 'zustand'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listenToWrites } from '../../storage/writtenRows'
import { joinRun } from '../../utils/joinedRuns'

/** The jobs that have an insurance case, and whether it is billed. */
export const useCaseStates = create(() => ({
  caseStates: new Map<string, 'active' | 'complete'>(),
}))

const loadCaseStates = () =>
  joinRun('insurance cases', async () => {
    try {
      useCaseStates.setState({ caseStates: await estimateRepo.listCaseStates() })
    } catch (failure) {
      console.warn('[insurance] the cases were not read', failure)
    }
  })

export function useLiveCaseStates() {
  useEffect(() => {
    void loadCaseStates()
    const stops = (['insurance_workflows', 'invoices'] as const).map((table) =>
      listenToWrites(table, loadCaseStates),
    )
    return () => stops.forEach((stop) => void stop())
  }, [])
}
