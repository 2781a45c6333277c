/*
 * Checks the form of generated keys and the way of a key into a named file and back.
 */
import { expect, test } from 'vitest'
import { generateEncryptionKey, nameKeyFile, readKeyFile, writeKeyFile } from './partnerKey'

test('a new key holds 32 random bytes in letters that survive any channel', () => {
  const key = generateEncryptionKey()
  // 32 bytes give 44 base64 characters, of which the last is padding and is cut off, leaving 43.
  expect(key).toMatch(/^PDR-[\w-]{43}$/)
  expect(generateEncryptionKey()).not.toBe(key)
})

test.each([
  ['Müller & Söhne AG', 'm-ller-s-hne-ag-schluessel.pdrkey'],
  ['', 'zelvano-schluessel.pdrkey'],
])('the key file of "%s" is named %s', (company, name) => expect(nameKeyFile(company)).toBe(name))

test('a key file comes back as it was written; anything else is none', () => {
  // The 22 characters after the prefix stand for 16 bytes, the shortest length accepted.
  const file = { company: 'Huber AG', key: 'PDR-AAECAwQFBgcICQoLDA0ODw' }
  expect(readKeyFile(writeKeyFile(file))).toEqual(file)
  for (const text of [
    'PDR-abc',
    '{"format":"other","key":"PDR-a"}',
    writeKeyFile({ ...file, key: 'a' }),
  ])
    expect(readKeyFile(text)).toBeUndefined()
})
