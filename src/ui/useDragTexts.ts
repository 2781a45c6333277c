import type { DndContextProps, UniqueIdentifier } from '@dnd-kit/core'
import { useI18n } from '../locales/LocaleProvider'
import { fillPlaceholders } from '../utils/fillPlaceholders'

/** What screen readers say while one of these is put into another place. */
export function useDragTexts(
  ids: readonly string[],
): NonNullable<DndContextProps['accessibility']> {
  const { t } = useI18n()
  const writePlace = (item: { id: UniqueIdentifier } | null) =>
    item
      ? fillPlaceholders(t.dragPlace, { n: ids.indexOf(`${item.id}`) + 1, count: ids.length })
      : undefined
  return {
    screenReaderInstructions: { draggable: t.dragInstructions },
    announcements: {
      onDragStart: ({ active }) => writePlace(active),
      onDragOver: ({ over }) => writePlace(over),
      onDragEnd: ({ active, over }) => writePlace(over ?? active),
      onDragCancel: ({ active }) => writePlace(active),
    },
  }
}
