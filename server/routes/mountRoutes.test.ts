import { Hono } from 'hono'
import { expect, test } from 'vitest'
import { mountRoutes } from './mountRoutes'

const app = new Hono()
mountRoutes(app)

const question = (path: string, headers: { [name: string]: string }, body = '{}') =>
  new Request(`http://127.0.0.1:4711${path}`, {
    method: 'POST',
    headers: { Host: '127.0.0.1:4711', 'Content-Type': 'application/json', ...headers },
    body,
  })

test.each([
  ['another page', { Origin: 'https://example.com' }],
  ['another port', { Origin: 'http://127.0.0.1:3000' }],
  ['a foreign name for this machine', { Host: 'rebound.example.com:4711' }],
  ['a form', { 'Content-Type': 'text/plain' }],
])('%s cannot use the routes, nor fill the memory', async (_, headers) => {
  const request = question('/api/generate-pdf', headers)
  const reply = await app.request(request)
  expect(request.bodyUsed).toBe(false)
  expect([reply.status, await reply.json()]).toEqual([403, { error: 'Forbidden' }])
})

test.each([
  ['/api/generate-pdf', '{}', 400, { error: 'Missing html field' }],
  ['/api/generate-pdf', 'no json', 400, { error: 'Missing html field' }],
  ['/api/generate-pdf', '{"html":5}', 400, { error: 'Missing html field' }],
  [
    '/api/generate-zugferd-invoice',
    '{"html":[1],"xmlBase64":"YQ=="}',
    400,
    { error: 'Missing html field' },
  ],
  ['/api/generate-zugferd-invoice', '{"html":"x"}', 400, { error: 'Missing xmlBase64 field' }],
  [
    '/api/generate-zugferd-invoice',
    '{"html":"x","xmlBase64":"ä"}',
    400,
    { error: 'Invalid base64 in xmlBase64' },
  ],
  ['/api/scan-document', '{}', 400, { error: 'Missing apiKey or image' }],
  ['/api/send-email-resend', '{}', 503, { code: 'NO_RESEND_KEY' }],
  ['/api/send-email', '{}', 500, { error: expect.stringContaining('Kein Mailserver') }],
  ['/api/test-smtp', '{}', 500, { error: expect.stringContaining('Kein Mailserver') }],
  ['/api/test-imap', '{}', 500, { error: expect.stringContaining('Kein Mailserver') }],
  ['/api/test-smtp', `"${'x'.repeat(2_000_000)}"`, 413, { error: expect.any(String) }],
])('%s answers a faulty request as JSON', async (path, body, status, expected) => {
  const reply = await app.request(question(path, { Origin: 'http://127.0.0.1:4711' }, body))
  expect(reply.status).toBe(status)
  expect(await reply.json()).toMatchObject(expected)
})
