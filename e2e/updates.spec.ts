import { execFile, spawn } from 'node:child_process'
import { createHash, generateKeyPairSync, sign } from 'node:crypto'
import { once } from 'node:events'
import { readFileSync } from 'node:fs'
import { mkdir, mkdtemp, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { promisify } from 'node:util'
import type { Locator, Page } from '@playwright/test'
import { unzipSync, zipSync } from 'fflate'
import { endWithTests } from '../src/host/testing/endWithTests'
import { findFreePort } from '../src/host/testing/findFreePort'
import { becomePhone } from './becomePhone'
import { buildPageScript } from './buildPageScript'
import { test } from './startProgram'
import { expect, expectAccessible, passLanguageQuestion } from './test'

const run = promisify(execFile)

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string }
const OLD = '1.2.3'
const JOBS = 50

const { privateKey } = generateKeyPairSync('ed25519')

/** Of this very program, on an update server of its own. */
let release: { folder: string; feed: string; packageFile: string }

test.describe.configure({ mode: 'serial' })

test.beforeAll(async () => {
  const folder = await mkdtemp(join(tmpdir(), 'zelvano-'))
  const server = createServer((request, response) => {
    void readFile(join(folder, request.url ?? '')).then(
      (file) => response.end(file),
      () => response.writeHead(404).end(),
    )
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  const env = {
    ...process.env,
    ZELVANO_SIGNING_KEY: privateKey.export({ type: 'pkcs8', format: 'pem' }).toString(),
    VITE_UPDATE_FEED_URL: `http://127.0.0.1:${port}/`,
  }
  await run(process.execPath, ['scripts/makeRelease.mjs', folder], { env })
  const packageFile = join(folder, `zelvano-desktop-${version}.zip`)
  release = { folder, feed: join(folder, 'latest-desktop.json'), packageFile }
  endRelease = async () => {
    server.close()
    await rm(folder, { recursive: true, force: true })
  }
})

let endRelease = async () => {}
test.afterAll(() => endRelease())

const listJobs = (page: Page) => page.evaluate(() => window.saving.listStored())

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
  test.setTimeout(300_000)
  const { feed, packageFile } = release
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
  const countWaiting = () => page.evaluate(() => window.saving.countWaitingFiles())
  await expect.poll(countWaiting, { timeout: 60_000 }).toBe(0)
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
})

test('a phone saves its data before it hands a new version to the system', async ({
  folder,
  page,
}) => {
  const apk = Buffer.from('package')
  const sha256 = createHash('sha256').update(apk).digest('hex')
  const feed = {
    version: '9.9',
    url: 'a.apk',
    sha256,
    releaseNotes: '## Neu\n- **Alles** <b>neu</b>',
  }
  await writeFile(join(release.folder, 'a.apk'), apk)
  await writeFile(join(release.folder, 'latest-android.json'), JSON.stringify(feed))
  const port = await findFreePort()
  const env = { ...process.env, ZELVANO_PORT: String(port) }
  // Beside the page that knows the update server.
  const args = ['dist/release/server/main.js', 'serve']
  const server = endWithTests(spawn(process.execPath, args, { env }))
  await once(server.stdout, 'data')
  await page.setViewportSize({ width: 390, height: 844 })
  await becomePhone(page, folder)
  await page.goto(`http://127.0.0.1:${port}/`)
  await passLanguageQuestion(page)
  await page.evaluate(await buildPageScript('savingPage.ts'))
  await page.evaluate(() => window.saving.saveJobs(1))

  // Offered by itself, some seconds after the start.
  const toast = page.getByRole('status').filter({ hasText: 'Update 9.9' })
  await clickIn(toast, 'Was ist neu?')
  const notes = page.getByRole('dialog')
  await expect(notes).toContainText('– Alles <b>neu</b>')
  await expectAccessible(page)
  await clickIn(notes, 'Jetzt herunterladen')
  for (const file of ['update.apk', 'installed.json']) {
    // The system first asks whether this application may install anything.
    await clickIn(toast, 'Jetzt neustarten')
    await expect(toast.getByRole('button', { name: 'Jetzt neustarten' })).toBeEnabled()
    await expect.poll(() => readdir(folder)).toContain(file)
  }
  const backups = await readdir(join(folder, 'EXTERNAL', 'backups'))
  expect(backups).toContainEqual(expect.stringMatching(/--pre-update-v[\d.]+--daten\.zip$/))
  server.kill()
})
