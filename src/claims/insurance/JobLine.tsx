/*
 * Heads the case with the kind of damage, the customer, the vehicle and the price. The price comes
 * ready from the case facts; here it is only written in the job's currency and the user's
 * notation. Net and VAT appear only with a VAT rate above zero, otherwise the total stands alone.
 */
import { describeCustomer } from '../../documents/claims/describeCustomer'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { isParkingJob } from '../../records/jobs/jobKind'
import { Badge } from '../../ui/Badge'
import { Figure } from '../../ui/Figure'
import { useRegion } from '../../ui/region'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import type { CaseFacts } from './caseFacts'

/** What the insurer pays for, without the customer's discount. */
export function JobLine({ facts: { job, price } }: { facts: CaseFacts }) {
  const { t, locale } = useI18n()
  const region = useRegion()
  // The job's own rego stands in only when the vehicle has no licensePlate at all; an empty one is
  // kept.
  const { make, model, licensePlate = job.rego } = job.estimatePayload?.vehicle ?? {}
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(price.currency))
  // One decimal is always written, so 8.1 becomes "8,1" and 7 becomes "7,0". English keeps the
  // point.
  const rate = price.vatRate.toFixed(1).replace('.', locale === 'en' ? '.' : ',')
  // A customer without a name shows as a dash, so the line keeps its place.
  return (
    <div className="border-rule flex flex-wrap items-end justify-between gap-x-6 gap-y-2 border-b pb-3">
      <div className="min-w-0">
        <Badge>{isParkingJob(job) ? t.parkschadenBadge : t.hagelschadenLabel}</Badge>
        <p className="mt-1 font-semibold">{describeCustomer(job).customerName || '–'}</p>
        <p className="text-ink-soft">
          {joinSearchDetails([joinNameParts(make, model), licensePlate])}
        </p>
      </div>
      <div className="flex items-end gap-x-6">
        {price.vatRate > 0 && (
          <>
            <Figure label={t.netto} align="right">
              {write(price.netTotal)}
            </Figure>
            <Figure label={`${getVatLabel(t, region)} ${rate} %`} align="right">
              {write(price.vatAmount)}
            </Figure>
          </>
        )}
        <Figure label={t.total} align="right" large>
          {write(price.grossTotal)}
        </Figure>
      </div>
    </div>
  )
}
