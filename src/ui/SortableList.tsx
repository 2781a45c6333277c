import { closestCenter, DndContext, type DragEndEvent } from '@dnd-kit/core'
import { SortableContext, useSortable, verticalListSortingStrategy } from '@dnd-kit/sortable'
import { createContext, type KeyboardEvent, type ReactNode, useContext, useMemo } from 'react'
import { flushSync } from 'react-dom'
import { useDragSensors } from './useDragSensors'
import { useDragTexts } from './useDragTexts'

type Order = {
  ids: readonly string[]
  /** To the place of another one. */
  onMove: (id: string, to: string) => void
}

const OrderContext = createContext<Order>({ ids: [], onMove: () => undefined })

/** Things below each other that are put into another order by mouse, finger or arrow keys. */
export function SortableList({ ids, onMove, children }: Order & { children: ReactNode }) {
  const order = useMemo(() => ({ ids, onMove }), [ids, onMove])
  const endDrag = ({ active, over }: DragEndEvent) => {
    if (over && over.id !== active.id) onMove(String(active.id), String(over.id))
  }
  return (
    <DndContext
      sensors={useDragSensors()}
      accessibility={useDragTexts(ids)}
      collisionDetection={closestCenter}
      onDragEnd={endDrag}
    >
      <SortableContext items={[...ids]} strategy={verticalListSortingStrategy}>
        <OrderContext value={order}>{children}</OrderContext>
      </SortableContext>
    </DndContext>
  )
}

const STEPS = new Map([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
])

/**
 * For one of them: `frame` is spread on what moves, `grip` on what a pointer drags it by, and
 * `onKeyDown` on what has the focus meanwhile.
 */
export function useSortableItem(id: string, disabled = false) {
  const { ids, onMove } = useContext(OrderContext)
  const { setNodeRef, transform, transition, isDragging, listeners } = useSortable({ id, disabled })

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = STEPS.get(event.key)
    if (!step) return
    event.preventDefault()
    const control = event.currentTarget
    const to = ids[ids.indexOf(id) + step]
    if (to !== undefined) flushSync(() => onMove(id, to))
    // The browser drops the focus of what it moves.
    control.focus()
  }

  const style = {
    transform: transform ? `translateY(${transform.y}px)` : undefined,
    transition,
    ...(isDragging && { position: 'relative' as const, zIndex: 10, opacity: 0.5 }),
  }
  return { frame: { ref: setNodeRef, style }, grip: listeners, onKeyDown }
}
