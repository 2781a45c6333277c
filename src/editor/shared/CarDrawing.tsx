/*
 * Draws the car from fixed shapes, tints each region by its state and reports the panel that is
 * clicked. Regions carry their panel id in a data attribute; the svg handles the pointer events
 * for all of them and reads the id from the event's target. The only state is the panel under the
 * pointer with its position, which drives the hover tint and the name label.
 */
import { type PointerEvent, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { DIAGRAM_PANEL_MAP, translateParkPanel } from '../../records/jobs/parkPanels'
import { CAR_BODY, CAR_REGIONS, CAR_VIEW_BOX, CAR_WINDOWS, type Shape } from './carShapes'

type Props = {
  /** Panels that have a damage or a value. */
  markedPanelIds: ReadonlySet<string>
  onPick: (panelId: string) => void
  /** The panel whose field has the focus. */
  activePanelId?: string | undefined
  /** Hail tariffs know no sills: they are drawn, but can't be chosen. */
  hasSills?: boolean
  width?: string | undefined
}

/**
 * Both numbers are fill opacities, at rest and under the pointer. INERT has the same twice, as
 * such a region never reacts.
 */
const FREE = { fill: '#3b82f6', opacity: 0.2, hovered: 0.45 }
const MARKED = { fill: '#ef4444', opacity: 0.35, hovered: 0.55 }
const INERT = { fill: '#cbd5e1', opacity: 0.25, hovered: 0.25 }
/**
 * The stroke is painted before the fill, so its inner half lies under the translucent tint.
 */
const ACTIVE = { stroke: '#1d4ed8', strokeWidth: 6, paintOrder: 'stroke' }

/**
 * Shows at a glance which panels are dealt with; a click leads to one. Hidden from screen readers:
 * buttons or fields beside it offer the same.
 */
export function CarDrawing({
  markedPanelIds,
  onPick,
  activePanelId,
  hasSills = false,
  width = '300px',
}: Props) {
  const { t } = useI18n()
  const [pointer, setPointer] = useState<{ panelId: string; x: number; y: number }>()

  // Positions are relative to the svg, where the label is placed: clientX 130 with left at 100
  // gives x 30. Over a spot without a panel the label goes away.
  function follow(event: PointerEvent<SVGSVGElement>) {
    const panelId = panelUnder(event.target)
    const { left, top } = event.currentTarget.getBoundingClientRect()
    setPointer(panelId ? { panelId, x: event.clientX - left, y: event.clientY - top } : undefined)
  }
  function pick(target: EventTarget) {
    const panelId = panelUnder(target)
    if (panelId) onPick(panelId)
  }

  const regions = CAR_REGIONS.map(({ id, reach, ...shape }) => {
    const panel = DIAGRAM_PANEL_MAP[id]
    // A region is live if the map knows its id and, where hasSills is false, its panel isn't
    // custom. Others get no data-panel and let the pointer through.
    const isLive = panel && (hasSills || !panel.isCustom)
    const look = !isLive ? INERT : markedPanelIds.has(panel.panelId) ? MARKED : FREE
    const isHovered = isLive && panel.panelId === pointer?.panelId
    // The reach is a second outline for the pointer. It takes over the shape's other properties,
    // so that it is mirrored along with it.
    return {
      id,
      shape,
      reach: isLive && reach && { ...shape, path: reach },
      target: isLive
        ? { 'data-panel': panel.panelId, className: 'cursor-pointer transition-[fill-opacity]' }
        : { pointerEvents: 'none' },
      tint: { fill: look.fill, fillOpacity: isHovered ? look.hovered : look.opacity },
      ring: isLive && panel.panelId === activePanelId && ACTIVE,
    }
  })

  // Order matters: outlines, tints, windows, and on top the transparent reaches, which would miss
  // clicks if another live region covered them.
  return (
    <div className="relative max-w-full select-none" style={{ width }}>
      <svg
        aria-hidden
        viewBox={CAR_VIEW_BOX}
        className="block w-full"
        onPointerMove={follow}
        onPointerLeave={() => setPointer(undefined)}
        onClick={(event) => pick(event.target)}
      >
        <Lines shapes={[...CAR_BODY, ...CAR_REGIONS]} />
        {regions.map(({ id, shape, target, tint, ring }) => (
          <path key={id} id={id} {...drawn(shape)} {...target} {...tint} {...ring} />
        ))}
        <Lines shapes={CAR_WINDOWS} />
        {regions.map(
          ({ id, reach, target }) =>
            reach && <path key={id} {...drawn(reach)} {...target} fill="transparent" />,
        )}
      </svg>
      {pointer && (
        <span
          aria-hidden
          className="bg-ink pointer-events-none absolute -mt-2.5 -translate-x-1/2 -translate-y-full rounded-md px-2 py-1 text-xs whitespace-nowrap text-white"
          style={{ left: pointer.x, top: pointer.y }}
        >
          {translateParkPanel(pointer.panelId, t)}
        </span>
      )}
    </div>
  )
}

const panelUnder = (target: EventTarget) =>
  target instanceof SVGElement ? target.dataset.panel : undefined

/**
 * The matrix maps x to 1548 - x: 100 becomes 1448, and 774 stays where it is.
 */
const drawn = ({ path, isMirrored }: Shape) => ({
  d: path,
  // The right half of the car is the left one, turned over its middle.
  transform: isMirrored ? 'matrix(-1 0 0 1 1548 0)' : undefined,
})

/**
 * The index serves as key because the shape lists are constant.
 */
function Lines({ shapes }: { shapes: readonly Shape[] }) {
  return (
    <g className="fill-sheet stroke-ink-soft pointer-events-none" strokeWidth={3}>
      {shapes.map((shape, index) => (
        <path key={index} {...drawn(shape)} />
      ))}
    </g>
  )
}
