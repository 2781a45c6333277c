import { useEffect } from 'react'
import { create } from 'zustand'
import { pickSubAssignmentPerEstimate } from '../../records/subWork/subAssignments'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listenToWrites } from '../../storage/writtenRows'
import { joinRun } from '../../utils/joinedRuns'

export interface SubAssignmentList {
  /** The delegation that counts, by the id of its job. None that is cancelled. */
  liveAssignments: ReadonlyMap<string, SubAssignment>
  cancelledAssignmentIds: ReadonlySet<string>
  /** Of subcontractors, by id. */
  statements: ReadonlyMap<string, SubBillingStatement>
  /** On statements that are paid. */
  paidJobIds: ReadonlySet<string>
}

export const useSubAssignments = create<SubAssignmentList>(() => ({
  liveAssignments: new Map(),
  cancelledAssignmentIds: new Set(),
  statements: new Map(),
  paidJobIds: new Set(),
}))

const isCancelled = ({ workStatus }: SubAssignment) => workStatus === 'Storniert'

async function readAssignments() {
  const rows = await estimateRepo.listSubAssignments()
  const live = pickSubAssignmentPerEstimate(rows).filter((row) => !isCancelled(row))
  useSubAssignments.setState({
    liveAssignments: new Map(live.map((row) => [row.estimateId ?? '', row])),
    cancelledAssignmentIds: new Set(rows.filter(isCancelled).map(({ id }) => id)),
  })
}

async function readStatements() {
  const statements = await estimateRepo.listSubBillingStatements()
  const paid = statements.filter(({ status }) => status === 'Bezahlt')
  const jobIds = paid.flatMap(({ lines = [] }) =>
    lines.flatMap(({ estimateId }) => estimateId ?? []),
  )
  useSubAssignments.setState({
    statements: new Map(statements.map((row) => [row.id, row])),
    paidJobIds: new Set(jobIds),
  })
}

/** Whoever needs them before they were read, or right after a write, waits for this. */
export const loadSubAssignments = () => joinRun('sub assignments', readAssignments)

const loadStatements = () => joinRun('sub statements', readStatements)

/** Follows every write, of other windows and devices too. */
export function useLiveSubAssignments() {
  useEffect(() => {
    void loadSubAssignments()
    void loadStatements()
    const stops = [
      listenToWrites('sub_assignments', loadSubAssignments),
      listenToWrites('sub_billing_statements', loadStatements),
    ]
    return () => stops.forEach((stop) => void stop())
  }, [])
}
