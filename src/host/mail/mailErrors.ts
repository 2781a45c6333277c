/** What mail libraries and the phone's mail plugin tell about a failure. */
export type MailError = {
  code?: string
  message?: string
  responseCode?: number
  authenticationFailed?: boolean
  /** Addresses that the server did not take. */
  rejected?: string[]
  cause?: unknown
}

const CERTIFICATE_ERROR_CODES = [
  'TLS_CERT',
  'DEPTH_ZERO_SELF_SIGNED_CERT',
  'SELF_SIGNED_CERT_IN_CHAIN',
  'UNABLE_TO_VERIFY_LEAF_SIGNATURE',
  'UNABLE_TO_GET_ISSUER_CERT',
  'UNABLE_TO_GET_ISSUER_CERT_LOCALLY',
  'CERT_HAS_EXPIRED',
  'CERT_NOT_YET_VALID',
  'ERR_TLS_CERT_ALTNAME_INVALID',
]

/** In the words of the mail library, of the phone and of our own explanations. */
const CERTIFICATE_PATTERN =
  /certificate|zertifikat|self.signed|selbstsigniert|altname|trust anchor|cert (chain|path)|unable to verify/i

/** The port speaks TLS and we did not, or the other way round. */
export const TLS_MODE_MISMATCH_PATTERN =
  /wrong[_ ]version[_ ]number|packet[_ ]length[_ ]too[_ ]long|unknown[_ ]protocol|https? request|Error initiating TLS|Must issue a STARTTLS|\bwrong\b.*tag|unsupported or unrecognized ssl message/i

/** It would take the password in clear only. */
export const NO_ENCRYPTION_PATTERN =
  /Error upgrading connection with STARTTLS|not support (required )?STARTTLS/i

export const CONNECTION_DROP_PATTERN =
  /(read|write)\s+(ECONNRESET|ECONNABORTED|EPIPE|ETIMEDOUT)\b|disconnected before secure TLS connection was established|socket hang up|ended by the other party|BAD_RECORD_MAC|DECRYPTION_FAILED|RECORD_OVERFLOW|UNEXPECTED_MESSAGE|TLSV1_ALERT_INTERNAL_ERROR|UNEXPECTED_EOF|Connection reset|Broken pipe|Software caused connection abort/i

export const NETWORK_UNREACHABLE_PATTERN =
  /ENETUNREACH|EHOSTUNREACH|ENETDOWN|EADDRNOTAVAIL|ENOTCONN|ESHUTDOWN/

const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? String(error.code) : ''

export function isCertificateError(error: MailError) {
  const codes = [codeOf(error), codeOf(error.cause)]
  return (
    codes.some((code) => CERTIFICATE_ERROR_CODES.includes(code)) ||
    CERTIFICATE_PATTERN.test(error.message ?? '')
  )
}

/** Lost during the transfer. A connection that never came about is none. */
export function isConnectionDrop({ code, message = '' }: MailError) {
  if (code === 'CONN_RESET') return true
  const neverConnected = /^\s*connect\s/i.test(message) || NETWORK_UNREACHABLE_PATTERN.test(message)
  return !neverConnected && CONNECTION_DROP_PATTERN.test(message)
}

/** The look-behind keeps long texts without an address quick. */
const EMAIL_ADDRESS = /(?<![\p{L}\p{N}_.+-])[\p{L}\p{N}_.+-]+@[\p{L}\p{N}_.-]+\.[\p{L}\p{N}_]{2,}/gu

/** Mail addresses belong to people: no log may hold them. */
export const maskEmailAddresses = (value: unknown) =>
  String(value ?? '').replace(EMAIL_ADDRESS, '…@…')
