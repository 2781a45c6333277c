import { Window } from 'happy-dom'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { WebDavRequest, WebDavResponse } from './webDavPlugin'
import { buildWebDavVaultAdapter } from './webDavVaultFs'

const vault = buildWebDavVaultAdapter()

/** What the server answers: by method and path, by method alone, or with "not found". */
type Answers = { [request: string]: Partial<WebDavResponse> | Partial<WebDavResponse>[] }

let sent: WebDavRequest[]
let pauses: number[]

beforeEach(() => {
  sent = []
  pauses = []
  vi.stubGlobal('DOMParser', new Window().DOMParser)
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(globalThis, 'setTimeout').mockImplementation(((go: () => void, pause: number) => {
    pauses.push(pause)
    queueMicrotask(go)
  }) as unknown as typeof setTimeout)
})

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

function answerWith(answers: Answers, baseUrl = 'https://nas:5006/home/Gar%C3%A4ge') {
  async function request(given: WebDavRequest): Promise<WebDavResponse> {
    sent.push(given)
    const found = answers[`${given.method} ${given.path}`] ?? answers[given.method]
    const answer = Array.isArray(found) ? found.shift() : found
    return { success: true, status: 404, ...answer }
  }
  const getStatus = async () => ({ success: true, configured: true, baseUrl })
  const Plugins = { ZelvanoWebDav: { request, getStatus } }
  const phone = { isNativePlatform: () => true, getPlatform: () => 'android', Plugins }
  vi.stubGlobal('window', { Capacitor: phone })
}

const resource = (href: string, properties = '') =>
  `<d:response><d:href>${href}</d:href><d:propstat><d:prop>${properties}</d:prop>
  <d:status>HTTP/1.1 200 OK</d:status></d:propstat></d:response>`
const multistatus = (...resources: string[]) => ({
  status: 207,
  body: `<?xml version="1.0"?><d:multistatus xmlns:d="DAV:">${resources.join('')}</d:multistatus>`,
})
const COLLECTION = '<d:resourcetype><d:collection/></d:resourcetype>'
const PIN = { success: false, code: 'EPIN' }

const text = { content: 'x', encoding: 'text' } as const
const requests = () => sent.map(({ method, path }) => `${method} ${path}`)

test('paths are read from complete addresses as well, and encoded for a move', async () => {
  answerWith({
    'PROPFIND ': multistatus(
      resource('https://nas:5006/home/Gar%C3%A4ge/', COLLECTION),
      resource('https://nas:5006/home/Gar%C3%A4ge/50%25%20AG%20%231/', COLLECTION),
      resource(
        '/home/Gar%C3%A4ge/a%20b.json',
        '<d:getcontentlength>7</d:getcontentlength><d:getlastmodified>Thu, 01 Jan 1970 00:00:05 GMT</d:getlastmodified>',
      ),
      resource('/other/mount/100%/'),
    ),
    PROPFIND: multistatus(resource('/')),
    MOVE: { status: 201 },
  })
  const { body } = await vault.listVaultDir({})
  const folder = { isFile: false, isDir: true, mtimeMs: 0, size: 0 }
  const file = { isFile: true, isDir: false, mtimeMs: 5000, size: 7 }
  expect(body).toEqual({
    entries: [
      { relativePath: '50% AG #1', ...folder },
      { relativePath: 'a b.json', ...file },
      { relativePath: 'other/mount/100%', ...file, mtimeMs: 0, size: 0 },
    ],
    cursor: '5000',
    partialFailureCount: 0,
  })
  await vault.renameVaultPath({ oldPath: 'a', newPath: 'x: y/50% AG #1?.pdf' })
  expect(sent.at(-1)?.headers?.Destination).toBe(
    'https://nas:5006/home/Gar%C3%A4ge/x%3A%20y/50%25%20AG%20%231%3F.pdf',
  )
})

test.each<[string, Answers, number]>([
  ['a share that is gone', {}, 1],
  ['an answer that describes nothing', { PROPFIND: multistatus() }, 1],
  ['an answer that is no XML', { PROPFIND: { status: 207, body: '<html><p>Login</html>' } }, 1],
  ['a server that is down', { PROPFIND: { success: false, error: 'timeout' } }, 1],
  ['an empty folder', { PROPFIND: multistatus(resource('/home/Gar%C3%A4ge/', COLLECTION)) }, 0],
])('%s is listed with %o', async (_, answers, partialFailureCount) => {
  answerWith(answers)
  expect(await vault.listVaultDir({ recursive: true })).toMatchObject({
    status: 200,
    body: { entries: [], partialFailureCount },
  })
  const { status, body } = await vault.listVaultDir({})
  expect(status !== 200 || body.partialFailureCount === partialFailureCount).toBe(true)
})

test('a read waits while the server fetches the file', async () => {
  const etag = { ETag: 'W/"5"' }
  answerWith({
    GET: [{ status: 424 }, { status: 424 }, { status: 200, body: 'eA==', headers: etag }],
  })
  expect((await vault.readVaultFile({ relativePath: 'a' })).body).toEqual({
    base64: 'eA==',
    etag: '"5"',
  })
  answerWith({ GET: { status: 424 } })
  expect((await vault.readVaultFile({ relativePath: 'a' })).status).toBe(424)
  expect(pauses).toEqual([250, 500, 250, 500, 1000])
})

test('an answer without the file is no empty file', async () => {
  answerWith({ GET: { status: 204 } })
  expect((await vault.readVaultFile({ relativePath: 'a' })).status).toBe(500)
})

test('the tag of a written file is the one of that very write', async () => {
  answerWith({
    PUT: [{ status: 201, headers: { etag: 'W/"mine"' } }, { status: 204 }],
    HEAD: { status: 200, headers: { ETag: '"newest"' } },
  })
  const write = () => vault.writeVaultFile({ relativePath: 'a', ...text, ifMatch: 'W/"old"' })
  expect((await write()).body).toEqual({ success: true, etag: '"mine"' })
  expect(sent[0]?.headers?.['If-Match']).toBe('"old"')
  expect(requests()).toEqual(['PUT a'])
  expect((await write()).body).toEqual({ success: true, etag: '"newest"' })
})

test('folders are made one by one, also when somebody else is faster', async () => {
  answerWith({
    'PROPFIND x/': multistatus(resource('/x')),
    'PROPFIND x/y/': [{ status: 404 }, multistatus(resource('/x/y'))],
    MKCOL: [{ status: 301 }, { status: 201 }],
    PUT: { status: 409 },
  })
  expect(await vault.writeVaultFile({ relativePath: 'x/y/z/a', ...text })).toMatchObject({
    status: 409,
    body: { code: 'PARENT_MISSING' },
  })
  expect(requests()).toEqual([
    'PROPFIND x/y/z/',
    'PROPFIND x/',
    'PROPFIND x/y/',
    'MKCOL x/y',
    'PROPFIND x/y/',
    'PROPFIND x/y/z/',
    'MKCOL x/y/z',
    'PUT x/y/z/a',
  ])

  answerWith({ MKCOL: { status: 405 } })
  const refused = await vault.writeVaultFile({ relativePath: 'x/a', ...text })
  expect(refused).toMatchObject({ status: 500, body: { error: 'MKCOL x unerwarteter Status 405' } })
})

test('a line that other devices keep overtaking is given back', async () => {
  let version = 0
  const headers = () => ({ etag: `"${version++}"` })
  answerWith({
    GET: Array.from({ length: 5 }, () => ({ status: 200, body: '', headers: headers() })),
    PUT: { status: 412 },
    HEAD: { status: 200, headers: { etag: '"theirs"' } },
  })
  expect(await vault.appendVaultFile({ relativePath: 'log', line: 'x' })).toMatchObject({
    status: 409,
    body: { code: 'CONCURRENT_WRITE', attempts: 5, lastConflict: { currentEtag: '"theirs"' } },
  })
  expect(pauses).toEqual([100, 250, 500, 1000])
})

test.each<[Partial<WebDavResponse>, number, string]>([
  [{ status: 413 }, 413, 'append: pre-read failed (413)'],
  [{ status: 200, body: '' }, 500, 'append: read returned 200 without etag'],
  [{ status: 401 }, 401, 'append: pre-read failed (401)'],
])('a log that answers %o gets no line', async (answer, status, error) => {
  answerWith({ GET: answer })
  expect(await vault.appendVaultFile({ relativePath: 'log', line: 'x' })).toMatchObject({
    status,
    body: { error },
  })
  expect(requests()).toEqual(['GET log'])
})

test('what was removed only in part is not reported as removed', async () => {
  const locked =
    '<d:response><d:href>/x/a</d:href><d:status>HTTP/1.1 423 Locked</d:status></d:response>'
  answerWith({ DELETE: [multistatus(locked), { status: 403 }, { status: 404 }] })
  const remove = () => vault.removeVaultPath({ relativePath: 'x' })
  const partial = await remove()
  expect(partial.body.success).toBeUndefined()
  expect(partial).toMatchObject({
    status: 207,
    body: { failures: [{ href: '/x/a', statuses: { response: 423 } }] },
  })
  expect((await remove()).status).toBe(403)
  expect((await remove()).body).toEqual({ success: true })
})

test('a foreign certificate ends every operation at once', async () => {
  const folderPath = { year: '2025', firma: 'A' }
  const twoNames = ['a', 'b']
  const operations = [
    () => vault.readVaultFile({ relativePath: 'a' }),
    () => vault.writeVaultFile({ relativePath: 'x/a', ...text }),
    () => vault.appendVaultFile({ relativePath: 'a', line: '' }),
    () => vault.listVaultDir({}),
    () => vault.listVaultDir({ recursive: true }),
    () => vault.renameVaultPath({ oldPath: 'a', newPath: 'b' }),
    () => vault.removeVaultPath({ relativePath: 'a' }),
    () =>
      vault.saveFiles({ folderPath, files: twoNames.map((filename) => ({ filename, ...text })) }),
    () => vault.readFile({ folderPath, filename: 'a' }),
    () => vault.checkExisting({ folderPath, filenames: ['a'] }),
    () => vault.cleanupSubfolder({ folderPath, subfolder: 'Fotos', keepFilenames: [] }),
  ]
  for (const operation of operations) {
    answerWith({ PROPFIND: PIN, GET: PIN, PUT: PIN, DELETE: PIN })
    sent = []
    expect(await operation()).toMatchObject({ status: 495, body: { code: 'EPIN' } })
    expect(sent).toHaveLength(1)
  }
})

test('the server is chosen elsewhere', async () => {
  answerWith({})
  expect((await vault.queryState()).body).toMatchObject({ state: 'granted' })
  for (const reply of [await vault.pickDirectory(), await vault.setStoredPath({ path: 'x' })]) {
    expect(reply).toMatchObject({ status: 400, body: { code: 'WEBDAV_USE_PICKER' } })
  }
  vi.stubGlobal('window', {})
  expect((await vault.queryState()).body).toEqual({ state: 'none', path: null })
  expect((await vault.getStoredPath()).body).toEqual({ path: null })
})
