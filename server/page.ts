import { createHash } from 'node:crypto'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Hono } from 'hono'
import { FIT_SCRIPT } from '../src/documents/page/fitScript'
import { SHEETS_SCRIPT } from '../src/documents/page/sheetsScript'

/** Documents in a preview bring these along; no other script of theirs may run. */
const DOCUMENT_SCRIPTS = [SHEETS_SCRIPT, FIT_SCRIPT]
  .map((script) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`)
  .join(' ')

const POLICY = [
  "default-src 'self'",
  `script-src 'self' ${DOCUMENT_SCRIPTS}`,
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob: http: https: zelvano-photo:",
  "font-src 'self' data:",
  "connect-src 'self' data: blob:",
  "frame-src 'self' data: blob:",
  "worker-src 'self' blob:",
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'none'",
].join('; ')

/** Serves the built page. Only files below `assets` carry a hash of their content in the name. */
export function mountPage(app: Hono, folder: string) {
  app.use(async (context, next) => {
    await next()
    context.header('Content-Security-Policy', POLICY)
    context.header('X-Content-Type-Options', 'nosniff')
    context.header('Referrer-Policy', 'no-referrer')
    context.header('Cross-Origin-Opener-Policy', 'same-origin')
    context.header('Cross-Origin-Resource-Policy', 'same-origin')
    const isHashed = context.req.path.startsWith('/assets/') && context.res.ok
    context.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache')
  })
  app.get('*', serveStatic({ root: folder }))
}
