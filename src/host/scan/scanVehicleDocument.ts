import { isRecord } from '../../engine/values'
import { errorText } from '../../utils/errorText'
import { parseJsonOrNull } from '../../utils/json'
import { bridgeFetch } from '../bridgeFetch'
import type { ScanDocumentRequest, ScanKind, ScanRetryHint } from './buildScanRequest'
import { parseRegistrationReply, parseVinReply, type ScanReplyDiagnostic } from './parseScanReply'
import { createScanDiagnostic, mergeScanDiagnostic, type ScanDiagnostic } from './scanDiagnostic'
import { createScanError } from './scanError'
import {
  classifyScanFailure,
  classifyScanTransportFailure,
  type NonJsonBody,
  type ScanFailureClass,
} from './scanFailure'
import type { ScanProvider } from './scanProviders'
import {
  isVehicleScanEmpty,
  type ScannedVehicle,
  vehicleOfRegistration,
  vehicleOfVin,
} from './vehicleScanResult'

export type ScanArguments = {
  provider: ScanProvider
  apiKey: string
  /** Bare base64 */
  imageBase64: string
  mimeType: string
  country?: string | undefined
  accountId?: string | undefined
  scanKind?: ScanKind
  /** False where one answer says enough. */
  retry?: boolean
  /** Called when a second one begins. */
  onAttempt?: (attempt: number) => void
}

export type VehicleScanResult = ScannedVehicle & { diagnostic: ScanDiagnostic }

/** Whoever waited longer for a first answer does not wait for a second one. */
const SCAN_RETRY_WINDOW_MS = 45_000

async function callRoute(request: ScanDocumentRequest, diagnostic: ScanDiagnostic) {
  try {
    const response = await bridgeFetch('/api/scan-document', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: request,
    })
    return { status: response.status, isOk: response.ok, text: await response.text() }
  } catch (failure) {
    const isTimeout = classifyScanTransportFailure(failure) === 'timeout'
    throw createScanError(isTimeout ? 'timeout' : 'transport', errorText(failure), diagnostic)
  }
}

/** Throws where there is nothing to read in. */
async function askRoute(request: ScanDocumentRequest, started: ScanDiagnostic) {
  const { status, isOk, text } = await callRoute(request, started)
  const diagnostic = { ...started, httpStatus: status }
  const body = parseJsonOrNull(text)
  if (body === null && text.trim() !== 'null') {
    throw createScanError('bad_body', 'non-json transport reply', diagnostic)
  }
  const { error, kind, bodyHint } = isRecord(body) ? body : {}
  if (isOk && !error) return { body, diagnostic }
  const transportKind = kind === 'timeout' || kind === 'network' ? kind : null
  const { failureClass, providerCode } = classifyScanFailure(status, body, transportKind)
  throw createScanError(failureClass, `${failureClass} (HTTP ${status})`, {
    ...diagnostic,
    providerCode,
    bodyHint: typeof bodyHint === 'string' ? (bodyHint as NonJsonBody['bodyHint']) : null,
  })
}

function failureClassOf(
  { outcome }: ScanReplyDiagnostic,
  vehicle: ScannedVehicle,
): ScanFailureClass | null {
  if (outcome !== 'ok') return outcome
  return isVehicleScanEmpty(vehicle) ? 'sanitized_empty' : null
}

function readReply(provider: ScanProvider, scanKind: ScanKind | undefined, body: unknown) {
  if (scanKind === 'vin') {
    const { fields, diagnostic } = parseVinReply(provider, body)
    return { vehicle: vehicleOfVin(fields), reply: diagnostic }
  }
  const { fields, diagnostic } = parseRegistrationReply(provider, body)
  return { vehicle: vehicleOfRegistration(fields), reply: diagnostic }
}

async function scanDocumentOnce(
  { retry: _retry, onAttempt: _onAttempt, country, accountId, ...scan }: ScanArguments,
  attempt: number,
  retryHint?: ScanRetryHint,
): Promise<VehicleScanResult> {
  const request: ScanDocumentRequest = {
    ...scan,
    ...(country && { country }),
    ...(accountId && { accountId }),
    ...(retryHint && { strictJson: true, retryHint }),
  }
  const asked = await askRoute(request, createScanDiagnostic(scan.provider, attempt))
  const { vehicle, reply } = readReply(scan.provider, scan.scanKind, asked.body)
  const diagnostic = mergeScanDiagnostic(asked.diagnostic, reply)
  return { ...vehicle, diagnostic: { ...diagnostic, failureClass: failureClassOf(reply, vehicle) } }
}

const hintFor = (failure: ScanFailureClass): ScanRetryHint =>
  failure === 'empty' || failure === 'sanitized_empty' ? 'empty' : 'format'

/**
 * Reads one photo. An answer without usable values is asked for once more, in stricter words; what
 * the provider itself refuses is never sent again.
 */
export async function scanVehicleDocument(scan: ScanArguments): Promise<VehicleScanResult> {
  const unsent = createScanDiagnostic(scan.provider)
  if (!scan.apiKey.trim()) throw createScanError('auth', 'missing key', unsent)
  if (!scan.imageBase64) throw createScanError('transport', 'missing image', unsent)
  const startedAt = Date.now()
  const first = await scanDocumentOnce(scan, 1)
  const { failureClass } = first.diagnostic
  const isLate = Date.now() - startedAt > SCAN_RETRY_WINDOW_MS
  if (!failureClass || scan.retry === false || isLate) return first
  scan.onAttempt?.(2)
  return scanDocumentOnce(scan, 2, hintFor(failureClass))
}
