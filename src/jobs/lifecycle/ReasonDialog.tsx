/*
 * Asks for a reason and passes it on once there is more than blanks in the field. An empty
 * submission shows the error there, and the next change of the text clears it.
 */
import { type ReactNode, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { TextArea } from '../../ui/TextArea'

type Props = {
  title: string
  message: string
  onClose: () => void
  onCancelDocument: (reason: string) => Promise<unknown>
  /** What else is to be decided. */
  children?: ReactNode
}

/** Nothing is cancelled without a word why. */
export function ReasonDialog({ title, message, onClose, onCancelDocument, children }: Props) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  const [isMissing, setMissing] = useState(false)
  // With a reason typed, a click beside the dialog no longer closes it, so the text isn't lost by
  // accident.
  const reason = typed.trim()
  const cancel = async () => {
    setMissing(!reason)
    if (!reason) return
    // If the cancellation is refused, the error leaves `cancel` here and `onClose` isn't reached:
    // the dialog stays open with the reason still in it.
    await onCancelDocument(reason)
    onClose()
  }
  return (
    <Dialog
      size="sm"
      title={title}
      onClose={onClose}
      closeOnBackdrop={!reason}
      onSubmit={cancel}
      footer={
        <>
          {/* In some languages «Cancel» would name the deed itself. */}
          <Button onClick={onClose}>{t.schliessen}</Button>
          <Button variant="primary" type="submit">
            {t.confirmCancellation}
          </Button>
        </>
      }
    >
      <p className="mb-3">{message}</p>
      <TextArea
        autoFocus
        required
        rows={3}
        label={t.stornogrund}
        placeholder={t.cancellationReasonPlaceholder}
        error={isMissing ? t.stornogrundPflicht : undefined}
        value={typed}
        onChange={(text) => {
          setTyped(text)
          setMissing(false)
        }}
      />
      {children}
    </Dialog>
  )
}
