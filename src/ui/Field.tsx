import { createContext, type ReactNode, useContext, useId, useMemo } from 'react'
import { cx } from './cx'

export type FieldProps = {
  label?: string | undefined
  /** Quiet help under the field. */
  hint?: ReactNode
  /** What is wrong and how to go on; takes the place of the hint and frames the field red. */
  error?: ReactNode
  /** What is unusual about a text that counts all the same; takes the place of the hint. */
  warning?: ReactNode
  /** The label is read aloud but not shown, for fields whose place explains them. */
  hideLabel?: boolean | undefined
  required?: boolean | undefined
  /** The label stands inside the frame, for short figures under a finger. */
  isTile?: boolean | undefined
  /** For the layout around the field (width, column), not for its look. */
  className?: string | undefined
}

type Wiring = { id?: string; describedBy?: string; isInvalid: boolean; isRequired: boolean }

const FieldContext = createContext<Wiring>({ isInvalid: false, isRequired: false })

type Props = FieldProps & { children: ReactNode }

/**
 * Label above or, if the `Fields` around it say so, beside; help below. The control inside is tied to
 * both through `useFieldWiring`.
 */
export function Field({
  label,
  hint,
  error,
  warning,
  hideLabel,
  required,
  isTile,
  className,
  children,
}: Props) {
  const id = useId()
  const message = error || warning || hint
  const isInvalid = Boolean(error)
  const describedBy = message ? `${id}-message` : undefined
  const wiring = useMemo(
    () => ({ id, isInvalid, isRequired: Boolean(required), ...(describedBy && { describedBy }) }),
    [id, isInvalid, required, describedBy],
  )
  return (
    <div className={cx('relative grid min-w-0 content-start gap-1', BESIDE, className)}>
      {label && (
        <label
          htmlFor={id}
          title={label}
          className={hideLabel ? 'sr-only' : cx(LABEL, isTile && INSIDE)}
        >
          {label}
          {required && <span aria-hidden> *</span>}
        </label>
      )}
      <FieldContext value={wiring}>{children}</FieldContext>
      {message && (
        <p
          id={describedBy}
          className={cx(
            'in-data-beside:text-right col-span-full text-xs',
            isInvalid ? 'text-red-700' : warning ? 'text-orange-700' : 'text-ink-soft',
          )}
        >
          {message}
        </p>
      )}
    </div>
  )
}

const LABEL =
  'truncate font-medium text-ink-soft text-xs in-data-beside:whitespace-normal in-data-beside:font-normal in-data-beside:text-base in-data-beside:text-ink'
const BESIDE =
  'in-data-beside:grid-cols-[minmax(0,1fr)_var(--field-width)] in-data-beside:items-center in-data-beside:gap-x-4'
const INSIDE = 'pointer-events-none absolute top-1 z-1 left-2 max-w-[calc(100%-1rem)]'

/** The attributes that tie a control to the `Field` around it; the control's own id wins. */
export function useFieldWiring(id: string | undefined, isInvalid: boolean) {
  const field = useContext(FieldContext)
  return {
    id: id ?? field.id,
    'aria-describedby': field.describedBy,
    'aria-invalid': isInvalid || field.isInvalid || undefined,
    'aria-required': field.isRequired || undefined,
  }
}

/**
 * A control with a label brings its own `Field`. Without one it stands bare, in a table cell or in
 * a `Field` written around it.
 */
export function inField(field: FieldProps, control: ReactNode): ReactNode {
  return field.label === undefined ? control : <Field {...field}>{control}</Field>
}
