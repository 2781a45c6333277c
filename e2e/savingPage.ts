import { runBackup } from '../src/backup/runBackup'
import { jobFolderPathOf } from '../src/host/jobFolders/jobFolderOf'
import * as jobFolders from '../src/host/jobFolders/jobFolders'
import { attachJobFolders, attachWorkFolderMirror } from '../src/host/workFolder/workFolderMirror'
import { db } from '../src/storage/database'
import { estimateRepo } from '../src/storage/repository/estimateRepo'
import { countWaitingFiles } from '../src/storage/repository/waitingFiles'
import { mirror } from '../src/vault/mirror'
import { startWaitingQueue } from '../src/vault/waitingQueue'
import { queueWriters } from '../src/vault/writers'

attachJobFolders(async () => jobFolders)
attachWorkFolderMirror(async () => mirror)
startWaitingQueue(queueWriters)

const PHOTOS = 2

/** A picture of its own, so that each file can be told from the others. */
function takePhoto(text: string) {
  const canvas = document.createElement('canvas')
  const context = canvas.getContext('2d')
  context?.fillText(text, 10, 50)
  return canvas.toDataURL('image/jpeg')
}

async function saveJob(number: number) {
  const id = `job-${number}`
  const customerName = `Garage ${number % 7}`
  const customer = { customerName, customerSnapshot: { company: customerName } }
  await estimateRepo.save({
    id,
    reportNumber: `KOST-${number}`,
    status: 'Neu',
    ...customer,
    estimatePayload: { documentType: 'kostenvoranschlag', documentDate: '2026-03-01' },
  })
  const photos = Array.from({ length: PHOTOS }, (_, index) => ({
    id: `${id}-${index}`,
    estimateId: id,
    sortOrder: index,
    compressedDataUrl: takePhoto(`${id} ${index}`),
  }))
  await estimateRepo.bulkSavePhotos(photos)
  // Somebody goes on with an earlier one, whose customer has changed too.
  const earlier = await estimateRepo.get(`job-${Math.floor(number / 2)}`)
  if (earlier) await estimateRepo.save({ ...earlier, rego: `ZH ${number}`, ...customer })
}

/** Without a pause, until somebody pulls the plug. */
async function saveJobs(most: number) {
  for (let count = await db.estimates.count(); count < most; count += 1) await saveJob(count)
}

/** One after the other, until somebody pulls the plug. */
async function backUp() {
  for (;;) await runBackup({ suffix: crypto.randomUUID() })
}

/** As the work folder has to show it. */
async function listStored() {
  const photos = await db.photos.toArray()
  return (await db.estimates.toArray()).map((job) => ({
    id: job.id,
    version: job.version,
    rego: job.rego,
    folder: jobFolderPathOf(job),
    photos: photos.filter(({ estimateId }) => estimateId === job.id).map(({ id }) => id),
  }))
}

/** What the tests call inside a page, faster than any hand could. */
export const saving = {
  saveJobs,
  backUp,
  listStored,
  countJobs: () => db.estimates.count(),
  countWaitingFiles,
}

declare global {
  interface Window {
    saving: typeof saving
  }
}

window.saving = saving
