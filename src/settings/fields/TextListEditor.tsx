/*
 * Edits an ordered list of texts that its parent owns: a move, rename, removal or addition builds
 * a new array and gives it to `onChange`, while `items` itself stays unchanged. Names that differ
 * only in case count as the same, for additions and renames alike, and a second one is dropped
 * without a message.
 */
import { ArrowDown, ArrowUp, RotateCcw, Trash2 } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { AddRow } from './AddRow'
import { NameField } from './NameField'

type Props = {
  /**
   * No text may occur twice, since each one is the key of its row.
   */
  items: readonly string[]
  onChange: (items: string[]) => void
  emptyText: string
  placeholder: string
  onReset: () => void
  canRename?: boolean
}

/**
 * A rename leaves the item itself out of this comparison, so "anna" can become "Anna", while
 * adding "anna" beside "Anna" does nothing.
 */
const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

/** Quick choices in their order. */
export function TextListEditor({
  items,
  onChange,
  emptyText,
  placeholder,
  onReset,
  canRename = false,
}: Props) {
  const { t } = useI18n()
  function move(from: number, to: number) {
    const moved = [...items]
    // The inner `splice` runs first, so `to` counts in the list without the item. With a, b, c,
    // `move(2, 1)` takes c out and puts it back before b: a, c, b.
    moved.splice(to, 0, ...moved.splice(from, 1))
    onChange(moved)
  }
  return (
    <div className="space-y-2">
      {items.length === 0 && <p className="text-ink-soft">{emptyText}</p>}
      <ol className="divide-rule divide-y">
        {items.map((item, index) => (
          <li key={item} className="flex items-center gap-1 py-0.5">
            {canRename ? (
              <NameField
                name={item}
                label={placeholder}
                className="min-w-0 flex-1"
                onRename={(name) =>
                  !items.some((other) => other !== item && isSame(other, name)) &&
                  onChange(items.with(index, name))
                }
              />
            ) : (
              <span className="min-w-0 flex-1 truncate">{item}</span>
            )}
            <IconButton
              icon={ArrowUp}
              label={`${t.demontagePartsMoveUp}: ${item}`}
              disabled={index === 0}
              onClick={() => move(index, index - 1)}
            />
            <IconButton
              icon={ArrowDown}
              label={`${t.demontagePartsMoveDown}: ${item}`}
              disabled={index === items.length - 1}
              onClick={() => move(index, index + 1)}
            />
            <IconButton
              icon={Trash2}
              label={`${t.remove}: ${item}`}
              onClick={() => onChange(items.toSpliced(index, 1))}
            />
          </li>
        ))}
      </ol>
      <AddRow
        addsWhenLeft
        placeholder={placeholder}
        buttonLabel={t.addTechniker}
        onAdd={(text) => !items.some((item) => isSame(item, text)) && onChange([...items, text])}
      />
      <Button size="sm" variant="ghost" icon={RotateCcw} onClick={onReset}>
        {t.demontagePartsReset}
      </Button>
    </div>
  )
}
