import type { KeyboardEvent, ReactNode } from 'react'
import { type DocumentStatus, getStatusLabel } from '../engine/documentTypes'
import { useI18n } from '../locales/LocaleProvider'

type Props = {
  /** Of the document. */
  number: string | undefined
  status: DocumentStatus
  options: readonly DocumentStatus[]
  tabIndex?: number
  disabled: boolean
  onChoose: (status: DocumentStatus) => void
  /** Shows the status. */
  children: ReactNode
}

/** The system's own list, unseen above the sign: one click, and at home on the phone. */
export function StatusSelect({
  number,
  status,
  options,
  tabIndex,
  disabled,
  onChoose,
  children,
}: Props) {
  const { t } = useI18n()
  // A word of earlier days stands there until another one is chosen.
  const offered = options.includes(status) ? options : [status, ...options]
  return (
    <span className="has-focus-visible:outline-accent relative block rounded-full has-focus-visible:outline-2">
      {children}
      <select
        aria-label={`${t.status}: ${number ?? ''}`}
        title={getStatusLabel(status, t)}
        tabIndex={tabIndex}
        // Disabled, it would lose the focus.
        aria-disabled={disabled}
        value={status}
        onMouseDown={(event) => disabled && event.preventDefault()}
        onKeyDown={openByKey}
        onChange={({ target }) => {
          const chosen = offered.find((one) => one === target.value)
          if (chosen) onChoose(chosen)
        }}
        className="coarse:-inset-3.5 absolute -inset-1.5 cursor-pointer appearance-none opacity-0"
      >
        {offered.map((one) => (
          <option key={one} value={one}>
            {getStatusLabel(one, t)}
          </option>
        ))}
      </select>
    </span>
  )
}

/** Closed, the list would take the next status at each arrow or letter. */
function openByKey(event: KeyboardEvent<HTMLSelectElement>) {
  const { key, altKey, ctrlKey, metaKey, currentTarget } = event
  if (altKey || ctrlKey || metaKey || !(key.length === 1 || key.startsWith('Arrow'))) return
  event.preventDefault()
  if (currentTarget.ariaDisabled !== 'true') currentTarget.showPicker()
}
