/*
 * Picks the translated text for a failed scan, from a table by failure class with exceptions that
 * are checked first.
 */
import type { ScanKind } from '../../host/scan/buildScanRequest'
import type { ScanDiagnostic } from '../../host/scan/scanDiagnostic'
import type { ScanFailureClass } from '../../host/scan/scanFailure'
import type { TextKey, TextTable } from '../../locales/types'

/**
 * The type asks for an entry for each failure class, so a new class without a text does not
 * compile.
 */
const TEXTS: { [Failure in ScanFailureClass]: TextKey } = {
  auth: 'scanAuthError',
  config: 'scanFailConfig',
  rate_limit: 'scanFailRateLimit',
  timeout: 'scanFailTimeout',
  transport: 'scanFailTransport',
  bad_body: 'scanFailBadBody',
  provider_error: 'scanFailProviderError',
  provider_rejected: 'scanFailProviderRejected',
  no_content: 'scanFailNoContent',
  not_json: 'scanFailNotJson',
  truncated: 'scanFailTruncated',
  empty: 'scanNothingFound',
  sanitized_empty: 'scanFailSanitizedEmpty',
}

/** Says how to go on. */
export function scanFailureText(
  t: TextTable,
  mode: ScanKind,
  failure: ScanFailureClass | 'unknown',
  diagnostic: ScanDiagnostic | null,
) {
  // Has to come first, since `unknown` has no entry in the table.
  if (failure === 'unknown') return t.scanError
  const isReply = failure === 'no_content' || failure === 'not_json'
  // Only a reply without usable content is taken for a refusal; other failures keep their own
  // text, whatever `refusalLike` says.
  if (isReply && diagnostic?.refusalLike) return t.scanFailRefusal
  if (failure === 'empty' && mode === 'vin') return t.scanVinNothingFound
  return t[TEXTS[failure]]
}
