import { isRecord } from '../../engine/values'
import { canonicalSignatureJson } from '../../utils/signatures/canonicalSignatureJson'
import { SIGNATURE_PUBLIC_KEY } from '../../utils/signatures/publicKey'
import { verifyEd25519Signature } from '../../utils/signatures/verifyEd25519Signature'
import { compareVersionParts, parseVersionParts } from '../../utils/versions'
import { isValidSupportScriptShape, type SupportScript } from './supportScript'

const SUPPORTED_SUPPORT_SCRIPT_SCHEMAS = [1]

export type SupportScriptRefusal =
  | 'invalid_json'
  | 'invalid_shape'
  | 'unsupported_schema'
  | 'bad_signature'
  | 'verify_unavailable'
  | 'wrong_customer'
  | 'wrong_region'
  | 'app_too_old'

export type SupportScriptVerdict =
  { ok: true; script: SupportScript } | { ok: false; error: SupportScriptRefusal; detail?: string }

/** Whom a script would run for. */
export type SupportScriptContext = {
  currentCustomerId?: string | undefined
  currentRegion?: string | undefined
  currentAppVersion?: string | undefined
}

const refuse = (error: SupportScriptRefusal, detail?: string): SupportScriptVerdict => ({
  ok: false,
  error,
  ...(detail !== undefined && { detail }),
})

function parse(text: string): { value?: unknown } {
  try {
    return { value: JSON.parse(text) }
  } catch {
    return {}
  }
}

/** What runs later is the very object that was checked here. */
export async function verifySupportScript(
  text: string,
  context: SupportScriptContext,
): Promise<SupportScriptVerdict> {
  const parsed = parse(text)
  if (!('value' in parsed)) return refuse('invalid_json')
  const { value } = parsed
  if (!isRecord(value) || typeof value.schemaVersion !== 'number') return refuse('invalid_shape')
  if (!SUPPORTED_SUPPORT_SCRIPT_SCHEMAS.includes(value.schemaVersion))
    return refuse('unsupported_schema', String(value.schemaVersion))
  if (!isValidSupportScriptShape(value)) return refuse('invalid_shape')

  const { signature, ...signed } = value
  const message = canonicalSignatureJson(signed)
  const verdict = await verifyEd25519Signature(SIGNATURE_PUBLIC_KEY, message, signature)
  if (verdict === 'unverifiable') return refuse('verify_unavailable')
  if (verdict === 'invalid') return refuse('bad_signature')

  // After the signature: a forged script is never called one for another business.
  const { targetCustomerId, targetRegion, minAppVersion } = value
  const { currentCustomerId = '', currentRegion = '', currentAppVersion } = context
  if (targetCustomerId && targetCustomerId !== currentCustomerId) return refuse('wrong_customer')
  if (targetRegion && targetRegion !== currentRegion) return refuse('wrong_region')
  if (minAppVersion && currentAppVersion && isOlder(currentAppVersion, minAppVersion))
    return refuse('app_too_old')
  return { ok: true, script: value }
}

const isOlder = (version: string, than: string) =>
  compareVersionParts(parseVersionParts(version), parseVersionParts(than)) < 0
