/*
 * Leads through a restore by showing one dialog at a time, chosen by what the restore flow holds.
 * A chosen file in restoreTarget starts the reading; analysis, progress, result or failure then
 * appear in the flow and switch the view.
 */
import { useEffect } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { restoreTarget } from '../../state/restoreTarget'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { ProgressBar } from '../../ui/ProgressBar'
import { ImportReportDialog } from './ImportReportDialog'
import { RestorePreviewDialog } from './RestorePreviewDialog'
import { RestoreProgressDialog } from './RestoreProgressDialog'
import { closeRestore, lookInto, useRestoreFlow } from './restoreFlow'

/** From the chosen file to what it has brought. */
export function RestoreDialog() {
  const { t } = useI18n()
  const file = restoreTarget.use()
  useEffect(() => {
    if (file) void lookInto(file)
  }, [file])
  // The order of the checks matters: analysis may still be set when progress, a result or a
  // failure is there, so the later stages are asked for first.
  const { analysis, progress, beganAt = 0, result, failure } = useRestoreFlow()
  // Compared with undefined, so that a failure with an empty text is still shown as one.
  if (failure !== undefined) return <Failure reason={failure} />
  if (result) return <ImportReportDialog result={result} />
  if (analysis && progress) return <RestoreProgressDialog {...{ analysis, progress, beganAt }} />
  if (analysis) return <RestorePreviewDialog analysis={analysis} />
  // Nothing is known of the file yet; closing is possible during the reading too.
  return (
    <Dialog
      size="sm"
      title={t.backupRestoreTitle}
      onClose={closeRestore}
      footer={<Button onClick={closeRestore}>{t.abbrechen}</Button>}
    >
      <ProgressBar label={t.backupRestoreStageReading} />
    </Dialog>
  )
}

function Failure({ reason }: { reason: string }) {
  const { t } = useI18n()
  return (
    <Dialog
      size="sm"
      title={t.backupRestoreTitle}
      onClose={closeRestore}
      footer={
        <Button autoFocus variant="primary" onClick={closeRestore}>
          {t.schliessen}
        </Button>
      }
    >
      <Notice tone="error">{reason}</Notice>
      <p className="text-ink-soft mt-3">{t.backupDataUnchanged}</p>
    </Dialog>
  )
}
