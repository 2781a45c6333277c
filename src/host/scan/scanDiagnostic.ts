import type { ScanReplyDiagnostic } from './parseScanReply'
import type { NonJsonBody, ScanFailureClass } from './scanFailure'
import { DEFAULT_SCAN_MODELS, type ScanProvider } from './scanProviders'

/** How a scan went, to pass on to whoever helps: never what was read. */
export type ScanDiagnostic = {
  /** Null when something usable was read. */
  failureClass: ScanFailureClass | null
  provider: ScanProvider
  /** The model that was asked. */
  model: string
  /** The one that says it answered. */
  modelEcho: string | null
  httpStatus: number | null
  providerCode: string | null
  finishReason: string | null
  contentShape: ScanReplyDiagnostic['contentShape'] | null
  textLength: number | null
  completionTokens: number | null
  jsonSource: ScanReplyDiagnostic['jsonSource']
  refusalLike: boolean
  bodyHint: NonJsonBody['bodyHint'] | null
  /** 0 when nothing was sent. */
  attempts: number
}

export const createScanDiagnostic = (provider: ScanProvider, attempts = 0): ScanDiagnostic => ({
  failureClass: null,
  provider,
  model: DEFAULT_SCAN_MODELS[provider],
  modelEcho: null,
  httpStatus: null,
  providerCode: null,
  finishReason: null,
  contentShape: null,
  textLength: null,
  completionTokens: null,
  jsonSource: null,
  refusalLike: false,
  bodyHint: null,
  attempts,
})

export function mergeScanDiagnostic(
  diagnostic: ScanDiagnostic,
  { outcome: _outcome, ...reply }: ScanReplyDiagnostic,
): ScanDiagnostic {
  return { ...diagnostic, ...reply }
}

/** One line, which the user can copy. */
export function formatScanDiagnostic(
  diagnostic: ScanDiagnostic,
  labels: { chars: string; attempt: string },
) {
  const { model, modelEcho, failureClass, textLength, completionTokens } = diagnostic
  const named = (name: string, value: string | null) => value && `${name}=${value}`
  return [
    diagnostic.provider,
    modelEcho && modelEcho !== model ? `${model}→${modelEcho}` : model,
    diagnostic.httpStatus !== null && `HTTP ${diagnostic.httpStatus}`,
    named('code', diagnostic.providerCode),
    named('body', diagnostic.bodyHint),
    named('finish', diagnostic.finishReason),
    diagnostic.contentShape,
    textLength !== null && `${textLength} ${labels.chars}`,
    completionTokens !== null && `${completionTokens} tok`,
    named('json', diagnostic.jsonSource),
    failureClass ?? 'ok',
    failureClass === 'not_json' && diagnostic.refusalLike && 'refusal?',
    `${labels.attempt} ${diagnostic.attempts}`,
  ]
    .filter(Boolean)
    .join(' · ')
}
