import { Menu as Base } from '@base-ui/react/menu'
import { Check, ChevronRight, type LucideIcon } from 'lucide-react'
import { Fragment, type KeyboardEvent, type ReactElement, useId, useState } from 'react'
import { useAndroidBackButton } from '../utils/useAndroidBackButton'
import { cx } from './cx'
import { MENU_PANEL_CLASS, MenuGroup, MenuSeparator } from './MenuPanel'
import {
  MENU_ICON_TONE_CLASSES,
  MENU_ITEM_HOVER_CLASSES,
  MENU_LABEL_TONE_CLASSES,
  MENU_NESTED_HOVER_CLASSES,
  type MenuTone,
} from './menuTones'
import { Spinner } from './Spinner'
import { useMediaQuery } from './useMediaQuery'

export type MenuItem = {
  label: string
  icon?: LucideIcon | undefined
  /** `detail` counts the clicks that belong together, as in a double click. */
  onClick?: (event: { detail: number }) => void
  tone?: MenuTone
  disabled?: boolean
  /** Marks the item as one that is switched on or off. */
  checked?: boolean
  /** A keyboard shortcut or short remark at the right. */
  hint?: string
  /** Says more, below the label: why it can't be chosen, or what it stands for. */
  note?: string
  /** Its work is under way. */
  busy?: boolean
  /** Unfolds these below itself instead of doing something. */
  items?: MenuItems
}

/** What is false or missing falls away, so that conditions can stand in the list. */
export type MenuItems = readonly (MenuItem | 'separator' | false | undefined)[]

type Props = {
  /** The button that opens the menu: a `Button` or `IconButton`. */
  trigger: ReactElement
  items: MenuItems
  align?: 'start' | 'end'
}

export function Menu({ trigger, items, align = 'end' }: Props) {
  const triggerId = useId()
  const [isOpen, setOpen] = useState(false)
  useAndroidBackButton(() => setOpen(false), isOpen)
  function change(isNowOpen: boolean) {
    // It fades away: the next key must not choose once more.
    const isInside = document.activeElement?.closest('[role=menu]')
    if (!isNowOpen && isInside) document.getElementById(triggerId)?.focus({ preventScroll: true })
    setOpen(isNowOpen)
  }
  return (
    <Base.Root open={isOpen} onOpenChange={change}>
      <Base.Trigger id={triggerId} render={trigger} />
      <Base.Portal role="region" aria-labelledby={triggerId}>
        <Panel align={align} items={items} />
      </Base.Portal>
    </Base.Root>
  )
}

type FloatingProps = {
  /** The button that it hangs on. The menu is open as long as there is one. */
  anchor: HTMLElement | undefined
  label: string
  items: MenuItems
  onClose: () => void
}

/** One menu for many buttons, such as those of a long list. */
export function FloatingMenu({ anchor, label, items, onClose }: FloatingProps) {
  // First the focus: a row that has lost it may take its buttons away.
  const close = () => {
    anchor?.focus({ preventScroll: true })
    onClose()
  }
  useAndroidBackButton(close, anchor !== undefined)
  return (
    <Base.Root open={anchor !== undefined} onOpenChange={(isOpen) => isOpen || close()}>
      <Base.Portal role="region" aria-label={label}>
        <Panel align="end" items={items} anchor={anchor} />
      </Base.Portal>
    </Base.Root>
  )
}

/** More than this are hard to look over in one column. */
const LONG = 9

/** A remark below a label takes a line too. */
const countLines = (groups: readonly MenuItem[][]) =>
  groups.flat().reduce((sum, { note }) => sum + (note ? 2 : 1), 0)

/** Two of about the same height, in the order of the list. */
function splitInColumns(groups: MenuItem[][]) {
  const heights = groups.map((_, index) =>
    Math.max(countLines(groups.slice(0, index)), countLines(groups.slice(index))),
  )
  const middle = heights.lastIndexOf(Math.min(...heights))
  return [groups.slice(0, middle), groups.slice(middle)].filter((column) => column.length > 0)
}

/** The arrows at the side lead to what stands beside the item. */
function crossColumns({ key, target }: KeyboardEvent) {
  const column = (target as Element).closest('[data-column]')
  const other = new Map([
    ['ArrowLeft', column?.previousElementSibling],
    ['ArrowRight', column?.nextElementSibling],
  ])
  const { top } = (target as Element).getBoundingClientRect()
  const distance = (item: Element) => Math.abs(item.getBoundingClientRect().top - top)
  const items = other.get(key)?.querySelectorAll<HTMLElement>(ENABLED_ITEM) ?? []
  const [nearest] = [...items].sort((one, next) => distance(one) - distance(next))
  nearest?.focus()
}

const ENABLED_ITEM = '[role^=menuitem]:not([data-disabled])'

type PanelProps = { align: 'start' | 'end'; items: MenuItems; anchor?: HTMLElement | undefined }

function Panel({ items, ...place }: PanelProps) {
  const hasRoom = useMediaQuery('(min-width: 64rem)')
  const groups = splitAtSeparators(items)
  const isLong = hasRoom && groups.flat().length > LONG
  const columns = isLong ? splitInColumns(groups) : [groups]
  return (
    <Base.Positioner
      {...place}
      sideOffset={4}
      collisionPadding={8}
      // On the phone a long one has the height of the screen, also where its button stands.
      collisionAvoidance={hasRoom ? undefined : { side: 'shift' }}
      // Over a message, which on the phone would hide the last items.
      className="z-60 outline-none"
    >
      <Base.Popup
        ref={focusFirstItem}
        onKeyDown={crossColumns}
        className={cx(MENU_PANEL_CLASS, columns.length > 1 ? 'max-w-152' : 'max-w-76')}
      >
        {columns.length > 1 ? (
          <div className="divide-rule -my-1 flex divide-x">
            {columns.map((column, index) => (
              <div
                key={index}
                data-column
                className="max-w-76 min-w-0 flex-auto p-1 first:pl-0 last:pr-0"
              >
                <Items groups={column} />
              </div>
            ))}
          </div>
        ) : (
          <Items groups={groups} />
        )}
      </Base.Popup>
    </Base.Positioner>
  )
}

/**
 * Before the next key, as soon as the menu knows its items. It has no place yet, to which the page
 * would scroll.
 */
function focusFirstItem(panel: HTMLElement | null) {
  const focus = () =>
    panel?.querySelector<HTMLElement>(ENABLED_ITEM)?.focus({ preventScroll: true })
  queueMicrotask(focus)
}

type ItemsProps = { groups: readonly MenuItem[][]; isNested?: boolean }

function Items({ groups, isNested = false }: ItemsProps) {
  const hasMarks = groups.flat().some((item) => item.icon ?? 'checked' in item)
  return groups.map((group, index) => (
    <Fragment key={group[0]?.label}>
      {index > 0 && <MenuSeparator />}
      {group.map((item) => (
        <Item key={item.label} item={item} hasMarks={hasMarks} isNested={isNested} />
      ))}
    </Fragment>
  ))
}

type ItemProps = { item: MenuItem; hasMarks: boolean; isNested: boolean }

function Item({ item, hasMarks, isNested }: ItemProps) {
  const { busy, disabled = busy, onClick, checked, tone = 'neutral' } = item
  const hover = isNested ? MENU_NESTED_HOVER_CLASSES : MENU_ITEM_HOVER_CLASSES
  const className = cx(ITEM, MENU_LABEL_TONE_CLASSES[tone], hover[tone], isNested && 'pl-8')
  const content = <ItemContent item={item} hasMarks={hasMarks} />
  if (item.items) return <SubList items={item.items} {...{ disabled, className, content }} />
  if (checked !== undefined) {
    return (
      <Base.CheckboxItem {...{ checked, disabled, onClick, className }}>
        {content}
      </Base.CheckboxItem>
    )
  }
  return <Base.Item {...{ disabled, onClick, className }}>{content}</Base.Item>
}

type SubListProps = {
  items: MenuItems
  disabled: boolean | undefined
  className: string
  content: ReactElement
}

/** Unfolds in place: a second panel beside the first has no room on the phone. */
function SubList({ items, disabled, className, content }: SubListProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Base.Item
        closeOnClick={false}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        {...{ disabled, className }}
      >
        {content}
        <ChevronRight
          aria-hidden
          className={cx(
            'size-4 shrink-0 text-ink-soft transition-transform',
            isOpen && 'rotate-90',
          )}
        />
      </Base.Item>
      {isOpen && (
        <MenuGroup>
          <Items groups={splitAtSeparators(items)} isNested />
        </MenuGroup>
      )}
    </>
  )
}

type ContentProps = Pick<ItemProps, 'item' | 'hasMarks'>

function ItemContent({ item, hasMarks }: ContentProps) {
  const { icon, checked, label, hint, note, busy, tone = 'neutral' } = item
  const Mark = checked ? Check : icon
  return (
    <>
      {hasMarks && (
        <span className={cx('size-4 shrink-0', MENU_ICON_TONE_CLASSES[tone])}>
          {busy ? <Spinner /> : Mark && <Mark aria-hidden className="size-4" />}
        </span>
      )}
      <span className="min-w-0 flex-1">
        {label}
        {note && <span className="text-ink-soft block text-xs whitespace-pre-line">{note}</span>}
      </span>
      {hint && <span className="text-ink-soft shrink-0 text-xs">{hint}</span>}
    </>
  )
}

/** Conditions can leave groups empty; no line is drawn for those. */
function splitAtSeparators(items: MenuItems): MenuItem[][] {
  const groups: MenuItem[][] = [[]]
  for (const item of items) {
    if (item === 'separator') groups.push([])
    else if (item) groups.at(-1)?.push(item)
  }
  return groups.filter((group) => group.length > 0)
}

const ITEM =
  'flex min-h-control cursor-default select-none items-center gap-2 rounded-md px-2 py-1 outline-none data-disabled:opacity-50'
