/*
 * Shows how many papers of the demo business are done, following the progress that watch in
 * followDemoFiles publishes. Closing it only clears that progress, which ends the watching but not
 * the work on the files.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { ProgressBar } from '../../ui/ProgressBar'
import { demoFilesProgress } from '../papers/demoFiles'

export function DemoPdfGenOverlay() {
  const { t } = useI18n()
  const progress = demoFilesProgress.use()
  if (!progress) return null
  const { phase, processed, total } = progress
  const label = phase === 'invoices' ? t.rechnungen : t.arbeitsrapporte
  // The button and the dialog's own closing both do this.
  const hide = demoFilesProgress.close
  return (
    <Dialog
      size="sm"
      title={t.demoPdfGenTitle}
      onClose={hide}
      footer={
        <Button autoFocus variant="primary" onClick={hide}>
          {t.workInBackground}
        </Button>
      }
    >
      <p className="text-ink-soft mb-4">{t.demoPdfGenSubtitle}</p>
      <ProgressBar label={`${label}: ${processed} / ${total}`} value={processed} max={total} />
    </Dialog>
  )
}
