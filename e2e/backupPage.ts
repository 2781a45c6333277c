/*
 * Gives a test page the means to fill the database, write a backup, restore it and describe the
 * outcome. fillWorkshop builds a varied stock with documents, an invoice and history, while
 * fillWithJobs only makes many jobs; both go through storeJob. Everything is reached through
 * window.backup, where write returns an address for the archive and restore takes the file that
 * the test has put into a field. listTotals and findState boil the database down to small values
 * that can be compared before and after.
 */
import { analyzeBackupFile } from '../src/backup/restoring/analyzeBackupFile'
import { raiseCounters } from '../src/backup/restoring/finishRestore'
import { importBackup } from '../src/backup/restoring/importBackup'
import type { RestoreProgressEvent } from '../src/backup/restoring/types'
import { buildBackupZipBlob } from '../src/backup/writing/buildBackupZipBlob'
import { sampleHailJob } from '../src/documents/samples/sampleJobs'
import { HAIL_JOBS, PARKING_JOBS } from '../src/documents/samples/tariffJobs'
import { getBillingContext } from '../src/jobs/pricing/billingContext'
import { priceStoredJob } from '../src/jobs/pricing/priceStoredJob'
import type { EstimateRecord, JobPayload } from '../src/records/types/estimate'
import { buildUserActor } from '../src/storage/audit/auditActors'
import { auditService } from '../src/storage/audit/auditService'
import { db } from '../src/storage/database'
import { estimateRepo } from '../src/storage/repository/estimateRepo'
import { loadMasterLists, storeMasterList } from '../src/storage/stores/masterLists'
import { storeSettings, takeOverSettings } from '../src/storage/stores/settings'
import { shortSha256Hex } from '../src/utils/sha256'

const REGIONS = ['CH', 'DE', 'AT', 'BE', 'NL', 'IT', 'AU']

/** The head of a small picture, since larger ones are refused. */
const PICTURE_HEAD = [255, 216, 255, 192, 0, 17, 8, 0, 30, 0, 40]

/** Bytes that no program packs any smaller. */
function noise(length: number) {
  const bytes = new Uint8Array(length)
  // The browser hands out at most 65,536 random bytes per call. A length of 100,000 thus takes two
  // rounds, the second filling the remaining 34,464. Each subarray is a view, so the bytes land in
  // the array itself.
  for (let start = 0; start < length; start += 65_536) {
    crypto.getRandomValues(bytes.subarray(start, start + 65_536))
  }
  // The head goes in last, or the noise would overwrite it. The array has to be at least as long
  // as the head.
  bytes.set(PICTURE_HEAD)
  return bytes
}

const toDataUrl = async (bytes: Uint8Array<ArrayBuffer>) =>
  new Promise<string>((resolve) => {
    // The handler is set before the reading starts, and the result is a data URL of the kind in
    // which photos are stored.
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.readAsDataURL(new Blob([bytes], { type: 'image/jpeg' }))
  })

async function storeJob(number: number, region: string, entries: JobPayload, photoBytes: number) {
  const id = `job-${number}`
  const job: EstimateRecord = {
    ...sampleHailJob(6, { region, hourlyRate: 190 }, entries, { status: 'Neu' }),
    id,
    region,
    reportNumber: `ARB-${String(number).padStart(3, '0')}`,
  }
  // The price is worked out and stored with the job, so that listTotals can later set it against a
  // new calculation.
  const { total = 0 } = priceStoredJob(job, job.estimatePayload ?? {}, getBillingContext())
  await estimateRepo.save({ ...job, totalCHF: total })
  // Each photo gets noise of its own, so no two jobs share a picture or its hash.
  const photo = noise(photoBytes)
  await estimateRepo.bulkSavePhotos([
    {
      id: `photo-${number}`,
      estimateId: id,
      sortOrder: 0,
      caption: 'Dach: links/vorne',
      contentHash: shortSha256Hex(photo),
      compressedDataUrl: await toDataUrl(photo),
    },
  ])
}

const settingsOf = (region: string) => ({
  region,
  company: 'Beulen AG',
  iban: 'CH93',
  hourlyRate: 190,
})

/** Jobs of all regions and tariffs, with everything that belongs to them. */
async function fillWorkshop() {
  storeSettings((now) => ({ ...now, ...settingsOf('CH') }))
  // One counter runs through all regions and both kinds of job. The ids therefore never collide,
  // and its last value is the number of jobs stored.
  let number = 0
  for (const region of REGIONS) {
    for (const [profileId, entries] of HAIL_JOBS) {
      // The entries are spread after the profileId, so a profileId of their own would win.
      await storeJob(++number, region, { profileId, ...entries }, 3_000)
    }
    for (const [, entries] of PARKING_JOBS) await storeJob(++number, region, entries, 3_000)
  }
  await estimateRepo.saveDocument({
    id: 'doc',
    estimateId: 'job-1',
    filename: 'Police.pdf',
    mimeType: 'application/pdf',
    blob: new Blob([noise(100_000)], { type: 'application/pdf' }),
  })
  await estimateRepo.saveInvoice({
    ...{ id: 'invoice', invoiceNumber: 'RE-2026-001', jobIds: ['job-1'], lines: [] },
    ...{
      invoiceStatus: 'Rechnung erstellt',
      totals: { gross: 108.1, netTotal: 100, vatAmount: 8.1 },
    },
  })
  // The link runs both ways: the invoice lists job-1, and the job now names the invoice. The
  // change needs job-1 to be stored already, which the loop has seen to.
  await estimateRepo.change('job-1', (job) => ({ ...job, invoiceId: 'invoice' }))
  await auditService.logActivity({
    ...{ entityType: 'estimate', entityId: 'job-1', eventCategory: 'lifecycle', region: 'CH' },
    ...{ eventName: 'document.created', severity: 'info', summary: 'Erstellt' },
    metadata: { source: 'editor' },
    ...buildUserActor('Beulen AG'),
  })
  storeMasterList('customers', () => [{ id: 'c', company: 'Garage Zürich «Süd»' }])
  await auditService.createVersion('estimate', 'job-1', 'pre_edit', { id: 'job-1' }, {})
  // As if each number had been given out.
  await raiseCounters()
  return number
}

/** Many jobs, fast. */
async function fillWithJobs(count: number, photoBytes: number) {
  storeSettings((now) => ({ ...now, ...settingsOf('CH') }))
  for (let number = 1; number <= count; number += 1) await storeJob(number, 'CH', {}, photoBytes)
}

/** As each job would be billed now. */
async function listTotals() {
  // The stored settings are taken over before pricing, because the reckoning is meant to follow
  // them.
  takeOverSettings()
  const jobs = await estimateRepo.list()
  return jobs
    .map((job) => {
      // Each line holds the id, the stored total and the new one, such as "job-1 108.1 108.1".
      // Sorting goes by text, so job-10 comes before job-2, but the order is the same on every
      // run.
      const { total } = priceStoredJob(job, job.estimatePayload ?? {}, getBillingContext())
      return `${job.id} ${job.totalCHF} ${total}`
    })
    .sort()
}

/** The test puts the file into a field of the page, as a user would. */
function pickFile() {
  const field = document.querySelector<HTMLInputElement>('#picked-backup')
  const file = field?.files?.[0]
  // Stops with a clear message if the test forgot to fill the field, instead of failing deep
  // inside the restore.
  if (!file) throw new Error('No file was picked')
  return file
}

/** What the next start finds after a browser that died in the middle of a restore. */
async function findState() {
  const notes = await db.appStorage.where('key').startsWith('restore:').count()
  const jobs = new Set(await db.estimates.toCollection().primaryKeys())
  // Each owner appears once, however many photos it has. Three photos of one missing job therefore
  // count as one stray.
  const owners = await db.photos.orderBy('estimateId').uniqueKeys()
  return {
    notes,
    jobs: jobs.size,
    photos: await db.photos.count(),
    strayPhotos: owners.filter((id) => !jobs.has(String(id))).length,
    customers: (JSON.parse(localStorage.getItem('xqb_pdr_customers') ?? '[]') as unknown[]).length,
    history: await db.document_versions.count(),
  }
}

export const backup = {
  fillWorkshop,
  fillWithJobs,
  listTotals,
  findState,
  async write() {
    // The master lists are loaded before the archive is built, and likewise before a restore.
    await loadMasterLists()
    const { zip } = await buildBackupZipBlob('archiv')
    // The address is valid only while this page lives, so the test has to fetch the archive before
    // it reloads or leaves.
    return URL.createObjectURL(zip)
  },
  analyze: () => analyzeBackupFile(pickFile()),
  async restore(onProgress?: (event: RestoreProgressEvent) => void) {
    await loadMasterLists()
    return importBackup(pickFile(), onProgress)
  },
}

declare global {
  interface Window {
    backup: typeof backup
  }
}

// Code that a test evaluates in the page cannot import modules from here, so it finds these
// functions on window.
window.backup = backup
