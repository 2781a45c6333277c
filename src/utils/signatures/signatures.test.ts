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

/** Its signed text was written by Python, with sorted keys and no blanks, and signed by OpenSSL. */
const FOREIGN = `{
  "signature": "rTLr0V1fQJZ1ufJos6neOoTA6ru1x3whRyYKeB2Bl3q3FRUi//QUvWyAZJksztUHxJj9n7vXK50tjKM6erQ0DQ==",
  "schemaVersion": 1, "scriptId": "SUP-2026-017", "issuedAt": "2026-12-24T08:00:00Z",
  "issuedBy": "Zoë \\"Support\\"", "description": "Löscht die doppelte Rechnung\\n– Zeile 2\\t€ 🚗",
  "operations": [{ "op": "setInvoiceNextNumber", "value": 42, "str": "0042" },
    { "op": "clearJobInvoiceLink", "jobIds": ["9", "10"] }],
  "notes": { "10": "b", "9": "a", "ä": null, "Z": true }
}`
const FOREIGN_KEY = 'MCowBQYDK2VwAyEAbtaMQCvn15CKkA6UsxW9Q4vf311DlzUa8wJ+0WJy2G0='

it('what other programs have written and signed is accepted', async () => {
  const { verifyEd25519Signature } = await import('./verifyEd25519Signature')
  const { signature, ...signed } = JSON.parse(FOREIGN)
  const message = canonicalSignatureJson(signed)
  expect(await verifyEd25519Signature(FOREIGN_KEY, message, signature)).toBe('valid')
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
