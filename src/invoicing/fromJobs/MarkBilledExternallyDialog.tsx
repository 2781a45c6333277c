/*
 * Asks for the reason why a job counts as billed elsewhere and hands it to markExternBilled. The
 * job comes from externBilledTarget: while that is empty nothing is drawn, and closing it ends the
 * dialog.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import {
  EXTERN_BILLED_REASON_MAX_LENGTH,
  sanitizeExternBilledReason,
} from '../../records/subWork/subJobMarks'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { TextArea } from '../../ui/TextArea'
import { externBilledTarget, markExternBilled } from './billedExternally'

export function MarkBilledExternallyDialog() {
  const job = externBilledTarget.use()
  // The key gives each job a fresh dialog, so a reason typed for one isn't carried over to the
  // next.
  return job && <ReasonDialog key={job.id} {...job} />
}

type Props = { id: string; reportNumber?: string }

function ReasonDialog({ id, reportNumber }: Props) {
  const { t } = useI18n()
  const [reason, setReason] = useState('')
  // Judged by what sanitizing leaves. While nothing is left, confirming is disabled and a click on
  // the backdrop closes; with a reason typed, a stray click no longer discards it.
  const isMissing = !sanitizeExternBilledReason(reason)
  const mark = async () => {
    await markExternBilled(id, reason)
    // Reached only when marking succeeded, so after a failure the dialog stays open with its text.
    externBilledTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={
        <NumberedTitle number={reportNumber && `— ${reportNumber}`}>
          {t.externBilledModalTitle}
        </NumberedTitle>
      }
      onClose={externBilledTarget.close}
      closeOnBackdrop={isMissing}
      onSubmit={mark}
      footer={
        <>
          <Button onClick={externBilledTarget.close}>{t.cancel}</Button>
          <Button variant="primary" type="submit" disabled={isMissing}>
            {t.externBilledConfirm}
          </Button>
        </>
      }
    >
      <p className="mb-3">{t.externBilledModalText}</p>
      <TextArea
        autoFocus
        required
        label={t.externBilledReasonLabel}
        placeholder={t.externBilledReasonPlaceholder}
        maxLength={EXTERN_BILLED_REASON_MAX_LENGTH}
        value={reason}
        onChange={setReason}
      />
    </Dialog>
  )
}
