import { normalizeLicensePlate } from './guardScannedFields'
import type { ScanDiagnostic } from './scanDiagnostic'
import { isScanError } from './scanError'
import type { ScanFailureClass } from './scanFailure'
import {
  type ScanArguments,
  scanVehicleDocument,
  type VehicleScanResult,
} from './scanVehicleDocument'

export type ScanTestOutcome =
  | 'ok'
  /** The way there works, but the model saw nothing in the test document. */
  | 'ok_no_read'
  | 'format'
  | 'auth'
  | 'config'
  | 'quota'
  | 'network'
  | 'failed'

export type ScanTestResult = { outcome: ScanTestOutcome; diagnostic: ScanDiagnostic | null }

const OUTCOMES: { [Failure in ScanFailureClass]?: ScanTestOutcome } = {
  auth: 'auth',
  config: 'config',
  rate_limit: 'quota',
  timeout: 'network',
  transport: 'network',
  bad_body: 'network',
  empty: 'ok_no_read',
  sanitized_empty: 'ok_no_read',
  no_content: 'format',
  not_json: 'format',
  truncated: 'format',
}

const plateCompareKey = (plate: string | null) =>
  (normalizeLicensePlate(plate) ?? '').replace(/[\s-]/g, '')

function outcomeOf({ diagnostic, licensePlate }: VehicleScanResult, expectedPlate: string) {
  if (diagnostic.failureClass) return OUTCOMES[diagnostic.failureClass] ?? 'failed'
  const isRead = plateCompareKey(licensePlate) === plateCompareKey(expectedPlate)
  return isRead ? 'ok' : 'ok_no_read'
}

/** Tells whether key and provider work, by one scan of a document whose plate is known. */
export async function runScanSelfTest(
  scan: ScanArguments,
  expected: { licensePlate: string },
): Promise<ScanTestResult> {
  try {
    const result = await scanVehicleDocument({ ...scan, retry: false })
    return { outcome: outcomeOf(result, expected.licensePlate), diagnostic: result.diagnostic }
  } catch (failure) {
    if (!isScanError(failure)) return { outcome: 'failed', diagnostic: null }
    return { outcome: OUTCOMES[failure.code] ?? 'failed', diagnostic: failure.diagnostic }
  }
}
