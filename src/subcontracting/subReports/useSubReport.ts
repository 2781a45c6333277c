/*
 * Gathers for the display of one report what its subcontractor asks for, what is due to him and
 * the figures behind it. The hook reads the job, the settings and the list of principals from
 * their stores, and describe derives the rest whenever one of the three changes.
 */
import { useMemo } from 'react'
import { getJobFigures } from '../../jobs/pricing/jobFigures'
import { getSubPricing, priceSubJob } from '../../jobs/pricing/subAmountOfJob'
import {
  computeVonSubPaymentDelta,
  getVonSubClaim,
  getVonSubDue,
  resolveVonSubTerms,
} from '../../jobs/pricing/vonSubAmount'
import { roundCents } from '../../records/subPayment/subAmount'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { useStoredJob } from '../useStoredJob'

function describe(
  job: EstimateRecord,
  userSettings: AppSettings,
  principals: readonly AuftraggeberRecord[],
) {
  const { originatedBySub: origin } = job
  if (!origin) return undefined
  const { region } = userSettings
  const due = getVonSubDue(job, region)
  // The difference below is due minus claim: 700 due against 800 claimed gives -100, so a negative
  // value means he gets less.
  const claim = getVonSubClaim(job, region)
  // The values the hook subscribed to go last and win over those of getSubPricing, so the memo's
  // dependencies match what is priced.
  const { totals } = priceSubJob(job, { ...getSubPricing(), userSettings, principals })
  return {
    job,
    origin,
    terms: resolveVonSubTerms(origin),
    due,
    /** What the subcontractor asks for, and how much more or less he gets. */
    claim,
    difference: roundCents(due.amount - claim),
    delta: computeVonSubPaymentDelta(job, region),
    figures: getJobFigures(totals),
  }
}

export type SubReport = NonNullable<ReturnType<typeof describe>>

/** A report that a subcontractor wrote, as it stands: null where there is none, nothing until it was read. */
export function useSubReport(jobId: string) {
  const job = useStoredJob(jobId)
  const settings = useSettings()
  const principals = useMasterLists((lists) => lists.auftraggeber)
  return useMemo(
    () => job && (describe(job, settings, principals) ?? null),
    [job, settings, principals],
  )
}
