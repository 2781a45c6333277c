/*
 * Runs the writers of invoice and signed-paper PDFs against a work folder in memory and a fake
 * IndexedDB. A test stores a record through the repository, hands its id to a writer, and judges
 * by the outcome, the files in the folder or the number of prints. Folder and printer are set up
 * again before each test, and the stores that outlive one are put back. Calling a writer twice in
 * a row is deliberate: the second call shows whether the first left everything settled.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { RECEIPT } from '../../delivery/counterPapers/receipt'
import { RENTAL } from '../../delivery/counterPapers/rental'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { storeRecalculation } from '../../jobs/storeRecalculation'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editSettings, storeAllSettings, useSettings } from '../../storage/stores/settings'
import { answerOverwrite, overwriteTarget } from '../jobFolders/overwriteQuestion'
import { breakOffSave } from '../testing/breakOffSave'
import { writeInvoicePdf } from './writeInvoicePdf'
import { writePaperPdf } from './writePaperPdf'

vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

const writeReceiptPdf = writePaperPdf(RECEIPT)
const writeRentalPdf = writePaperPdf(RENTAL)

/** In the folder that a plain browser was granted. */
const browserFiles: string[] = []
// The mock is lifted above the declarations, but its functions touch browserFiles only when a file
// is written, long after the list exists. The rest of the module stays real.
vi.mock('../../host/workFolder/browserFolder', async (original) => ({
  ...(await original<object>()),
  // The subfolder itself serves as the folder handle. With the default '' a file at the top is
  // noted as "/name", one in a subfolder as "backup/name".
  openBrowserJobFolder: async (_: object, subfolder = '') => subfolder,
  listBrowserFiles: async () => [],
  writeBrowserFile: async (folder: string, name: string) =>
    void browserFiles.push(`${folder}/${name}`),
}))

freshDatabaseForEachTest()

let vault: VaultFs
const printPdf = vi.fn()

beforeEach(async () => {
  vault = createMemoryVaultFs()
  await vault.pickDirectory()
  printPdf.mockClear()
  // The body carries the html of its page, so different pages give different bytes.
  printPdf.mockImplementation(async ({ html }: { html: string }) => ({
    status: 200,
    headers: { 'Content-Type': 'application/pdf' },
    body: new TextEncoder().encode(`%PDF ${html}`),
  }))
  vi.stubGlobal('window', { zelvanoHost: { fs: vault, generatePdf: printPdf } })
  // The open question is state of a module, and one left by a test would still stand in the next.
  overwriteTarget.close()
})
// With true the initial state replaces the whole store instead of being merged into it, so no edit
// of a test survives.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

const INVOICE: InvoiceRecord = {
  id: 'bill',
  invoiceNumber: 'RE-7',
  invoiceType: 'manual',
  invoiceStatus: 'Rechnung erstellt',
  createdAt: '2026-03-01T10:00:00.000Z',
  customerSnapshot: { company: 'Garage Hofer' },
  lines: [{ description: 'Dach', amount: 100 }],
  totals: { netTotal: 100, vatAmount: 8.1, gross: 108.1, vatRate: 8.1 },
}

const PDF = 'RE-7 - Garage Hofer.pdf'

/**
 * Cuts off "2026/Rechnungen/", which is 4 + 1 + 10 + 1 = 16 characters, and leaves the bare file
 * name.
 */
const listInvoicePdfs = async () =>
  (await listVaultDirectory('2026/Rechnungen')).map(({ relativePath }) => relativePath.slice(16))

test('an issued invoice lies among those of its year, a payment prints no other one', async () => {
  // Without a number there is nothing to file yet. That counts as done, not as a failure to be
  // tried again.
  await estimateRepo.saveInvoice({ ...INVOICE, invoiceNumber: '' })
  expect(await writeInvoicePdf('bill')).toBe('done')
  expect(await listInvoicePdfs()).toEqual([])
  await estimateRepo.saveInvoice(INVOICE)
  expect(await writeInvoicePdf('bill')).toBe('done')
  expect(await listInvoicePdfs()).toEqual([PDF])
  // Forgets the calls so far but keeps the implementation, so the check below sees only what the
  // payment causes.
  printPdf.mockClear()
  await estimateRepo.changeInvoice('bill', (now) => ({ ...now, actualPaymentAmount: 108.1 }))
  expect(await writeInvoicePdf('bill')).toBe('done')
  expect(printPdf).not.toHaveBeenCalled()
})

test('somebody is asked before his change replaces the PDF, but not where it follows its jobs', async () => {
  await estimateRepo.saveInvoice(INVOICE)
  await writeInvoicePdf('bill')
  const raise = (now: InvoiceRecord) => ({ ...now, totals: { ...now.totals, gross: 110 } })
  // The gross goes from 108.1 to 110, yet a change marked as automatic replaces the PDF without a
  // question.
  await estimateRepo.changeInvoice('bill', raise, { isAutomatic: true })
  expect(await writeInvoicePdf('bill')).toBe('done')
  // The same kind of change without that mark opens the question. The write fails until it is
  // answered, and the next attempt goes through.
  await estimateRepo.changeInvoice('bill', (now) => ({ ...now, kostenStellNr: '4711' }))
  expect(await writeInvoicePdf('bill')).toBe('failed')
  await answerOverwrite(true, false)
  expect(await writeInvoicePdf('bill')).toBe('done')
})

test('an invoice that was recalculated is printed anew, also with the same amounts and while it prints', async () => {
  await estimateRepo.saveInvoice(INVOICE)
  const recalculate = () => storeRecalculation(INVOICE, {})
  // The recalculation lands during the first print, so the PDF that comes out is already old when
  // it is written.
  printPdf.mockImplementationOnce(async () => {
    await recalculate()
    return { status: 200, headers: { 'Content-Type': 'application/pdf' }, body: '%PDF old plate' }
  })
  await writeInvoicePdf('bill')
  // Print 1 was outdated, so the first call of this round makes print 2 and the second none. The
  // recalculation at its end calls for print 3 in the next round.
  for (const prints of [2, 3]) {
    expect(await writeInvoicePdf('bill')).toBe('done')
    expect(await writeInvoicePdf('bill')).toBe('done')
    expect(printPdf).toHaveBeenCalledTimes(prints)
    await recalculate()
  }
  expect(overwriteTarget.get()).toBeNull()
})

test('an invoice whose PDF was written as the program ended asks nothing of the next start', async () => {
  await estimateRepo.saveInvoice(INVOICE)
  breakOffSave(vault)
  expect(await writeInvoicePdf('bill')).toBe('failed')
  expect(await writeInvoicePdf('bill')).toBe('done')
  expect(overwriteTarget.get()).toBeNull()
})

test('two invoices with one number for one customer have a file each', async () => {
  await estimateRepo.saveInvoice(INVOICE)
  await writeInvoicePdf('bill')
  // Same number and customer give the same file name, so only the id tells the two apart.
  await estimateRepo.saveInvoice({ ...INVOICE, id: 'other' })
  expect(await writeInvoicePdf('other')).toBe('done')
  expect(await listInvoicePdfs()).toEqual([PDF, 'RE-7 - Garage Hofer (2).pdf'])
})

test('a plain browser, which has no record files, gets a copy of the invoice for other programs', async () => {
  vi.stubGlobal('window', {})
  vi.stubGlobal('fetch', answerWithPdf)
  await estimateRepo.saveInvoice(INVOICE)
  expect(await writeInvoicePdf('bill')).toBe('done')
  // The list is never emptied between tests, so this exact comparison holds only while no other
  // test writes to the browser folder.
  expect(browserFiles).toEqual([`/${PDF}`, 'backup/RE-7 - Backup.json'])
})

test('nothing is printed while somebody types in the settings', async () => {
  storeAllSettings()
  await estimateRepo.saveInvoice(INVOICE)
  editSettings((now) => ({ ...now, iban: 'CH93 00' }))
  expect(await writeInvoicePdf('bill')).toBe('failed')
  expect(printPdf).not.toHaveBeenCalled()
})

test('a receipt is printed once, and again only where its file is missing', async () => {
  const createdAt = '2026-03-01T10:00:00.000Z'
  await estimateRepo.saveReceipt({ id: 'paid', receiptNumber: 'Q-7', createdAt })
  // The PDF goes beside the record file, so without this one the writer would find no place for
  // it.
  await writeVaultRelative('2026/Quittungen/Q-7/_record.json', '{"id":"paid"}')
  expect(await writeReceiptPdf('paid')).toBe('done')
  const pdfRelativePath = '2026/Quittungen/Q-7/Q-7.pdf'
  expect(await estimateRepo.getReceipt('paid')).toMatchObject({ pdfRelativePath, version: 1 })
  await writeReceiptPdf('paid')
  expect(printPdf).toHaveBeenCalledTimes(1)
  await vault.removeVaultPath({ relativePath: pdfRelativePath })
  await writeReceiptPdf('paid')
  expect(printPdf).toHaveBeenCalledTimes(2)
})

test('two receipts that got one number on two devices have a file each', async () => {
  const createdAt = '2026-03-01T10:00:00.000Z'
  // The record file tells by its id whose folder it is. The suffix belongs to the folder alone:
  // the PDF within is still named after the number.
  const folders = [
    ['here', 'Q-7'],
    ['there', 'Q-7 (2)'],
  ] as const
  for (const [id, folder] of folders) {
    await estimateRepo.saveReceipt({ id, receiptNumber: 'Q-7', createdAt })
    await writeVaultRelative(`2026/Quittungen/${folder}/_record.json`, JSON.stringify({ id }))
  }
  expect(await writeReceiptPdf('here')).toBe('done')
  expect(await writeReceiptPdf('there')).toBe('done')
  expect(printPdf).toHaveBeenCalledTimes(2)
  const { pdfRelativePath } = (await estimateRepo.getReceipt('there')) ?? {}
  expect(pdfRelativePath).toBe('2026/Quittungen/Q-7 (2)/Q-7.pdf')
})

test('a contract that was corrected is printed anew, also when that happens while it prints', async () => {
  const createdAt = '2026-03-01T10:00:00.000Z'
  await estimateRepo.saveRental({ id: 'car', rentalNumber: 'MV-7', createdAt, signedBy: 'Eva' })
  await writeVaultRelative('2026/Mietvertraege/MV-7/_record.json', '{"id":"car"}')
  // Dropping pdfRelativePath makes the row forget its PDF, so the next write prints although a
  // file lies there.
  const correct = (signedBy: string) =>
    estimateRepo.changeRental('car', ({ pdfRelativePath, ...now }) => ({ ...now, signedBy }))
  // Taken before the override below, which still needs the usual printer to finish its page.
  const print = printPdf.getMockImplementation()
  printPdf.mockImplementationOnce(async (page) => {
    await correct('Evi')
    return print?.(page)
  })
  await writeRentalPdf('car')
  await writeRentalPdf('car')
  await writeRentalPdf('car')
  // Three writes give two prints: the first page still says Eva, the second call prints Evi, and
  // the third finds nothing outdated.
  expect(printPdf.mock.calls.map(([{ html }]) => /Ev[ai]/.exec(html)?.[0])).toEqual(['Eva', 'Evi'])
  // Going back to an earlier name is a correction too, and needs a third print.
  await correct('Eva')
  await writeRentalPdf('car')
  expect(printPdf).toHaveBeenCalledTimes(3)
})
