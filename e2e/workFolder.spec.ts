import { fileURLToPath } from 'node:url'
import type { Page } from '@playwright/test'
import { build } from 'vite'
import { allowOwnNetwork } from '../server/network/ownNetwork'
import { closePdfBrowser } from '../server/pdf/renderPdf'
import { startSmtpServer } from '../server/testing/smtpServer'
import { apacheMissing, startApache } from '../src/host/testing/apacheWebDav'
import { becomePhone } from './becomePhone'
import { hailEditor } from './pages/hailEditor'
import { expect, startApplication, test } from './test'

let script = ''

test.beforeAll(async () => {
  const entry = fileURLToPath(new URL('workFolderPage.ts', import.meta.url))
  const lib = { entry, name: 'page', formats: ['iife' as const] }
  const built = await build({ configFile: false, logLevel: 'error', build: { write: false, lib } })
  const [bundle] = Array.isArray(built) ? built : []
  script = bundle?.output[0].code ?? ''
})

/** Saves, finds and tidies the files of a job, with a name that every address has to encode. */
const useJobFolder = (page: Page) =>
  page.evaluate(async () => {
    const { workFolder } = window
    const folderPath = { year: '2025', firma: 'Müller #1', jobFolder: 'KV-7 50% – ZH 1' }
    const pixel = await new Promise<Blob | null>((resolve) =>
      document.createElement('canvas').toBlob(resolve, 'image/jpeg'),
    )
    if (!pixel) throw new Error('No picture')
    const photos = ['a.jpg', 'b.jpg'].map((filename) => ({
      filename,
      content: pixel,
      subfolder: 'Fotos',
    }))
    const place = await workFolder.saveJobFiles(folderPath, [
      { filename: 'KV-7.json', content: 'Grüezi' },
      ...photos,
    ])
    await workFolder.cleanupJobSubfolder(folderPath, 'Fotos', ['b.jpg'])
    const photo = await workFolder.readFileFromJobFolder(folderPath, 'Fotos', 'b.jpg')
    return {
      place,
      text: await (await workFolder.readFileFromJobFolder(folderPath, '', 'KV-7.json'))?.text(),
      photo: photo && { type: photo.type, isWhole: photo.size === pixel.size },
      removed: await workFolder.readFileFromJobFolder(folderPath, 'Fotos', 'a.jpg'),
      existing: await workFolder.checkExistingFiles(folderPath, ['x', 'KV-7.json']),
    }
  })

const JOB = '2025/Müller #1/KV-7 50% – ZH 1'
const USED = {
  place: JOB,
  text: 'Grüezi',
  photo: { type: 'image/jpeg', isWhole: true },
  removed: null,
  existing: ['KV-7.json'],
}

const useWholeFolder = (page: Page) =>
  page.evaluate(async () => {
    const { workFolder } = window
    const renamed = await workFolder.renameVaultPath('2025/Müller #1', '2026/Garage 100%')
    const lines = ['1', '2']
    for (const line of lines) await workFolder.appendVaultRelative('_audit/log', line)
    const { entries, partialFailureCount } = await workFolder.listVaultDirectoryDelta('', {
      recursive: true,
    })
    return {
      renamed,
      log: new TextDecoder().decode((await workFolder.readVaultFile('_audit/log')) ?? undefined),
      partialFailureCount,
      files: entries
        .filter((entry) => entry.isFile && entry.size > 0)
        .map((entry) => entry.relativePath)
        // The application itself writes there meanwhile.
        .filter((path) => !/^(_index\/(?!heartbeat)|_audit\/activity|_devices|_probe)/.test(path))
        .sort(),
    }
  })

const FOLDER_AFTERWARDS = {
  renamed: { success: true },
  log: '1\n2\n',
  partialFailureCount: 0,
  files: [
    '2026/Garage 100%/KV-7 50% – ZH 1/Fotos/b.jpg',
    '2026/Garage 100%/KV-7 50% – ZH 1/KV-7.json',
    '_audit/log',
    '_index/heartbeat.json',
  ],
}

test('a phone keeps the work folder in its own storage', async ({ page, folder }) => {
  await becomePhone(page, folder)
  await startApplication(page)
  await page.evaluate(script)
  expect((await page.evaluate(() => window.workFolder.pickBaseDirectory())).success).toBe(true)
  expect(await useJobFolder(page)).toEqual(USED)
  const width = await page.evaluate(async (path) => {
    const image = new Image()
    image.src = window.workFolder.androidVaultFileUrl(path)
    await image.decode()
    return image.naturalWidth
  }, `${JOB}/Fotos/b.jpg`)
  expect(width).toBe(300)
  expect(await useWholeFolder(page)).toEqual(FOLDER_AFTERWARDS)
})

test('a phone works in the folder of a WebDAV server', async ({ page, folder }) => {
  test.skip(apacheMissing !== '', apacheMissing)
  const apache = await startApache()
  const { ZelvanoWebDav } = await becomePhone(page, folder)
  await ZelvanoWebDav.setServerConfig(apache.server)
  await startApplication(page)
  await page.evaluate(script)
  await page.evaluate(() => window.workFolder.setUseCloudSync(true))
  expect(await useJobFolder(page)).toEqual(USED)
  expect(await useWholeFolder(page)).toEqual(FOLDER_AFTERWARDS)
  await apache.stop()
})

test('a phone prints a document with its photos and mails it', async ({ page, folder }) => {
  allowOwnNetwork()
  const { port, mails, stop } = await startSmtpServer()
  await becomePhone(page, folder)
  await startApplication(page)
  await page.evaluate(script)
  const answers = await page.evaluate(
    async (smtp) => {
      const post = (path: string, body: object) =>
        window.workFolder.bridgeFetch(path, { method: 'POST', body })
      const photo = document.createElement('canvas').toDataURL('image/jpeg')
      const html = `<p>Rechnung</p><img src="${photo}" onerror="location = '/broken'">`
      const printed = await post('/api/generate-pdf', { html, filename: 'RE-1.pdf' })
      const bytes = new Uint8Array(await printed.arrayBuffer())
      const content = btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ''))
      const attachments = [{ filename: 'RE-1.pdf', content, contentType: 'application/pdf' }]
      const letter = { from: 'ich@example.com', to: 'kunde@example.com', subject: 'RE-1', body: '' }
      const sent = await post('/api/send-email', { ...letter, smtp, attachments })
      const refused = await post('/api/send-email', {
        ...letter,
        smtp: { ...smtp, pass: 'falsch' },
      })
      return {
        isPdf: content.startsWith(btoa('%PDF-1')),
        sent: await sent.json(),
        refused: await refused.json(),
      }
    },
    {
      host: '127.0.0.1',
      port,
      secure: false,
      tlsRejectUnauthorized: false,
      user: 'ich@example.com',
      pass: 'geheim',
    },
  )
  expect(answers).toMatchObject({
    isPdf: true,
    sent: { success: true },
    refused: { errorCode: 'EAUTH', error: expect.stringContaining('Passwort falsch') },
  })
  expect(mails.map(({ recipients }) => recipients)).toEqual([['kunde@example.com']])
  await Promise.all([stop(), closePdfBrowser()])
})

test('a plain browser keeps job files in the folder that the user grants', async ({ page }) => {
  await page.addInitScript(() => {
    const showDirectoryPicker = async () =>
      (await navigator.storage.getDirectory()).getDirectoryHandle('Werkstatt', { create: true })
    Object.assign(window, { showDirectoryPicker })
  })
  await startApplication(page)
  await page.evaluate(script)
  expect(await page.evaluate(() => window.workFolder.pickBaseDirectory())).toEqual({
    success: true,
    path: 'Werkstatt',
  })
  expect(await useJobFolder(page)).toEqual(USED)

  const editor = hailEditor(page)
  await editor.start()
  await editor.countDents('Dach', 'klein', 20)
  await editor.save()
  await expect(page.getByText('Dateien gespeichert in:')).toContainText('KOST-001')
  const report = await page.evaluate(
    async (path) => {
      const file = await window.workFolder.readFileFromJobFolder(
        path,
        '',
        'KOST-001 - Fahrzeug - OhneKennzeichen.pdf',
      )
      return (await file?.text())?.slice(0, 5)
    },
    {
      year: `${new Date().getFullYear()}`,
      firma: 'Kein Kunde',
      jobFolder: 'KOST-001 Fahrzeug - OhneKennzeichen',
    },
  )
  expect(report).toBe('%PDF-')
})
