import { execFile } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { json } from 'node:stream/consumers'
import { promisify } from 'node:util'

export const canReadPictures = existsSync('/usr/bin/tesseract')

type Question = {
  messages: { content: string | { image_url?: { url: string } }[] }[]
}

/** The letters in a picture, as a program without any knowledge of cars reads them. */
async function readLetters(image: Buffer) {
  const folder = await mkdtemp(join(tmpdir(), 'zelvano-scan-'))
  try {
    const file = join(folder, 'sent.jpg')
    await writeFile(file, image)
    // Its threads wait for each other, on a busy machine for minutes.
    const env = { ...process.env, OMP_THREAD_LIMIT: '1' }
    const { stdout } = await promisify(execFile)('tesseract', [file, '-', '--psm', '11'], { env })
    return stdout
  } finally {
    await rm(folder, { recursive: true })
  }
}

const after = (letters: string, label: RegExp) =>
  new RegExp(`${label.source}[\\s:]*([^\\n]+)`, 'i').exec(letters)?.[1]?.trim() ?? null

const imageOf = ({ messages }: Question) => {
  const parts = messages.flatMap(({ content }) => (typeof content === 'string' ? [] : content))
  const url = parts.find(({ image_url }) => image_url)?.image_url?.url ?? ''
  return Buffer.from(url.slice(url.indexOf(',') + 1), 'base64')
}

async function answer(request: IncomingMessage) {
  if (request.headers.authorization !== 'Bearer sk-right') {
    const error = { code: 'invalid_api_key', message: 'Incorrect API key provided' }
    return { status: 401, body: { error }, letters: '' }
  }
  const letters = await readLetters(imageOf((await json(request)) as Question))
  const car = {
    marke: after(letters, /Marke/),
    kennzeichen: after(letters, /Schild/),
    fahrgestellnummer: after(letters, /Fahrgestell/),
    vin: after(letters, /Fahrgestell/),
    versicherung: after(letters, /Versicherer/),
  }
  const message = { role: 'assistant', content: JSON.stringify(car) }
  const choices = [{ index: 0, finish_reason: 'stop', message }]
  return { status: 200, body: { model: 'gpt-4o', choices }, letters }
}

/**
 * Stands in for a provider whose service can't be reached from here: it reads the picture that it
 * gets, and keeps what it could read. The host's own requests are led to it.
 */
export async function startScanProvider() {
  const read: string[] = []
  async function reply(request: IncomingMessage, response: ServerResponse) {
    const { status, body, letters } = await answer(request)
    read.push(letters)
    response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(body))
  }
  const server = createServer((request, response) => void reply(request, response))
  server.listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  const { fetch } = globalThis
  globalThis.fetch = (address, init) => {
    const { origin, pathname } = new URL(String(address instanceof Request ? address.url : address))
    const isAsked = origin === 'https://api.openai.com'
    return fetch(isAsked ? `http://127.0.0.1:${port}${pathname}` : address, init)
  }
  return {
    read,
    stop() {
      globalThis.fetch = fetch
      server.closeAllConnections()
      server.close()
    },
  }
}
