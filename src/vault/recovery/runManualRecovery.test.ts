/*
 * Runs the manual recovery against a database and a work folder that both exist only in memory,
 * and compares the folder before and after. Records are saved through the repository, and files
 * are removed or emptied through the same `fs` that the program finds on `window`. The counts that
 * `runManualRecovery` returns and the paths that the walk lists then show what was written.
 */
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { JOB_FOLDER_SOURCES } from '../../app/jobFolderSources'
import * as jobFolders from '../../host/jobFolders/jobFolders'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { attachJobFolderSources } from '../jobFolders/jobFolderFiles'
import { mirror } from '../mirror'
import { walkWorkFolder } from '../walkWorkFolder'
import { runManualRecovery } from './runManualRecovery'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  const generatePdf = async () => ({
    status: 200,
    headers: { 'Content-Type': 'application/pdf' },
    body: new TextEncoder().encode('%PDF'),
  })
  // The host has to stand before anything is mirrored, as both files and PDFs go through it. Four
  // bytes are enough for a PDF, since only paths and counts are compared.
  vi.stubGlobal('window', { zelvanoHost: { fs, generatePdf } })
  attachJobFolders(async () => jobFolders)
  attachWorkFolderMirror(async () => mirror)
  attachJobFolderSources(async () => JOB_FOLDER_SOURCES)
  // One file that belongs to no record keeps the folder from counting as out of reach; without it
  // the first run would give null, as the last test shows.
  await fs.writeVaultFile({ relativePath: '_index/settings.json', content: '{}', encoding: 'text' })
})

/**
 * Sorted, so that two listings can be compared whatever order the walk took.
 */
const listFiles = async () => (await walkWorkFolder()).files.map((file) => file.relativePath).sort()

test('records and papers that somebody has deleted are written again, and nothing else', async () => {
  const createdAt = '2026-03-01T10:00:00.000Z'
  const abnahmeProtokoll = { signedAt: createdAt, signedBy: 'Eva' } as AbnahmeProtokoll
  await estimateRepo.save({ id: 'job', reportNumber: 'KV-7', abnahmeProtokoll })
  await estimateRepo.saveInvoice({ id: 'bill', invoiceNumber: 'RE-7', createdAt })
  await estimateRepo.saveReceipt({ id: 'paid', receiptNumber: 'QUT-7', createdAt })
  await estimateRepo.saveRental({ id: 'car', rentalNumber: 'MV-7', createdAt })
  expect(await runManualRecovery()).toMatchObject({ estimatesMirrored: 1, invoicesMirrored: 1 })
  const all = await listFiles()

  const reports = all.filter((path) => path.endsWith('.pdf'))
  const [record = ''] = all.filter((path) => path.endsWith('_record.json'))
  // Four records, yet five PDFs: a record may have more than one paper, and here the job also
  // carries a signed protocol.
  expect(reports).toHaveLength(5)
  for (const relativePath of [record, ...reports]) await fs.removeVaultPath({ relativePath })
  // The counts go by record and not by file: the job lacks its record file as well as a PDF and
  // still adds 1.
  expect(await runManualRecovery()).toMatchObject({ estimatesMirrored: 1, errors: 0 })
  // The same paths as before, so nothing came back under a second name either.
  expect(await listFiles()).toEqual(all)
  expect(await runManualRecovery()).toMatchObject({ estimatesMirrored: 0, unchecked: 0 })
  // The file is there but holds nothing readable. It counts as unchecked and is not written over.
  await fs.writeVaultFile({ relativePath: record, content: '', encoding: 'text' })
  expect(await runManualRecovery()).toMatchObject({ estimatesMirrored: 0, unchecked: 1 })
})

test('a drive that is switched off looks empty, and gets nothing', async () => {
  await estimateRepo.save({ id: 'job', reportNumber: 'KV-7' })
  // Takes away the only file. The job is in the database and has no files yet, but the answer is
  // null and not a count of 0.
  await fs.removeVaultPath({ relativePath: '_index' })
  expect(await runManualRecovery()).toBeNull()
})
