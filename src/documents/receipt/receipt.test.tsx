/*
 * Renders receipts to HTML, parses them with DOMParser and compares the text found under chosen
 * selectors. One complete Swiss receipt is the base, and a case passes just the fields that differ
 * from it. The last test takes another way: it goes through renderReceiptForRecord, which finds
 * the language in the settings before it renders.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { AppSettings } from '../../records/types/settings'
import { renderReceiptForRecord } from './receiptPdf'
import { renderReceiptHtml } from './renderReceipt'

// Dates are printed in local time, so the zone is pinned: 23:00 UTC on 19 July is 09:00 on 20 July
// in Sydney. A date cut from the stored string would show the 19th and fail.
process.env.TZ = 'Australia/Sydney'

const SETTINGS: AppSettings = { region: 'CH', company: 'Dellenwerk', city: 'Bern' }
/**
 * The amounts fit together: 8.1 % of 365.40 is 29.60 after rounding, and both add up to 395.00.
 */
const RECEIPT: ReceiptRecord = {
  id: 'q',
  receiptNumber: 'QUT-007',
  // In Sydney the next day has begun.
  createdAt: '2026-07-19T23:00:00Z',
  rapportNumber: 'RA-1',
  vehicleSummary: 'VW · Golf',
  repairDate: '2026-07-18',
  currency: 'CHF',
  netTotal: 365.4,
  vatRate: 8.1,
  vatAmount: 29.6,
  grossTotal: 395,
  isMwstPflichtig: true,
  items: [{ lineTotal: 365.4 }],
  paymentMethod: 'card',
  paymentDate: '2026-07-20',
  signature: 'data:image/png;base64,AA==',
  signatureType: 'canvas',
  signedBy: 'Anna Muster',
  place: 'Zug',
}

/**
 * The merge is shallow and the later spread wins, so a case that passes items replaces the whole
 * list.
 */
function open(fields: Partial<ReceiptRecord> = {}, settings: AppSettings = {}) {
  const texts = { ...de, locale: 'de' } as const
  const html = renderReceiptHtml({ ...RECEIPT, ...fields }, { ...SETTINGS, ...settings }, texts)
  return new DOMParser().parseFromString(html, 'text/html')
}

/**
 * No-break spaces become plain ones, so expected texts can be typed normally. Neighbouring cells
 * run together without a gap, which gives strings such as TotalCHF365.40.
 */
const textsOf = (page: Document, selector: string) =>
  [...page.querySelectorAll(selector)].map(({ textContent }) => textContent.replace(/\u00a0/g, ' '))

test('a receipt says what was paid for, how much and how, on the local day', () => {
  const page = open()
  expect(page.title).toBe('Quittung QUT-007')
  expect(textsOf(page, 'h1, .letter-heading p')).toEqual([
    'Bern, 20.07.2026',
    'Quittung Nr. QUT-007',
  ])
  expect(textsOf(page, '.letter-text')).toEqual(['Betrag dankend erhalten: CHF 395.00.'])
  expect(textsOf(page, '.rows > tbody > tr:first-child > td')).toEqual([
    '18.07.2026',
    'VW · Golf',
    'RA-1',
    'CHF365.40',
  ])
  expect(textsOf(page, '.totals tr')).toEqual([
    'TotalCHF365.40',
    'MwSt (8.1%)CHF29.60',
    'GesamttotalCHF395.00',
  ])
  expect(textsOf(page, '.closing dl > div')).toEqual([
    'ZahlungsartKarte',
    'Zahlungsdatum20.07.2026',
  ])
  expect(textsOf(page, '.signatures > div')).toEqual([
    'Zug, 20.07.2026Anna MusterUnterschrift des Empfängers',
  ])
})

test('a replacement car stands in a row of its own', () => {
  // Two days at 54.05 make 108.10 with VAT, and 108.10 divided by 1.081 is the 100.00 net that
  // stands in the amount column.
  const rental = { rentalNumber: 'MV-1', plate: 'ZH98', days: 2, dailyRateGross: 54.05 }
  const page = open({ rental: { ...rental, netTotal: 100, grossTotal: 108.1 } })
  // Three cells under four columns: the rental row leaves its third cell undefined, and no td is
  // printed for it.
  expect(textsOf(page, '.has-details > td')).toEqual([
    '',
    'Ersatzwagen (Mietvertrag MV-1)',
    'CHF100.00',
  ])
  expect(textsOf(page, '.details')).toEqual(['ZH 98 · 2 × CHF 54.05/Tag = CHF 108.10 inkl. MwSt'])
})

test('without rows there is no table of them, and the totals stay', () => {
  const page = open({ items: [] })
  expect(textsOf(page, '.rows th:not([scope])')).toEqual([])
  expect(textsOf(page, '.grand')).toEqual(['GesamttotalCHF395.00'])
})

test('whether VAT was charged is told as it was at issue', () => {
  // The settings hold a VAT number, yet the page has to follow what the receipt itself stored.
  const page = open({ isMwstPflichtig: false, vatAmount: 0, vatRate: 0 }, { vatNumber: 'CHE-1' })
  expect(textsOf(page, '.totals tr')[1]).toBe('MwStKeine')
  expect(page.querySelector('.footer')?.textContent).toContain(de.t.pdfKeineMwstPflicht)
  // Here the flag is still true and the rate still 8.1; an amount of zero is enough to print that
  // there is none.
  expect(textsOf(open({ vatAmount: 0 }), '.totals tr')[1]).toBe('MwStKeine')
})

// The first reason has blanks to trim and a time that falls on 21 July in Sydney. The second case
// has neither date nor reason, so the standard sentence stands without a dash.
test.each<[Partial<ReceiptRecord>, string]>([
  [
    { cancelledAt: '2026-07-20T23:00:00Z', cancellationReason: ' Doppelt ' },
    '21.07.2026 — Doppelt',
  ],
  [{}, 'Quittung storniert'],
])('a cancelled receipt says so: %j', (fields, reason) => {
  const page = open({ status: 'cancelled', ...fields })
  expect(textsOf(page, '.cancelled > *')).toEqual(['STORNIERT', reason])
})

// Each row gives the expected image sources and then the expected typed signatures. A web address
// must produce no image, and a typed name must keep its markup characters as text instead of
// becoming an element.
test.each<[string, Partial<ReceiptRecord>, string[], string[]]>([
  ['drawn', {}, ['data:image/png;base64,AA=='], []],
  ['on the web', { signature: 'https://spy.example/a.png' }, [], []],
  ['typed', { signature: 'A. <b>Muster', signatureType: 'typed' }, [], ['A. <b>Muster']],
  ['missing', { signature: '', signatureType: 'none' }, [], []],
  [
    'typed by the workshop too',
    { operatorSignature: 'Eva', operatorSignatureType: 'typed' },
    ['data:image/png;base64,AA=='],
    ['Eva'],
  ],
  ['of a workshop that kept no type', { operatorSignature: 'Eva', signature: '' }, [], []],
])('a signature %s', (_, fields, images, typed) => {
  const page = open(fields)
  const shown = [...page.querySelectorAll('.signatures img')].map((image) =>
    image.getAttribute('src'),
  )
  expect(shown).toEqual(images)
  expect(textsOf(page, '.script')).toEqual(typed)
  // The workshop is named only where its typed signature appears; a signature stored without a
  // type adds no second signer.
  const names = ['Anna Muster', ...(typed.includes('Eva') ? ['Dellenwerk'] : [])]
  expect(textsOf(page, '.signatures b')).toEqual(names)
})

test('a stored receipt is printed in the language of the documents', async () => {
  // The two languages differ on purpose: documentLanguage has to win over language.
  const html = await renderReceiptForRecord(RECEIPT, { language: 'de', documentLanguage: 'fr' })
  expect(html).toContain('<html lang="fr">')
})
