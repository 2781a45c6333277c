/*
 * Offers the ways to begin a scan: the camera, an image file, a phone, or typing the data by hand.
 * A chosen file goes straight to the scan, while the other ways are callbacks, so that the parent
 * decides what opens. Which buttons appear depends on what the device and the settings allow; the
 * file button and manual entry are there in any case.
 */
import { Camera, ImagePlus, QrCode } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { Notice } from '../../ui/Notice'
import { useCameraAvailability } from '../camera/useCameraAvailability'
import { usePhoneAvailability } from '../phone/usePhoneAvailability'
import { OriginToggle } from './OriginToggle'
import type { DocumentScanState } from './useDocumentScan'

type Props = {
  scan: DocumentScanState
  /**
   * When true, an error stands above the buttons, which all stay usable for another try.
   */
  isUnreadable: boolean | undefined
  onCamera: () => void
  onPhone: () => void
  onManual: () => void
}

/** Where the photo comes from. */
export function CaptureStep({ scan, isUnreadable, onCamera, onPhone, onManual }: Props) {
  const { t } = useI18n()
  // Without a camera the file button takes over: it becomes the primary one, gets the focus and is
  // asked to capture. So exactly one button is primary either way.
  const { hasCamera } = useCameraAvailability()
  // Camera and phone together make three buttons in two columns, so the camera button then spans
  // both and the other two share the row below.
  const hasPhone = usePhoneAvailability()
  // Changes the wording only: a document scan adds the privacy note to the line about owner data.
  const isVin = scan.mode === 'vin'
  return (
    <div className="grid gap-4">
      <div className="flex flex-wrap items-center justify-between gap-x-4 gap-y-2">
        <p className="min-w-0 flex-1 basis-60">
          {isVin ? t.scanVinCapturePrompt : t.scanCapturePrompt}
        </p>
        <OriginToggle scan={scan} />
      </div>
      {isUnreadable && <Notice tone="error">{t.certImageUploadError}</Notice>}
      <div className="grid gap-2 sm:grid-cols-2">
        {hasCamera && (
          <Button
            autoFocus
            variant="primary"
            size="lg"
            icon={Camera}
            className={hasPhone ? 'sm:col-span-2' : undefined}
            onClick={onCamera}
          >
            {t.scanCapture}
          </Button>
        )}
        <FileButton
          accept="image/*"
          capture={!hasCamera}
          size="lg"
          icon={ImagePlus}
          variant={hasCamera ? 'secondary' : 'primary'}
          autoFocus={!hasCamera}
          onFiles={([file]) => void scan.takePhoto(file)}
        >
          {t.scanUpload}
        </FileButton>
        {hasPhone && (
          <Button size="lg" icon={QrCode} onClick={onPhone}>
            {t.scanQrFromPhone}
          </Button>
        )}
      </div>
      <p className="text-ink-soft text-xs">
        {isVin ? t.scanVinNoOwnerData : `${t.scanNoOwnerData} ${t.scanPrivacyNote}`}
      </p>
      <Button size="sm" variant="ghost" className="-ml-2 justify-self-start" onClick={onManual}>
        {t.scanManualEntry}
      </Button>
    </div>
  )
}
