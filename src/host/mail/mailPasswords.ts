import type { AppSettings, MailLogin } from '../../records/types/settings'
import { isNearbyHost } from '../../utils/nearbyHost'
import { patchFields } from '../../utils/patchFields'
import { foldCase } from '../../utils/textMatching'
import { deriveImapHostFromSmtp } from './mailProviders'

/**
 * All devices share the mail server, but each keeps its own password. So whoever changes the server in
 * the shared settings must not get it from the others: it stays with the account that it was entered for.
 */

export const imapHostOf = ({ imapHost, smtpHost }: AppSettings) =>
  imapHost?.trim() || deriveImapHostFromSmtp(smtpHost)

const PASSWORDS = [
  {
    secret: 'smtpPass',
    owner: 'smtpPassOwner',
    loginOf: ({ smtpHost, smtpUser, smtpSecure }: AppSettings) => ({
      host: smtpHost,
      user: smtpUser,
      // In the own network mails go out without TLS where the server offers none.
      isPlain: smtpSecure === false && isNearbyHost(smtpHost ?? ''),
    }),
  },
  {
    secret: 'imapPass',
    owner: 'imapPassOwner',
    loginOf: (settings: AppSettings) => ({
      host: imapHostOf(settings),
      user: settings.imapUser || settings.smtpUser,
      // Each device has its own setting for this.
      isPlain: false,
    }),
  },
] as const

type Password = (typeof PASSWORDS)[number]

const readLogin = (settings: AppSettings, { loginOf }: Password): MailLogin => {
  const { host, user, isPlain } = loginOf(settings)
  return {
    host: foldCase(host),
    user: foldCase(user),
    isUnchecked: isPlain || settings.smtpTlsRejectUnauthorized === false,
  }
}

/** Anybody can answer in place of a server whose certificate is not checked. */
const mayHave = (owner: MailLogin, { host, user, isUnchecked }: MailLogin) =>
  owner.host === host && owner.user === user && (owner.isUnchecked || !isUnchecked)

function isWithheld(settings: AppSettings, password: Password) {
  const owner = settings[password.owner]
  return owner !== undefined && !mayHave(owner, readLogin(settings, password))
}

const passwordOf = (password: Password) => (settings: AppSettings) =>
  isWithheld(settings, password) ? '' : (settings[password.secret] ?? '')

const [SMTP, IMAP] = PASSWORDS

/** What the server of the present settings may be told. */
export const smtpPasswordOf = passwordOf(SMTP)
export const imapPasswordOf = passwordOf(IMAP)

/** The account that has the password, where another device has changed it since. */
export const formerMailLogin = (settings: AppSettings) =>
  settings.smtpPass && isWithheld(settings, SMTP) ? settings.smtpPassOwner : undefined

/** Lays on the settings what came from another device. */
export function takeOverMailServer(now: AppSettings, next: AppSettings): AppSettings {
  const changed = PASSWORDS.filter(
    (password) =>
      !now[password.owner] && !mayHave(readLogin(now, password), readLogin(next, password)),
  )
  const owners = changed.map((password) => [password.owner, readLogin(now, password)])
  return { ...next, ...Object.fromEntries(owners) }
}

/**
 * Lays on the settings what was entered on this device. Whoever changes the server here means it: the
 * password goes along, unless it was withheld before.
 */
export function enterSettings(now: AppSettings, entered: Partial<AppSettings>): AppSettings {
  const next = patchFields(now, entered)
  const released = PASSWORDS.filter(
    (password) =>
      isWithheld(next, password) && (password.secret in entered || !isWithheld(now, password)),
  )
  return patchFields(next, Object.fromEntries(released.map(({ owner }) => [owner, undefined])))
}
