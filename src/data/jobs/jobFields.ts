import {
  fremdleistungenActive,
  hasPricedDemontageItems,
  nebenkostenActive,
  teilePreiseActive,
} from '../../engine/extras'
import { canonicalProfileId } from '../../engine/profiles'
import type { FieldRule } from '../merging/fieldRules'
import type { JobPanel, JobPayload, Vehicle } from '../records/estimate'
import { byContent, byExactContent, byFlag, byText, byValue, type Differs } from './fieldChecks'
import { panelsDiffer, panelTechniciansDiffer } from './panelFields'

type JobField = {
  /**
   * What two people can change at the same time, each without losing the change of the other. All
   * fields without one depend on each other: rates, region, currency and what is priced by them.
   */
  part?: FieldRule
  /** How a change is noticed that matters to documents which were sent, billed or approved. */
  price?: Differs<JobPayload>
  /** The same for what describes a job without changing its price. */
  description?: Differs<JobPayload>
  /** The same for who does the work. */
  assignment?: Differs<JobPayload>
  /** False where no price is made of it, so that typing there calculates nothing. */
  isPriced?: false
  /** Lists are searched for it. */
  isSearched?: true
}

/** The check counts only where the condition holds on either side. */
const whenEither =
  (condition: (job: JobPayload) => boolean, differs: Differs<JobPayload>): Differs<JobPayload> =>
  (a, b, name) =>
    (condition(a) || condition(b)) && differs(a, b, name)

type Panels = readonly JobPanel[] | undefined

const inPanels =
  (differs: (a: Panels, b: Panels) => boolean): Differs<JobPayload> =>
  (a, b) =>
    differs(a.panels, b.panels) || differs(a.customPanels, b.customPanels)

const PANELS: FieldRule = { rows: (id) => `panels.${id}`, whole: 'panels' }

/**
 * All that is to be said of a job's fields; the compiler asks for the line of a new one. The history
 * names changes in this order.
 */
export const JOB_FIELDS: { readonly [Name in keyof Required<JobPayload>]: JobField } = {
  // Rates, and what was set by hand in place of the tariff
  divider: { price: byValue },
  hourlyRateUsed: { price: byValue },
  demontageRateUsed: { price: byValue },
  mwstRateUsed: { price: byValue },
  discountUsed: { price: byValue },
  consumablesOverride: { price: byValue },
  preparationAWOverride: { price: byValue },
  preparationManual: { price: byFlag },
  vorbereitungBelongsToCustomer: { price: byFlag },
  vorrichtenStd: { price: byContent },
  kleinmaterialPercent: { price: byContent },

  // Parts, work of others and removal
  notiz: { part: 'notiz', description: byValue, isPriced: false },
  teilePreiseEnabled: {
    part: 'parts',
    price: (a, b) => teilePreiseActive(a) !== teilePreiseActive(b),
  },
  teileRabattApplies: { part: 'parts', price: whenEither(teilePreiseActive, byFlag) },
  beschaedigteTeilePreise: { part: 'parts', price: whenEither(teilePreiseActive, byContent) },
  beschaedigteTeile: {
    part: 'parts',
    price: whenEither(teilePreiseActive, byText),
    description: byValue,
  },
  fremdleistungen: { part: 'workOfOthers', price: byContent },
  fremdleistungenRabattApplies: {
    part: 'workOfOthers',
    price: whenEither(fremdleistungenActive, byFlag),
  },
  nebenkosten: { part: 'sideCosts', price: byContent },
  nebenkostenRabattApplies: { part: 'sideCosts', price: whenEither(nebenkostenActive, byFlag) },
  demontageErforderlich: { part: 'removal', description: byValue },
  demontageItems: {
    part: 'removal',
    price: whenEither(hasPricedDemontageItems, byContent),
    description: byContent,
  },

  // Tariff, customer and hail damage
  profileId: {
    // The editor writes the older form of an id anew.
    price: (a, b) => canonicalProfileId(a.profileId) !== canonicalProfileId(b.profileId),
  },
  customerId: { part: 'customer', price: byValue },
  panels: {
    part: PANELS,
    price: inPanels(panelsDiffer),
    assignment: inPanels(panelTechniciansDiffer),
  },
  /** Compared with `panels`. */
  customPanels: { part: PANELS },
  bvatFlatRates: { price: byExactContent },
  pauschalMode: { price: byContent },
  pauschalAW: { price: byContent },
  pauschalCHF: { price: byContent },
  hailPricingMode: { price: byContent },
  triageTierLabel: { price: byContent },
  triageTierPrice: { price: byContent },
  flatUnit: { price: byContent },
  flatHours: { price: byContent },
  flatPrice: { price: byContent },
  hailRnRItems: { part: 'hailRnRItems', price: byContent },

  // Parking damage
  parkDamageItems: { price: byExactContent },
  parkSurcharges: { price: byExactContent },
  parkDiscountPercent: { price: byExactContent },
  parkPricingMode: { price: byExactContent },
  parkFlatPriceCHF: { price: byExactContent },
  parkAnsatz: { price: byExactContent },
  parkCurrencyCode: { price: byContent },
  parkWholesale: { price: byFlag },
  parkSmartCustomPrepAw: { price: byContent },
  parkDentItems: { price: byContent },
  parkDentPanelRR: { price: byContent },
  parkDentServices: { price: byContent },

  // The document and who works on it
  techniker: { description: byValue, isSearched: true },
  auftragsNr: { part: 'auftragsNr', description: byValue, isPriced: false, isSearched: true },
  documentDate: { part: 'documentDate', description: byValue, isPriced: false },
  documentType: { part: 'number', description: byValue },
  vorbereitungTechniker: { assignment: byText },
  materialTechniker: { assignment: byText },
  demontageTechniker: { part: 'removal' },
  /** Its changes have names of their own. */
  vehicle: { part: { fields: {}, rest: (name) => `vehicle.${name}` }, isPriced: false },

  // Never changed alone: what changes them is told
  repairDate: { part: 'repairDate', isPriced: false },
  listDisplayDate: { part: 'status' },
  reportNumber: { part: 'number' },
  previousDocumentNumber: { part: 'number' },
  customerSnapshot: { part: 'customer' },
  privateCustomer: { part: 'customer' },
  docImportBatch: { part: 'docImportBatch' },
  subJobOrigin: { part: 'subJobOrigin' },
  originatedBySub: { part: 'originatedBySub' },
  jobType: { part: 'number' },

  // Pinned by a save; what they change shows in the total
  vdRateUsed: {},
  bvatMoneyDivider: {},
  calcRuleVersion: {},
  pricingUnitVersion: {},
  parkBvatSettings: {},
  parkSmartSettings: {},
  parkDentTableSettings: {},

  // Older jobs only
  vehicleMake: { part: 'vehicle.make' },
  vehicleModel: { part: 'vehicle.model' },
  vehiclePlate: { part: 'vehicle.licensePlate' },
  region: {},
  status: { part: 'status' },
  mwstPflichtig: {},
  vatRate: {},
  pricingProfile: {},
  profile: {},
}

export const listJobFields = (isMeant: (field: JobField) => unknown) =>
  (Object.keys(JOB_FIELDS) as (keyof JobPayload)[]).filter((name) => isMeant(JOB_FIELDS[name]))

/** What the history calls a change of the vehicle. */
export const VEHICLE_CHANGES: { readonly [Name in keyof Required<Vehicle>]: string } = {
  make: 'vehicle.model',
  model: 'vehicle.model',
  licensePlate: 'vehicle.licensePlate',
  color: 'vehicle.color',
  year: 'vehicle.year',
  insurance: 'vehicle.insurance',
  schadenNr: 'vehicle.schadenNr',
  policyNumber: 'vehicle.policyNumber',
  chassisNr: 'vehicle.chassisNr',
  kmStand: 'vehicle.kmStand',
  customFieldLabel: 'vehicle.customFieldLabel',
  customFieldValue: 'vehicle.customFieldValue',
}
