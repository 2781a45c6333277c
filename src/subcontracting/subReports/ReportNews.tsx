import { pickPaymentModel } from '../../data/subPayment/paymentModel'
import { describeSubPaymentModelShort } from '../../data/subPayment/termsTexts'
import { isSubCorrectionPending } from '../../data/subWork/subJobs'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../panel/useAction'
import { CorrectionNotice } from './CorrectionNotice'
import { setVonSubTermsOverride } from './settleReport'
import type { SubReport } from './useSubReport'

type Props = { report: SubReport }

/** What has become different between the two workshops since the report came. */
export function ReportNews({ report }: Props) {
  return (
    <>
      <Correction report={report} />
      <PaidDelta report={report} />
      <OwnTerms report={report} />
    </>
  )
}

function Correction({ report: { job, origin } }: Props) {
  const { t } = useI18n()
  const { correctionSentAt } = origin
  if (!isSubCorrectionPending(job)) {
    if (!correctionSentAt) return null
    const date = formatDate(correctionSentAt)
    return <Notice>{t.subCorrectionSentLine.replace('{date}', date)}</Notice>
  }
  return <CorrectionNotice job={job} />
}

function PaidDelta({ report: { delta } }: Props) {
  const { t } = useI18n()
  if (!delta) return null
  const write = (money: number) => formatMoney(money, getCurrencyFormat(delta.currencyCode))
  return (
    <Notice tone="warning" title={t.vonSubPaidDeltaTitle}>
      <p className="tabular-nums">
        {t.vonSubPaidAmountLabel} {write(delta.paidAmount)} · {t.vonSubPaidDeltaCurrent}{' '}
        {write(delta.currentAmount)} · {t.vonSubPaidDeltaDiff} {delta.delta < 0 ? '−' : '+'}{' '}
        {write(Math.abs(delta.delta))}
      </p>
      <p>{t.vonSubPaidDeltaHint}</p>
    </Notice>
  )
}

/** This report alone is paid by them; its subcontractor reckons with his own. */
function OwnTerms({ report: { job, origin, due } }: Props) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { assignmentTermsOverride: own, assignmentTerms = {}, paidAt } = origin
  if (!own || !due.overridden) return null
  const model = pickPaymentModel(
    job,
    assignmentTerms.paymentModel,
    assignmentTerms.parkPaymentModel,
  )
  return (
    <Notice
      title={t.vonSubOverrideBadge}
      action={
        !paidAt && (
          <Button
            size="sm"
            busy={isBusy}
            onClick={() => void run(() => setVonSubTermsOverride(job.id, null))}
          >
            {t.vonSubOverrideClear}
          </Button>
        )
      }
    >
      <p>
        {t.vonSubOverrideSubTerms}:{' '}
        {describeSubPaymentModelShort(model, t, due.currencyCode) ?? '—'}
      </p>
      {own.note && <p className="wrap-anywhere">„{own.note}“</p>}
      {own.setAt && <p>{t.vonSubOverrideSetOn.replace('{date}', formatDate(own.setAt))}</p>}
      {problem && <p className="font-semibold">{problem}</p>}
    </Notice>
  )
}
