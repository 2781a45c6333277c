/*
 * Pairs tariff ids with the job data that suits each of them, for hail and for parking damage. The
 * hail list is written out by hand. The parking list is mapped from PARK_MODES, so it has one
 * entry for each mode there, with the same damage whichever mode it is.
 */
import { HAIL_PANELS } from '../../engine/hail/hailPanels'
import { VFFS_PROFILE_ID, ZURICH_PROFILE_ID } from '../../engine/hail/swissTariffs'
import { PARK_MODES } from '../../engine/parking/parkModes'
import type { JobPanel, JobPayload } from '../../records/types/estimate'

/**
 * The same counts stand under both keys, so one list serves bvat_2025 and upex_2026. The index
 * makes the panels differ: the small dents run 8, 9, 10, 11, and just the second panel has
 * vordrucken.
 */
const euroPanels: JobPanel[] = HAIL_PANELS.slice(0, 4).map(({ id, nameKey }, index) => ({
  id,
  nameKey,
  bvatDentCounts: { s10: 8 + index, s20: 3 },
  upexBands: { c10: 8 + index, c20: 3 },
  vordrucken: index === 1,
  demontageAW: 4,
}))

/**
 * Three entries below hold this very object and two spread it, so all five share one
 * demontageItems array. Changing it in one job changes it in the others.
 */
const REMOVAL: JobPayload = { demontageItems: [{ label: 'Dachhimmel', aw: 14 }] }

/** What a job of each hail tariff has beside the dents of the sample. */
export const HAIL_JOBS: [string, JobPayload][] = [
  [VFFS_PROFILE_ID, REMOVAL],
  [ZURICH_PROFILE_ID, REMOVAL],
  ['pauschal', { pauschalMode: 'AW', pauschalAW: 120 }],
  ['austrian_2025', REMOVAL],
  ['bvat_2025', { ...REMOVAL, panels: euroPanels }],
  ['upex_2026', { ...REMOVAL, panels: euroPanels }],
]

/** The same for the modes of parking damage. */
export const PARKING_JOBS = PARK_MODES.map(({ id: parkPricingMode }): [string, JobPayload] => [
  parkPricingMode,
  {
    jobType: 'PARKSCHADEN',
    documentType: 'arbeitsrapport',
    parkPricingMode,
    parkAnsatz: 0,
    parkFlatPriceCHF: 890,
    parkDamageItems: [
      { id: 'd', panelName: 'Dach', dentCount: 2, bvatSize: 30, priceCHF: 180, awValue: 12 },
    ],
    parkDentItems: [{ id: 'e', panelName: 'Dach', sizeCm: 4, depthId: 'depth-deep' }],
  },
])
