import { execFile } from 'node:child_process'
import { createHash, generateKeyPairSync, sign } from 'node:crypto'
import { once } from 'node:events'
import { readFileSync } from 'node:fs'
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { dirname, join } from 'node:path'
import { promisify } from 'node:util'
import type { Locator, Page } from '@playwright/test'
import { unzipSync, zipSync } from 'fflate'
import { findFreePort } from '../src/host/testing/findFreePort'
import { buildPageScript } from './buildPageScript'
import { test } from './startProgram'
import { expect } from './test'

const run = promisify(execFile)

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string }
const OLD = '1.2.3'
const JOBS = 50

const { privateKey } = generateKeyPairSync('ed25519')

/** What the release script makes of this very program, on an update server of its own. */
async function makeRelease(folder: string) {
  const port = await findFreePort()
  const server = createServer((request, response) =>
    readFile(join(folder, request.url ?? '')).then(
      (file) => response.end(file),
      () => response.writeHead(404).end(),
    ),
  ).listen(port, '127.0.0.1')
  await once(server, 'listening')
  const env = {
    ...process.env,
    ZELVANO_SIGNING_KEY: privateKey.export({ type: 'pkcs8', format: 'pem' }).toString(),
    VITE_UPDATE_FEED_URL: `http://127.0.0.1:${port}/`,
  }
  await run(process.execPath, ['scripts/makeRelease.mjs', folder], { env })
  return { feed: join(folder, 'latest-desktop.json'), stop: () => server.close() }
}

async function listJobs(page: Page) {
  const stored = await page.evaluate(() => window.saving.listStored())
  // A start may note something in a job, which counts as a version.
  return stored.map(({ version: _, ...job }) => job)
}

/** As somebody has unpacked it long ago. */
async function installOldVersion(packageFile: string, folder: string) {
  for (const [path, content] of Object.entries(unzipSync(await readFile(packageFile)))) {
    const isText = /main\.js$|package\.json$|current\.json$/.test(path)
    const text = isText && Buffer.from(content).toString().replaceAll(version, OLD)
    const target = join(folder, path)
    await mkdir(dirname(target), { recursive: true })
    await writeFile(target, text || content)
  }
  await rename(join(folder, 'versions', version), join(folder, 'versions', OLD))
  return join(folder, 'zelvano.mjs')
}

/** The same release with a program that ends at once. */
async function breakRelease(packageFile: string, feed: string) {
  const files = unzipSync(await readFile(packageFile))
  files[`versions/${version}/dist/server/main.js`] = Buffer.from('process.exit(1)')
  const zip = zipSync(files, { level: 0 })
  const sha256 = createHash('sha256').update(zip).digest('hex')
  // By hand, in the order of the alphabet.
  const release = { releaseNotes: 'Neu: Nichts geht', sha256, url: 'broken.zip', version }
  const signature = sign(null, Buffer.from(JSON.stringify(release)), privateKey)
  await writeFile(join(dirname(feed), 'broken.zip'), zip)
  await writeFile(feed, JSON.stringify({ ...release, signature: signature.toString('base64') }))
}

async function openUpdates(page: Page) {
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  await page.getByRole('tab', { name: 'Support' }).click()
  return page.getByRole('dialog')
}

const clickIn = (place: Locator, name: string) => place.getByRole('button', { name }).click()

const shownVersion = (page: Page) =>
  page.evaluate(() => (window as { zelvanoHost?: { appVersion?: string } }).zelvanoHost?.appVersion)

test('two clicks bring a new version with all jobs, and one that does not start leaves the old one', async ({
  folder,
  startProgram,
}) => {
  test.setTimeout(180_000)
  const { feed, stop } = await makeRelease(join(folder, 'release'))
  const packageFile = join(folder, 'release', `zelvano-desktop-${version}.zip`)
  const good = await readFile(feed)
  const main = await installOldVersion(packageFile, join(folder, 'program'))
  const versions = join(folder, 'program', 'versions')
  await breakRelease(packageFile, feed)

  const script = await buildPageScript('savingPage.ts')
  const program = await startProgram(main)
  const { page } = program
  expect(await shownVersion(page)).toBe(OLD)
  await page.evaluate(script)
  await page.evaluate((count) => window.saving.saveJobs(count), JOBS)
  // Their folders follow a little later.
  await expect.poll(() => page.evaluate(() => window.saving.countWaitingFiles())).toBe(0)
  const jobs = await listJobs(page)

  // One click, and one more while somebody is in the middle of a job that nobody has saved.
  await clickIn(page.getByRole('status'), 'Jetzt herunterladen')
  await page.getByRole('button', { name: 'Hagel Auftrag' }).first().click()
  const plate = (shown: Page) => shown.getByRole('textbox', { name: 'Kennzeichen' })
  await plate(page).fill('ZH 4711')

  async function restart(shown: Page) {
    await clickIn(await openUpdates(shown), 'Jetzt neustarten')
    await shown.waitForEvent('close', { timeout: 60_000 })
    await expect(async () => {
      const { page: next } = await program.join()
      await expect(plate(next)).toHaveValue('ZH 4711', { timeout: 1000 })
    }).toPass({ timeout: 60_000 })
    const { page: next } = await program.join()
    await next.evaluate(script)
    expect(await listJobs(next)).toEqual(jobs)
    return next
  }

  const back = await restart(page)
  expect(await shownVersion(back)).toBe(OLD)
  expect(await readdir(versions)).toEqual([OLD])
  await writeFile(feed, good)
  const failure = back.getByRole('status').filter({ hasText: 'neue Version ist nicht gestartet' })
  await clickIn(failure, 'Auf Updates prüfen')
  await clickIn(await openUpdates(back), 'Jetzt herunterladen')
  await back.keyboard.press('Escape')
  const isOver = once(program.host, 'exit')
  const updated = await restart(back)
  expect(await shownVersion(updated)).toBe(version)
  await isOver
  const named = await readFile(join(folder, 'program', 'current.json'), 'utf8')
  expect(JSON.parse(named)).toEqual({ version, previous: OLD })
  const backups = await readdir(join(folder, 'Documents', 'Zelvano Backups'))
  expect(backups.filter((name) => name.includes('pre-update-v'))).toHaveLength(2)

  // The new host was started by none of this test.
  const { session } = await program.join()
  await session.send('Browser.close')
  stop()
})
