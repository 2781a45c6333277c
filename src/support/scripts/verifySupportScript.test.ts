import { generateKeyPairSync, sign } from 'node:crypto'
import { expect, it, vi } from 'vitest'
import { canonicalSignatureJson } from '../../utils/signatures/canonicalSignatureJson'

const { publicKey, privateKey } = generateKeyPairSync('ed25519')
vi.stubEnv(
  'VITE_SIGNATURE_PUBLIC_KEY',
  publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
)
const { verifySupportScript } = await import('./verifySupportScript')

const SCRIPT = {
  schemaVersion: 1,
  scriptId: 'mend-1',
  issuedAt: '2026-12-24T08:00:00Z',
  issuedBy: 'Support',
  description: 'Löscht den doppelten Rapport',
  operations: [{ op: 'deleteEstimateByReportNumber', reportNumber: 'AR-0042' }],
}

function signed(changes: object, changedAfterwards: object = {}) {
  const script = { ...SCRIPT, ...changes }
  const message = Buffer.from(canonicalSignatureJson(script))
  const signature = sign(null, message, privateKey).toString('base64')
  return JSON.stringify({ ...script, signature, ...changedAfterwards }, null, 2)
}

const CONTEXT = { currentCustomerId: 'b-7', currentRegion: 'CH', currentAppVersion: '4.26.63' }

it.each([
  ['a signed script', signed({}), undefined],
  ['one for this business', signed({ targetCustomerId: 'b-7', targetRegion: '' }), undefined],
  ['a beta of the needed version', signed({ minAppVersion: '4.26.63-rc1' }), undefined],
  ['no JSON', '{', 'invalid_json'],
  ['a list', '[]', 'invalid_shape'],
  ['a later format', signed({ schemaVersion: 2 }), 'unsupported_schema'],
  ['an unknown operation', signed({ operations: [{ op: 'toString' }] }), 'invalid_shape'],
  [
    'a number that is none',
    signed({ operations: [{ op: 'setInvoiceNextNumber', value: 0 }] }),
    'invalid_shape',
  ],
  [
    'an assignment without name',
    signed({ operations: [{ op: 'cancelSubAssignment', assignmentId: '' }] }),
    'invalid_shape',
  ],
  ['a changed text', signed({}, { description: 'Harmlos' }), 'bad_signature'],
  ['an added member', signed({}, { more: 1 }), 'bad_signature'],
  ['a forged one for others', signed({}, { targetCustomerId: 'b-8' }), 'bad_signature'],
  ['one for another business', signed({ targetCustomerId: 'b-8' }), 'wrong_customer'],
  ['one for another region', signed({ targetRegion: 'DE' }), 'wrong_region'],
  ['one for a later version', signed({ minAppVersion: '4.27' }), 'app_too_old'],
])('%s', async (_what, text, refusal) => {
  const verdict = await verifySupportScript(text, CONTEXT)
  expect(verdict.ok ? undefined : verdict.error).toBe(refusal)
})
