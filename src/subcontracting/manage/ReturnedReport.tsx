/*
 * Covers the way back from the subcontractor: a notice about the report he returned, and a button
 * to import such a report from a file. The notice reads the deviation fields of the job, while the
 * button depends on the assignment and the partner.
 */
import { FileInput } from 'lucide-react'
import { formatDateTime } from '../../engine/format'
import { chooseJobFiles } from '../../jobFiles/opening/openJobTransferImport'
import { useI18n } from '../../locales/LocaleProvider'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { subAssignmentTarget } from './subAssignmentTarget'
import type { DelegatedJob } from './useDelegatedJob'

type Props = { delegated: DelegatedJob }

/** What the subcontractor said of his work when he sent the job back. */
export function ReturnedReport({ job }: Pick<DelegatedJob, 'job'>) {
  const { t } = useI18n()
  const { subDeviationReceivedAt: receivedAt, subDeviationChangeNote: reason } = job
  // Only an explicit true counts as modified; a missing value is shown as unchanged.
  const isModified = job.subDeviationRapportModified === true
  // The date of receipt decides whether anything came back, so a reason or flag without it shows
  // nothing.
  if (!receivedAt) return null
  // The reason is given only for a modified report, and its line breaks are kept as he typed them.
  return (
    <Notice
      tone={isModified ? 'warning' : 'success'}
      title={isModified ? t.subRapportModified : t.subRapportUnchanged}
    >
      {isModified && reason && (
        <p className="wrap-anywhere whitespace-pre-line">
          {t.subChangeReason}: „{reason}“
        </p>
      )}
      <p>{formatDateTime(receivedAt)}</p>
    </Notice>
  )
}

/** Only who works with the application too can send the job back as a file. */
export function ImportReportButton({ delegated: { assignment, sub } }: Props) {
  const { t } = useI18n()
  const { jobExportSentAt, exportPayloadHash, completionReportReceivedAt } = assignment
  // One trace of an exchange by file is enough: a job sent, a payload hash or a report received.
  // The button therefore stays even if the partner is no longer recorded as having the app.
  const isKnown = jobExportSentAt || exportPayloadHash || completionReportReceivedAt
  if (!isKnown && !partnerHasApp(sub)) return null
  // The close function of this dialog is handed to chooseJobFiles. The label tells a repeated
  // import from a first one.
  return (
    <Button icon={FileInput} onClick={() => chooseJobFiles(subAssignmentTarget.close)}>
      {completionReportReceivedAt ? t.subReimportCompletion : t.subImportDeviation}
    </Button>
  )
}
