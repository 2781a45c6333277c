import { Tabs as Base } from '@base-ui/react/tabs'
import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import { Count } from './Count'
import { cx } from './cx'

export type TabItem<T extends string> = {
  value: T
  label: string
  icon?: LucideIcon
  count?: number | undefined
  /** What it shows, in a sentence. */
  title?: string
  disabled?: boolean
}

type Props<T extends string> = {
  /** Names the row of tabs for screen readers. */
  label: string
  items: readonly TabItem<T>[]
  /** No tab is marked while the value is none of the items'. */
  value: T | null
  onChange: (value: T) => void
  /** For a dialog that is read first and written in later: the chosen tab takes the focus. */
  autoFocus?: boolean
  /** Reaches the edges of the page or sheet. */
  flush?: boolean
  className?: string
  /** The content of the chosen tab. */
  children?: ReactNode
}

export function Tabs<T extends string>({
  label,
  items,
  value,
  onChange,
  autoFocus = false,
  flush,
  className,
  children,
}: Props<T>) {
  return (
    <Base.Root value={value} onValueChange={(next: T) => onChange(next)} className={className}>
      <Base.List
        aria-label={label}
        className={cx(
          'flex gap-2 overflow-x-auto border-rule border-b [scrollbar-width:none]',
          flush ? 'px-2' : '-mx-2',
        )}
      >
        {items.map((item) => (
          <Tab key={item.value} item={item} autoFocus={autoFocus && item.value === value} />
        ))}
      </Base.List>
      {children !== undefined && value !== null && (
        <Base.Panel value={value} tabIndex={-1}>
          {children}
        </Base.Panel>
      )}
    </Base.Root>
  )
}

function Tab<T extends string>({ item, autoFocus }: { item: TabItem<T>; autoFocus: boolean }) {
  const { icon: Icon } = item
  return (
    <Base.Tab
      value={item.value}
      title={item.title}
      disabled={item.disabled}
      autoFocus={autoFocus}
      className={TAB}
    >
      {Icon && <Icon aria-hidden className="size-4" />}
      {item.label}
      {item.count !== undefined && <Count value={item.count} />}
    </Base.Tab>
  )
}

const TAB =
  'flex h-9 shrink-0 items-center gap-2 border-transparent border-b-2 px-2 text-ink-soft -outline-offset-2 transition-colors hover:text-ink data-active:border-accent data-active:text-ink data-disabled:opacity-50 coarse:h-control'
