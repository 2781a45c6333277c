/*
 * Answers the mail routes on Android by calling the native mail plugin and turning its result into
 * a status and a body. One factory builds the three handlers, which differ in the plugin call, the
 * server settings used for the explanation and the fallback text. A refusal by the plugin is
 * explained to the user, while a call that throws or answers nothing gets the general text.
 */
import { host as german } from '../../locales/de/host'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { logError } from '../hostLog'
import type { RouteReply } from '../hostReply'
import { explainMailConnectionError, type MailContext } from '../mail/explainMailConnectionError'
import { maskEmailAddresses } from '../mail/mailErrors'
import { phoneOperation } from './phoneBridge'

/** As the route of the same name answers, with its further fields. */
export type NativeMailResult = { success?: boolean; code?: string; error?: string }

const mailOperation = (operation: string) =>
  phoneOperation<object, NativeMailResult | undefined>(
    'ZelvanoMail',
    operation,
    ' — use bridgeFetch elsewhere',
  )

export const ZelvanoMail = {
  sendEmail: mailOperation('sendEmail'),
  testSmtp: mailOperation('testSmtp'),
  testImap: mailOperation('testImap'),
}

const GENERIC_CODE = 'EGENERIC'

/** The user gets an explanation; the plugin's own words stay in `details`. */
export function mapNativeMailResult(result: NativeMailResult, context: MailContext): RouteReply {
  if (result.success) return { status: 200, body: result }
  const code = result.code || GENERIC_CODE
  const details = result.error || 'Unbekannter Fehler'
  const error = explainMailConnectionError({ code, message: details }, context)
  const errorCode = code === GENERIC_CODE ? {} : { errorCode: code }
  // The order matters: `error` comes after the spread and replaces the plugin's own text, which
  // `details` keeps. `EAUTH` with `535 bad` gives an explanation, `details: '535 bad'` and
  // `errorCode: 'EAUTH'`; the generic code adds no `errorCode`.
  return { status: 500, body: { ...result, error, details, ...errorCode } }
}

type MailServer = { host?: string; port?: number | string; secure?: boolean }
type MailRequest = { smtp?: MailServer; imap?: MailServer }

function contextOf(kind: MailContext['kind'], request: MailRequest): MailContext {
  const { host = '', port, secure } = request[kind] ?? {}
  // Forms may send the port as text: `'465'` becomes 465, and a missing or unreadable one becomes
  // 0.
  return { kind, host, port: Number(port) || 0, secure }
}

/**
 * The outer call fixes what sets a route apart; the function it returns handles the requests and
 * answers failures of the plugin instead of rejecting.
 */
const mailRoute =
  (
    name: string,
    kind: MailContext['kind'],
    ask: (request: object) => Promise<NativeMailResult | undefined>,
    failed: string,
  ) =>
  async (request: MailRequest): Promise<RouteReply> => {
    try {
      const result = await ask(request)
      // Thrown so that silence takes the same way as a failed call.
      if (!result) throw new Error('The mail plugin gave no answer')
      return mapNativeMailResult(result, contextOf(kind, request))
    } catch (failure) {
      const details = errorText(failure)
      const message = `${name} plugin call failed:`
      // Server messages can quote mail addresses, so these are masked before logging.
      logError('[apiBridge:android]', message, maskEmailAddresses(details))
      return { status: 500, body: { error: failed, details } }
    }
  }

export const androidSendEmail = mailRoute(
  'send-email',
  'smtp',
  ZelvanoMail.sendEmail,
  german.hostMailSendFailed,
)

export const androidTestSmtp = mailRoute(
  'test-smtp',
  'smtp',
  ZelvanoMail.testSmtp,
  fillPlaceholders(german.hostMailTestFailed, { kind: 'SMTP' }),
)

export const androidTestImap = mailRoute(
  'test-imap',
  'imap',
  ZelvanoMail.testImap,
  fillPlaceholders(german.hostMailTestFailed, { kind: 'IMAP' }),
)
