/*
 * Gives a test the means to run job imports without end and to count what unfinished ones leave
 * behind. One job is priced, exported to a file and removed again; that file is then imported over
 * and over under new transfer ids. The search for leftovers reads the stored records and not the
 * counter, which lives in the memory of the page and starts at zero with each load.
 */
import { sampleHailJob } from '../src/documents/samples/sampleJobs'
import { exportJobTransfer } from '../src/jobFiles/handOver/exportJobTransfer'
import { importJobTransfer } from '../src/jobFiles/takeOver/importJobTransfer'
import { readTransfer } from '../src/jobFiles/takeOver/readTransfer'
import { getBillingContext } from '../src/jobs/pricing/billingContext'
import { priceStoredJob } from '../src/jobs/pricing/priceStoredJob'
import type { EstimateRecord } from '../src/records/types/estimate'
import { readPackage } from '../src/storage/jobFiles/readPackage'
import { estimateRepo } from '../src/storage/repository/estimateRepo'
import { loadMasterLists, useMasterLists } from '../src/storage/stores/masterLists'
import { storeSettings } from '../src/storage/stores/settings'

/**
 * Written into the job file and expected of each imported job; a different number means the import
 * stopped halfway.
 */
const PHOTOS = 30

function takePhoto(text: string) {
  const canvas = document.createElement('canvas')
  canvas.getContext('2d')?.fillText(text, 10, 50)
  return canvas.toDataURL('image/jpeg')
}

const SENDER = { region: 'CH', company: 'Beulen AG', subSenderId: 'sender', hourlyRate: 190 }

/** The file of a job, as another workshop sends it. */
async function writeJobFile() {
  storeSettings((now) => ({ ...now, ...SENDER }))
  const job: EstimateRecord = {
    ...sampleHailJob(6, SENDER, { status: 'Entwurf' }),
    id: 'sent',
    status: 'Entwurf',
    reportNumber: 'KOST-7',
    customerSnapshot: { id: 'x', company: 'Garage Seefeld' },
  }
  const { total = 0 } = priceStoredJob(job, job.estimatePayload ?? {}, getBillingContext())
  await estimateRepo.save({ ...job, totalCHF: total })
  const photos = Array.from({ length: PHOTOS }, (_, sortOrder) => ({
    id: `photo-${sortOrder}`,
    estimateId: job.id,
    sortOrder,
    compressedDataUrl: takePhoto(`${sortOrder}`),
  }))
  await estimateRepo.bulkSavePhotos(photos)
  const exportedAt = new Date().toISOString()
  const file = await exportJobTransfer(job.id, { transferId: 't', mode: 'full', exportedAt })
  // The file is finished by now, so the job can go; what remains is what the imports add.
  await estimateRepo.remove(job.id)
  return new Uint8Array((await file?.arrayBuffer()) ?? [])
}

let imported = 0

/** Takes over one job after the other, without an end. */
async function takeOverForever(window: string) {
  const transfer = await readTransfer(await readPackage(await writeJobFile()))
  for (let round = 0; ; round += 1) {
    // Window name and round make ids such as a-0 and a-1, so neither a later round nor a window
    // with another name repeats a transfer.
    const manifest = { ...transfer.manifest, transferId: `${window}-${round}` }
    const customer = { company: `Garage ${window} ${round}` }
    await importJobTransfer({ ...transfer, manifest }, { kind: 'created', customer })
    // Counted after the import has resolved, so one that is cut off is not included.
    imported += 1
  }
}

/** What an import left that was not finished. */
async function findHalfImports() {
  await loadMasterLists()
  const jobs = (await estimateRepo.list()).filter(({ transferOrigin }) => transferOrigin)
  const counts = await Promise.all(
    jobs.map(async ({ id }) => (await estimateRepo.getPhotosForEstimate(id)).length),
  )
  const known = new Set(jobs.map(({ estimatePayload }) => estimatePayload?.customerId))
  const { customers } = useMasterLists.getState()
  // Each value is 0 when nothing was left half done. Three jobs with the numbers A, A and B give 3
  // - 2 = 1 double.
  return {
    withoutPhotos: counts.filter((count) => count !== PHOTOS).length,
    doubles: jobs.length - new Set(jobs.map(({ reportNumber }) => reportNumber)).size,
    customersWithoutJob: customers.filter(({ id }) => !known.has(id)).length,
  }
}

const jobFiles = {
  // A function, because a plain property would keep the 0 it had when the object was made.
  countImported: () => imported,
  takeOverForever,
  findHalfImports,
}

declare global {
  interface Window {
    jobFiles: typeof jobFiles
  }
}

window.jobFiles = jobFiles
