import { closestCenter, DndContext, type DragEndEvent } from '@dnd-kit/core'
import {
  arrayMove,
  SortableContext,
  useSortable,
  verticalListSortingStrategy,
} from '@dnd-kit/sortable'
import { GripVertical } from 'lucide-react'
import type { KeyboardEvent } from 'react'
import { flushSync } from 'react-dom'
import { useI18n } from '../../locales/LocaleProvider'
import { onPanelOrderChange } from '../../settings/storeLists'
import { useDragSensors } from './useDragSensors'

type Panel = { id: string; name: string }

/** The panels without their fields, to be dragged or moved by arrow keys. Each move is kept at once. */
export function PanelReorderList({ panels }: { panels: readonly Panel[] }) {
  const ids = panels.map(({ id }) => id)
  const move = (from: number, to: number) => {
    if (from !== to && ids[from] && ids[to]) onPanelOrderChange(arrayMove(ids, from, to))
  }
  const handleDragEnd = ({ active, over }: DragEndEvent) =>
    over && move(ids.indexOf(String(active.id)), ids.indexOf(String(over.id)))
  return (
    <DndContext
      sensors={useDragSensors()}
      collisionDetection={closestCenter}
      onDragEnd={handleDragEnd}
    >
      <SortableContext items={ids} strategy={verticalListSortingStrategy}>
        <ul className="border-rule border-t">
          {panels.map((panel, index) => (
            <SortablePanelRow
              key={panel.id}
              panel={panel}
              onStep={(step) => move(index, index + step)}
            />
          ))}
        </ul>
      </SortableContext>
    </DndContext>
  )
}

const STEPS = new Map([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
])

function SortablePanelRow({ panel, onStep }: { panel: Panel; onStep: (step: number) => void }) {
  const { t } = useI18n()
  const { setNodeRef, transform, transition, isDragging, attributes, listeners } = useSortable({
    id: panel.id,
  })

  function handleKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = STEPS.get(event.key)
    if (!step) return
    event.preventDefault()
    const row = event.currentTarget
    flushSync(() => onStep(step))
    // The browser drops the focus of a row that it moves.
    row.focus()
  }

  return (
    <li
      ref={setNodeRef}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the row is moved by arrow keys
      tabIndex={0}
      onKeyDown={handleKeyDown}
      style={{
        transform: transform ? `translateY(${transform.y}px)` : undefined,
        transition,
        ...(isDragging && { position: 'relative', zIndex: 10, opacity: 0.5 }),
      }}
      className="min-h-control border-rule bg-sheet flex items-center gap-2 border-b px-2 font-medium -outline-offset-2 last:border-b-0"
    >
      <button
        type="button"
        {...attributes}
        {...listeners}
        tabIndex={-1}
        title={t.hailDragRowLabel}
        aria-label={`${t.hailDragRowLabel}: ${panel.name}`}
        className="text-ink-soft h-control w-control grid cursor-grab touch-none place-items-center active:cursor-grabbing"
      >
        <GripVertical aria-hidden className="size-4" />
      </button>
      {panel.name}
    </li>
  )
}
