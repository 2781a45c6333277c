import { timingSafeEqual } from 'node:crypto'
import type { Hono, MiddlewareHandler } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import type { RouteReply } from '../../src/host/hostReply'

type Answer = RouteReply | ReadableStream<Uint8Array>

/** Parts of the bridge with their operations, called with the arguments that the page gave. */
export interface Operations {
  // biome-ignore lint/suspicious/noExplicitAny: every operation has its own request record.
  [part: string]: { [operation: string]: (...args: any[]) => Promise<Answer> | Answer }
}

/** A mail with its attachments is the largest thing that the page hands over. */
const MAX_BODY = 150 * 1024 * 1024

function isSame(given: string, expected: string) {
  const [a, b] = [Buffer.from(given), Buffer.from(expected)]
  return a.length === b.length && timingSafeEqual(a, b)
}

/** The names come from outside: nothing that every object has counts. */
const own = <Value>(record: { [name: string]: Value } | undefined, name: string) =>
  record && Object.hasOwn(record, name) ? record[name] : undefined

function toResponse(answer: Answer) {
  if (answer instanceof ReadableStream) return new Response(answer)
  const { body, ...frame } = answer
  if (!(body instanceof Uint8Array)) return Response.json(answer)
  return new Response(body as Uint8Array<ArrayBuffer>, {
    headers: { 'Content-Type': 'application/octet-stream', 'X-Reply': JSON.stringify(frame) },
  })
}

/**
 * The way from the page to this process. Other pages, other programs and other users of this
 * machine can reach the port too: only who knows the secret is answered. Gives a function that waits
 * until everything that was asked for is done.
 */
export function mountBridge(app: Hono, origin: string, secret: string, operations: Operations) {
  const underWay = new Set<Promise<unknown>>()
  app.get('/host/start', (context) => context.html(''))
  const onlyOwnPage: MiddlewareHandler = async (context, next) => {
    const header = (name: string) => context.req.header(name) ?? ''
    const isOwnPage =
      header('host') === new URL(origin).host &&
      header('origin') === origin &&
      header('content-type') === 'application/json' &&
      isSame(header('authorization'), `Bearer ${secret}`)
    return isOwnPage ? next() : context.text('Forbidden', 403)
  }
  const limit = bodyLimit({ maxSize: MAX_BODY })
  app.post('/host/:part/:operation', onlyOwnPage, limit, async (context) => {
    const { part, operation } = context.req.param()
    const perform = own(own(operations, part), operation)
    if (!perform) return context.notFound()
    const args = await context.req.json()
    const answer = (async () => perform(...args))()
    underWay.add(answer)
    return toResponse(await answer.finally(() => underWay.delete(answer)))
  })
  return () => Promise.allSettled(underWay)
}
