import type { ApiRoute } from '../bridgeFetch'
import { logError } from '../hostLog'
import type { RouteReply } from '../hostReply'
import { answerScanRequest } from '../scan/answerScanRequest'
import type { ProviderRequest } from '../scan/buildScanRequest'
import { SCAN_FAILURE_TRANSPORT } from '../scan/scanFailure'
import { androidSendEmail, androidTestImap, androidTestSmtp } from './androidMailRoutes'
import { androidGeneratePdf, androidGenerateZugferd } from './androidPdfRoutes'
import { phoneHttp } from './phoneBridge'

export function findContentTypeHeader(headers: { [name: string]: string }) {
  const header = Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')
  return header?.[1] ?? null
}

/** A redirect would carry the photo and the key elsewhere. */
async function askProvider({ url, headers, body }: ProviderRequest) {
  const { status, data, ...answer } = await phoneHttp({
    method: 'POST',
    url,
    headers,
    data: body,
    connectTimeout: 15_000,
    readTimeout: 60_000,
    disableRedirects: true,
  })
  return { status, body: data, contentType: findContentTypeHeader(answer.headers ?? {}) }
}

async function androidScanDocument(request: object): Promise<RouteReply> {
  const reply = await answerScanRequest(request, askProvider)
  const failure = reply.body as { error?: unknown; kind?: string; details?: string }
  if (failure.error === SCAN_FAILURE_TRANSPORT) {
    const message = `scan-document transport failed (${failure.kind})`
    logError('[apiBridge:android]', message, failure.details)
  }
  return reply
}

const NO_HOSTED_MAIL = 'API route /api/send-email-resend not available on Android'

const ROUTES: { [Route in ApiRoute]: (request: object) => Promise<RouteReply> } = {
  '/api/generate-pdf': androidGeneratePdf,
  '/api/generate-zugferd-invoice': androidGenerateZugferd,
  '/api/send-email': androidSendEmail,
  '/api/send-email-resend': async () => ({ status: 503, body: { error: NO_HOSTED_MAIL } }),
  '/api/test-smtp': androidTestSmtp,
  '/api/test-imap': androidTestImap,
  '/api/scan-document': androidScanDocument,
}

/** The phone does itself what elsewhere the host does. Every failure is an answer. */
export const routeAndroidApiCall = (path: ApiRoute, request: object) => ROUTES[path](request)
