/*
 * Leads from a photo to vehicle data in steps: capture, crop, processing, and then confirm or
 * error. useDocumentScan owns the step and the photo; this component shows the view for the step,
 * gives the submit button its meaning, and keeps what the user typed. The camera and phone dialogs
 * take the place of the scan dialog while they are open, and each hands its photo to the scan.
 * Confirming passes the merged fields to `onApply` and closes the target.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Spinner } from '../../ui/Spinner'
import { CameraCaptureModal } from '../camera/CameraCaptureModal'
import { PhotoCompanionModal } from '../phone/PhotoCompanionModal'
import { CaptureStep } from './CaptureStep'
import { ConfirmStep } from './ConfirmStep'
import { CropStep } from './CropStep'
import { beginConfirming } from './confirmedFields'
import { documentScanTarget, type ScannedFields } from './documentScanTarget'
import { ErrorStep } from './ErrorStep'
import { useDocumentScan } from './useDocumentScan'

/** Reads the vehicle from a photo of its registration document or of its VIN plate. */
export function DocumentScanModal() {
  const { t } = useI18n()
  // The defaults apply while no target is set, because the hooks below need a mode at every render
  // and cannot be skipped.
  const { mode = 'vin', current = {}, onApply } = documentScanTarget.use() ?? {}
  const scan = useDocumentScan(mode)
  const [isCameraOpen, setCameraOpen] = useState(false)
  const [isPhoneOpen, setPhoneOpen] = useState(false)
  /** Outlives another scan of the same photo. */
  const [typed, setTyped] = useState<{ photo: string | undefined; fields: ScannedFields }>()
  const { step, shot } = scan
  const { close } = documentScanTarget
  const isVin = mode === 'vin'

  const photo = shot?.photo.loadedUrl
  // Corrections count only for the photo they were typed for. Scanning the same photo again keeps
  // them; with another one the URLs differ, and the fields start from what was read.
  const corrected = typed?.photo === photo ? typed?.fields : {}
  const read = step.name === 'confirm' ? beginConfirming(mode, step.result, current) : {}
  // Corrections come last, so they win over what was read. A field that the user has emptied stays
  // empty, since an empty text replaces the read value as well.
  const fields = { ...read, ...corrected }

  // After an error, submitting leads back to the crop and does not scan again by itself. In the
  // capture and processing steps it does nothing.
  function submit() {
    if (step.name === 'crop') void scan.scan()
    if (step.name === 'error') scan.backToCrop()
    if (step.name !== 'confirm') return
    onApply?.(fields)
    close()
  }

  // Both early returns must stay below the hooks, which have to run in the same order at each
  // render. The scan keeps its state meanwhile, because its hook belongs to this component and not
  // to the dialog being replaced.
  if (isCameraOpen) {
    return (
      <CameraCaptureModal
        remainingSlots={1}
        redactionGuide={isVin ? undefined : { country: scan.region }}
        onCancel={() => setCameraOpen(false)}
        onCapture={([file]) => {
          // Closes first, so that the scan dialog is back on screen while the photo is still being
          // loaded.
          setCameraOpen(false)
          void scan.takePhoto(file)
        }}
      />
    )
  }
  if (isPhoneOpen) {
    return (
      <PhotoCompanionModal
        jobId="scan"
        remainingSlots={1}
        onClose={() => setPhoneOpen(false)}
        openInbox={() => ({
          async take(file) {
            setPhoneOpen(false)
            // The phone gets its answer only after this has finished. If it throws, handOver
            // answers 'unavailable' instead.
            await scan.takePhoto(file)
            return 'taken'
          },
        })}
      />
    )
  }
  // Only the crop step can hold the button back. The same value asks for the focus, which React
  // gives only on mounting; the button's key therefore changes with the step and the quarter
  // turns.
  const isReady = step.name !== 'crop' || scan.canScan
  // A step with an empty text gets no submit button: capture goes on when a photo arrives,
  // processing when the scan ends.
  const next = {
    crop: t.scanDocument,
    error: t.retry,
    confirm: t.scanApply,
    capture: '',
    processing: '',
  }[step.name]
  return (
    <Dialog
      title={isVin ? t.scanVinModalTitle : t.scanModalTitle}
      size={step.name === 'confirm' && !isVin ? 'xl' : step.name === 'crop' ? 'lg' : 'md'}
      closeOnBackdrop={step.name === 'capture'}
      onClose={close}
      onSubmit={submit}
      footer={
        <>
          {step.name === 'crop' && (
            <Button
              className="sm:mr-auto"
              disabled={scan.turn === 'running'}
              onClick={scan.backToCapture}
            >
              {t.back}
            </Button>
          )}
          <Button onClick={close}>{t.cancel}</Button>
          {next && (
            <Button
              // The next step, also once the photo lies upright.
              key={`${step.name} ${shot?.photo.quarters}`}
              autoFocus={isReady}
              type="submit"
              variant="primary"
              disabled={!isReady}
            >
              {next}
            </Button>
          )}
        </>
      }
    >
      {step.name === 'capture' && (
        <CaptureStep
          scan={scan}
          isUnreadable={step.isUnreadable}
          onCamera={() => setCameraOpen(true)}
          onPhone={() => setPhoneOpen(true)}
          onManual={close}
        />
      )}
      {step.name === 'crop' && shot && <CropStep scan={scan} shot={shot} />}
      {step.name === 'processing' && (
        <p role="status" className="grid justify-items-center gap-3 py-12">
          <Spinner className="text-accent size-8" />
          {step.attempt > 1 ? t.scanRetrying : t.scanProcessing}
        </p>
      )}
      {step.name === 'error' && <ErrorStep scan={scan} step={step} />}
      {step.name === 'confirm' && (
        <ConfirmStep
          scan={scan}
          result={step.result}
          picture={step.picture}
          current={current}
          fields={fields}
          onChange={(change) => setTyped({ photo, fields: { ...corrected, ...change } })}
        />
      )}
    </Dialog>
  )
}
