import { base64ToByteArray } from '../../utils/base64'
import { isAndroid } from '../detect'

type Operation = (request: object) => Promise<unknown>
type ListenerHandle = { remove: () => unknown }
type AddListener = (event: string, listener: (payload: never) => void) => unknown

type Phone = {
  convertFileSrc?: (uri: string) => string
  Plugins?: { [plugin: string]: { [operation: string]: unknown } | undefined }
}

/** The bridge that the phone's web view puts into the page. */
const phone = () => (window as { Capacitor?: Phone }).Capacitor

function nativeOperation<Kind>(plugin: string, operation: string, elsewhere = '') {
  if (!isAndroid()) throw new Error(`${plugin} is Android-only${elsewhere}`)
  const found = phone()?.Plugins?.[plugin]?.[operation]
  if (typeof found !== 'function') throw new Error(`${plugin} has no ${operation}`)
  return found as Kind
}

/**
 * One operation of a plugin, looked up at each call. Outside Android it fails; `elsewhere` says in
 * the message what to use there.
 */
export function phoneOperation<Request extends object, Answer>(
  plugin: string,
  operation: string,
  elsewhere?: string,
) {
  return async (request: Request) =>
    (await nativeOperation<Operation>(plugin, operation, elsewhere)(request)) as Answer
}

/** The same for an operation that takes nothing. */
export function phoneQuery<Answer>(plugin: string, operation: string) {
  const ask = phoneOperation<object, Answer>(plugin, operation)
  return () => ask({})
}

/** Outside Android nothing is ever heard, and the removal does nothing. */
export function phoneEvent<Payload>(plugin: string, event: string) {
  return async (listener: (payload: Payload) => void): Promise<ListenerHandle> => {
    if (!isAndroid()) return { remove() {} }
    const handle = await nativeOperation<AddListener>(plugin, 'addListener')(event, listener)
    return handle as ListenerHandle
  }
}

/** An address under which the web view loads a file of the phone. */
export const toWebViewUrl = (uri: string) => phone()?.convertFileSrc?.(uri) ?? uri

/** DATA is the app's own folder, CACHE what the system may clear, EXTERNAL the app's shared one. */
export type PhoneDirectory = 'DATA' | 'CACHE' | 'EXTERNAL'

/** Without a directory the path is a complete address. */
type Place = { path: string; directory?: PhoneDirectory }

/** With it the data are text, else base64. */
type Encoded = { encoding?: 'utf8' }

export type PhoneFileInfo = {
  name: string
  type: 'file' | 'directory'
  size: number
  /** Milliseconds since 1970 */
  mtime: number
  uri: string
}

const onFiles = <Request extends object, Answer = void>(operation: string) =>
  phoneOperation<Request, Answer>('Filesystem', operation)

export const phoneFiles = {
  readFile: onFiles<Place & Encoded, { data: string | Blob }>('readFile'),
  /** `recursive` creates missing folders. */
  writeFile: onFiles<Place & Encoded & { data: string; recursive?: boolean }, { uri: string }>(
    'writeFile',
  ),
  appendFile: onFiles<Place & Encoded & { data: string }>('appendFile'),
  readdir: onFiles<Place, { files: PhoneFileInfo[] }>('readdir'),
  stat: onFiles<Place, PhoneFileInfo>('stat'),
  mkdir: onFiles<Place & { recursive?: boolean }>('mkdir'),
  rmdir: onFiles<Place & { recursive?: boolean }>('rmdir'),
  deleteFile: onFiles<Place>('deleteFile'),
  rename: onFiles<{
    from: string
    to: string
    directory?: PhoneDirectory
    toDirectory?: PhoneDirectory
  }>('rename'),
  getUri: onFiles<Place, { uri: string }>('getUri'),
}

/** Web views hand large files over as a blob, others as base64. */
export async function readPhoneBytes(place: Place) {
  const { data } = await phoneFiles.readFile(place)
  return typeof data === 'string'
    ? base64ToByteArray(data)
    : new Uint8Array(await data.arrayBuffer())
}

/** Small texts in the clear: nothing secret belongs here. */
export const phonePreferences = {
  get: phoneOperation<{ key: string }, { value: string | null }>('Preferences', 'get'),
  set: phoneOperation<{ key: string; value: string }, void>('Preferences', 'set'),
  remove: phoneOperation<{ key: string }, void>('Preferences', 'remove'),
  keys: phoneQuery<{ keys: string[] }>('Preferences', 'keys'),
}

/** Requests from outside the web view, so that no server has to allow the page. Times in milliseconds. */
export const phoneHttp = phoneOperation<
  {
    url: string
    method: string
    headers?: { [name: string]: string }
    data?: object | string
    connectTimeout?: number
    readTimeout?: number
    disableRedirects?: boolean
  },
  { status: number; headers: { [name: string]: string }; data: unknown }
>('CapacitorHttp', 'request')

export const phoneApp = {
  onUrlOpen: phoneEvent<{ url: string }>('App', 'appUrlOpen'),
  onStateChange: phoneEvent<{ isActive: boolean }>('App', 'appStateChange'),
  onBackButton: phoneEvent<{ canGoBack: boolean }>('App', 'backButton'),
  launchUrl: phoneQuery<{ url?: string } | undefined>('App', 'getLaunchUrl'),
  exit: phoneQuery<void>('App', 'exitApp'),
}

/** One `url` or several `files`, all addresses of files. */
export const sharePhoneFiles = phoneOperation<
  { title: string; dialogTitle: string; url?: string; files?: string[] },
  unknown
>('Share', 'share')

/** Opens a new mail in the phone's mail app. Each list holds what belongs into one field. */
export const openPhoneMail = phoneOperation<
  {
    to: string[]
    cc: string[]
    subject: string
    body: string
    isHtml: boolean
    attachments: { type: 'absolute' | 'base64'; path: string; name: string }[]
  },
  unknown
>('EmailComposer', 'open')
