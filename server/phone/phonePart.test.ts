import { readFile } from 'node:fs/promises'
import { request } from 'node:https'
import { connect } from 'node:net'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import type {
  CompanionEvent,
  CompanionSession,
  PhotoOutcome,
} from '../../src/host/companion/companion'
import { pngHead } from '../../src/host/testing/imageHeads'
import { createHostEvents } from '../desktop/hostEvents'
import { temporaryFolder } from '../testing/temporaryFolder'
import { createPhonePart } from './phonePart'

const JPEG = Buffer.from([255, 216, 255, 1, 2, 3])

/** The host with a page that listens, and a phone that trusts its certificate. */
async function openHouse(maxPhotos: number) {
  const folder = await temporaryFolder()
  const events = createHostEvents()
  const part = createPhonePart(folder, events, [{ ip: '127.0.0.1', iface: 'wlan0' }])
  onTestFinished(part.leave)
  const seen: CompanionEvent[] = []
  const page = events.open().getReader()
  events.want('companion.onEvent')
  void (async () => {
    for (;;) {
      const { done, value } = await page.read()
      if (done) return
      const lines = Buffer.from(value).toString().split('\n').filter(Boolean)
      for (const line of lines) {
        const { payload, bytesId } = JSON.parse(line)
        seen.push(bytesId ? { ...payload, bytes: events.takeBytes(bytesId) } : payload)
      }
    }
  })()
  const { status, body } = await part.operations.start({ jobId: 'a', maxPhotos })
  expect(status).toBe(200)
  const session = body as CompanionSession
  const ca = await readFile(join(folder, 'companion-cert.pem'))

  const ask = (path: string, body?: Buffer) =>
    new Promise<{ status: number | undefined; text: string }>((resolve, reject) => {
      const method = body ? 'POST' : 'GET'
      const { port } = session
      const asked = request(
        { host: '127.0.0.1', port, path, method, ca, agent: false },
        (answer) => {
          let text = ''
          answer.on('data', (part) => {
            text += part
          })
          answer.on('end', () => resolve({ status: answer.statusCode, text }))
        },
      )
      asked.on('error', reject)
      asked.end(body)
    })
  const photos = () => seen.filter((event) => event.type === 'photo-received')
  /** Answers the photo with this number as the application would. */
  async function answer(index: number, outcome: PhotoOutcome) {
    const photo = await vi.waitUntil(() => photos()[index])
    await part.operations.answerPhoto(photo.photoId, outcome)
    return photo
  }
  const address = `/j/${session.token}`
  const send = (id: string, body = JPEG) => ask(`${address}/photo?name=T%C3%BCr.jpg&id=${id}`, body)
  return { part, events, page, session, seen, photos, ask, answer, address, send }
}

test('a photo counts for the phone once the job has it, also when it is sent again', async () => {
  const { ask, answer, address, send, photos, seen, session } = await openHouse(2)
  expect(session.urls).toEqual([`https://127.0.0.1:${session.port}${address}`])
  expect((await ask('/')).text).toContain('Das Handy kann den Computer erreichen.')

  const first = send('a')
  const again = send('a')
  const photo = await answer(0, 'taken')
  expect(photo).toMatchObject({ token: session.token, filename: 'Tür.jpg' })
  expect(Buffer.from(photo.bytes)).toEqual(JPEG)
  for (const sent of [first, again]) {
    expect(await sent).toEqual({ status: 200, text: '{"receivedCount":1}' })
  }
  expect(photos()).toHaveLength(1)

  const unreadable = send('b')
  // The one that is under way holds the last place.
  await vi.waitUntil(() => photos()[1])
  expect((await send('c')).status).toBe(409)
  await answer(1, 'unreadable')
  expect(await unreadable).toEqual({ status: 422, text: 'Das Bild ist nicht lesbar.' })

  const last = send('b')
  await answer(2, 'taken')
  expect((await last).status).toBe(200)
  await vi.waitUntil(() => seen.some((event) => 'reason' in event && event.reason === 'full'))
  expect((await ask(address)).text).toMatch(/\('[0-9a-f]{32}', 2, 2,/)
})

test('what is no photo, has no token or finds nobody is refused', async () => {
  const { ask, address, send, page, photos, session } = await openHouse(5)
  expect((await send('a', Buffer.from('<svg onload="alert(1)">'))).status).toBe(415)
  expect((await send('a', Buffer.from(pngHead(15_000, 15_000)))).status).toBe(413)
  const wrong = `/j/${'0'.repeat(session.token.length)}`
  expect((await ask(wrong)).status).toBe(404)
  expect((await ask(`${wrong}/photo`, JPEG)).status).toBe(404)
  expect((await ask(`${address}/photo`, Buffer.alloc(26 * 1024 * 1024))).status).toBe(413)
  await page.cancel()
  expect((await send('b')).status).toBe(503)
  expect(photos()).toEqual([])
})

test('a guest with many connections leaves the host the files that it needs', async () => {
  const { session, ask, address } = await openHouse(5)
  const sockets = Array.from({ length: 300 }, () => connect(session.port, '127.0.0.1'))
  const open = new Set(sockets)
  for (const socket of sockets) socket.on('error', () => {}).on('close', () => open.delete(socket))
  await vi.waitUntil(() => open.size <= 100)
  for (const socket of sockets) socket.destroy()
  await vi.waitUntil(async () => (await ask(address).catch(() => null))?.status === 200)
})

test('a photo on its way still arrives when the dialog is closed, and the end comes after it', async () => {
  const { part, answer, send, photos, seen, session, ask } = await openHouse(5)
  const last = send('a')
  await vi.waitUntil(() => photos()[0])
  await part.operations.stop('of an earlier dialog')
  expect((await ask('/')).status).toBe(200)
  await part.operations.stop(session.token)
  await expect(ask('/')).rejects.toThrow()
  expect(seen.some(({ type }) => type === 'session-ended')).toBe(false)
  await answer(0, 'taken')
  expect((await last).status).toBe(200)
  await vi.waitUntil(() => seen.some(({ type }) => type === 'session-ended'))
})

test('a phone learns that the page has gone with its photo', async () => {
  const { part, send, photos } = await openHouse(5)
  const sent = send('a')
  await vi.waitUntil(() => photos()[0])
  part.leave()
  expect((await sent).status).toBe(503)
})
