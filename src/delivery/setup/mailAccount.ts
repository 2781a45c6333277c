import { smtpPasswordOf } from '../../host/mail/mailPasswords'
import {
  detectProviderFromEmail,
  detectProviderFromHost,
  emailDomain,
  type MailProvider,
} from '../../host/mail/mailProviders'
import type { AppSettings } from '../../records/types/settings'
import { canonicalJson } from '../../utils/json'

/** What the set-up of a mail server is about. */
export type MailAccount = Pick<
  AppSettings,
  | 'smtpHost'
  | 'smtpPort'
  | 'smtpUser'
  | 'smtpPass'
  | 'smtpFrom'
  | 'smtpSecure'
  | 'smtpTlsRejectUnauthorized'
  | 'imapHost'
  | 'imapPort'
  | 'imapSecure'
>

/** What is known already stays: on a second device only the password is missing. */
export const startAccount = (settings: AppSettings): MailAccount =>
  withUser(
    {
      smtpHost: settings.smtpHost,
      smtpPort: settings.smtpPort,
      smtpPass: smtpPasswordOf(settings),
      smtpFrom: settings.smtpFrom,
      smtpSecure: settings.smtpSecure,
      smtpTlsRejectUnauthorized: settings.smtpTlsRejectUnauthorized,
      imapHost: settings.imapHost,
      imapPort: settings.imapPort,
      imapSecure: settings.imapSecure,
    },
    settings.smtpUser || settings.email || '',
  )

export const providerOf = ({ smtpUser, smtpFrom, smtpHost }: MailAccount) =>
  detectProviderFromEmail(smtpUser) ??
  detectProviderFromEmail(smtpFrom) ??
  detectProviderFromHost(smtpHost)

export const withProvider = <Account extends MailAccount>(
  account: Account,
  { smtp, imap }: MailProvider,
): Account => ({
  ...account,
  smtpHost: smtp.host,
  smtpPort: String(smtp.port),
  smtpSecure: smtp.secure,
  imapHost: imap.host,
  imapPort: String(imap.port),
  imapSecure: imap.secure,
})

export const usesServerOf = (account: MailAccount, { smtp }: MailProvider) =>
  account.smtpHost?.trim().toLowerCase() === smtp.host && account.smtpPort === String(smtp.port)

/** The address names the server, unless the user named another one. */
export function withUser<Account extends MailAccount>(account: Account, smtpUser: string): Account {
  const before = detectProviderFromEmail(account.smtpUser)
  const isOwnChoice = account.smtpHost && account.smtpHost !== before?.smtp.host
  const provider = detectProviderFromEmail(smtpUser)
  const next = { ...account, smtpUser }
  if (isOwnChoice || provider === before) return next
  return provider ? withProvider(next, provider) : { ...next, smtpHost: '', imapHost: '' }
}

const SECURE_BY_PORT: { readonly [port: string]: boolean } = { 465: true, 587: false }

/** Each of the usual ports speaks in one way only. */
export const withPort = <Account extends MailAccount>(
  account: Account,
  smtpPort: string,
): Account => ({
  ...account,
  smtpPort,
  smtpSecure: SECURE_BY_PORT[smtpPort] ?? account.smtpSecure,
})

/** Where to look for the server, likeliest first. */
export function possibleHosts({ smtpHost, smtpUser }: MailAccount) {
  const host = smtpHost?.trim()
  const domain = emailDomain(smtpUser)
  if (host) return [host]
  return domain ? [`smtp.${domain}`, `mail.${domain}`] : []
}

export const isComplete = (account: MailAccount) =>
  Boolean(account.smtpUser?.trim() && account.smtpPass && possibleHosts(account).length > 0)

/** The sender's address doesn't count: a test says nothing about it. */
export const logsInAs = (account: MailAccount, other: MailAccount) =>
  canonicalJson({ ...account, smtpFrom: '' }) === canonicalJson({ ...other, smtpFrom: '' })
