/*
 * Lets the user choose which part of the photo is sent, move the box that covers a part of it, and
 * turn the photo. The frames live in the scan state, not here: each drag hands an updater from the
 * frames helpers to `scan.setFrames`, and the result comes back in `shot`. Positions are fractions
 * of the photo, so they can be laid over the picture as percentages at any screen size. The advice
 * at the bottom follows from the same frames and photo.
 */
import { RotateCcw, RotateCw } from 'lucide-react'
import { useEffect, useRef } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import type { Turn } from '../geometry/rects'
import { FrameBox } from './FrameBox'
import {
  dragBox,
  dragCrop,
  isBoxAstray,
  isBoxDoubtful,
  isBoxKept,
  isOnSide,
  releaseBox,
} from './frames'
import { OriginToggle } from './OriginToggle'
import type { DocumentScanState, Shot } from './useDocumentScan'

type Props = { scan: DocumentScanState; shot: Shot }

/** What of the photo is sent, and what of it is covered. */
export function CropStep({ scan, shot }: Props) {
  const { t } = useI18n()
  const { frames, photo } = shot
  // While a turn runs, the frames and the advice are taken away and the buttons below are locked,
  // so nobody moves a frame in the middle of it.
  const isTurning = scan.turn === 'running'
  // The box exists for documents only. Without one there is nothing to reset or to confirm, so the
  // reset button, the badge and the advice are left out.
  const isDocument = frames.box !== undefined
  return (
    <div className="grid gap-3">
      <div className="flex flex-wrap items-center justify-between gap-x-4 gap-y-2">
        <p className="text-ink-soft min-w-0 flex-1 basis-72">{hintOf(t, shot)}</p>
        <OriginToggle scan={scan} />
      </div>
      <div className="bg-desk relative grid touch-none place-items-center overflow-hidden rounded-md p-3">
        {/* Above the photo, whose corners hold the handles of the frames. */}
        <div className="-mt-1 mb-1 flex gap-1 justify-self-end">
          <TurnButton scan={scan} turn="ccw" />
          <TurnButton scan={scan} turn="cw" autoFocus={isBoxAstray(frames, photo)} />
        </div>
        {/* As large as the photo, so that the frames are parts of it. */}
        <div className="relative">
          <Picture image={photo.image} />
          {!isTurning && <ShownFrames scan={scan} shot={shot} />}
        </div>
      </div>
      {scan.turn === 'failed' && <Notice tone="error">{t.scanRotateFailed}</Notice>}
      {isDocument && !isTurning && <BoxAdvice shot={shot} />}
      <div className="flex flex-wrap items-center gap-x-3 gap-y-1">
        <Button
          size="sm"
          variant="ghost"
          className="-ml-2"
          disabled={isTurning}
          onClick={() => scan.setFrames((now) => ({ ...now, isWhole: !now.isWhole }))}
        >
          {frames.isWhole ? t.scanCrop : t.scanUseFullImage}
        </Button>
        {isDocument && (
          <Button size="sm" variant="ghost" disabled={isTurning} onClick={scan.resetBox}>
            {t.scanRedactResetButton}
          </Button>
        )}
        {isDocument && isBoxKept(frames) && (
          <span className="text-ink-soft text-xs">{t.scanRedactRememberedBadge}</span>
        )}
      </div>
    </div>
  )
}

/**
 * The missing box is checked first, since a VIN photo has one hint whether or not it is cropped.
 * Only with a box does it matter if the whole photo is used.
 */
function hintOf(t: TextTable, { frames }: Shot) {
  if (!frames.box) return t.scanVinCropHint
  return frames.isWhole ? t.scanFullImageRedactHint : t.scanCropRedactHint
}

/** The picture that was loaded stands in the page itself: to decode it again would take a while. */
function Picture({ image }: { image: HTMLImageElement }) {
  // React renders this element without children, so the effect can put the image in by hand
  // without React removing or replacing it.
  const place = useRef<HTMLDivElement>(null)
  useEffect(() => {
    // React did not create this element, so its class and attributes are set here. The browser's
    // own dragging of images is switched off because it would get in the way of a pointer drag.
    image.className = 'block max-h-[52dvh] max-w-full'
    image.draggable = false
    image.alt = ''
    // Swaps the old picture for the new one in one step, so there is never more than one. A DOM
    // element has a single place in the page: showing the same image in a second Picture would
    // take it away from this one.
    place.current?.replaceChildren(image)
  }, [image])
  return <div ref={place} />
}

function ShownFrames({ scan, shot: { frames, photo } }: Props) {
  const { t } = useI18n()
  // The crop keeps its rect while the whole photo is used; only its frame is not drawn, so
  // switching back brings the same crop again. A rect with x 0.1 and w 0.5 begins at 10% of the
  // width and covers half of it.
  const { box, crop } = frames
  // Decides how the box looks and what it says. A doubtful one is dashed, amber and hatched thinly
  // enough to see what lies beneath, so the user can check its place; otherwise it is a nearly
  // opaque red. It is worked out at each render, so the look follows a drag or a release at once.
  const isDoubtful = isBoxDoubtful(frames, photo)
  return (
    <div className="absolute inset-0">
      {!frames.isWhole && (
        <div className="absolute inset-0">
          {/* Clips the shade around the frame, but not its handles. */}
          <div className="pointer-events-none absolute inset-0 overflow-hidden">
            <div
              className="absolute shadow-[0_0_0_999rem_rgb(0_0_0/0.5)]"
              style={{
                left: `${crop.rect.x * 100}%`,
                top: `${crop.rect.y * 100}%`,
                width: `${crop.rect.w * 100}%`,
                height: `${crop.rect.h * 100}%`,
              }}
            />
          </div>
          <FrameBox
            rect={crop.rect}
            label={t.scanCrop}
            className="border-2 border-sky-500"
            handleClassName="bg-sky-600"
            onChange={(rect) => scan.setFrames((now) => dragCrop(now, rect))}
          />
        </div>
      )}
      {box && (
        <FrameBox
          rect={box.rect}
          label={t.scanRedactLabel}
          className={cx(
            'border-2',
            isDoubtful
              ? `border-amber-500 border-dashed ${HATCHED}`
              : 'border-red-700 bg-red-600/85',
          )}
          handleClassName={isDoubtful ? 'bg-amber-600' : 'bg-red-700'}
          onChange={(rect) => scan.setFrames((now) => dragBox(now, rect))}
          onRelease={() => scan.setFrames((now) => releaseBox(now, photo))}
        >
          <span className="absolute inset-x-0 bottom-1 grid justify-items-center gap-0.5 text-xs leading-tight text-white">
            <b className="rounded-sm bg-black/60 px-1">
              {isDoubtful ? t.scanRedactLabelUnverified : t.scanRedactLabel}
            </b>
            <span className="rounded-sm bg-black/60 px-1 max-sm:hidden">
              {isDoubtful ? t.scanRedactNotSentUnverified : t.scanRedactNotSent}
            </span>
          </span>
        </FrameBox>
      )}
    </div>
  )
}

/**
 * Written out as one literal because Tailwind finds its classes by searching the source text; a
 * class put together from pieces would get no styles.
 */
const HATCHED =
  'bg-[repeating-linear-gradient(45deg,rgb(220_38_38/0.55)_0_0.5rem,rgb(220_38_38/0.25)_0.5rem_1rem)]'

type TurnProps = { scan: DocumentScanState; turn: Turn; autoFocus?: boolean }

function TurnButton({ scan, turn, autoFocus }: TurnProps) {
  const { t } = useI18n()
  // Both buttons read the same flag, so they lock together whichever was pressed, and no second
  // turn can be started with them before the first has ended.
  const isTurning = scan.turn === 'running'
  return (
    <IconButton
      autoFocus={autoFocus}
      icon={turn === 'cw' ? RotateCw : RotateCcw}
      label={turn === 'cw' ? t.scanRotateRight : t.scanRotateLeft}
      busy={isTurning}
      disabled={isTurning}
      onClick={() => void scan.turnPhoto(turn)}
      className="bg-sheet/90 shadow-sheet"
    />
  )
}

/** Only what is odd about this photo, and always what the user answers for. */
function BoxAdvice({ shot: { frames, photo } }: { shot: Shot }) {
  const { t } = useI18n()
  const { rejected } = frames.box ?? {}
  // The first case that fits wins, so at most one advice is shown: a photo that lies on its side
  // gets the upright hint even if its box was rejected too. A rejection as 'portrait' gets no text
  // of its own.
  const advice = isOnSide(photo)
    ? t.scanPortraitUprightHint
    : frames.isTurned
      ? t.scanRotateCheckRedactHint
      : rejected && rejected !== 'portrait'
        ? t.scanRedactMemoryRejected
        : undefined
  // The request to check appears exactly once when the box is doubtful: inside the warning if
  // there is advice, otherwise as a plain line. Without doubt the line asks for the usual
  // confirmation, also below an advice.
  const isDoubtful = isBoxDoubtful(frames, photo)
  return (
    <>
      {advice && (
        <Notice tone="warning">
          {advice} {isDoubtful && t.scanRedactCheckNotice}
        </Notice>
      )}
      {!(advice && isDoubtful) && (
        <p>{isDoubtful ? t.scanRedactCheckNotice : t.scanRedactConfirm}</p>
      )}
    </>
  )
}
