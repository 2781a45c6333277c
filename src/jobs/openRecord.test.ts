/*
 * Opens stored jobs in the editor against an in-memory IndexedDB and checks the resulting state of
 * the shared stores. Besides the plain case it covers what can go wrong while a job is being read:
 * a second click, a job begun meanwhile, attachments that can't be read and a record that is gone.
 * The last test refreshes an open job after its photo has changed in the database.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../dialogs/notice'
import type { EstimateRecord } from '../records/types/estimate'
import { useNavigation } from '../state/navigation'
import { changeEstimate, putInEditor, useOpenJob } from '../state/openJob'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { openRecordInEditor } from './openRecord'
import { showNewestJob } from './useNewestJob'

freshDatabaseForEachTest()

beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
})
// Stores and notice outlive a test, so a notice left open could satisfy the next test's check of
// its text.
afterEach(() => {
  useNavigation.setState(useNavigation.getInitialState(), true)
  useOpenJob.setState(useOpenJob.getInitialState(), true)
  noticeTarget.close()
})

/**
 * `fields` is spread last and replaces the payload as a whole, which is why a test with its own
 * payload has to repeat `pricingUnitVersion`.
 */
const store = (id: string, fields: Partial<EstimateRecord> = {}) =>
  db.estimates.add({ id, estimatePayload: { notiz: id, pricingUnitVersion: 2 }, ...fields })

test('an older job opens with what the editor expects', async () => {
  await store('a', {
    createdAt: '2025-03-01T12:00:00.000Z',
    selbstbehalt: 500,
    customerSnapshot: { company: 'Garage Meier' },
    currencyOverride: {
      code: 'EUR',
      symbol: '€',
      position: 'prefix',
      thousandSep: '.',
      decimalSep: ',',
    },
    estimatePayload: {
      documentType: 'arbeitsrapport',
      jobType: 'PARKSCHADEN',
      profileId: 'bvat-2025',
      parkCurrencyCode: 'CHF',
      pricingUnitVersion: 2,
    },
  })
  await db.photos.add({ id: 'photo', estimateId: 'a' })
  await db.documents.add({ id: 'file', estimateId: 'a' })
  await openRecordInEditor('a')
  expect(useNavigation.getState().activeView).toBe('main')
  // The expected values differ from the stored ones: the document date comes from `createdAt`, the
  // profile id gets its underscore, the currency override of EUR wins over the stored CHF, and the
  // customer snapshot moves into the payload.
  expect(useOpenJob.getState()).toMatchObject({
    currentEstimateId: 'a',
    originalDocumentType: 'arbeitsrapport',
    selbstbehalt: 500,
    openRecord: { id: 'a' },
    currentEstimate: {
      documentDate: '2025-03-01',
      profileId: 'bvat_2025',
      parkCurrencyCode: 'EUR',
      customerSnapshot: { company: 'Garage Meier' },
    },
    attachedPhotos: [{ id: 'photo' }],
    attachedDocuments: [{ id: 'file' }],
  })
})

/** The named job takes longer to read than all others. */
function readSlowly(slowId: string) {
  // Taken before the spy is set, since the mock would otherwise call itself.
  const { get } = estimateRepo
  vi.spyOn(estimateRepo, 'get').mockImplementation(async (id) => {
    if (id === slowId) await new Promise((resolve) => setTimeout(resolve, 30))
    return get(id)
  })
}

test.each(['a', 'b'])(
  'of two quick clicks the second counts, also when "%s" is slow',
  async (slow) => {
    await store('a')
    await store('b')
    readSlowly(slow)
    // Both start before either is awaited. When 'a' is slow, its record arrives after 'b' is
    // already open and must be dropped.
    await Promise.all([openRecordInEditor('a'), openRecordInEditor('b')])
    expect(useOpenJob.getState()).toMatchObject({
      currentEstimateId: 'b',
      currentEstimate: { notiz: 'b' },
    })
  },
)

test('a job that was begun meanwhile is not replaced', async () => {
  await store('a')
  // Not awaited yet, so the new job enters the editor while the read is still pending.
  const opening = openRecordInEditor('a')
  putInEditor({ currentEstimate: { notiz: 'new' } })
  await opening
  expect(useOpenJob.getState()).toMatchObject({
    currentEstimateId: null,
    currentEstimate: { notiz: 'new' },
  })
})

test('photos of the job before are gone at once, and unread ones are not taken for none', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  await store('a')
  putInEditor({ currentEstimate: {}, attachedPhotos: [{ id: 'of another job' }] })
  vi.spyOn(estimateRepo, 'readAttachments').mockImplementation(async () => {
    expect(useOpenJob.getState().attachedPhotos).toBeUndefined()
    throw new Error('the disk is gone')
  })
  await openRecordInEditor('a')
  // Undefined stands for photos that were not read; an empty list would claim that the job has
  // none.
  expect(useOpenJob.getState()).toMatchObject({ currentEstimateId: 'a', attachedPhotos: undefined })
  expect(noticeTarget.get()?.text).toBe('Fehler beim Laden')
})

test('a job that is gone leaves the editor as it was', async () => {
  putInEditor({ currentEstimate: { notiz: 'open' }, currentEstimateId: 'open' })
  await openRecordInEditor('gone')
  expect(useOpenJob.getState().currentEstimateId).toBe('open')
  expect(noticeTarget.get()?.text).toBe('Offerte nicht gefunden')
})

test('a job with unsaved entries shows its photos also after another device has moved them', async () => {
  await store('a')
  const photo = { id: 'photo', estimateId: 'a', relativePath: '2026/Kein Kunde/photo.jpg' }
  await db.photos.add(photo)
  await openRecordInEditor('a')
  // From here on the editor holds an unsaved entry, which the refresh must keep while it still
  // takes over the new photo path.
  changeEstimate((now) => ({ ...now, notiz: 'Hagel' }))
  const relativePath = '2026/Meier/photo.jpg'
  await db.photos.put({ ...photo, relativePath })
  await showNewestJob()
  const { attachedPhotos, untouchedPhotos, currentEstimate } = useOpenJob.getState()
  expect([attachedPhotos, currentEstimate.notiz]).toEqual([[{ ...photo, relativePath }], 'Hagel'])
  // Both lists must hold the very same object, as an equal copy would not pass `toBe`.
  expect(attachedPhotos?.[0]).toBe(untouchedPhotos?.[0])
})
