/*
 * Checks work orders by the text a reader finds on the page, not by their markup. read merges the
 * entries of a test into one basic job and assignment, renders them with the German texts and
 * strips the tags. The last test covers hasFullLayout alone and renders nothing.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { hasFullLayout } from './fullWorkOrder'
import { type PlainLayout, renderWorkOrderHtml } from './renderWorkOrder'

/**
 * Has no panels and no damage, so whatever a test finds of them comes from its own entries.
 */
const JOB: JobPayload = {
  documentType: 'arbeitsrapport',
  profileId: 'vffs-2025',
  vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
}

/**
 * The angle brackets in the company name are there for the test that such text is escaped. Amount
 * and currency are those that the test of the pay expects.
 */
const ASSIGNMENT: SubAssignment = {
  id: 'a',
  subcontractorSnapshot: { companyName: 'Dellen <Meier>' },
  paymentModel: { type: 'percentage', percentage: 80 },
  agreedAmount: 2334.7,
  currency: 'EUR',
}

/** What a reader sees. */
function read(
  entries: JobPayload,
  assignment: Partial<SubAssignment> = {},
  layout?: PlainLayout,
  fields: Partial<EstimateRecord> = {},
) {
  const html = renderWorkOrderHtml(
    {
      job: { id: 'job', ...fields, estimatePayload: { ...JOB, ...entries } },
      assignment: { ...ASSIGNMENT, ...assignment },
      number: 'AA-007',
      settings: { region: 'CH' },
      texts: { ...de, locale: 'de' },
    },
    layout,
  )
  // Only what follows the opening of the body is read, so the title in the head can't satisfy an
  // expectation.
  const [, body = ''] = html.split('<body')
  // Tags become spaces and runs of white space shrink to one, so a phrase is found even when it
  // spans several elements. Hard spaces become plain ones too. Entities stay as they are, which is
  // why the tests look for "&gt;" and "&lt;".
  return body.replace(/<[^>]*>/g, ' ').replace(/\s+/g, ' ')
}

// The four panels cover the cases of describePanel: dents with a mark, a new part without dents,
// nothing to do, and a value entered by hand in the second list.
test('each panel is listed with what there is to do, and with what its metal needs', () => {
  const page = read({
    panels: [
      { id: 'hood', customLabel: 'Haube', dentSizes: { small: 3, large: 1 }, aluminium: true },
      { id: 'roof', customLabel: 'Dach', neuTeil: true },
      { id: 'doorFL', customLabel: 'Ganze Tür' },
    ],
    customPanels: [{ id: 'x', customLabel: 'Spoiler', manualAW: 5 }],
  })
  expect(page).toContain('Haube [Alu] 3 klein (0-25mm), 1 gross (&gt;50mm)')
  expect(page).toContain('Dach Neu Teil')
  expect(page).toContain('Spoiler 5 AW (Manuell)')
  // This door has neither dents nor a new part, so it gets no row.
  expect(page).not.toContain('Ganze Tür')
  // Without rows the whole section is gone, its column heading included.
  expect(read({})).not.toContain('Bauteil')
})

// One row for each source of dents outside dentSizes. The keys "s20" and "cOver30" also check how
// a size is read out of its name.
test.each<[string, JobPayload, string]>([
  ['the German list', { panels: [{ id: 'hood', bvatDentCounts: { s20: 12 } }] }, '12 × 20 mm'],
  ['the Belgian list', { panels: [{ id: 'hood', upexBands: { cOver30: 2 } }] }, '2 × &gt;30 mm'],
  [
    'parking damage',
    {
      jobType: 'PARKSCHADEN',
      parkDamageItems: [{ panelName: 'Tür VL', dentCount: 2, note: 'an der Sicke' }],
    },
    '2 Dellen an der Sicke',
  ],
])('the dents of other jobs are told too: %s', (_, entries, dents) => {
  expect(read(entries)).toContain(dents)
})

test('the pay stands there in the currency of the job, also when it is nothing', () => {
  const page = read({})
  expect(page).toContain('80% von Nettobetrag nach Rabatt')
  // The euro writes 2334.7 as 2.334,70. The dot in the pattern accepts whatever space stands
  // before the sign.
  expect(page).toMatch(/Subunternehmer-Vergütung 2\.334,70.€ \(exkl\. MwSt\)/)
  // Zero is an agreed amount like any other and must be printed. Only undefined hides the line.
  expect(read({}, { agreedAmount: 0 })).toMatch(/Vergütung 0,00/)
  expect(read({}, {}, 'damages')).not.toContain('Vergütung')
})

// The assignment still has its model of 80 percent, so finding the fixed amount proves that the
// job type chose parkPaymentModel. With francs the decimals follow a point.
test('parking damage is paid by its own terms', () => {
  const parkPaymentModel = { type: 'fixed', fixedAmount: 425 } as const
  const currency = 'CHF'
  expect(read({ jobType: 'PARKSCHADEN' }, { parkPaymentModel, currency })).toMatch(
    /Pauschale: CHF.425\.00/,
  )
})

test('the subcontractor learns where and when, and nothing that he is told is a command', () => {
  // Billing and delivery address differ, so the expected street shows that the place of the car
  // comes from the delivery address.
  const customerSnapshot = {
    company: 'Garage Seefeld',
    billingAddress: { street: 'Postfach', city: 'Bern' },
    deliveryAddress: { street: 'Seestrasse 1', postalCode: '8008', city: 'Zürich' },
  }
  const when = { appointmentDate: '2026-03-05', appointmentTime: '08:30' }
  // The customer belongs to the record and not to its payload, hence the fourth argument.
  const page = read({ notiz: '<b>Vorsicht</b>' }, when, 'pauschal', { customerSnapshot })
  expect(page).toContain('05.03.2026 08:30')
  expect(page).toContain('Seestrasse 1 8008 Zürich')
  // Notes and names are typed in by people. Tags in them must arrive as visible text.
  expect(page).toContain('&lt;b&gt;Vorsicht')
  expect(page).toContain('Dellen &lt;Meier&gt;')
})

// The last two rows keep the profile of JOB, which has a full layout by itself, so it is the flat
// rate or the job type that rules it out.
test.each([
  [{ profileId: 'vffs-2025' }, true],
  [{ profileId: 'austrian_2025' }, true],
  [{ profileId: 'bvat_2025' }, false],
  [{ profileId: 'upex_2026' }, false],
  [{ pauschalMode: 'AW' }, false],
  [{ jobType: 'PARKSCHADEN' }, false],
] as const)('only jobs priced by panel have layouts with figures: %j', (entries, isFull) => {
  expect(hasFullLayout({ id: 'job', estimatePayload: { ...JOB, ...entries } })).toBe(isFull)
})
