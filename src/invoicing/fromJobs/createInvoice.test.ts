/*
 * Bills jobs in an in-memory IndexedDB and checks what is left behind: the invoice, the link on
 * its jobs, the next number in the settings and the files in a test folder. Jobs go straight into
 * the tables, past the editor, so a test can give them states that block billing. Most tests then
 * call createInvoiceFromJobs; some plant a draft or break off a write and call issueInvoice, and
 * one stops at the question to the user. The import of fake-indexeddb has to stand before that of
 * the database, which needs the global it sets up.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { issueInvoice } from '../issuing/issueInvoice'
import { createInvoiceQuestion } from '../questions'
import { attachTestFolder, freshBillingForEachTest } from '../testBilling'
import { billSelected } from './billJob'
import { createInvoiceFromJobs } from './createInvoice'

// The tests count on fresh tables and counters: several expect RE-001, which an invoice left over
// from another test would have taken.
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })

/** A tariff that this release doesn't know is billed at the stored total. */
const job = (id: string, net: number, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  reportNumber: `ARB-${id}`,
  status: 'In Arbeit',
  totalCHF: net,
  customerSnapshot: { company: 'Garage Keller', country: 'CH' },
  estimatePayload: {
    documentType: 'arbeitsrapport',
    customerId: 'keller',
    profileId: 'tariff-2040',
    mwstRateUsed: 0,
    repairDate: `2026-01-0${id}`,
  },
  ...fields,
})

/**
 * The job is in euros here, where amounts go to the cent: 2179.86 stays as it is and isn't rounded
 * to five hundredths.
 */
const GERMANY: AppSettings = { region: 'DE', vatRate: 19 }
/**
 * This is merged into the settings, so the rate of 8.1 is still there; the invoice must show 0 all
 * the same.
 */
const SMALL: AppSettings = { mwstPflichtig: false }

// VAT is rounded line by line and then added up. In euros 19% gives 234.57 + 160.61 + 19.00 =
// 414.18, while 19% of the sum 2179.86 would give 414.17. In francs 10.01 twice makes 20 net, and
// 0.81 of VAT on either line becomes 0.80, hence 1.6. The lines still show 10.01.
test.each<[string, AppSettings, number[], [number, number, number, number]]>([
  ['francs have no single centimes', {}, [10.01, 10.01], [20, 1.6, 21.6, 8.1]],
  ['several jobs', {}, [1234.55, 845.3, 99.95], [2179.8, 176.55, 2356.35, 8.1]],
  ['several jobs in euros', GERMANY, [1234.56, 845.31, 99.99], [2179.86, 414.18, 2594.04, 19]],
  ['no VAT', SMALL, [1000], [1000, 0, 1000, 0]],
])('%s', async (_, settings, amounts, [netTotal, vatAmount, gross, vatRate]) => {
  useSettings.setState(settings)
  // The id is also the last digit of the repair date, so a higher id is a newer job. Ids must stay
  // below 10 for the date to be valid.
  await db.estimates.bulkAdd(
    amounts.map((net, index) => job(`${index + 1}`, net, { region: settings.region ?? 'CH' })),
  )
  const invoice = await createInvoiceFromJobs(amounts.map((_, index) => `${index + 1}`))
  expect(invoice).toMatchObject({
    invoiceNumber: 'RE-001',
    totals: { netTotal, vatAmount, gross, vatRate },
    // The newest job comes first.
    lines: amounts.map((amount) => ({ amount })).toReversed(),
  })
})

test('finished work becomes an invoice that no other device has', async () => {
  const { files } = await attachTestFolder()
  await db.estimates.add(job('1', 100))
  const invoice = await createInvoiceFromJobs(['1'])
  expect(invoice).toMatchObject({
    invoiceNumber: 'RE-001',
    invoiceStatus: 'Rechnung erstellt',
    customerName: 'Garage Keller',
    jobIds: ['1'],
  })
  expect(invoice).not.toHaveProperty('issueIncomplete')
  // The former status is kept beside the new one, so that it isn't lost when the job becomes
  // Erledigt.
  expect(await estimateRepo.get('1')).toMatchObject({
    invoiceId: invoice?.id,
    status: 'Erledigt',
    statusBeforeInvoiced: 'In Arbeit',
  })
  expect(files.get('RE-001')).toHaveProperty('id', invoice?.id)
  expect(useSettings.getState()).toMatchObject({ invoiceNextNumber: 2, invoiceCounter: 2 })
})

// The fields replace those of the job as a whole: an estimatePayload given here drops the date and
// the profile of the default one.
test.each<[string, Partial<EstimateRecord>, string]>([
  ['of another customer', { estimatePayload: { customerId: 'huber' } }, 'gleichem Kunden'],
  ['on another invoice', { invoiceId: 'live' }, 'ARB-2 → RE-009'],
  ['with a receipt', { quittungId: 'q' }, 'Quittung'],
  ['that was cancelled', { status: 'Storniert' }, 'ARB-2 ist storniert'],
  ['at another workshop', { status: 'Übergeben' }, 'übergeben'],
  [
    'in another currency',
    { currencyOverride: { code: 'EUR', symbol: '€', locale: 'de-DE' } as never },
    'EUR / CHF',
  ],
  ['of a principal', { subJobOrigin: { subOriginKind: 'sub_originated' } }, 'Sub-Aufträge'],
])('with a job %s nothing is stored', async (_, fields, reason) => {
  // Just one case points to this invoice, but it is there in all of them, so the count below is 1
  // when no draft was added.
  await db.invoices.add({ id: 'live', invoiceNumber: 'RE-009' })
  await db.estimates.bulkAdd([job('1', 100), job('2', 100, fields)])
  await expect(createInvoiceFromJobs(['1', '2'])).rejects.toThrow(reason)
  expect(await db.invoices.count()).toBe(1)
  // The first job has nothing wrong with it, and must not be linked either when the second is
  // refused.
  expect(await db.estimates.get('1')).not.toHaveProperty('invoiceId')
})

test.each([
  ['cancelled', 'Storniert', 'ARB-1 ist storniert'],
  ['handed over', 'Übergeben', 'dort wird er verrechnet'],
] as const)(
  'a job that is %s while its invoice gets a number stays unbilled',
  async (_, status, reason) => {
    const { files } = await attachTestFolder({
      // The read of the folder is used as a hook: it changes the job in the midst of billing, as
      // another window could.
      async readInvoiceRecordFromVault() {
        await db.estimates.update('1', { status })
        return null
      },
    })
    await db.estimates.add(job('1', 100))
    await expect(createInvoiceFromJobs(['1'])).rejects.toThrow(reason)
    // When issuing fails, createBill hands the draft to removeUselessDraft, which takes it away
    // because a job is now Storniert or Übergeben. For another failure the draft would stay.
    expect(await db.invoices.count()).toBe(0)
    expect(files.size).toBe(0)
    expect(await db.estimates.get('1')).toMatchObject({ status, totalCHF: 100 })
    expect(await db.estimates.get('1')).not.toHaveProperty('invoiceId')
  },
)

test.each<[string, Partial<EstimateRecord>, boolean]>([
  ['shared with another workshop', { transferredTo: { transferId: 't', mode: 'shared' } }, true],
  ['shared by another workshop', { transferOrigin: { transferId: 't', mode: 'shared' } }, true],
  ['taken over as a whole', { transferOrigin: { transferId: 't', mode: 'full' } }, false],
  [
    'not shared any more',
    { transferredTo: { transferId: 't', mode: 'shared', reverted: true } },
    false,
  ],
])(
  'a job that is %s is billed as a whole only after a warning, if another workshop bills its share',
  async (_, fields, isShared) => {
    await db.estimates.add(job('1', 100, fields))
    // The user declines, since just the facts handed to the question matter here.
    const ask = vi.spyOn(createInvoiceQuestion, 'ask').mockResolvedValue(false)
    await billSelected.run(['1'])
    expect(ask).toHaveBeenCalledWith(expect.objectContaining({ isShared }))
  },
)

test('a draft is not issued once another workshop bills its job', async () => {
  await db.estimates.add(job('1', 100, { status: 'Übergeben' }))
  // The draft is stored directly, so refuseJobs never saw its job. The refusal has to come from
  // issuing itself.
  await db.invoices.add({ id: 'draft', invoiceNumber: '', jobIds: ['1'] })
  await expect(issueInvoice('draft')).rejects.toThrow('dort wird er verrechnet')
  expect(await db.invoices.get('draft')).toHaveProperty('invoiceNumber', '')
})

test('a job that names its customer and no more is billed to him', async () => {
  // Without a snapshot there is just the plain name, which must reach both the invoice and the
  // snapshot that it gets.
  await db.estimates.add(job('1', 100, { customerSnapshot: undefined, customerName: 'Urs Meier' }))
  expect(await createInvoiceFromJobs(['1'])).toMatchObject({
    customerName: 'Urs Meier',
    customerSnapshot: { name: 'Urs Meier' },
  })
})

// Neither link blocks: one leads to a cancelled invoice, the other to no row at all. RE-001 stays
// taken by the cancelled one, hence RE-002.
test('a job whose invoice was cancelled or is gone can be billed', async () => {
  await db.invoices.add({ id: 'old', invoiceNumber: 'RE-001', invoiceStatus: 'Storniert' })
  await db.estimates.bulkAdd([
    job('1', 100, { invoiceId: 'old' }),
    job('2', 100, { invoiceId: 'gone' }),
  ])
  expect(await createInvoiceFromJobs(['1', '2'])).toHaveProperty('invoiceNumber', 'RE-002')
})

test('whose invoice was credited hears how to bill the job anew', async () => {
  const totals = { gross: 100 }
  // The credit note covers the full 100, so refuseJobs adds a second sentence to the refusal. The
  // credited invoice still holds its job.
  await db.invoices.bulkAdd([
    { id: 'old', invoiceNumber: 'RE-001', creditedByInvoiceId: 'g', totals },
    {
      id: 'g',
      invoiceNumber: 'GS-001',
      invoiceType: 'credit_note',
      creditNoteForInvoiceId: 'old',
      totals,
    },
  ])
  await db.estimates.add(job('1', 100, { invoiceId: 'old' }))
  await expect(createInvoiceFromJobs(['1'])).rejects.toThrow('Erst wenn sie storniert ist')
})

test('two windows that bill at once get two numbers', async () => {
  await attachTestFolder()
  await db.estimates.bulkAdd([job('1', 100), job('2', 100)])
  // Both calls run in one process. createBill sends storing and issuing through enqueueCreation,
  // so the second bill takes its number after the first has used its own.
  const invoices = await Promise.all([createInvoiceFromJobs(['1']), createInvoiceFromJobs(['2'])])
  expect(invoices.map((invoice) => invoice?.invoiceNumber)).toEqual(['RE-001', 'RE-002'])
})

test.each([1, 2])('a crash after write %d is made up for by issuing', async (written) => {
  const { files } = await attachTestFolder()
  await db.estimates.add(job('1', 100))
  // Taken before the spy is set. Afterwards the name would give the spy itself, and a call let
  // through would use up the next queued answer.
  const write = estimateRepo.changeBillingRows
  const spy = vi.spyOn(estimateRepo, 'changeBillingRows')
  for (let count = 0; count < written; count += 1) spy.mockImplementationOnce(write)
  // With `written` at 2, two writes go through and the third fails. Once the queue is used up the
  // spy calls the real method again, so the later issue can write.
  spy.mockRejectedValueOnce(new Error('killed'))
  await expect(createInvoiceFromJobs(['1'])).rejects.toThrow('killed')

  // The job is still billable, so removeUselessDraft has left the invoice in place to be issued
  // again.
  const [left] = await db.invoices.toArray()
  const invoice = await issueInvoice(left?.id ?? '')
  expect(invoice).toHaveProperty('invoiceNumber', 'RE-001')
  expect(invoice).not.toHaveProperty('issueIncomplete')
  expect(await estimateRepo.get('1')).toMatchObject({ invoiceId: left?.id, status: 'Erledigt' })
  // One file and a next number of 2 show that the second attempt used no second number, wherever
  // the first one broke off.
  expect([...files.keys()]).toEqual(['RE-001'])
  expect(useSettings.getState().invoiceNextNumber).toBe(2)
})
