import { isIP } from 'node:net'
import { isNearbyHost } from '../../src/utils/nearbyHost'
import { isOwnNetworkAllowed } from '../network/ownNetwork'
import { resolveHost } from '../network/publicAddress'

export interface MailServer {
  host?: string
  port?: number
  user?: string
  pass?: string
  secure?: boolean
  sentFolder?: string
  tlsRejectUnauthorized?: boolean
  /** Also in the own network, where a server without TLS is accepted otherwise. */
  onlyEncrypted?: boolean
}

export type MailKind = 'smtp' | 'imap'

/** Port and TLS mode that belong together; `secure` false means STARTTLS. */
export const USUAL_PORTS = {
  smtp: [
    { port: 587, secure: false },
    { port: 465, secure: true },
  ],
  imap: [
    { port: 993, secure: true },
    { port: 143, secure: false },
  ],
}

const MAIL_PORTS = { smtp: [25, 465, 587, 2525], imap: [143, 993] }

/** None for the transfer: a server may look through a large mail for minutes before it takes it. */
export const CONNECTION_LIMITS = { connectionTimeout: 15_000, greetingTimeout: 15_000 }

/** Where to connect. The page names the server, so only mail ports of public hosts are open to it. */
export async function locateMailServer(kind: MailKind, server: MailServer) {
  const host = String(server.host ?? '').trim()
  if (!host) throw new Error('Kein Mailserver angegeben')
  const secure = server.secure ?? true
  const port = server.port || USUAL_PORTS[kind].find((pair) => pair.secure === secure)?.port || 0
  const { address, isPublic } = await resolveHost(host)
  if (!isOwnNetworkAllowed() && !(isPublic && MAIL_PORTS[kind].includes(port))) {
    throw new Error(`${host}:${port} ist von diesem Server aus nicht erlaubt`)
  }
  return {
    host: address,
    port,
    secure,
    /** Passwords go only encrypted to whatever may stand in the open internet or with a stranger. */
    mustUpgrade: !secure && (isPublic || !isNearbyHost(host) || server.onlyEncrypted === true),
    servername: isIP(host) ? undefined : host,
    tls: { rejectUnauthorized: server.tlsRejectUnauthorized !== false },
  }
}
