/*
 * Shows the reason dialog while `cancellationTarget` holds a job, and hands the typed reason to
 * `cancelEstimate`. The key gives another job a new dialog with an empty field.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { cancelEstimate, cancellationTarget } from './cancelJob'
import { ReasonDialog } from './ReasonDialog'

export function CancelDocumentModal() {
  const { t } = useI18n()
  const job = cancellationTarget.use()
  return (
    job && (
      <ReasonDialog
        key={job.id}
        title={t.dokumentStornieren}
        message={t.stornoBestaetigungDokument.replace('{nummer}', job.label)}
        onClose={cancellationTarget.close}
        onCancelDocument={(reason) => cancelEstimate(job.id, reason)}
      />
    )
  )
}
