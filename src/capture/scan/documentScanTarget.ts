import type { ScanKind } from '../../host/scan/buildScanRequest'
import type { VehicleScanField } from '../../host/scan/vehicleScanResult'
import { createTarget } from '../../state/createTarget'

/** What the user has confirmed; empty fields are left out. */
export type ScannedFields = { [Field in VehicleScanField]?: string }

type DocumentScan = {
  mode: ScanKind
  /** What the job holds already. */
  current: ScannedFields
  onApply: (fields: ScannedFields) => void
}

export const documentScanTarget = createTarget<DocumentScan>()
