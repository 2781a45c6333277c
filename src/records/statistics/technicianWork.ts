import { splitByShares } from '../../engine/technicians/splitByShares'
import { resolveTechnicianShares } from '../../engine/technicians/technicianShares'
import { getJobNet } from '../jobs/jobMoney'
import { listTechnicians } from '../jobs/technicianNames'
import type { EstimateRecord } from '../types/estimate'
import { isCountableWorkReport } from './countedJobs'

/** Who pushed the dents of a job out. Work that names nobody was done by the owner himself. */
export function dentTechniciansOf(job: EstimateRecord, ownName: string) {
  const names = listTechnicians(job.estimatePayload?.techniker)
  return names.length === 0 && ownName && isCountableWorkReport(job) ? [ownName] : names
}

/** The part of each in the job, and what it is worth: together, to the cent, the job's net. */
export function splitTechnicianWork(job: EstimateRecord, names: readonly string[]) {
  const { technicianShareOverride, technicianShareDerived } = job
  const shares = resolveTechnicianShares(names, technicianShareOverride, technicianShareDerived)
  const values = splitByShares(getJobNet(job), shares)
  return names.map((name, index) => ({
    name,
    /** From 0 to 1. */
    share: shares[index] ?? 0,
    value: values[index] ?? 0,
  }))
}
