import { base64ToByteArray } from '../base64'

export type SignatureVerdict = 'valid' | 'invalid' | 'unverifiable'

const SIGNATURE_BYTES = 64
/** What stands before the key itself and names its kind. */
const KEY_HEADER_BYTES = 12

const importedKeys = new Map<string, Promise<CryptoKey>>()
let isBuiltIn = true

function importKey(publicKey: string) {
  const known = importedKeys.get(publicKey)
  if (known) return known
  const key = crypto.subtle.importKey('spki', base64ToByteArray(publicKey), 'Ed25519', false, [
    'verify',
  ])
  importedKeys.set(publicKey, key)
  key.catch(() => importedKeys.delete(publicKey))
  return key
}

/** Where the browser or Node.js can't do it, a library does. */
export async function verifyEd25519Signature(
  publicKey: string,
  message: string,
  signature: string,
): Promise<SignatureVerdict> {
  if (!publicKey) return 'unverifiable'
  const signed = decode(signature)
  if (signed?.length !== SIGNATURE_BYTES) return 'invalid'
  const bytes = new TextEncoder().encode(message)
  const tell = (isValid: boolean) => (isValid ? 'valid' : 'invalid')
  if (isBuiltIn) {
    try {
      const key = await importKey(publicKey)
      return tell(await crypto.subtle.verify('Ed25519', key, signed, bytes))
    } catch {
      isBuiltIn = false
    }
  }
  try {
    const { ed25519 } = await import('@noble/curves/ed25519.js')
    const rawKey = base64ToByteArray(publicKey).subarray(KEY_HEADER_BYTES)
    return tell(ed25519.verify(signed, bytes, rawKey, { zip215: false }))
  } catch {
    return 'unverifiable'
  }
}

function decode(base64: string) {
  try {
    return base64ToByteArray(base64)
  } catch {
    return undefined
  }
}
