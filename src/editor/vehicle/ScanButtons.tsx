import { IdCard, ScanBarcode } from 'lucide-react'
import { documentScanTarget } from '../../capture/scan/documentScanTarget'
import { useSettings } from '../../data/state/settings'
import type { ScanKind } from '../../host/scan/buildScanRequest'
import { isScanHost, isScanReady } from '../../host/scan/scanAccess'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { useIsPriceLocked } from '../shared/useLinkedInvoice'
import { applyScan, readScannedFields } from './applyScan'

/** Only where a scan can work; the settings say what is missing. */
export function ScanButtons() {
  const { t } = useI18n()
  const isReady = useSettings(isScanReady)
  const isPriceLocked = useIsPriceLocked()
  if (!isReady || !isScanHost()) return null
  const open = (mode: ScanKind) =>
    documentScanTarget.open({
      mode,
      current: readScannedFields(),
      onApply: (fields) => applyScan(fields, isPriceLocked),
    })
  return (
    <>
      <IconButton icon={ScanBarcode} label={t.scanVinModalTitle} onClick={() => open('vin')} />
      <IconButton icon={IdCard} label={t.scanModalTitle} onClick={() => open('fahrzeugausweis')} />
    </>
  )
}
