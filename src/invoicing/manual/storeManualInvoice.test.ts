/*
 * Plays creating, editing and replacing invoices by hand against a database in memory, from the
 * check of the input to the stored row. Dialog, toasts and navigation are mocked, while numbering,
 * payments and kept versions run through the real modules. `write` and `create` make a plain
 * invoice over 100 net, `pay` and `replace` take it further. Several tests hold on to the object
 * returned by `create` after the row has changed, and so stand for a window with an old state.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { decodeDocumentVersionSnapshot } from '../../storage/audit/versionSnapshot'
import { db } from '../../storage/database'
import { listDeletedFiles } from '../../storage/repository/deletedFiles'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { recordPayment } from '../payments/recordPayment'
import { vatStatusQuestion } from '../questions'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { attachTestFolder, freshBillingForEachTest } from '../testBilling'
import { emptyLine, type ManualInvoiceInput, readManualInvoice } from './manualInvoice'
import { manualInvoiceTarget } from './manualTarget'
import { createManualInvoice, updateManualInvoice } from './storeManualInvoice'

// Without a prepared answer the mock gives undefined, which counts as a no. A test that needs
// consent has to set it up before the call.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
vi.mock('../../lists/switchDocumentTab', () => ({ navigateToDocument: vi.fn() }))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })

/**
 * The second row is left empty on purpose: storing has to drop it. With 100 net at 8.1 % the gross
 * is 108.10, the sum that many checks below rely on.
 */
function write(changes: Partial<ManualInvoiceInput> = {}): ManualInvoiceInput {
  const input = readManualInvoice(undefined, { region: 'CH' }, { intro: '', closing: '' })
  return {
    ...input,
    invoiceDate: '2026-03-02',
    customer: { ...input.customer, company: 'Muster AG' },
    lines: [
      { date: '2026-03-02', description: 'Werkzeug', quantity: 1, unitPrice: 100 },
      { ...emptyLine('2026-03-02') },
    ],
    ...changes,
  }
}

/**
 * Creating gives undefined when the user backs out of a question. Throwing here spares the tests
 * that case and makes the failure plain.
 */
async function create(changes: Partial<ManualInvoiceInput> = {}) {
  const created = await createManualInvoice(write(changes))
  if (!created) throw new Error('The user gave up')
  return created
}

test('an invoice by hand gets its number, and its files follow it to another year', async () => {
  await attachTestFolder()
  const created = await create({ invoiceCategory: 'Ersatzwagen' })
  expect(created).toMatchObject({ invoiceNumber: 'RE-001', invoiceType: 'manual' })
  // Two rows went in; the empty one is gone.
  expect(created.lines).toHaveLength(1)
  expect(useSettings.getState().invoiceCategories?.list).toEqual(['Ersatzwagen'])

  // The new day lies in the year before, and this input has no category.
  await updateManualInvoice(created, write({ invoiceDate: '2025-12-30' }))
  const left = await listDeletedFiles<InvoiceRecord>('invoices', created.id)
  // The copy filed under 2026 is listed as deleted, as the invoice now belongs to 2025.
  expect(left.map(({ row }) => row.createdAt?.slice(0, 4))).toEqual(['2026'])
  const stored = await db.invoices.get(created.id)
  expect(stored).toMatchObject({ invoiceNumber: 'RE-001', totals: { gross: 108.1 } })
  // A cleared category has to vanish from the row, not stay as an undefined field.
  expect(stored).not.toHaveProperty('invoiceCategory')
})

test('one without customer or amount is not stored, and a sent one stays as it is', async () => {
  const t = currentTexts()
  // A new input as it opens: no name, and a single row without text or price. It serves for both
  // refusals.
  const nobody = readManualInvoice(undefined, { region: 'CH' }, { intro: '', closing: '' })
  await expect(createManualInvoice(write({ customer: nobody.customer }))).rejects.toThrow(
    t.manualInvoiceErrorNoCustomer,
  )
  await expect(createManualInvoice(write({ lines: nobody.lines }))).rejects.toThrow(
    t.manualInvoiceErrorNoLines,
  )
  // The check comes before anything is written, so not even a draft is left.
  expect(await db.invoices.count()).toBe(0)

  const created = await create()
  // The status changes only in the database, while `created` still has the old one. The refusal
  // therefore has to come from the stored row.
  await db.invoices.update(created.id, { invoiceStatus: 'Rechnung zugestellt' })
  await expect(updateManualInvoice(created, write())).rejects.toThrow(t.manualInvoiceEditLocked)
})

test('whoever changes one that was printed is told since when somebody may hold it', async () => {
  const created = await create()
  // `created` knows nothing of the print, so the question depends on reading the row again.
  await db.invoices.update(created.id, { printedAt: '2026-03-05T10:00:00.000Z' })
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  expect(await updateManualInvoice(created, write({ lines: [line(70)] }))).toBe(false)
  const message = expect.stringContaining('RE-001 wurde am 05.03.2026 gedruckt')
  expect(showConfirm).toHaveBeenLastCalledWith(expect.objectContaining({ message }))
  // A no leaves the old sum of 100, not the 70 that was typed.
  expect(await db.invoices.get(created.id)).toHaveProperty('totals.netTotal', 100)
})

const line = (unitPrice: number) => ({
  ...emptyLine('2026-03-02'),
  description: 'Werkzeug',
  unitPrice,
})

test('a line may take something off, but no invoice pays the customer', async () => {
  const { manualInvoiceErrorNegative } = currentTexts()
  // 50 - 150 = -100. The line of 50 makes it billable, so it is the check of the net total that
  // refuses.
  await expect(createManualInvoice(write({ lines: [line(50), line(-150)] }))).rejects.toThrow(
    manualInvoiceErrorNegative,
  )
  expect(await db.invoices.count()).toBe(0)
  // 150 - 50 = 100 net, with VAT 108.10.
  expect(await create({ lines: [line(150), line(-50)] })).toMatchObject({
    totals: { gross: 108.1 },
  })
})

test('what another window has changed is replaced only when the user wants that, and kept', async () => {
  const opened = await create()
  // `opened` is not refreshed and still has one line of 100, while the row now has 300 net. The
  // next edits start from this old state.
  await updateManualInvoice(opened, write({ lines: [line(100), line(200)] }))
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  expect(await updateManualInvoice(opened, write({ lines: [line(70)] }))).toBe(false)
  expect(await db.invoices.get(opened.id)).toHaveProperty('totals.netTotal', 300)

  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  expect(await updateManualInvoice(opened, write({ lines: [line(70)] }))).toBe(true)
  expect(await db.invoices.get(opened.id)).toHaveProperty('totals.netTotal', 70)
  // The replaced state with 300 is kept as a version, so the work from the other window can still
  // be found.
  const [kept] = await auditService.getVersionsForEntity('invoice', opened.id)
  expect(kept && (await decodeDocumentVersionSnapshot(kept))).toHaveProperty('totals.netTotal', 300)
})

/**
 * The invoice is read anew for each payment, as an earlier step may have changed its balance.
 */
const pay = async (id: string, amount: number) => {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) throw new Error('nothing was billed')
  const balance = computeInvoiceBalance(invoice, [], 'CH')
  await recordPayment({ id, invoice, balance }, { amount, day: '2026-03-10' })
}

/** As the dialog does it that opens then. */
async function replace(id: string, changes: Partial<ManualInvoiceInput> = {}) {
  // Cancelling with `replace` opens the target, which has to be read afterwards. Its entry goes on
  // to `createManualInvoice`, as that is where the link to the cancelled invoice and the VAT
  // status come from.
  await cancelInvoice(id, 'Falscher Text', 'replace')
  const entry = manualInvoiceTarget.get() ?? {}
  const input = readManualInvoice(entry.replaced, { region: 'CH' }, { intro: '', closing: '' })
  const next = await createManualInvoice({ ...input, ...changes }, entry)
  return next?.id ?? ''
}

test('one in place of another keeps its VAT status when it is edited, any other follows the settings', async () => {
  vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue('as before')
  // Both invoices are made while the business charges no VAT; only then is it made liable. The
  // answer `as before` keeps the replacement free of VAT.
  useSettings.setState({ mwstPflichtig: false })
  const [first, replaced] = [await create(), await create()]
  useSettings.setState({ mwstPflichtig: true })
  const second = await db.invoices.get(await replace(replaced.id))
  const edited = [first, second].map(async (invoice) => {
    if (!invoice) return
    await updateManualInvoice(invoice, write({ lines: [line(200)] }))
    return (await db.invoices.get(invoice.id))?.totals?.gross
  })
  // Both are edited to 200 net. The first follows the settings now in force, 200 × 1.081 = 216.20;
  // the replacement stays at 200.
  expect(await Promise.all(edited)).toEqual([216.2, 200])
})

test('what was paid for one written by hand goes along each time it is written anew, also if it comes in late', async () => {
  // Sorted by number, so the places in the list follow the order in which the invoices were
  // issued.
  const readPaid = async () =>
    (await db.invoices.orderBy('invoiceNumber').toArray()).map(
      (row) => row.actualPaymentAmount ?? 0,
    )
  const first = await create()
  await pay(first.id, 50)
  const second = await replace(first.id)
  expect(await db.invoices.get(second)).toMatchObject({
    ...{ replacesInvoiceNumber: 'RE-001', totals: { gross: 108.1 }, actualPaymentAmount: 50 },
    lines: [{ description: 'Werkzeug' }],
  })
  const third = await replace(second)
  // The 50 has moved over two steps and stands on the newest invoice alone, so it is not counted
  // twice.
  expect(await readPaid()).toEqual([0, 0, 50])
  // Paid on the first one, which has been replaced twice by now: the 8.10 still has to reach the
  // third, 50 + 8.10 = 58.10.
  await pay(first.id, 8.1)
  expect(await readPaid()).toEqual([0, 0, 58.1])

  const { customer } = write()
  const other = { customer: { ...customer, company: 'Hofer AG' } }
  await replace(third, other)
  // The fourth goes to another customer, so the money stays with the invoice of the one who paid
  // it.
  expect(await readPaid()).toEqual([0, 0, 58.1, 0])
})
