/*
 * Runs the download and the print of invoices against an in-memory database, with only the last
 * step, saving or printing, and the PDF service replaced. The tests check which files leave and
 * what is written down about them: the print date, the history, the versions and the kept PDFs.
 * They also cover an invoice that changes while its page is being made.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { closeNotice, noticeTarget } from '../../dialogs/notice'
import { downloadBlobs } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { attachJobFolders } from '../../host/workFolder/workFolderMirror'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { downloadInvoicePDF, makeInvoiceFiles } from './downloadInvoicePDF'
import { printInvoicePDF } from './printInvoicePDF'

vi.mock('../../host/downloads', () => ({ downloadBlobs: vi.fn() }))
vi.mock('../../host/printPdfBlob', () => ({ printPdfBlob: vi.fn() }))

freshDatabaseForEachTest()

beforeEach(() => {
  vi.clearAllMocks()
  closeNotice()
  useSettings.setState({ region: 'DE', zugferdEnabled: true, company: 'Dellen GmbH' })
  vi.stubGlobal('fetch', answerWithPdf)
})

// A surname alone makes a private customer: the missing data are passed over in silence and the
// plain PDF leaves. A company gets a notice naming the country, and no file.
test.each([
  ['a private customer gets his invoice without them', { surname: 'Müller' }, 1, /^$/],
  ['a company gets none before they are there', { company: 'Autohaus' }, 0, /Land/],
])('where data for the e-invoice are missing, %s', async (_, customerSnapshot, files, notice) => {
  await estimateRepo.saveInvoice({ id: 're', invoiceNumber: 'RE-1', customerSnapshot })
  await downloadInvoicePDF('re')
  // The saving function is called in both cases, for the company with an empty list.
  expect(vi.mocked(downloadBlobs).mock.lastCall?.[0]).toHaveLength(files)
  expect(noticeTarget.get()?.text ?? '').toMatch(notice)
})

test('a print that never ends is noted, and prints what the invoice says by then', async () => {
  useSettings.setState({ region: 'CH' })
  await estimateRepo.saveInvoice({ id: 're', invoiceNumber: 'RE-1' })
  const pages: string[] = []
  vi.stubGlobal('fetch', async (_: string, { body }: RequestInit) => {
    pages.push(String(body))
    // The invoice changes while its first page is at the PDF service, so handOut finds that the
    // stored text differs and makes the page again.
    if (pages.length === 1) await estimateRepo.changeInvoice('re', changeText)
    return answerWithPdf()
  })
  const changeText = (invoice: InvoiceRecord) => ({
    ...invoice,
    customerSnapshot: { company: 'Autohaus' },
  })
  const printing = new Promise<void>((begin) =>
    vi.mocked(printPdfBlob).mockImplementationOnce(() => {
      // Tells the test that printing has begun, then hands back a promise that never settles, like
      // a browser stuck in its print dialog.
      begin()
      return new Promise<never>(() => {})
    }),
  )
  // Not awaited, because it waits for the print that never ends.
  void printInvoicePDF('re')
  await printing
  // Both date and history entry must be there already, since handOut writes them before it gives
  // the files away.
  expect(await estimateRepo.getInvoice('re')).toHaveProperty('printedAt')
  expect(await db.activity_logs.toArray()).toMatchObject([{ eventName: 'invoice.printed' }])
  // The first page was made before the change, the second after it.
  expect(pages.map((page) => page.includes('Autohaus'))).toEqual([false, true])
})

test('what is taken to the counter is told each time, and kept once as long as it says the same', async () => {
  // A work folder that accepts every write, so that keeping the PDFs can succeed.
  attachJobFolders(async () => ({
    migrateJobFolder: async () => undefined,
    writeVaultRelative: async () => true,
  }))
  // Two prints never have equal bytes.
  vi.stubGlobal('fetch', async () => {
    const pdf = new Blob([`%PDF-${crypto.randomUUID()}`], { type: 'application/pdf' })
    return new Response(pdf, { headers: { 'content-type': 'application/pdf' } })
  })
  useSettings.setState({ region: 'CH' })
  const invoice = { id: 're', invoiceNumber: 'RE-1', invoiceStatus: 'Rechnung erstellt' } as const
  await estimateRepo.saveInvoice({ ...invoice, manualIntroText: 'Guten Tag' })
  // Snapshots are written without anyone waiting for them, so the count has to be polled.
  const isKept = (count: number) =>
    vi.waitFor(async () => expect(await db.pdf_snapshots.count()).toBe(count))

  // A copy hands over nothing new: it sets no print date and keeps no PDF.
  await printInvoicePDF('re', { asCopy: true })
  expect(await estimateRepo.getInvoice('re')).not.toHaveProperty('printedAt')
  await printInvoicePDF('re')
  await isKept(1)
  const { printedAt } = (await estimateRepo.getInvoice('re')) ?? {}
  expect(printedAt).toBeTruthy()
  // Two more hand-outs with the same content: they are told in the history but add no snapshot.
  await downloadInvoicePDF('re')
  await makeInvoiceFiles('re')
  await estimateRepo.changeInvoice('re', (now) => ({
    ...now,
    customerSnapshot: { company: 'Autohaus' },
  }))
  await printInvoicePDF('re')
  await isKept(2)
  // The date is still that of the first print, and printing leaves the status alone.
  expect(await estimateRepo.getInvoice('re')).toMatchObject({
    printedAt,
    invoiceStatus: 'Rechnung erstellt',
  })

  const events = await db.activity_logs.orderBy('timestamp').toArray()
  expect(events.map(({ summary }) => summary)).toEqual([
    'RE-1 — Kopie gedruckt',
    'RE-1 — Gedruckt',
    'RE-1 — Heruntergeladen',
    'RE-1 — Heruntergeladen',
    'RE-1 — Gedruckt',
  ])
  // Five events, but two versions: one for each state of the invoice. Every kept PDF points to its
  // own version; both lists are sorted because their order doesn't matter.
  const kept = await db.pdf_snapshots.toArray()
  const versions = await db.document_versions.toArray()
  expect(kept.map(({ versionId }) => versionId).sort()).toEqual(versions.map(({ id }) => id).sort())

  // The customer would pay to another account.
  useSettings.setState({ company: 'Dellen AG', iban: 'CH9300762011623852957' })
  // The invoice record is unchanged here, only the settings are. The snapshot's state is a hash of
  // the whole page, so new bank details still count as a new document.
  await printInvoicePDF('re')
  await isKept(3)
})
