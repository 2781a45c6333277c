/*
 * Turns the records of a business into the figures of the analytics, in two steps. The first does
 * once what no filter changes: it picks the invoices that count, with their balances, the
 * currencies and regions on offer, and the jobs of the team. The second takes that result and is
 * run for each filter. Both read the records in chunks and hand the caller's signal on to whatever
 * does the reading.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import type { TextTable } from '../../locales/types'
import { personFullName } from '../../records/contacts/personFullName'
import { getInvoiceCurrency } from '../../records/invoices/invoiceFacts'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { listCountedInvoices } from '../../records/statistics/countedInvoices'
import { withoutSubDelegatedJobs } from '../../records/statistics/countedJobs'
import { technicianDemontageStats } from '../../records/statistics/demontageStats'
import { hasUnpaidWork } from '../../records/statistics/paidWork'
import { revenueByMonth } from '../../records/statistics/revenueByMonth'
import type { StatsFilter } from '../../records/statistics/statsFilter'
import { inChunks } from '../../records/statistics/statsSources'
import { findPayoutSettings, type TechnicianKind } from '../../records/statistics/technicianPayout'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { computeConversionFunnel } from './conversionFunnel'
import { computeKpis } from './keyFigures'
import { computeAuftraggeberAnalytics } from './principalFigures'
import { computeReceivablesAging, computeTopOverdueCustomers } from './receivables'
import { computeSubcontractorAnalytics } from './subcontractorFigures'
import { computeTechnicianStats } from './technicianFigures'
import { computeCustomerTypeSplit, computeTopCustomers } from './topCustomers'
import { computeTopInsurers } from './topInsurers'
import {
  computeDamageMix,
  computeDentSizeMix,
  computeDiscountStats,
  computeTopPanels,
  computeVehicleMakes,
} from './workFigures'

/** All that the figures are made of. */
export type Business = {
  jobs: readonly EstimateRecord[]
  invoices: readonly InvoiceRecord[]
  /**
   * Together with the cancelled ids this decides which jobs are kept from the team's tables. The
   * figures of the subcontractors get it as well.
   */
  liveAssignments: ReadonlyMap<string, SubAssignment>
  cancelledAssignmentIds: ReadonlySet<string>
  statements: ReadonlyMap<string, SubBillingStatement>
  subcontractors: readonly SubcontractorRecord[]
  principals: readonly AuftraggeberRecord[]
  settings: AppSettings
}

/**
 * Composed as personFullName does it for others; the technician figures get the result as the
 * user's own name.
 */
export const getOwnName = ({ firstName, surname }: AppSettings) =>
  personFullName({ firstName, surname })

/** Between which the user can choose. */
async function listChoices({ jobs, invoices, settings }: Business, signal?: AbortSignal) {
  // A set keeps the order in which values come in: the currencies of the invoices first, then
  // those of the jobs, and the default of the region last unless it was there already.
  const currencies = new Set(invoices.map((invoice) => getInvoiceCurrency(invoice)))
  const regions = new Set<string>()
  for await (const chunk of inChunks(jobs, signal)) {
    for (const job of chunk) {
      currencies.add(getJobCurrency(job))
      // A job without a region, or with an empty one, is offered as 'CH'.
      regions.add(job.region || 'CH')
    }
  }
  // Added in any case, so there is a currency to choose even without a single record. The regions
  // have no such default: without jobs their list is empty.
  currencies.add(getDefaultCurrencyCode(settings.region))
  return { currencies: [...currencies], regions: [...regions] }
}

/** What holds for every filter, so that a choice need not wait for it again. */
export async function prepareBusiness(business: Business, signal?: AbortSignal) {
  // Later spreads win over earlier ones, so what listCountedInvoices returns replaces a field of
  // the same name in the business. The choices are still made from the business as it was handed
  // in, and so include the currencies of invoices that may not count.
  const { jobs, invoices, settings, liveAssignments, cancelledAssignmentIds } = business
  return {
    ...business,
    ...(await listCountedInvoices(jobs, invoices, settings.region, signal)),
    ...(await listChoices(business, signal)),
    teamJobs: withoutSubDelegatedJobs(jobs, liveAssignments, cancelledAssignmentIds),
  }
}

/**
 * Taken from the function itself, so that a field added to its result is known to computeFigures
 * too.
 */
export type PreparedBusiness = Awaited<ReturnType<typeof prepareBusiness>>

/** One after the other, with turns for the window: a newer choice ends them in their middle. */
export async function computeFigures(
  business: PreparedBusiness,
  filter: StatsFilter,
  texts: TextTable,
  signal?: AbortSignal,
) {
  // teamJobs has to be a part of jobs: excludesSubWork only compares their lengths. With 10 jobs,
  // 8 of them for the team, it is true, whatever the filter says.
  const { jobs, teamJobs, invoices, balances, settings } = business
  /** A sequence is read once: each figure gets its own. */
  const read = () => ({
    estimateChunks: inChunks(jobs, signal),
    invoiceChunks: inChunks(invoices, signal),
    balances,
  })
  // Only missing terms become 30 days; terms of 0 days stay 0.
  const termsDays = settings.paymentTermsDays ?? 30
  // The kind is fixed here, while the name is asked for later, once for each technician that the
  // figures come upon.
  const findPayout = (kind: TechnicianKind) => (name: string) =>
    findPayoutSettings(settings, kind, name)
  // Only the technician figures read this, so one sequence is enough. A second reader would need
  // its own, or it would find this one used up.
  const team = { estimateChunks: inChunks(teamJobs, signal) }
  // The fields are worked out in the order in which they stand, and each is awaited before the
  // next read() is called. If one fails, the whole promise fails: there are no figures with gaps.
  return {
    kpis: await computeKpis(filter, read()),
    monthly: await revenueByMonth(filter, read()),
    aging: await computeReceivablesAging(filter, read(), termsDays),
    topOverdue: await computeTopOverdueCustomers(filter, read(), termsDays),
    topCustomers: await computeTopCustomers(filter, read()),
    topInsurers: await computeTopInsurers(filter, read()),
    typeSplit: await computeCustomerTypeSplit(filter, read()),
    funnel: await computeConversionFunnel(filter, read()),
    damageMix: await computeDamageMix(filter, read()),
    dentSize: await computeDentSizeMix(filter, read()),
    topPanels: await computeTopPanels(filter, read(), texts),
    vehicleMakes: await computeVehicleMakes(filter, read()),
    discount: await computeDiscountStats(filter, read()),
    technicians: await computeTechnicianStats(
      filter,
      team,
      getOwnName(settings),
      findPayout('pdr'),
    ),
    demontageTechnicians: await technicianDemontageStats(filter, read(), findPayout('rr')),
    subAnalytics: await computeSubcontractorAnalytics(filter, {
      ...read(),
      assignments: business.liveAssignments,
      statements: business.statements,
      subcontractors: business.subcontractors,
      principals: business.principals,
      userSettings: settings,
    }),
    aufAnalytics: await computeAuftraggeberAnalytics(filter, {
      ...read(),
      principals: business.principals,
    }),
    /** The tables of the team leave some jobs out, and say so. */
    excludesSubWork: teamJobs.length < jobs.length,
    excludesUnfinished: await hasUnfinishedJobs(filter, inChunks(jobs, signal)),
  }
}

export type AnalyticsResult = Awaited<ReturnType<typeof computeFigures>>

/**
 * Says whether the filter leaves any work that is not paid yet. It ends at the first chunk that
 * has some, and the chunks after it are not read; without jobs the answer is false.
 */
async function hasUnfinishedJobs(
  filter: StatsFilter,
  chunks: AsyncIterable<readonly EstimateRecord[]>,
): Promise<boolean> {
  for await (const chunk of chunks) {
    if (hasUnpaidWork(chunk, filter)) return true
  }
  return false
}
