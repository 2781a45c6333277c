import type { AppSettings } from '../../records/types/settings'
import { deriveImapHostFromSmtp, detectProviderFromHost } from './mailProviders'

/** The outgoing server, as all mail routes take it. */
export const smtpServerOf = (settings: AppSettings) => ({
  host: settings.smtpHost?.trim() ?? '',
  port: Number.parseInt(settings.smtpPort || '465', 10),
  user: settings.smtpUser ?? '',
  pass: settings.smtpPass ?? '',
  secure: settings.smtpSecure ?? true,
  tlsRejectUnauthorized: settings.smtpTlsRejectUnauthorized !== false,
})

export const imapHostOf = ({ imapHost, smtpHost }: AppSettings) =>
  imapHost?.trim() || deriveImapHostFromSmtp(smtpHost)

/** The mailbox with the copies. The mail service knows the usual port, user and password. */
export const imapServerOf = (settings: AppSettings) => ({
  host: imapHostOf(settings),
  ...(settings.imapPort && { port: Number.parseInt(settings.imapPort, 10) }),
  ...(settings.imapUser && { user: settings.imapUser }),
  ...(settings.imapPass && { pass: settings.imapPass }),
  secure: settings.imapSecure ?? true,
  ...(settings.imapSentFolder && { sentFolder: settings.imapSentFolder }),
  tlsRejectUnauthorized: settings.smtpTlsRejectUnauthorized !== false,
})

/** Gmail keeps every mail that it sends; a copy would be a second one. */
export const keepsSentMails = (settings: AppSettings) =>
  [settings.smtpHost, imapHostOf(settings)].some(
    (host) => detectProviderFromHost(host)?.id === 'gmail',
  )
