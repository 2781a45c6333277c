import { Hono } from 'hono'
import { expect, test } from 'vitest'
import { mountPage } from './page'
import { temporaryFolder } from './testing/temporaryFolder'

test('serves the page and nothing beside it', async () => {
  const folder = await temporaryFolder({
    'page/index.html': '<p>',
    'page/assets/a-1.js': '1',
    'page.json': '{}',
    secret: 'x',
  })
  const app = new Hono()
  mountPage(app, `${folder}/page`)
  const look = async (path: string) => {
    const { status, headers } = await app.request(path)
    return [status, headers.get('Content-Type'), headers.get('Cache-Control')]
  }
  expect(await look('/')).toEqual([200, 'text/html; charset=utf-8', 'no-cache'])
  const forever = 'public, max-age=31536000, immutable'
  expect(await look('/assets/a-1.js')).toEqual([200, 'text/javascript; charset=utf-8', forever])
  expect((await look('/assets/none.js'))[2]).toBe('no-cache')
  for (const path of ['/..%2fsecret', '/assets/..%2f..%2f..%2fsecret', '/..%5csecret', '/%00']) {
    expect((await look(path))[0], path).toBe(404)
  }
  const policy = (await app.request('/')).headers.get('Content-Security-Policy')
  expect(policy).toMatch(/script-src 'self'( 'sha256-[^' ]+'){2};/)
})
