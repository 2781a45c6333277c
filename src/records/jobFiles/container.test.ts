/*
 * Checks both layers of a job file through real encryption: the exact bytes of the container, the
 * key forms it opens with, and which error each kind of failure gives. The first tests call
 * encryptBlob and decryptBlob directly. The later ones go through openSubJobBuffer, which picks a
 * fitting key before it decrypts the whole.
 */
import { createHash } from 'node:crypto'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { generateEncryptionKey } from '../contacts/partnerKey'
import {
  DAMAGED,
  decryptBlob,
  encryptBlob,
  INVALID_KEY,
  openSubJobBuffer,
  readEmbeddedKey,
  WRONG_KEY,
  wrapWithEmbeddedKey,
} from './container'

const KEY = 'PDR-AAECAwQFBgcICQoLDA0ODxAREhMUFRYXGBkaGxwdHh8'
/** No file in it. */
const EMPTY_ZIP = new Uint8Array(22)
// An archive without files begins like this. Without one of the known ZIP beginnings no key would
// count as fitting.
EMPTY_ZIP.set([0x50, 0x4b, 5, 6])

/**
 * Works on a copy, so the file itself stays intact for the other cases.
 */
const withByte = (bytes: Uint8Array<ArrayBuffer>, at: number, change: (byte: number) => number) =>
  bytes.map((byte, index) => (index === at ? change(byte) : byte))

// Otherwise the fixed IV of the first test would reach the next one, which expects two encryptions
// to differ.
afterEach(() => vi.restoreAllMocks())

describe('the encrypted container', () => {
  it('has the bytes that other installations read', async () => {
    // With a random IV the hash below would change on every run.
    vi.spyOn(crypto, 'getRandomValues').mockImplementation((bytes) => {
      const iv = bytes as unknown as Uint8Array
      iv.set(iv.map((_, index) => 0xa0 + index))
      return bytes
    })
    const file = await encryptBlob(EMPTY_ZIP, KEY)
    // 11 bytes of magic, 1 of version, 12 of IV, 22 of content and 16 of tag.
    expect(file).toHaveLength(62)
    expect(createHash('sha256').update(file).digest('hex')).toBe(
      'b9f22ae5888f5ef0e247e87b5c6ab03d342841eb1b296191dbd4e7388c42c22c',
    )
  })

  it('opens with the key in each of its forms, and each file is another one', async () => {
    const shortKey = 'PDR-AAECAwQFBgcICQoLDA0ODw'
    for (const key of [KEY, KEY.slice(4), shortKey, generateEncryptionKey()]) {
      const [file, again] = [await encryptBlob(EMPTY_ZIP, key), await encryptBlob(EMPTY_ZIP, key)]
      expect(file).not.toEqual(again)
      expect(await decryptBlob(file, `PDR-${key.replace('PDR-', '')}`)).toEqual(EMPTY_ZIP)
      expect(await decryptBlob(again, key)).toEqual(EMPTY_ZIP)
    }
  })

  it('names what keeps it from being opened', async () => {
    const file = await encryptBlob(EMPTY_ZIP, KEY)
    // The shortest container has 40 bytes, 24 before the content and 16 of tag, so 39 are too few.
    // Byte 11 holds the version. 'PDR-AAEC' can be decoded, but three bytes are no AES key.
    const cases = [
      [file.slice(0, 39), KEY, 'File too short to be a valid encrypted .zelvano'],
      [withByte(file, 11, () => 2), KEY, 'Unsupported encryption version: 2'],
      [file, 'PDR-not a key', INVALID_KEY],
      [file, 'PDR-AAEC', INVALID_KEY],
      [file, generateEncryptionKey(), WRONG_KEY],
    ] as const
    for (const [bytes, key, message] of cases) {
      await expect(decryptBlob(bytes, key)).rejects.toThrow(message)
    }
  })
})

describe('opening a job file', () => {
  const other = generateEncryptionKey()

  it('takes the key that travels with it, or one of those that are known', async () => {
    const file = await encryptBlob(EMPTY_ZIP, KEY)
    const opened = { encrypted: true, zip: EMPTY_ZIP, key: KEY }
    expect(await openSubJobBuffer(wrapWithEmbeddedKey(file, KEY))).toEqual({
      ...opened,
      adoptedKey: KEY,
    })
    // A text that is no key is passed over and doesn't end the search.
    expect(await openSubJobBuffer(file, [other, 'no key', KEY])).toEqual(opened)
    // The sender has renewed his key since.
    expect(await openSubJobBuffer(wrapWithEmbeddedKey(file, other), [KEY])).toEqual(opened)
    expect(await openSubJobBuffer(file)).toEqual({ encrypted: true })
    // Even with an empty list there is a candidate, the embedded key, so this throws where a file
    // without any key merely reports that it is encrypted.
    for (const keys of [[], [other]]) {
      await expect(openSubJobBuffer(wrapWithEmbeddedKey(file, other), keys)).rejects.toThrow(
        WRONG_KEY,
      )
    }
  })

  it('tells a damaged file from a wrong key', async () => {
    const file = await encryptBlob(EMPTY_ZIP, KEY)
    // Byte 40 lies in the content, behind the four bytes by which a key is tried. The right key
    // therefore still fits, and only the full decryption fails.
    const damaged = withByte(file, 40, (byte) => byte ^ 1)
    await expect(openSubJobBuffer(damaged, [other, KEY])).rejects.toThrow(DAMAGED)
    await expect(openSubJobBuffer(damaged, [other])).rejects.toThrow(WRONG_KEY)
  })

  it('reads a package that is not encrypted, with a key in front of it or not', async () => {
    expect(await openSubJobBuffer(EMPTY_ZIP, [KEY])).toEqual({ encrypted: false, zip: EMPTY_ZIP })
    expect(await openSubJobBuffer(wrapWithEmbeddedKey(EMPTY_ZIP, KEY))).toEqual({
      encrypted: false,
      zip: EMPTY_ZIP,
      adoptedKey: KEY,
    })
  })

  it('overlooks a key that is cut short', () => {
    // One byte less than the length field announces.
    const cut = wrapWithEmbeddedKey(new Uint8Array(), KEY).slice(0, -1)
    expect(readEmbeddedKey(cut)).toBeUndefined()
    // One more than the two length bytes can hold.
    expect(() => wrapWithEmbeddedKey(EMPTY_ZIP, 'x'.repeat(65_536))).toThrow(
      'Key too long to embed',
    )
  })
})
