/*
 * Looks for jobs that delegations name but the estimates table lacks, lets listLostRecords tell
 * which of them are really gone, and deletes only the delegations of those. Each deleted row gets
 * its own entry in the history.
 */
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { listLostRecords } from '../../vault/running/listLostRecords'
import { logRepair } from '../logRepair'

async function findMissingJobs() {
  const rows = await db.sub_assignments.toArray()
  // The empty array makes flatMap drop rows that name no job.
  const named = new Set(rows.flatMap(({ estimateId }) => estimateId || []))
  const stored = await db.estimates
    .where('id')
    .anyOf([...named])
    .primaryKeys()
  for (const id of stored) named.delete(id)
  return [...named]
}

/**
 * Deletes delegations whose job is gone. False while some of these jobs may still be on their way from
 * other devices.
 */
export async function cleanupOrphanedSubAssignments() {
  const missing = await findMissingJobs()
  const lost = await listLostRecords(missing)
  for (const jobId of lost) {
    for (const row of await estimateRepo.deleteSubAssignmentsOfLostJob(jobId)) {
      void logRepair('sub-orphan-cleanup', {
        entityType: 'assignment',
        entityId: row.id,
        eventName: 'sub_assignment.orphan_cleanup',
        ...writeForAll(() => fillPlaceholders(currentTexts().auditOrphanRemoved, { id: row.id })),
        metadata: {
          orphanedEstimateId: row.estimateId,
          workStatus: row.workStatus,
          subCompanyName: row.subcontractorSnapshot?.companyName,
        },
      })
    }
  }
  // With 3 jobs missing and 2 of them lost, those 2 are cleaned up and the answer is false. With
  // none missing it is true.
  return lost.length === missing.length
}
