import { randomBytes, randomUUID } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import { networkInterfaces } from 'node:os'
import { join } from 'node:path'
import type {
  CompanionEvent,
  CompanionOptions,
  CompanionSession,
  PhotoOutcome,
} from '../../src/host/companion/companion'
import { type LanCandidate, rankLanCandidates } from '../../src/host/companion/lanCandidates'
import type { HostBridge } from '../../src/host/hostBridge'
import { Refusal, replyWith } from '../../src/host/refusal'
import type { HostEvents } from '../desktop/hostEvents'
import { writeAtomically } from '../folder/writeAtomically'
import { createPhoneInbox, type PhonePhoto } from './phoneInbox'
import { phoneRoutes } from './phoneRoutes'
import { startPhoneServer } from './phoneServer'

const SESSION_MS = 15 * 60 * 1000
const MAX_PHOTOS = 50
const EVENTS = 'companion.onEvent'

const listAddresses = (): LanCandidate[] =>
  Object.entries(networkInterfaces()).flatMap(([iface, addresses = []]) =>
    addresses
      .filter(({ family, internal }) => family === 'IPv4' && !internal)
      .map(({ address }) => ({ ip: address, iface })),
  )

/** Making one takes a library that nothing else needs. */
async function loadCert(folder: string, ips: string[]) {
  const { loadCompanionCert } = await import('../../src/host/companion/companionCert')
  const files = {
    read: (name: string) => readFile(join(folder, name), 'utf8'),
    write: (name: string, text: string) => writeAtomically(join(folder, name), text, 0o600),
  }
  return loadCompanionCert(files, ips)
}

type Running = { token: string; end: (reason: string) => void }

/**
 * The part `companion` of the bridge: one page at a time into which phones in the same house put their
 * photos. Each photo is handed to the page of the application, which answers for it.
 */
export function createPhonePart(
  folder: string,
  events: HostEvents,
  addresses?: readonly LanCandidate[],
) {
  let running: Running | undefined
  const waiting = new Map<string, (outcome: PhotoOutcome) => void>()
  const emit = ({ ...event }: CompanionEvent) => events.emit(EVENTS, event)

  async function deliver(token: string, { bytes, ...photo }: PhonePhoto): Promise<PhotoOutcome> {
    if (!events.isHeard(EVENTS)) return 'unavailable'
    const photoId = randomUUID()
    const answer = new Promise<PhotoOutcome>((resolve) => {
      waiting.set(photoId, resolve)
    })
    const bytesId = events.emit(EVENTS, { type: 'photo-received', token, photoId, ...photo }, bytes)
    const outcome = await answer
    waiting.delete(photoId)
    // A page that has gone did not fetch them.
    if (bytesId) events.takeBytes(bytesId)
    return outcome
  }

  async function start({ jobId, maxPhotos }: CompanionOptions): Promise<CompanionSession> {
    if (!jobId) throw new Refusal(400, 'jobId required')
    const ips = rankLanCandidates(addresses ?? listAddresses()).map(({ ip }) => ip)
    if (ips.length === 0) {
      throw new Refusal(
        503,
        'Kein Netzwerk-Interface gefunden. WLAN verbinden und erneut versuchen.',
      )
    }
    const identity = await loadCert(folder, ips)
    running?.end('stopped')
    const token = randomBytes(16).toString('hex')
    const room = Math.min(MAX_PHOTOS, Math.max(1, Math.floor(maxPhotos) || 0))
    let isOpen = true
    let isEndTold = false
    function tellEnd(reason: string) {
      if (!isEndTold) emit({ type: 'session-ended', token, reason })
      isEndTold = true
    }
    // Its page stays, and tells later phones that there is no room.
    const onFull = () => tellEnd('full')
    const inbox = createPhoneInbox(room, (photo) => deliver(token, photo), onFull)
    const app = phoneRoutes({ token, maxPhotos: room, inbox, isOpen: () => isOpen })
    const server = await startPhoneServer(app, identity, (stage) =>
      emit({ type: 'stage', token, ...stage }),
    )
    const expiry = setTimeout(() => session.end('expired'), SESSION_MS).unref()
    const session: Running = {
      token,
      end(reason) {
        if (!isOpen) return
        isOpen = false
        clearTimeout(expiry)
        server.stop()
        if (running === session) running = undefined
        // The page listens until then, and photos that are on their way still belong to it.
        void inbox.allDone().then(() => tellEnd(reason))
      },
    }
    running?.end('stopped')
    running = session
    const urls = ips.map((ip) => `https://${ip}:${server.port}/j/${token}`)
    return {
      token,
      port: server.port,
      urls,
      primaryUrl: urls[0] ?? '',
      expiresAt: Date.now() + SESSION_MS,
      maxPhotos: room,
      receivedCount: 0,
    }
  }

  const operations: Omit<Required<HostBridge>['companion'], 'onEvent'> = {
    start: (options) => replyWith(() => start(options), 'Server konnte nicht gestartet werden.'),
    async stop(token) {
      if (running?.token === token) running.end('stopped')
      return { status: 200, body: {} }
    },
    async answerPhoto(photoId, outcome) {
      waiting.get(photoId)?.(outcome)
      return { status: 200, body: {} }
    },
  }
  return {
    operations,
    /** Nobody is there any more who could take a photo. */
    leave() {
      running?.end('stopped')
      for (const answer of waiting.values()) answer('unavailable')
    },
  }
}

export type PhonePart = ReturnType<typeof createPhonePart>
