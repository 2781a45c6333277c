import { isRecord } from '../../engine/values'
import { host as german } from '../../locales/de/host'
import { parseJsonOrNull } from '../../utils/json'
import { bridgeFetch } from '../bridgeFetch'
import { isSuccess } from '../hostReply'

/** What became of the copy in the Sent folder; a deferred one is reported later. */
export type SentCopy = {
  success?: boolean
  deferred?: boolean
  sentFolder?: string
  error?: string
  errorCode?: string
}

/** All answers of the mail routes; a failure has `error`, for the user, and `details`. */
export type MailReply = {
  success?: boolean
  /** Who did not get a mail that the others got. */
  refused?: string[]
  imapAppend?: SentCopy
  /** Of a connection test that had to try other settings. */
  correctedPort?: number
  correctedSecure?: boolean
  sentFolder?: string
  error?: string
  errorCode?: string
  details?: string
}

type MailRoute = '/api/send-email' | '/api/send-email-resend' | '/api/test-smtp' | '/api/test-imap'

/** Without `reply` something else answered than the mail service. */
export async function callMailService(route: MailRoute, body: object) {
  const response = await bridgeFetch(route, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body,
  })
  const isJson = response.headers.get('content-type')?.includes('application/json')
  const answer = isJson ? parseJsonOrNull(await response.text()) : null
  const reply: MailReply | null = isRecord(answer) ? answer : null
  return { status: response.status, reply, isDone: isSuccess(response) && reply?.success === true }
}

export const NO_MAIL_SERVICE = german.hostMailService
