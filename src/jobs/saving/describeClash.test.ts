/*
 * Checks how describeClash words the difference between two versions of a job, with one table row
 * for each case. A row becomes a clash of a single path, and the expected texts are those of the
 * German table.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { EstimateRecord } from '../../records/types/estimate'
import { describeClash } from './describeClash'

const outcome = (totalCHF: number, customerName: string): EstimateRecord => ({
  id: 'job',
  region: 'CH',
  totalCHF,
  customerName,
})

/**
 * Names and totals both differ, so that a text shows which side it came from: the customer row
 * reads the names, the fallback rows the totals.
 */
const OUTCOMES = { own: outcome(395, 'Garage Hofer AG'), other: outcome(410, 'Meier') }

/**
 * Medium stays 2 and large 0, so hood(12) reads "12 klein, 2 mittel", without the empty size.
 */
const hood = (small: number, aluminium = false) => ({
  nameKey: 'hood',
  aluminium,
  dentSizes: { small, medium: 2, large: 0 },
})

/** Path in the entries, own value, other value; then how the question names them. */
test.each<[string, unknown, unknown, [string, string, string]]>([
  ['documentDate', '2026-05-01', '', ['Dokumentdatum', '01.05.2026', '–']],
  ['discountUsed', 7.5, 10, ['Rabatt (%)', '7.5', '10']],
  ['panels.hood', hood(12), hood(30), ['Motorhaube', '12 klein, 2 mittel', '30 klein, 2 mittel']],
  ['panels.hood', hood(12), undefined, ['Motorhaube', '12 klein, 2 mittel', '–']],
  ['customerId', 'a', 'b', ['Kunde', 'Garage Hofer AG', 'Meier']],
  [
    'documentType',
    'arbeitsrapport',
    'kostenvoranschlag',
    ['Dokumenttyp', 'Arbeitsrapport', 'Kostenvoranschlag'],
  ],
  // What can't be said in a few words shows in the total.
  ['panels.hood', hood(12), hood(12, true), ['Motorhaube', 'Total CHF 395.00', 'Total CHF 410.00']],
  ['hailRnRItems', [{ id: 'x' }], [], ['De-/Montage', 'Total CHF 395.00', 'Total CHF 410.00']],
  [
    'bvatFlatRates',
    { setup: true },
    {},
    ['Schadenerfassung', 'Total CHF 395.00', 'Total CHF 410.00'],
  ],
])('%s: %j or %j', (name, ownValue, otherValue, expected) => {
  const path = `estimatePayload.${name}`
  const clash = { parts: [], own: { [path]: ownValue }, other: { [path]: otherValue } }
  const { label, own, other } = describeClash(clash, OUTCOMES, de.t)
  // Formatted texts can hold non-breaking spaces, which wouldn't equal the plain ones in the
  // table.
  expect([label, own, other].map((text) => text.replaceAll('\u00a0', ' '))).toEqual(expected)
})
