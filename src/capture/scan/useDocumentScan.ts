/*
 * Holds the state of a scan and moves it from capture through crop and processing to confirm or
 * error. A shot pairs the photo with its frames, and both are replaced together when a photo is
 * taken or turned. The chosen origin decides the region and so where the red box is offered.
 * `scan` first remembers the box; `read` then builds the picture, sends it and returns the next
 * step, turning whatever is thrown on the way into an error step.
 */
import { useEffect, useState } from 'react'
import type { ScanKind } from '../../host/scan/buildScanRequest'
import { getScanAccess } from '../../host/scan/scanAccess'
import type { ScanDiagnostic } from '../../host/scan/scanDiagnostic'
import { isScanError } from '../../host/scan/scanError'
import type { ScanFailureClass } from '../../host/scan/scanFailure'
import { scanVehicleDocument, type VehicleScanResult } from '../../host/scan/scanVehicleDocument'
import { VEHICLE_SCAN_FIELDS } from '../../host/scan/vehicleScanResult'
import { useSettings } from '../../storage/stores/settings'
import { getImageOrientation, type Turn } from '../geometry/rects'
import { defaultRedactionBox } from '../geometry/redactionBox'
import { clearRedactionBox, readRedactionBoxes } from '../geometry/redactionMemory'
import {
  getScanDocumentKind,
  getScanOriginOptions,
  resolveScanRegion,
  type ScanOrigin,
} from '../geometry/scanOrigin'
import {
  beginFrames,
  type Frames,
  followLayout,
  isBoxAstray,
  type ScanLayout,
  turnFrames,
} from './frames'
import { logScan } from './logScan'
import { type BoxUndo, rememberBox } from './rememberBox'
import { buildScanImage, loadScanPhoto, type ScanPhoto, turnScanPhoto } from './scanPhoto'

export type Shot = { photo: ScanPhoto; frames: Frames }

export type ScanStep =
  | { name: 'capture'; isUnreadable?: boolean }
  | { name: 'crop' }
  | { name: 'processing'; attempt: number }
  | {
      name: 'error'
      failure: ScanFailureClass | 'unknown'
      diagnostic: ScanDiagnostic | null
    }
  | { name: 'confirm'; result: VehicleScanResult; picture: string }

export type DocumentScanState = ReturnType<typeof useDocumentScan>

/** The road from a photo to the values that were read in it. */
export function useDocumentScan(mode: ScanKind) {
  const settings = useSettings()
  const usual = getScanOriginOptions(settings.region, mode)
  const [step, setStep] = useState<ScanStep>({ name: 'capture' })
  const [shot, setShot] = useState<Shot>()
  const [origin, setOrigin] = useState<ScanOrigin>(usual.origin)
  // Read from the store once, when the dialog opens; later changes come through `setMemory`. A VIN
  // has no red box and needs no memory.
  const [memory, setMemory] = useState(() => (mode === 'vin' ? {} : readRedactionBoxes()))
  const [undo, setUndo] = useState<BoxUndo>()
  const [turn, setTurn] = useState<'idle' | 'running' | 'failed'>('idle')
  // Takes the origin as an argument because `chooseOrigin` needs the layout of the new origin
  // before the state has changed.
  const layoutOf = (chosen: ScanOrigin): ScanLayout => ({
    mode,
    memory,
    region: resolveScanRegion(chosen, settings.region, usual.showToggle),
  })
  const layout = layoutOf(origin)
  const setFrames = (change: (now: Frames) => Frames) =>
    setShot((now) => now && { ...now, frames: change(now.frames) })

  const loadedUrl = shot?.photo.loadedUrl
  // Releases the file when another photo takes its place or the dialog closes. A turn keeps the
  // same `loadedUrl`, so the file stays available for the next turn, which starts from it again.
  useEffect(() => () => URL.revokeObjectURL(loadedUrl ?? ''), [loadedUrl])

  async function takePhoto(file: File | undefined) {
    if (!file) return
    try {
      const photo = await loadScanPhoto(file)
      setShot({ photo, frames: beginFrames(layout, photo) })
      setTurn('idle')
      setStep({ name: 'crop' })
    } catch (failure) {
      console.warn('[DocumentScan] photo unreadable', failure)
      setStep({ name: 'capture', isUnreadable: true })
    }
  }

  function chooseOrigin(chosen: ScanOrigin) {
    // A running turn has already taken the frames and the layout it started with. Its result would
    // overwrite a box moved in the meantime.
    if (turn === 'running') return
    setOrigin(chosen)
    if (shot) setFrames((frames) => followLayout(frames, layoutOf(chosen), shot.photo))
  }

  /** The next documents begin with the standard place again. */
  function resetBox() {
    const kind = getScanDocumentKind(layout.region)
    clearRedactionBox(kind)
    setMemory(readRedactionBoxes())
    // Otherwise the undo would still hold the place just cleared, and a later scan with another
    // origin would store it again.
    if (undo?.kind === kind) setUndo(undefined)
    const box = {
      rect: defaultRedactionBox(layout.region),
      source: 'default',
      origin: 'seed',
    } as const
    setFrames((frames) => ({ ...frames, box, isBoxPlaced: false }))
  }

  async function turnPhoto(direction: Turn) {
    if (!shot || turn === 'running') return
    setTurn('running')
    try {
      const photo = await turnScanPhoto(shot.photo, direction)
      // The frames are turned with the old photo, whose orientation before the turn they depend
      // on. Photo and frames are set in one go, so no render shows one without the other.
      setShot({ photo, frames: turnFrames(shot.frames, layout, shot.photo, direction) })
      setTurn('idle')
    } catch (failure) {
      console.warn('[DocumentScan] rotate failed:', failure)
      setTurn('failed')
    }
  }

  // Without its red box in place, the name of the holder would go along.
  const isCovered =
    mode === 'vin' || Boolean(shot?.frames.box && !isBoxAstray(shot.frames, shot.photo))
  const canScan = turn !== 'running' && isCovered

  async function scan() {
    if (!shot || !canScan) return
    const { photo, frames } = shot
    // Comes before the sending, so a place the user has found is kept even if the scan fails. The
    // undo goes back in with the next scan: if the origin was corrected in between, the other
    // layout gets back what it held.
    const kept = rememberBox(frames, layout.region, photo, undo)
    setMemory(kept.memory)
    setUndo(kept.undo)
    setStep({ name: 'processing', attempt: 1 })
    setStep(await read(photo, frames))
  }

  async function read(photo: ScanPhoto, frames: Frames): Promise<ScanStep> {
    const { provider, apiKey, accountId } = getScanAccess(settings)
    // Stays empty until the picture is built. If building it throws, nothing has been sent, and
    // the call in the catch block logs nothing.
    let log = (_result: Parameters<typeof logScan>[2]) => {}
    try {
      const { dataUrl, redactionApplied } = buildScanImage(photo, frames)
      log = (result) =>
        logScan(
          settings,
          {
            mode,
            docOrigin: usual.showToggle ? origin : null,
            orientation: getImageOrientation(photo.width, photo.height),
            redactionApplied,
            croppedNotFull: !frames.isWhole,
          },
          result,
        )
      const result = await scanVehicleDocument({
        provider,
        apiKey,
        accountId,
        imageBase64: dataUrl.slice(dataUrl.indexOf(',') + 1),
        mimeType: 'image/jpeg',
        country: layout.region,
        scanKind: mode,
        // Keeps the processing step in line with the attempt that is running.
        onAttempt: (attempt) => setStep({ name: 'processing', attempt }),
      })
      const { diagnostic } = result
      const { failureClass } = diagnostic
      const fieldsReturned = VEHICLE_SCAN_FIELDS.filter((field) => result[field])
      log({ fieldsReturned, failureClass, diagnostic })
      // A failure can also arrive in a returned result, not only as an error that is thrown. Both
      // ways end in the same kind of step.
      if (failureClass) return { name: 'error', failure: failureClass, diagnostic }
      return { name: 'confirm', result, picture: dataUrl }
    } catch (error) {
      console.warn('[DocumentScan]', error)
      // Other errors carry no diagnostic, so they show up as `unknown` and without details.
      const diagnostic = isScanError(error) ? error.diagnostic : null
      const failure = diagnostic?.failureClass ?? 'unknown'
      log({ fieldsReturned: [], failureClass: failure, diagnostic })
      return { name: 'error', failure, diagnostic }
    }
  }

  return {
    mode,
    step,
    shot,
    origin,
    region: layout.region,
    showToggle: usual.showToggle,
    turn,
    canScan,
    takePhoto,
    setFrames,
    chooseOrigin,
    resetBox,
    turnPhoto,
    scan,
    backToCapture: () => setStep({ name: 'capture' }),
    // Without a shot there is nothing to crop, so the way back leads to the capture.
    backToCrop: () => setStep(shot ? { name: 'crop' } : { name: 'capture' }),
  }
}
