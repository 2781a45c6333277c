/*
 * Checks the edits of the category record and what is shown of it, badge classes and shortened
 * labels. The edits all run on one shared record while the table of cases is built, so the last
 * check of a case shows that none of them changed it.
 */
import { expect, test } from 'vitest'
import {
  addInvoiceCategory,
  getInvoiceCategoryBadgeClasses,
  removeInvoiceCategory,
  renameInvoiceCategory,
  setInvoiceCategoryColor,
  shortenCategoryLabel,
} from './invoiceCategories'

const CATEGORIES = { list: ['Miete', 'Material'], colors: { Miete: 'red' } }

test.each([
  [addInvoiceCategory(CATEGORIES, ' Schulung '), ['Miete', 'Material', 'Schulung'], 'red'],
  [addInvoiceCategory(CATEGORIES, 'Miete '), ['Miete', 'Material'], 'red'],
  [renameInvoiceCategory(CATEGORIES, 'Miete', 'Material'), ['Material'], 'red'],
  [renameInvoiceCategory(CATEGORIES, 'Miete', 'Mietwagen'), ['Mietwagen', 'Material'], 'red'],
  [renameInvoiceCategory(CATEGORIES, 'Unbekannt', 'X'), ['Miete', 'Material'], 'red'],
  [removeInvoiceCategory(CATEGORIES, 'Miete'), ['Material'], undefined],
  [setInvoiceCategoryColor(CATEGORIES, 'Miete', 'indigo'), ['Miete', 'Material'], undefined],
  [setInvoiceCategoryColor(CATEGORIES, 'Miete', 'teal'), ['Miete', 'Material'], 'teal'],
  [addInvoiceCategory(undefined, 'Miete'), ['Miete'], undefined],
])('change %#', (categories, list, color) => {
  const [colored] = list
  // A colour is expected under the first name of the list. Undefined expects a record with no
  // `colors` member, as toStrictEqual would reject even one that is set to undefined.
  const colors = color && colored ? { colors: { [colored]: color } } : {}
  expect(categories).toStrictEqual({ list, ...colors })
  expect(CATEGORIES).toEqual({ list: ['Miete', 'Material'], colors: { Miete: 'red' } })
})

test('the colour of the name that stays wins', () => {
  const colors = { Miete: 'red', Material: 'lime' }
  expect(renameInvoiceCategory({ ...CATEGORIES, colors }, 'Miete', 'Material')).toEqual({
    list: ['Material'],
    colors: { Material: 'lime' },
  })
})

test('unknown colours and names from outside show the default', () => {
  const standard = getInvoiceCategoryBadgeClasses('Miete')
  expect(getInvoiceCategoryBadgeClasses('Miete', { Miete: 'orange' })).toEqual(standard)
  // A plain object inherits `constructor`, so a lookup that looked beyond own entries would find a
  // function here.
  expect(getInvoiceCategoryBadgeClasses('constructor', {})).toEqual(standard)
  expect(getInvoiceCategoryBadgeClasses('Miete', { Miete: 'red' })).not.toEqual(standard)
})

// The first label has exactly 16 characters and stays whole. The third is cut to 15, which leaves
// a space at the end that must go before the ellipsis.
test.each([
  ['Ersatzwagen Bern', 'Ersatzwagen Bern'],
  ['Ersatzwagen Win Winterthur', 'Ersatzwagen Win…'],
  ['Ersatzwagen im Tessin', 'Ersatzwagen im…'],
  ['  ', null],
])('%j stands in the list as %j', (label, shown) => {
  expect(shortenCategoryLabel(label)).toBe(shown)
})
