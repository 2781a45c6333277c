import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { handOver } from '../server/desktop/singleHost'
import { dovecotMissing, startDovecot } from '../server/testing/dovecot'
import { startSmtpServer } from '../server/testing/smtpServer'
import type { HostBridge } from '../src/host/hostBridge'
import { writePackage } from '../src/storage/jobFiles/writePackage'
import { test } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { answer, expect } from './test'

type Desktop = { zelvanoHost: Required<HostBridge> }

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

test('the desktop host shows photos of the work folder and prints', async ({
  folder,
  openDesktop,
}) => {
  const photo = join(folder, 'Arbeitsordner', '2025', 'Garage #1')
  await mkdir(photo, { recursive: true })
  await writeFile(join(photo, '50% a.png'), PIXEL, 'base64')
  await writeFile(join(photo, 'b.png'), '<svg onload="alert(1)">')
  const { page } = await openDesktop()
  await expect(page).toHaveTitle('Zelvano')
  // Back on the first screen would leave the application for good.
  expect(await page.evaluate(() => history.length)).toBe(1)

  const widths = await page.evaluate(() =>
    Promise.all(
      ['50% a.png', 'b.png', '../../../profiles/default/host.json'].map((name) => {
        const image = new Image()
        const segments = ['2025', 'Garage #1', name].map(encodeURIComponent)
        image.src = `zelvano-photo://vault/${segments.join('/')}`
        return image.decode().then(
          () => image.naturalWidth,
          () => 'refused',
        )
      }),
    ),
  )
  expect(widths).toEqual([1, 'refused', 'refused'])

  const printed = await page.evaluate(async () => {
    const { zelvanoHost } = window as unknown as Desktop
    const reply = await zelvanoHost.generatePdf({ html: '<p>Rechnung</p>', filename: 'Ä.pdf' })
    const bytes = reply.body as Uint8Array
    return { ...reply, body: new TextDecoder().decode(bytes.slice(0, 5)) }
  })
  expect(printed).toMatchObject({
    status: 200,
    headers: { 'Content-Type': 'application/pdf' },
    body: '%PDF-',
  })
})

test('a photo that another device is still sending appears once it is there, and goes only with a yes until then', async ({
  folder,
  openDesktop,
}) => {
  const { page } = await openDesktop()
  await page.evaluate(() => localStorage.setItem('xqb_pdr_skip_overwrite_confirm', '1'))
  await hailEditor(page).start()
  const photo = { name: 'Dach.png', mimeType: 'image/png', buffer: Buffer.from(PIXEL, 'base64') }
  await page.locator('input[accept="image/*"][multiple]').setInputFiles(photo)
  await hailEditor(page).save()
  const shared = join(folder, 'Arbeitsordner')
  const listPhotos = async () =>
    (await readdir(shared, { recursive: true })).filter((path) => path.endsWith('.jpg'))
  await expect.poll(listPhotos).toHaveLength(1)
  const [path = ''] = await listPhotos()
  await rename(join(shared, path), join(folder, 'underway.jpg'))

  await openJob(page, 'KOST-001')
  const missing = page.getByText('Datei (noch) nicht auf diesem Gerät')
  await expect(missing).toBeVisible()
  await page.getByRole('button', { name: 'Foto entfernen' }).click()
  await expect(page.getByRole('alertdialog')).toContainText('auf allen Geräten')
  await answer(page, 'Abbrechen')
  await rename(join(folder, 'underway.jpg'), join(shared, path))
  await expect(missing).toBeHidden()
  await expect(page.getByRole('img', { name: 'Dach.png' })).toBeVisible()
})

test('what the page has asked for is done before the host ends', async ({
  folder,
  openDesktop,
}) => {
  const { page, close } = await openDesktop()
  await page.evaluate(() => {
    const { fs } = (window as unknown as Desktop).zelvanoHost
    const file = { content: 'x', encoding: 'text' } as const
    const files = Array.from({ length: 300 }, (_, index) => ({ ...file, filename: `${index}` }))
    void fs.saveFiles({ folderPath: { year: '2025', firma: 'Garage' }, files })
  })
  const saved = join(folder, 'Arbeitsordner', '2025', 'Garage')
  while (!existsSync(saved)) await setTimeout(5)
  await close()
  expect(await readdir(saved)).toHaveLength(300)
})

/** The program itself, as a user starts it. Answers with its first words. */
async function startProgram(folder: string) {
  const profile = ['--headless', '--work-folder', join(folder, 'Arbeitsordner')]
  const env = { ...process.env, ZELVANO_DATA: folder }
  const program = spawn(process.execPath, ['dist/server/main.js', ...profile], { env })
  const ended = once(program, 'exit')
  const said = await Promise.race([once(program.stdout, 'data'), once(program.stderr, 'data')])
  return { program, ended, said: String(said[0]).trim() }
}

test('of several starts one opens the window, also right after a crash; a closed terminal ends it in order', async ({
  folder,
}) => {
  test.slow()
  await mkdir(join(folder, 'Arbeitsordner'))
  for (const signal of ['SIGKILL', 'SIGHUP'] as const) {
    const starts = await Promise.all([
      startProgram(folder),
      startProgram(folder),
      startProgram(folder),
    ])
    const open = 'Zelvano is open in its own window.'
    const other = 'Zelvano is already open.'
    expect(starts.map(({ said }) => said).sort()).toEqual([other, other, open])
    const host = starts.find(({ said }) => said === open)
    host?.program.kill(signal)
    const isKill = signal === 'SIGKILL'
    expect(await host?.ended).toEqual(isKill ? [null, signal] : [0, null])
  }
})

test('the port of the window serves the page and nothing that acts without the secret', async ({
  openDesktop,
}) => {
  const { page } = await openDesktop()
  const asked = await page.evaluate(async () => {
    const options = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: '{}' }
    const names = ['generate-pdf', 'send-email', 'test-smtp', 'scan-document', 'send-email-resend']
    return Promise.all(names.map(async (name) => (await fetch(`/api/${name}`, options)).status))
  })
  expect(asked).toEqual([404, 404, 404, 404, 404])
})

test('a second start leaves a host alone whose page has crashed', async ({
  folder,
  openDesktop,
}) => {
  const { page } = await openDesktop()
  const crashed = page.waitForEvent('crash')
  page.goto('chrome://crash').catch(() => {})
  await crashed
  expect(await handOver(join(folder, 'profiles', 'default'), [])).toBe(true)
})

test('a download replaces no file', async ({ folder, openDesktop }) => {
  const home = process.env.HOME
  process.env.HOME = folder
  const downloads = join(folder, 'Downloads')
  await mkdir(downloads)
  await writeFile(join(downloads, 'Rechnung.txt'), 'older')
  const { page } = await openDesktop()
  process.env.HOME = home
  await page.evaluate(() => {
    const link = document.createElement('a')
    link.href = URL.createObjectURL(new Blob(['new']))
    link.download = 'Rechnung.txt'
    link.click()
  })
  await expect
    .poll(() => readFile(join(downloads, 'Rechnung (1).txt'), 'utf8').catch(() => ''))
    .toBe('new')
  expect(await readFile(join(downloads, 'Rechnung.txt'), 'utf8')).toBe('older')
})

/** A job of another workshop. */
async function writeJobFile() {
  const job = { documentType: 'arbeitsrapport', jobType: 'HAGEL' }
  const file = await writePackage({
    manifest: {
      kind: 'transfer',
      formatVersion: 1,
      transferId: 't',
      mode: 'full',
      sender: { company: 'Beulen AG' },
      job,
    },
    record: { path: 'payload/estimate.json', content: { estimatePayload: job } },
    photos: [{ photo: { id: 'roof' }, content: new Uint8Array(Buffer.from(PIXEL, 'base64')) }],
  })
  return new Uint8Array(await file.arrayBuffer())
}

test('data, passwords and the address outlive a restart; job files are opened', async ({
  folder,
  openDesktop,
}) => {
  const jobFile = join(folder, 'Auftrag.zvx')
  await writeFile(jobFile, await writeJobFile())
  const first = await openDesktop()
  await first.page.evaluate(async () => {
    localStorage.setItem('probe', 'kept')
    await (window as unknown as Desktop).zelvanoHost.cred.set('xqb_smtp_pass', 'geheim')
  })
  await first.close()
  expect(await readFile(join(folder, 'profiles', 'default', 'credentials.json'), 'utf8')).toContain(
    'geheim',
  )

  const workFolder = join(folder, 'Arbeitsordner')
  const { page } = await openDesktop([jobFile])
  const found = await page.evaluate(() => {
    const { initialCredentials, appVersion } = (window as unknown as Desktop).zelvanoHost
    return { probe: localStorage.getItem('probe'), initialCredentials, appVersion }
  })
  expect(found).toEqual({
    probe: 'kept',
    initialCredentials: { xqb_smtp_pass: 'geheim' },
    appVersion: '1.2.3',
  })
  await expect(page.getByRole('dialog', { name: 'Auftrag übernehmen' })).toContainText('Beulen AG')
  await page.keyboard.press('Enter')
  await expect(rowOf(page, 'ARB-001')).toContainText('Übernommen')
  const listFiles = async () => (await readdir(workFolder, { recursive: true })).join('\n')
  await expect.poll(listFiles).toMatch(/ARB-001.*_record\.json/)
  await expect.poll(listFiles).toMatch(/ARB-001.*Fotos.*\.(jpg|png)/)

  // While it runs; mail programs remove what they have opened.
  const lost = join(folder, 'Weg.zvx')
  expect(await handOver(join(folder, 'profiles', 'default'), [lost])).toBe(true)
  await expect(page.getByText('Die Datei «Weg.zvx» kann nicht gelesen werden')).toBeVisible()
})

test('the desktop host sends a mail and reports its copy', async ({ openDesktop }) => {
  test.skip(Boolean(dovecotMissing), dovecotMissing)
  const smtp = await startSmtpServer()
  const dovecot = await startDovecot(['Gesendet'])
  const { page } = await openDesktop()
  const server = { host: '127.0.0.1', secure: false, tlsRejectUnauthorized: false }
  const request = {
    smtp: { ...server, port: smtp.port, user: 'ich@example.com', pass: 'geheim' },
    imap: { ...server, port: dovecot.port, enabled: true },
    from: 'ich@example.com',
    to: 'kunde@example.com',
    subject: 'Rechnung',
    body: 'Grüezi',
    attachments: [],
  }
  const { reply, event } = await page.evaluate(async (mail) => {
    const { zelvanoHost } = window as unknown as Desktop
    const copied = new Promise<object>((resolve) => zelvanoHost.email.onEvent?.(resolve))
    return { reply: await zelvanoHost.sendEmail(mail), event: await copied }
  }, request)
  expect(reply).toMatchObject({ status: 200, body: { success: true } })
  expect(event).toEqual({ kind: 'imapAppendResult', success: true, sentFolder: 'Gesendet' })
  expect(dovecot.mailsIn('Gesendet')).toEqual(smtp.mails.map(({ raw }) => raw))
  await Promise.all([smtp.stop(), dovecot.stop()])
})
