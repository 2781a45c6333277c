/*
 * Lays a frame over the live camera picture and, when that picture isn't upright, a red box where
 * the holder's details should lie. usePicturePlace measures where the picture sits inside the
 * video element, and all parts are placed relative to that rectangle. Nothing is drawn before the
 * size of the picture is known.
 */
import { type CSSProperties, useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'
import { containFit, getImageOrientation, type Size } from '../geometry/rects'
import { resolveRedactionBox } from '../geometry/redactionBox'
import { readRedactionBoxes } from '../geometry/redactionMemory'

type Props = { video: HTMLVideoElement | null; country: string | undefined }

/**
 * picture is the visible rectangle in pixels of the page, shape the size of the video's own
 * frames.
 */
type Place = { picture: ReturnType<typeof containFit>; shape: Size }

/** Helps to fill the picture with the document, so that the red box later lies on the holder. */
export function CameraGuide({ video, country }: Props) {
  const { t } = useI18n()
  const place = usePicturePlace(video)
  // Passed as a function, so the memory is read once on mounting and not with each render.
  const [memory] = useState(readRedactionBoxes)
  if (!place) return null
  const { picture, shape } = place
  const isPortrait = getImageOrientation(shape.width, shape.height) === 'portrait'
  // Landscape is fixed, because the box is left out for an upright picture.
  const { rect, source } = resolveRedactionBox(memory, country, 'landscape')
  // The box is given in parts of the picture, so 0.25 becomes 25% and follows any size.
  const percent = (part: number) => `${part * 100}%`
  // The frame is inset by 5% on each side, which leaves 0.9 of the picture; a corner takes 12% of
  // its shorter side. A picture of 800 by 600 gives 600 * 0.9 * 0.12 = 64.8 pixels.
  const corner = Math.min(picture.w, picture.h) * 0.9 * 0.12
  return (
    <div
      className="pointer-events-none absolute"
      style={{ left: picture.offsetX, top: picture.offsetY, width: picture.w, height: picture.h }}
    >
      <p
        className={cx(
          'absolute inset-x-0 text-center',
          // Beside the picture it covers nothing of the document.
          picture.offsetY > HINT_HEIGHT ? 'bottom-full pb-2' : 'top-2',
        )}
      >
        <span className="rounded-md bg-black/70 px-2 py-1">
          {isPortrait ? t.cameraGuideRotateHint : t.cameraGuideFrameHint}
        </span>
      </p>
      <div className="absolute inset-[5%]">
        {CORNERS.map((corners) => (
          <span
            key={corners}
            className={`absolute border-white drop-shadow-[0_0_2px_black] ${corners}`}
            style={{ width: corner, height: corner }}
          />
        ))}
      </div>
      {!isPortrait && (
        <div
          className="absolute grid items-end justify-center border-2 border-dashed border-red-500 bg-red-500/20 pb-1 text-center text-xs font-medium"
          style={
            {
              left: percent(rect.x),
              top: percent(rect.y),
              width: percent(rect.w),
              height: percent(rect.h),
            } satisfies CSSProperties
          }
        >
          <span className="rounded-sm bg-black/70 px-1.5 py-0.5">
            {source === 'remembered'
              ? t.cameraGuideHolderLabelRemembered
              : t.cameraGuideHolderLabel}
          </span>
        </div>
      )}
    </div>
  )
}

/** In pixels, with some air. */
const HINT_HEIGHT = 48

/**
 * The texts are also the keys of the corners, so no two may be alike.
 */
const CORNERS = [
  'top-0 left-0 border-t-3 border-l-3',
  'top-0 right-0 border-t-3 border-r-3',
  'bottom-0 left-0 border-b-3 border-l-3',
  'right-0 bottom-0 border-r-3 border-b-3',
]

/** The picture is centred in its element, which a turned phone changes too. */
function usePicturePlace(video: HTMLVideoElement | null) {
  const [place, setPlace] = useState<Place>()
  useEffect(() => {
    if (!video) return undefined
    const measure = () => {
      const shape = { width: video.videoWidth, height: video.videoHeight }
      const box = { width: video.clientWidth, height: video.clientHeight }
      // The width is 0 until the metadata has loaded, and then there is no place yet. Frames of
      // 1280 by 720 in an element of 400 by 600 are shown as 400 by 225, with 187.5 pixels free
      // above.
      setPlace(shape.width ? { shape, picture: containFit(shape, box) } : undefined)
    }
    // Follows the size of the element, and reports once when it begins to observe, which gives the
    // first measurement. The events below follow the size of the frames.
    const observer = new ResizeObserver(measure)
    observer.observe(video)
    // The camera itself turns its picture with the phone.
    for (const event of ['loadedmetadata', 'resize']) video.addEventListener(event, measure)
    return () => {
      observer.disconnect()
      for (const event of ['loadedmetadata', 'resize']) video.removeEventListener(event, measure)
    }
  }, [video])
  return place
}
