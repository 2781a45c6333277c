/*
 * Checks how an edited job is sorted into compliance, repair, operational or technical, and which
 * fields are named for it. Nearly all cases go through classify, which lays a few changed fields
 * over one fixed payload, so that each case shows just its difference. Summaries are compared with
 * the German texts.
 */
import { expect, test } from 'vitest'
import { de } from '../locales/de'
import type { EstimateRecord, JobPanel, JobPayload } from '../records/types/estimate'
import {
  classifyChange,
  isFinancialChange,
  isTechnicianAssignmentOnlyChange,
} from './classifyChange'

const roof = { id: 'roof', dentSizes: { small: 20, medium: 0, large: 0 } }
const hood = { id: 'hood', dentSizes: { small: 0, medium: 0, large: 0 } }
const payload: JobPayload = {
  documentType: 'arbeitsrapport',
  discountUsed: 10,
  panels: [hood, roof],
  vehicle: { licensePlate: 'ZH 1' },
  notiz: '',
}
const stored: EstimateRecord = { id: 'job', totalCHF: 500, estimatePayload: payload }

/**
 * The change replaces whole fields of the payload: a case that touches one panel has to give the
 * full list. Unless a case sets the total, it stays at 500 and can't be the reason for the result.
 */
function classify(change: JobPayload, { totalCHF = 500, isRepairAction = false } = {}) {
  const edited = { ...payload, ...change }
  const record = { ...stored, totalCHF, estimatePayload: edited }
  return classifyChange(stored, record, edited, { isRepairAction }, de.t)
}

const manyDents = { ...roof, dentSizes: { small: 30, medium: 0, large: 0 } }

// Each row holds a name, the change, the expected category and a part of the summary. With one
// changed field the summary is its name, with several it starts with their count. Dents and a note
// give just panels, because changed prices end the search before descriptions are compared. Naming
// priced parts gives 2, since teilePreiseEnabled changes along with beschaedigteTeile.
test.each<[string, JobPayload, string, string]>([
  ['nothing', {}, 'technical', 'Keine wesentlichen Änderungen'],
  ['dents and a note', { panels: [hood, manyDents], notiz: 'x' }, 'compliance', 'panels'],
  ['two panels swapped', { panels: [roof, hood] }, 'compliance', 'panels'],
  [
    'a flag set to false',
    { panels: [{ ...hood, aluminium: false }, roof] },
    'compliance',
    'panels',
  ],
  ['prices of parts without prices', { beschaedigteTeilePreise: { Tür: 5 } }, 'technical', 'Keine'],
  ['names of parts without prices', { beschaedigteTeile: 'Tür' }, 'operational', 'beschaedigteT'],
  [
    'names of priced parts',
    { beschaedigteTeile: 'Tür', teilePreiseEnabled: true },
    'compliance',
    '2',
  ],
  ['removal by name', { demontageItems: [{ label: 'Himmel' }] }, 'operational', 'demontageItems'],
  ['priced removal', { demontageItems: [{ label: 'Himmel', aw: 5 }] }, 'compliance', 'demontage'],
  ['plate and note', { vehicle: { licensePlate: 'ZH 2' }, notiz: 'x' }, 'operational', '2 Felder'],
])('%s', (_name, change, category, summary) => {
  const result = classify(change)
  expect(result.category).toBe(category)
  expect(result.summary).toContain(summary)
})

/**
 * The hood keeps its first place, so only the given fields of the roof can make a difference.
 */
const changedRoof = (fields: JobPanel): JobPayload => ({ panels: [hood, { ...roof, ...fields }] })

/** The parts of a bill can change while its total stays. */
test.each<JobPayload>([
  changedRoof({ upexBands: { c10: 7 } }),
  changedRoof({ upexPtp: 'ptp' }),
  changedRoof({ manualHours: 2.5 }),
  changedRoof({ manualPrice: 300 }),
  { customPanels: [{ id: 'cust-1' }] },
  { pauschalMode: 'CHF' },
  { hailPricingMode: 'FLAT' },
  { flatUnit: 'HOURS' },
  { hailRnRItems: [{ label: 'Mirror', hours: 0.5 }] },
  { parkDentItems: [{}] },
  { parkDentPanelRR: [{}] },
  { parkDentServices: [{}] },
  { parkCurrencyCode: 'EUR' },
  { parkWholesale: true },
  { parkSmartCustomPrepAw: 0 },
])('%j is a change of price at the same total', (change) => {
  expect(classify(change).category).toBe('compliance')
})

test('a total that only wavers is no change of price', () => {
  expect(classify({}, { totalCHF: 500.0005 }).category).toBe('technical')
  expect(classify({}, { totalCHF: 500.01 }).complianceFields).toEqual(['totalCHF'])
})

test('a repair never hides a changed price', () => {
  // The note alone would be operational, but a repair is decided before descriptions are compared.
  // Prices are compared earlier still, so the discount going from 10 to 5 wins over the repair.
  expect(classify({ notiz: 'x' }, { isRepairAction: true }).category).toBe('repair')
  expect(classify({ discountUsed: 5 }, { isRepairAction: true }).category).toBe('compliance')
})

test('who did the work is told apart from everything else', () => {
  const panels = [hood, { ...roof, techniker: 'Ana' }]
  expect(isTechnicianAssignmentOnlyChange(classify({ panels }))).toBe(true)
  expect(isTechnicianAssignmentOnlyChange(classify({ panels, notiz: 'x' }))).toBe(false)
  // Without any change the list of fields is empty, and every would hold for it. The category,
  // technical here, is what makes the answer false.
  expect(isTechnicianAssignmentOnlyChange(classify({}))).toBe(false)
})

test('jobs that cannot be compared count as changed in their price', () => {
  // The stored job has no payload to compare with. That is settled before anything else, so not
  // even a repair changes the result.
  const change = classifyChange({ id: 'job' }, stored, payload, { isRepairAction: true }, de.t)
  expect(change.complianceFields).toEqual(['estimatePayload_missing'])
  expect(isFinancialChange(undefined)).toBe(true)
})
