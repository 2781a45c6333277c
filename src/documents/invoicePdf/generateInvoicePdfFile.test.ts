/*
 * Follows stored invoices through to the finished file, with the PDF service replaced by a fetch
 * stub that notes which path was asked. From that the tests tell whether an invoice went out with
 * embedded data or plain. Others build the XML directly and compare it with what is printed. The
 * last group checks what is written back to the database and when an invoice stops following its
 * job.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import type { DocumentStatus } from '../../engine/documentTypes'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { buildZugferdXml } from '../einvoice/xml'
import { assembleInvoice } from './assembleInvoice'
import { describeEinvoice } from './einvoicePdf'
import { generateInvoicePdfFile } from './generateInvoicePdfFile'
import { loadInvoicePage } from './loadInvoicePage'

freshDatabaseForEachTest()

/**
 * Complete enough for the embedded data; the tests switch off or blank single fields to make them
 * fall away.
 */
const GERMAN: AppSettings = {
  region: 'DE',
  zugferdEnabled: true,
  company: 'Dellen GmbH',
  street: 'Weg 1',
  postalCode: '80331',
  city: 'München',
  vatNumber: 'DE123456789',
  iban: 'DE89370400440532013000',
}

/**
 * Already delivered, so it keeps its stored figures. Tests in which it has to follow a job set the
 * status back to 'Rechnung erstellt'.
 */
const INVOICE: InvoiceRecord = {
  id: 'i',
  invoiceNumber: 'RE-7',
  invoiceStatus: 'Rechnung zugestellt',
  createdAt: '2026-06-01T08:00:00Z',
  customerSnapshot: {
    company: 'Autohaus',
    country: 'DE',
    billingAddress: { street: 'Gasse 2', postalCode: '10115', city: 'Berlin' },
  },
  lines: [{ reportNumber: 'RA-1', amount: 100 }],
  totals: { netTotal: 100, vatAmount: 19, gross: 119, vatRate: 19 },
}

/**
 * The paths requested in the current test, in order. It is one array for the whole file and has to
 * be emptied before each test.
 */
const asked: string[] = []

beforeEach(() => {
  useSettings.setState(GERMAN, true)
  asked.length = 0
  // The plain path answers with a PDF itself, any other with JSON that holds PDF and XML in
  // base64.
  vi.stubGlobal('fetch', async (path: string) => {
    asked.push(path)
    return path.endsWith('generate-pdf')
      ? answerWithPdf()
      : Response.json({ pdf: btoa('%PDF with data'), xml: btoa('<x/>') })
  })
})

// A notice left open would be seen by the next test, which may expect none.
afterEach(() => {
  vi.unstubAllGlobals()
  noticeTarget.close()
})

const PLAIN = '/api/generate-pdf'
const WITH_DATA = '/api/generate-zugferd-invoice'
/**
 * The date of the invoice, its kind and its number, as getInvoicePdfName puts them together.
 */
const NAME = '2026-06-01 [ Rechnung ] RE-7'

// The columns after the title are changed settings, options, the path expected and the file name.
// The list of paths is compared whole, so a second request would fail the test too.
test.each<
  [string, Partial<AppSettings>, { isCopy?: boolean; isPreview?: boolean }, string, string]
>([
  ['an invoice carries its data', {}, {}, WITH_DATA, `${NAME}.pdf`],
  ['a copy does not', {}, { isCopy: true }, PLAIN, `${NAME} - Kopie.pdf`],
  ['nor does a preview', {}, { isPreview: true }, PLAIN, `${NAME}.pdf`],
  ['nor where it is switched off', { zugferdEnabled: false }, {}, PLAIN, `${NAME}.pdf`],
])('%s', async (_, settings, options, path, name) => {
  // Merged into the German settings this time, not replacing them.
  useSettings.setState(settings)
  await estimateRepo.saveInvoice(INVOICE)
  const pdf = await generateInvoicePdfFile('i', options)
  expect([asked, pdf?.file.name, pdf?.qrSlipAppended]).toEqual([[path], name, false])
  expect(noticeTarget.get()).toBeNull()
})

test('what the data lack is named, and the invoice goes out without them', async () => {
  // Without the IBAN the data are incomplete. The file is still made, and the notice has three
  // parts: the introduction, the missing field by its translated name, and the remark about the
  // regular PDF. It is shown because the customer is a company; a private one would cause no
  // notice.
  useSettings.setState({ iban: '' })
  await estimateRepo.saveInvoice(INVOICE)
  expect(await generateInvoicePdfFile('i')).toMatchObject({ filename: `${NAME}.pdf` })
  expect(noticeTarget.get()?.text).toMatch(/fehlen.*\n\n• IBAN \(Verkäufer\)\n\n.*reguläre PDF/)
})

// The settings name no payment terms, so 30 days apply: 1 June becomes 1 July, on the page as
// 01.07.2026 and in the XML as 20260701. The placeholder in the closing text has to be filled with
// the same 30.
test('its data name the terms that are printed, also where the business never chose any', async () => {
  const manualClosingText = 'Danke. Zahlbar in {Zahlungsfrist} Tagen.'
  const assembled = await assembleInvoice({ ...INVOICE, manualClosingText })
  expect(assembled.input.dueDate).toBe('01.07.2026')
  const xml = buildZugferdXml(describeEinvoice(assembled))
  expect(xml).toContain('>Zahlbar innerhalb von 30 Tagen<')
  expect(xml).toContain('>20260701<')
  expect(xml).toContain('>Danke. Zahlbar in 30 Tagen.<')
})

// Of 119 gross, 100 are paid, which leaves 19; the XML has to state both the payment and the rest.
test('its data ask for what is printed as open', async () => {
  const assembled = await assembleInvoice({ ...INVOICE, actualPaymentAmount: 100 })
  expect(assembled.input.outstanding).toBe(19)
  const xml = buildZugferdXml(describeEinvoice(assembled))
  expect(xml).toContain('<ram:TotalPrepaidAmount>100.00<')
  expect(xml).toContain('<ram:DuePayableAmount>19.00<')
})

// 238 with 19 % VAT is 200 net, so the line doubles from 100. Making the file must also save this,
// as a second version, or the stored invoice would differ from the one handed out.
test('an invoice that follows a changed job is stored as it is printed', async () => {
  const estimatePayload = { profileId: 'bvat_2025', mwstRateUsed: 19 }
  await estimateRepo.save({ id: 'job', totalCHF: 238, estimatePayload })
  const lines = [{ jobId: 'job', amount: 100 }]
  await estimateRepo.saveInvoice({ ...INVOICE, lines, invoiceStatus: 'Rechnung erstellt' })
  const pdf = await generateInvoicePdfFile('i')
  expect(pdf?.invoice.totals?.gross).toBe(238)
  expect(await estimateRepo.getInvoice('i')).toMatchObject({
    lines: [{ jobId: 'job', amount: 200 }],
    totals: { netTotal: 200, vatAmount: 38, gross: 238, vatRate: 19 },
    currentVersion: 2,
  })
})

// The profile is one that the program does not know, so the price can be taken over but no figures
// behind it. The old hourly rate of 145 belonged to the line of 100 and must not stay beside 200.
test('figures that a changed job no longer has leave its invoice', async () => {
  const estimatePayload = { profileId: 'of a later release', mwstRateUsed: 19 }
  await estimateRepo.save({ id: 'job', totalCHF: 238, estimatePayload })
  const lines = [{ jobId: 'job', amount: 100, figures: { hourlyRate: 145 } }]
  await estimateRepo.saveInvoice({ ...INVOICE, lines, invoiceStatus: 'Rechnung erstellt' })
  await generateInvoicePdfFile('i')
  expect((await estimateRepo.getInvoice('i'))?.lines).toEqual([{ jobId: 'job', amount: 200 }])
})

// Without a number it is a draft: the result is null and no request is made.
test('a draft leaves the house in no form', async () => {
  await estimateRepo.saveInvoice({ ...INVOICE, invoiceNumber: '' })
  expect(await generateInvoicePdfFile('i')).toBeNull()
  expect(asked).toEqual([])
})

test.each([
  ['CH', 'Rechnung bezahlt'],
  ['DE', 'Rechnung zugestellt'],
] as const)(
  'in %s, an invoice that is "%s" keeps the plate that it has',
  async (region, status) => {
    useSettings.setState({ region, invoiceRowDetailEnabled: true }, true)
    // Saves the job with a new plate first and then reads the first plate on the page, so each
    // call shows whether the invoice still follows its job.
    const readPlate = async (licensePlate: string) => {
      await estimateRepo.save({ id: 'job', estimatePayload: { vehicle: { licensePlate } } })
      return /ZH \d+/.exec((await loadInvoicePage('i'))?.html ?? '')?.[0]
    }
    const setStatus = (invoiceStatus: DocumentStatus) =>
      changeStoredInvoice('i', {
        right: 'always',
        change: (invoice) => ({ ...invoice, invoiceStatus }),
        event: () => undefined,
      })
    const lines = [{ jobId: 'job', amount: 100 }]
    await estimateRepo.saveInvoice({ ...INVOICE, invoiceStatus: 'Rechnung erstellt', lines })
    expect(await readPlate('ZH 1')).toBe('ZH 1')
    await setStatus(status)
    // The job now has ZH 2 and ZH 1 is stored there no longer, so the invoice must have kept the
    // plate itself.
    expect(await readPlate('ZH 2')).toBe('ZH 1')
    await setStatus('Rechnung erstellt')
    // Set back to 'Rechnung erstellt', it lets go of the kept plate and follows the job again.
    expect(await readPlate('ZH 3')).toBe('ZH 3')
  },
)
