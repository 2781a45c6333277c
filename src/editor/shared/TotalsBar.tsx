import { formatMoneyParts, formatNumber } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'
import type { JobFigures } from '../../jobs/pricing/jobFigures'
import { useI18n } from '../../locales/LocaleProvider'
import { ActionBar } from '../../ui/ActionBar'
import { Figure } from '../../ui/Figure'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { PreviewButton } from './PreviewButton'
import { SaveButton } from './SaveButton'
import { useVatTitle } from './useVatTitle'

type Props = {
  figures: JobFigures
  currency: CurrencyFormat
  /** Explains a total that surprises. */
  remark?: string | undefined
}

/** The total and the way to keep it, always in sight. */
export function TotalsBar({ figures, currency, remark }: Props) {
  const { t } = useI18n()
  const writeNumber = useWriteNumber()
  const vatTitle = useVatTitle(figures.vatPercent)
  const { discountPercent, before, after } = figures
  const write = (amount: number) => formatNumber(amount, currency)
  const { prefix, number } = formatMoneyParts(Math.abs(after.gross), currency)
  return (
    <ActionBar>
      <div className="hidden gap-6 sm:flex">
        <Figure label={t.summe}>{write(before.net)}</Figure>
        {discountPercent > 0 && (
          <Figure label={`${t.rabatt} ${writeNumber(discountPercent)}%`}>
            {MINUS + write(before.net - after.net)}
          </Figure>
        )}
        <Figure label={vatTitle}>{write(after.vat)}</Figure>
      </div>
      <div className="@container flex min-w-0 flex-1 items-center justify-between gap-2 sm:justify-end sm:gap-6">
        <Figure
          large
          prefix={prefix}
          label={
            <>
              {t.gesamttotal}
              {remark && <span> · {remark}</span>}
            </>
          }
        >
          {after.gross < 0 && MINUS}
          {number}
        </Figure>
        <div className="flex items-center sm:gap-2">
          <PreviewButton />
          <SaveButton />
        </div>
      </div>
    </ActionBar>
  )
}

/** As long as a plus; a hyphen beside a figure is overlooked. */
const MINUS = '−'
