/*
 * Plays two devices that share one work folder in memory, and checks what a restore on the first
 * means for both. `a`, `b` and `fs` are shared by all tests. The devices are created once, while
 * `beforeEach` gives them a new folder, a job with two photos and a second job, and lets them
 * meet. A test then takes a backup from `a`, changes, deletes or loses something, restores, and
 * compares jobs, photos and files with what should have survived.
 */
import 'fake-indexeddb/auto'
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { createTestDevice } from '../../vault/testing/testDevices'
import type { BackupTier } from '../tiers'

// Pauses end at once, so that no test has to sit through them.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

/**
 * Handed to the device as a function, so the loading is left to it. What these modules export is
 * what `run` passes to its callback, beside the device's own things such as `estimateRepo`.
 */
const loadBackup = async () => ({
  ...(await import('../writing/buildBackupZipBlob')),
  ...(await import('./importBackup')),
  ...(await import('./analyzeBackupFile')),
  ...(await import('../photoFolders/scanForPhotos')),
  ...(await import('../../vault/jobFolders/awayFiles')),
  ...(await import('../../vault/jobFolders/writeDocuments')),
  ...(await import('../../vault/jobFolders/writePhotos')),
  ...(await import('../../vault/writers')),
})

const createDevice = (id: string) => createTestDevice(id, loadBackup)
type Device = Awaited<ReturnType<typeof createDevice>>

let a: Device
let b: Device
let fs: VaultFs

// Loading the modules for two devices is slow, hence the limit of 60 seconds and the single
// creation for all tests.
beforeAll(async () => {
  a = await createDevice('pdr-office')
  b = await createDevice('pdr-hall')
}, 60_000)

const jobOf = (device: Device, id = 'job') => device.run(({ estimateRepo }) => estimateRepo.get(id))

const photosOf = async (device: Device) =>
  (await device.run(({ estimateRepo }) => estimateRepo.getPhotosForEstimate('job'))).map(
    ({ id }) => id,
  )

/**
 * The report number comes from the id: `job` becomes `ARB-job`, which the tests below expect in
 * conflicts and in lists of partial documents.
 */
const saveJob = (device: Device, id: string, notiz: string) =>
  device.run(({ estimateRepo }) =>
    estimateRepo.save({
      ...{ id, reportNumber: `ARB-${id}`, status: 'Neu' },
      estimatePayload: {
        ...{ documentType: 'arbeitsrapport', documentDate: '2026-06-01', notiz },
        vehicle: { make: 'VW', model: 'Golf', licensePlate: id },
      },
    }),
  )

const editJob = (device: Device, notiz: string) =>
  device.run(({ estimateRepo }) =>
    estimateRepo.change('job', (job) => ({
      ...job,
      estimatePayload: { ...job.estimatePayload, notiz },
    })),
  )

/**
 * Both write before anyone scans, so that each finds the work of the other. The second round of
 * scans catches what a device may have put into the folder during the first.
 */
async function meet() {
  for (const device of [a, b]) await device.write()
  for (const device of [b, a, b, a]) await device.scan({ isForced: true })
}

beforeEach(async () => {
  for (const name of ['log', 'warn'] as const) {
    vi.spyOn(console, name).mockImplementation(() => undefined)
  }
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  for (const device of [a, b]) await device.begin(fs)
  await saveJob(a, 'job', 'first')
  await saveJob(a, 'old', 'gone soon')
  // The bytes begin like a JPEG and end with the id, so the two pictures differ from each other.
  await a.run(({ estimateRepo }) =>
    estimateRepo.bulkSavePhotos(
      ['1', '2'].map((id) => ({
        ...{ id, estimateId: 'job', contentHash: id },
        compressedDataUrl: `data:image/jpeg;base64,${btoa(`\xFF\xD8\xFF${id}`)}`,
      })),
    ),
  )
  await meet()
})

const backUp = async (device: Device, tier: BackupTier) =>
  (await device.run(({ buildBackupZipBlob }) => buildBackupZipBlob(tier))).zip

const restore = (device: Device, zip: Blob) => device.run(({ importBackup }) => importBackup(zip))

it.each(['standard', 'ohne-fotos', 'vollstaendig'] as const)(
  'after a restore of %s no work of the other device is lost, and what it deleted stays deleted',
  async (tier) => {
    // Taken before `b` goes on working, so the backup is out of date in three ways: an older note,
    // a job deleted since and a job it doesn't know.
    const zip = await backUp(a, tier)
    await editJob(b, 'second')
    await b.run(({ estimateRepo }) => estimateRepo.remove('old'))
    await saveJob(b, 'new', 'since')
    await b.write()

    // A new computer is restored first, and finds its folder later.
    const away = createMemoryVaultFs()
    await away.pickDirectory()
    await a.begin(away)
    // Both jobs come in, also the deleted one: in the empty folder nothing tells of the deletion
    // yet.
    expect(await restore(a, zip)).toMatchObject({ estImported: 2 })
    // Only the folder changes here. `begin` would start the device afresh and lose what was just
    // restored.
    a.chooseFolder(fs)
    await meet()
    for (const device of [a, b]) {
      // The note of `b` has to win over the restored "first", although the restore came later.
      expect((await jobOf(device))?.estimatePayload?.notiz).toBe('second')
      expect(await jobOf(device, 'old')).toBeUndefined()
      expect(await jobOf(device, 'new')).toBeDefined()
      expect(await photosOf(device)).toEqual(['1', '2'])
    }
  },
)

it.each([
  { tier: 'standard', isEdited: false },
  { tier: 'standard', isEdited: true },
  { tier: 'ohne-fotos', isEdited: true },
] as const)(
  'the photos in the work folder find back to a job that came without them: $tier, edited $isEdited',
  async ({ tier, isEdited }) => {
    // Neither tier brings the pictures along, so after the restore they can come from the shared
    // folder alone.
    const zip = await backUp(a, tier)
    const away = createMemoryVaultFs()
    await away.pickDirectory()
    await a.begin(away)
    await restore(a, zip)
    // An edit makes the restored job newer than the one in the folder. The photos have to find
    // back to it in both cases, and the edit has to stay.
    if (isEdited) await editJob(a, 'edited')
    a.chooseFolder(fs)
    await meet()
    for (const device of [a, b]) {
      expect((await jobOf(device))?.estimatePayload?.notiz).toBe(isEdited ? 'edited' : 'first')
      expect(await photosOf(device)).toEqual(['1', '2'])
    }
  },
)

it('a job that was deleted by mistake comes back from a backup, for all devices and for good', async () => {
  const zip = await backUp(a, 'vollstaendig')
  await a.run(({ estimateRepo }) => estimateRepo.remove('job'))
  await meet()
  // Makes sure that the deletion has reached `b`; otherwise the return of the job there would
  // prove nothing.
  expect(await jobOf(b)).toBeUndefined()

  // Asked before the restore, while the job is still deleted: whoever restores has to be told of
  // it.
  const { conflicts } = await a.run(({ analyzeBackupFile }) => analyzeBackupFile(zip))
  expect(conflicts).toMatchObject([{ type: 'deleted_here', label: 'ARB-job' }])
  await restore(a, zip)
  await a.write()
  for (const device of [a, b]) {
    // No deletion may be left that the job has outlived, or a later scan could take it away again.
    expect(await device.scan({ isForced: true })).toMatchObject({ outlivedDeletions: [] })
  }
  await meet()
  for (const device of [a, b]) {
    expect((await jobOf(device))?.estimatePayload?.notiz).toBe('first')
    expect(await photosOf(device)).toEqual(['1', '2'])
  }
})

it('a backup without pictures finds those that were put away, and tells which are gone for good', async () => {
  const write = () => a.run(({ fileWriters }) => fileWriters.estimates('job'))
  // The pictures have to lie in the folder first, since the backup below comes without them and
  // only files can be put away.
  expect(await write()).toBe('done')
  const zip = await backUp(a, 'ohne-fotos')
  // Read while the job still exists; after the removal there is no record to ask for the path.
  const { lastFolderPath = '' } = (await jobOf(a)) ?? {}
  const remove = async () => {
    await a.run(({ estimateRepo }) => estimateRepo.remove('job'))
    await meet()
  }
  const countIncomplete = async () =>
    (await a.run(({ analyzeBackupFile }) => analyzeBackupFile(zip))).merge.estimatesIncompleteAfter
  // Photo 2 is put away by itself and photo 1 only with its job, so both ways of finding a picture
  // again are tried.
  await a.run(({ putAwayFiles }) =>
    putAwayFiles('job', lastFolderPath, [{ id: '2', path: 'Fotos/2.jpg' }]),
  )
  await remove()
  // Nothing counts as incomplete, though the backup has no picture: both can still be found among
  // the files put away.
  expect(await countIncomplete()).toBe(0)
  expect(await restore(a, zip)).toMatchObject({ documentsPartial: 0, filesMissing: 0 })
  expect(await photosOf(a)).toEqual(['1', '2'])
  expect(await write()).toBe('done')
  for (const id of ['1', '2']) {
    const { body } = await fs.readVaultFile({ relativePath: `${lastFolderPath}/Fotos/${id}.jpg` })
    expect(body.base64).toBeTruthy()
  }

  await remove()
  // Takes away the files that were put away, so now the same backup has to report the job as
  // incomplete, before the restore and after it.
  await fs.removeVaultPath({ relativePath: '_snapshots' })
  expect(await countIncomplete()).toBe(1)
  expect(await restore(a, zip)).toMatchObject({
    filesMissing: 0,
    partialDocumentNumbers: ['ARB-job'],
  })
})

it('takes photos of a deleted list from the folder of their job, once each', async () => {
  const zip = await backUp(a, 'standard')
  const { lastFolderPath } = (await jobOf(a)) ?? {}
  for (const id of ['1', '2']) {
    const relativePath = `${lastFolderPath}/Fotos/${id}.jpg`
    // Placed by hand under the ids of the photos, since no writer has run in this test.
    await fs.writeVaultFile({ relativePath, content: `photo ${id}`, encoding: 'text' })
  }
  // Starts the device afresh on the same folder: its list of photos is gone, the files remain.
  await a.begin(fs)
  const found = await a.run(({ scanForPhotos }) => scanForPhotos(zip))
  expect(found).toMatchObject({ photosFound: 2, matches: [{ autoLink: true }, { autoLink: true }] })
  // The matches of the scan are passed on as they are; both were found sure enough to be linked
  // without asking.
  const result = await a.run(({ importBackup }) =>
    importBackup(zip, undefined, { folderPhotos: found?.matches ?? [] }),
  )
  expect(result).toMatchObject({ photosImported: 2, partialDocumentNumbers: ['ARB-old'] })
  expect(await jobOf(a)).toMatchObject({ restoreState: 'repaired' })
  await meet()
  // The folder offers the same pictures again when the devices meet, and still there may be only
  // two.
  for (const device of [a, b]) expect(await photosOf(device)).toEqual(['1', '2'])
})

it('documents that lie in the work folder alone are in the backup that has to outlive it', async () => {
  const blob = new Blob(['%PDF'])
  await a.run(async ({ db, estimateRepo, writeDocuments }) => {
    await estimateRepo.saveDocument({ id: 'd', estimateId: 'job', filename: 'Police..pdf', blob })
    expect(await writeDocuments('job')).toBe('done')
    // Once written, the document has its bytes in the folder and no longer in the database, so the
    // backup has to fetch them from there.
    expect(await db.documents.get('d')).not.toHaveProperty('blob')
  })
  const { missingPhotos } = await a.run(({ buildBackupZipBlob }) =>
    buildBackupZipBlob('ohne-fotos'),
  )
  expect(missingPhotos).toBe(0)
  const zip = await backUp(a, 'vollstaendig')
  // An empty folder and a fresh device: the bytes checked below can come from the backup alone.
  await a.begin(createMemoryVaultFs())
  await restore(a, zip)
  const [document] = await a.run(({ estimateRepo }) => estimateRepo.getDocumentsForEstimate('job'))
  expect(await document?.blob?.text()).toBe('%PDF')
})

it('photos and documents that the work folder has lost come back from a backup', async () => {
  const blob = new Blob(['%PDF'])
  const write = () =>
    a.run(async ({ writeDocuments, writePhotos }) => {
      expect([await writePhotos('job'), await writeDocuments('job')]).toEqual(['done', 'done'])
    })
  await a.run(({ estimateRepo }) =>
    estimateRepo.saveDocument({ id: 'd', estimateId: 'job', filename: 'Police.pdf', blob }),
  )
  await write()
  const zip = await backUp(a, 'vollstaendig')
  const analyze = () => a.run(({ analyzeBackupFile }) => analyzeBackupFile(zip))
  // The starting point: as long as the folder is whole, the backup has nothing new to offer.
  expect(await analyze()).toMatchObject({ hasNews: false, isFolderAway: false })

  const { lastFolderPath } = (await jobOf(a)) ?? {}
  // One of two pictures goes, and the whole folder of documents, so the count of 1 below shows
  // that the picture still there is not restored again.
  for (const name of ['Fotos/1.jpg', 'Dokumente']) {
    await fs.removeVaultPath({ relativePath: `${lastFolderPath}/${name}` })
  }
  expect(await analyze()).toMatchObject({ hasNews: true, merge: { photosToRestore: 1 } })
  expect(await restore(a, zip)).toMatchObject({ photosImported: 1, filesMissing: 0 })
  // The restore is followed by a write, after which the files have to lie in their old places.
  await write()
  for (const name of ['Fotos/1.jpg', 'Fotos/2.jpg', 'Dokumente/Police.pdf']) {
    const { body } = await fs.readVaultFile({ relativePath: `${lastFolderPath}/${name}` })
    expect(body.base64).toBeTruthy()
  }
  expect(await photosOf(a)).toEqual(['1', '2'])
  expect(await analyze()).toMatchObject({ hasNews: false })

  // Every listing now fails. A folder that cannot be read must not pass for one that has lost its
  // files, so there is no news, only the hint that the folder is away.
  a.chooseFolder({ ...fs, listVaultDir: async () => ({ status: 500, body: {} }) as never })
  expect(await analyze()).toMatchObject({ hasNews: false, isFolderAway: true })
})
