/*
 * Checks which files a job download yields and how they are named, depending on discount and
 * variant, on the amount of photos and on whether the PDF service answers. The database is real
 * but in memory; saving is replaced, so the tests read the files from its calls.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { downloadBlobs } from '../../host/downloads'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { showToast } from '../../ui/toasts'
import { downloadJobPDFs } from './downloadJobPDFs'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
vi.mock('../../host/downloads', () => ({ downloadBlobs: vi.fn() }))

freshDatabaseForEachTest()

const print = vi.fn(async () => new Response())

// The last test makes the PDF service fail, so the working answer is put back before each one.
beforeEach(() => {
  vi.clearAllMocks()
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.stubGlobal('fetch', print)
  print.mockImplementation(answerWithPdf)
})

/**
 * Joins the files of all calls, so it doesn't matter how they were spread over them.
 */
const savedFiles = () => vi.mocked(downloadBlobs).mock.calls.flatMap(([files]) => files)
const savedNames = () => savedFiles().map(({ filename }) => filename)

const storeJob = (discountUsed: number, fields: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'job',
    estimatePayload: { documentDate: '2026-12-01', vehicle: { make: 'VW' }, discountUsed },
    ...fields,
  })

// With a discount the customer's report is named as such, while the insurer's alone goes without a
// word. Without one there is a single report, even when both are asked for.
test.each([
  [10, 'ohne', ['2026-12-01 [ VW ].pdf']],
  [10, 'mit', ['2026-12-01 [ VW ] - Kunde.pdf']],
  [10, 'beide', ['2026-12-01 [ VW ] - Kunde.pdf', '2026-12-01 [ VW ] - Versicherung.pdf']],
  [0, 'beide', ['2026-12-01 [ VW ].pdf']],
  // No insurer pays, so it is the customer's.
  [10, undefined, ['2026-12-01 [ VW ] - Kunde.pdf']],
] as const)('a job with %i %% discount saved as «%s»', async (discount, variant, names) => {
  await storeJob(discount)
  await downloadJobPDFs('job', variant)
  expect(savedNames()).toEqual(names)
})

test('photos that have no room in the document lie beside it', async () => {
  await storeJob(0)
  // 600,000 characters of base64, about 450 kB a photo. With 22 of them that is some 9.9 MB, more
  // than the document takes in.
  const compressedDataUrl = `data:image/jpeg;base64,${'AAAA'.repeat(150_000)}`
  for (const index of Array.from({ length: 22 }).keys()) {
    await estimateRepo.savePhoto({ id: `${index}`, estimateId: 'job', compressedDataUrl })
  }
  await downloadJobPDFs('job')
  expect(savedNames()).toEqual(['2026-12-01 [ VW ].pdf', '2026-12-01 [ VW ] - photos-extra.zip'])
})

test('without the PDF service the page itself is saved, and the user is told', async () => {
  await storeJob(0)
  print.mockImplementation(async () => new Response('', { status: 500 }))
  await downloadJobPDFs('job')
  // The fallback keeps the name and swaps the ending, and its title is the name without it.
  const [page] = savedFiles()
  expect(page?.filename).toBe('2026-12-01 [ VW ].html')
  expect(await page?.blob.text()).toContain('<title>2026-12-01 [ VW ]</title>')
  expect(vi.mocked(showToast).mock.lastCall?.[0].tone).toBe('warning')
})
