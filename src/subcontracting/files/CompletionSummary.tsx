/*
 * Sums up a completion file in a notice, from its manifest and the changes worked out beforehand.
 * A modified report or one made for an older order gives a warning; success is left for a report
 * with neither. Files of another kind render nothing.
 */
import { formatDateTime } from '../../engine/format'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import type { ReportedChanges } from './reportedChanges'

type Props = { file: PartnerFile; changes: ReportedChanges }

/** How a subcontractor has finished the job that he was given. */
export function CompletionSummary({ file: { kind, manifest }, changes }: Props) {
  const { t } = useI18n()
  if (kind !== 'completion') return null
  const {
    rapportModified,
    changeNote,
    customerNotifiedAt: notifiedAt,
    customerNotifiedTo,
  } = manifest
  // Missing changes count as a report for the current order.
  const { isForOlderOrder = false } = changes ?? {}
  // Used just for an unmodified report. Where a report is both modified and for an older order,
  // the modified headline wins and both explanations appear below it.
  const unchangedTitle = isForOlderOrder ? t.subStepOrderComplete : t.subRapportUnchangedHeadline
  return (
    <Notice
      tone={rapportModified || isForOlderOrder ? 'warning' : 'success'}
      title={rapportModified ? t.subRapportModifiedHeadline : unchangedTitle}
    >
      {rapportModified && <p>{t.subRapportModifiedSubtext}</p>}
      {isForOlderOrder && <p>{t.subReportForOlderOrder}</p>}
      {!rapportModified && !isForOlderOrder && <p>{t.subRapportUnchangedSubtext}</p>}
      <p>
        {t.subOriginalReport}: {manifest.originalReportNumber || manifest.job.reportNumber || '—'}
      </p>
      {rapportModified && changeNote && (
        <p className="wrap-anywhere whitespace-pre-line">
          {t.subChangeReason}: „{changeNote}“
        </p>
      )}
      {notifiedAt && (
        <p>
          {t.subAuftraggeberCustomerInformedLine}: {formatDateTime(notifiedAt) || notifiedAt}
          {customerNotifiedTo && ` — ${customerNotifiedTo}`}
        </p>
      )}
    </Notice>
  )
}
