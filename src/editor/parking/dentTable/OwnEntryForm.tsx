/*
 * Collects a name and a number and hands both to the parent once they are complete. The drafts
 * live in local state, so the job hears nothing of them before submit, which checks them, calls
 * onAdd and then onClose. The form doesn't hide itself: the parent has to unmount it in onClose,
 * as PanelRr does, and the drafts go with it.
 */
import { Check, X } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { IconButton } from '../../../ui/IconButton'
import { NumberField } from '../../../ui/NumberField'
import { TextField } from '../../../ui/TextField'

type Props = {
  title: string
  hint: string
  unit: string
  /** Hours can't be negative, amounts can: they are credits. */
  min?: number
  placeholder: string
  onAdd: (label: string, value: number) => void
  onClose: () => void
}

/** For what the catalogue lacks: its name and its figure. */
export function OwnEntryForm({ title, hint, unit, min, placeholder, onAdd, onClose }: Props) {
  const { t } = useI18n()
  const [label, setLabel] = useState('')
  const [value, setValue] = useState<number>()
  return (
    <form
      aria-label={title}
      className="border-rule bg-quiet grid gap-2 rounded-md border p-3"
      onSubmit={(event) => {
        event.preventDefault()
        // The submit button doesn't look at this mark, so it can be enabled while a field in the
        // form carries it. The check here stops such a submit and leaves the form open.
        const isUnreadable = event.currentTarget.querySelector('[data-unreadable]') !== null
        // Compared with undefined rather than tested for truth, so 0 is accepted as a figure.
        if (isUnreadable || !label.trim() || value === undefined) return
        onAdd(label.trim(), value)
        onClose()
      }}
    >
      <p className="font-medium">{title}</p>
      <div className="flex flex-wrap gap-2">
        <TextField
          autoFocus
          className="min-w-40 flex-1"
          aria-label={t.parkDentTableServicesCustomLabelPh}
          placeholder={t.parkDentTableServicesCustomLabelPh}
          value={label}
          onChange={setLabel}
        />
        <NumberField
          className="w-32"
          aria-label={`${title}: ${unit}`}
          unit={unit}
          {...(min !== undefined && { min })}
          placeholder={placeholder}
          value={value}
          onChange={setValue}
        />
        <span className="flex gap-1">
          <Button type="submit" icon={Check} disabled={!label.trim() || value === undefined}>
            {t.parkDentTableServicesAddBtn}
          </Button>
          <IconButton icon={X} label={t.cancel} onClick={onClose} />
        </span>
      </div>
      <p className="text-ink-soft text-xs">{hint}</p>
    </form>
  )
}
