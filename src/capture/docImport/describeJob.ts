/*
 * Gathers from the open job what an import needs, in three parts: the context to detect kinds, the
 * one to analyze a document and the one to plan the changes. All of them rest on the same pricing
 * and totals, so rate, currency and rounding agree between analysis, plan and display. Values that
 * the job doesn't have are mostly left out as keys instead of being set to undefined. The
 * functions returned keep the state of this call, so a changed job needs a new description.
 */
import { formatMoney, formatMoneyParts, getPanelLabel } from '../../engine/format'
import { calculatePanelAw, type DentCounts } from '../../engine/hail/panelAw'
import { HAIL_PROFILES } from '../../engine/hail/swissTariffs'
import { getDispatchModel } from '../../engine/profiles'
import { awToMoney } from '../../engine/regions/regions'
import { ownEntry } from '../../engine/values'
import { computeJobTotals } from '../../jobs/computeJobTotals'
import { getCurrentPricing } from '../../jobs/pricing/currentPricing'
import { getOpenJobMoney } from '../../jobs/pricing/openJobMoney'
import { getSubFlags } from '../../jobs/subFlags'
import type { OpenJob } from '../../state/openJob'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import type { AnalysisContext, DocKindContext } from './documentTypes'
import type { PlanContext } from './plan/importPlan'

export type ImportJob = ReturnType<typeof describeJob>

/** All that an import has to know of the job that it goes into. */
export function describeJob(open: OpenJob) {
  const { currentEstimate: job, openRecord, currentEstimateId } = open
  const pricing = getCurrentPricing(open)
  const { texts: t, settings, ownSettings } = pricing
  const { calc } = computeJobTotals(job, pricing)
  const { currency, round } = getOpenJobMoney(open, settings)
  const { isVonSub, isAuftraggeberSub, isSubDevice } = getSubFlags(open)
  // A subcontractor's job carries no extras.
  const mayHaveExtras = !isVonSub && !isAuftraggeberSub && !isSubDevice
  // Undefined for a profile that is not among these tariffs. The analysis then gets no baseAwFor,
  // no preparation units and no factor for mixed sizes.
  const tariff = ownEntry(HAIL_PROFILES, job.profileId)
  const { preparationAW, mixedSizeSecondaryFactor } = tariff?.rules ?? {}
  const hourlyRate = calc?.effectiveHourlyRate

  // Calculates with the settings, rate and rule version of this job, so that the result can be
  // compared with the job's own figures. Only the dent sizes go in, without marks such as
  // aluminium, and only the base units come out.
  const baseAwFor = (dentSizes: DentCounts) =>
    tariff &&
    calculatePanelAw(
      { dentSizes },
      tariff,
      HAIL_PROFILES,
      settings,
      undefined,
      job.vdRateUsed,
      job.calcRuleVersion,
    ).baseAW
  const writeMoney = (amount: number) => formatMoney(amount, currency)

  // An empty region counts as "CH", like a missing one.
  const kinds: DocKindContext = {
    region: ownSettings.region || 'CH',
    profileId: job.profileId,
    dispatchModel: getDispatchModel(job.profileId),
  }
  // Both permissions for extras depend on the same condition, so a subcontractor's job refuses
  // foreign services and part prices alike.
  const analysis: AnalysisContext = {
    t,
    profileId: job.profileId,
    ...(tariff && { baseAwFor }),
    ...(mixedSizeSecondaryFactor !== undefined && {
      mixedSecondaryFactor: mixedSizeSecondaryFactor,
    }),
    formatMoney: writeMoney,
    money: {
      fremdAllowed: mayHaveExtras,
      teilePricingAllowed: mayHaveExtras,
      ...(preparationAW !== undefined && { preparationAW }),
      ...(hourlyRate !== undefined && { currentHourlyRate: hourlyRate }),
    },
  }
  const documentLocale = resolveEstimateDocumentLanguage(settings, openRecord)
  // A job without an id has not been stored yet. Where the totals give no discount, the plan works
  // with 0.
  const plan: PlanContext = {
    t,
    job,
    isSaved: currentEstimateId !== null,
    ...(hourlyRate !== undefined && { currentHourlyRate: hourlyRate }),
    discountPercent: calc?.effectiveDiscountPercent ?? 0,
    roundMoney: round,
    ...(documentLocale !== undefined && { documentLocale }),
  }
  return {
    kinds,
    analysis,
    plan,
    isFremdleistungenEnabled: ownSettings.fremdleistungenEnabled === true,
    formatMoney: writeMoney,
    splitMoney: (amount: number) => formatMoneyParts(amount, currency),
    /** What work units cost here; nothing where the job has no rate. */
    moneyForAw: (aw: number) =>
      hourlyRate ? writeMoney(round(awToMoney(aw, hourlyRate))) : undefined,
    // Falls back to the bare id for a panel that the job doesn't have, so the caller gets a text
    // in any case.
    labelForPanel(panelId: string) {
      const panel = job.panels?.find(({ id }) => id === panelId)
      return panel ? getPanelLabel(panel, t) : panelId
    },
  }
}
