import type { ReactNode } from 'react'
import { showConfirm } from '../app/dialogs/confirm'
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
  async function leave() {
    const isLost = isChanged && {
      title: t.discardEntries,
      message: t.entriesUnsaved,
      variant: 'warning' as const,
      confirmLabel: t.discardEntries,
    }
    if (!isLost || (await showConfirm(isLost))) onClose()
  }
  return (
    <Dialog
      size="lg"
      title={title}
      onClose={() => void leave()}
      onSubmit={onSave}
      footer={
        <>
          <Button onClick={() => void leave()}>{t.cancel}</Button>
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
