import { useState } from 'react'
import { flushSync } from 'react-dom'
import { MAX_DENT_COUNT } from '../../records/jobs/panelRules'
import { cx } from '../../ui/cx'
import { type FieldProps, inField } from '../../ui/Field'
import { type BoxLook, TextBox } from '../../ui/TextBox'
import { parseDecimal } from '../../utils/parseDecimal'
import { gridCell } from './gridKeys'
import { useOwnChanges } from './useOwnChanges'

type Props = {
  /** Named aloud; on the phone's cards it stands inside the frame. */
  label: string
  /** A cell of the table or a tile of the phone. */
  look: BoxLook
  column: number
  count: number | undefined
  onCount: (count: number) => void
  /** Reached by the keyboard all the same, so that the way down the column stays open. */
  isLocked?: boolean
}

/** A count of dents. What is typed replaces it and counts at once. */
export function CountCell({ label, look, column, count, onCount, isLocked = false }: Props) {
  const [typed, setTyped] = useState<string>()
  const changes = useOwnChanges()
  const isTile = look === 'tile'
  const field: FieldProps = isTile ? { label, isTile } : {}
  return (
    // At every key the browser reads the whole form for its suggestions; this one is short.
    <form className="contents" onSubmit={(event) => event.preventDefault()}>
      {inField(
        field,
        <TextBox
          {...gridCell(column)}
          aria-label={isTile ? undefined : label}
          look={look}
          align="right"
          inputMode="numeric"
          enterKeyHint="next"
          placeholder={isTile ? '0' : '·'}
          readOnly={isLocked}
          className={cx(LOOKS[look], OWN_SIZE, isLocked && 'text-ink-soft')}
          value={typed ?? (count || '')}
          onFocus={(event) => event.currentTarget.select()}
          onChange={({ target }) => {
            const text = target.value.replace(/[^\d.,]/g, '')
            setTyped(text)
            changes.make(() => onCount(readCount(text)))
          }}
          // The first key has replaced the count.
          onKeyDown={({ key, currentTarget }) => {
            if (key !== 'Escape') return
            changes.takeBack()
            flushSync(() => setTyped(undefined))
            currentTarget.select()
          }}
          onBlur={() => {
            changes.forget()
            setTyped(undefined)
          }}
        />,
      )}
    </form>
  )
}

/** The room at the left of a narrow cell is for the third digit: half a count would be misread. */
const LOOKS = { cell: '[&>input]:pl-0', box: 'text-lg', tile: '' }

/** The table around it then need not be measured anew for a digit. */
const OWN_SIZE = '[contain:size_layout]'

function readCount(text: string): number {
  return Math.min(Math.trunc(parseDecimal(text) ?? 0), MAX_DENT_COUNT)
}
