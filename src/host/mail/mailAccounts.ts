import type { AppSettings } from '../../records/types/settings'
import { imapHostOf, imapPasswordOf, smtpPasswordOf } from './mailPasswords'
import { detectProviderFromHost } from './mailProviders'

/** The outgoing server, as all mail routes take it. */
export const smtpServerOf = (settings: AppSettings) => ({
  host: settings.smtpHost?.trim() ?? '',
  port: Number.parseInt(settings.smtpPort || '465', 10),
  user: settings.smtpUser ?? '',
  pass: smtpPasswordOf(settings),
  secure: settings.smtpSecure ?? true,
  tlsRejectUnauthorized: settings.smtpTlsRejectUnauthorized !== false,
})

/** The mailbox with the copies. The mail service knows the usual port, user and password. */
export function imapServerOf(settings: AppSettings) {
  const pass = imapPasswordOf(settings)
  return {
    host: imapHostOf(settings),
    ...(settings.imapPort && { port: Number.parseInt(settings.imapPort, 10) }),
    ...(settings.imapUser && { user: settings.imapUser }),
    ...(pass && { pass }),
    secure: settings.imapSecure ?? true,
    ...(settings.imapSentFolder && { sentFolder: settings.imapSentFolder }),
    tlsRejectUnauthorized: settings.smtpTlsRejectUnauthorized !== false,
  }
}

/** Gmail keeps every mail that it sends; a copy would be a second one. */
export const keepsSentMails = (settings: AppSettings) =>
  [settings.smtpHost, imapHostOf(settings)].some(
    (host) => detectProviderFromHost(host)?.id === 'gmail',
  )
