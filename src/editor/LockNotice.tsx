import { useOpenJob } from '../app/state/openJob'
import { getStatusLabel } from '../engine/documentTypes'
import { getPolicyOfJob } from '../jobs/changeStoredJob'
import { offerRestoring } from '../jobs/lifecycle/restoreJob'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Notice } from '../ui/Notice'

/** Nobody should type for minutes into a job that the save will refuse. */
export function LockNotice() {
  const { t } = useI18n()
  const job = useOpenJob(({ openRecord }) => openRecord)
  if (!job) return null
  const { canEdit, lockMessage = 'lockMessageDocument' } = getPolicyOfJob(job)
  if (canEdit) return null
  const { label, onClick } = offerRestoring([job.id])
  return (
    <Notice
      tone="warning"
      title={job.status && getStatusLabel(job.status, t)}
      action={
        job.status === 'Storniert' && (
          <Button size="sm" onClick={onClick}>
            {label}
          </Button>
        )
      }
    >
      {t[lockMessage]}
    </Notice>
  )
}
