import { Tabs as Base } from '@base-ui/react/tabs'
import type { LucideIcon } from 'lucide-react'
import { type ReactNode, type Ref, useEffect, useRef } from 'react'
import { useIsPhone } from './useMediaQuery'

export type SideTabItem<T extends string> = {
  value: T
  label: string
  icon: LucideIcon
  /** A dot behind the label, and what it means. */
  mark?: string | undefined
}

type Props<T extends string> = {
  /** Names the tabs for screen readers. */
  label: string
  items: readonly SideTabItem<T>[]
  value: T
  onChange: (value: T) => void
  /** The place that scrolls. */
  pane?: Ref<HTMLDivElement>
  children: ReactNode
}

/** For many tabs: a column beside the content; on the phone a row above it. */
export function SideTabs<T extends string>({
  label,
  items,
  value,
  onChange,
  pane,
  children,
}: Props<T>) {
  const isPhone = useIsPhone()
  const list = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const chosen = list.current?.querySelector('[aria-selected=true]')
    if (value) chosen?.scrollIntoView?.({ block: 'nearest', inline: 'center' })
  }, [value])
  return (
    <Base.Root
      value={value}
      onValueChange={(next: T) => onChange(next)}
      orientation={isPhone ? 'horizontal' : 'vertical'}
      className="flex min-h-0 flex-1 flex-col sm:flex-row"
    >
      <Base.List ref={list} aria-label={label} className={LIST}>
        {items.map(({ value: name, label, icon: Icon, mark }) => (
          <Base.Tab key={name} value={name} className={TAB}>
            <Icon aria-hidden className="size-4 shrink-0 max-sm:hidden" />
            <span className="line-clamp-2 max-sm:truncate">{label}</span>
            {mark && (
              <span title={mark} className="bg-accent size-1.5 shrink-0 rounded-full">
                <span className="sr-only">{mark}</span>
              </span>
            )}
          </Base.Tab>
        ))}
      </Base.List>
      <Base.Panel value={value} tabIndex={-1} ref={pane} className={PANE}>
        {children}
      </Base.Panel>
    </Base.Root>
  )
}

const LIST =
  'flex shrink-0 gap-1 border-rule max-sm:overflow-x-auto max-sm:border-b max-sm:px-4 max-sm:pb-2 max-sm:[scrollbar-width:none] sm:w-52 sm:flex-col sm:overflow-y-auto sm:border-r sm:px-2 sm:pb-2'
const TAB =
  'flex min-h-9 shrink-0 items-center gap-2 rounded-md px-3 text-left text-ink-soft transition-colors hover:bg-quiet hover:text-ink data-active:bg-accent-soft data-active:font-semibold data-active:text-ink coarse:min-h-control'
const PANE = 'min-h-0 flex-1 space-y-3 overflow-y-auto overscroll-contain bg-desk p-3 outline-none'
