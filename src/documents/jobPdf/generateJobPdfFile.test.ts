import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { showToast } from '../../ui/toasts'
import { generateJobPdfFile } from './generateJobPdfFile'

// Vitest moves these calls above the imports, so the code under test gets the mocked functions
// too.
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

freshDatabaseForEachTest()

const print = vi.fn(async (_url: string, _request: { body: string }) => new Response())

beforeEach(() => {
  vi.clearAllMocks()
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(console, 'error').mockReturnValue()
  vi.stubGlobal('fetch', print)
  // Clearing the mocks forgets their calls, but an implementation has to be set again: the last
  // test puts another in its place.
  print.mockImplementation(answerWithPdf)
})

/** As it was sent to the PDF service. */
const printedPage = () => String(print.mock.lastCall?.[1].body)

/**
 * The entries come last in the payload and replace its defaults, while fields can change the job
 * around it but not the payload.
 */
const storeJob = (entries: EstimateRecord['estimatePayload'], fields: object = {}) =>
  estimateRepo.save({
    id: 'job',
    reportNumber: 'KV-7',
    customerSnapshot: { company: 'Garage Hofer' },
    ...fields,
    estimatePayload: {
      documentDate: '2026-12-01',
      profileId: 'vffs-2025',
      vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
      ...entries,
    },
  })

// Without a discount there is only one report, so its name says neither customer nor insurer. The
// discount of a PARKSCHADEN job is found in parkDiscountPercent.
test.each([
  ['', { discountUsed: 0 }, true, false],
  [' - Kunde', { discountUsed: 10 }, true, false],
  [' - Versicherung - Kopie', { discountUsed: 10 }, false, true],
  [' - Versicherung', { jobType: 'PARKSCHADEN', parkDiscountPercent: 10 }, false, false],
] as const)('a file that ends in «%s» is of %j', async (words, entries, withDiscount, isCopy) => {
  await storeJob(entries)
  const pdf = await generateJobPdfFile('job', withDiscount, { isCopy })
  expect(pdf?.filename).toBe(`2026-12-01 [ VW Golf ] ZH 1${words}.pdf`)
  expect(pdf?.file.name).toBe(pdf?.filename)
  expect(printedPage().includes('KOPIE')).toBe(isCopy)
})

test('a customer who is gone from the address book still stands on the report', async () => {
  // No customer in the list has this id, so buildJobPage falls back to the snapshot stored with
  // the job.
  await storeJob({ customerId: 'gone' })
  await generateJobPdfFile('job', true)
  expect(printedPage()).toContain('Garage Hofer')
})

test('photos that can not be read are asked about, and a yes counts for a while', async () => {
  await storeJob({})
  // A photo saved without any image data counts as missing: 1 of 1.
  await estimateRepo.savePhoto({ id: 'lost', estimateId: 'job' })
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  expect(await generateJobPdfFile('job', true)).toBeNull()
  expect(print).not.toHaveBeenCalled()
  expect(vi.mocked(showConfirm).mock.lastCall?.[0].message).toBe(
    'Betroffenes Dokument: KV-7 · VW Golf\n\n1 von 1 Fotos konnten nicht aus dem Arbeitsordner geladen werden und fehlen im PDF. Trotzdem fortfahren?',
  )
  // This option passes the dialog by, so the count stays at one.
  expect(await generateJobPdfFile('job', true, { skipPhotoConfirm: true })).not.toBeNull()
  expect(showConfirm).toHaveBeenCalledTimes(1)

  // The yes to the customer's report holds for the insurer's as well: two documents, but only one
  // more question.
  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  expect(await generateJobPdfFile('job', true)).not.toBeNull()
  expect(await generateJobPdfFile('job', false)).not.toBeNull()
  expect(showConfirm).toHaveBeenCalledTimes(2)
  // After 121 seconds the yes no longer counts. The dialog is asked again, and as no answer is
  // queued it gives undefined, which is taken as a no.
  vi.setSystemTime(Date.now() + 121_000)
  expect(await generateJobPdfFile('job', false)).toBeNull()
})

test('whoever waits for a document is told why there is none', async () => {
  expect(await generateJobPdfFile('gone', true)).toBeNull()
  await storeJob({})
  // The status of this response is 200, so only its content tells that it is no PDF.
  print.mockImplementation(async () => new Response('<!doctype html>'))
  expect(await generateJobPdfFile('job', true)).toBeNull()
  // The first message comes from the missing job, before anything is rendered, the second from the
  // failed PDF.
  expect(vi.mocked(showToast).mock.calls.map(([{ text }]) => text)).toEqual([
    'Dokument nicht gefunden.',
    'PDF konnte nicht erzeugt werden',
  ])
})
