import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { mkdir, readdir, rename, rm, writeFile } from 'node:fs/promises'
import { basename, dirname, join, resolve } from 'node:path'
import { unzipSync } from 'fflate'
import { isRecord } from '../../src/engine/values'
import type { HostBridge } from '../../src/host/hostBridge'
import { Refusal, replyWith } from '../../src/host/refusal'
import {
  type ReleaseNotes,
  UPDATER_IDLE_STATUS,
  type UpdateRefusal,
  type UpdaterStatus,
} from '../../src/host/updaterStatus'
import { errorText } from '../../src/utils/errorText'
import { mapWithConcurrency } from '../../src/utils/mapWithConcurrency'
import { canonicalSignatureJson } from '../../src/utils/signatures/canonicalSignatureJson'
import { verifyEd25519Signature } from '../../src/utils/signatures/verifyEd25519Signature'
import { compareVersionParts, parseVersionParts } from '../../src/utils/versions'
import { startHost, tellStarter } from '../companies/startHost'
import { readIfPresent } from '../folder/files'
import { isInside } from '../folder/resolveInside'
import { writeAtomically } from '../folder/writeAtomically'
import { hasCode } from '../hasCode'
import type { HostEvents } from './hostEvents'
import { persist } from './persist'

type Operations = Omit<Required<HostBridge>['updater'], 'onEvent'>

/** Signed as a whole, so that nobody but the maker can offer a program. */
type Release = ReleaseNotes & {
  version: string
  url: string
  sha256: string
  /** In bytes; earlier releases don't tell it. */
  size?: number
}

/** What `current.json` says: the version that starts, and the one that did before. */
type Named = { version: string; previous?: string }

interface Options {
  /** That of this program. */
  version: string
  mainFile: string
  /** Address of `latest-desktop.json`. */
  feed: string
  publicKey: string
  /** How long a download may stand still, and a new version say nothing while it starts. */
  patienceMs?: number
}

const MAIN = join('dist', 'server', 'main.js')
const FEED_PATIENCE_MS = 20_000
const MOST_FEED_BYTES = 1_000_000
/** Of a package that doesn't tell its size. */
const MOST_BYTES = 500_000_000
const PATIENCE_MS = 60_000
const VERSION = /^\d+(\.\d+)*$/
const REMOVAL = { recursive: true, force: true, maxRetries: 10 }

const isNewer = (version: string, than: string) =>
  compareVersionParts(parseVersionParts(version), parseVersionParts(than)) > 0

/**
 * The folder where versions lie side by side, with `zelvano.mjs`, which starts the one that
 * `current.json` names. None where the program runs from its source.
 */
function findInstallation(mainFile: string) {
  const versions = resolve(dirname(mainFile), '../../..')
  const starter = join(dirname(versions), 'zelvano.mjs')
  return basename(versions) === 'versions' && existsSync(starter) ? { versions, starter } : null
}

/** What the shortcuts of a business call: the file that outlives each version. */
export const findStarter = (mainFile: string) => findInstallation(mainFile)?.starter ?? mainFile

const refuse = (reason: UpdateRefusal, detail = '') => new Error(`${reason}: ${detail}`)

/** Node.js hides the reason behind "fetch failed". */
function failureText(failure: unknown) {
  const reason = failure instanceof Error && failure.cause ? failure.cause : failure
  const code = isRecord(reason) && typeof reason.code === 'string' ? reason.code : ''
  const text = [code, errorText(reason)].filter(Boolean).join(': ')
  return /timeout/i.test(text) ? `ETIMEDOUT: ${text}` : text
}

async function ask(address: string, signal?: AbortSignal) {
  const response = await fetch(address, { cache: 'no-store', ...(signal && { signal }) })
  if (!response.ok) throw new Error(`HTTP ${response.status}`)
  return response
}

/** In a hotel, its login page answers in place of the feed. */
function parseFeed(text: string) {
  try {
    const feed: unknown = JSON.parse(text)
    if (isRecord(feed)) return feed
  } catch {}
  throw refuse('UPDATE_FEED_UNREADABLE')
}

async function readRelease({ feed, publicKey }: Options): Promise<Release> {
  const response = await ask(feed, AbortSignal.timeout(FEED_PATIENCE_MS))
  const text = (await readWhole(response, MOST_FEED_BYTES)).toString('utf8')
  const { signature, ...release } = parseFeed(text)
  const message = canonicalSignatureJson(release)
  const verdict = await verifyEd25519Signature(publicKey, message, String(signature))
  const { version, url, sha256, size, releaseNotes } = release
  const isWhole = [version, url, sha256, releaseNotes].every((text) => typeof text === 'string')
  if (
    verdict !== 'valid' ||
    !isWhole ||
    !['number', 'undefined'].includes(typeof size) ||
    !VERSION.test(String(version))
  ) {
    throw refuse('UPDATE_REJECTED', 'signature')
  }
  return release as Release
}

/** What never ends would fill the memory. */
async function readWhole(
  { body, headers }: Response,
  mostBytes: number,
  onPiece: (percent: number) => void = () => {},
) {
  // Some servers don't tell it.
  const total = Number(headers.get('content-length')) || Number.POSITIVE_INFINITY
  const pieces: Uint8Array[] = []
  let transferred = 0
  for await (const piece of body ?? []) {
    pieces.push(piece)
    transferred += piece.length
    if (transferred > mostBytes) throw refuse('UPDATE_REJECTED', 'size')
    onPiece(Math.min(100, Math.floor((100 * transferred) / total)))
  }
  return Buffer.concat(pieces)
}

/** Ends when nothing more comes, as after somebody has pulled the network. */
async function fetchPackage(
  address: string,
  mostBytes: number,
  patienceMs: number,
  onPercent: (percent: number) => void,
) {
  const stalled = new AbortController()
  const timer = setTimeout(() => stalled.abort(new Error('timeout')), patienceMs)
  let percent = 0
  try {
    return await readWhole(await ask(address, stalled.signal), mostBytes, (reached) => {
      timer.refresh()
      if (reached > percent) onPercent(reached)
      percent = reached
    })
  } finally {
    clearTimeout(timer)
  }
}

/** A package is an installation of its own; only its version is taken out. */
async function unpack(zip: Uint8Array, version: string, folder: string) {
  const root = `versions/${version}/`
  const files = Object.entries(unzipSync(zip, { filter: ({ name }) => name.startsWith(root) }))
  await mapWithConcurrency(files, 16, async ([path, content]) => {
    const target = join(folder, path.slice(root.length))
    if (path.endsWith('/')) return
    if (!isInside(folder, target)) throw refuse('UPDATE_REJECTED', path)
    await mkdir(dirname(target), { recursive: true })
    // On the disk before anything names it: a power cut must not leave an empty program.
    await writeFile(target, content, { flush: true })
  })
  if (!existsSync(join(folder, MAIN))) throw refuse('UPDATE_REJECTED', 'no program')
}

const partialName = (processId: number) => `.${processId}.partial`

function isRunning(processId: number) {
  try {
    return process.kill(processId, 0)
  } catch (error) {
    return !hasCode(error, 'ESRCH')
  }
}

/**
 * Looks for new versions, and fetches and starts them when the user says so. One for the whole life
 * of the program, whatever becomes of its window. None in a build that knows no feed or key.
 */
export function createUpdater(options: Options) {
  const { version: running, mainFile, feed, publicKey, patienceMs = PATIENCE_MS } = options
  if (!feed || !publicKey) return undefined
  const installation = findInstallation(mainFile)
  const versions = installation?.versions ?? ''
  const namedFile = join(dirname(versions), 'current.json')

  let status: UpdaterStatus = installation ? UPDATER_IDLE_STATUS : { phase: 'unavailable-dev' }
  let release: Release | undefined
  let next: string | undefined
  let events: HostEvents | undefined
  let isBusy = false

  function show(shown: UpdaterStatus) {
    status = shown
    events?.emit('updater.onEvent', shown)
  }

  /** Says why it came to nothing. Whoever asks meanwhile hears how it stands. */
  async function perform(work: () => Promise<void>) {
    if (!installation || isBusy) return status
    isBusy = true
    try {
      await work()
    } catch (failure) {
      console.error('[updater]', failure)
      show({ phase: 'error', message: failureText(failure) })
    }
    isBusy = false
    return status
  }

  async function readNamed(): Promise<Named> {
    const bytes = await readIfPresent(namedFile)
    return bytes ? JSON.parse(bytes.toString('utf8')) : { version: running }
  }

  const folderOf = (version: string) => join(versions, version)
  const isThere = (version: string) => existsSync(join(folderOf(version), MAIN))

  async function look() {
    show({ phase: 'checking' })
    const newest = await readRelease(options)
    const { url, sha256, size, ...offered } = newest
    const { version } = offered
    release = isNewer(version, running) ? newest : undefined
    if (!release) show({ phase: 'not-available', currentVersion: running })
    // It lies there whole, fetched before or by another business.
    else if (isThere(version)) show({ phase: 'ready', version })
    else show({ phase: 'available', ...offered })
  }

  async function fetchRelease({ version, url, sha256, size = MOST_BYTES }: Release) {
    const partial = join(versions, partialName(process.pid))
    show({ phase: 'downloading', percent: 0 })
    try {
      const onPercent = (percent: number) => show({ phase: 'downloading', percent })
      const zip = await fetchPackage(new URL(url, feed).href, size, patienceMs, onPercent)
      const digest = createHash('sha256').update(zip).digest('hex')
      if (digest !== sha256.toLowerCase()) throw refuse('UPDATE_REJECTED', 'checksum')
      await unpack(zip, version, partial)
      if (!isThere(version)) {
        // What could not be removed when it didn't start.
        await rm(folderOf(version), REMOVAL)
        await persist(() => rename(partial, folderOf(version)))
      }
    } finally {
      await rm(partial, REMOVAL)
    }
    show({ phase: 'ready', version })
  }

  /** Another business may still run the version before this one, so that stays too. */
  async function removeOld() {
    const { version, previous } = await readNamed()
    for (const name of await readdir(versions)) {
      const [, processId] = /^\.(\d+)\.partial$/.exec(name) ?? []
      const isOld = isNewer(version, name) && ![running, previous].includes(name)
      const isLeft = processId ? !isRunning(Number(processId)) : VERSION.test(name) && isOld
      // What can't be removed waits for the next start.
      if (isLeft) await rm(folderOf(name), REMOVAL).catch(console.warn)
    }
  }

  /** It runs where another business has taken it. */
  async function removeUnlessNamed(version: string) {
    if ((await readNamed()).version !== version) await rm(folderOf(version), REMOVAL)
  }

  async function nameNext(version: string) {
    const { version: previous } = await readNamed()
    if (isNewer(version, previous)) {
      await writeAtomically(namedFile, JSON.stringify({ version, previous } satisfies Named))
    }
  }

  if (installation) {
    removeOld().catch(console.warn)
    void perform(look)
  }

  return {
    /** The part `updater` of the bridge, for one window. `leave` closes it. */
    open(toPage: HostEvents, leave: () => void): Operations {
      events = toPage
      const reply = (work: () => Promise<UpdaterStatus>) => () => replyWith(work, 'updater error')
      return {
        getStatus: reply(async () => {
          tellStarter('stands')
          return status
        }),
        check: reply(() => perform(look)),
        download: reply(async () => {
          if (!release) await perform(look)
          const found = release
          return found ? perform(() => fetchRelease(found)) : status
        }),
        install: reply(async () => {
          if (status.phase !== 'ready') throw new Refusal(409, 'Kein Update bereit')
          next = status.version
          leave()
          return status
        }),
      }
    },
    /**
     * Once the window is closed: opens the new version that was asked for, and names it as the one to
     * start as soon as its page stands. False when it never came that far, undefined when there is none.
     */
    async startNext(args: string[]) {
      const version = next
      next = undefined
      if (!version) return undefined
      const command = [process.execPath, join(folderOf(version), MAIN), ...args]
      try {
        await startHost(command, process.env, { until: 'stands', patienceMs })
      } catch (failure) {
        console.error('[updater]', failure)
        status = { phase: 'error', message: refuse('UPDATE_NOT_STARTED', version).message }
        await removeUnlessNamed(version).catch(console.warn)
        return false
      }
      await nameNext(version).catch(console.error)
      return true
    },
  }
}

export type Updater = NonNullable<ReturnType<typeof createUpdater>>
