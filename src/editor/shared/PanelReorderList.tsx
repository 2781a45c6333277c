import { arrayMove } from '@dnd-kit/sortable'
import { GripVertical } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { onPanelOrderChange } from '../../settings/storeLists'
import { SortableList, useSortableItem } from '../../ui/SortableList'

type Panel = { id: string; name: string }

/** The panels without their fields, to be dragged or moved by arrow keys. Each move is kept at once. */
export function PanelReorderList({ panels }: { panels: readonly Panel[] }) {
  const ids = panels.map(({ id }) => id)
  return (
    <SortableList
      ids={ids}
      onMove={(id, to) => onPanelOrderChange(arrayMove(ids, ids.indexOf(id), ids.indexOf(to)))}
    >
      <ul className="border-rule border-t">
        {panels.map((panel) => (
          <SortablePanelRow key={panel.id} panel={panel} />
        ))}
      </ul>
    </SortableList>
  )
}

function SortablePanelRow({ panel }: { panel: Panel }) {
  const { t } = useI18n()
  const { frame, grip, onKeyDown } = useSortableItem(panel.id)
  return (
    <li
      {...frame}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the row is moved by arrow keys
      tabIndex={0}
      onKeyDown={onKeyDown}
      className="min-h-control border-rule bg-sheet flex items-center gap-2 border-b px-2 font-medium -outline-offset-2 last:border-b-0"
    >
      <button
        type="button"
        {...grip}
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
