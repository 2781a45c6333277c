import { Autocomplete } from '@base-ui/react/autocomplete'
import { type ComponentProps, type KeyboardEvent, useRef, useState } from 'react'
import { removeAccents } from '../utils/texts'
import { type FieldProps, inField, useFieldWiring } from './Field'
import { TextBox } from './TextBox'

export type Suggestion = {
  key: string | number
  /** Goes into the field when it is picked. */
  label: string
  /** A second line that is searched as well. */
  detail?: string | undefined
}

type Props<T extends Suggestion> = FieldProps &
  Pick<
    ComponentProps<typeof TextBox>,
    'icon' | 'after' | 'placeholder' | 'disabled' | 'onBlur' | 'autoFocus'
  > & {
    value: string | undefined
    onChange: (text: string) => void
    suggestions: readonly T[]
    /** Called after `onChange` when the text comes from the list. */
    onPick?: (suggestion: T) => void
  }

/** Most that are worth reading; who looks for more types on. */
const LIMIT = 50

/** A text field that offers what is already known: names, categories, records to fill in from. */
export function SuggestField<T extends Suggestion>({
  label,
  hint,
  error,
  hideLabel,
  required,
  className,
  value,
  onChange,
  suggestions,
  onPick,
  ...input
}: Props<T>) {
  const box = useRef<HTMLInputElement>(null)
  const list = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)
  // An open list hides all else from screen readers, also while it is empty.
  const hasHits = isOpen && suggestions.some((item) => matches(item, value ?? ''))
  return (
    <Autocomplete.Root
      open={hasHits}
      onOpenChange={setOpen}
      items={suggestions}
      itemToStringValue={(item: T) => item.label}
      filter={(item: T, query) => matches(item, query)}
      limit={LIMIT}
      openOnInputClick
      value={value ?? ''}
      // Escape would empty the field; what was typed stays.
      onValueChange={(text, { reason }) => reason !== 'escape-key' && onChange(text)}
    >
      {inField(
        { label, hint, error, hideLabel, required, className },
        <SuggestInput
          {...input}
          ref={box}
          isInvalid={Boolean(error)}
          onKeyDown={(event) => takeOnlyHit(event, list.current)}
        />,
      )}
      <Autocomplete.Portal role="region" aria-label={label ?? input.placeholder}>
        <Autocomplete.Positioner
          // As wide as the frame, with the icon and the button inside.
          anchor={() => box.current?.parentElement ?? null}
          align="start"
          sideOffset={6}
          collisionPadding={8}
          // A message must not hide what is suggested.
          className="z-60 outline-none"
        >
          <Autocomplete.Popup className={POPUP}>
            <Autocomplete.List ref={list}>
              {(item: T) => (
                <Autocomplete.Item
                  key={item.key}
                  value={item}
                  // The list itself writes the text into the field only after this.
                  onClick={() => queueMicrotask(() => onPick?.(item))}
                  className="min-h-control data-highlighted:bg-desk flex cursor-default flex-col justify-center rounded-md px-2 py-1 outline-none"
                >
                  {item.label}
                  {item.detail && <span className="text-ink-soft text-xs">{item.detail}</span>}
                </Autocomplete.Item>
              )}
            </Autocomplete.List>
          </Autocomplete.Popup>
        </Autocomplete.Positioner>
      </Autocomplete.Portal>
    </Autocomplete.Root>
  )
}

/**
 * With hits on screen, Enter is meant for them and never sends the form: what they would have filled in
 * is missing there. Of several none is taken, since the first may be somebody else.
 */
function takeOnlyHit(event: KeyboardEvent<HTMLInputElement>, list: HTMLElement | null) {
  const hits = list?.querySelectorAll<HTMLElement>('[role=option]') ?? []
  if (event.key !== 'Enter' || hits.length === 0) return
  event.preventDefault()
  // The list itself takes one that is marked by the arrows.
  const isMarked = event.currentTarget.hasAttribute('aria-activedescendant')
  if (hits.length === 1 && !isMarked) hits[0]?.click()
}

type InputProps = Pick<
  ComponentProps<typeof TextBox>,
  'icon' | 'after' | 'isInvalid' | 'ref' | 'onKeyDown'
>

function SuggestInput({ icon, after, isInvalid, ...input }: InputProps) {
  // Without an id the list gives the input one of its own, and the label misses it.
  const { id } = useFieldWiring(undefined, false)
  return (
    <Autocomplete.Input {...input} id={id} render={<TextBox {...{ icon, after, isInvalid }} />} />
  )
}

/** All words must occur, in any order: "hofer zurich" finds the garage Hofer in Zürich. */
function matches({ label, detail = '' }: Suggestion, query: string): boolean {
  const text = removeAccents(`${label} ${detail}`).toLowerCase()
  return removeAccents(query)
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word))
}

const POPUP =
  'max-h-[min(20rem,var(--available-height))] w-(--anchor-width) min-w-48 overflow-y-auto rounded-lg bg-sheet p-1 shadow-float outline-none data-empty:hidden'
