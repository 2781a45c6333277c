import { IdCard, ScanBarcode } from 'lucide-react'
import { documentScanTarget } from '../../capture/scan/documentScanTarget'
import type { ScanKind } from '../../host/scan/buildScanRequest'
import { isScanHost, isScanReady } from '../../host/scan/scanAccess'
import { useI18n } from '../../locales/LocaleProvider'
import { reachJob, takeUpJob, useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { IconButton } from '../../ui/IconButton'
import { useIsPriceLocked } from '../shared/useLinkedInvoice'
import { applyScan, readScannedFields } from './applyScan'

/** Only where a scan can work; the settings say what is missing. */
export function ScanButtons() {
  const { t } = useI18n()
  const isReady = useSettings(isScanReady)
  const isPriceLocked = useIsPriceLocked()
  if (!isReady || !isScanHost()) return null
  function open(mode: ScanKind) {
    const job = useOpenJob.getState()
    documentScanTarget.open({
      mode,
      current: readScannedFields(job),
      onApply(fields) {
        // Another one may have been opened meanwhile.
        const session = reachJob(job)
        takeUpJob((one) => one.session === session)
        applyScan(fields, isPriceLocked)
      },
    })
  }
  return (
    <>
      <IconButton icon={ScanBarcode} label={t.scanVinModalTitle} onClick={() => open('vin')} />
      <IconButton icon={IdCard} label={t.scanModalTitle} onClick={() => open('fahrzeugausweis')} />
    </>
  )
}
