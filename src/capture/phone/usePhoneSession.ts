/*
 * Holds the state of one phone session for as long as its dialog is mounted. An effect starts the
 * companion, its events are folded into stage, contact and photo count, and the cleanup stops it
 * again. Each run of the effect has its own flag, so results and events of an earlier run no
 * longer touch the state. A restart works by raising the attempt number, the effect's only
 * dependency.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import {
  type CompanionEvent,
  type CompanionSession,
  stopCompanion,
} from '../../host/companion/companion'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import type { PhoneContact } from './diagnosePhone'
import { beginPhoneSession, type PhoneInbox } from './phoneSession'

type PhoneState = {
  stage: 'starting' | 'active' | 'error' | 'ended'
  session?: CompanionSession
  /** The address in the QR code. */
  url: string
  count: number
  contact: PhoneContact
  failure?: string
  endReason?: string
}

const begin = (): PhoneState => ({
  stage: 'starting',
  url: '',
  count: 0,
  contact: { startedAt: Date.now(), hasConnected: false, hasAsked: false },
})

/**
 * The first refusal keeps its time, because diagnosePhone counts the 30 seconds from there:
 * refusals at 2000 and 9000 leave 2000. Any other stage means that a connection came about, and
 * hasAsked stays true once a request was seen.
 */
function followContact(contact: PhoneContact, stage: string): PhoneContact {
  if (stage === 'tls-error') return { ...contact, refusedAt: contact.refusedAt ?? Date.now() }
  return {
    ...contact,
    hasConnected: true,
    hasAsked: contact.hasAsked || stage === 'http',
  }
}

/** The next time its address stands in the QR code at once. */
function rememberAddress(localAddress = '') {
  // An IPv4 address can come in its IPv6-mapped form, so that prefix goes first. Anything that is
  // not four dotted numbers afterwards, a missing address included, is not stored.
  const companionLastWorkingIp = localAddress.replace(/^::ffff:/, '')
  if (!/^\d+(\.\d+){3}$/.test(companionLastWorkingIp)) return
  if (useSettings.getState().companionLastWorkingIp === companionLastWorkingIp) return
  storeSettings((now) => ({ ...now, companionLastWorkingIp }))
}

/**
 * The remembered address is used on the first attempt only, and only if this session offers a URL
 * with it. The slashes and the colon around it keep it from matching a longer address that
 * contains it.
 */
function chooseUrl({ urls, primaryUrl }: CompanionSession, isFirst: boolean) {
  const { companionLastWorkingIp: ip } = useSettings.getState()
  return (isFirst && ip && urls.find((url) => url.includes(`//${ip}:`))) || primaryUrl
}

/** Runs while the dialog is on screen. */
export function usePhoneSession(
  jobId: string,
  remainingSlots: number,
  openInbox: () => PhoneInbox,
) {
  const [state, setState] = useState(begin)
  const [attempt, setAttempt] = useState(0)
  const change = (part: Partial<PhoneState>) => setState((now) => ({ ...now, ...part }))

  function follow(event: Exclude<CompanionEvent, { type: 'photo-received' }>) {
    if (event.type === 'session-ended') return change({ stage: 'ended', endReason: event.reason })
    if (event.stage === 'http') rememberAddress(event.localAddress)
    setState((now) => ({ ...now, contact: followContact(now.contact, event.stage) }))
  }

  // An effect event sees the latest slots and inbox when it runs without being a dependency, so a
  // changed slot count does not restart a running session.
  const start = useEffectEvent((isShown: () => boolean) =>
    beginPhoneSession({ jobId, maxPhotos: remainingSlots }, openInbox(), (event) => {
      if (!isShown()) return
      if (event.type === 'photo-taken') setState((now) => ({ ...now, count: now.count + 1 }))
      else follow(event)
    }),
  )

  useEffect(() => {
    let isShown = true
    const started = start(() => isShown)
    started.then(
      (session) => {
        if (!isShown) return
        const url = chooseUrl(session, attempt === 0)
        // Starts from a fresh state, so the wait for first contact counts from the moment the
        // session is up, not from when it was asked for.
        setState({ ...begin(), stage: 'active', session, url })
      },
      (failure) => isShown && setState({ ...begin(), stage: 'error', failure: errorText(failure) }),
    )
    return () => {
      isShown = false
      // The token is known only after the start, so a dialog that closes early still stops its
      // session as soon as there is one. A failed start leaves nothing to stop.
      started.then(
        ({ token }) => stopCompanion(token),
        () => {},
      )
    }
  }, [attempt])

  return {
    ...state,
    chooseUrl: (url: string) => change({ url }),
    restart() {
      setState(begin())
      setAttempt(attempt + 1)
    },
  }
}

export type PhoneSessionState = ReturnType<typeof usePhoneSession>
