import type { Hono, MiddlewareHandler } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import type { RouteReply } from '../../src/host/hostReply'
import { generatePdf, generateZugferdInvoice } from './generatePdf'
import { scanDocument } from './scanDocument'
import { sendEmail } from './sendEmail'
import { sendHostedEmail } from './sendHostedEmail'
import { testImap } from './testImap'
import { testSmtp } from './testSmtp'

const MEGABYTE = 1024 * 1024

/** The names by which the desktop bridge offers the same functions. */
export const HANDLERS = {
  generatePdf,
  generateZugferdInvoice,
  sendEmail,
  sendHostedEmail,
  testSmtp,
  testImap,
  scanDocument,
}

// biome-ignore lint/suspicious/noExplicitAny: every route has its own request record.
type Route = [path: string, handle: (request: any) => Promise<RouteReply>, megabytes: number]

const ROUTES: Route[] = [
  ['/api/send-email-resend', sendHostedEmail, 100],
  ['/api/generate-pdf', generatePdf, 64],
  ['/api/generate-zugferd-invoice', generateZugferdInvoice, 64],
  ['/api/send-email', sendEmail, 100],
  ['/api/test-smtp', testSmtp, 1],
  ['/api/test-imap', testImap, 1],
  ['/api/scan-document', scanDocument, 32],
]

const LOCAL_NAMES = ['127.0.0.1', 'localhost', '[::1]', 'zelvano.localhost']

/**
 * The routes act on their own: they send mail and reach servers. A foreign page in the same browser
 * must not use them, neither directly nor under a name that it lets point to this machine.
 */
function isOwnPage(header: (name: string) => string | undefined) {
  const host = header('host') ?? ''
  const origin = header('origin')
  const isLocal = LOCAL_NAMES.includes(host.replace(/:\d+$/, ''))
  const isSameOrigin = !origin || origin === `http://${host}`
  const isJson = header('content-type')?.startsWith('application/json')
  return isLocal && isSameOrigin && isJson
}

const refuse = (status: number, error: string) => Response.json({ error }, { status })

function toResponse({ status, headers, body }: RouteReply) {
  if (!(body instanceof Uint8Array)) return Response.json(body, { status, headers })
  return new Response(body as Uint8Array<ArrayBuffer>, { status, headers })
}

/** Before a byte of the request is kept. */
const onlyOwnPage: MiddlewareHandler = async (context, next) => {
  if (!isOwnPage((name) => context.req.header(name))) return refuse(403, 'Forbidden')
  return next()
}

export function mountRoutes(app: Hono) {
  app.onError((error) => {
    console.error(error)
    return refuse(500, 'Unerwarteter Fehler')
  })
  for (const [path, handle, megabytes] of ROUTES) {
    const onError = () => refuse(413, 'Die Anfrage ist zu gross')
    const limit = bodyLimit({ maxSize: megabytes * MEGABYTE, onError })
    app.post(path, onlyOwnPage, limit, async (context) => {
      const request = await context.req.json().catch(() => null)
      return toResponse(await handle(request ?? {}))
    })
  }
}
