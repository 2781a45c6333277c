import type { RouteReply } from '../../src/host/hostReply'
import { explainMailConnectionError } from '../../src/host/mail/explainMailConnectionError'
import { NO_ADDRESS } from '../../src/host/mail/mailboxes'
import {
  isCertificateError,
  isConnectionDrop,
  type MailError,
} from '../../src/host/mail/mailErrors'
import { errorText } from '../../src/utils/errorText'
import type { MailKind, MailServer } from './mailServer'

/** Codes that the page knows, else the one of the mail library. */
function errorCodeOf(error: MailError) {
  if (isCertificateError(error)) return 'TLS_CERT'
  if (isConnectionDrop(error)) return 'CONN_RESET'
  return error.authenticationFailed ? 'EAUTH' : error.code
}

/** A mailbox says in its answer what is wrong, the library only that something is. */
const messageOf = (failure: unknown) =>
  (failure as { responseText?: string } | undefined)?.responseText || errorText(failure)

export function mailFailure(kind: MailKind, server: MailServer, failure: unknown) {
  const { code, cause, responseCode, authenticationFailed, rejected } = failure as MailError
  const message = messageOf(failure)
  const error = { code, cause, responseCode, authenticationFailed, rejected, message }
  const { host = '', port = 0, secure = true } = server
  const body = {
    error:
      code === NO_ADDRESS
        ? message
        : explainMailConnectionError(error, { kind, host, port, secure }),
    errorCode: errorCodeOf(error),
    details: message,
  }
  return { status: 500, body } satisfies RouteReply
}
