/*
 * Describes the rates that a principal hands over, down to the nested price lists for parking
 * damage. Field cleaners for tables and surcharges are built first, go into the three settings of
 * parkKinds, and these are spread into rateSnapshot. As parkKinds is exported on its own, a change
 * to it reaches the snapshot and whatever else uses it.
 */
import type { DentService, DentSurcharge, RrEntry } from '../../engine/parking/dentTableDefaults'
import type { DentTableSettings } from '../../engine/parking/dentTableSettings'
import type {
  AwTable,
  ParkBvatSettings,
  ParkSmartSettings,
} from '../../engine/parking/parkSettings'
import type { RateSnapshot } from '../types/auftraggeber'
import { each, flag, listOf, mapOf, number, orNull, record, text } from './shape'

/**
 * Both tables map a key to a number, and both the Bvat and the Smart settings take them in, so a
 * change here applies to the two alike.
 */
const awTables = each(mapOf<AwTable>(number), 'sizeAw merkmalAw')

/**
 * One list cleaner serves the depth surcharges and the other ones. The mode is only held to being
 * text, so code that reads it must cope with a mode it does not know.
 */
const surcharges = listOf(record<DentSurcharge>({ ...each(text, 'id label mode'), value: number }))

/** The price lists of parking damage. Null goes back to the usual ones. */
export const parkKinds = {
  parkBvatSettings: orNull(
    record<Partial<ParkBvatSettings>>({
      ...awTables,
      ...each(number, 'prepAwPerPanel prepAwCap paintReductionPct'),
    }),
  ),
  parkSmartSettings: orNull(
    record<Partial<ParkSmartSettings>>({
      ...awTables,
      ...each(
        number,
        'firstPanelAw additionalPanelAw prepAwCap paintReductionPct wholesaleDiscountPct',
        'dent2DiscountPct dent3DiscountPct dent4PlusDiscountPct',
        'repairTier1ThresholdPct repairTier1DiscountPct repairTier2ThresholdPct',
        'repairTier2DiscountPct repairTier3ThresholdPct repairTier3DiscountPct',
      ),
    }),
  ),
  parkDentTableSettings: orNull(
    record<Partial<DentTableSettings>>({
      sizeTable: mapOf<DentTableSettings['sizeTable']>(number),
      depthSurcharges: surcharges,
      otherSurcharges: surcharges,
      rrRate: number,
      rrCatalogue: listOf(record<RrEntry>({ ...each(text, 'id label'), defaultHours: number })),
      services: listOf(record<DentService>({ ...each(text, 'id label'), value: number })),
    }),
  ),
}

/** The rates of a principal come with his files, and later jobs are priced with them. */
export const rateSnapshot = record<RateSnapshot>({
  ...each(
    text,
    'region currency vatExemptionType vatMethod defaultProfileId',
    'capturedAt capturedFromExportedAt capturedVia',
  ),
  ...each(
    number,
    'vatRate saldoRate pricingUnitVersion hourlyRate vdRate defaultDivider bvatAwRate',
    'parkschadenAnsatz demontageAnsatz formatVersion',
  ),
  mwstPflichtig: flag,
  parkModesEnabled: listOf(text),
  ...parkKinds,
})
