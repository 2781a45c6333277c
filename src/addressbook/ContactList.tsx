/*
 * Draws a long contact list as a table in which only the rows near the visible part exist. The
 * virtualizer computes each row's position and height, the table body takes the height of the
 * whole list, and the rows are placed absolutely inside it. The marked index comes from outside
 * and is scrolled into view when it or the query changes. A press on a row or its buttons is
 * passed up through the callbacks, except deleting, which goes straight to the tab. The letter
 * index beside the list uses the same scroll function and is left out on a phone.
 */
import { useVirtualizer } from '@tanstack/react-virtual'
import { Eye, Pencil, Trash2 } from 'lucide-react'
import { useEffect, useRef } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { MarkedText } from '../search/MarkedText'
import { Badge } from '../ui/Badge'
import { cx } from '../ui/cx'
import { IconButton } from '../ui/IconButton'
import { useIsPhone } from '../ui/useMediaQuery'
import { joinSearchDetails } from '../utils/joinTexts'
import type { Contact, ContactTab } from './contactTab'
import { LetterIndex } from './LetterIndex'

type Act = (row: Contact) => void

type Props = {
  /**
   * Row ids are built from it, so the row at index 3 of "list" is "list-3". ContactSearch points
   * to the table and the marked row by id, so the ids given there must follow the same pattern.
   */
  id: string
  tab: ContactTab
  rows: readonly Contact[]
  query: string
  /** The row that the keys in the search field walk through. */
  marked: number
  /** What a press on a row opens, where it does not choose the contact. */
  opens: ContactTab['opens'] | undefined
  onOpen: Act
  onCard: Act
  onForm: Act
}

/** Only the rows in sight are drawn: some businesses have twenty thousand contacts. */
export function ContactList({ id, tab, rows, query, marked, ...acts }: Props) {
  const { t } = useI18n()
  const place = useRef<HTMLDivElement>(null)
  const isPhone = useIsPhone()
  // Row heights are never measured: the estimate is the height that is drawn. At 40 pixels the row
  // with index 10 starts at 400, so content that needs more room would not push the next row down.
  const { getVirtualItems, getTotalSize, scrollToIndex } = useVirtualizer({
    count: rows.length,
    getScrollElement: () => place.current,
    estimateSize: () => (isPhone ? 56 : 40),
    overscan: 3,
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is typed begins another list at its top
  useEffect(() => scrollToIndex(marked), [scrollToIndex, marked, query])
  // An empty list is hidden but stays mounted, so the scroll element is still there when rows come
  // back.
  return (
    <div className={cx('min-h-0 flex-1', rows.length > 0 ? 'flex' : 'hidden')}>
      <div ref={place} className="min-w-0 flex-1 overflow-y-auto overscroll-contain">
        <table
          id={id}
          // biome-ignore lint/a11y/noNoninteractiveElementToInteractiveRole: the search field's keys walk through it
          role="grid"
          aria-label={t[tab.label]}
          aria-rowcount={rows.length}
          className="block"
        >
          <tbody className="relative block" style={{ height: getTotalSize() }}>
            {getVirtualItems().map(({ index, start, size }) => {
              const row = rows[index]
              // Marking goes by position, not by id: after the rows change, the same index can
              // mark another contact.
              const isMarked = index === marked
              return (
                row && (
                  <tr
                    key={row.id ?? index}
                    id={`${id}-${index}`}
                    aria-rowindex={index + 1}
                    aria-selected={isMarked}
                    className={cx(
                      'absolute inset-x-0 flex items-center border-rule border-b pr-2',
                      isMarked ? 'bg-accent-soft' : 'hover:bg-quiet',
                    )}
                    style={{ height: size, top: start }}
                  >
                    <Row {...{ tab, row, query, isMarked, isPhone, ...acts }} />
                  </tr>
                )
              )
            })}
          </tbody>
        </table>
      </div>
      {!isPhone && <LetterIndex {...{ tab, rows }} onChoose={scrollToIndex} />}
    </div>
  )
}

type RowProps = Omit<Props, 'id' | 'rows' | 'marked'> & {
  row: Contact
  isMarked: boolean
  isPhone: boolean
}

/**
 * Fills the two cells of a row: one wide button with name and details, then the small action
 * buttons. On a phone the details are joined into one text, elsewhere each gets its own column. A
 * row without an id can't be removed, so its delete button does nothing.
 */
function Row({ tab, row, query, isMarked, isPhone, opens, onOpen, onCard, onForm }: RowProps) {
  const { t } = useI18n()
  // The room of a button that does the same as the row belongs to the names and to the thumb.
  const spared = isPhone ? opens : undefined
  // On a phone where a press opens the card, the eye button is left out and the other two grow to
  // "md". Where a press chooses the contact, opens is undefined, so all three buttons stay and
  // remain "sm", as on a wide screen.
  const size = spared ? 'md' : 'sm'
  const details = tab.details(row)
  // The keyboard reaches the buttons of the marked row, not those of all others before it.
  const tabIndex = isMarked ? 0 : -1
  return (
    <>
      <td className="min-w-0 flex-1 self-stretch">
        <button
          type="button"
          tabIndex={tabIndex}
          onClick={() => onOpen(row)}
          className="flex h-full w-full gap-x-4 px-4 text-left -outline-offset-2 max-sm:flex-col max-sm:justify-center sm:items-center"
        >
          <MarkedText
            className="truncate font-medium sm:w-2/5"
            text={tab.name(row) || '—'}
            query={query}
          />
          {row.isActive === false && <Badge>{t.deactivated}</Badge>}
          {(isPhone ? [joinSearchDetails(details)] : details).map((detail, column) => (
            <MarkedText
              key={column}
              className="text-ink-soft min-w-0 truncate sm:flex-1"
              text={detail ?? ''}
              query={query}
            />
          ))}
        </button>
      </td>
      <td className="flex shrink-0">
        {spared !== 'card' && (
          <IconButton
            {...{ tabIndex, size }}
            icon={Eye}
            label={t['addressBook.viewCustomer']}
            onClick={() => onCard(row)}
          />
        )}
        {spared !== 'form' && (
          <IconButton
            {...{ tabIndex, size }}
            icon={Pencil}
            label={t.edit}
            onClick={() => onForm(row)}
          />
        )}
        <IconButton
          {...{ tabIndex, size }}
          icon={Trash2}
          label={t.loeschen}
          onClick={() => row.id !== undefined && tab.remove(row.id)}
        />
      </td>
    </>
  )
}
