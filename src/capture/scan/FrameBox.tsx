/*
 * Lays a frame over its parent element and turns pointer and key input into new rectangles, which
 * the owner holds and passes back in. Rectangles are fractions of the parent, so distances in
 * pixels are divided by its size. Pressing down stores the starting point and rectangle in a ref,
 * moves are reckoned from there, and letting go or cancelling clears it. Arrow keys skip the ref
 * and start from the current rectangle.
 */
import { type KeyboardEvent, type PointerEvent, type ReactNode, useRef } from 'react'
import { cx } from '../../ui/cx'
import { type DragMode, dragRect } from '../geometry/dragRect'
import type { Rect } from '../geometry/rects'

type Props = {
  rect: Rect
  label: string
  /** For the edge, the ground and the handles. */
  className: string
  handleClassName: string
  onChange: (rect: Rect) => void
  /** The frame was let go. */
  onRelease?: () => void
  children?: ReactNode
}

type Drag = { mode: DragMode; x: number; y: number; rect: Rect; width: number; height: number }

const MIN_PIXELS = 30
const KEY_STEP = 0.01

const KEYS: { [key: string]: { x: number; y: number } } = {
  ArrowLeft: { x: -KEY_STEP, y: 0 },
  ArrowRight: { x: KEY_STEP, y: 0 },
  ArrowUp: { x: 0, y: -KEY_STEP },
  ArrowDown: { x: 0, y: KEY_STEP },
}

/** A frame on the photo that is moved by its body and resized by its corners; by keyboard with the arrows, and with Shift. */
export function FrameBox({
  rect,
  label,
  className,
  handleClassName,
  onChange,
  onRelease,
  children,
}: Props) {
  const box = useRef<HTMLDivElement>(null)
  const drag = useRef<Drag>(undefined)

  // `by` is in fractions of the parent, and so is the minimum: 30 pixels in a parent 600 pixels
  // wide are 0.05. A result without width or height is dropped, so the owner never receives an
  // empty frame.
  function change(from: Omit<Drag, 'x' | 'y'>, by: { x: number; y: number }) {
    const min = { width: MIN_PIXELS / from.width, height: MIN_PIXELS / from.height }
    const next = dragRect(from.rect, from.mode, by, min)
    if (next.w > 0 && next.h > 0) onChange(next)
  }

  function measure(mode: DragMode) {
    const { clientWidth: width = 1, clientHeight: height = 1 } = box.current?.parentElement ?? {}
    return { mode, rect, width, height }
  }

  const begin = (mode: DragMode) => (event: PointerEvent<HTMLElement>) => {
    event.stopPropagation()
    // With the pointer captured, moves keep arriving here after it has left the element, which
    // soon happens on a small handle.
    event.currentTarget.setPointerCapture(event.pointerId)
    drag.current = { ...measure(mode), x: event.clientX, y: event.clientY }
  }
  function move({ clientX, clientY }: PointerEvent) {
    const from = drag.current
    if (!from) return
    // The whole way since the press, not since the last move: from 100 to 160 in a parent 600
    // pixels wide is 0.1. It is applied to the rectangle as it was at the press; adding it to the
    // current one would count earlier moves twice.
    change(from, { x: (clientX - from.x) / from.width, y: (clientY - from.y) / from.height })
  }
  function end() {
    if (drag.current) onRelease?.()
    drag.current = undefined
  }

  function moveByKey(event: KeyboardEvent) {
    const by = KEYS[event.key]
    if (!by) return
    // Stops the page from scrolling with the arrows. Other keys have returned before this, so Tab
    // still moves the focus.
    event.preventDefault()
    change(measure(event.shiftKey ? 'se' : 'move'), by)
  }

  const dragging = { onPointerMove: move, onPointerUp: end, onPointerCancel: end }
  const percent = (part: number) => `${part * 100}%`
  return (
    <div
      ref={box}
      className={cx('absolute touch-none select-none', className)}
      style={{
        left: percent(rect.x),
        top: percent(rect.y),
        width: percent(rect.w),
        height: percent(rect.h),
      }}
    >
      <button
        type="button"
        aria-label={label}
        onPointerDown={begin('move')}
        {...dragging}
        onKeyDown={moveByKey}
        onKeyUp={({ key }) => KEYS[key] && onRelease?.()}
        className="absolute inset-0 cursor-move touch-none overflow-hidden"
      >
        {children}
      </button>
      {CORNERS.map(([mode, place]) => (
        <span
          key={mode}
          onPointerDown={begin(mode)}
          {...dragging}
          className={cx(
            'absolute size-3.5 touch-none rounded-xs border border-white before:absolute before:-inset-2 coarse:before:-inset-4',
            place,
            handleClassName,
          )}
        />
      ))}
    </div>
  )
}

const CORNERS: [DragMode, string][] = [
  ['nw', '-top-1.75 -left-1.75 cursor-nwse-resize'],
  ['ne', '-top-1.75 -right-1.75 cursor-nesw-resize'],
  ['sw', '-bottom-1.75 -left-1.75 cursor-nesw-resize'],
  ['se', '-right-1.75 -bottom-1.75 cursor-nwse-resize'],
]
