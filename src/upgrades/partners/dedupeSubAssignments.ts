/*
 * Has the repository join duplicate assignments, then writes one history entry for each row that
 * gave way, naming the row that survived it. Where nothing was joined, neither console nor history
 * hears of it.
 */
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { logRepair } from '../logRepair'

/** Earlier releases, and two devices at once, could give a job twice to one subcontractor. */
export async function dedupeSubAssignments() {
  const { losers, ...counts } = await estimateRepo.joinSubAssignments()
  if (losers.length === 0) return
  console.info('[sub-dedupe] collapsed', losers.length, counts)
  for (const { id, survivorId, ...row } of losers) {
    // Not awaited: the function may end before the entries are written, and a slow history does
    // not hold up the loop.
    void logRepair('sub-dedupe', {
      entityType: 'assignment',
      entityId: id,
      eventName: 'sub_assignment.dedupe_collapse',
      ...writeForAll(() =>
        fillPlaceholders(currentTexts().auditDuplicateJoined, { id, survivor: survivorId }),
      ),
      metadata: {
        removedAssignmentId: id,
        survivorAssignmentId: survivorId,
        estimateId: row.estimateId,
        subcontractorId: row.subcontractorId,
        workStatus: row.workStatus,
        paymentStatus: row.paymentStatus,
      },
    })
  }
}
