import { timingSafeEqual } from 'node:crypto'
import { type Context, Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { COMPANION_MAX_PHOTO_BYTES } from '../../src/host/companion/sessionPlan'
import { phone } from '../../src/locales/de/phone'
import type { PhoneInbox } from './phoneInbox'

/** The page of the application may be busy with other photos. */
const PATIENCE_MS = 60_000

function isSame(given: string, expected: string) {
  const [a, b] = [Buffer.from(given), Buffer.from(expected)]
  return a.length === b.length && timingSafeEqual(a, b)
}

const tooLate = () =>
  new Promise<{ status: 503; text: string }>((answer) => {
    const text = phone.phoneNoAnswer
    setTimeout(answer, PATIENCE_MS, { status: 503, text }).unref()
  })

export type PhonePages = {
  /** With places for the values of the session. */
  capture: string
  ping: string
}

type Session = {
  token: string
  maxPhotos: number
  inbox: PhoneInbox
  pages: PhonePages
  isOpen: () => boolean
}

/** All that phones can ask for. A wrong token and an ended session look alike. */
export function phoneRoutes({ token, maxPhotos, inbox, pages, isOpen }: Session) {
  const app = new Hono()
  app.notFound((context) => context.text(phone.phoneGone, 404))
  app.use(async (context, next) => {
    context.header('Cache-Control', 'no-store')
    context.header('Referrer-Policy', 'no-referrer')
    await next()
  })
  const isMeant = (context: Context) => isOpen() && isSame(context.req.param('token') ?? '', token)
  app.get('/', (context) => context.html(pages.ping))
  app.get('/j/:token', (context) => {
    if (!isMeant(context)) return context.notFound()
    const page = pages.capture
      .replaceAll('{{TOKEN}}', token)
      .replaceAll('{{MAX}}', `${maxPhotos}`)
      .replaceAll('{{COUNT}}', `${inbox.count()}`)
    return context.html(page)
  })
  app.post(
    '/j/:token/photo',
    (context, next) => (isMeant(context) ? next() : Promise.resolve(context.notFound())),
    bodyLimit({
      maxSize: COMPANION_MAX_PHOTO_BYTES,
      onError: (context) => context.text(phone.phoneTooLarge, 413),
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
