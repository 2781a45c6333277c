import { createTransport } from 'nodemailer'
import type { composeMessage } from './composeMessage'
import { CONNECTION_LIMITS, locateMailServer, type MailServer } from './mailServer'

async function openTransport(server: MailServer) {
  const { mustUpgrade, ...place } = await locateMailServer('smtp', server)
  return createTransport({
    ...CONNECTION_LIMITS,
    ...place,
    requireTLS: mustUpgrade,
    ...(server.user && { auth: { user: server.user, pass: server.pass ?? '' } }),
    disableFileAccess: true,
    disableUrlAccess: true,
  })
}

export async function checkSmtp(server: MailServer) {
  const transport = await openTransport(server)
  try {
    await transport.verify()
  } finally {
    transport.close()
  }
}

/** Answers the recipients that the server refused while it took the mail for the others. */
export async function deliver(
  { envelope, raw }: Awaited<ReturnType<typeof composeMessage>>,
  server: MailServer,
) {
  const transport = await openTransport(server)
  try {
    const { rejected } = await transport.sendMail({ envelope, raw })
    return rejected
  } finally {
    transport.close()
  }
}
