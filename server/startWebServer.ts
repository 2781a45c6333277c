import { serve } from '@hono/node-server'
import { Hono } from 'hono'
import { hasCode } from './hasCode'
import { onLeave } from './leaveSignals'
import { mountPage } from './page'
import { closePdfBrowser } from './pdf/renderPdf'
import { mountRoutes } from './routes/mountRoutes'

const HOST = '127.0.0.1'
const DEFAULT_PORT = 4711

function readPort(setting = process.env.ZELVANO_PORT) {
  const port = Number(setting || DEFAULT_PORT)
  return Number.isInteger(port) && port >= 0 && port <= 65_535 ? port : null
}

function fail(reason: string): never {
  console.error(`${reason} Choose another one in the setting ZELVANO_PORT.`)
  process.exit(1)
}

/**
 * The page for a browser on this machine. Its data belong to the address, so the port never
 * changes by itself: a taken one ends the start.
 */
export function startWebServer(pageFolder: string) {
  const port = readPort() ?? fail('A port is a whole number from 0 (any free one) to 65535.')
  const app = new Hono()
  mountRoutes(app)
  mountPage(app, pageFolder)
  const server = serve({ fetch: app.fetch, hostname: HOST, port }, (address) => {
    console.log(`http://${HOST}:${address.port}/`)
  })
  server.on('error', (error) => {
    const reason = hasCode(error, 'EADDRINUSE') ? 'is taken by another program' : error.message
    fail(`Port ${port}: ${reason}.`)
  })
  onLeave(() => void closePdfBrowser().finally(() => process.exit()))
}
