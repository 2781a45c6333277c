/*
 * Shows why a scan failed and offers the ways on from there. The failure, the mode and the
 * diagnostic choose the notice; a diagnostic also gives a line of details that can be copied. If
 * nothing was read in a cropped document, a button switches the frames to the whole image and
 * leads back to the crop step, without starting a scan by itself.
 */
import { useState } from 'react'
import { formatScanDiagnostic } from '../../host/scan/scanDiagnostic'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { copyTextToClipboard } from '../../utils/clipboard'
import { scanFailureText } from './scanFailureText'
import type { DocumentScanState, ScanStep } from './useDocumentScan'

type Props = { scan: DocumentScanState; step: Extract<ScanStep, { name: 'error' }> }

export function ErrorStep({ scan, step: { failure, diagnostic } }: Props) {
  const { t } = useI18n()
  const [isCopied, setCopied] = useState(false)
  const labels = { chars: t.scanDiagChars, attempt: t.scanDiagAttempt }
  const details = diagnostic && formatScanDiagnostic(diagnostic, labels)
  const isNothingRead = failure === 'empty' || failure === 'sanitized_empty'
  // With `isWhole` already true the retry would send the same picture again. Without a shot the
  // comparison with false fails too, so the button stays hidden.
  const canTryWhole = scan.mode !== 'vin' && isNothingRead && scan.shot?.frames.isWhole === false
  function tryWhole() {
    scan.setFrames((frames) => ({ ...frames, isWhole: true }))
    scan.backToCrop()
  }
  return (
    <div className="grid gap-3">
      <Notice tone="error">{scanFailureText(t, scan.mode, failure, diagnostic)}</Notice>
      {canTryWhole && (
        <Button className="justify-self-start" onClick={tryWhole}>
          {t.scanRetryFullImage}
        </Button>
      )}
      {details && (
        <div className="text-ink-soft flex flex-wrap items-center gap-x-3 gap-y-1 text-xs">
          <p className="min-w-0 flex-1 basis-60 wrap-anywhere">
            {t.scanDiagTitle}: {details}
          </p>
          <Button
            size="sm"
            variant="ghost"
            onClick={() => void copyTextToClipboard(details).then(setCopied)}
          >
            {isCopied ? t.scanDetailsCopied : t.scanCopyDetails}
          </Button>
        </div>
      )}
    </div>
  )
}
