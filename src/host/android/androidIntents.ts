/*
 * Takes in job files that Android opens with the app, from the launch address or from later ones,
 * and hands them to subscribers. Each address is judged by its file name, then read, then judged
 * by its first bytes. What passes goes to one handover, and what cannot be read or is damaged goes
 * to another with the reason. A flag keeps the setup from running twice.
 */
import { base64ToByteArray } from '../../utils/base64'
import { createHandover } from '../../utils/createHandover'
import { isAndroid } from '../detect'
import type { JobFileOpenError } from '../hostBridge'
import { logInfo, logWarn } from '../hostLog'
import { hasJobFileMagic, isJobFileName, jobFileBlob, type OpenedJobFile } from '../jobFileMagic'
import { phoneApp, phoneFiles } from './phoneBridge'

const TAG = '[androidIntents]'

const files = createHandover<OpenedJobFile>()

/** Those that can't be opened, with the reason. */
const errors = createHandover<JobFileOpenError>()
export const subscribeSubJobFileIntentError = errors.subscribe

/** Job files opened with the app. The first subscriber also gets those that came before it. */
export const subscribeSubJobFileIntent = files.subscribe
export const deliverSubJobFileIntent = files.deliver

function fileNameFromIntentUrl(url: string) {
  try {
    return decodeURIComponent(url).replace(/\?.*/s, '').split('/').pop() ?? ''
  } catch {
    return ''
  }
}

async function bytesOf(data: string | Blob) {
  if (typeof data !== 'string') return new Uint8Array(await data.arrayBuffer())
  try {
    // The data may be base64 or the text itself. Whatever does not decode is taken as text, as
    // with `ZELVANO_ENC ü`.
    return base64ToByteArray(data)
  } catch {
    return new TextEncoder().encode(data)
  }
}

export async function readAndroidIntentFile(url: string) {
  try {
    const { data } = await phoneFiles.readFile({ path: url })
    return { bytes: await bytesOf(data), filename: fileNameFromIntentUrl(url) }
  } catch (failure) {
    logWarn(TAG, 'failed to read URL', url, failure)
    return null
  }
}

/** Mail apps hand over an address without the name of the file: then its content tells. */
const isNamedOtherwise = (filename: string) =>
  /\.[a-z]\w{1,7}$/i.test(filename) && !isJobFileName(filename)

const UNNAMED = 'sub-job.zvx'

export async function dispatchAndroidIntentUrl(url: string | undefined) {
  if (!url) return
  logInfo(TAG, 'received URL:', url)
  const name = fileNameFromIntentUrl(url)
  // Other file types are dropped before they are read, and no error is delivered. An empty name or
  // one like `0.1` goes on.
  if (isNamedOtherwise(name)) return
  const filename = isJobFileName(name) ? name : UNNAMED
  const file = await readAndroidIntentFile(url)
  if (!file) {
    const advice = '— Drive content URIs need the file to be downloaded locally first'
    logWarn(TAG, 'could not read file at', url, advice)
    errors.deliver({ reason: 'unreadable', filename })
    return
  }
  const { bytes } = file
  // Applies to well-named files too: a PDF called `other.zvx` ends here as damaged.
  if (!hasJobFileMagic(bytes)) {
    const reason = 'neither ZIP (PK) nor ZELVANO_ENC/ZELVANO_KEY'
    logWarn(TAG, `.zvx/.zelvano file failed magic-bytes check — ${reason}`)
    errors.deliver({ reason: 'damaged', filename, sizeBytes: bytes.length })
    return
  }
  logInfo(TAG, 'sub-job payload detected, dispatching import; length of its name:', filename.length)
  deliverSubJobFileIntent({ blob: jobFileBlob(bytes), filename })
}

let isStarted = false

/** A failed start can be tried again. */
export async function initAndroidIntents() {
  if (!isAndroid() || isStarted) return
  // Set before the first `await`, so a second call during the start returns instead of adding
  // another listener.
  isStarted = true
  let listener: Awaited<ReturnType<typeof phoneApp.onUrlOpen>> | undefined
  try {
    // Listening begins before the launch address is asked for, so an address arriving in between
    // is not missed.
    listener = await phoneApp.onUrlOpen(({ url }) => void dispatchAndroidIntentUrl(url))
    const launch = await phoneApp.launchUrl()
    await dispatchAndroidIntentUrl(launch?.url)
  } catch (failure) {
    isStarted = false
    // Without this, a repeated start would leave two listeners and each file would be delivered
    // twice.
    await listener?.remove()
    logWarn(TAG, 'init failed', failure)
  }
}
