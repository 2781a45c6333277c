import {
  fremdleistungenActive,
  hasPricedDemontageItems,
  nebenkostenActive,
  teilePreiseActive,
} from '../../engine/extras'
import { canonicalProfileId } from '../../engine/profiles'
import type { TextKey } from '../../locales/types'
import type { FieldRule } from '../merging/fieldRules'
import type { JobPanel, JobPayload, Vehicle } from '../types/estimate'
import { byContent, byExactContent, byFlag, byText, byValue, type Differs } from './fieldChecks'
import { panelsDiffer, panelTechniciansDiffer } from './panelFields'

type JobField = {
  /** As the editor names it. Without a name it shows in the price alone. */
  label?: TextKey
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
  hourlyRateUsed: { label: 'ansatz', price: byValue },
  demontageRateUsed: { label: 'ansatzDemontageLabel', price: byValue },
  mwstRateUsed: { label: 'vat', price: byValue },
  discountUsed: { label: 'discountPercent', price: byValue },
  consumablesOverride: { label: 'consumables', price: byValue },
  preparationAWOverride: { label: 'preparation', price: byValue },
  preparationManual: { price: byFlag },
  vorbereitungBelongsToCustomer: { price: byFlag },
  vorrichtenStd: { label: 'vorrichten', price: byContent },
  kleinmaterialPercent: { label: 'kleinmaterial', price: byContent },

  // Parts, work of others and removal
  notiz: { label: 'notiz', part: 'notiz', description: byValue, isPriced: false },
  teilePreiseEnabled: {
    part: 'parts',
    price: (a, b) => teilePreiseActive(a) !== teilePreiseActive(b),
  },
  teileRabattApplies: { part: 'parts', price: whenEither(teilePreiseActive, byFlag) },
  beschaedigteTeilePreise: {
    label: 'beschaedigteTeile',
    part: 'parts',
    price: whenEither(teilePreiseActive, byContent),
  },
  beschaedigteTeile: {
    label: 'beschaedigteTeile',
    part: 'parts',
    price: whenEither(teilePreiseActive, byText),
    description: byValue,
  },
  fremdleistungen: { label: 'fremdleistungen', part: 'workOfOthers', price: byContent },
  fremdleistungenRabattApplies: {
    part: 'workOfOthers',
    price: whenEither(fremdleistungenActive, byFlag),
  },
  nebenkosten: { label: 'nebenkosten', part: 'sideCosts', price: byContent },
  nebenkostenRabattApplies: { part: 'sideCosts', price: whenEither(nebenkostenActive, byFlag) },
  demontageErforderlich: { label: 'deMontage', part: 'removal', description: byValue },
  demontageItems: {
    label: 'deMontage',
    part: 'removal',
    price: whenEither(hasPricedDemontageItems, byContent),
    description: byContent,
  },

  // Tariff, customer and hail damage
  profileId: {
    label: 'pricingTable',
    // The editor writes the older form of an id anew.
    price: (a, b) => canonicalProfileId(a.profileId) !== canonicalProfileId(b.profileId),
  },
  customerId: { label: 'kunde', part: 'customer', price: byValue },
  panels: {
    part: PANELS,
    price: inPanels(panelsDiffer),
    assignment: inPanels(panelTechniciansDiffer),
  },
  /** Compared with `panels`. */
  customPanels: { part: PANELS },
  bvatFlatRates: { price: byExactContent },
  pauschalMode: { price: byContent },
  pauschalAW: { label: 'pauschalModeAW', price: byContent },
  pauschalCHF: { label: 'parkFlatPriceLabelBase', price: byContent },
  hailPricingMode: { price: byContent },
  triageTierLabel: { price: byContent },
  triageTierPrice: { price: byContent },
  flatUnit: { price: byContent },
  flatHours: { price: byContent },
  flatPrice: { label: 'parkFlatPriceLabelBase', price: byContent },
  hailRnRItems: { label: 'deMontage', part: 'hailRnRItems', price: byContent },

  // Parking damage
  parkDamageItems: { label: 'damageInput', price: byExactContent },
  parkSurcharges: { label: 'zuschlaege', price: byExactContent },
  parkDiscountPercent: { label: 'discountPercent', price: byExactContent },
  parkPricingMode: { price: byExactContent },
  parkFlatPriceCHF: { label: 'parkFlatPriceLabelBase', price: byExactContent },
  parkAnsatz: { label: 'ansatz', price: byExactContent },
  parkCurrencyCode: { label: 'currency', price: byContent },
  parkWholesale: { price: byFlag },
  parkSmartCustomPrepAw: { label: 'preparation', price: byContent },
  parkDentItems: { label: 'damageInput', price: byContent },
  parkDentPanelRR: { label: 'deMontage', price: byContent },
  parkDentServices: { price: byContent },

  // The document and who works on it
  techniker: { label: 'techniker', part: 'technicians', description: byValue, isSearched: true },
  auftragsNr: {
    label: 'auftragsNr',
    part: 'auftragsNr',
    description: byValue,
    isPriced: false,
    isSearched: true,
  },
  documentDate: {
    label: 'dokumentdatum',
    part: 'documentDate',
    description: byValue,
    isPriced: false,
  },
  documentType: { label: 'documentType', part: 'number', description: byValue },
  vorbereitungTechniker: { label: 'preparation', part: 'technicians', assignment: byText },
  materialTechniker: { label: 'consumables', part: 'technicians', assignment: byText },
  demontageTechniker: { label: 'demontageTechniker', part: 'removal' },
  /** Its changes have names of their own. */
  vehicle: { part: { fields: {}, rest: (name) => `vehicle.${name}` }, isPriced: false },

  // Never changed alone: what changes them is told
  repairDate: { label: 'reparaturdatumLabel', part: 'repairDate', isPriced: false },
  listDisplayDate: { part: 'status' },
  reportNumber: { label: 'reportNumber', part: 'number' },
  previousDocumentNumber: { part: 'number' },
  customerSnapshot: { label: 'kunde', part: 'customer' },
  privateCustomer: { label: 'kunde', part: 'customer' },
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
  vehicleMake: { label: 'make', part: 'vehicle.make' },
  vehicleModel: { label: 'model', part: 'vehicle.model' },
  vehiclePlate: { label: 'licensePlate', part: 'vehicle.licensePlate' },
  region: {},
  status: { label: 'status', part: 'status' },
  mwstPflichtig: {},
  vatRate: { label: 'vat' },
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

export const VEHICLE_LABELS: { readonly [Name in keyof Required<Vehicle>]: TextKey } = {
  make: 'make',
  model: 'model',
  licensePlate: 'licensePlate',
  color: 'color',
  year: 'year',
  insurance: 'insurance',
  schadenNr: 'schadenNr',
  policyNumber: 'policenNr',
  chassisNr: 'chassisNr',
  kmStand: 'kmStand',
  customFieldLabel: 'customFieldLabel',
  customFieldValue: 'customFieldLabel',
}
