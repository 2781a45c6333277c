import { memo } from 'react'
import { useShallow } from 'zustand/react/shallow'
import {
  billsDemontageInPauschalMode,
  computeDemontagePauschalTotal,
  computeFremdleistungenTotal,
  computeNebenkostenTotal,
  computeTeileTotal,
  demontageItemsAwSum,
  demontageItemsList,
  fremdleistungenRabattApplicable,
  fremdleistungenRows,
  isLegacyDemontageRecord,
  isLegacyExtrasRecord,
  nebenkostenRabattApplicable,
  nebenkostenRows,
  teilePreiseActive,
  teileRabattApplicable,
} from '../../engine/extras'
import { isManualHailMode } from '../../engine/hail/hailPricingModes'
import { type DispatchModel, getDispatchModel } from '../../engine/profiles'
import type { CurrencyFormat, RoundFn } from '../../engine/types'
import { useJobSettings } from '../../jobs/jobSettings'
import { useSubFlags } from '../../jobs/subFlags'
import { useI18n } from '../../locales/LocaleProvider'
import {
  getDemontagePartsCatalogue,
  getFremdleistungenCatalogue,
} from '../../records/jobs/partCatalogues'
import type { JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { Card } from '../../ui/Card'
import { pickFields } from '../../utils/pickFields'
import { useSettledTotals } from '../jobTotals'
import { commitDemontageItems } from '../shared/demontageTechnician'
import { patchEstimate } from '../shared/patchEstimate'
import { useJobMoney } from '../shared/useJobMoney'
import { useIsPriceLocked } from '../shared/useLinkedInvoice'
import { DemontagePauschalSection } from './DemontagePauschalSection'
import { FremdleistungenSection } from './FremdleistungenSection'
import { NebenkostenSection } from './NebenkostenSection'
import { TeileSection } from './TeileSection'

/** What the extras are made of; dents typed into the grid leave these fields as they are. */
const EXTRA_FIELDS = [
  'beschaedigteTeile',
  'beschaedigteTeilePreise',
  'teilePreiseEnabled',
  'teileRabattApplies',
  'demontageErforderlich',
  'demontageItems',
  'fremdleistungen',
  'fremdleistungenRabattApplies',
  'nebenkosten',
  'nebenkostenRabattApplies',
  'pauschalMode',
  'hailPricingMode',
  'calcRuleVersion',
  'profileId',
] as const satisfies readonly (keyof JobPayload)[]

type Terms = {
  job: Pick<JobPayload, (typeof EXTRA_FIELDS)[number]>
  model: DispatchModel
  discountPercent: number
  roundFn: RoundFn
  currency: CurrencyFormat
  /** Only the workshop that bills the customer prices extras. */
  isEditable: boolean
  isVonSub: boolean
  isSubDevice: boolean
}

/** What a hail job bills beside the dents. */
export function ExtrasSections() {
  const job = useOpenJob(useShallow((open) => pickFields(open.currentEstimate, EXTRA_FIELDS)))
  const { currency, round } = useJobMoney()
  const { discountPercent } = useSettledTotals()
  const { isVonSub, isAuftraggeberSub, isSubDevice } = useSubFlags()
  const terms: Terms = {
    job,
    model: getDispatchModel(job.profileId),
    discountPercent,
    roundFn: round,
    currency,
    isEditable: !isVonSub && !isAuftraggeberSub && !isSubDevice && !isLegacyExtrasRecord(job),
    isVonSub,
    isSubDevice,
  }
  return (
    <Card flush>
      <JobTeile {...terms} />
      <JobDemontage {...terms} />
      <JobServices {...terms} />
    </Card>
  )
}

const JobTeile = memo(function JobTeile({
  job,
  roundFn,
  isEditable,
  isVonSub,
  isSubDevice,
  ...terms
}: Terms) {
  const priced = teilePreiseActive(job) && !isLegacyExtrasRecord(job)
  return (
    <TeileSection
      lines={job.beschaedigteTeile ?? undefined}
      prices={job.beschaedigteTeilePreise}
      onCommit={patchEstimate}
      priced={priced}
      pricingAllowed={isEditable}
      modeToggleVisible={isEditable || (priced && !isVonSub && !isSubDevice)}
      onSetPriced={(teilePreiseEnabled) => patchEstimate({ teilePreiseEnabled })}
      rabattApplies={teileRabattApplicable(job)}
      onSetRabattApplies={(teileRabattApplies) => patchEstimate({ teileRabattApplies })}
      discountPercent={terms.discountPercent}
      roundFn={roundFn}
      currency={terms.currency}
      total={computeTeileTotal(job, roundFn)}
    />
  )
})

const JobDemontage = memo(function JobDemontage({
  job,
  model,
  roundFn,
  isEditable,
  currency,
}: Terms) {
  const { t } = useI18n()
  const parts = getDemontagePartsCatalogue(useJobSettings(), t)
  const isAustrian = model === 'austrian'
  const isSuppressed = Boolean(job.pauschalMode) && !billsBesideFlatRate(job, model)
  // Where all is priced by hand, removal work is too, beside the panels.
  const isManual = isManualHailMode(job.hailPricingMode)
  return (
    <DemontagePauschalSection
      value={job.demontageErforderlich ?? undefined}
      onChangeValue={(demontageErforderlich) => patchEstimate({ demontageErforderlich })}
      items={demontageItemsList(job)}
      onCommitItems={commitDemontageItems}
      parts={parts}
      isLegacyRecord={isManual || isLegacyDemontageRecord(job)}
      allowPricing={!isManual}
      allowPauschal={isEditable}
      pauschalSuppressed={isSuppressed}
      awStep={isAustrian ? 0.01 : 0.5}
      awUnitLabel={isAustrian ? t.stdUnit : model === 'upex' ? t.upexUnitLabel : t.aw}
      currency={currency}
      awTotal={isSuppressed ? 0 : demontageItemsAwSum(job)}
      pauschalTotal={isSuppressed ? 0 : computeDemontagePauschalTotal(job, roundFn)}
      saveLocked={useIsPriceLocked()}
    />
  )
})

/** Whether removal work is billed on its own where the repair is one figure. */
function billsBesideFlatRate(job: Terms['job'], model: DispatchModel) {
  if (model === 'upex') return false
  return model === 'austrian' || model === 'bvat' || billsDemontageInPauschalMode(job)
}

/** One setting offers both; what a job already holds stays in sight without it. */
const JobServices = memo(function JobServices({
  job,
  roundFn,
  isEditable,
  isVonSub,
  isSubDevice,
  ...terms
}: Terms) {
  const { t } = useI18n()
  const settings = useJobSettings()
  const isOffered = isEditable && settings.fremdleistungenEnabled === true
  const isShown = (rows: readonly unknown[]) =>
    isOffered || (rows.length > 0 && !isVonSub && !isSubDevice)
  const services = fremdleistungenRows(job)
  const costs = nebenkostenRows(job)
  const shared = {
    discountPercent: terms.discountPercent,
    currency: terms.currency,
    allowEdit: isEditable,
  }
  return (
    <>
      {isShown(services) && (
        <FremdleistungenSection
          {...shared}
          rows={services}
          rabattApplies={fremdleistungenRabattApplicable(job)}
          onCommit={({ rows, rabattApplies }) =>
            patchEstimate({ fremdleistungen: rows, fremdleistungenRabattApplies: rabattApplies })
          }
          total={computeFremdleistungenTotal(job, roundFn)}
          catalog={getFremdleistungenCatalogue(settings, t)}
        />
      )}
      {isShown(costs) && (
        <NebenkostenSection
          {...shared}
          rows={costs}
          rabattApplies={nebenkostenRabattApplicable(job)}
          onCommit={({ rows, rabattApplies }) =>
            patchEstimate({ nebenkosten: rows, nebenkostenRabattApplies: rabattApplies })
          }
          total={computeNebenkostenTotal(job, roundFn)}
        />
      )}
    </>
  )
})
