/*
 * Supplies the sample jobs that the import tests print and read back. damagedCar starts from a new
 * job at Swiss settings and fills in vehicle, dents, work, parts and costs; dentedCar empties the
 * work, parts and costs again through the same overrides. Fields given by the caller win over the
 * sample values in both.
 */
import { newJob } from '../../../jobs/newJob'
import type { JobPanel, JobPayload } from '../../../records/types/estimate'
import type { AppSettings } from '../../../records/types/settings'

export const SWISS_GARAGE: AppSettings = { region: 'CH', hourlyRate: 140, vatRate: 8.1, vdRate: 20 }

type Dents = [small?: number, medium?: number, large?: number]

/**
 * Sizes left out count as 0, so dents([24, 3]) gives 24 small, 3 medium and 0 large. The markers
 * come last and can therefore turn glueTech on.
 */
const dents = ([small = 0, medium = 0, large = 0]: Dents, markers: JobPanel = {}): JobPanel => ({
  dentSizes: { small, medium, large },
  glueTech: false,
  ...markers,
})

/**
 * roofRailR alone carries a time set by hand, and roofRailL alone has two markers at once.
 */
const PANELS: { [id: string]: JobPanel } = {
  hood: dents([24, 3], { aluminium: true }),
  fenderFL: dents([7]),
  fenderFR: dents([0, 4]),
  doorFL: dents([5, 2, 1]),
  doorRL: dents([3]),
  quarterPanelL: dents([12, 3], { glueTech: true }),
  quarterPanelR: dents([6]),
  roof: dents([38, 11]),
  roofRailL: dents([9], { aluminium: true, glueTech: true }),
  roofRailR: dents([4], { manualAW: 12.5 }),
  trunkUpper: dents([10, 1]),
}

/** A job with everything that an estimate of another program can say of it. */
export function damagedCar(fields: JobPayload = {}): JobPayload {
  const job = newJob('HAGEL', SWISS_GARAGE)
  // Each panel of the new job is first reset to no dents, then gets its entry from PANELS, if
  // there is one. `fields` replaces whole values: a given `vehicle` drops the sample one entirely.
  return {
    ...job,
    profileId: 'vffs-2025',
    hourlyRateUsed: 145,
    auftragsNr: '2026-4711',
    vehicle: {
      make: 'Skoda',
      model: 'Octavia',
      licensePlate: 'ZH 482913',
      chassisNr: 'TMBJJ7NE8J0123456',
      year: '12.03.2018',
      kmStand: '45210',
    },
    panels: job.panels?.map((panel) => ({ ...panel, ...dents([]), ...PANELS[panel.id ?? ''] })),
    demontageItems: [
      { label: 'Himmel', amount: 362.5 },
      { label: 'Dachreling', amount: 72.5 },
    ],
    nebenkosten: [{ label: 'Entsorgung', price: 35.5 }],
    fremdleistungen: [
      { label: 'Kotfluegel', price: 412.35 },
      { label: 'Lackmaterial', price: 88.8 },
    ],
    beschaedigteTeile: 'Zierleiste\nDachantenne',
    teilePreiseEnabled: true,
    beschaedigteTeilePreise: { Zierleiste: 84.25, Dachantenne: 46.1 },
    ...fields,
  }
}

/** The same car with dents alone, as a dent protocol tells of them. */
export const dentedCar = (fields: JobPayload = {}) =>
  damagedCar({
    demontageItems: [],
    nebenkosten: [],
    fremdleistungen: [],
    beschaedigteTeile: '',
    teilePreiseEnabled: false,
    beschaedigteTeilePreise: {},
    ...fields,
  })
