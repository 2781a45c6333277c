/*
 * Makes a hail job with a chosen number of damaged panels. newJob supplies the payload and its
 * panels; the first ones are taken and given dents, and custom panels make up the rest. `entries`
 * are spread last into the payload and can replace even the panels, whereas `fields` go onto the
 * record around it and cannot alter the payload.
 */
import { newJob } from '../../jobs/newJob'
import type {
  CustomerSnapshot,
  EstimateRecord,
  JobPanel,
  JobPayload,
} from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'

export const SAMPLE_CUSTOMER: CustomerSnapshot = {
  id: 'seefeld',
  salutation: 'mrs',
  firstName: 'Zoë',
  surname: 'Brändli',
  company: 'Garage Seefeld GmbH',
  deliveryAddress: { street: 'Seestrasse 140', postalCode: '8008', city: 'Zürich' },
}

const VEHICLE = {
  make: 'Škoda',
  model: 'Octavia Combi 2.0 TDI',
  year: '2021',
  color: 'Quarzgrau',
  licensePlate: 'ZH 123 456',
  chassisNr: 'TMBJJ7NE8L0123456',
  kmStand: '48 200',
  insurance: 'Muster Versicherungen',
  schadenNr: '26-4711-0815',
}

/** Every third one has something special, as on a real car. */
const damagePanel = (panel: JobPanel, index: number): JobPanel => ({
  ...panel,
  dentSizes: { small: (index * 17) % 60 || 4, medium: (index * 5) % 14, large: 0 },
  aluminium: index === 0,
  vordrucken: index === 1,
  neuTeil: index === 8,
  ...(index === 5 && { manualAW: 22.5 }),
})

const customPanel = (index: number): JobPanel => ({
  id: `custom-${index}`,
  customLabel: `Zierleiste ${index + 1}`,
})

/** A hail job with dents on so many panels: a car has 14, more were added by hand. */
export function sampleHailJob(
  panelCount: number,
  settings: AppSettings,
  entries: JobPayload = {},
  fields: Partial<EstimateRecord> = {},
): EstimateRecord {
  const job = newJob('HAGEL', settings)
  const panels = (job.panels ?? []).slice(0, panelCount)
  // The slice holds at most panelCount panels, so this length cannot fall below 0. With 14 panels
  // from newJob, asking for 40 adds 26, and asking for 6 adds none.
  const added = Array.from({ length: panelCount - panels.length }, (_, index) => customPanel(index))
  // Custom panels continue the index at panels.length, so the dent pattern runs on and the special
  // cases at 0, 1, 5 and 8 are not repeated. Index 0 would get no small dents and falls back to 4.
  return {
    id: 'sample',
    region: settings.region,
    selbstbehalt: 500,
    ...fields,
    estimatePayload: {
      ...job,
      documentDate: '2026-07-14',
      reportNumber: 'KV-2026-0142',
      auftragsNr: 'GS-889',
      vehicle: VEHICLE,
      panels: panels.map(damagePanel),
      customPanels: added.map((panel, index) => damagePanel(panel, panels.length + index)),
      ...entries,
    },
  }
}
