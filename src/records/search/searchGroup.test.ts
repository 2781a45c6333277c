/*
 * Runs the search groups with the real rules for jobs, invoices, receipts, rentals and customers.
 * A helper feeds records in, asks one query and opens each hit, so the tests can compare three
 * things: the wording of the hits, the total, and the records behind them in their order.
 */
import { expect, test } from 'vitest'
import type { CustomerRecord } from '../types/customer'
import type { EstimateRecord } from '../types/estimate'
import { createSearchGroup, type Search } from './searchGroup'
import {
  customerRule,
  invoiceRule,
  jobRule,
  receiptRule,
  rentalRule,
  type SearchRule,
} from './searchRules'

async function find<Item>(rule: SearchRule<Item>, items: readonly Item[], query: string) {
  const opened: Item[] = []
  const group = createSearchGroup({
    rule,
    // All records are shown in one go, so the first search handed out already covers everything.
    read: async (show) => show(items),
    open: (item) => opened.push(item),
  })
  // The group doesn't return its search but passes it to `show`; the promise turns that callback
  // into a value to wait for.
  const { hits, total } = await new Promise<Search>((show) => void group(show)).then((search) =>
    search(query),
  )
  // Opening the hits in turn makes `opened` list the records in the order shown, which proves that
  // each hit is tied to its own.
  for (const hit of hits) hit.open()
  return { hits: hits.map(({ name, details }) => `${name}: ${details}`), total, opened }
}

/**
 * Each number stands in one field only, so a query such as 'kv-3' shows which field it was found
 * by.
 */
const golf: EstimateRecord = {
  id: 'golf',
  reportNumber: 'ARB-7',
  previousDocumentNumber: 'KV-3',
  customerName: 'Anna Müller',
  rego: 'ZH 100 123',
  insurance: 'Helvetia',
  updatedAt: '2025-01-01T00:00:00Z',
  estimatePayload: {
    vehicle: {
      ...{ make: 'VW', model: 'Golf', chassisNr: 'WVWZZZ1KZAW004711' },
      ...{ schadenNr: '71.204-8', policyNumber: 'P 55' },
    },
  },
}
/**
 * Newer than the golf, so it would come first if time counted before rank. Without a report number
 * the customer's name serves as the name of the hit and appears twice.
 */
const unnumbered: EstimateRecord = {
  id: 'new',
  customerName: 'Garage ZH 100',
  updatedAt: '2026-01-01T00:00:00Z',
}

test.each([
  ['mueller anna', ['ARB-7: Anna Müller · VW Golf · ZH 100 123']],
  // What it was found by is told when the hit doesn't show it anyway.
  ['4711 anna', ['ARB-7: Anna Müller · VW Golf · ZH 100 123 · WVWZZZ1KZAW004711']],
  ['helvetia', ['ARB-7: Anna Müller · VW Golf · ZH 100 123 · Helvetia']],
  ['71204', ['ARB-7: Anna Müller · VW Golf · ZH 100 123 · 71.204-8']],
  ['p55', ['ARB-7: Anna Müller · VW Golf · ZH 100 123 · P 55']],
  ['kv-3', ['ARB-7: Anna Müller · VW Golf · ZH 100 123 · KV-3']],
  // A plate that begins so comes before a newer job that only mentions it.
  ['zh100', ['ARB-7: Anna Müller · VW Golf · ZH 100 123', 'Garage ZH 100: Garage ZH 100']],
  ['  ', []],
])('"%s" finds jobs', async (query, hits) => {
  expect((await find(jobRule, [unnumbered, golf], query)).hits).toEqual(hits)
})

test('five are shown, all are counted, and a hit opens its own record', async () => {
  // The index sets number and date alike: RE-6 is of 7 January and the newest. The second line
  // holds no report number of a job, and the details of RE-6 show ARB-6 alone.
  const invoices = Array.from({ length: 7 }, (_, index) => ({
    id: `${index}`,
    invoiceNumber: `RE-${index}`,
    customerName: 'Hofer',
    createdAt: `2026-01-0${index + 1}T00:00:00Z`,
    lines: [{ reportNumber: `ARB-${index}` }, { reportNumber: 'INSURANCE_COVER' }],
  }))
  const { hits, total, opened } = await find(invoiceRule, invoices, 'hofer')
  expect(total).toBe(7)
  expect(hits[0]).toBe('RE-6: Hofer · ARB-6')
  // Newest first, and cut after five: the records 1 and 0 count in the total but get no hit.
  expect(opened.map(({ id }) => id)).toEqual(['6', '5', '4', '3', '2'])
})

test('the bill of an insurer is found by his claim', async () => {
  // The claim number is the only place where '71.204' stands, and the hit has to show it.
  const customerSnapshot = { claimNumber: '71.204-8' }
  const bill = { id: '1', invoiceNumber: 'RE-1A', customerName: 'Helvetia', customerSnapshot }
  expect((await find(invoiceRule, [bill], '71.204')).hits).toEqual(['RE-1A: Helvetia · 71.204-8'])
})

test('receipts and rentals are found by customer, report and car', async () => {
  const shared = { id: '1', customerCompany: 'Hofer AG', rapportNumber: 'ARB-7' }
  const receipts = [{ ...shared, receiptNumber: 'Q-1' }]
  const vehicleSnapshot = { make: 'VW', model: 'Polo', plate: 'M-AB' }
  const rentals = [{ ...shared, rentalNumber: 'M-1', vehicleSnapshot }]
  expect((await find(receiptRule, receipts, 'arb7 hofer')).hits).toEqual(['Q-1: Hofer AG · ARB-7'])
  // 'mab' finds the plate M-AB, since signs may stand between the letters of a word.
  expect((await find(rentalRule, rentals, 'polo mab')).hits).toEqual([
    'M-1: Hofer AG · VW Polo M-AB · ARB-7',
  ])
})

test('only customers of the address book are found, in the order of their names', async () => {
  // The same city for all six makes the query match each of them, so whoever is missing from the
  // result was held back by the rule and not by the search.
  const inBern = (customer: CustomerRecord) => ({ ...customer, deliveryAddress: { city: 'Bern' } })
  const customers = [
    inBern({ id: 1, company: 'Beck' }),
    inBern({ id: 2, company: 'Äbi', mobile: '079 123' }),
    inBern({ id: 3, company: 'Once', omitFromAddressBook: true }),
    inBern({ id: 4, company: 'Gone', archivedAt: 1 }),
    inBern({ id: 5, company: 'Taken over', _auftraggeberSource: 9 }),
    inBern({ id: 6, firstName: 'Anna', surname: 'Zaugg', customerType: 'private' }),
  ]
  // German order sorts Ä with A, and b comes before n, so Äbi precedes Anna. A comparison by
  // character codes would put Äbi last.
  expect((await find(customerRule, customers, 'bern')).hits).toEqual([
    'Äbi: 079 123 · Bern',
    'Anna Zaugg: Bern',
    'Beck: Bern',
  ])
})
