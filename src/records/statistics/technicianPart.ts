/*
 * Works out what one technician did on a job and whether he has been paid for just that. The job's
 * value and units are split first, then the result is compared with the work noted when he was
 * marked as paid. If the two differ, the part counts as unpaid again and the earlier work is given
 * beside it.
 */
import { round2 } from '../../engine/money'
import { normalizeTechnicianName } from '../../engine/technicians/technicians'
import { ownEntry } from '../../engine/values'
import { getJobNet } from '../jobs/jobMoney'
import type { EstimateRecord } from '../types/estimate'
import { awPerHourForProfile, demontageTechniciansOf, totalDemontageAw } from './demontageStats'
import type { TechnicianKind } from './technicianPayout'
import { dentTechniciansOf, splitTechnicianWork } from './technicianWork'

/** What a technician did on a job. */
export type TechnicianPart = { value: number; demontageAW: number; payoutBaseHours: number }

/**
 * Not paid and without paidBefore means that no payment is marked. With paidBefore, money was paid
 * for another amount of work.
 */
export type PaidPart = {
  /** All of it. */
  paid: boolean
  /** What he got his money for before his part changed. */
  paidBefore?: TechnicianPart
}

export const listTechniciansOf = (job: EstimateRecord, kind: TechnicianKind, ownName: string) =>
  kind === 'pdr' ? dentTechniciansOf(job, ownName) : demontageTechniciansOf(job)

/** Less comes from rounding. */
const LEAST_CHANGE = 0.005

function readPaidPart(
  job: EstimateRecord,
  kind: TechnicianKind,
  name: string | undefined,
  now: TechnicianPart,
): PaidPart {
  const isPdr = kind === 'pdr'
  const key = normalizeTechnicianName(name)
  const markedAt = ownEntry(isPdr ? job.technicianPaid : job.demontageTechnicianPaid, key)
  const noted = ownEntry(isPdr ? job.technicianPaidWork : job.demontageTechnicianPaidWork, key)
  // A note counts only if it belongs to the present mark, which its markedAt shows. Otherwise
  // there is nothing to compare and the mark alone decides.
  if (!markedAt || noted?.work === undefined || noted.markedAt !== markedAt) {
    return { paid: Boolean(markedAt) }
  }
  const { work } = noted
  if (Math.abs(work - (isPdr ? now.value : now.payoutBaseHours)) < LEAST_CHANGE) {
    return { paid: true }
  }
  // Only hours are noted, so the units are derived from them: 3 hours are 30 units, or 3 on the
  // Austrian list.
  const hours = { payoutBaseHours: work, demontageAW: work * awPerHourForProfile(job) }
  return { paid: false, paidBefore: { ...now, ...(isPdr ? { value: work } : hours) } }
}

/** The part of one of those who worked on the job, and whether he has got his money for it. */
export function readTechnicianPart(
  job: EstimateRecord,
  kind: TechnicianKind,
  names: readonly string[],
  index: number,
): TechnicianPart & PaidPart {
  const even = { share: 1 / names.length, value: round2(getJobNet(job) / names.length) }
  // Dent work follows its own split, and falls back to even shares if that has no entry for him.
  // Removal is always even: a net of 1000 among three gives each 333.33.
  const { share, value } = (kind === 'pdr' && splitTechnicianWork(job, names)[index]) || even
  const demontageAW = totalDemontageAw(job) * share
  const part = { value, demontageAW, payoutBaseHours: demontageAW / awPerHourForProfile(job) }
  return { ...part, ...readPaidPart(job, kind, names[index], part) }
}
