import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { TextArea } from '../../ui/TextArea'
import { cancelEstimate, cancellationTarget } from './cancelJob'

export function CancelDocumentModal() {
  const job = cancellationTarget.use()
  return job && <ReasonDialog key={job.id} {...job} />
}

function ReasonDialog({ id, label }: { id: string; label: string }) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  const [isMissing, setMissing] = useState(false)
  const reason = typed.trim()
  const cancel = async () => {
    setMissing(!reason)
    if (!reason) return
    await cancelEstimate(id, reason)
    cancellationTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={t.dokumentStornieren}
      onClose={cancellationTarget.close}
      closeOnBackdrop={!reason}
      onSubmit={cancel}
      footer={
        <>
          <Button onClick={cancellationTarget.close}>{t.abbrechen}</Button>
          <Button variant="primary" type="submit">
            {t.confirmCancellation}
          </Button>
        </>
      }
    >
      <p className="mb-3">{t.stornoBestaetigungDokument.replace('{nummer}', label)}</p>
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
    </Dialog>
  )
}
