import { useCallback, useEffect, useRef, useState } from 'react'
import {
  readSplitCars,
  readSplitFacts,
  type SplitFacts,
} from '../../invoicing/split/readSplitFacts'
import { findBlockerText } from '../../jobs/lifecycle/findBlockerText'
import { hasInsurer } from '../../records/jobs/jobKind'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { listenToWrites } from '../../storage/writtenRows'

/** The job is billed otherwise, or nobody knows whom to bill. */
const findReason = async (job: EstimateRecord) =>
  (await findBlockerText(job)) ?? (hasInsurer(job) ? undefined : currentTexts().insuranceNotNamed)

/** Missing when they could not be read: the repair can be billed without them. */
function readCars({ job, price, billing: { insuranceInvoice, customerInvoice } }: SplitFacts) {
  const pairIds = [insuranceInvoice, customerInvoice].flatMap((invoice) => invoice?.id ?? [])
  return readSplitCars(job, price, pairIds).catch((failure) => {
    console.warn('[insurance] the replacement cars were not read', failure)
    return undefined
  })
}

/** All that the dialog of an insurance case stands on, as it is stored by now. */
export async function readCaseFacts(jobId: string) {
  const [facts, assignment] = await Promise.all([
    readSplitFacts(jobId),
    estimateRepo.readAssignmentOfJob(jobId),
  ])
  const isOpen = facts.billing.state === 'open'
  return {
    ...facts,
    assignment,
    /** The amounts stand on them. */
    cars: await readCars(facts),
    /** Why nothing can be split. */
    blocked: isOpen ? await findReason(facts.job) : undefined,
  }
}

export type CaseFacts = Awaited<ReturnType<typeof readCaseFacts>>

const TABLES = [
  'estimates',
  'invoices',
  'receipts',
  'rentalAgreements',
  'assignments',
  'insurance_workflows',
] as const

/** Follows what any window or device does to the case. `refresh` gives the newest state at once. */
export function useCaseFacts(start: CaseFacts) {
  const [facts, setFacts] = useState(start)
  const readings = useRef(0)
  const { id } = start.job
  const refresh = useCallback(async () => {
    readings.current += 1
    const reading = readings.current
    const newest = await readCaseFacts(id)
    // One that was overtaken knows less.
    if (reading === readings.current) setFacts(newest)
  }, [id])
  useEffect(() => {
    const follow = () =>
      void refresh().catch((failure) => console.warn('[insurance] not read again', failure))
    const stops = TABLES.map((table) => listenToWrites(table, follow))
    return () => stops.forEach((stop) => void stop())
  }, [refresh])
  return { facts, refresh }
}
