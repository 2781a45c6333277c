/*
 * Offers to send the correction of the job open in the editor, and adds both amounts where what
 * the subcontractor calculates differs from what is owed.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getVonSubClaim, getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { CorrectionNotice } from './CorrectionNotice'

/** Above the editor, where the change was made, with what it does to the pay. */
export function OpenJobCorrection() {
  const { t } = useI18n()
  const job = useOpenJob(({ openRecord }) => openRecord)
  // Comes after the hooks, which have to run on each render.
  if (!job) return null
  const { amount, currencyCode } = getVonSubDue(job, job.region)
  const claim = getVonSubClaim(job, job.region)
  // Writes both amounts in the currency of the due one. Claim 500 against 450 shows both; equal
  // amounts show neither.
  const write = (money: number) => formatMoney(money, getCurrencyFormat(currencyCode))
  return (
    <CorrectionNotice job={job} hasDownload>
      {claim !== amount && (
        <p className="tabular-nums">
          {t.vonSubOverrideSubCalculates}: {write(claim)} · {t.vonSubOverrideYouPay}:{' '}
          {write(amount)}
        </p>
      )}
    </CorrectionNotice>
  )
}
