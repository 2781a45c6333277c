import type { ParkDamageItem } from '../../src/engine/parking/parkItems'
import type { ParkMode } from '../../src/engine/parking/parkModes'
import type { JobPanel, JobPayload, Vehicle } from '../../src/records/types/estimate'

/** Short forms of what is entered in a job. */

type Dents = readonly [small: number, medium?: number, large?: number]

/** The dents of a panel by the sizes of the Swiss and the Austrian list. */
export const dents = (
  id: string,
  [small, medium = 0, large = 0]: Dents,
  more: Partial<JobPanel> = {},
): JobPanel => ({ id, dentSizes: { small, medium, large }, ...more })

/** The same by the classes of the German list. */
export const listDents = (
  id: string,
  [s10, s20 = 0, s30 = 0]: Dents,
  more: Partial<JobPanel> = {},
): JobPanel => ({ id, bvatDentCounts: { s10, s20, s30 }, ...more })

export const hailReport = (panels: JobPanel[], more: JobPayload = {}): JobPayload => ({
  documentType: 'arbeitsrapport',
  panels,
  // Whoever repairs the car also removes its parts.
  ...(more.demontageItems && { demontageTechniker: more.techniker ?? '' }),
  ...more,
})

export const hailEstimate = (panels: JobPanel[], more: JobPayload = {}): JobPayload => ({
  documentType: 'kostenvoranschlag',
  panels,
  ...more,
})

/** A panel that the lists don't know. */
export const ownPanel = (customLabel: string, panel: JobPanel): JobPanel => ({
  ...panel,
  id: `cust-${crypto.randomUUID()}`,
  nameKey: 'customPanel',
  customLabel,
})

export const parking = (
  parkPricingMode: ParkMode,
  items: ParkDamageItem[],
  more: JobPayload = {},
): JobPayload => ({
  jobType: 'PARKSCHADEN',
  parkPricingMode,
  parkDamageItems: items.map((item, index) => ({
    id: `damage-${index + 1}`,
    dentCount: 1,
    ...item,
  })),
  ...more,
})

type Plate = readonly [licensePlate: string, chassisNr: string]

export const car = (
  [make, model, year, color]: readonly [string, string, string, string],
  [licensePlate, chassisNr]: Plate,
  kmStand: string,
  more: Vehicle = {},
): Vehicle => ({ make, model, year, color, licensePlate, chassisNr, kmStand, ...more })
