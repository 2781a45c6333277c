import { randomUUID } from 'node:crypto'
import type { CompanionEvent, PhotoOutcome } from '../../src/host/companion/companion'
import { createPhoneInbox, type PhonePhoto } from './phoneInbox'
import { type PhonePages, phoneRoutes } from './phoneRoutes'
import { startPhoneServer } from './phoneServer'

type PhotoEvent = Extract<CompanionEvent, { type: 'photo-received' }>

/** The application, in whatever way it is reached. */
export type PhotoTaker = {
  tell: (event: Exclude<CompanionEvent, PhotoEvent>) => void
  /** Answers what to clear away once the photo is settled; nothing while nobody listens. */
  hand: (photo: PhotoEvent) => Promise<(() => unknown) | undefined>
}

type SessionRequest = {
  token: string
  maxPhotos: number
  ttlMs: number
  identity: { key: string; cert: string }
  pages: PhonePages
}

type Running = {
  token: string
  maxPhotos: number
  port: number
  expiresAt: number
  count: () => number
  end: (reason: string) => void
}

/**
 * One page at a time into which phones in the same house put their photos. Each is handed to the
 * application, which answers for it.
 */
export function createPhoneSessions({ tell, hand }: PhotoTaker) {
  let running: Running | undefined
  const waiting = new Map<string, (outcome: PhotoOutcome) => void>()

  async function deliver(token: string, photo: PhonePhoto): Promise<PhotoOutcome> {
    const photoId = randomUUID()
    const answer = new Promise<PhotoOutcome>((resolve) => {
      waiting.set(photoId, resolve)
    })
    try {
      const clear = await hand({ type: 'photo-received', token, photoId, ...photo })
      if (!clear) return 'unavailable'
      const outcome = await answer
      await clear()
      return outcome
    } finally {
      waiting.delete(photoId)
    }
  }

  async function open({ token, maxPhotos, ttlMs, identity, pages }: SessionRequest) {
    running?.end('stopped')
    let isOpen = true
    let isEndTold = false
    function tellEnd(reason: string) {
      if (!isEndTold) tell({ type: 'session-ended', token, reason })
      isEndTold = true
    }
    // Its page stays, and tells later phones that there is no room.
    const onFull = () => tellEnd('full')
    const inbox = createPhoneInbox(maxPhotos, (photo) => deliver(token, photo), onFull)
    const app = phoneRoutes({ token, maxPhotos, inbox, pages, isOpen: () => isOpen })
    const server = await startPhoneServer(app, identity, (stage) =>
      tell({ type: 'stage', token, ...stage }),
    )
    const expiry = setTimeout(() => session.end('expired'), ttlMs).unref()
    const session: Running = {
      token,
      maxPhotos,
      port: server.port,
      expiresAt: Date.now() + ttlMs,
      count: inbox.count,
      end(reason) {
        if (!isOpen) return
        isOpen = false
        clearTimeout(expiry)
        server.stop()
        if (running === session) running = undefined
        // The application listens until then, and photos that are on their way still belong to it.
        void inbox.allDone().then(() => tellEnd(reason))
      },
    }
    // Another one may have begun meanwhile.
    running?.end('stopped')
    running = session
    return server.port
  }

  return {
    open,
    running: () => running,
    /** Photos that are on their way still arrive. */
    stop(token: string) {
      if (running?.token === token) running.end('stopped')
    },
    answer: (photoId: string, outcome: PhotoOutcome) => waiting.get(photoId)?.(outcome),
    /** Nobody is there any more who could take a photo. */
    leave() {
      running?.end('stopped')
      for (const answer of waiting.values()) answer('unavailable')
    },
  }
}
