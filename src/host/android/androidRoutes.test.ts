/*
 * Sends requests through `bridgeFetch` as the app would and checks what the Android routes ask of
 * the native plugins and how they answer. A temporary folder serves as the phone's storage, and
 * each test plugs in the one plugin it needs. Covered are PDF printing, e-invoices, mail, the
 * document scan and the staging of previews, including that staged files are removed.
 */
import { existsSync } from 'node:fs'
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { PDFDocument } from '@cantoo/pdf-lib'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { bridgeFetch } from '../bridgeFetch'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import { cleanupPreviewStaging, stagePreviewHtml } from './stagedPages'

const PHOTO = (type: string, data: string) => `data:image/${type};base64,${btoa(data)}`

let root: string

/** The phone with one more native plugin, and what it was asked for. */
function plugIn(name: string, operations: { [operation: string]: (request: never) => unknown }) {
  // Builds the whole `window` anew, so a second call replaces the plugin of the first instead of
  // adding to it.
  const phone = createPhoneStandIn(root)
  vi.stubGlobal('window', {
    Capacitor: { ...phone, Plugins: { ...phone.Plugins, [name]: operations } },
  })
}

/** Prints a page into the cache and keeps what lay beside it. */
function plugInPrinter(pdf: string | Uint8Array = '%PDF-1') {
  const printed: { html: string; files: { [name: string]: string } }[] = []
  type Page = { html?: string; htmlPath?: string; filename: string }
  async function generate({ html, htmlPath, filename }: Page) {
    const files: { [name: string]: string } = {}
    // The folder is read during printing because its content is removed once the print is over.
    if (htmlPath) {
      const folder = dirname(fileURLToPath(htmlPath))
      for (const name of await readdir(folder))
        files[name] = await readFile(join(folder, name), 'utf8')
    }
    // Covers both ways a page can come: as text in the request or as `page.html` in the staged
    // folder.
    printed.push({ html: html ?? files['page.html'] ?? '', files })
    await writeFile(join(root, 'out.pdf'), pdf)
    // The path is given as seen from the phone's root, while the file itself was written below the
    // temporary folder.
    return { path: '/out.pdf', filename, sizeBytes: pdf.length }
  }
  plugIn('ZelvanoPdf', { generate })
  return printed
}

async function post(path: string, body: object | string) {
  const answer = await bridgeFetch(path, { method: 'POST', body })
  // A PDF answer must stay unread here, since a body can be consumed only once and the test reads
  // it itself.
  const isJson = answer.headers.get('content-type') === 'application/json'
  return { status: answer.status, answer, json: isJson ? await answer.json() : null }
}

beforeEach(async () => {
  root = await mkdtemp(join(tmpdir(), 'phone-'))
  for (const method of ['log', 'warn', 'error'] as const)
    vi.spyOn(console, method).mockReturnValue()
})

afterEach(async () => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  await rm(root, { recursive: true })
})

test('photos reach the PDF printer as files beside the page', async () => {
  const printed = plugInPrinter()
  // The first two lines hold images that are to become files, with traps: a `>` inside an
  // attribute, capital letters and a line break in the tag. The third holds images that are to
  // stay as they are.
  const html = [
    `<p>ü</p><IMG alt="a > b" src="${PHOTO('png', 'one')}" width="3">`,
    `<img src="${PHOTO('JPEG', 'two')}"><img\n src="${PHOTO('webp', 'three')}"/>`,
    `<img src='${PHOTO('png', 'four')}'><img src="${PHOTO('gif', 'five')}"><img src="https://a.ch/b.png">`,
  ]
  const { answer } = await post('/api/generate-pdf', {
    html: html.join(''),
    filename: 'Über 1.pdf',
  })
  expect(await answer.text()).toBe('%PDF-1')
  // The length is that of `%PDF-1`, 6 bytes, and the name is percent-encoded for the header.
  expect(Object.fromEntries(answer.headers)).toEqual({
    'content-type': 'application/pdf',
    'content-length': '6',
    'content-disposition': 'attachment; filename="%C3%9Cber%201.pdf"',
  })
  // Files are numbered from 000 in the order of the page, and `JPEG` becomes `.jpg`. The
  // single-quoted source, the GIF and the web address come through unchanged in `html[2]`.
  expect(printed[0]?.files).toEqual({
    'page.html': [
      '<p>ü</p><IMG alt="a > b" src="photo-000.png" width="3">',
      '<img src="photo-001.jpg"><img\n src="photo-002.webp"/>',
      html[2],
    ].join(''),
    'photo-000.png': 'one',
    'photo-001.jpg': 'two',
    'photo-002.webp': 'three',
  })
  expect(await readdir(join(root, 'CACHE/pdf-render'))).toEqual([])
})

test('a request without a page, and a printer that fails, are answers', async () => {
  plugIn('ZelvanoPdf', { generate: () => Promise.reject(new Error('no paper')) })
  // A body that is not JSON is answered like one without a page, with 400 instead of an exception.
  const empty = await post('/api/generate-pdf', 'no json')
  expect(empty).toMatchObject({ status: 400, json: { error: 'Missing html field' } })
  const failed = await post('/api/generate-pdf', { html: 'x' })
  expect(failed).toMatchObject({
    status: 500,
    json: { error: 'PDF generation failed', message: 'no paper' },
  })
  // The staged folder is removed after a failed print as well.
  expect(await readdir(join(root, 'CACHE/pdf-render'))).toEqual([])
})

test('an e-invoice carries its XML', async () => {
  // Prints just the text `%PDF-1`, which cannot be loaded as a document, so the embedding fails
  // and the route answers 500.
  plugInPrinter()
  // The ending `.HTML` is dropped from the name, which leaves `R-1.pdf`.
  const request = { html: 'x', xmlBase64: btoa('<xml/>'), filename: 'R-1.pdf.HTML' }
  expect(await post('/api/generate-zugferd-invoice', request)).toMatchObject({
    status: 500,
    json: { error: 'ZUGFeRD generation failed' },
  })
  const page = await PDFDocument.create()
  page.addPage()
  // A real document with one page replaces the printer, and the same request now succeeds.
  plugInPrinter(await page.save())
  const { json } = await post('/api/generate-zugferd-invoice', request)
  expect(json).toMatchObject({ xml: request.xmlBase64, filename: 'R-1.pdf' })
  const [attachment] = (await PDFDocument.load(json.pdf)).getAttachments()
  expect(attachment).toMatchObject({ name: 'factur-x.xml' })
  expect(Buffer.from(attachment?.data ?? []).toString()).toBe('<xml/>')
  // `<` and `>` do not occur in base64, so the request itself is refused with 400 instead of 500.
  const broken = await post('/api/generate-zugferd-invoice', { ...request, xmlBase64: '<xml/>' })
  expect(broken).toMatchObject({ status: 400, json: { error: 'Invalid base64 in xmlBase64' } })
})

test('a refused mail is explained, with the words of the plugin beside it', async () => {
  const smtp = { host: 'smtp.gmail.com', port: '465', pass: 'secret' }
  // Taken one by one, in this order, by the four posts below; `undefined` stands for a plugin that
  // gives no answer.
  const outcomes = [
    { success: true, messageId: '<1>' },
    { success: false, code: 'EAUTH', error: '535 bad' },
    { success: false, code: 'EGENERIC', error: 'odd' },
    undefined,
  ]
  const sendEmail = vi.fn(async (_request: object) => outcomes.shift())
  plugIn('ZelvanoMail', { sendEmail })
  expect(await post('/api/send-email', { smtp })).toMatchObject({ json: { messageId: '<1>' } })
  expect(sendEmail).toHaveBeenCalledWith({ smtp })
  expect(await post('/api/send-email', { smtp })).toMatchObject({
    status: 500,
    json: { error: expect.stringMatching(/Gmail/), errorCode: 'EAUTH', details: '535 bad' },
  })
  const odd = await post('/api/send-email', { smtp })
  // The generic code yields the plugin's words inside a general sentence, and no `errorCode` that
  // callers could act on.
  expect(odd.json).toMatchObject({ error: 'SMTP-Verbindung fehlgeschlagen: odd' })
  expect(odd.json).not.toHaveProperty('errorCode')
  // Without an answer there is nothing to explain, so the fixed text of the route is used.
  const silent = await post('/api/send-email', { smtp })
  expect(silent).toMatchObject({ status: 500, json: { error: 'SMTP-Versand fehlgeschlagen.' } })
})

test('a photo goes to the provider with time limits and without redirects', async () => {
  const headers = { 'Content-Type': 'text/html; charset=utf-8' }
  // An HTML error page, as a gateway might send it, where JSON is expected.
  const request = vi.fn(async (_request: object) => ({ status: 503, headers, data: '<html>' }))
  plugIn('CapacitorHttp', { request })
  const { status, json } = await post('/api/scan-document', { apiKey: 'k', imageBase64: 'AA' })
  // The provider's status is passed on, while its body is replaced by a JSON error that names the
  // content type without the charset.
  expect(status).toBe(503)
  expect(json).toMatchObject({ error: 'non_json_provider_response', contentType: 'text/html' })
  expect(request.mock.calls[0]?.[0]).toMatchObject({
    method: 'POST',
    connectTimeout: 15_000,
    readTimeout: 60_000,
    disableRedirects: true,
  })
})

test('a preview shows its photos from files that are removed when it closes', async () => {
  // No native plugin is needed here; the call merely sets up the phone and its storage.
  plugIn('None', {})
  const { html, cleanupPath } = await stagePreviewHtml(`<img src="${PHOTO('png', 'one')}">`)
  const folder = join(root, 'CACHE', cleanupPath ?? '')
  // A web view cannot rely on a relative name here, so the photo is addressed by the converted
  // address of its full path.
  expect(html).toBe(`<img src="https://localhost/_file_${folder}/photo-000.png">`)
  expect(await readFile(join(folder, 'photo-000.png'), 'utf8')).toBe('one')
  await cleanupPreviewStaging(cleanupPath)
  expect(existsSync(folder)).toBe(false)
  // A page without embedded photos needs no folder, so it comes back unchanged and there is
  // nothing to clean up.
  expect(await stagePreviewHtml('<p>')).toEqual({ html: '<p>', cleanupPath: null })
})
