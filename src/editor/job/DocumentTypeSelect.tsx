import { showAlert } from '../../dialogs/notice'
import { findTypeBlocker } from '../../jobs/lifecycle/findBlockerText'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Select } from '../../ui/Select'
import { useIsPriceLocked } from '../shared/useLinkedInvoice'
import { changeField } from './changeField'

/** The number follows at the next save. */
export function DocumentTypeSelect({ className }: { className?: string }) {
  const { t } = useI18n()
  const documentType = useOpenJob((job) => job.currentEstimate.documentType)
  const isForPrincipal = documentType === 'sub_arbeitsrapport'
  const jobId = useOpenJob((job) => job.currentEstimateId)
  const isAssigned = useSubAssignments(({ liveAssignments }) => liveAssignments.has(jobId ?? ''))
  const isPriceLocked = useIsPriceLocked()
  return (
    <Select
      label={t.documentType}
      className={className}
      value={documentType}
      disabled={isForPrincipal || isPriceLocked}
      options={
        isForPrincipal
          ? [{ value: 'sub_arbeitsrapport', label: t.subArbeitsrapport }]
          : [
              { value: 'kostenvoranschlag', label: t.kostenvoranschlag },
              { value: 'arbeitsrapport', label: t.arbeitsrapport },
            ]
      }
      onChange={async (type) => {
        const { openRecord } = useOpenJob.getState()
        const refusal = isAssigned
          ? t.cannotSwitchDoctypeWithSubAssigned
          : await findTypeBlocker(openRecord, type)
        if (refusal) showAlert(refusal)
        else changeField('documentType')(type)
      }}
    />
  )
}
