import { createHash } from 'node:crypto'
import 'fake-indexeddb/auto'

/**
 * What the application finds around it while a demo business is played: an empty database and storage,
 * a clock that only the script moves, and ids from a seed, so that a new run changes only what has
 * really changed. (Vite draws from Math.random, now more, now less.)
 */

const RealDate = Date
let now = RealDate.now()

class MovedDate extends RealDate {
  constructor(...args) {
    super(...(args.length > 0 ? args : [now]))
  }

  static now() {
    return now
  }
}

export function setClock(time) {
  now = time.getTime()
}

/** The generator "mulberry32". */
function seedChance(seed) {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

function createStorage() {
  const texts = new Map()
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, value) => void texts.set(key, String(value)),
    removeItem: (key) => void texts.delete(key),
  }
}

/** Nobody looks at the PDFs: the documents are printed anew once the business is loaded. */
const printNothing = async (path) =>
  path === '/api/generate-pdf'
    ? new Response('%PDF-1.4', { headers: { 'Content-Type': 'application/pdf' } })
    : Response.json({ pdf: btoa('%PDF-1.4'), xml: btoa('<xml/>') })

/** Hashed or packed by threads, what is logged at once would be written in any order. */
const hashAtOnce = async (_algorithm, bytes) =>
  new Uint8Array(createHash('sha256').update(bytes).digest()).buffer

export function enterWorld(seed) {
  const random = seedChance(seed)
  const fillRandom = (bytes) => {
    for (let index = 0; index < bytes.length; index += 1) bytes[index] = Math.floor(random() * 256)
    return bytes
  }
  const randomUUID = () => {
    const bytes = fillRandom(new Uint8Array(16))
    bytes[6] = (bytes[6] & 0x0f) | 0x40
    bytes[8] = (bytes[8] & 0x3f) | 0x80
    const hex = Buffer.from(bytes).toString('hex')
    return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
  }
  Object.assign(globalThis.crypto, { getRandomValues: fillRandom, randomUUID })
  Object.assign(globalThis.crypto.subtle, { digest: hashAtOnce })
  Object.assign(globalThis, {
    CompressionStream: undefined,
    Date: MovedDate,
    fetch: printNothing,
    localStorage: createStorage(),
    sessionStorage: createStorage(),
    window: { scrollTo: () => undefined },
  })
}
