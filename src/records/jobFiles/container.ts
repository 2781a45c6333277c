import { base64ToByteArray } from '../../utils/base64'
import { joinBytes } from '../../utils/joinBytes'

/**
 * The two layers around the package of a job file: the encrypted container, and in front of it perhaps
 * the key in the clear, for a partner who doesn't have it yet.
 */

type Bytes = Uint8Array<ArrayBuffer>

const ENCRYPTED = 'ZELVANO_ENC'
const WITH_KEY = 'ZELVANO_KEY'
const VERSION = 1

const VERSION_AT = 11
const IV_AT = 12
const CONTENT_AT = 24
const TAG_LENGTH = 16

const KEY_LENGTH_AT = 12
const KEY_AT = 14
const MAX_KEY_LENGTH = 0xffff

/** No key opens the file, or the one that was given doesn't. */
export const WRONG_KEY = 'WRONG_KEY'
/** The text is no key at all. */
export const INVALID_KEY = 'INVALID_KEY'
/** The key is the right one, but not all of the file is as it was written. */
export const DAMAGED = 'DAMAGED'
/** A later release wrote it. */
export const UNKNOWN_VERSION = 'Unsupported encryption version'

const startsWith = (bytes: Bytes, magic: string) =>
  String.fromCharCode(...bytes.subarray(0, magic.length)) === magic

const asBytes = (text: string) => new TextEncoder().encode(text)

async function importKey(text: string, algorithm: 'AES-GCM' | 'AES-CTR') {
  const base64 = text.replace(/^PDR-/, '').replaceAll('-', '+').replaceAll('_', '/')
  try {
    const bytes = base64ToByteArray(base64)
    return await crypto.subtle.importKey('raw', bytes, algorithm, false, ['encrypt', 'decrypt'])
  } catch {
    throw new Error(INVALID_KEY)
  }
}

export async function encryptBlob(zip: Bytes, key: string): Promise<Bytes> {
  const iv = crypto.getRandomValues(new Uint8Array(CONTENT_AT - IV_AT))
  const algorithm = { name: 'AES-GCM', iv }
  const content = await crypto.subtle.encrypt(algorithm, await importKey(key, 'AES-GCM'), zip)
  return joinBytes([asBytes(ENCRYPTED), Uint8Array.of(VERSION), iv, new Uint8Array(content)])
}

export const isEncryptedZelvano = (bytes: Bytes) => startsWith(bytes, ENCRYPTED)

function checkContainer(container: Bytes) {
  if (container.length < CONTENT_AT + TAG_LENGTH) {
    throw new Error('File too short to be a valid encrypted .zelvano')
  }
  const version = container[VERSION_AT]
  if (version !== VERSION) throw new Error(`${UNKNOWN_VERSION}: ${version}`)
}

export async function decryptBlob(container: Bytes, key: string): Promise<Bytes> {
  checkContainer(container)
  const algorithm = { name: 'AES-GCM', iv: container.subarray(IV_AT, CONTENT_AT) }
  const cipherKey = await importKey(key, 'AES-GCM')
  try {
    const zip = await crypto.subtle.decrypt(algorithm, cipherKey, container.subarray(CONTENT_AT))
    return new Uint8Array(zip)
  } catch {
    throw new Error(WRONG_KEY)
  }
}

/** Only behind it does a key travel, and only the one that opens the container. */
export function wrapWithEmbeddedKey(container: Bytes, key: string): Bytes {
  const text = asBytes(key)
  if (text.length > MAX_KEY_LENGTH) throw new Error('Key too long to embed')
  const length = Uint8Array.of(text.length >> 8, text.length & 0xff)
  return joinBytes([asBytes(WITH_KEY), Uint8Array.of(VERSION), length, text, container])
}

export function readEmbeddedKey(bytes: Bytes) {
  if (bytes.length < KEY_AT || !startsWith(bytes, WITH_KEY)) return undefined
  const length = new DataView(bytes.buffer, bytes.byteOffset).getUint16(KEY_LENGTH_AT)
  const end = KEY_AT + length
  if (bytes[VERSION_AT] !== VERSION || bytes.length < end) return undefined
  return { key: new TextDecoder().decode(bytes.subarray(KEY_AT, end)), rest: bytes.subarray(end) }
}

/** How a ZIP archive begins: with a file, with none, or with the first of several volumes. */
const ZIP_STARTS = ['PK\x03\x04', 'PK\x05\x06', 'PK\x07\x08']

/** Decrypts only the first signs: the whole of a large file takes a second, whatever the key. */
async function fits(container: Bytes, key: string) {
  const counter = joinBytes([container.subarray(IV_AT, CONTENT_AT), Uint8Array.of(0, 0, 0, 2)])
  const start = container.subarray(CONTENT_AT, CONTENT_AT + 4)
  const cipherKey = await importKey(key, 'AES-CTR')
  const clear = await crypto.subtle.decrypt(
    { name: 'AES-CTR', counter, length: 32 },
    cipherKey,
    start,
  )
  return ZIP_STARTS.includes(String.fromCharCode(...new Uint8Array(clear)))
}

/**
 * The first of the keys that opens the container. Texts that are no key count as wrong ones. All at
 * once, since most of the time goes by between question and answer.
 */
async function findFittingKey(container: Bytes, keys: readonly string[]) {
  const fitting = await Promise.all(keys.map((key) => fits(container, key).catch(() => false)))
  return keys.find((_, index) => fitting[index])
}

export type OpenedContainer = {
  encrypted: boolean
  /** The package, unless a key is needed. */
  zip?: Bytes
  /** By which it opened. */
  key?: string
  /** It came with the file, in the clear. */
  adoptedKey?: string
}

async function openWithKey(container: Bytes, key: string) {
  try {
    return await decryptBlob(container, key)
  } catch (failure) {
    const isOpened = failure instanceof Error && failure.message === WRONG_KEY
    throw isOpened ? new Error(DAMAGED) : failure
  }
}

/**
 * Opens a job file of any form with its own key or the first that fits of the given ones. Without any
 * key there is no package in the answer; when there are some and none fits, it throws.
 */
export async function openSubJobBuffer(
  file: Bytes,
  keys: readonly string[] = [],
): Promise<OpenedContainer> {
  const embedded = readEmbeddedKey(file)
  const body = embedded?.rest ?? file
  if (!isEncryptedZelvano(body)) {
    return { encrypted: false, zip: body, adoptedKey: embedded?.key }
  }
  checkContainer(body)
  const candidates = embedded ? [embedded.key, ...keys] : keys
  if (candidates.length === 0) return { encrypted: true }
  const key = await findFittingKey(body, candidates)
  if (key === undefined) throw new Error(WRONG_KEY)
  const zip = await openWithKey(body, key)
  return { encrypted: true, zip, key, adoptedKey: key === embedded?.key ? key : undefined }
}
