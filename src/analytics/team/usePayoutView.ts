/*
 * Works out which payout rows of one technician are on screen, and the settings by which they are
 * paid. Rows come from the live records and the shared statistics filter; those hidden by hand are
 * then taken out by id. The unfiltered rows are returned as well, so a caller can tell that
 * something is hidden.
 */
import { useMemo, useState } from 'react'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { normalizeTechnicianName } from '../../engine/technicians/technicians'
import { withoutSubDelegatedJobs } from '../../records/statistics/countedJobs'
import { findPayoutSettings, type PayoutSettings } from '../../records/statistics/technicianPayout'
import { useSettings } from '../../storage/stores/settings'
import { getOwnName } from '../figures/computeFigures'
import type { TechnicianTarget } from '../sections/sectionProps'
import { useStatsChoice } from '../statsChoice'
import { useBusiness } from '../useBusiness'
import { buildTechnicianPayoutRows, type TechnicianPayoutRow } from './payoutRows'

/** What the table, its totals and its copies have in common. */
export type PayoutView = TechnicianTarget & {
  payout: PayoutSettings | undefined
  /** Nobody pays himself. */
  hasPaidMarks: boolean
  /** Hours are paid in it. */
  hourlyCurrency: string
}

function useRows({ name, kind }: TechnicianTarget, ownName: string) {
  const business = useBusiness()
  const filter = useStatsChoice()
  return useMemo(() => {
    // Until the records are read the list is empty, which looks the same as a technician without
    // jobs.
    if (!business) return []
    const { jobs, liveAssignments, cancelledAssignmentIds } = business
    const ofTeam = kind === 'pdr'
    // Only for 'pdr' are jobs that were handed on to a subcontractor left out; any other kind
    // counts all jobs.
    const counted = ofTeam
      ? withoutSubDelegatedJobs(jobs, liveAssignments, cancelledAssignmentIds)
      : jobs
    return buildTechnicianPayoutRows(counted, filter, name, kind, ownName)
  }, [business, filter, name, kind, ownName])
}

/** The jobs of a technician as they are stored by now, and which of them somebody wants to see. */
export function usePayoutView(target: TechnicianTarget) {
  const { name, kind } = target
  const settings = useSettings()
  const ownName = getOwnName(settings)
  const rows = useRows(target, ownName)
  const [hidden, setHidden] = useState<ReadonlySet<string>>(new Set())
  // Both names go through the same normalization before they are compared. Without an own name
  // nobody can be recognised as himself, so the paid marks stay on.
  const isOwn = normalizeTechnicianName(name) === normalizeTechnicianName(ownName)
  const view: PayoutView = {
    name,
    kind,
    payout: findPayoutSettings(settings, kind, name),
    hasPaidMarks: !ownName || !isOwn,
    hourlyCurrency: getDefaultCurrencyCode(settings.region),
  }
  return {
    view,
    rows,
    shown: useMemo(() => rows.filter(({ id }) => !hidden.has(id)), [rows, hidden]),
    // The set is replaced and not changed in place, because the memo of the shown rows notices
    // only a new object.
    hide: ({ id }: TechnicianPayoutRow) => setHidden(new Set([...hidden, id])),
    showHidden: () => setHidden(new Set()),
  }
}
