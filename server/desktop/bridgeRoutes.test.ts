import { setTimeout } from 'node:timers/promises'
import { Hono } from 'hono'
import { expect, test, vi } from 'vitest'
import { mountBridge } from './bridgeRoutes'

const ORIGIN = 'http://zelvano.localhost'

const app = new Hono()
let finishMove: (() => void) | undefined
const allDone = mountBridge(app, ORIGIN, 'secret', {
  fs: {
    join: (...parts: string[]) => ({ status: 418, body: { joined: parts.join('+') } }),
    async move() {
      await new Promise<void>((resolve) => {
        finishMove = resolve
      })
      return { status: 200, body: {} }
    },
    bytes: () => ({ status: 200, headers: { a: 'b' }, body: new Uint8Array([1, 2]) }),
  },
})

const PAGE = {
  Host: 'zelvano.localhost',
  Origin: ORIGIN,
  Authorization: 'Bearer secret',
  'Content-Type': 'application/json',
}

const question = (path: string, headers = {}) =>
  new Request(`${ORIGIN}/host/${path}`, {
    method: 'POST',
    headers: { ...PAGE, ...headers },
    body: '["a","b"]',
  })
const call = async (path: string) => app.request(question(path))

test('the page gets every answer whole, whatever its status', async () => {
  const reply = await call('fs/join')
  expect([reply.status, await reply.json()]).toEqual([
    200,
    { status: 418, body: { joined: 'a+b' } },
  ])
  const file = await call('fs/bytes')
  expect(JSON.parse(file.headers.get('X-Reply') ?? '')).toEqual({
    status: 200,
    headers: { a: 'b' },
  })
  expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([1, 2])
})

test('the host can wait for what the page has asked for', async () => {
  void call('fs/move')
  await vi.waitUntil(() => finishMove)
  const done = allDone()
  expect(await Promise.race([done, setTimeout(20, 'waiting')])).toBe('waiting')
  finishMove?.()
  await done
})

test.each([
  ['no secret', { Authorization: '' }],
  ['a wrong secret', { Authorization: 'Bearer secreu' }],
  ['a secret of other letters', { Authorization: 'Bearer secré' }],
  ['another page', { Origin: 'http://127.0.0.1:4711' }],
  ['another name of this machine', { Host: 'localhost' }],
  ['a form', { 'Content-Type': 'text/plain' }],
])('refuses %s before it reads the request', async (_, headers) => {
  const request = question('fs/join', headers)
  expect((await app.request(request)).status).toBe(403)
  expect(request.bodyUsed).toBe(false)
})

test.each(['fs/none', 'none/join', 'fs/constructor', '__proto__/toString', 'constructor/assign'])(
  'knows no %s',
  async (path) => {
    expect((await call(path)).status).toBe(404)
  },
)
