/*
 * Shows how far the move of the photos has come, as photoMigrationTarget tells it, and renders
 * nothing while that holds no progress. Its button only calls close on that target; nothing here
 * starts or stops the move itself.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { ProgressBar } from '../../ui/ProgressBar'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { photoMigrationTarget } from './photoMigrationTarget'

/** Why the phone is busy. Nobody has to wait for it. */
export function PhotoMigrationModal() {
  const { t } = useI18n()
  const progress = photoMigrationTarget.use()
  // Stands after both hooks, since React needs them called in the same order at each render.
  if (!progress) return null
  // The bar counts jobs, not photos: 3 of 12 jobs fill a quarter, however many photosMigrated
  // gives.
  const { estimatesProcessed: processed, estimatesTotal: total, photosMigrated } = progress
  return (
    <Dialog
      size="sm"
      title={t.photoMigrationTitle}
      footer={
        <Button autoFocus onClick={photoMigrationTarget.close}>
          {t.workInBackground}
        </Button>
      }
    >
      <div className="space-y-3">
        <p>{t.photoMigrationIntro}</p>
        <ProgressBar
          label={fillPlaceholders(t.photoMigrationProgress, { processed, total })}
          detail={fillPlaceholders(t.photoMigrationCount, { n: photosMigrated })}
          value={processed}
          max={total}
        />
        <p className="text-ink-soft text-xs">
          {fillPlaceholders(t.photoMigrationCurrent, { label: progress.currentLabel })}
          <br />
          {t.photoMigrationDoNotClose}
        </p>
      </div>
    </Dialog>
  )
}
