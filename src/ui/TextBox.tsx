import type { LucideIcon } from 'lucide-react'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { BoxRemark } from './BoxRemark'
import { cx } from './cx'
import { useFieldWiring } from './Field'

/**
 * `cell` shows its frame only in use, for figures in a dense table. `tile` is its counterpart on
 * the phone: a large figure with the label inside the frame.
 */
export type BoxLook = 'box' | 'cell' | 'tile'

type Props = Omit<ComponentProps<'input'>, 'size' | 'className'> & {
  look?: BoxLook | undefined
  align?: 'left' | 'right' | undefined
  isInvalid?: boolean
  icon?: LucideIcon | undefined
  /** Said below the box where no `Field` around it does. */
  remark?: ReactNode
  /** Stands behind the text: a unit or a small button. */
  after?: ReactNode
  className?: string | undefined
}

/** The frame and input below all fields that are typed into. Screens use the fields. */
export function TextBox({
  look = 'box',
  align = 'left',
  isInvalid = false,
  icon: Icon,
  remark,
  after,
  className,
  id,
  value,
  onChange,
  onCompositionEnd,
  ...input
}: Props) {
  const wiring = useFieldWiring(id, isInvalid)
  // Keyboards of phones keep a word open until it is done: one that is written anew meanwhile comes twice.
  const [openText, setOpenText] = useState<string>()
  return (
    <span className={cx(FRAME, LOOKS[look], className)}>
      {Icon && <Icon aria-hidden className="text-ink-soft ml-2 size-4 shrink-0" />}
      <input
        autoComplete="off"
        {...input}
        {...wiring}
        value={isSameWord(openText, value) ? openText : value}
        onChange={(event) => {
          const { currentTarget: field, nativeEvent } = event
          const isOpen = 'isComposing' in nativeEvent && nativeEvent.isComposing === true
          setOpenText(isOpen ? field.value : undefined)
          if (!isOpen) keepCaret(field)
          onChange?.(event)
        }}
        onCompositionEnd={(event) => {
          onCompositionEnd?.(event)
          setOpenText(undefined)
          keepCaret(event.currentTarget)
        }}
        className={cx(
          'h-full w-full min-w-0 text-ellipsis bg-transparent px-[7px] outline-none placeholder:text-ink-soft disabled:cursor-not-allowed',
          align === 'right' && 'text-right tabular-nums',
        )}
      />
      {after}
      {remark && <BoxRemark isProblem={isInvalid}>{remark}</BoxRemark>}
    </span>
  )
}

/** Another one was picked from a list meanwhile, and takes its place. */
const isSameWord = (typed: string | undefined, written: Props['value']) =>
  typed?.toLowerCase() === String(written).toLowerCase()

/** A text that is written otherwise than it was typed, as in capitals, would move it to the end. */
function keepCaret(field: HTMLInputElement) {
  const { value: typed, selectionEnd } = field
  if (selectionEnd === null || selectionEnd === typed.length) return
  queueMicrotask(() => {
    if (field.value === typed) return
    const caret = Math.max(0, field.value.length - (typed.length - selectionEnd))
    field.setSelectionRange(caret, caret)
  })
}

export const FRAME =
  'flex min-w-0 items-center rounded-md border has-[:focus-visible]:border-accent has-[:focus-visible]:ring-3 has-[:focus-visible]:ring-accent/20 has-aria-invalid:border-red-600 has-aria-invalid:has-[:focus-visible]:ring-red-600/20'

export const LOOKS: Record<BoxLook, string> = {
  box: 'h-control border-rule-strong bg-sheet has-[>:disabled]:bg-quiet has-[>:disabled]:text-ink-soft has-[>input:read-only]:bg-quiet',
  // The margins let its figures stand in line with the head of the column.
  cell: '-mx-2 h-7 coarse:h-control border-transparent hover:border-rule-strong has-[:focus-visible]:bg-sheet',
  tile: 'h-11 border-rule-strong bg-sheet text-lg [&>input]:pt-4',
}
