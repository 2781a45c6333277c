import type { RouteReply } from '../../src/host/hostReply'
import { composeMessage, type Letter } from '../mail/composeMessage'
import { mailFailure } from '../mail/mailFailure'
import { deliver } from '../mail/smtp'

function readServer(address: string) {
  try {
    const { protocol, hostname, port, username, password } = new URL(address)
    return {
      host: hostname,
      port: Number(port),
      secure: protocol === 'smtps:',
      user: decodeURIComponent(username),
      pass: decodeURIComponent(password),
    }
  } catch {
    // The failure itself quotes the address, with the password in it.
    throw new Error('ZELVANO_HOSTED_MAIL is not written as smtps://user:password@host:465')
  }
}

/** The account of whoever runs this server, for users without a mail server of their own. */
function hostedAccount() {
  const { ZELVANO_HOSTED_MAIL: address, ZELVANO_HOSTED_MAIL_FROM: from } = process.env
  return address && from ? { from, server: readServer(address) } : null
}

export async function sendHostedEmail(request: Omit<Letter, 'from'>): Promise<RouteReply> {
  const account = hostedAccount()
  if (!account) {
    return { status: 503, body: { error: 'Kein Maildienst eingerichtet', code: 'NO_RESEND_KEY' } }
  }
  const { from, server } = account
  try {
    const message = await composeMessage({ ...request, from })
    const refused = await deliver(message, server)
    return { status: 200, body: { success: true, messageId: message.messageId, refused } }
  } catch (error) {
    return mailFailure('smtp', server, error)
  }
}
