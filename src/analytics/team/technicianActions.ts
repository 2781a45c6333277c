/*
 * Writes down who has been paid for a job and how its worth is shared among the technicians. Both
 * actions hand changeStoredJob a function that makes the new job from the stored one, and another
 * that words the line for the history. They keep updatedAt as it was. People are found by their
 * normalized name, which is also the key in each of the maps, so case and outer spaces make no
 * difference.
 */
import { sum } from '../../engine/sum'
import {
  createFollowDerivedMarker,
  resolveTechnicianShares,
} from '../../engine/technicians/technicianShares'
import { findTechnicianIndex, normalizeTechnicianName } from '../../engine/technicians/technicians'
import { clampNumber, ownEntry } from '../../engine/values'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import type { HistoryLine } from '../../jobs/writeChange'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { getJobNet } from '../../records/jobs/jobMoney'
import { listTechnicians } from '../../records/jobs/technicianNames'
import type { TechnicianKind } from '../../records/statistics/technicianPayout'
import type { EstimateRecord, TechnicianShares } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { TechnicianPayoutRow } from './payoutRows'

/**
 * Trimmed because a job without a report number would begin with a space.
 */
const describe = (
  { reportNumber = '' }: EstimateRecord,
  line: Pick<HistoryLine, 'eventName' | 'metadata'> & { text: string; technician: string },
): HistoryLine => ({
  eventCategory: 'document',
  eventName: line.eventName,
  severity: 'audit',
  summary: `${reportNumber} ${line.text} | ${line.technician}`.trim(),
  metadata: { ...line.metadata, technician: line.technician, reportNumber },
})

/**
 * Notes that he has got his money for this job, or takes that back. It is no change of the work.
 * Whoever pays knows the part that he sees, so that one is paid, whatever the job says by now.
 */
export async function toggleTechnicianPaid(
  { id, value, payoutBaseHours }: Pick<TechnicianPayoutRow, 'id' | 'value' | 'payoutBaseHours'>,
  kind: TechnicianKind,
  technician: string,
  paid: boolean,
) {
  const t = currentTexts()
  const key = normalizeTechnicianName(technician)
  const isPdr = kind === 'pdr'
  // Repair and removal have their own marks and notes, so paying one leaves the other open.
  const field = isPdr ? 'technicianPaid' : 'demontageTechnicianPaid'
  const noteField = isPdr ? 'technicianPaidWork' : 'demontageTechnicianPaidWork'
  // Taken once and written to both the mark and the note. Equal times show that the note belongs
  // to this mark; with two clock readings they could differ, and the note would be ignored.
  const markedAt = new Date().toISOString()
  // Repair is noted as money and removal as hours, so a later change of the work can be set
  // against what was paid.
  const note = { markedAt, work: isPdr ? value : payoutBaseHours }
  await changeStoredJob(id, {
    right: 'always',
    preserveUpdatedAt: true,
    change(job) {
      // Takes his own entry out of a copy and leaves those of the others. Taking a payment back
      // then needs no more than storing the copy, and a job without a map starts with an empty
      // one.
      const { [key]: _before, ...others } = job[field] ?? {}
      const { [key]: _note, ...notes } = job[noteField] ?? {}
      return {
        ...job,
        [field]: paid ? { ...others, [key]: markedAt } : others,
        [noteField]: paid ? { ...notes, [key]: note } : notes,
      }
    },
    event: (job) =>
      describe(job, {
        eventName: paid ? 'document.technician_paid' : 'document.technician_unpaid',
        text: paid ? t.auditTechnicianPaid : t.auditTechnicianUnpaid,
        technician,
        metadata: { kind, paid },
      }),
  })
}

/** What he earned by the job. Null shares it evenly, "derived" by the panels of each. */
export type ShareChoice = number | null | 'derived'

/** The others keep their ratio. Missing where there is nobody to share with. */
export function changeShares(
  job: EstimateRecord,
  technician: string,
  choice: ShareChoice,
): TechnicianShares | undefined {
  // A name that is repeated counts once here, so "Anna, anna" is one person with nobody to share
  // with.
  const names = listTechnicians(job.estimatePayload?.techniker)
  const index = findTechnicianIndex(technician, names)
  if (names.length < 2 || index === null) return undefined
  if (choice === 'derived') return createFollowDerivedMarker()
  // Not the same as undefined: the empty map is stored and means an even split, undefined leaves
  // the job as it is.
  if (choice === null) return {}
  const net = getJobNet(job)
  // Written this way round so that NaN is refused along with zero and negative nets, as none of
  // them can be divided by.
  if (!(net > 0)) return undefined
  // 600 of 1000 is 0.6. More than the net becomes 1 and a negative amount 0, so the rest for the
  // others is never below zero.
  const own = clampNumber(choice / net, 0, 1, 0)
  const { technicianShareOverride, technicianShareDerived } = job
  // The shares in force now, whether by hand, by panel or even. The first change by hand thus
  // starts from what was seen before it.
  const now = resolveTechnicianShares(names, technicianShareOverride, technicianShareDerived)
  const others = sum(now.filter((_, place) => place !== index))
  // With 0.5, 0.3 and 0.2, raising the first to 0.6 leaves 0.4. The second had 0.3 of the others'
  // 0.5 and gets 0.4 × 0.6 = 0.24, the third 0.16. If the others had nothing, they split the rest
  // evenly. All shares together make 1.
  const shareOf = (place: number) => {
    if (place === index) return own
    const part = others > 0 ? (now[place] ?? 0) / others : 1 / (names.length - 1)
    return (1 - own) * part
  }
  return Object.fromEntries(
    names.map((name, place) => [normalizeTechnicianName(name), shareOf(place)]),
  )
}

export async function setTechnicianShare(jobId: string, technician: string, choice: ShareChoice) {
  const t = currentTexts()
  const key = normalizeTechnicianName(technician)
  // Tested by type, because an amount of 0 is a choice too and must not pass for null.
  const isAmount = typeof choice === 'number'
  // The keys follow the choice: a number takes "amount", null takes "even", and "derived" is its
  // own key.
  const texts = {
    amount: t.auditTechnicianShareChanged,
    even: t.auditTechnicianShareReset,
    derived: t.auditTechnicianShareFollowDerived,
  }
  await changeStoredJob(jobId, {
    right: 'always',
    preserveUpdatedAt: true,
    // An empty map is truthy, so the even split is stored as well. Without a result the job is
    // handed back unchanged.
    change(job) {
      const technicianShareOverride = changeShares(job, technician, choice)
      return technicianShareOverride ? { ...job, technicianShareOverride } : job
    },
    event: (_, job) =>
      describe(job, {
        eventName: 'document.technician_share_changed',
        text: texts[isAmount ? 'amount' : (choice ?? 'even')],
        technician,
        metadata: {
          kind: 'pdr',
          fraction: isAmount ? ownEntry(job.technicianShareOverride, key) : null,
          amount: isAmount ? choice : null,
          ...(choice === 'derived' && { followDerived: true }),
          currency: getJobCurrency(job),
        },
      }),
  })
}
