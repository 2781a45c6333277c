import { host as german } from '../../locales/de/host'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  isCertificateError,
  isConnectionDrop,
  type MailError,
  NETWORK_UNREACHABLE_PATTERN,
  NO_ENCRYPTION_PATTERN,
  TLS_MODE_MISMATCH_PATTERN,
} from './mailErrors'
import { findMailProviderHint } from './mailProviders'

export type MailContext = { kind: 'smtp' | 'imap'; host: string; port: number; secure?: boolean }

const NO_GREETING = 'Greeting never received'

const labelOf = ({ kind }: MailContext) => (kind === 'imap' ? 'IMAP' : 'SMTP')
const addressOf = (server: MailContext) => `${server.host}:${server.port}`

const isLoginRefused = ({ code, authenticationFailed, responseCode }: MailError) =>
  code === 'EAUTH' || authenticationFailed === true || responseCode === 535

function loginRefused(context: MailContext) {
  const text = fillPlaceholders(german.hostMailLogin, { kind: labelOf(context) })
  const provider = findMailProviderHint(context.host)
  if (!provider) return text
  const { label, authHint: hint } = provider
  return `${text}\n\n${fillPlaceholders(german.hostMailHint, { provider: label, hint })}`
}

const tellAddress = (text: string, context: MailContext) =>
  fillPlaceholders(text, { address: addressOf(context) })

/** A server that waits for TLS says nothing to a client that waits for its greeting. */
const isTlsModeWrong = ({ message = '' }: MailError, { port, secure }: MailContext) =>
  TLS_MODE_MISMATCH_PATTERN.test(message) ||
  (message === NO_GREETING && secure === false && [465, 993].includes(port))

const tlsModeWrong = (context: MailContext) =>
  tellAddress(
    [587, 143].includes(context.port) ? german.hostMailTlsOff : german.hostMailTlsOn,
    context,
  )

const isConnectionRefused = ({ code, message = '' }: MailError) =>
  code === 'ECONNREFUSED' ||
  (code !== 'ETIMEDOUT' && /ECONNREFUSED|connection refused|failed to connect/i.test(message))

function connectionRefused(context: MailContext) {
  const text = tellAddress(german.hostMailRefused, context)
  const name = context.host.toLowerCase()
  if (context.kind === 'imap' && name.startsWith('smtp.')) {
    return `${text}\n\n${german.hostMailImapName}`
  }
  if (context.kind === 'smtp' && name.startsWith('imap.')) {
    return `${text}\n\n${german.hostMailSmtpName}`
  }
  return text
}

export const explainMailConnectionDrop = (context: MailContext) =>
  tellAddress(
    context.kind === 'imap' ? german.hostMailDropped : german.hostMailDroppedAgain,
    context,
  )

const isOutOfReach = ({ code, message = '' }: MailError) =>
  code === 'ETIMEDOUT' ||
  /timeout|timed out/i.test(message) ||
  message === NO_GREETING ||
  NETWORK_UNREACHABLE_PATTERN.test(message)

/** Tells the user what to change. The first cause that fits counts. */
export function explainMailConnectionError(error: MailError, context: MailContext) {
  if (isLoginRefused(error)) return loginRefused(context)
  if (error.rejected?.length) {
    return fillPlaceholders(german.hostMailRejected, { addresses: error.rejected.join(', ') })
  }
  if (isCertificateError(error)) return tellAddress(german.hostMailCertificate, context)
  if (NO_ENCRYPTION_PATTERN.test(error.message ?? ''))
    return tellAddress(german.hostMailUnencrypted, context)
  if (isTlsModeWrong(error, context)) return tlsModeWrong(context)
  if (isConnectionRefused(error)) return connectionRefused(context)
  if (isConnectionDrop(error)) return explainMailConnectionDrop(context)
  if (isOutOfReach(error)) return tellAddress(german.hostMailTimeout, context)
  const message = error.message || 'Unbekannter Fehler'
  return fillPlaceholders(german.hostMailFailed, { kind: labelOf(context), message })
}
