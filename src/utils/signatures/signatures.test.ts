import { generateKeyPairSync, sign } from 'node:crypto'
import { afterEach, expect, it, vi } from 'vitest'
import { canonicalSignatureJson } from './canonicalSignatureJson'

afterEach(() => {
  vi.restoreAllMocks()
  vi.resetModules()
})

it.each([
  [{ b: 1, a: [true, null, 'ä"\n'] }, '{"a":[true,null,"ä\\"\\n"],"b":1}'],
  // A sorted object would put 9 before 10.
  [{ 9: 'x', 10: { z: 1.5, y: {} } }, '{"10":{"y":{},"z":1.5},"9":"x"}'],
])('writes %j in the one way that is signed', (value, text) => {
  expect(canonicalSignatureJson(value)).toBe(text)
})

const { publicKey, privateKey } = generateKeyPairSync('ed25519')
const KEY = publicKey.export({ type: 'spki', format: 'der' }).toString('base64')
const signText = (text: string) => sign(null, Buffer.from(text), privateKey).toString('base64')

it.each(['the platform', 'a library'])('%s knows a signature from a forged one', async (who) => {
  if (who === 'a library') vi.spyOn(crypto.subtle, 'importKey').mockRejectedValue(new Error('no'))
  const { verifyEd25519Signature } = await import('./verifyEd25519Signature')
  const good = signText('{"a":1}')
  expect(KEY).toHaveLength(60)
  expect(await verifyEd25519Signature(KEY, '{"a":1}', good)).toBe('valid')
  expect(await verifyEd25519Signature(KEY, '{"a": 1}', good)).toBe('invalid')
  expect(await verifyEd25519Signature(KEY, '{"a":1}', good.slice(4))).toBe('invalid')
  expect(await verifyEd25519Signature(KEY, '{"a":1}', '?')).toBe('invalid')
  expect(await verifyEd25519Signature('', '{"a":1}', good)).toBe('unverifiable')
})
