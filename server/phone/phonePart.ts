import { readFile } from 'node:fs/promises'
import { networkInterfaces } from 'node:os'
import { join } from 'node:path'
import type { CompanionOptions, CompanionSession } from '../../src/host/companion/companion'
import { companionPagesFor } from '../../src/host/companion/companionPages'
import type { LanCandidate } from '../../src/host/companion/lanCandidates'
import {
  COMPANION_SESSION_TTL_MS,
  describeSession,
  planSession,
} from '../../src/host/companion/sessionPlan'
import type { HostBridge } from '../../src/host/hostBridge'
import { replyWith } from '../../src/host/refusal'
import { host as german } from '../../src/locales/de/host'
import type { HostEvents } from '../desktop/hostEvents'
import { writeAtomically } from '../folder/writeAtomically'
import { createPhoneSessions } from './phoneSessions'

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

/** The part `companion` of the bridge. */
export function createPhonePart(
  folder: string,
  events: HostEvents,
  addresses?: readonly LanCandidate[],
) {
  const sessions = createPhoneSessions({
    tell: ({ ...event }) => void events.emit(EVENTS, event),
    async hand({ bytes, ...photo }) {
      if (!events.isHeard(EVENTS)) return undefined
      const bytesId = events.emit(EVENTS, photo, bytes)
      // A page that has gone did not fetch them.
      return () => bytesId && events.takeBytes(bytesId)
    },
  })

  async function start(options: CompanionOptions): Promise<CompanionSession> {
    const plan = planSession(options, addresses ?? listAddresses())
    const port = await sessions.open({
      ...plan,
      ttlMs: COMPANION_SESSION_TTL_MS,
      identity: await loadCert(folder, plan.ips),
      pages: companionPagesFor('Computer', options.words),
    })
    return describeSession(plan, port)
  }

  const done = { status: 200, body: {} }
  const operations: Omit<Required<HostBridge>['companion'], 'onEvent'> = {
    start: (options) => replyWith(() => start(options), german.hostPhoneNotStarted),
    async stop(token) {
      sessions.stop(token)
      return done
    },
    async answerPhoto(photoId, outcome) {
      sessions.answer(photoId, outcome)
      return done
    },
  }
  return { operations, leave: sessions.leave }
}

export type PhonePart = ReturnType<typeof createPhonePart>
