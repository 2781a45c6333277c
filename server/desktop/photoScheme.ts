import type { CDPSession } from 'playwright-core'
import { readIfPresent } from '../folder/files'
import { resolveInside } from '../folder/resolveInside'

const PHOTO_ADDRESS = 'zelvano-photo://vault/'

/** By content, not by name: nothing but a picture leaves the folder this way. */
const SIGNATURES: [type: string, signature: RegExp][] = [
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG\r\n/],
  ['image/webp', /^RIFF.{4}WEBP/s],
  ['image/gif', /^GIF8/],
]

interface Photo {
  type: string
  bytes: Buffer
}

async function readPhoto(root: string | null, address: string): Promise<Photo | null> {
  if (!root || !address.startsWith(PHOTO_ADDRESS)) return null
  try {
    const path = address.slice(PHOTO_ADDRESS.length).split(/[?#]/)[0] ?? ''
    const bytes = await readIfPresent(await resolveInside(root, decodeURIComponent(path)))
    if (!bytes) return null
    const head = bytes.toString('latin1', 0, 16)
    const type = SIGNATURES.find(([, signature]) => signature.test(head))?.[0]
    return type ? { type, bytes } : null
  } catch {
    return null
  }
}

const header = (name: string, value: string) => ({ name, value })

async function answer(session: CDPSession, requestId: string, photo: Photo | null) {
  if (!photo) return session.send('Fetch.failRequest', { requestId, errorReason: 'Failed' })
  return session.send('Fetch.fulfillRequest', {
    requestId,
    responseCode: 200,
    responseHeaders: [
      header('Content-Type', photo.type),
      header('X-Content-Type-Options', 'nosniff'),
      header('Cache-Control', 'no-cache'),
    ],
    body: photo.bytes.toString('base64'),
  })
}

/**
 * Serves the photos of the work folder to the window under their own scheme. Only that scheme is
 * intercepted: with all requests going through here, large ones took many times as long.
 */
export async function servePhotos(session: CDPSession, workFolder: () => string | null) {
  session.on('Fetch.requestPaused', ({ requestId, request }) => {
    void readPhoto(workFolder(), request.url)
      .then((photo) => answer(session, requestId, photo))
      // The page may have gone in the meantime.
      .catch(() => {})
  })
  await session.send('Fetch.enable', { patterns: [{ urlPattern: `${PHOTO_ADDRESS}*` }] })
}
