import { isRecord } from '../engine/values'
import { parseJsonOrNull } from '../utils/json'
import { getHostBridge, isAndroid, isDesktopHost } from './detect'
import type { RouteReply } from './hostReply'

/** The services that every host offers, with the names of their handlers on the desktop. */
export const API_ROUTE_HANDLERS = {
  '/api/generate-pdf': 'generatePdf',
  '/api/generate-zugferd-invoice': 'generateZugferdInvoice',
  '/api/send-email': 'sendEmail',
  '/api/send-email-resend': 'sendHostedEmail',
  '/api/test-smtp': 'testSmtp',
  '/api/test-imap': 'testImap',
  '/api/scan-document': 'scanDocument',
} as const

export type ApiRoute = keyof typeof API_ROUTE_HANDLERS

/** As for a web request; the body is a record or its JSON text. */
export type BridgeRequest = Omit<RequestInit, 'body'> & { body?: string | object }

const isApiRoute = (path: string): path is ApiRoute => Object.hasOwn(API_ROUTE_HANDLERS, path)

/** An empty record when the body says nothing. */
export function parseBridgeRequestBody({ body }: BridgeRequest) {
  const record = typeof body === 'string' ? parseJsonOrNull(body) : body
  return isRecord(record) ? record : {}
}

export function safeJsonStringify(value: unknown) {
  try {
    return JSON.stringify(value) ?? '{}'
  } catch {
    return '{}'
  }
}

function toResponse({ status, headers, body }: RouteReply) {
  const isBytes = body instanceof Uint8Array
  const content = isBytes ? (body as Uint8Array<ArrayBuffer>) : safeJsonStringify(body)
  return new Response(content, {
    status,
    headers: headers ?? { 'Content-Type': 'application/json' },
  })
}

async function callDesktopHandler(path: ApiRoute, request: BridgeRequest): Promise<RouteReply> {
  const name = API_ROUTE_HANDLERS[path]
  const handle = getHostBridge()?.[name]
  if (typeof handle === 'function') return handle(parseBridgeRequestBody(request))
  return { status: 501, body: { error: `IPC handler '${name}' not available` } }
}

async function callAndroidRoute(path: ApiRoute, request: BridgeRequest) {
  const { routeAndroidApiCall } = await import('./android/androidRoutes')
  return routeAndroidApiCall(path, parseBridgeRequestBody(request))
}

/**
 * The one door to the services of the host (PDF, e-invoice, mail, scan): the same request and the
 * same answer on the desktop, on Android and in the browser.
 */
export async function bridgeFetch(path: string, request: BridgeRequest = {}): Promise<Response> {
  if (isApiRoute(path)) {
    if (isAndroid()) return toResponse(await callAndroidRoute(path, request))
    if (isDesktopHost()) return toResponse(await callDesktopHandler(path, request))
  }
  const { body } = request
  const text = typeof body === 'object' ? safeJsonStringify(body) : body
  return fetch(path, { ...request, body: text })
}
