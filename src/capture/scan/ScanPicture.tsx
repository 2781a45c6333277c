/*
 * Shows a picture in a scrollable button that switches between full width and an enlarged view.
 * The only state is the clicked point, as fractions of the image: while it is set the image is
 * enlarged, and the next click clears it.
 */
import { ZoomIn, ZoomOut } from 'lucide-react'
import { useLayoutEffect, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'

/** A click enlarges what lies below it: the small print of a document has to be read. */
const ENLARGED = 2.5

type Point = { x: number; y: number }

/** What was sent, to compare with what was read. */
export function ScanPicture({ picture, isVin }: { picture: string; isVin: boolean }) {
  const { t } = useI18n()
  const frame = useRef<HTMLButtonElement>(null)
  const [centre, setCentre] = useState<Point>()
  // Runs once the enlarged image is laid out but before it is painted, so the scroll sizes are the
  // new ones and nothing jumps. In a frame 400 wide the image grows to 1000; a click at 0.8
  // scrolls to 0.8 * 1000 - 200 = 600, which puts that point in the middle.
  useLayoutEffect(() => {
    const { current } = frame
    if (!current || !centre) return
    current.scrollTo(
      centre.x * current.scrollWidth - current.clientWidth / 2,
      centre.y * current.scrollHeight - current.clientHeight / 2,
    )
  }, [centre])
  const Sign = centre ? ZoomOut : ZoomIn
  return (
    <div className="relative">
      <button
        ref={frame}
        type="button"
        title={t.scanEnlarge}
        onClick={({ clientX, clientY }) => {
          // Measures the image and not the button, so the fractions hold for the whole picture,
          // including what lies below the visible part.
          const { left, top, width, height } =
            frame.current?.firstElementChild?.getBoundingClientRect() ?? new DOMRect()
          const clicked = { x: (clientX - left) / width, y: (clientY - top) / height }
          setCentre(centre ? undefined : clicked)
        }}
        className={cx(
          'bg-desk border-rule block w-full overflow-auto rounded-md border text-left',
          isVin ? 'max-h-[30dvh]' : 'max-h-[30dvh] lg:max-h-[60dvh]',
          centre ? 'cursor-zoom-out' : 'cursor-zoom-in',
        )}
      >
        <img
          src={picture}
          alt=""
          className="max-w-none"
          style={{ width: `${(centre ? ENLARGED : 1) * 100}%` }}
        />
      </button>
      <span className="bg-sheet/90 shadow-sheet pointer-events-none absolute right-2 bottom-2 rounded-md p-1.5">
        <Sign aria-hidden className="size-4" />
      </span>
    </div>
  )
}
