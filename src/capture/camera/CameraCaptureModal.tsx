/*
 * Shows a camera over the whole screen and collects photos until the allowed number is reached.
 * useCamera supplies the stream, an effect hands it to the video element, and the shutter is
 * released once that element has loaded a picture of the current camera. useShots turns frames
 * into files, offers each to onShot and then adds it to the list that the strip shows. Both ways
 * out, done and cancel, hand this list to the parent.
 */
import { Dialog as Base } from '@base-ui/react/dialog'
import { Camera as CameraIcon, SwitchCamera, X } from 'lucide-react'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { Spinner } from '../../ui/Spinner'
import { useFocusReturn } from '../../ui/useFocusReturn'
import { useAndroidBackButton } from '../../utils/useAndroidBackButton'
import { CameraGuide } from './CameraGuide'
import { type CameraFailure, nextCamera } from './openCamera'
import { ShotStrip } from './ShotStrip'
import { takeFrame } from './takeFrame'
import { useCamera } from './useCamera'

type Props = {
  /** How many photos may still be taken. */
  remainingSlots: number
  /** Said once they are taken. */
  limitText?: string
  /** Shows how a registration document of this region should lie. */
  redactionGuide?: { country: string | undefined } | undefined
  /** As soon as it was taken. It is shown once this has ended. */
  onShot?: ((shot: File) => Promise<unknown>) | undefined
  onRemove?: (shot: File) => void
  /**
   * Gets at least one file, because the button behind it is disabled while there are none.
   */
  onCapture: (files: File[]) => void
  /** With what was taken so far. */
  onCancel: (files: File[]) => void
}

/** Takes photos one after the other; the whole screen is the finder. */
export function CameraCaptureModal({
  remainingSlots,
  limitText,
  redactionGuide,
  onShot,
  onRemove,
  onCapture,
  onCancel,
}: Props) {
  const { t } = useI18n()
  const { camera, failure, start } = useCamera()
  // State and not a ref, because the element is replaced when a failure gives way to the video
  // again. The new render then connects the stream to the new element and hands it to the guide.
  const [video, setVideo] = useState<HTMLVideoElement | null>(null)
  /** The first picture comes a moment after the camera has started. */
  const [shown, setShown] = useState<typeof camera>()
  // Compares the camera objects themselves: after a switch, shown still holds the former one, so
  // the spinner returns and the shutter is locked until the new picture has loaded. The test for
  // undefined is needed because both start as undefined and would count as equal.
  const isRunning = camera !== undefined && shown === camera
  const { shots, flashes, take, remove } = useShots(video, remainingSlots, { onShot, onRemove })
  // Counts finished shots only; those still under way are counted in take. With no slots left at
  // the start it is true from the first render.
  const isFull = shots.length >= remainingSlots
  const cancel = () => onCancel(shots)
  // React has no attribute for a stream, so it is set on the element. Null takes the former stream
  // off while there is no camera.
  useEffect(() => {
    if (video) video.srcObject = camera?.stream ?? null
  }, [video, camera])
  useFocusReturn()
  useAndroidBackButton(cancel)
  return (
    <Base.Root open onOpenChange={cancel} disablePointerDismissal>
      <Base.Portal>
        <Base.Popup
          finalFocus={false}
          className="fixed inset-0 z-40 flex flex-col bg-neutral-950 pb-[env(safe-area-inset-bottom)] text-white outline-none"
        >
          <header className="flex min-h-13 shrink-0 items-center gap-2 pr-2 pl-4">
            <CameraIcon aria-hidden className="size-5" />
            <Base.Title className="min-w-0 flex-1 truncate text-lg font-semibold">
              {t.cameraModalTitle}
            </Base.Title>
            <IconButton icon={X} tone="light" label={t.cameraCancel} onClick={cancel} />
          </header>
          <div className="relative min-h-0 flex-1">
            {failure ? (
              <Failure failure={failure} onRetry={() => start()} />
            ) : (
              <>
                <video
                  ref={setVideo}
                  onLoadedData={() => setShown(camera)}
                  autoPlay
                  playsInline
                  muted
                  className="absolute inset-0 size-full object-contain"
                />
                {redactionGuide && <CameraGuide video={video} country={redactionGuide.country} />}
                {!isRunning && (
                  <p role="status" className="absolute inset-0 grid place-content-center gap-2">
                    <Spinner className="mx-auto size-6" />
                    {t.cameraStarting}
                  </p>
                )}
                {flashes > 0 && <Flash key={flashes} />}
              </>
            )}
          </div>
          {isFull && limitText && <p className="px-4 py-1 text-center">{limitText}</p>}
          {shots.length > 0 && <ShotStrip shots={shots} onRemove={remove} />}
          <footer className="grid shrink-0 grid-cols-[1fr_auto_1fr] items-center gap-4 px-4 py-3">
            <div>
              {camera && camera.cameras.length > 1 && (
                <IconButton
                  icon={SwitchCamera}
                  tone="light"
                  label={t.cameraSwitch}
                  onClick={() => start(nextCamera(camera))}
                  className="size-12! [&>svg]:size-6"
                />
              )}
            </div>
            <Shutter
              label={isFull && limitText ? limitText : t.cameraShutter}
              disabled={!isRunning || isFull}
              onClick={take}
            />
            <Button
              // The next step once no more can be taken.
              key={String(isFull)}
              autoFocus={isFull}
              variant="primary"
              size="lg"
              disabled={shots.length === 0}
              onClick={() => onCapture(shots)}
              className="justify-self-end"
            >
              {shots.length > 0 ? `${t.cameraDone} (${shots.length})` : t.cameraDone}
            </Button>
          </footer>
        </Base.Popup>
      </Base.Portal>
    </Base.Root>
  )
}

/**
 * Keeps the shots in the order in which they were finished. The number of flashes only rises and
 * serves as the key of Flash, so each press mounts a new one and its fading starts again.
 */
function useShots(
  video: HTMLVideoElement | null,
  limit: number,
  { onShot, onRemove }: Pick<Props, 'onShot' | 'onRemove'>,
) {
  const [shots, setShots] = useState<File[]>([])
  const [flashes, setFlashes] = useState(0)
  // A ref changes at once, while state waits for the next render. With a limit of 3 and 2 shots,
  // the first press finds 2 + 0 and goes on; a second in the same render finds 2 + 1 and is turned
  // away.
  const underWay = useRef(0)
  async function take() {
    if (!video || shots.length + underWay.current >= limit) return
    underWay.current++
    // Before the frame is fetched, so that the press is answered without delay.
    setFlashes((count) => count + 1)
    try {
      const shot = await takeFrame(video)
      // Without a frame nothing is added, and the finally block gives the slot back.
      if (!shot) return
      // If this rejects, the shot never enters the list, but its slot is freed all the same.
      await onShot?.(shot)
      // Built on the newest list, as other shots may have been added or removed during the waiting
      // above.
      setShots((now) => [...now, shot])
    } finally {
      underWay.current--
    }
  }
  const remove = (shot: File) => {
    // Finds the shot by identity, so it has to be the very File object from the list and not a
    // copy.
    setShots((now) => now.filter((one) => one !== shot))
    onRemove?.(shot)
  }
  return { shots, flashes, take, remove }
}

/** Tells the hand that it was pressed, while the eye is on the car. */
const Flash = () => (
  <div className="pointer-events-none absolute inset-0 bg-white opacity-0 transition-opacity duration-300 motion-reduce:hidden starting:opacity-70" />
)

type ShutterProps = { label: string; disabled: boolean; onClick: () => void }

/** Large enough for a glove. The space key works it as soon as the camera runs. */
function Shutter({ label, disabled, onClick }: ShutterProps) {
  const button = useRef<HTMLButtonElement>(null)
  // Runs at each change of disabled, so the focus also comes back after a switch of cameras, or
  // when removing a photo makes room again. A disabled button could not take it.
  useEffect(() => {
    if (!disabled) button.current?.focus()
  }, [disabled])
  return (
    <button
      ref={button}
      type="button"
      title={label}
      aria-label={label}
      disabled={disabled}
      onClick={onClick}
      className="grid size-18 place-items-center rounded-full border-4 border-white disabled:opacity-40"
    >
      <span className="size-13 rounded-full bg-white transition-transform active:scale-90" />
    </button>
  )
}

/**
 * Stands in place of the video. Trying again is offered for a refused permission or a failed
 * start, but not where there is no device.
 */
function Failure({ failure, onRetry }: { failure: CameraFailure; onRetry: () => void }) {
  const { t } = useI18n()
  // The mapped type makes a new kind of failure a type error until it has a text here.
  const texts: { [Kind in CameraFailure]: ReactNode } = {
    permission: t.cameraPermissionDenied,
    no_device: t.cameraNoDevice,
    start_failed: t.cameraStartFailed,
  }
  return (
    <div role="alert" className="grid h-full place-content-center gap-4 p-6 text-center">
      <p className="max-w-md">{texts[failure]}</p>
      {failure !== 'no_device' && (
        <Button autoFocus onClick={onRetry} className="mx-auto">
          {t.cameraRetry}
        </Button>
      )}
    </div>
  )
}
