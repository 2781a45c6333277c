import type { Rect, Size } from './rects'

export type DragMode = 'move' | 'nw' | 'ne' | 'sw' | 'se'

const between = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value))

/** One direction of a frame: where it begins and ends after one of the ends, or both, were dragged. */
function dragEdges(
  start: number,
  length: number,
  by: number,
  end: 'both' | 'start' | 'end',
  min: number,
) {
  if (end === 'both') return { start: between(start + by, 0, 1 - length), length }
  const last = start + length
  if (end === 'end')
    return { start, length: between(last + by, Math.min(1, start + min), 1) - start }
  const moved = between(start + by, 0, Math.max(0, last - min))
  return { start: moved, length: last - moved }
}

/** All in fractions of the photo, which the frame never leaves. `min` is its least size. */
export function dragRect(
  { x, y, w, h }: Rect,
  mode: DragMode,
  by: { x: number; y: number },
  min: Size,
): Rect {
  const isMove = mode === 'move'
  const across = dragEdges(
    x,
    w,
    by.x,
    isMove ? 'both' : mode.endsWith('w') ? 'start' : 'end',
    min.width,
  )
  const down = dragEdges(
    y,
    h,
    by.y,
    isMove ? 'both' : mode.startsWith('n') ? 'start' : 'end',
    min.height,
  )
  return { x: across.start, y: down.start, w: across.length, h: down.length }
}
