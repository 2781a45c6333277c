import { Suspense } from 'react'
import { getStatusLabel } from '../engine/documentTypes'
import { getPolicyOfJob } from '../jobs/changeStoredJob'
import { offerRestoring } from '../jobs/lifecycle/restoreJob'
import { useOtherVersion } from '../jobs/useOtherVersion'
import { useI18n } from '../locales/LocaleProvider'
import { isSubCorrectionPending } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { correctionPart } from '../subcontracting/subReports/correctionPart'
import { Button } from '../ui/Button'
import { LazyPart } from '../ui/LazyPart'
import { Notice } from '../ui/Notice'
import { ImportNotice } from './ImportNotice'
import { InvoiceNotice } from './InvoiceNotice'
import { ReceiptNotice } from './ReceiptNotice'
import { useFollowStoredJob, useJobAsStored } from './shared/jobAsStored'

/** What the next save will refuse or ask, said before anybody types for minutes. */
export function JobNotice() {
  const { t } = useI18n()
  useFollowStoredJob()
  const { job, isDeleted } = useJobAsStored()
  const isLocked = job && !getPolicyOfJob(job).canEdit
  return (
    <div role="status" className="grid gap-2 empty:hidden lg:col-span-full">
      <ImportNotice />
      {isDeleted && <Notice tone="warning">{t.jobDeletedElsewhere}</Notice>}
      {isLocked ? <LockNotice job={job} /> : <OtherVersionNotice job={job} />}
      {!isLocked && job?.isArchived && <ArchiveNotice job={job} />}
      {!isLocked && <InvoiceNotice />}
      {!isLocked && job && <ReceiptNotice job={job} />}
      {!isLocked && isSubCorrectionPending(job) && (
        <Suspense>
          <LazyPart part={correctionPart} />
        </Suspense>
      )}
    </div>
  )
}

function LockNotice({ job }: { job: EstimateRecord }) {
  const { t } = useI18n()
  const { lockMessage = 'lockMessageDocument' } = getPolicyOfJob(job)
  return (
    <Notice
      tone="warning"
      title={job.status && getStatusLabel(job.status, t)}
      action={job.status === 'Storniert' && <RestoreButton job={job} />}
    >
      {t[lockMessage]}
    </Notice>
  )
}

/** Another window may have put it away: it would be saved, and be in no list. */
function ArchiveNotice({ job }: { job: EstimateRecord }) {
  const { t } = useI18n()
  return (
    <Notice tone="warning" action={<RestoreButton job={job} />}>
      {t.jobIsArchived}
    </Notice>
  )
}

function RestoreButton({ job }: { job: EstimateRecord }) {
  const { label, onClick } = offerRestoring([job.id])
  return (
    // One that was cancelled and then archived is brought back in two steps, not by a double click.
    <Button size="sm" onClick={({ detail }) => detail < 2 && void onClick()}>
      {label}
    </Button>
  )
}

function OtherVersionNotice({ job }: { job: EstimateRecord | undefined }) {
  const { t } = useI18n()
  const hasOtherVersion = useOtherVersion(job)
  return hasOtherVersion && <Notice tone="warning">{t.peerChangedCurrentRecordBanner}</Notice>
}
