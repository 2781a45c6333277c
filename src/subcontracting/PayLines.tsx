/*
 * Writes the short lines that go with a subcontractor's pay: the terms with their time for
 * payment, and the VAT with the gross amount. The terms are also available as plain text through
 * writeTermsLine, which TermsLine wraps in a paragraph.
 */
import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { getVatLabel } from '../engine/regions/regionTexts'
import { numberOrZero } from '../engine/values'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { writeDays } from '../locales/writeDays'
import { getExclusionSuffix } from '../records/subPayment/exclusions'
import type { MaybeModel } from '../records/subPayment/paymentModel'
import { describeSubPaymentModelShort, lookupIn } from '../records/subPayment/termsTexts'
import type { InvoiceTotals } from '../records/types/invoice'
import type { SubCalcInput } from '../records/types/paymentModel'
import { useRegion } from '../ui/region'
import { joinSearchDetails } from '../utils/joinTexts'

type TermsProps = {
  model: MaybeModel
  /** Of the job: only what it has can be left out. */
  input: SubCalcInput | undefined
  currency: string | undefined
  paymentTermsDays?: number | undefined
}

/** How a subcontractor is paid, without what, and when. */
export function TermsLine(props: TermsProps) {
  const { t } = useI18n()
  return <p>{writeTermsLine(props, t)}</p>
}

/**
 * Takes the text table as an argument instead of calling the hook, so it also works outside a
 * component.
 */
export function writeTermsLine(
  { model, input, currency, paymentTermsDays }: TermsProps,
  t: TextTable,
) {
  // The suffix is appended directly, so any space or comma before it has to be part of it.
  const terms =
    describeSubPaymentModelShort(model, t, currency) + getExclusionSuffix(model, lookupIn(t), input)
  // Missing days and 0 both give empty text.
  const days = paymentTermsDays ? `${t.zahlungsfrist} ${writeDays(t, paymentTermsDays)}` : ''
  return joinSearchDetails([terms, days])
}

type GrossProps = { totals: InvoiceTotals | undefined; currency: string | undefined }

/** What comes on top of a net amount. Nothing where no VAT does. */
export function GrossLine({ totals, currency }: GrossProps) {
  const { t } = useI18n()
  const region = useRegion()
  const { vatAmount, vatRate, gross } = totals ?? {}
  // Missing totals, a zero and a negative VAT amount all end here, so a gross amount without VAT
  // is not shown either.
  if (!(numberOrZero(vatAmount) > 0)) return null
  const write = (money: number | undefined) =>
    formatMoney(numberOrZero(money), getCurrencyFormat(currency))
  return (
    <p>
      + {getVatLabel(t, region)} ({vatRate}%) {write(vatAmount)} = {write(gross)}
    </p>
  )
}
