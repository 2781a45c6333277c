import { formatDateTime } from '../../engine/format'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import { findPriceChange } from './priceChange'

/** How a subcontractor has finished the job that he was given. */
export function CompletionSummary({ file: { kind, manifest } }: { file: PartnerFile }) {
  const { t } = useI18n()
  if (kind !== 'completion') return null
  const {
    rapportModified,
    changeNote,
    customerNotifiedAt: notifiedAt,
    customerNotifiedTo,
  } = manifest
  // The history also tells what the principal himself has changed on the way.
  const price = rapportModified ? findPriceChange(manifest.subAuditLog ?? []) : undefined
  return (
    <Notice
      tone={rapportModified ? 'warning' : 'success'}
      title={rapportModified ? t.subRapportModifiedHeadline : t.subRapportUnchangedHeadline}
    >
      <p>{rapportModified ? t.subRapportModifiedSubtext : t.subRapportUnchangedSubtext}</p>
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
      {price && (
        <p className="tabular-nums">
          {t.subPriceChange}: {t.subOriginalPrice}{' '}
          <s>
            {price.currency} {price.before}
          </s>{' '}
          → {t.subCurrentPrice}{' '}
          <strong>
            {price.currency} {price.now}
          </strong>
        </p>
      )}
    </Notice>
  )
}
