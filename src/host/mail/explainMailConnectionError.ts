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
const addressOf = ({ host, port }: MailContext) => `${host}:${port}`

const isLoginRefused = ({ code, authenticationFailed, responseCode }: MailError) =>
  code === 'EAUTH' || authenticationFailed === true || responseCode === 535

function loginRefused(context: MailContext) {
  const text = `${labelOf(context)}-Authentifizierung fehlgeschlagen. Benutzername oder Passwort falsch.`
  const provider = findMailProviderHint(context.host)
  return provider ? `${text}\n\nHinweis (${provider.label}): ${provider.authHint}` : text
}

const certificateRefused = (context: MailContext) =>
  `Das Zertifikat von ${addressOf(context)} konnte nicht geprüft werden. Bei einem eigenen Mailserver mit selbstsigniertem Zertifikat — oder wenn Sie den Server über seine IP-Adresse statt über seinen Namen ansprechen — aktivieren Sie «Zertifikatsprüfung deaktivieren» in den E-Mail-Einstellungen. Bei einem normalen Anbieter (Gmail, GMX, Ihr Hoster) deutet dieser Fehler auf ein Problem in der Verbindung hin — dann bitte NICHT deaktivieren.`

/** The address that was found is not told: in a strange network it can be that of a thief. */
const encryptionMissing = (context: MailContext) =>
  `${addressOf(context)} bietet keine Verschlüsselung an. Ihr Passwort wurde darum nicht gesendet. Steht der Mailserver in Ihrem eigenen Netz, tragen Sie statt seines Namens seine Adresse in Ziffern ein, z. B. 192.168.1.10. In einem fremden WLAN versuchen Sie es später in einem anderen Netz.`

/** A server that waits for TLS says nothing to a client that waits for its greeting. */
const isTlsModeWrong = ({ message = '' }: MailError, { port, secure }: MailContext) =>
  TLS_MODE_MISMATCH_PATTERN.test(message) ||
  (message === NO_GREETING && secure === false && [465, 993].includes(port))

function tlsModeWrong(context: MailContext) {
  const expected = [587, 143].includes(context.port)
    ? 'Port 587/143 erwartet STARTTLS (SSL/TLS aus).'
    : 'Port 465/993 erwartet SSL/TLS (eingeschaltet).'
  return `Verbindungsfehler bei ${addressOf(context)}. Falscher Port oder TLS-Einstellung? ${expected}`
}

const isConnectionRefused = ({ code, message = '' }: MailError) =>
  code === 'ECONNREFUSED' ||
  (code !== 'ETIMEDOUT' && /ECONNREFUSED|connection refused|failed to connect/i.test(message))

function connectionRefused(context: MailContext) {
  const text = `Verbindung zu ${addressOf(context)} verweigert.`
  const host = context.host.toLowerCase()
  if (context.kind === 'imap' && host.startsWith('smtp.')) {
    return `${text}\n\nHinweis: IMAP-Server beginnen üblicherweise mit "imap." statt "smtp." — vermutlich ist der Host falsch.`
  }
  if (context.kind === 'smtp' && host.startsWith('imap.')) {
    return `${text}\n\nHinweis: SMTP-Server beginnen üblicherweise mit "smtp." statt "imap.".`
  }
  return text
}

export function explainMailConnectionDrop(context: MailContext) {
  const text = `Die Verbindung zu ${addressOf(context)} wurde während der Übertragung abgebrochen. Die Einstellungen sind vermutlich richtig. Häufige Ursachen: Virenscanner mit E-Mail-Schutz, Firewall/Router, VPN oder ein kurzer Netzausfall.`
  if (context.kind === 'imap') return text
  return `${text} Bitte erneut versuchen — bei vielen Anhängen in kleineren Portionen.`
}

const isOutOfReach = ({ code, message = '' }: MailError) =>
  code === 'ETIMEDOUT' ||
  /timeout|timed out/i.test(message) ||
  message === NO_GREETING ||
  NETWORK_UNREACHABLE_PATTERN.test(message)

/** Tells the user what to change. The first cause that fits counts. */
export function explainMailConnectionError(error: MailError, context: MailContext) {
  if (isLoginRefused(error)) return loginRefused(context)
  if (error.rejected?.length) {
    return `Der Mailserver hat ${error.rejected.join(', ')} abgelehnt. Es wurde nichts versendet.`
  }
  if (isCertificateError(error)) return certificateRefused(context)
  if (NO_ENCRYPTION_PATTERN.test(error.message ?? '')) return encryptionMissing(context)
  if (isTlsModeWrong(error, context)) return tlsModeWrong(context)
  if (isConnectionRefused(error)) return connectionRefused(context)
  if (isConnectionDrop(error)) return explainMailConnectionDrop(context)
  if (isOutOfReach(error)) {
    return `Zeitüberschreitung bei Verbindung zu ${addressOf(context)}. Server erreichbar? Firewall? Vom Provider blockierter Port?`
  }
  return `${labelOf(context)}-Verbindung fehlgeschlagen: ${error.message || 'Unbekannter Fehler'}`
}
