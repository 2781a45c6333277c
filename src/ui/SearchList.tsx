import { Autocomplete } from '@base-ui/react/autocomplete'
import { Search } from 'lucide-react'
import type { ReactNode } from 'react'
import { Spinner } from './Spinner'
import { TextBox } from './TextBox'

export type SearchListGroup<Item> = {
  label: string
  /** Where nothing else is found, the heading is only read aloud. */
  hideLabel?: boolean
  /** Behind the heading: how many more there are. */
  remark?: ReactNode
  items: readonly Item[]
}

type Props<Item> = {
  label: string
  placeholder?: string
  value: string
  onChange: (text: string) => void
  /** What is found, already chosen and sorted. */
  groups: readonly SearchListGroup<Item>[]
  renderItem: (item: Item) => ReactNode
  onPick: (item: Item) => void
  busy?: boolean
  autoFocus?: boolean
  /** Stands below the field while nothing is found. */
  children?: ReactNode
}

/** A search field with its hits below. Arrows walk through all groups, Enter takes the marked hit. */
export function SearchList<Item>({
  label,
  placeholder,
  value,
  onChange,
  groups,
  renderItem,
  onPick,
  busy = false,
  autoFocus,
  children,
}: Props<Item>) {
  return (
    <Autocomplete.Root
      inline
      open
      mode="none"
      autoHighlight="always"
      keepHighlight
      items={groups}
      itemToStringValue={() => value}
      value={value}
      onValueChange={(text, { reason }) => reason !== 'item-press' && onChange(text)}
    >
      <div className="bg-sheet sticky top-0 z-1 px-4 pt-1 pb-3">
        <Autocomplete.Input
          autoFocus={autoFocus}
          aria-label={label}
          placeholder={placeholder}
          onFocus={({ currentTarget }) => currentTarget.select()}
          render={<TextBox icon={Search} after={busy && <Spinner className="mr-2 size-4" />} />}
        />
      </div>
      <Autocomplete.List aria-label={label} className="px-2 pb-2 outline-none data-empty:hidden">
        {({ label, hideLabel, remark, items }: SearchListGroup<Item>) => (
          <Autocomplete.Group key={label} items={items} className="pb-2">
            <Autocomplete.GroupLabel className={hideLabel ? 'sr-only' : HEADING}>
              {label}
              {remark}
            </Autocomplete.GroupLabel>
            <Autocomplete.Collection>
              {(item: Item, index: number) => (
                <Autocomplete.Item
                  key={index}
                  value={item}
                  onClick={() => onPick(item)}
                  className="data-highlighted:bg-accent-soft flex min-h-11 cursor-default flex-col justify-center rounded-md px-2 py-1 outline-none"
                >
                  {renderItem(item)}
                </Autocomplete.Item>
              )}
            </Autocomplete.Collection>
          </Autocomplete.Group>
        )}
      </Autocomplete.List>
      <Autocomplete.Status className="text-ink-soft px-4 pb-4 empty:hidden">
        {children}
      </Autocomplete.Status>
    </Autocomplete.Root>
  )
}

const HEADING = 'text-ink-soft flex items-center gap-2 px-2 py-1 text-sm font-medium'
