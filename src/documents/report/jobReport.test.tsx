/*
 * Prints whole job reports to HTML and reads them back as text, so the tests see what a reader
 * sees. printJob lays the entries of a case over a sample job and parses the page; read turns each
 * row into one string with a bar between its cells. Most tests then compare full lists of such
 * strings, so a missing, extra or moved row fails as well as a wrong figure.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { SAMPLE_CUSTOMER, sampleHailJob } from '../samples/sampleJobs'
import { SAMPLE_SETTINGS, samplePhotos } from '../samples/sampleRecords'
import { type JobReportInput, renderJobReport } from './renderJobReport'

const texts = { ...de, locale: 'de' } as const

/**
 * Settings belong to the issuer, input goes to the renderer, and fields belong to the record
 * around the payload.
 */
type Change = {
  settings?: AppSettings
  input?: Partial<JobReportInput>
  fields?: Partial<EstimateRecord>
}

function printJob(entries: JobPayload = {}, { settings, input, fields }: Change = {}) {
  // The settings of a case are laid over the sample ones and used twice: for the sample job and
  // for the print. Input is spread last below, so a case can replace any argument of the renderer.
  const issuer = { ...SAMPLE_SETTINGS, ...settings }
  const html = renderJobReport(sampleHailJob(3, issuer, entries, fields), {
    customer: SAMPLE_CUSTOMER,
    rateCustomer: undefined,
    settings: issuer,
    ownSettings: issuer,
    texts,
    withDiscount: true,
    ...input,
  })
  return new DOMParser().parseFromString(html, 'text/html')
}

/** Each row or paragraph as it reads, its cells apart. */
const read = (page: Document, selector: string) =>
  [...page.querySelectorAll(selector)].map((row) => {
    // A paragraph has no cells and is read as a single one.
    const cells = row.matches('tr') ? [...row.children] : [row]
    // Runs of white space become one space, so the layout of the markup does not matter. An empty
    // cell leaves two bars side by side: seven bars in a row stand for six empty cells.
    return cells.map((cell) => cell.textContent?.replace(/\s+/g, ' ').trim()).join('|')
  })
/**
 * The last row of the table body is left out. The child selectors keep the rows of a nested table
 * from being counted.
 */
const readRows = (page: Document) => read(page, '.rows > tbody > tr:not(:last-child)')
const readTotals = (page: Document) => read(page, '.totals tr')

test('whatever was typed stands there as it is', () => {
  // Mixes a tag, quotes, an ampersand, a pattern that String.replace would fill in and a
  // placeholder in braces, so different ways of altering typed text would show.
  const typed = `<img src=x onerror=alert(1)>&"' $& {number}`
  const page = printJob(
    {
      notiz: typed,
      vehicle: { make: typed, customFieldLabel: typed, customFieldValue: typed },
      previousDocumentNumber: typed,
      customPanels: [{ id: 'a', customLabel: typed, dentSizes: { small: 3 } }],
    },
    {
      input: {
        customer: { company: typed },
        photos: [{ ...samplePhotos(1)[0], id: '1', caption: typed }],
      },
      fields: { status: 'Storniert', cancellationReason: typed },
    },
  )
  // The page has two images of its own; a third would be the typed tag turned into an element.
  expect(page.querySelectorAll('img')).toHaveLength(2)
  // Eleven pieces mean that the text stands there ten times, unchanged each time.
  expect(page.body.textContent?.split(typed)).toHaveLength(11)
})

test('a cancelled job says so, a copy too, and each report of a discounted job names its reader', () => {
  const page = printJob(
    { discountUsed: 10 },
    {
      input: { isCopy: true, withDiscount: false },
      fields: { status: 'Storniert', cancelledAt: '2026-08-01T10:00:00Z' },
    },
  )
  // The title names the insurance because the job has a discount and this print leaves it out. The
  // job in the last line has none and keeps the plain title.
  expect(page.title).toBe('Kostenvoranschlag - Versicherung')
  expect(page.querySelector('h1')?.textContent).toContain('STORNIERT')
  expect(page.querySelector('.report-title')?.textContent).toContain('01.08.2026')
  expect(page.querySelector('.watermark')?.textContent).toBe('KOPIE')
  expect(printJob().title).toBe('Kostenvoranschlag')
})

test('days are written as in the region of the job', () => {
  const page = printJob({}, { settings: { region: 'AU' } })
  // The texts are the same German ones as elsewhere, so the slashes come from the region alone.
  expect(page.querySelector('.report-title')?.textContent).toContain('14/07/2026')
})

/**
 * Ten small dents, which several cases share so that their figures can be compared.
 */
const dents = { small: 10, medium: 0, large: 0 }
const AUSTRIAN = { profileId: 'austrian_2025' }

// Ten AW make an hour, so 2.00 AW cost 29.00 at a rate of 145, while two Austrian hours cost
// 290.00. The 11.25 AW of the first case come to 163.125 and are printed as 163.15, as Swiss
// amounts go to five centimes.
test.each<[string, JobPayload, string[]]>([
  [
    'surcharges and a reduction',
    { panels: [{ id: 'hood', dentSizes: dents, hfSteel: true, glueTech: true, vordrucken: true }] },
    ['Motorhaube|10|||ALU/HF +25%Klebe +25%VD -20%|11.25|CHF163.15', 'Vorbereitung|5.00|CHF72.50'],
  ],
  [
    'a new part, and one of the own with too many dents and work units set by hand',
    {
      panels: [{ id: 'roof', dentSizes: dents, neuTeil: true }],
      customPanels: [
        { id: 'c', customLabel: 'Spoiler', dentSizes: { small: 900 }, manualAW: 2, demontageAW: 3 },
      ],
      preparationManual: true,
      preparationAWOverride: 0,
    },
    ['Dach|||||||Neu Teil', 'Spoiler°|900||||2.00!*|3.00|CHF29.00'],
  ],
  [
    'large dents, which the Zürich tariff takes from the other one',
    { profileId: 'zurich-2024', panels: [{ id: 'roof', dentSizes: { large: 4 } }] },
    ['Dach|||4||12.00†|CHF174.00', 'Vorbereitung|10.00|CHF145.00'],
  ],
  [
    'hours set by hand on an Austrian panel without dents',
    { ...AUSTRIAN, panels: [{ id: 'roof', manualAW: 2, aluminium: true }], vorrichtenStd: 0 },
    ['Dach||||ALU|2.00*|CHF290.00'],
  ],
  ['a flat amount', { pauschalMode: 'CHF', pauschalCHF: 900 }, ['Ausbeulen (Pauschal)||CHF900.00']],
  [
    'hours as an Australian workshop types them',
    {
      hailPricingMode: 'MANUAL_HOURS',
      panels: [{ id: 'roof', manualHours: 2 }],
      hailRnRItems: [{ label: 'Lining', hours: 0.5 }],
    },
    ['Dach 2 Std × CHF 145.00|CHF290.00', 'De-/Montage', 'Lining 0.5 Std × CHF 145.00|CHF72.50'],
  ],
  [
    'a price for the vehicle',
    { hailPricingMode: 'TRIAGE', triageTierLabel: 'Tier 1', triageTierPrice: 1500 },
    ["Tier 1|CHF1'500.00"],
  ],
])('the table tells of %s', (_, entries, rows) => {
  expect(readRows(printJob(entries))).toEqual(rows)
})

/**
 * Has one entry or more of each kind of extra, with one removal item in work units and one as an
 * amount. The price of a part is stored under its full text, so the key has to repeat the entry.
 */
const EXTRAS: JobPayload = {
  panels: [{ id: 'roof', dentSizes: dents }],
  discountUsed: 10,
  teilePreiseEnabled: true,
  beschaedigteTeile: 'Rückleuchten Links',
  beschaedigteTeilePreise: { 'Rückleuchten Links': 80 },
  demontageItems: [
    { label: 'Rückleuchten', aw: 2 },
    { label: 'Dachverkleidung', amount: 50 },
  ],
  fremdleistungen: [{ label: 'Lackierarbeiten', price: 300 }],
  nebenkosten: [{ label: 'Fahrt', price: 20 }],
}

test('extras stand in the totals, and in detail on their own page', () => {
  const page = printJob(EXTRAS)
  // Removal is 29.00 for 2 AW plus the amount of 50.00. The discount leaves out 400.00 of extras:
  // 10% of 368.30 is 36.83, the net of 731.47 is rounded to 731.45, and the printed discount is
  // the difference of 36.85. VAT on that net is 59.247, printed as 59.25.
  expect(readTotals(page)).toEqual([
    'Ausbeulen AW|19.00',
    'Ausbeulen Arbeit|CHF275.50',
    'De-/Montage AW|2.00',
    'De-/Montage Arbeit|CHF79.00',
    'Verbrauchsmaterial|CHF13.80',
    'Teile|CHF80.00',
    'Fremdleistungen|CHF300.00',
    'Nebenkosten|CHF20.00',
    'Zwischentotal|CHF768.30',
    'Rabatt (10%, ohne Teile, Fremdleistungen und Nebenkosten)|-CHF36.85',
    'Total|CHF731.45',
    'MwSt (8.1%)|CHF59.25',
    'Gesamttotal|CHF790.70',
  ])
  // The item in work units adds nothing to the total of its section, so 50.00 stands here against
  // 79.00 in the totals.
  expect(read(page, '.extras tr')).toEqual([
    'Rückleuchten Links|CHF80.00',
    'Teile|CHF80.00',
    'Rückleuchten|2.00 AW',
    'Dachverkleidung|CHF50.00',
    'De-/Montage Pauschal|CHF50.00',
    'Lackierarbeiten|CHF300.00',
    'Fremdleistungen|CHF300.00',
    'Fahrt|CHF20.00',
    'Nebenkosten|CHF20.00',
  ])
})

test.each([
  ['DE', 'DE1', 'Keine (Reverse Charge)', 'Steuerschuldnerschaft'],
  ['DE', undefined, 'CHF', ''],
])('a customer in %s with the VAT id %s', (country, kundeUstIdNr, vat, notice) => {
  const page = printJob({}, { input: { customer: { company: 'A', country, kundeUstIdNr } } })
  // VAT stands in the line before the gross. With a VAT id the line tells of the reverse charge,
  // without one it holds an amount.
  expect(readTotals(page).at(-2)).toContain(vat)
  expect(read(page, '.footnote').join()).toContain(notice)
})

test('a work report tells who did what', () => {
  // The panel names its technician in small letters and still finds him in the list. The second
  // panel and the material name nobody, so both technicians share them.
  const work: JobPayload = {
    documentType: 'arbeitsrapport',
    techniker: 'Anna Keller, Ben Ott',
    vorbereitungTechniker: 'Ben Ott',
    panels: [
      { id: 'roof', dentSizes: dents, techniker: 'anna keller' },
      { id: 'hood', manualAW: 3 },
    ],
  }
  const page = printJob(work)
  expect(readRows(page)[0]).toBe('Dach (AK)|10||||9.00|CHF130.50')
  // The 9.00 units of the roof go to the first, and the 3 of the hood are halved: 10.50 and 1.50.
  expect(read(page, '.notes p')).toEqual([
    'Ausbeul-Ansatz CHF 145.00 / Std',
    'Techniker Anna Keller (10.50 AW) + Verbrauchsmaterial',
    'Techniker Ben Ott (1.50 AW) + Vorbereitung + Verbrauchsmaterial',
    '* Manuell angepasst',
  ])
  // With the split turned off, one line names both technicians without their shares.
  const plain = printJob(work, { settings: { printTechSplitOnRapport: false } })
  expect(read(plain, '.notes p')).toContain('Techniker Anna Keller, Ben Ott')
})

test('a work order shows what the subcontractor does, at his rate', () => {
  // Starts from the same extras as above, so the two lists of totals show what the options take
  // away.
  const page = printJob(
    { ...EXTRAS, previousDocumentNumber: 'KV-1', techniker: 'Anna Keller' },
    {
      input: {
        withDiscount: false,
        options: {
          titleOverride: 'Arbeitsauftrag',
          reportNumberOverride: 'AA-17',
          hourlyRateOverride: 90,
          technikerOverride: 'Milo',
          subRecipient: { companyName: 'Costa PDR' },
          suppressTeilePreise: true,
          suppressFremdleistungen: true,
          suppressNebenkosten: true,
          suppressDemontagePauschal: true,
        },
      },
    },
  )
  expect(page.title).toBe('Arbeitsauftrag')
  expect(page.querySelector('.report-number')?.textContent).toBe('AA-17')
  expect(page.querySelector('.facts')?.textContent).toMatch(/^SubunternehmerFirmaCosta PDR/)
  // At 90 an hour 19 AW cost 171.00 and 2 AW cost 18.00. The removal amount of 50.00 and the three
  // other extras are gone, which leaves 202.80 with the consumables.
  expect(readTotals(page)).toEqual([
    'Ausbeulen AW|19.00',
    'Ausbeulen Arbeit|CHF171.00',
    'De-/Montage AW|2.00',
    'De-/Montage Arbeit|CHF18.00',
    'Verbrauchsmaterial|CHF13.80',
    'Total|CHF202.80',
    'MwSt (8.1%)|CHF16.45',
    'Gesamttotal|CHF219.25',
  ])
  // Parts and removal items keep their labels, so the work is still described, but no price stands
  // beside them.
  expect(read(page, '.extras tr')).toEqual([
    'Rückleuchten Links|',
    'Rückleuchten|2.00 AW',
    'Dachverkleidung|',
  ])
  // The list is compared as a whole, so the technician of the job must not appear beside the one
  // given in the options.
  expect(read(page, '.notes p')).toEqual(['Stundenansatz CHF 90.00 / Std', 'Techniker Milo'])
})

test.each([
  [8.1, 'MwSt (8.1%)', 'CHE-1 MwSt'],
  [0, 'MwSt', 'nicht mehrwertsteuerpflichtig'],
])('foot and total of a billed report agree on its VAT of %s %%', (mwstRateUsed, row, told) => {
  // The pinned rate has to decide for both values of the setting, since the job is already billed.
  for (const mwstPflichtig of [true, false]) {
    const settings = { region: 'CH', vatNumber: 'CHE-1', mwstPflichtig }
    const page = printJob({ mwstRateUsed }, { settings, fields: { invoiceId: 'i' } })
    // The bar after the label marks the end of the cell, so a plain label does not match one with
    // a rate behind it.
    expect(readTotals(page).some((text) => text.startsWith(`${row}|`))).toBe(true)
    expect(page.querySelector('footer')?.textContent).toContain(told)
  }
})
