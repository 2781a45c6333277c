/*
 * Runs the companion server of the native plugin, to which other phones send photos, and turns its
 * answers into the session, status and events the rest of the app uses. Starting goes from the
 * network addresses to a plan, then to the certificate for those addresses, then to the plugin.
 * Incoming events pass through one plugin registration into a promise chain, which loads the bytes
 * of a photo before the listeners hear of it. The listener set, the registration and the chain are
 * shared by the whole module.
 */
import { host as german } from '../../locales/de/host'
import { errorText } from '../../utils/errorText'
import type {
  CompanionEvent,
  CompanionOptions,
  CompanionSession,
  PhotoOutcome,
} from '../companion/companion'
import { type CertFolder, loadCompanionCert } from '../companion/companionCert'
import { companionPagesFor } from '../companion/companionPages'
import { type LanCandidate, rankLanCandidates } from '../companion/lanCandidates'
import {
  COMPANION_MAX_PHOTO_BYTES,
  COMPANION_PREFERRED_PORT,
  COMPANION_SESSION_TTL_MS,
  describeSession,
  listPhoneUrls,
  planSession,
} from '../companion/sessionPlan'
import { phoneEvent, phoneFiles, phoneOperation, phoneQuery, toWebViewUrl } from './phoneBridge'

type Outcome = { success?: boolean; error?: string }

type PhotoEvent = Extract<CompanionEvent, { type: 'photo-received' }>

/** A photo lies as a file in the cache of the app. */
type PluginEvent =
  Exclude<CompanionEvent, PhotoEvent> | (Omit<PhotoEvent, 'bytes'> & { cachePath: string })

type PluginStatus = {
  active: boolean
  token: string
  port: number
  jobId: string
  receivedCount: number
  maxPhotos: number
  expiresAt: number
}

const operation = <Request extends object, Answer = Outcome>(name: string) =>
  phoneOperation<Request, Answer>('ZelvanoCompanion', name)

/** The server on the phone or tablet itself, to which other phones send their photos. */
export const ZelvanoCompanion = {
  getLanCandidates: phoneQuery<Outcome & { candidates?: LanCandidate[] }>(
    'ZelvanoCompanion',
    'getLanCandidates',
  ),
  startSession: operation<
    {
      jobId: string
      token: string
      maxPhotos: number
      ttlMs: number
      preferredPort: number
      maxPhotoBytes: number
      keyPem: string
      certPem: string
      captureTemplate: string
      pingHtml: string
    },
    Outcome & { port?: number }
  >('startSession'),
  stopSession: operation<{ token: string }>('stopSession'),
  /** The sender of a photo waits for it. */
  answerPhoto: operation<{ photoId: string; outcome: PhotoOutcome }>('answerPhoto'),
  getStatus: phoneQuery<Outcome & Partial<PluginStatus>>('ZelvanoCompanion', 'getStatus'),
  onEvent: phoneEvent<PluginEvent>('ZelvanoCompanion', 'companionEvent'),
}

async function listCandidates() {
  const { success, candidates, error } = await ZelvanoCompanion.getLanCandidates()
  // An answer without `success` counts as a failure too, while success without a list means no
  // networks.
  if (!success) throw new Error(error || 'Netzwerk-Interfaces nicht lesbar.')
  return candidates ?? []
}

const placeOf = (name: string) => ({
  path: `companion/${name}`,
  directory: 'DATA' as const,
  encoding: 'utf8' as const,
})

const certFolder: CertFolder = {
  read: async (name) => String((await phoneFiles.readFile(placeOf(name))).data),
  write: async (name, data) => {
    // `recursive` creates the companion folder when the first certificate file is written.
    await phoneFiles.writeFile({ ...placeOf(name), data, recursive: true })
  },
}

/**
 * The steps depend on each other: the plan needs the addresses, the certificate is loaded for the
 * addresses in the plan, and the server needs key and certificate to start.
 */
export async function startCompanionAndroid(options: CompanionOptions): Promise<CompanionSession> {
  const plan = planSession(options, await listCandidates())
  const { token, maxPhotos } = plan
  const { key, cert } = await loadCompanionCert(certFolder, plan.ips)
  const pages = companionPagesFor('Tablet', options.words)
  const { success, port, error } = await ZelvanoCompanion.startSession({
    jobId: options.jobId,
    token,
    maxPhotos,
    ttlMs: COMPANION_SESSION_TTL_MS,
    preferredPort: COMPANION_PREFERRED_PORT,
    maxPhotoBytes: COMPANION_MAX_PHOTO_BYTES,
    keyPem: key,
    certPem: cert,
    captureTemplate: pages.capture,
    pingHtml: pages.ping,
  })
  // The port answered counts, not the preferred one, because the addresses shown to phones are
  // built from it. Success without a port is therefore a failure.
  if (!success || !port) throw new Error(error || german.hostPhoneNotStarted)
  return describeSession(plan, port)
}

export async function stopCompanionAndroid(token: string) {
  // Resolves even when the plugin refuses, so the caller cannot tell from it whether a session was
  // stopped.
  await ZelvanoCompanion.stopSession({ token }).catch(() => {})
}

export async function answerPhotoAndroid(photoId: string, outcome: PhotoOutcome) {
  await ZelvanoCompanion.answerPhoto({ photoId, outcome })
}

export type CompanionStatus = {
  active: boolean
  token: string | null
  jobId: string | null
  receivedCount: number
  maxPhotos: number
  /** Milliseconds since 1970 */
  expiresAt: number | null
  urls: string[]
  primaryUrl: string | null
}

/**
 * The same object is returned each time, so callers must not change it or its `urls`.
 */
const INACTIVE: CompanionStatus = {
  active: false,
  token: null,
  jobId: null,
  receivedCount: 0,
  maxPhotos: 0,
  expiresAt: null,
  urls: [],
  primaryUrl: null,
}

/** Whether a session runs, also one that was begun before the page was loaded anew. Never fails. */
export async function getCompanionStatusAndroid(): Promise<CompanionStatus> {
  // A rejected call becomes an empty answer, which the check on `success` below turns into the
  // inactive status.
  const status = await ZelvanoCompanion.getStatus().catch((): Outcome => ({}))
  const { success, active, token, port, ...session } = status as Outcome & Partial<PluginStatus>
  if (!success || !active || !token) return INACTIVE
  // Failing to list the networks must not hide a running session: it is still reported as active,
  // just without candidates for its addresses.
  const candidates = port ? await listCandidates().catch(() => []) : []
  const ips = rankLanCandidates(candidates).map(({ ip }) => ip)
  // The ranking carries over into the addresses; the first becomes `primaryUrl`.
  const urls = listPhoneUrls(ips, port ?? 0, token)
  return {
    active,
    token,
    jobId: session.jobId ?? null,
    receivedCount: session.receivedCount ?? 0,
    maxPhotos: session.maxPhotos ?? 0,
    expiresAt: session.expiresAt ?? null,
    urls,
    primaryUrl: urls[0] ?? null,
  }
}

/** Nothing of the photo stays in the cache, whatever becomes of it. */
async function takeFromCache(path: string) {
  const place = { path, directory: 'CACHE' as const }
  try {
    const { uri } = await phoneFiles.getUri(place)
    const file = await fetch(toWebViewUrl(uri))
    // `fetch` resolves for error statuses as well; without this check the body of an error reply
    // would pass for a photo.
    if (!file.ok) throw new Error(`HTTP ${file.status}`)
    // Awaited inside the `try`, so the file is deleted only after its bytes are complete.
    return new Uint8Array(await file.arrayBuffer())
  } finally {
    // Runs after a failed read as well. Its own failure is swallowed, so it neither discards bytes
    // already read nor replaces the original error.
    await phoneFiles.deleteFile(place).catch(() => {})
  }
}

/**
 * Exchanges the cache path of a photo for its bytes; other events pass unchanged. `undefined`
 * means that the photo is lost: its sender has been answered and no listener hears of it.
 */
async function complete(event: PluginEvent): Promise<CompanionEvent | undefined> {
  if (event.type !== 'photo-received') return event
  const { cachePath, ...photo } = event
  try {
    return { ...photo, bytes: await takeFromCache(cachePath) }
  } catch (failure) {
    console.warn('[companion] could not read received photo:', errorText(failure))
    await answerPhotoAndroid(photo.photoId, 'unavailable').catch(() => {})
    return undefined
  }
}

type Listener = (event: CompanionEvent) => void

const listeners = new Set<Listener>()
/**
 * Set while at least one listener is subscribed. It holds the promise rather than the handle, so a
 * second subscriber sees it before the plugin has answered.
 */
let hearing: ReturnType<typeof ZelvanoCompanion.onEvent> | undefined
/**
 * The end of the queue: each new event is attached behind it.
 */
let delivered = Promise.resolve()

/**
 * All listeners get the same event object, including the same byte array, so none should change
 * it. One that throws does not keep the others from hearing the event.
 */
async function deliver(incoming: PluginEvent) {
  const event = await complete(incoming)
  if (!event) return
  for (const listener of listeners) {
    try {
      listener(event)
    } catch (failure) {
      console.warn('[companion] event handling failed:', failure)
    }
  }
}

/** In the order in which they came: reading a photo takes longer than hearing of the end. */
function hear(event: PluginEvent) {
  // `deliver` deals with failures itself. A rejection left in this chain would make each later
  // event be skipped.
  delivered = delivered.then(() => deliver(event))
}

/** All listen through one, since a photo can be read only once. */
export function onCompanionEventAndroid(listener: Listener) {
  listeners.add(listener)
  if (!hearing) {
    hearing = ZelvanoCompanion.onEvent(hear)
    hearing.catch((failure) => console.warn('[companion] addListener failed:', failure))
  }
  return () => {
    listeners.delete(listener)
    if (listeners.size > 0) return
    // Waits for the registration if it is still under way, then removes it. `hearing` is cleared
    // at once, so a new listener registers afresh instead of relying on a handle about to go.
    hearing?.then((handle) => handle.remove()).catch(() => {})
    hearing = undefined
  }
}
