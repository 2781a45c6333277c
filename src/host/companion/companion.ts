import { getHostBridge, isAndroid } from '../detect'
import { isSuccess } from '../hostReply'
import type { PhoneWords } from './companionPages'

/** Without `words` the phone reads German. */
export type CompanionOptions = { jobId: string; maxPhotos: number; words?: PhoneWords }

/** A page on the local network into which a phone puts its photos. */
export type CompanionSession = {
  token: string
  port: number
  /** Best first; `primaryUrl` is the first. */
  urls: string[]
  primaryUrl: string
  /** Milliseconds since 1970 */
  expiresAt: number
  maxPhotos: number
  receivedCount: number
}

/** Each names its session: one that comes late belongs to the dialog before. */
export type CompanionEvent =
  /** The phone waits until `answerPhoto` has been called with this id. */
  | {
      type: 'photo-received'
      token: string
      photoId: string
      filename: string
      contentType: string
      bytes: Uint8Array<ArrayBuffer>
    }
  /** "full", "expired", or another word when it was stopped. No photo comes after it. */
  | { type: 'session-ended'; token: string; reason: string }
  /** How far a phone has come, to help when it cannot connect. */
  | {
      type: 'stage'
      token: string
      stage: 'tcp' | 'tls' | 'http' | 'tls-error'
      localAddress?: string
      detail?: string
    }

/** What became of a photo in the application. */
export type PhotoOutcome = 'taken' | 'full' | 'unreadable' | 'no-space' | 'unavailable'

type Listener = (event: CompanionEvent) => void

const NOT_AVAILABLE = 'Companion not available'

/** There the application serves the page itself. */
const onAndroid = () => import('../android/androidCompanion')

const getCompanionBridge = () => getHostBridge()?.companion

export const isCompanionAvailable = () => isAndroid() || getCompanionBridge() !== undefined

export async function startCompanion(options: CompanionOptions): Promise<CompanionSession> {
  if (isAndroid()) return (await onAndroid()).startCompanionAndroid(options)
  const reply = await getCompanionBridge()?.start(options)
  if (!reply) throw new Error(NOT_AVAILABLE)
  if (isSuccess(reply)) return reply.body as CompanionSession
  throw new Error(reply.body.error || `companion error ${reply.status}`)
}

/** Photos that are on their way still arrive. */
export async function stopCompanion(token: string) {
  if (isAndroid()) return (await onAndroid()).stopCompanionAndroid(token)
  await getCompanionBridge()
    ?.stop(token)
    .catch(() => {})
}

/** Tells the phone whether its photo has arrived where it belongs. */
export async function answerPhoto(photoId: string, outcome: PhotoOutcome) {
  if (isAndroid()) return (await onAndroid()).answerPhotoAndroid(photoId, outcome)
  await getCompanionBridge()?.answerPhoto(photoId, outcome)
}

/** The module of the phone comes late; a listener that has gone by then is never registered. */
function listenOnAndroid(listener: Listener) {
  let isWanted = true
  let remove = () => {}
  onAndroid().then(
    (companion) => {
      if (isWanted) remove = companion.onCompanionEventAndroid(listener)
    },
    // The start fails too, and says why.
    () => {},
  )
  return () => {
    isWanted = false
    remove()
  }
}

/** Returns the removal of the listener. */
export function onCompanionEvent(listener: Listener) {
  if (isAndroid()) return listenOnAndroid(listener)
  return getCompanionBridge()?.onEvent?.(listener) ?? (() => {})
}
