import { isRecord } from '../../engine/values'
import type { ScanDiagnostic } from './scanDiagnostic'
import type { ScanFailureClass } from './scanFailure'

/** No reply came that could be read; `diagnostic.failureClass` says why. */
export type ScanError = Error & { code: ScanFailureClass; diagnostic: ScanDiagnostic }

export function createScanError(
  code: ScanFailureClass,
  message: string,
  diagnostic: ScanDiagnostic,
): ScanError {
  const error = new Error(message || code)
  const failureClass = diagnostic.failureClass ?? code
  return Object.assign(error, {
    name: 'ScanError',
    code,
    diagnostic: { ...diagnostic, failureClass },
  })
}

export const isScanError = (failure: unknown): failure is ScanError =>
  isRecord(failure) && failure.name === 'ScanError' && isRecord(failure.diagnostic)
