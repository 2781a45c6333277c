import type { AppSettings } from '../../data/records/settings'
import {
  detectProviderFromEmail,
  emailDomain,
  type MailEndpoint,
} from '../../host/mail/mailProviders'
import { canonicalJson } from '../../utils/json'

/** What the set-up of the outgoing server asks for. */
export type MailAccount = Pick<
  AppSettings,
  | 'smtpHost'
  | 'smtpPort'
  | 'smtpUser'
  | 'smtpPass'
  | 'smtpFrom'
  | 'smtpSecure'
  | 'smtpTlsRejectUnauthorized'
>

/** What is known already stays: on a second device only the password is missing. */
export const startAccount = (settings: AppSettings): MailAccount =>
  withUser(
    {
      smtpHost: settings.smtpHost ?? '',
      smtpPort: settings.smtpPort || '465',
      smtpPass: settings.smtpPass ?? '',
      smtpFrom: settings.smtpFrom ?? '',
      smtpSecure: settings.smtpSecure ?? true,
      smtpTlsRejectUnauthorized: settings.smtpTlsRejectUnauthorized ?? true,
    },
    settings.smtpUser || settings.email || '',
  )

const endpointFields = ({ host, port, secure }: MailEndpoint) => ({
  smtpHost: host,
  smtpPort: String(port),
  smtpSecure: secure,
})

/** The address names the server, unless the user named another one. */
export function withUser(account: MailAccount, smtpUser: string): MailAccount {
  const before = detectProviderFromEmail(account.smtpUser)
  const isOwnChoice = account.smtpHost && account.smtpHost !== before?.smtp.host
  const provider = detectProviderFromEmail(smtpUser)
  if (isOwnChoice || provider === before) return { ...account, smtpUser }
  const server = provider ? endpointFields(provider.smtp) : { smtpHost: '' }
  return { ...account, ...server, smtpUser }
}

const SECURE_BY_PORT: { readonly [port: string]: boolean } = { 465: true, 587: false }

/** Each of the usual ports speaks in one way only. */
export const withPort = (account: MailAccount, smtpPort: string): MailAccount => ({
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
