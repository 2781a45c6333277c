/*
 * Kills the whole program while it saves jobs and makes a backup, then checks the work folder on
 * disk. After each kill `readFiles` parses the JSON files, so a broken one fails the test by
 * throwing, and the backups are opened where zips can be read. A last start saves the remaining
 * jobs and waits until no file is waiting. Then `listWritten` has to describe the same jobs from
 * the folder as the database does.
 */
import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { canReadZip, readZip } from '../server/testing/readZip'
import { buildPageScript } from './buildPageScript'
import { test } from './startProgram'
import { expect } from './test'

/** More of them find what is rare: 20 kills in 200 jobs take some minutes. */
const KILLS = Number(process.env.ZELVANO_KILLS ?? 1)
/**
 * Ten jobs per kill: 10 by default, 200 with 20 kills.
 */
const JOBS = 10 * KILLS

async function readFiles(workFolder: string) {
  const found = await readdir(workFolder, { recursive: true })
  // What was being written when the power failed is nobody's data, and goes a day later.
  const paths = found.filter((path) => !path.endsWith('.partial')).map((path) => path.normalize())
  // The time of the last write is bare text.
  const texts = paths.filter((path) => /\.jsonl?$/.test(path) && !path.endsWith('heartbeat.json'))
  // A path ending in "l" is a .jsonl file with one JSON value per line, and the filter drops the
  // empty text after its last line break. A .json file is parsed as one value, whatever line
  // breaks it has.
  const read = async (path: string) => {
    const text = await readFile(join(workFolder, path), 'utf8')
    const lines = path.endsWith('l') ? text.split('\n').filter(Boolean) : [text]
    return [path, lines.map((line) => JSON.parse(line))] as const
  }
  return { paths, parsed: await Promise.all(texts.map(read)) }
}

/** The folder in the words of the database. */
async function listWritten(workFolder: string) {
  // The ids of the photos come from their file names: `x/Fotos/p1.jpg` gives `p1`. They are sorted
  // because the order of a directory listing means nothing.
  const { paths, parsed } = await readFiles(workFolder)
  const records = parsed.filter(([path]) => path.endsWith('/_record.json'))
  return records.map(([path, [{ id, version, rego }]]) => {
    const folder = path.slice(0, -'/_record.json'.length)
    const photos = paths.filter((name) => name.startsWith(`${folder}/Fotos/`))
    const ids = photos.map((name) => name.slice(name.lastIndexOf('/') + 1, -'.jpg'.length))
    return { id, version, rego, folder, photos: ids.sort() }
  })
}

const byId = <Row extends { id: string }>(rows: Row[]) =>
  rows.sort((a, b) => (a.id < b.id ? -1 : 1))

/**
 * Gives the number of files still waiting to be written; 0 means quiet.
 */
const isQuiet = (page: Page) => page.evaluate(() => window.saving.countWaitingFiles())

test('a program that is killed while it saves leaves no broken file and no broken backup, and its folder catches up', async ({
  folder,
  startProgram,
}) => {
  test.setTimeout(180_000 * (1 + KILLS))
  const workFolder = join(folder, 'Arbeitsordner')
  const script = await buildPageScript('savingPage.ts')
  for (let run = 1; run <= KILLS; run += 1) {
    const { page, kill } = await startProgram()
    await page.evaluate(script)
    // The target grows with the rounds: with 20 kills it is 10 in the first, 20 in the second and
    // 200 in the last.
    const most = (JOBS / KILLS) * run
    // It never comes back.
    void page.evaluate((count) => window.saving.saveJobs(count), most).catch(() => {})
    void page.evaluate(() => window.saving.backUp()).catch(() => {})
    const before = await page.evaluate(() => window.saving.countJobs())
    // Waits for at least one more job, so that the kill falls into running work and not before it.
    await page.waitForFunction((count) => window.saving.countJobs().then((n) => n > count), before)
    await page.waitForTimeout(Math.random() * 1000)
    await kill()
    const { paths } = await readFiles(workFolder)
    const backups = paths.filter((path) => path.endsWith('.zip'))
    for (const backup of canReadZip ? backups : []) readZip(join(workFolder, backup))
  }
  const { page } = await startProgram()
  await page.evaluate(script)
  // Saves up to the full number, so whatever the kills cut short is made up for before the
  // comparison.
  await page.evaluate((count) => window.saving.saveJobs(count), JOBS)
  await expect.poll(() => isQuiet(page), { timeout: 30_000 * (1 + KILLS) }).toBe(0)
  const stored = await page.evaluate(() => window.saving.listStored())
  expect(byId(await listWritten(workFolder))).toEqual(byId(stored))
  expect(stored).toHaveLength(JOBS)
})
