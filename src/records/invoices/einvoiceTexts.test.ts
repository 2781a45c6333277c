/*
 * Covers the texts an e-invoice is filled with: addresses, names, values in XML form and names of
 * lines without a job, and also the decision whether an invoice gets one at all. The functions are
 * called directly with small records, so each expectation shows one fallback or exclusion.
 */
import { expect, test } from 'vitest'
import { escapeXml, formatXmlAmount, formatXmlDate, formatXmlDecimal } from '../../utils/xmlText'
import { resolveCustomerAddress, shouldShowContactPerson } from '../contacts/customerAddress'
import type { CustomerRecord } from '../types/customer'
import { einvoiceBuyerAddress, einvoiceBuyerName, sentinelLineName } from './einvoiceTexts'
import { isZugferdApplicable, ZugferdValidationError } from './zugferd'

/**
 * Only this one has a street and only the other a city, which is how nameOf below tells them
 * apart.
 */
const billing = { street: 'Rechnungsweg 1' }
const delivery = { city: 'Lieferdorf' }

// A "same as" flag leads to the other address, but not to an empty one: with an empty delivery
// address the billing address is used after all. A country alone makes no address.
test.each<[CustomerRecord, string | undefined, string | undefined]>([
  [{ billingAddress: billing, deliveryAddress: delivery }, 'billing', 'delivery'],
  [
    { billingAddress: { ...billing, sameAsDelivery: true }, deliveryAddress: delivery },
    'delivery',
    'delivery',
  ],
  [
    { billingAddress: { ...billing, sameAsDelivery: true }, deliveryAddress: {} },
    'billing',
    'billing',
  ],
  [
    { billingAddress: billing, deliveryAddress: { ...delivery, sameAsBilling: true } },
    'billing',
    'billing',
  ],
  [{ deliveryAddress: delivery }, 'delivery', 'delivery'],
  [{ billingAddress: { country: 'CH' } }, undefined, undefined],
])('%j prints the %s address on invoices, else the %s address', (customer, forBilling, forJobs) => {
  const nameOf = (address: object | undefined) =>
    address && ('street' in address ? 'billing' : 'delivery')
  // The second argument asks for the address on invoices; without it the one for jobs comes first.
  expect(nameOf(resolveCustomerAddress(customer, true))).toBe(forBilling)
  expect(nameOf(resolveCustomerAddress(customer))).toBe(forJobs)
})

// A company of blanks counts as none, so the person stays visible.
test('only a company can hide its contact person', () => {
  const hidden = { showContactPersonOnInvoice: false }
  expect(shouldShowContactPerson({ ...hidden, company: ' ' })).toBe(true)
  expect(shouldShowContactPerson({ ...hidden, company: 'A' })).toBe(false)
  expect(shouldShowContactPerson(null)).toBe(true)
})

// The form feed is dropped because XML 1.0 does not allow it; tab and line break stay.
test('values are written as XML wants them', () => {
  expect(escapeXml('a\f<b>\t& "c" \'d\'\r\n')).toBe(
    'a&lt;b&gt;\t&amp; &quot;c&quot; &apos;d&apos;\r\n',
  )
  expect([null, undefined, 0].map(escapeXml)).toEqual(['', '', '0'])
  // As a binary number 1.005 lies just below its decimal value, hence 1.00. Text is not read as a
  // number.
  expect([1.005, -3, '5', Number.NaN].map(formatXmlAmount)).toEqual([
    '1.00',
    '-3.00',
    '0.00',
    '0.00',
  ])
  expect([8.1, 0, 19, 7.5, 100, '8'].map(formatXmlDecimal)).toEqual([
    '8.1',
    '0',
    '19',
    '7.5',
    '100',
    '0',
  ])
  // A Date counts by its local day, so 23:00 on 2 January stays 20250102.
  expect(
    [new Date(2025, 0, 2, 23), '2025-03-04', 'x', null].map((day) => formatXmlDate(day)),
  ).toEqual(['20250102', '20250304', '', ''])
})

// Neither company nor first and last name is given, so the trimmed `name` is used. The country
// comes from the billing address, as the customer has none of its own.
test('the buyer has the address of the bill and the code of the country', () => {
  const customer = { name: ' Alt ', billingAddress: { ...billing, country: 'Österreich' } }
  expect(einvoiceBuyerName(customer)).toBe('Alt')
  expect(einvoiceBuyerAddress(customer)).toEqual({
    street: 'Rechnungsweg 1',
    postalCode: '',
    city: '',
    country: 'AT',
  })
  expect(einvoiceBuyerAddress(null)).toEqual({ street: '', postalCode: '', city: '', country: '' })
})

// Every object inherits 'constructor'; only own entries may count as names.
test('lines that stand for no job have a name', () => {
  expect(sentinelLineName('RENTAL')).toBe('Ersatzwagen')
  expect(sentinelLineName('DEDUCTION', { deduction: 'Franchise' })).toBe('Franchise')
  expect(sentinelLineName('constructor')).toBeUndefined()
})

test('who gets an e-invoice', () => {
  const settings = { region: 'DE', zugferdEnabled: true }
  expect(isZugferdApplicable(settings, null, {})).toBe(true)
  expect(isZugferdApplicable({ ...settings, region: 'AT' }, null, {})).toBe(false)
  expect(isZugferdApplicable(settings, { acceptsEInvoices: false }, {})).toBe(false)
  expect(isZugferdApplicable(settings, null, { invoiceSubType: 'insurance_direct' })).toBe(false)
  const creditForHalf = {
    customerSnapshot: { vatMode: 'simplified', deductibleAmount: 200 },
  } as const
  expect(isZugferdApplicable(settings, null, creditForHalf)).toBe(false)
  expect(String(new ZugferdValidationError(['a', 'b']))).toBe(
    'ZugferdValidationError: ZUGFeRD validation failed: a, b',
  )
})
