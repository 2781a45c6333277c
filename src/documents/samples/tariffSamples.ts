/*
 * Makes sample documents for the tariffs of hail and parking damage, from data computed out of an
 * index instead of random numbers, so that each load gives the same jobs. euroPanel, damage and
 * dent turn an index into one entry. euroJob and parkingJob build lists of a given length from
 * them and hand the job through sampleHailJob to report. What report returns is stored as render
 * in TARIFF_SAMPLES, so these calls run when the module is loaded.
 */
import { HAIL_PANELS } from '../../engine/hail/hailPanels'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import type { ParkMode } from '../../engine/parking/parkModes'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { report } from './jobSamples'
import { sampleHailJob } from './sampleJobs'
import { SAMPLE_SETTINGS } from './sampleRecords'

/**
 * Starts again at the front when the index passes the end: with three items, index 4 gives the
 * second. The list must not be empty, since the remainder by zero is NaN and the cast would hide
 * an undefined.
 */
const pick = <Item>(items: readonly Item[], index: number) => items[index % items.length] as Item

/** Every few panels have something special, as on a real car. */
function euroPanel(index: number): JobPanel {
  // Past the end of HAIL_PANELS the panels repeat, so a long sample has the same id more than
  // once. The "|| 4" below keeps the smallest size from being zero: index 0 gives 4, 0 and 0
  // dents, and index 8 gives 16 (136 % 60), 12 and 2. The new part is at index 8, and the values
  // entered by hand are at 5 and 2, so a sample needs nine panels to show them all. Spreading
  // false adds no key.
  const { id, nameKey } = pick(HAIL_PANELS, index)
  return {
    id,
    nameKey,
    bvatDentCounts: { s10: (index * 17) % 60 || 4, s20: (index * 5) % 14, s30: index % 3 },
    upexBands: { c10: (index * 17) % 60 || 4, c20: (index * 5) % 14, c30: index % 3 },
    aluminium: index % 5 === 0,
    glueTech: index % 4 === 0,
    vordrucken: index % 7 === 1,
    upexPtp: pick(['none', 'ptp', 'none', 'voilage', 'none'], index),
    neuTeil: index === 8,
    ...(index === 5 && { manualAW: 22.5 }),
    ...(index === 2 && { demontageAW: 4 }),
  }
}

/**
 * A count of 0 gives an empty list, which the flat-rate sample uses.
 */
const panels = (count: number) => Array.from({ length: count }, (_, index) => euroPanel(index))

/**
 * The entries are spread last, so they win over the profile and the panels given here.
 */
const euroJob = (profileId: string, count: number, entries: JobPayload = {}) =>
  report(sampleHailJob(0, SAMPLE_SETTINGS, { profileId, panels: panels(count), ...entries }))

/**
 * Goes into the middle and the long samples. Those with one panel do without it and show the plain
 * case.
 */
const EXTRAS: JobPayload = {
  discountUsed: 10,
  bvatFlatRates: { overreach: true, cavity: true },
  demontageItems: [{ label: 'Dachhimmel', aw: 14 }],
  fremdleistungen: [{ label: 'Lackierung Motorhaube', price: 780 }],
}

/**
 * 'Tür VL' stands twice in the list, so that two damages in a row fall on one panel. Index 1, for
 * example, is again that door, with 2 dents of 30, a price of 192.5 and an awValue of 9. The
 * repair result needs at least two damages and the note at least four.
 */
const damage = (index: number): ParkDamageItem => ({
  panelName: pick(['Tür VL', 'Tür VL', 'Dach', 'Kotflügel VR', 'Schweller L'], index),
  isCustomPanel: index % 5 === 4,
  dentCount: 1 + (index % 3),
  descriptors: pick([['klein', 'Aluminium'], ['Vordrücken', 'mittel'], ['Kratzer']], index),
  bvatSize: pick([20, 30, 50], index),
  bvatMerkmale: pick([['KANTE'], [], ['KLEBE', 'UEBERDEHNT']], index),
  bvatPaintRequired: index % 5 === 2,
  priceCHF: 180 + index * 12.5,
  awValue: 8 + index,
  ...(index === 1 && { repairResult: 80, repairResultReasons: ['reasonZugangErschwert'] }),
  ...(index === 3 && { note: 'Delle geht über die Sicke bis zum Radlauf.' }),
})

/**
 * Sizes run from 2 to 6 and then start again. The lists have different lengths, so their
 * combinations vary: index 3 is 'Tür VL' with size 5, 'depth-deep' and 'other-crease'. The price
 * set by hand first appears with three dents.
 */
const dent = (index: number) => ({
  id: String(index),
  panelName: pick(['Tür VL', 'Tür VL', 'Dach'], index),
  sizeCm: 2 + (index % 5),
  depthId: pick(['depth-medium', 'depth-deep'], index),
  surchargeIds: pick([['other-crease'], ['other-aluminium', 'other-buff-polish'], []], index),
  ...(index === 2 && { manualOverride: 250, note: 'Preis mit dem Kunden vereinbart.' }),
})

/**
 * Fills the data of all modes at once, damages and dents alike, and leaves it to the mode which of
 * them counts. Both lists have the same length, so count means the same in each mode.
 */
const parkingJob = (parkPricingMode: ParkMode, count: number, entries: JobPayload = {}) =>
  report(
    sampleHailJob(0, SAMPLE_SETTINGS, {
      jobType: 'PARKSCHADEN',
      documentType: 'arbeitsrapport',
      parkPricingMode,
      parkDamageItems: Array.from({ length: count }, (_, index) => damage(index)),
      parkDentItems: Array.from({ length: count }, (_, index) => dent(index)),
      parkDentPanelRR: [{ panelName: 'Tür VL', items: [{ itemId: 'rr-trim-panel', hours: 0.7 }] }],
      parkDentServices: [
        { serviceId: 'own', enabled: true, customLabel: 'Innenreinigung', customValue: 45 },
      ],
      parkSurcharges: [
        { type: 'Anfahrt', priceCHF: 50 },
        { type: 'Ersatzwagen', days: 2, priceCHF: 120 },
      ],
      parkFlatPriceCHF: 890,
      parkDiscountPercent: 10,
      ...entries,
    }),
  )

/**
 * The counts are chosen by what the indexes bring: 1 shows the plainest case, 14 reaches each
 * special panel, and 40 makes a long table. upexFlat has no panels, as its amount comes from
 * pauschalAW.
 */
export const TARIFF_SAMPLES = {
  bvat: { label: 'BVAT', render: euroJob('bvat_2025', 14, EXTRAS) },
  bvatSmall: { label: 'BVAT, ein Bauteil', render: euroJob('bvat_2025', 1) },
  bvatLong: { label: 'BVAT, 40 Bauteile', render: euroJob('bvat_2025', 40, EXTRAS) },
  upex: { label: 'UPEX', render: euroJob('upex_2026', 14, EXTRAS) },
  upexSmall: { label: 'UPEX, ein Bauteil', render: euroJob('upex_2026', 1) },
  upexFlat: {
    label: 'UPEX, pauschal',
    render: euroJob('upex_2026', 0, { pauschalMode: 'AW', pauschalAW: 42.5 }),
  },
  parkingSmart: { label: 'Parkschaden, Smart', render: parkingJob('SMART', 5) },
  parkingBvat: { label: 'Parkschaden, AW-Liste', render: parkingJob('BVAT', 14) },
  parkingItems: { label: 'Parkschaden, Einzelpreise', render: parkingJob('ITEMIZED', 1) },
  parkingLong: { label: 'Parkschaden, 40 Schäden', render: parkingJob('AW_BASED', 40) },
  parkingFlat: { label: 'Parkschaden, pauschal', render: parkingJob('FLAT', 3) },
  parkingTable: { label: 'Parkschaden, Dellentabelle', render: parkingJob('DENT_TABLE', 5) },
}
