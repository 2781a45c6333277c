/*
 * Builds the starting payload of a job from its kind and the settings, without storing anything.
 * `kindOfJob` supplies the document type and the pricing fields that differ between the kinds, and
 * the rest is the same for both.
 */
import { HAIL_PANELS } from '../engine/hail/hailPanels'
import { getDefaultHailPricingMode } from '../engine/hail/hailPricingModes'
import {
  CURRENT_CALC_RULE_VERSION,
  resolveDefaultProfileId,
} from '../engine/regions/regionDefaults'
import { getDefaultCurrencyCode } from '../engine/regions/regions'
import { createPanel } from '../records/jobs/panelFields'
import { PRICING_UNIT_VERSION } from '../records/pricingUnit'
import type { JobPayload, Vehicle } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { todayIso } from '../utils/days'
import { listOfferedProfiles } from './offeredProfiles'

export type JobKind = 'HAGEL' | 'PARKSCHADEN'

/** The payload of a job on which nothing was entered yet. */
export function newJob(kind: JobKind, settings: AppSettings): JobPayload {
  // The default is picked from the offered tariffs only: with just 'zurich-2024' enabled, a job in
  // the default settings' region starts on that one instead of 'vffs-2025'.
  const offered = listOfferedProfiles(settings).map(({ id }) => id)
  return {
    ...kindOfJob(kind, settings.region),
    reportNumber: '',
    auftragsNr: '',
    notiz: '',
    techniker: '',
    demontageTechniker: '',
    profileId: resolveDefaultProfileId(settings.region, offered),
    customerId: null,
    privateCustomer: null,
    documentDate: todayIso(),
    // Without it the job would be read back as one from before the hourly rates.
    pricingUnitVersion: PRICING_UNIT_VERSION,
    calcRuleVersion: CURRENT_CALC_RULE_VERSION,
    vehicle: emptyVehicle(),
    panels: HAIL_PANELS.map(({ id, nameKey, defaultGlue }) => ({
      ...createPanel(id, nameKey),
      glueTech: defaultGlue,
    })),
    parkDamageItems: [],
    parkSurcharges: [],
    parkDentItems: [],
    parkDentPanelRR: [],
    parkDentServices: [],
    parkDiscountPercent: 0,
    parkPricingMode: 'ITEMIZED',
    parkFlatPriceCHF: 0,
    parkAnsatz: 0,
  }
}

/**
 * Parking damage starts directly as a work report, hail as an estimate. The region may be
 * undefined here and is passed on as it is.
 */
function kindOfJob(kind: JobKind, region: string | undefined): JobPayload {
  if (kind === 'PARKSCHADEN') {
    const parkCurrencyCode = getDefaultCurrencyCode(region)
    return { jobType: kind, documentType: 'arbeitsrapport', parkCurrencyCode }
  }
  // Where the region has no default mode, the key is left out rather than set to undefined.
  const hailPricingMode = getDefaultHailPricingMode(region)
  return {
    jobType: kind,
    documentType: 'kostenvoranschlag',
    ...(hailPricingMode && { hailPricingMode }),
  }
}

/**
 * A function, so that each job gets its own object and edits to one vehicle can't show up in
 * another.
 */
const emptyVehicle = (): Vehicle => ({
  make: '',
  model: '',
  year: '',
  color: '',
  licensePlate: '',
  insurance: '',
  schadenNr: '',
  chassisNr: '',
  kmStand: '',
})
