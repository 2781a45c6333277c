import type { Maybe } from '../../engine/types'
import { ownEntry, trimmedText } from '../../engine/values'
import { host as german } from '../../locales/de/host'

/** `secure`: encrypted from the first byte, else by STARTTLS. */
export type MailEndpoint = { host: string; port: number; secure: boolean }

export type MailProvider = {
  id: string
  label: string
  /** Of its addresses; its servers have names below them too. */
  domains: readonly string[]
  smtp: MailEndpoint
  imap: MailEndpoint
  /** What to do before the set-up. */
  hint?: string
}

const withTls = (host: string, port: number): MailEndpoint => ({ host, port, secure: true })
const withStartTls = (host: string): MailEndpoint => ({ host, port: 587, secure: false })

const MICROSOFT_IMAP = withTls('outlook.office365.com', 993)

/** In the order in which they are searched. */
export const SMTP_PROVIDER_PRESETS: readonly MailProvider[] = [
  {
    id: 'web.de',
    label: 'WEB.DE',
    domains: ['web.de'],
    smtp: withStartTls('smtp.web.de'),
    imap: withTls('imap.web.de', 993),
    hint: german.hostHintWebde,
  },
  {
    id: 'gmx',
    label: 'GMX',
    domains: ['gmx.de', 'gmx.ch', 'gmx.at', 'gmx.net', 'gmx.com'],
    smtp: withStartTls('mail.gmx.net'),
    imap: withTls('imap.gmx.net', 993),
    hint: german.hostHintGmx,
  },
  {
    id: 'gmail',
    label: 'Gmail',
    domains: ['gmail.com', 'googlemail.com'],
    smtp: withTls('smtp.gmail.com', 465),
    imap: withTls('imap.gmail.com', 993),
    hint: german.hostHintGmail,
  },
  {
    id: 'outlook',
    label: 'Outlook / Hotmail',
    domains: [
      'outlook.com',
      'outlook.de',
      'hotmail.com',
      'hotmail.de',
      'live.com',
      'live.de',
      'msn.com',
    ],
    smtp: withStartTls('smtp-mail.outlook.com'),
    imap: MICROSOFT_IMAP,
    hint: german.hostHintMicrosoft,
  },
  {
    id: 'office365',
    label: 'Microsoft 365',
    domains: [],
    smtp: withStartTls('smtp.office365.com'),
    imap: MICROSOFT_IMAP,
  },
  {
    id: 'yahoo',
    label: 'Yahoo Mail',
    domains: ['yahoo.com', 'yahoo.de', 'ymail.com', 'rocketmail.com'],
    smtp: withTls('smtp.mail.yahoo.com', 465),
    imap: withTls('imap.mail.yahoo.com', 993),
    hint: german.hostHintYahoo,
  },
  {
    id: 'icloud',
    label: 'iCloud',
    domains: ['icloud.com', 'me.com', 'mac.com'],
    smtp: withStartTls('smtp.mail.me.com'),
    imap: withTls('imap.mail.me.com', 993),
    hint: german.hostHintIcloud,
  },
  {
    id: 't-online',
    label: 'T-Online',
    domains: ['t-online.de', 'magenta.de'],
    smtp: withTls('securesmtp.t-online.de', 465),
    imap: withTls('secureimap.t-online.de', 993),
  },
  {
    id: 'bluewin',
    label: 'Bluewin (Swisscom)',
    domains: ['bluewin.ch'],
    smtp: withTls('smtpauths.bluewin.ch', 465),
    imap: withTls('imaps.bluewin.ch', 993),
  },
  {
    id: 'hispeed',
    label: 'Sunrise / Hispeed',
    domains: ['hispeed.ch', 'sunrise.ch'],
    smtp: withStartTls('smtp.hispeed.ch'),
    imap: withTls('imap.hispeed.ch', 993),
  },
]

const findById = (id: string) => SMTP_PROVIDER_PRESETS.find((preset) => preset.id === id)

/** The empty text for what is no address. */
export const emailDomain = (address: Maybe<string>) =>
  trimmedText(address?.split('@')[1]).toLowerCase()

export function detectProviderFromEmail(address: Maybe<string>) {
  const domain = emailDomain(address)
  return SMTP_PROVIDER_PRESETS.find(({ domains }) => domains.includes(domain))
}

/** Whole parts of the name: "smtp.acme.com" is no server of "me.com", and must not get its mail. */
const isIn = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`)

export function detectProviderFromHost(name: Maybe<string>) {
  const host = trimmedText(name).toLowerCase()
  const found = SMTP_PROVIDER_PRESETS.find(
    ({ smtp, imap, domains }) =>
      host === smtp.host || host === imap.host || domains.some((domain) => isIn(host, domain)),
  )
  return found ?? (isIn(host, 'office365.com') ? findById('office365') : undefined)
}

/** Where the mailbox of an outgoing server usually is. */
export function deriveImapHostFromSmtp(name: Maybe<string>) {
  const host = trimmedText(name).toLowerCase()
  const provider = detectProviderFromHost(host)
  if (provider) return provider.imap.host
  return host
    .replace(/^securesmtp\./, 'secureimap.')
    .replace(/^(smtps?|smtpauths?|mail|send)\./, 'imap.')
}

type LoginHint = { label: string; authHint: string }

const MICROSOFT_LOGIN: LoginHint = {
  label: 'Outlook / Microsoft 365',
  authHint: german.hostLoginMicrosoft,
}

/** What a refused password may mean at these providers. */
const LOGIN_HINTS: { readonly [providerId: string]: LoginHint } = {
  'web.de': {
    label: 'WEB.DE',
    authHint: german.hostLoginWebde,
  },
  gmx: {
    label: 'GMX',
    authHint: german.hostLoginGmx,
  },
  gmail: {
    label: 'Gmail',
    authHint: german.hostLoginGmail,
  },
  outlook: MICROSOFT_LOGIN,
  office365: MICROSOFT_LOGIN,
  yahoo: {
    label: 'Yahoo',
    authHint: german.hostLoginYahoo,
  },
  icloud: {
    label: 'iCloud',
    authHint: german.hostLoginIcloud,
  },
}

export const findMailProviderHint = (host: string): LoginHint | undefined =>
  ownEntry(LOGIN_HINTS, detectProviderFromHost(host)?.id)
