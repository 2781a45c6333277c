import type { MailReply } from '../../host/mail/callMailService'
import { emailDomain } from '../../host/mail/mailProviders'
import { testMailServer } from '../../host/mail/testMailServer'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { logsInAs, type MailAccount, possibleHosts } from './mailAccount'

const withCorrection = (account: MailAccount, { correctedPort, correctedSecure }: MailReply) =>
  correctedPort === undefined
    ? account
    : { ...account, smtpPort: String(correctedPort), smtpSecure: correctedSecure ?? true }

/** `account` as it works, or as far as it was found. */
export type Search = {
  account: MailAccount
  /** Why it doesn't work. */
  problem?: string
  /** The server's certificate is the reason. */
  isCertificate?: boolean
}

/** Logs in at the server, which it looks for when only the address is known. */
export async function findWorkingAccount(account: MailAccount, texts: TextTable): Promise<Search> {
  const hosts = possibleHosts(account)
  let failed: Search | undefined
  for (const smtpHost of hosts) {
    const tried = { ...account, smtpHost }
    const test = await testMailServer('smtp', tried, texts)
    if (test.isPassed) return { account: withCorrection(tried, test.reply) }
    failed = { account: tried, problem: test.message, isCertificate: test.errorCode === 'TLS_CERT' }
    // The right server, but the wrong password.
    if (test.errorCode === 'EAUTH') return failed
  }
  if (failed && hosts.length === 1) return failed
  const domain = emailDomain(account.smtpUser)
  return { account, problem: texts.smtpServerUnknown.replace('{domain}', domain) }
}

/** Says what the search changed; empty when it works as it was typed. */
export function describeServer(typed: MailAccount, works: MailAccount, t: TextTable) {
  if (logsInAs(typed, works)) return ''
  const { smtpHost: host = '', smtpPort: port = '465', smtpSecure = true } = works
  return fillPlaceholders(t.smtpServerFound, {
    host,
    port,
    mode: smtpSecure ? 'SSL/TLS' : 'STARTTLS',
  })
}
