/*
 * Checks the figures of an invoice row together with the lines printed from them. Most cases run a
 * job from its payload through pricing and figures to German text, so a change in a tariff, a
 * rounding or a label shows up here. The amounts follow from one panel and one set of rates, which
 * makes the tariffs comparable. The last tests feed the formatters by hand.
 */
import { expect, test } from 'vitest'
import { CURRENCY_FORMAT_CHF, CURRENCY_FORMAT_EUR } from '../../engine/currencies'
import { newJob } from '../../jobs/newJob'
import { de } from '../../locales/de'
import type { JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { formatDiscountOnlyLines, formatInvoiceRowFigureLines, hasRowFigures } from './figureLines'
import { computeInvoiceRowFigures } from './rowFigures'

const { t } = de
const userSettings: AppSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1, vdRate: 20 }

/**
 * The same panel is priced under the four tariffs below, so it carries counts in several shapes.
 */
const roof = {
  id: 'roof',
  dentSizes: { small: 20, medium: 5, large: 0 },
  bvatDentCounts: { s20: 12 },
  upexBands: { c10: 20 },
}

/**
 * The fields come last in the spread: a case can replace the panels as well as add to the job.
 */
function figuresOf(fields: JobPayload, jobType: 'HAGEL' | 'PARKSCHADEN' = 'HAGEL') {
  const estimatePayload = { ...newJob(jobType, userSettings), panels: [roof], ...fields }
  const job = { id: 'job', region: 'CH', estimatePayload }
  return computeInvoiceRowFigures(job, { customers: [], userSettings, t })
}

/**
 * Amounts are printed with non-breaking spaces; they are replaced so that the expected texts can
 * be typed with plain ones.
 */
const linesOf = (fields: JobPayload, jobType?: 'PARKSCHADEN') =>
  formatInvoiceRowFigureLines(figuresOf(fields, jobType), t, CURRENCY_FORMAT_CHF).map((line) =>
    line.replaceAll('\u00a0', ' '),
  )

/**
 * Two different rates, since removal at the rate of the repair would get no line of its own.
 */
const terms = { hourlyRateUsed: 150, demontageRateUsed: 120, discountUsed: 10 }
const removal = { demontageItems: [{ label: 'Himmel', aw: 10 }] }

const repairRate = 'Ausbeul-Ansatz: CHF 150.00 / Std'
const removalRate = 'De-/Montage-Ansatz: CHF 120.00 / Std'
const flatWork: JobPayload = { pauschalMode: 'AW', pauschalAW: 50 }

// The discounts prove the whole sum. Swiss: 30.30 AW at 15.00 is 454.50, removal adds 120.00 and
// material 22.75, together 597.25; less 10% and rounded to 5 centimes that is 537.50, so 59.75 is
// shown. German: 39.50 AW with the flat rates give 592.50, with removal 712.50, and 10% is 71.25.
// The case priced by hand also carries a flat figure, which must not be counted.
test.each<[string, JobPayload, string[]]>([
  [
    'a Swiss tariff',
    { profileId: 'vffs-2025', ...removal },
    [
      'Ausbeulen AW: 30.30',
      'De-/Montage AW: 10.00',
      `${repairRate} (10 AW = 1 Std)`,
      removalRate,
      // As the report rounds it.
      'Verbrauchsmaterial: CHF 22.75',
      'Kundenrabatt (10%): CHF -59.75',
    ],
  ],
  [
    'the Austrian table, in hours',
    { profileId: 'austrian_2025', ...removal },
    [
      'Ausbeulen Std: 1.66',
      'De-/Montage Std: 10.00',
      'Vorrichten: 0.20 Std',
      repairRate,
      removalRate,
      'Kleinmaterial: CHF 29.58',
      'Kundenrabatt (10%): CHF -150.86',
    ],
  ],
  [
    'the German list, with its flat rates',
    { profileId: 'bvat_2025', ...removal },
    [
      'Ausbeulen AW: 16.00',
      'De-/Montage AW: 10.00',
      'Rüstzeit: 6.00 AW',
      'Finisharbeiten: 2.50 AW (1 Bauteil)',
      'Verbringungskosten: 15.00 AW',
      `${repairRate} (10 AW = 1 Std)`,
      removalRate,
      'Kundenrabatt (10%): CHF -71.25',
    ],
  ],
  [
    'the Belgian grid',
    { profileId: 'upex_2026', ...removal },
    [
      'PDR AE: 15.00',
      'De-/Montage AW: 10.00',
      repairRate,
      removalRate,
      'Kundenrabatt (10%): CHF -34.50',
    ],
  ],
  [
    'the German list at a flat figure',
    { profileId: 'bvat_2025', ...flatWork },
    ['Ausbeulen AW: 50.00', `${repairRate} (10 AW = 1 Std)`, 'Kundenrabatt (10%): CHF -75.00'],
  ],
  [
    'the Belgian grid at a flat figure',
    { profileId: 'upex_2026', ...flatWork },
    ['Ausbeulen AW: 50.00', repairRate, 'Kundenrabatt (10%): CHF -75.00'],
  ],
  [
    'a price by hand, where nothing was counted',
    { hailPricingMode: 'MANUAL_PRICE', panels: [{ id: 'a', manualPrice: 90 }], ...flatWork },
    ['Kundenrabatt (10%): CHF -9.00'],
  ],
])('the lines of a job by %s', (_, fields, lines) => {
  expect(linesOf({ ...terms, ...fields })).toEqual(lines)
})

// An item with a price brings no work units, so no count is printed beside the rate.
test('itemised parking damage tells its rate alone', () => {
  const items = { parkDamageItems: [{ panelName: 'Tür', priceCHF: 200 }] }
  expect(linesOf(items, 'PARKSCHADEN')).toEqual(['Stundenansatz: CHF 145.00 / Std'])
})

// The same 15 units are told as 15 AW in Switzerland and as 15 / 10 = 1.5 hours in Austria.
test.each([
  ['CH', { ausbeulAW: 15, awUnit: 'AW' }],
  ['AT', { ausbeulAW: 1.5, awUnit: 'Std' }],
])('%s: parking damage by work units is told as its report tells it', (region, work) => {
  const estimatePayload: JobPayload = {
    ...newJob('PARKSCHADEN', { region }),
    parkPricingMode: 'AW_BASED',
    parkDamageItems: [{ panelName: 'Dach', awValue: 15 }],
  }
  const context = { customers: [], userSettings, t }
  const figures = computeInvoiceRowFigures({ id: 'job', region, estimatePayload }, context)
  expect(figures).toMatchObject(work)
})

test('a job of a tariff that is not known yet has no figures', () => {
  expect(figuresOf({ profileId: 'vffs-2099' })).toEqual({})
})

// The Swiss figures carry the unit and its 10 per hour even where no work was counted.
test('units alone are nothing to print', () => {
  expect(hasRowFigures({ awUnit: 'AW', awPerHour: 10 })).toBe(false)
  expect(hasRowFigures({ hourlyRate: 145 })).toBe(true)
})

// The amount passed in is what remains after the discount: 450 + 50 gives the 500 shown.
test('a discount is shown with the amount before it', () => {
  const figures = { discountAmount: 50, discountPercent: 10, discountExclTeile: true }
  const lines = formatDiscountOnlyLines(450, figures, t, CURRENCY_FORMAT_EUR)
  expect(lines.map((line) => line.replaceAll('\u00a0', ' '))).toEqual([
    'Brutto: 500,00 €',
    'Kundenrabatt (10%, ohne Teile): -50,00 €',
  ])
  expect(formatDiscountOnlyLines(450, { hourlyRate: 1 }, t, CURRENCY_FORMAT_EUR)).toEqual([])
})
