/*
 * Times how long the desktop host takes to list a large work folder through its bridge, beside
 * Node reading the same folder directly, and how long a PDF of three pages takes. The folder is
 * filled and the host opened on it before any clock starts. The listing has a limit, the PDF is
 * only reported. The host has to end before the temporary folder is removed.
 */
import { mkdir, readdir, rm, stat, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { renderPdf } from '../server/pdf/renderPdf'
import type { HostBridge } from '../src/host/hostBridge'
import { bestTime } from './shared/bestTime'
import { makeFolder, openHost } from './shared/openHost'
import { report } from './shared/report'

const FILES = 20_000
const FILES_PER_JOB = 10
const ROUNDS = 5
/** The listing through the bridge may take this many times as long as reading the disk. */
const ALLOWED = 3

async function fillWorkFolder(folder: string) {
  // 20,000 files at 10 for each job make 2,000 jobs, spread over 50 garages with 40 each. Job 57
  // goes to Garage 7.
  for (let job = 0; job < FILES / FILES_PER_JOB; job++) {
    const path = join(
      folder,
      '2025',
      `Garage ${job % 50}`,
      `KV-${job} VW Golf - ZH ${job}`,
      'Fotos',
    )
    await mkdir(path, { recursive: true })
    const names = Array.from({ length: FILES_PER_JOB }, (_, index) => `${index}.jpg`)
    // The files are empty, as a listing needs names and details but no contents. Waiting after
    // each job keeps no more than ten of them open at once.
    await Promise.all(names.map((name) => writeFile(join(path, name), '')))
  }
}

/**
 * The recursive listing has the folders too, so besides the 20,000 files there are 4,051 folders
 * to look up: the year, 50 garages, and two for each job.
 */
async function readDisk(folder: string) {
  const entries = await readdir(folder, { recursive: true })
  await Promise.all(entries.map((entry) => stat(join(folder, entry))))
}

const timeOf = (work: () => Promise<unknown>) => bestTime(ROUNDS, work)

/**
 * 297 mm is the height of A4. With no margins, three sections fill exactly three pages.
 */
const PAGE = '<section style="height: 297mm">Rechnung</section>'
const DOCUMENT = `<style>@page { size: A4; margin: 0 } body { margin: 0 }</style>${PAGE.repeat(3)}`

const folder = await makeFolder()
const [workFolder, pageFolder] = [join(folder, 'work'), join(folder, 'page')]
await fillWorkFolder(workFolder)
await mkdir(pageFolder)
// An empty page is enough, since only the bridge that the host puts on its window is used.
await writeFile(join(pageFolder, 'index.html'), '<!doctype html>')
const desktop = await openHost(folder, pageFolder, { workFolder })
const { page, close, ended } = desktop

const disk = await timeOf(() => readDisk(workFolder))
const bridge = await timeOf(() =>
  page.evaluate(async () => {
    const { fs } = (window as unknown as { zelvanoHost: Required<HostBridge> }).zelvanoHost
    const { body } = await fs.listVaultDir({ recursive: true })
    // A listing that skipped entries would be faster than it should be, so it ends the run.
    if (body.partialFailureCount !== 0) throw new Error('The listing is not complete')
  }),
)
const pdf = await timeOf(() => renderPdf(DOCUMENT))
// Closing only begins the end. The folder may be in use until the host is gone, so that is awaited
// before it is removed.
await close()
await ended
await rm(folder, { recursive: true })

report(`listing of ${FILES} files, beside the disk alone`, bridge / disk, {
  unit: '×',
  atMost: ALLOWED,
})
report('a PDF of three pages', pdf)
// The browser that renders PDFs is not closed here and could keep the process alive.
process.exit()
