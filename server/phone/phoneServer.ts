import { createServer, type Server } from 'node:https'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import type { Hono } from 'hono'
import type { CompanionEvent } from '../../src/host/companion/companion'
import { COMPANION_PREFERRED_PORT } from '../../src/host/companion/sessionPlan'
import { hasCode } from '../hasCode'

/** More than all phones of a workshop need. Without a limit one guest takes all files of the host. */
const MOST_CONNECTIONS = 100

/** How long a photo that is on its way may hold up the end. */
const LAST_PHOTOS_MS = 30_000

type Stage = Omit<Extract<CompanionEvent, { type: 'stage' }>, 'type' | 'token'>

const listen = (server: Server, port: number) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '0.0.0.0', () => {
      server.off('error', reject)
      resolve()
    })
  })

/** Open to the whole network, so it knows nothing but the routes that it is given. */
export async function startPhoneServer(
  app: Hono,
  identity: { key: string; cert: string },
  onStage: (stage: Stage) => void,
) {
  const answer = getRequestListener(app.fetch)
  const server = createServer(identity, (asked, reply) => void answer(asked, reply))
  server.maxConnections = MOST_CONNECTIONS
  server.on('connection', () => onStage({ stage: 'tcp' }))
  server.on('secureConnection', () => onStage({ stage: 'tls' }))
  server.on('request', ({ socket }) =>
    onStage({ stage: 'http', localAddress: socket.localAddress ?? '' }),
  )
  server.on('tlsClientError', ({ message }) => onStage({ stage: 'tls-error', detail: message }))
  await listen(server, COMPANION_PREFERRED_PORT).catch((error) => {
    if (!hasCode(error, 'EADDRINUSE')) throw error
    return listen(server, 0)
  })
  function stop() {
    server.close()
    setTimeout(() => server.closeAllConnections(), LAST_PHOTOS_MS).unref()
  }
  return { port: (server.address() as AddressInfo).port, stop }
}
