import 'fake-indexeddb/auto'
import { afterEach, expect, test } from 'vitest'
import { loadJudge } from '../documents/einvoice/testJudge'
import { buildZugferdXml } from '../documents/einvoice/xml'
import { describeEinvoice } from '../documents/invoicePdf/einvoicePdf'
import { loadInvoicePage } from '../documents/invoicePdf/loadInvoicePage'
import { loadJobPage } from '../documents/jobPdf/generateJobPdfFile'
import { readPrintedCode } from '../documents/qrBill/testQrCode'
import { setDateLocale } from '../engine/format'
import { getRegionLocale } from '../engine/regions/regions'
import { loadLanguage } from '../locales/loadLanguage'
import { db } from '../storage/database'
import { editMasterList } from '../storage/stores/masterLists'
import { editSettings, useSettings } from '../storage/stores/settings'
import { loadDemoDataModule } from './loadDemoDataModule'

afterEach(() => {
  editSettings(() => useSettings.getInitialState())
  setDateLocale(undefined)
})

async function openBusiness(region: string) {
  const set = await loadDemoDataModule(region)
  await loadLanguage(set.settings.language)
  setDateLocale(getRegionLocale(region))
  editSettings(() => set.settings)
  editMasterList('customers', () => set.customers)
  editMasterList('insuranceCompanies', () => set.insuranceCompanies)
  await db.estimates.bulkPut(set.estimates)
  await db.invoices.bulkPut(set.invoices)
  await db.photos.bulkPut(set.photos)
  return set
}

const need = <Value,>(value: Value | null) => {
  if (value === null) throw new Error('Nothing was printed')
  return value
}

/** The words on a page, without its styles and pictures. */
function readPage(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html')
  for (const style of page.querySelectorAll('style, script')) style.remove()
  return { page, text: page.body.textContent ?? '' }
}

const FAULTS = /undefined|NaN|\[object|null\b|picture:|\{\w+\}/

/** What a German workshop would have on its papers. */
const GERMAN =
  /[äöüß]|\b(und|Rechnung|Rapport|Fahrzeug|Kunde|Tür|Dach|Haube|Betrag|Delle|Kratzer|Stunden|Datum)\b/i

const judge = loadJudge()

test.each(['CH', 'DE', 'AT', 'AU'])(
  'every page of the business in %s can be sent as it is',
  async (region) => {
    const { estimates, invoices } = await openBusiness(region)
    for (const { id, reportNumber, totalCHF = 0 } of estimates) {
      const { text } = readPage(need(await loadJobPage(id, true)).html)
      expect([reportNumber, text.match(FAULTS)]).toEqual([reportNumber, null])
      if (region === 'AU') expect(text.match(GERMAN)).toBeNull()
      expect(text.replace(/\D/g, '')).toContain(totalCHF.toFixed(2).replace('.', ''))
    }
    for (const invoice of invoices) {
      const printed = need(await loadInvoicePage(invoice.id))
      const { page, text } = readPage(printed.html)
      expect([invoice.invoiceNumber, text.match(FAULTS)]).toEqual([invoice.invoiceNumber, null])
      if (region === 'AU') expect(text.match(GERMAN)).toBeNull()
      const isOwedInFrancs =
        invoice.currency === 'CHF' &&
        /erstellt|zugestellt|Mahnung/.test(invoice.invoiceStatus ?? '')
      const asked = readPrintedCode(page)?.split('\r\n')
      expect(asked?.slice(18, 20)).toEqual(
        isOwedInFrancs ? [invoice.totals?.gross?.toFixed(2), 'CHF'] : undefined,
      )
      const hasData = judge && (region === 'DE' || region === 'AT')
      if (hasData) expect(judge(buildZugferdXml(describeEinvoice(printed.assembled)))).toEqual([])
    }
    // Printing brings an invoice up to date that does not fit its jobs.
    expect(await db.invoices.bulkGet(invoices.map(({ id }) => id))).toEqual(invoices)
  },
)
