/*
 * Writes one activity entry for a scan, whether it succeeded or failed. The summary is a German
 * sentence filled with the provider, the names of the fields and the reason; the metadata carries
 * the same facts along with the technical details of the diagnostic. There, `region` belongs to
 * the provider, while `country` comes from the settings.
 */
import type { ScanKind } from '../../host/scan/buildScanRequest'
import { getScanProvider } from '../../host/scan/scanAccess'
import { createScanDiagnostic, type ScanDiagnostic } from '../../host/scan/scanDiagnostic'
import type { ScanFailureClass } from '../../host/scan/scanFailure'
import { DOC_SCAN_PROVIDERS } from '../../host/scan/scanProviders'
import type { VehicleScanField } from '../../host/scan/vehicleScanResult'
import { auditLog } from '../../locales/de/auditLog'
import type { AppSettings } from '../../records/types/settings'
import { buildUserActor } from '../../storage/audit/auditActors'
import { auditService } from '../../storage/audit/auditService'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { Orientation } from '../geometry/rects'
import type { ScanOrigin } from '../geometry/scanOrigin'

/**
 * Apart from `mode`, whatever is in here is spread into the metadata as it is, so a field added to
 * this type ends up in the log.
 */
type Scan = {
  mode: ScanKind
  docOrigin: ScanOrigin | null
  orientation: Orientation
  redactionApplied: boolean
  croppedNotFull: boolean
}

/**
 * `failureClass` is null only for a scan that was read; `unknown` stands for a failure without a
 * class and is logged as failed.
 */
type Result = {
  fieldsReturned: readonly VehicleScanField[]
  failureClass: ScanFailureClass | 'unknown' | null
  diagnostic: ScanDiagnostic | null
}

/** That a photo left the house, and which fields came back: never their values. */
export function logScan(settings: AppSettings, { mode, ...scan }: Scan, result: Result) {
  const { fieldsReturned, failureClass } = result
  const provider = getScanProvider(settings)
  // Without a diagnostic a fresh one for the provider fills in, so the entry keeps the same shape.
  // Only `attempts` is taken from the real diagnostic and becomes null without one.
  const { httpStatus, providerCode, finishReason, contentShape, textLength, ...diagnostic } =
    result.diagnostic ?? createScanDiagnostic(provider)
  const { completionTokens, jsonSource, modelEcho, refusalLike } = diagnostic
  const isRead = failureClass === null
  // Not awaited: the scan goes on without waiting for the entry to be stored.
  void auditService.logActivity({
    ...buildUserActor(undefined),
    entityType: 'settings',
    entityId: 'doc-scan',
    eventCategory: 'system',
    eventName: isRead ? 'docscan.completed' : 'docscan.failed',
    region: settings.region || 'CH',
    severity: 'info',
    summary: fillPlaceholders(isRead ? auditLog.logScanned : auditLog.logScanFailed, {
      scan: mode === 'vin' ? auditLog.logScanVin : auditLog.logScanVehicle,
      provider,
      fields: fieldsReturned.join(', ') || auditLog.logNone,
      reason: String(failureClass),
    }),
    metadata: {
      provider,
      scanKind: mode,
      region: DOC_SCAN_PROVIDERS.find(({ id }) => id === provider)?.region,
      country: settings.region || null,
      ...scan,
      fieldsReturned,
      success: isRead,
      failureClass,
      httpStatus,
      providerCode,
      finishReason,
      contentShape,
      textLength,
      completionTokens,
      jsonSource,
      attempts: result.diagnostic?.attempts ?? null,
      modelEcho,
      refusalLike,
    },
  })
}
