/*
 * Lists the names of changed fields that bear on the price of a job. The totals are taken from the
 * two records, everything else from the two payloads, which run through one table of checks.
 * Panels have a table of their own, whose findings are reported together under the single name
 * panels.
 */
import type { EstimateRecord, JobPanel, JobPayload } from '../../data/records/estimate'
import {
  fremdleistungenActive,
  hasPricedDemontageItems,
  nebenkostenActive,
  teilePreiseActive,
} from '../../engine/extras'
import { canonicalProfileId } from '../../engine/profiles'
import {
  byContent,
  byExactContent,
  byFlag,
  byValue,
  type Check,
  contentDiffers,
  findChanges,
  type PayloadCheck,
  whenEither,
} from './payloadChecks'

/**
 * The order here is the order of the reported names. A check inside whenEither is skipped while
 * its condition fails on both sides: changed part prices count for nothing as long as part prices
 * are inactive before and after. Switching them off still counts, because one side had them
 * active.
 */
const PRICE_CHECKS: readonly PayloadCheck[] = [
  byValue('divider'),
  byValue('hourlyRateUsed'),
  byValue('demontageRateUsed'),
  byValue('mwstRateUsed'),
  byValue('discountUsed'),
  byValue('consumablesOverride'),
  byValue('preparationAWOverride'),
  byFlag('preparationManual'),
  ['teilePreiseEnabled', (a, b) => teilePreiseActive(a) !== teilePreiseActive(b)],
  whenEither(teilePreiseActive, byFlag('teileRabattApplies')),
  whenEither(teilePreiseActive, byContent('beschaedigteTeilePreise')),
  whenEither(teilePreiseActive, [
    'beschaedigteTeile',
    (a, b) => (a.beschaedigteTeile ?? '') !== (b.beschaedigteTeile ?? ''),
  ]),
  byContent('fremdleistungen'),
  whenEither(fremdleistungenActive, byFlag('fremdleistungenRabattApplies')),
  byContent('nebenkosten'),
  whenEither(nebenkostenActive, byFlag('nebenkostenRabattApplies')),
  whenEither(hasPricedDemontageItems, byContent('demontageItems')),
  // The editor writes the older form of an id anew.
  ['profileId', (a, b) => canonicalProfileId(a.profileId) !== canonicalProfileId(b.profileId)],
  byValue('customerId'),
  [
    'panels',
    (a, b) => panelsDiffer(a.panels, b.panels) || panelsDiffer(a.customPanels, b.customPanels),
  ],
  byExactContent('bvatFlatRates'),
  byExactContent('parkDamageItems'),
  byExactContent('parkSurcharges'),
  byExactContent('parkDiscountPercent'),
  byExactContent('parkPricingMode'),
  byExactContent('parkFlatPriceCHF'),
  byExactContent('parkAnsatz'),
]

/** Of the technician nothing is said here: he changes no price. */
const PANEL_CHECKS: readonly Check<JobPanel>[] = [
  ['dentSizes.small', (a, b) => a.dentSizes?.small !== b.dentSizes?.small],
  ['dentSizes.medium', (a, b) => a.dentSizes?.medium !== b.dentSizes?.medium],
  ['dentSizes.large', (a, b) => a.dentSizes?.large !== b.dentSizes?.large],
  ['aluminium', (a, b) => a.aluminium !== b.aluminium],
  ['hfSteel', (a, b) => a.hfSteel !== b.hfSteel],
  ['glueTech', (a, b) => a.glueTech !== b.glueTech],
  ['vordrucken', (a, b) => a.vordrucken !== b.vordrucken],
  ['manualAW', (a, b) => (a.manualAW ?? 0) !== (b.manualAW ?? 0)],
  ['demontageAW', (a, b) => (a.demontageAW ?? 0) !== (b.demontageAW ?? 0)],
  ['neuTeil', (a, b) => Boolean(a.neuTeil) !== Boolean(b.neuTeil)],
  ['customLabel', (a, b) => (a.customLabel ?? '') !== (b.customLabel ?? '')],
  ['bvatDentCounts', (a, b) => contentDiffers(a.bvatDentCounts, b.bvatDentCounts)],
]

/** Panels are compared by their place in the list. */
export function panelsDiffer(a: readonly JobPanel[] = [], b: readonly JobPanel[] = []) {
  if (a.length !== b.length) return true
  // Since places are compared, swapping two different panels is a change even though the same
  // panels remain. The strict checks also tell a missing flag from false: aluminium going from
  // undefined to false is reported, while neuTeil doing the same is not.
  return a.some((panel, index) => {
    const other = b[index]
    return !other || findChanges(PANEL_CHECKS, panel, other).length > 0
  })
}

/** What matters to documents that were already sent, billed or approved. */
export function diffPriceFields(
  storedRecord: EstimateRecord,
  editedRecord: EstimateRecord,
  storedPayload: JobPayload,
  editedPayload: JobPayload,
): string[] {
  // A missing total counts as 0. The tolerance absorbs rounding: 500 against 500.0005 differs by
  // 0.0005 and is left out, 500 against 500.01 is reported.
  const difference = (editedRecord.totalCHF ?? 0) - (storedRecord.totalCHF ?? 0)
  return [
    ...(Math.abs(difference) > 0.001 ? ['totalCHF'] : []),
    ...findChanges(PRICE_CHECKS, storedPayload, editedPayload),
  ]
}
