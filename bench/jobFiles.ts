/*
 * Holds two costs of encrypted job files against limits. Writing a package of 30 photos is
 * compared with decoding and encrypting the same bytes in one go, and trying 50 wrong keys on a
 * file of 100 MB with opening it by the right one. All inputs are made beforehand, so that the
 * clock covers only the work in question.
 */
import { generateEncryptionKey } from '../src/records/contacts/partnerKey'
import { encryptBlob, openSubJobBuffer } from '../src/records/jobFiles/container'
import { packPhotos } from '../src/storage/jobFiles/packagePhotos'
import { writePackage } from '../src/storage/jobFiles/writePackage'
import { base64ToByteArray, bytesToBase64 } from '../src/utils/base64'
import { bestTime } from './shared/bestTime'
import { report } from './shared/report'

const PHOTOS = 30
const PHOTO_BYTES = 400_000
/** For these keys, a file that is worth not being decrypted with each of them. */
const KEYS = 50
const LARGE_BYTES = 100_000_000
const ROUNDS = 7
/** Times as long as decoding and encrypting the same bytes alone. */
const ALLOWED_TO_WRITE = 3
/** Part of one decryption. */
const ALLOWED_TO_FIND_KEY = 0.2

const photos = Array.from({ length: PHOTOS }, (_, index) => {
  // The pattern depends on the index, so no two photos are alike: byte 10 of photo 2 is (310 + 2)
  // % 251 = 61.
  const bytes = new Uint8Array(PHOTO_BYTES).map((_byte, at) => (at * 31 + index) % 251)
  // Every JPEG begins with these three bytes.
  bytes.set([255, 216, 255])
  return { id: `${index}`, compressedDataUrl: `data:image/jpeg;base64,${bytesToBase64(bytes)}` }
})
const key = generateEncryptionKey()

const timeOf = (work: () => Promise<unknown>) => bestTime(ROUNDS, work)

/**
 * The least that writing has to do: cut off the head of each data URL at its comma, decode the
 * rest, join all photos and encrypt them once. Making the key is timed too.
 */
async function decodeAndEncrypt() {
  const decoded = photos.map(({ compressedDataUrl }) =>
    base64ToByteArray(compressedDataUrl.slice(compressedDataUrl.indexOf(',') + 1)),
  )
  const bytes = new Uint8Array(await new Blob(decoded).arrayBuffer())
  const cipherKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
  ])
  await crypto.subtle.encrypt({ name: 'AES-GCM', iv: new Uint8Array(12) }, cipherKey, bytes)
}

/**
 * Packing the photos is inside the function, so that it counts as part of writing.
 */
const write = async () => writePackage({ manifest: {}, photos: await packPhotos(photos), key })

const zip = new Uint8Array(LARGE_BYTES)
// The bytes with which a ZIP archive without entries begins. All others stay zero.
zip.set([80, 75, 5, 6])
const file = await encryptBlob(zip, key)
const others = Array.from({ length: KEYS }, generateEncryptionKey)

const alone = await timeOf(decodeAndEncrypt)
const writing = await timeOf(write)
/**
 * The only key fits, so the whole file is decrypted.
 */
const opening = await timeOf(() => openSubJobBuffer(file, [key]))
// None of them fits, so that nothing is decrypted but the first signs.
const searching = await timeOf(() => openSubJobBuffer(file, others).catch(() => undefined))

// Up to three times the bare work is left for packing and for building the file.
report('writing a job file, beside encrypting alone', writing / alone, {
  unit: '×',
  atMost: ALLOWED_TO_WRITE,
})
// The limit is for all keys together: if one decryption takes 100 ms, the 50 keys may take 20 ms,
// or 0.4 ms each.
report(`trying ${KEYS} keys, beside one decryption`, searching / opening, {
  unit: '×',
  atMost: ALLOWED_TO_FIND_KEY,
})
