import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import { listVaultDirectory } from '../workFolder/vaultListing'
import {
  checkExistingFiles,
  cleanupJobSubfolder,
  listJobFileNames,
  readFileFromJobFolder,
  removeJobFiles,
  revealJobFolder,
  saveJobFiles,
} from './jobFolderFiles'

const folderPath = { year: '2025', firma: 'Garage #1', jobFolder: '12 Audi A4' }
const FOLDER = '2025/Garage #1/12 Audi A4'

let phoneFolder: string
beforeEach(async () => {
  phoneFolder = await mkdtemp(join(tmpdir(), 'zelvano-phone-'))
})
afterEach(async () => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  await rm(phoneFolder, { recursive: true })
})

const HOSTS: [string, () => object, string][] = [
  [
    'desktop',
    () => ({ zelvanoHost: { fs: createMemoryVaultFs() } }),
    '2025\\Garage #1\\12 Audi A4',
  ],
  ['phone', () => ({ Capacitor: createPhoneStandIn(phoneFolder) }), FOLDER],
]

const namesIn = async (folder: string) =>
  (await listVaultDirectory(folder)).map((entry) => entry.relativePath.slice(folder.length + 1))

test.each(HOSTS)('a job keeps its files in its folder (%s)', async (_, host, place) => {
  vi.stubGlobal('window', host())
  const photo = new Blob([new Uint8Array([255, 216])], { type: 'image/jpeg' })
  const files = [
    '12 Audi A4.PDF',
    '12 Audi - neu.pdf',
    '12 Audi.json',
    '120 Audi.pdf',
    '12 - Backup.json',
  ].map((filename) => ({ filename, content: filename }))
  const photos = ['a.jpg', 'b.JPG'].map((filename) => ({
    filename,
    content: photo,
    subfolder: 'Fotos',
  }))
  expect(await saveJobFiles(folderPath, [...files, ...photos])).toBe(place)

  const read = await readFileFromJobFolder(folderPath, 'Fotos', 'b.JPG')
  expect([read?.name, read?.type, read?.size]).toEqual(['b.JPG', 'image/jpeg', 2])
  expect(await readFileFromJobFolder(folderPath, '', 'b.JPG')).toBeNull()
  expect(await checkExistingFiles(folderPath, ['x.pdf', '120 Audi.pdf'])).toEqual(['120 Audi.pdf'])
  await cleanupJobSubfolder(folderPath, 'Fotos', ['a.jpg'])
  expect(await namesIn(`${FOLDER}/Fotos`)).toEqual(['a.jpg'])

  expect((await listJobFileNames(folderPath))?.length).toBe(5)
  expect(await removeJobFiles(folderPath, ['12 Audi A4.PDF', 'Fotos/gone.jpg'])).toBe(true)
  const left = await namesIn(FOLDER)
  expect(left.sort()).toEqual([
    '12 - Backup.json',
    '12 Audi - neu.pdf',
    '12 Audi.json',
    '120 Audi.pdf',
    'Fotos',
  ])
  expect(await revealJobFolder(folderPath)).toEqual({ success: false, error: 'NOT_AVAILABLE' })
})

/** Disks of some systems, and folders shared with them, give accents back as signs of their own. */
test.each(HOSTS)(
  'what is to be kept stays, however its accents are written (%s)',
  async (_, host) => {
    vi.stubGlobal('window', host())
    const document = 'Schätzung.pdf'
    await saveJobFiles(folderPath, [
      { filename: document.normalize('NFD'), content: 'x', subfolder: 'Dokumente' },
    ])
    await cleanupJobSubfolder(folderPath, 'Dokumente', [document])
    expect(await namesIn(`${FOLDER}/Dokumente`)).toHaveLength(1)
  },
)

test.each(HOSTS)('a file that was not saved is reported (%s)', async (_, host) => {
  vi.stubGlobal('window', host())
  const hostile = { ...folderPath, firma: '..' }
  await expect(saveJobFiles(hostile, [{ filename: 'a', content: '' }])).rejects.toThrow(
    'Ungültiger Pfad',
  )
})
