/*
 * Hands a job from one workshop to another as a transfer file and checks what arrives. Both sides
 * share one fake database and one settings store, so a test plays them in turn: become the sender,
 * store and export the job, remove it, become the receiver, then read and import the bytes. The
 * order counts, because pricing and import happen under the settings in force at that moment. The
 * tests compare totals, check which fields travel, and let an import fail halfway.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../dialogs/confirm'
import { sampleHailJob } from '../documents/samples/sampleJobs'
import { HAIL_JOBS, PARKING_JOBS } from '../documents/samples/tariffJobs'
import { openRecordInEditor } from '../jobs/openRecord'
import { getBillingContext } from '../jobs/pricing/billingContext'
import { priceStoredJob } from '../jobs/pricing/priceStoredJob'
import { CHEAP, DEAR } from '../jobs/pricing/testing/priceLists'
import { saveCurrentEstimate } from '../jobs/saveCurrentEstimate'
import { openSubJobBuffer } from '../records/jobFiles/container'
import type { CustomerRecord } from '../records/types/customer'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { useOpenJob } from '../state/openJob'
import { readPackage } from '../storage/jobFiles/readPackage'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { useMasterLists } from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import { exportJobTransfer } from './handOver/exportJobTransfer'
import { findTransferBlock } from './takeOver/findTransferBlock'
import { importJobTransfer, type TransferCustomerChoice } from './takeOver/importJobTransfer'
import { readTransfer } from './takeOver/readTransfer'

vi.mock('../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

freshDatabaseForEachTest()
beforeEach(() => {
  // This window has nothing but scrollTo; code that reads another property of it gets undefined.
  vi.stubGlobal('window', { scrollTo: () => undefined })
  vi.mocked(showConfirm).mockResolvedValue(true)
})
afterEach(() => {
  // With true the state is replaced and not merged, so keys that a test added do not reach the
  // next one.
  useOpenJob.setState(useOpenJob.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/**
 * The two sides need different values of subSenderId: with these settings the sender's own file is
 * reported as his own.
 */
const SENDER: AppSettings = { ...DEAR, subSenderId: 'sender' }

/**
 * Price list, region and VAT rate all differ from the sender's, so that a total worked out from
 * these settings instead of the job's would stand out.
 */
const RECEIVER: AppSettings = {
  ...CHEAP,
  region: 'CH',
  vatRate: 8.1,
  subSenderId: 'receiver',
}

/**
 * Replaces the whole settings, so nothing of the side played before shines through.
 */
const become = (settings: AppSettings) => useSettings.setState(settings, true)

/** With terms of his own. */
const OWN_CUSTOMER: CustomerRecord = {
  id: 'own',
  company: 'Garage Seefeld',
  hourlyRate: 55,
  demontageAnsatz: 45,
  parkschadenAnsatz: 66,
  standardrabatt: 12,
  parkschadenRabattProzent: 9,
  discountPercent: 7,
  pricingUnitVersion: 2,
}

/**
 * The linked customer is the hard case: he brings rates and discounts of his own, and still the
 * total may not move.
 */
const CHOICES: TransferCustomerChoice[] = [
  { kind: 'none' },
  { kind: 'link', customer: OWN_CUSTOMER },
  { kind: 'created', customer: { company: 'Garage Seefeld' } },
]

/** As a release stored it that pinned no rates. */
async function storeOldJob(entries: JobPayload, fields: Partial<EstimateRecord> = {}) {
  // The given fields are spread last and win over the defaults. The snapshot carries a rate of 300
  // and a private note so that a later test can see them stay behind.
  const job: EstimateRecord = {
    ...sampleHailJob(6, SENDER, { status: 'Entwurf', ...entries }),
    id: 'sent',
    status: 'Entwurf',
    reportNumber: 'KOST-7',
    kvaNr: 'GS-889',
    customerName: 'Garage Seefeld',
    customerSnapshot: { id: 'x', company: 'Garage Seefeld', hourlyRate: 300, notiz: 'zahlt spät' },
    ...fields,
  }
  // Priced under the settings in force now, so the sender's have to be set before. A missing total
  // becomes 0, which the tariff test rules out with its check for more than 0.
  const { total = 0 } = priceStoredJob(job, job.estimatePayload ?? {}, getBillingContext())
  await estimateRepo.save({ ...job, totalCHF: total })
  return total
}

async function send(key?: string) {
  const sent = {
    transferId: 't',
    mode: 'full',
    exportedAt: '2026-07-14',
    encryptionKey: key,
  } as const
  // The spaces around the message are there on purpose: it is expected to arrive trimmed.
  const file = await exportJobTransfer('sent', { ...sent, message: ' Bitte bis Freitag ' })
  return new Uint8Array((await file?.arrayBuffer()) ?? [])
}

/**
 * Goes the way of a received file: opens the container with the key, unpacks the package, then
 * reads the transfer from it.
 */
async function receive(file: Uint8Array<ArrayBuffer>, key = '') {
  const { zip = new Uint8Array() } = await openSubJobBuffer(file, [key])
  return readTransfer(await readPackage(zip))
}

test.each([...HAIL_JOBS, ...PARKING_JOBS])(
  'a job of the tariff %s costs the same to the cent in a workshop with other rates',
  async (profileId, entries) => {
    become(SENDER)
    const total = await storeOldJob({ profileId, ...entries })
    expect(total).toBeGreaterThan(0)
    const file = await send()
    // Both workshops share the database, so the original has to go before the receiver's part
    // begins.
    await estimateRepo.remove('sent')

    become(RECEIVER)
    useMasterLists.setState({ customers: [OWN_CUSTOMER] })
    const transfer = await receive(file)
    expect(transfer.manifest.job.frozenGrossTotal).toBe(total)
    for (const choice of CHOICES) {
      // Each choice gets a transfer id of its own, as the same transfer imported twice would be
      // refused the second time.
      const manifest = { ...transfer.manifest, transferId: choice.kind }
      const { id } = await importJobTransfer({ ...transfer, manifest }, choice)
      // Opening and saving must leave the total alone too, not just the import. The save has to
      // give back the same id, else it would have made a second job.
      await openRecordInEditor(id)
      expect(await saveCurrentEstimate({ suppressNavigation: true })).toBe(id)
      // The choice stands in the compared pair so that a failure names the case.
      expect([choice.kind, (await estimateRepo.get(id))?.totalCHF]).toEqual([choice.kind, total])
    }
  },
)

test('it arrives as a new job, with its photos and without what is the business of the sender', async () => {
  become(SENDER)
  await storeOldJob(HAIL_JOBS[0]?.[1] ?? {}, { technicianPaid: { anna: '2026-07-01' } })
  const picture = btoa(String.fromCharCode(255, 216, 255, 224))
  await estimateRepo.savePhoto({
    id: 'p',
    estimateId: 'sent',
    caption: 'Dach',
    compressedDataUrl: `data:image/jpeg;base64,${picture}`,
  })
  const file = await send('PDR-AAECAwQFBgcICQoLDA0ODw')
  // The list of jobs is empty, so the answer can come from the sender's settings alone and not
  // from a job found here.
  expect(
    findTransferBlock(await receive(file, 'AAECAwQFBgcICQoLDA0ODw'), {
      settings: SENDER,
      jobs: [],
    }),
  ).toEqual({ kind: 'own' })
  await estimateRepo.remove('sent')

  become(RECEIVER)
  const transfer = await receive(file, 'AAECAwQFBgcICQoLDA0ODw')
  expect(transfer.manifest.message).toBe('Bitte bis Freitag')
  const snapshot = transfer.job?.customerSnapshot ?? {}
  // The rate of 300, the note and the id of the sender's customer are gone; the company name is
  // left, with a discount of 0.
  expect(snapshot).toEqual({ company: 'Garage Seefeld', discountPercent: 0 })
  // Both imports start before either is awaited, so they really overlap.
  const imports = [1, 2].map(() =>
    importJobTransfer(transfer, { kind: 'created', customer: snapshot }),
  )
  const results = await Promise.allSettled(imports)
  // Two windows at once make one job of it.
  expect(results.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected'])

  const [job, ...others] = await estimateRepo.list()
  expect(others).toEqual([])
  const [customer] = useMasterLists.getState().customers
  // The job gets the receiver's first number, KOST-001, while KOST-7 lives on in its origin. Its
  // customer id must be that of the customer the import created.
  expect(job).toMatchObject({
    reportNumber: 'KOST-001',
    status: 'Entwurf',
    kvaNr: '',
    customerName: 'Garage Seefeld',
    transferOrigin: { transferId: 't', senderCompany: 'Beulen AG', originalReportNumber: 'KOST-7' },
    estimatePayload: { reportNumber: 'KOST-001', customerId: customer?.id },
  })
  // toMatchObject ignores surplus fields, so what must not arrive needs checks of its own.
  expect(job).not.toHaveProperty('technicianPaid')
  expect(job?.estimatePayload).not.toHaveProperty('auftragsNr')
  expect(await estimateRepo.getPhotosForEstimate(job?.id ?? '')).toMatchObject([
    { caption: 'Dach', compressedDataUrl: expect.stringContaining(picture) },
  ])
  // Now that the job is in the list, the same transfer is recognised as a duplicate.
  const here = { settings: RECEIVER, jobs: job ? [job] : [] }
  expect(findTransferBlock(transfer, here)).toEqual({ kind: 'duplicate', job })
})

test('photos that have no room leave neither job nor customer, and it can be tried again', async () => {
  become(SENDER)
  await storeOldJob({})
  const file = await send()
  await estimateRepo.remove('sent')
  become(RECEIVER)
  const transfer = await receive(file)
  // Fails a single time, at the step that adds the job with its photos.
  const full = vi.spyOn(estimateRepo, 'addWithPhotos').mockRejectedValueOnce(new Error('no room'))
  const customer = transfer.job?.customerSnapshot ?? {}
  await expect(importJobTransfer(transfer, { kind: 'created', customer })).rejects.toThrow(
    'no room',
  )
  // The import was to create a customer as well, so an empty list shows that he does not outlive
  // the failure.
  expect([await estimateRepo.list(), useMasterLists.getState().customers]).toEqual([[], []])
  full.mockRestore()
  // The failed attempt has not used up a number: the second one still gets KOST-001.
  expect((await importJobTransfer(transfer, { kind: 'none' })).reportNumber).toBe('KOST-001')
})
