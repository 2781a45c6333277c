/*
 * Prints whole reports for small jobs and compares the text of their rows and footnotes with what
 * a reader should see. printJob goes the full way from payload to HTML and back through a DOM
 * parser, so pricing, wording and number formats are checked together. The expected strings depend
 * on the round rate of 100 set here.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { JobPayload } from '../../records/types/estimate'
import { sampleHailJob } from '../samples/sampleJobs'
import { SAMPLE_SETTINGS } from '../samples/sampleRecords'
import { renderJobReport } from './renderJobReport'

/**
 * The entries are spread last, so a case can replace the rate or any other field of the sample
 * job.
 */
function printJob(entries: JobPayload) {
  const settings = { ...SAMPLE_SETTINGS, logo: '' }
  const html = renderJobReport(sampleHailJob(0, settings, { hourlyRateUsed: 100, ...entries }), {
    customer: undefined,
    rateCustomer: undefined,
    settings,
    ownSettings: settings,
    texts: { ...de, locale: 'de' },
    withDiscount: true,
  })
  const page = new DOMParser().parseFromString(html, 'text/html')
  // Amounts may contain no-break spaces; with ordinary ones the expected strings can be typed and
  // compared plainly.
  const read = (element: Element) => element.textContent?.replaceAll('\u00a0', ' ').trim()
  // The last row of the body is left out, as it is not a row of the tariff.
  const rows = [...page.querySelectorAll('.rows > tbody > tr:not(:last-child)')]
  return {
    rows: rows.map((row) => [...row.children].map(read).join('|')),
    notes: [...page.querySelectorAll('.footnote')].map(read),
  }
}

const roof = { id: 'roof', nameKey: 'roof', aluminium: true, glueTech: true }
const hood = { id: 'hood', nameKey: 'hood', neuTeil: true }
const parking: JobPayload = { jobType: 'PARKSCHADEN', parkAnsatz: 100 }
const door = { panelName: 'Tür VL', bvatSize: 20 }

// Cells are joined by '|', while pieces inside one cell run together: '6.03.6' is 6.0 and the
// reduced 3.6, which is 40% less. In the Belgian case 9 units with +25% and +15% make 12.6, halved
// to 6.30, or CHF 63.00 at ten units to the hour of 100. In the dent table 220 plus 50% is 330,
// printed beside the 300 entered by hand. The panel doorFL has no work and gets no row.
test.each<[string, JobPayload, string[]]>([
  [
    'the German list, with a new part whose dents are billed and one without dents',
    {
      profileId: 'bvat_2025',
      bvatFlatRates: { transfer: false },
      panels: [
        { ...roof, vordrucken: true, manualAW: 9, bvatDentCounts: { s20: 12 } },
        { ...hood, bvatDentCounts: { s20: 5 } },
        hood,
        { id: 'doorFL' },
      ],
    },
    [
      'Dach|W|12|20|Alu +25%Klebe +30%VD −40%|9,00*|90,00 €',
      'Motorhaube|W||||Neu Teil|100,00 €',
      'Motorhaube|W|||||Neu Teil',
      'Rüstzeit|6,00|60,00 €',
      'Finisharbeiten (2 Bauteile)|5,00|50,00 €',
    ],
  ],
  [
    'the Belgian list',
    {
      profileId: 'upex_2026',
      panels: [{ ...roof, upexPtp: 'ptp', upexBands: { c10: 3, c30: 1 } }],
    },
    ['Dach|W|3||1||9|+25 %+15 %PTP −50%|6.30|CHF63.00'],
  ],
  [
    'the third dent of a panel costs less, also in a line of its own',
    {
      ...parking,
      parkPricingMode: 'SMART',
      parkDamageItems: [
        { ...door, dentCount: 2 },
        { ...door, dentCount: 1, bvatMerkmale: ['unknown'], note: 'Sicke' },
      ],
    },
    ['Tür vorne links|2 Dellen · 20 mm|6.8', '|1 Delle · 20 mmSicke|2.6'],
  ],
  [
    'a panel is painted as a whole',
    {
      ...parking,
      parkPricingMode: 'BVAT',
      parkDamageItems: [
        { ...door, dentCount: 1 },
        { ...door, dentCount: 1, bvatPaintRequired: true },
      ],
    },
    ['Tür vorne links|1 Delle · 20 mm · Lack-Reduktion 40%|6.03.6', '|1 Delle · 20 mm|6.03.6'],
  ],
  [
    'the dent table, with a price by hand, and removal on a panel without dents',
    {
      ...parking,
      parkPricingMode: 'DENT_TABLE',
      parkDentItems: [{ panelName: 'Dach', sizeCm: 4, depthId: 'depth-deep', manualOverride: 300 }],
      parkDentPanelRR: [{ panelName: 'Eigen', items: [{ itemId: 'rr-tail-light', hours: 0.5 }] }],
      parkDentServices: [{ serviceId: 'a', enabled: true, customLabel: 'Wäsche', customValue: 20 }],
    },
    [
      'Dach|Grösse: 4 cmTiefe: Tief+50%CHF 110.00|CHF 330.00CHF300.00',
      'Eigen|De-/Montage: Heckleuchte — 0.5 h|CHF60.00',
      'Zusätzliche Leistungen|Wäsche|CHF20.00',
    ],
  ],
])('the rows of a report: %s', (_name, entries, rows) => {
  expect(printJob(entries).rows).toEqual(rows)
})

test('the Belgian report tells what was changed by hand, panel by panel', () => {
  // Three small dents give 7 units by the tariff, and manualAW puts 9 in their place. The note has
  // to show both figures, which proves that the tariff is still calculated when a value is entered
  // by hand.
  const panels = [{ ...roof, manualAW: 9, upexBands: { c10: 3 } }]
  expect(printJob({ profileId: 'upex_2026', panels }).notes).toEqual([
    de.t.upexOver50Hint,
    '* 1 Position(en) manuell angepasst.\nDach: Tarif: 7 AE → abgerechnet: 9.00 AE',
  ])
})
