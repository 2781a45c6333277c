import { create } from 'zustand'
import type { StatsFilter } from '../records/statistics/statsFilter'
import { showView } from '../state/navigation'

const START: StatsFilter = {
  dateRange: 'last12m',
  currency: 'all',
  region: 'all',
  damageType: 'all',
}

/** What the figures are about. It outlives the screen, so that Back leads to it as it was left. */
export const useStatsChoice = create<StatsFilter>(() => START)

export const chooseStats = (choice: Partial<StatsFilter>) => useStatsChoice.setState(choice)

/** Through the tab everything begins afresh. */
export function openAnalytics() {
  useStatsChoice.setState(START, true)
  showView('analytics')
}
