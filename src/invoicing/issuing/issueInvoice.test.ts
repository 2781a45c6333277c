/*
 * Runs issueInvoice, and the verifying and renumbering around it, against an in-memory database
 * and a work folder that is a map from number to record. A foreign record in that map plays the
 * other device. The tests follow a number from the draft through the claim to its verification,
 * which is over when issueIncomplete is gone. They check the stored rows as well as the files,
 * since the two can disagree.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { useInvoiceList } from '../../lists/invoiceList'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { useSettings } from '../../storage/stores/settings'
import { renumberDuplicateInvoice } from '../duplicates/renumberDuplicateInvoice'
import { attachTestFolder, freshBillingForEachTest } from '../testBilling'
import { issueInvoice } from './issueInvoice'
import { verifyNumbers } from './useUnverifiedNumbers'

// The series starts at 017 for each test, so RE-017 is the first number any draft is offered.
freshBillingForEachTest({ region: 'CH', invoiceNextNumberStr: '017' })
// Giving up a taken number writes a warning, which is expected here and would clutter the output.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => undefined))

const draft: InvoiceRecord = { id: 'r', invoiceNumber: '', invoiceStatus: 'Rechnung erstellt' }
const foreign = (invoiceNumber: string): InvoiceRecord => ({ id: 'foreign', invoiceNumber })
/**
 * The rows come sorted by id and not by insertion, so the expected lists are in the order of the
 * ids.
 */
const numbers = async () =>
  (await db.invoices.toArray()).map(({ id, invoiceNumber }) => `${id} ${invoiceNumber}`)

const insurerHalf: InvoiceRecord = {
  ...draft,
  id: 'insurer',
  invoiceSubType: 'insurance_direct',
  splitPairInvoiceId: 'owner',
}
/**
 * Full VAT in the snapshot is the condition for writing the insurer's number into it.
 */
const ownerHalf: InvoiceRecord = {
  ...draft,
  id: 'owner',
  invoiceSubType: 'customer_deductible',
  splitPairInvoiceId: 'insurer',
  customerSnapshot: { vatMode: 'full_vat' },
}

test.each([
  ['both are drafts', insurerHalf],
  [
    'a crash left one half without a number',
    { ...insurerHalf, invoiceNumber: 'RE-017A', issueIncomplete: true },
  ],
])('the halves of a split share a number when %s', async (_, insurer) => {
  await attachTestFolder()
  await db.invoices.bulkAdd([insurer, ownerHalf])
  // The call names the owner's half, yet the insurer's half gets the A: the subtype decides, not
  // which one was asked for.
  expect(await issueInvoice('owner')).toMatchObject({
    invoiceNumber: 'RE-017B',
    splitPairInvoiceNumber: 'RE-017A',
    customerSnapshot: { directInsuranceInvoiceNumber: 'RE-017A' },
  })
  expect(await numbers()).toEqual(['insurer RE-017A', 'owner RE-017B'])
  // Two halves use up one number, so the counter moves from 017 to 018 and not to 019.
  expect(useSettings.getState().invoiceNextNumberStr).toBe('018')
})

test('a number of another device is never taken, nor its file overwritten', async () => {
  const { files } = await attachTestFolder()
  // Only the A is taken, but both halves move on to 018, as they have to share the base number.
  files.set('RE-017A', foreign('RE-017A'))
  await db.invoices.bulkAdd([insurerHalf, ownerHalf])
  await issueInvoice('insurer')
  expect(await numbers()).toEqual(['insurer RE-018A', 'owner RE-018B'])
  expect(files.get('RE-017A')).toHaveProperty('id', 'foreign')
  // There is no RE-017B: the number was given up before either half was written to the folder.
  expect([...files.keys()]).toEqual(['RE-017A', 'RE-018A', 'RE-018B'])
})

test('of two devices that take a number at the same moment, this one gives way', async () => {
  const { files } = await attachTestFolder({
    async mirrorInvoice(invoice) {
      // The other device's record lands in place of ours during the write. A look before the write
      // finds the number free, so only reading it back shows the loss.
      const isLate = invoice.invoiceNumber === 'RE-017A'
      files.set(invoice.invoiceNumber, isLate ? foreign('RE-017A') : invoice)
      return true
    },
  })
  await db.invoices.bulkAdd([insurerHalf, ownerHalf])
  await issueInvoice('insurer')
  expect(await numbers()).toEqual(['insurer RE-018A', 'owner RE-018B'])
  // RE-017B had been written for our own half and must be gone again, while the foreign RE-017A
  // stays.
  expect([...files.keys()]).toEqual(['RE-017A', 'RE-018A', 'RE-018B'])
})

test('an invoice that is printed while its number is verified keeps it', async () => {
  const { files } = await attachTestFolder({
    async mirrorInvoice({ invoiceNumber = '' }) {
      files.set(invoiceNumber, foreign(invoiceNumber))
      // The print happens in the middle of the claim, so it shows only in the stored row and not
      // in the record the claim began with.
      await db.invoices.update('r', { printedAt: '2026-01-05' })
      return true
    },
  })
  await db.invoices.add(draft)
  const printed = await issueInvoice('r')
  expect(printed).toMatchObject({ invoiceNumber: 'RE-017', printedAt: '2026-01-05' })
  // The number counts as settled although the foreign file stands under it; otherwise it would be
  // verified again and again.
  expect(printed).not.toHaveProperty('issueIncomplete')
})

test('when number after number is taken, the draft stays one', async () => {
  // Every look into the folder finds a foreign record, so no number can be won and the attempts
  // have to end by themselves.
  await attachTestFolder({ readInvoiceRecordFromVault: async () => foreign('any') })
  await db.invoices.add(draft)
  expect(await issueInvoice('r')).toEqual(draft)
})

test('without a connection the number holds, and is verified later', async () => {
  await db.invoices.bulkAdd([draft, { ...draft, id: 's' }])
  expect(await issueInvoice('r')).toMatchObject({ invoiceNumber: 'RE-017', issueIncomplete: true })
  await issueInvoice('s')
  expect(await numbers()).toEqual(['r RE-017', 's RE-018'])
  // The numeric counter stays unset while nothing is verified. It becomes 18 once RE-017 has been
  // confirmed in the folder.
  expect(useSettings.getState().invoiceNextNumber).toBeUndefined()

  const { files } = await attachTestFolder()
  expect(await issueInvoice('r')).not.toHaveProperty('issueIncomplete')
  expect(useSettings.getState().invoiceNextNumber).toBe(18)

  // Now the foreign file, 's' and 'sent' all claim RE-018. Only 'sent' has been mailed, so 's' can
  // move to RE-019.
  files.set('RE-018', foreign('RE-018'))
  await db.invoices.add({
    ...draft,
    id: 'sent',
    invoiceNumber: 'RE-018',
    emailSentAt: '2026-01-05',
  })
  await db.invoices.update('sent', { issueIncomplete: true })
  expect(await issueInvoice('s')).toHaveProperty('invoiceNumber', 'RE-019')
  // Whoever has it on paper pays under this number, so both of them keep it.
  const sent = await issueInvoice('sent')
  expect(sent).toHaveProperty('invoiceNumber', 'RE-018')
  expect(sent).not.toHaveProperty('issueIncomplete')
})

test('a number is verified by itself once the work folder answers again', async () => {
  // As a phone without reception, which still knows its server.
  const listVaultDir = vi.fn(async () => ({ status: 503, body: {} }))
  // The stored path still answers while the listing fails with 503, so a known path alone must not
  // pass for a connection.
  const getStoredPath = async () => ({ status: 200, body: { path: '/zelvano' } })
  vi.stubGlobal('window', { zelvanoHost: { fs: { listVaultDir, getStoredPath } } })
  await attachTestFolder()
  const invoice: InvoiceRecord = { ...draft, invoiceNumber: 'RE-017', issueIncomplete: true }
  await db.invoices.add(invoice)
  useInvoiceList.setState({ invoices: [invoice] })
  await verifyNumbers()
  // The failed attempt leaves the whole record as it was, with its number and its mark.
  expect(await db.invoices.get('r')).toEqual(invoice)

  const entries = [{ relativePath: '_index', isDir: true }]
  listVaultDir.mockResolvedValue({ status: 200, body: { entries } })
  await verifyNumbers()
  expect(await db.invoices.get('r')).not.toHaveProperty('issueIncomplete')
  // The stubbed window would otherwise stay in place for the tests that follow.
  vi.unstubAllGlobals()
})

// Issuing normally links the job to its invoice and the credited invoice to its credit note. Here
// 'r' and 'g' were cancelled in between, so their numbers are settled but neither link may come
// back.
test('what was cancelled before its number was verified takes nothing back', async () => {
  await attachTestFolder()
  const cancelled = { ...draft, invoiceStatus: 'Storniert', issueIncomplete: true } as const
  await db.estimates.add({ id: 'job', status: 'In Arbeit' })
  await db.invoices.bulkAdd([
    { ...cancelled, invoiceNumber: 'RE-017', jobIds: ['job'] },
    { ...draft, id: 's', invoiceNumber: 'RE-016' },
    { ...cancelled, id: 'g', invoiceNumber: 'GS-001', creditNoteForInvoiceId: 's' },
  ])
  expect(await issueInvoice('r')).not.toHaveProperty('issueIncomplete')
  expect(await issueInvoice('g')).not.toHaveProperty('issueIncomplete')
  expect(await db.estimates.get('job')).not.toHaveProperty('invoiceId')
  expect(await db.invoices.get('s')).not.toHaveProperty('creditedByInvoiceId')
})

test('a manual invoice keeps its day, and its time to pay runs from there', async () => {
  const createdAt = '2025-12-31T23:00:00.000Z'
  const manual: InvoiceRecord = { ...draft, invoiceType: 'manual', paymentTermsDays: 10, createdAt }
  // The two differ in the type alone: 'r' keeps its createdAt, while 's' is dated anew on being
  // issued.
  await db.invoices.bulkAdd([manual, { ...manual, id: 's', invoiceType: undefined }])
  expect(await issueInvoice('r')).toMatchObject({ createdAt })
  expect((await issueInvoice('s'))?.createdAt).not.toBe(createdAt)
})

test('of two invoices with one number, one takes a new one and leaves the file of the other', async () => {
  const { files } = await attachTestFolder()
  const copy: InvoiceRecord = { ...draft, invoiceNumber: 'RE-017' }
  await db.invoices.bulkAdd([copy, { ...copy, id: 'other' }])
  // The file belongs to 'other', so 'r' has to move without removing or replacing what stands
  // under RE-017.
  files.set('RE-017', { ...copy, id: 'other' })
  expect(await renumberDuplicateInvoice('r')).toHaveProperty('invoiceNumber', 'RE-018')
  expect(await numbers()).toEqual(['other RE-017', 'r RE-018'])
  expect(files.get('RE-017')).toHaveProperty('id', 'other')

  await db.invoices.update('r', { emailSentAt: '2026-01-05' })
  await expect(renumberDuplicateInvoice('r')).rejects.toThrow('zugestellte')
  // 'other' has no emailSentAt; the logged mail copy is enough to count it as delivered and to
  // refuse a new number.
  const copied = { entityType: 'invoice', entityId: 'other', eventName: 'invoice.email.copy' }
  await db.table('activity_logs').add({ ...copied, id: 'a', timestamp: '2026-01-05' })
  await expect(renumberDuplicateInvoice('other')).rejects.toThrow('zugestellte')
})
