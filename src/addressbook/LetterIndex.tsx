/*
 * Shows a column of letters beside the list and jumps to the first row of the one that is pressed.
 * The positions are worked out again only when the tab or the rows change, and letters without a
 * row are disabled.
 */
import { useMemo } from 'react'
import { cx } from '../ui/cx'
import type { Contact, ContactTab } from './contactTab'

export const ADDRESS_BOOK_LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

type Props = {
  tab: ContactTab
  rows: readonly Contact[]
  onChoose: (index: number, place: { align: 'start' }) => void
}

/** A short way through a long list for the pointer; the keyboard types the name. */
export function LetterIndex({ tab, rows, onChoose }: Props) {
  const firstOf = useMemo(() => {
    const first = new Map<string, number>()
    rows.forEach((row, index) => {
      const letter = tab.sortKey(row).charAt(0).toUpperCase()
      // Only the first row of a letter counts: the keys "Abt", "Amsler", "Berger" give A the index
      // 0 and B the index 2. An empty key or one that starts with a digit is stored too, but no
      // button asks for it.
      if (!first.has(letter)) first.set(letter, index)
    })
    return first
  }, [tab, rows])
  return (
    <div aria-hidden className="border-rule flex w-7 shrink-0 flex-col border-l py-1">
      {ADDRESS_BOOK_LETTERS.map((letter) => {
        const index = firstOf.get(letter)
        return (
          <button
            key={letter}
            type="button"
            tabIndex={-1}
            disabled={index === undefined}
            onClick={() => index !== undefined && onChoose(index, { align: 'start' })}
            className={cx(
              'min-h-0 flex-1 rounded-sm font-medium text-xs',
              index === undefined ? 'text-rule-strong' : 'text-accent hover:bg-accent-soft',
            )}
          >
            {letter}
          </button>
        )
      })}
    </div>
  )
}
