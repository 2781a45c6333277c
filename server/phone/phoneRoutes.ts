import { timingSafeEqual } from 'node:crypto'
import { type Context, Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import {
  COMPANION_DEVICE_WORDS,
  companionCaptureTemplate,
  companionPingPage,
  fillDeviceWords,
} from '../../src/host/companion/companionPages'
import type { PhoneInbox } from './phoneInbox'

const MAX_PHOTO_BYTES = 25 * 1024 * 1024

/** The page of the application may be busy with other photos. */
const PATIENCE_MS = 60_000

const words = COMPANION_DEVICE_WORDS.Computer
const CAPTURE_PAGE = fillDeviceWords(companionCaptureTemplate, words)
const PING_PAGE = fillDeviceWords(companionPingPage, words)

function isSame(given: string, expected: string) {
  const [a, b] = [Buffer.from(given), Buffer.from(expected)]
  return a.length === b.length && timingSafeEqual(a, b)
}

const tooLate = () =>
  new Promise<{ status: 503; text: string }>((answer) => {
    const text = 'Der Computer antwortet nicht.'
    setTimeout(answer, PATIENCE_MS, { status: 503, text }).unref()
  })

type Session = { token: string; maxPhotos: number; inbox: PhoneInbox; isOpen: () => boolean }

/** All that phones can ask for. A wrong token and an ended session look alike. */
export function phoneRoutes({ token, maxPhotos, inbox, isOpen }: Session) {
  const app = new Hono()
  app.use(async (context, next) => {
    context.header('Cache-Control', 'no-store')
    context.header('Referrer-Policy', 'no-referrer')
    await next()
  })
  const isMeant = (context: Context) => isOpen() && isSame(context.req.param('token') ?? '', token)
  app.get('/', (context) => context.html(PING_PAGE))
  app.get('/j/:token', (context) => {
    if (!isMeant(context)) return context.notFound()
    const page = CAPTURE_PAGE.replaceAll('{{TOKEN}}', token)
      .replaceAll('{{MAX}}', `${maxPhotos}`)
      .replaceAll('{{COUNT}}', `${inbox.count()}`)
    return context.html(page)
  })
  app.post(
    '/j/:token/photo',
    (context, next) => (isMeant(context) ? next() : Promise.resolve(context.notFound())),
    bodyLimit({
      maxSize: MAX_PHOTO_BYTES,
      onError: (context) => context.text('Das Foto ist zu gross.', 413),
    }),
    async (context) => {
      const { name, id = '' } = context.req.query()
      const filename = name?.slice(0, 200) || 'foto.jpg'
      const contentType = context.req.header('content-type') ?? 'image/jpeg'
      const answer = inbox.receive(id, filename, contentType, () => context.req.arrayBuffer())
      const { status, text } = await Promise.race([answer, tooLate()])
      return status === 200
        ? context.json({ receivedCount: inbox.count() })
        : context.text(text, status)
    },
  )
  return app
}
