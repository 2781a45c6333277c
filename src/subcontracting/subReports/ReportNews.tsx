/*
 * Shows up to two notices on a subcontractor's report: one for a correction or a payment made for
 * different figures, one for payment terms that hold for this report alone. Both read from the one
 * `SubReport` they are handed, and each returns null when it has nothing to tell. The button that
 * removes the own terms runs through `useAction`, whose `problem` appears inside the same notice.
 */
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { getExclusionSuffix } from '../../records/subPayment/exclusions'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { describeSubPaymentModelShort, lookupIn } from '../../records/subPayment/termsTexts'
import { isSubCorrectionPending } from '../../records/subWork/subJobs'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { PaidDifference } from '../PaidDifference'
import { CorrectionNotice } from './CorrectionNotice'
import { setVonSubTermsOverride } from './settleReport'
import type { SubReport } from './useSubReport'

type Props = { report: SubReport }

/** What has become different between the two workshops since the report came. */
export function ReportNews({ report }: Props) {
  return (
    <>
      <Correction report={report} />
      <OwnTerms report={report} />
    </>
  )
}

/** Its subcontractor has another report than this business, or was paid for another one. */
function Correction({ report: { job, origin, delta } }: Props) {
  const { t } = useI18n()
  // Without a `delta` this stays empty, so a correction that was merely sent gets a notice without
  // a title.
  const title = delta && t.vonSubPaidDeltaTitle
  const figures = delta && <PaidDifference {...delta} />
  // A pending correction goes first and takes over title and figures; the plain notice with the
  // sending date is then not reached.
  if (isSubCorrectionPending(job)) {
    return (
      <CorrectionNotice job={job} title={title}>
        {figures}
      </CorrectionNotice>
    )
  }
  const { correctionSentAt } = origin
  if (!delta && !correctionSentAt) return null
  return (
    <Notice title={title}>
      {figures}
      {correctionSentAt && t.subCorrectionSentLine.replace('{date}', formatDate(correctionSentAt))}
    </Notice>
  )
}

/** This report alone is paid by them; its subcontractor reckons with his own. */
function OwnTerms({ report: { job, origin, due } }: Props) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { assignmentTermsOverride: own, assignmentTerms = {}, paidAt } = origin
  // Stored own terms are not enough: `due.overridden` must be set too, or the notice stays away.
  if (!own || !due.overridden) return null
  // Picked from the assignment's terms, not from the override, because the notice sets what the
  // subcontractor reckons with against what is paid here. The button to clear the override goes
  // away once `paidAt` is set.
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
        {getExclusionSuffix(model, lookupIn(t), due.calcInput)}
      </p>
      {own.note && <p className="wrap-anywhere">„{own.note}“</p>}
      {own.setAt && <p>{t.vonSubOverrideSetOn.replace('{date}', formatDate(own.setAt))}</p>}
      {problem && <p className="font-semibold">{problem}</p>}
    </Notice>
  )
}
