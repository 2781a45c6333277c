/*
 * Checks where bridgeFetch sends a request and how the reply becomes a Response. A test calls
 * openPage first, which replaces the global window and fetch: with a host object the known paths
 * go to its handlers, and without one they reach the fake web server. That fake is one spy for the
 * whole file, so its calls must be cleared between tests.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { bridgeFetch } from './bridgeFetch'

const web = vi.fn(async (..._request: Parameters<typeof fetch>) => new Response('from the web'))

function openPage(zelvanoHost?: object) {
  vi.stubGlobal('window', { zelvanoHost })
  vi.stubGlobal('fetch', web)
}

afterEach(() => {
  vi.unstubAllGlobals()
  // Putting the globals back leaves the recorded calls in the spy, and the last test compares the
  // whole list.
  web.mockClear()
})

test('a desktop handler gets the record and answers as a web server would', async () => {
  const testSmtp = vi.fn(async (_request: object) => ({ status: 500, body: { error: 'no' } }))
  openPage({ testSmtp })
  const request = { smtp: { host: 'mail' } }
  const answer = await bridgeFetch('/api/test-smtp', { body: JSON.stringify(request) })
  expect(answer.status).toBe(500)
  expect(answer.headers.get('content-type')).toBe('application/json')
  expect(await answer.json()).toEqual({ error: 'no' })
  await bridgeFetch('/api/test-smtp', { body: request })
  await bridgeFetch('/api/test-smtp', { body: 'no json' })
  // JSON text and a plain record reach the handler as the same record; text that does not parse
  // becomes an empty one.
  expect(testSmtp.mock.calls).toEqual([[request], [request], [{}]])
  expect(web).not.toHaveBeenCalled()
})

test('bytes and headers of a desktop handler come through', async () => {
  const headers = { 'Content-Type': 'application/pdf' }
  openPage({ generatePdf: async () => ({ status: 200, headers, body: new Uint8Array([0, 255]) }) })
  const answer = await bridgeFetch('/api/generate-pdf')
  // Headers from the handler replace the JSON default. The byte 255 is not valid UTF-8, so a
  // detour through text would change it.
  expect(answer.headers.get('content-type')).toBe('application/pdf')
  expect(new Uint8Array(await answer.arrayBuffer())).toEqual(new Uint8Array([0, 255]))
})

test('a handler that this host lacks is told by name', async () => {
  openPage({})
  const answer = await bridgeFetch('/api/scan-document')
  expect(answer.status).toBe(501)
  expect(await answer.json()).toEqual({ error: "IPC handler 'scanDocument' not available" })
})

test('everything else goes to the web server', async () => {
  openPage()
  await bridgeFetch('/api/send-email-resend', { method: 'POST', body: '{"to":"a"}' })
  await bridgeFetch('/api/generate-pdf', { method: 'POST', body: { html: 'x' } })
  // Every object inherits toString, so a lookup that did not ask for own keys would take this path
  // for a route.
  await bridgeFetch('/toString')
  expect(web.mock.calls).toEqual([
    ['/api/send-email-resend', { method: 'POST', body: '{"to":"a"}' }],
    ['/api/generate-pdf', { method: 'POST', body: '{"html":"x"}' }],
    ['/toString', { body: undefined }],
  ])
})
