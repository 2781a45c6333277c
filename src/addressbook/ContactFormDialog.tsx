import type { ReactNode } from 'react'
import { useLeave } from '../dialogs/useLeave'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'

type Props = {
  title: ReactNode
  /** Something was entered: it isn't thrown away without a question. */
  isChanged: boolean
  saveLabel?: string
  /** What it throws is shown, and the entries stay. */
  onSave: () => unknown
  onClose: () => void
  children: ReactNode
}

/** The form of every kind of contacts. */
export function ContactFormDialog({
  title,
  isChanged,
  saveLabel,
  onSave,
  onClose,
  children,
}: Props) {
  const { t } = useI18n()
  const leave = useLeave(isChanged, onClose)
  return (
    <Dialog
      size="lg"
      title={title}
      onClose={leave}
      onSubmit={onSave}
      footer={
        <>
          <Button onClick={leave}>{t.cancel}</Button>
          <Button type="submit" variant="primary">
            {saveLabel ?? t.save}
          </Button>
        </>
      }
    >
      {children}
    </Dialog>
  )
}
