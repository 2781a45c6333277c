/*
 * Shows the running price of the form: the total, how it comes about, and the VAT in it.
 * Everything is worked out by priceRental on each render, so nothing here can lag behind the form.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'
import { priceRental, type RentalTax } from './buildRental'
import type { RentalForm } from './rentalForm'

type Props = { form: RentalForm; tax: RentalTax }

/** Always in sight, and another one with each tap into the calendar. */
export function RentalPrice({ form, tax }: Props) {
  const { t } = useI18n()
  const vat = getVatLabel(t, useRegion())
  const { startDate = '', endDate, dailyRateGross = 0, kostenlos } = form
  const { days, netTotal = 0, vatAmount = 0, grossTotal = 0 } = priceRental(form, tax)
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(tax.currency))
  // The order counts. A free rental needs no dates, and an end before the start must be told
  // before the missing day count is taken for an open end. Three days at 80 give the total 240 and
  // 3 × 80 as detail; without a daily rate the count stands alone.
  const [total, detail] = (() => {
    if (kostenlos) return [t.rentalKostenlosShort]
    if (endDate && endDate < startDate) return ['', t.rentalErrorEndBeforeStart]
    if (days === undefined) return ['', t.rentalPreviewOpenEnded]
    const count = `${days} ${days === 1 ? t.rentalDay : t.rentalDays}`
    if (dailyRateGross <= 0) return ['', count]
    return [write(grossTotal), `${count} × ${write(dailyRateGross)}`]
  })()
  // An empty total keeps the taxes away too. Of 240 at 8.1 percent it writes 222 + 18.
  const taxes = total && vatAmount > 0 && `${write(netTotal)} + ${vat} ${write(vatAmount)}`
  return (
    <div aria-live="polite" className="mr-auto min-w-0 tabular-nums max-sm:basis-full">
      {total && <strong className="text-base font-semibold">{total}</strong>}
      <span className="text-ink-soft text-xs not-first:ml-3">{detail}</span>
      {taxes && <span className="text-ink-soft ml-3 text-xs max-sm:hidden">{taxes}</span>}
    </div>
  )
}
