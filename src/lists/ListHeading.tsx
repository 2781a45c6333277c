import type { ReactNode } from 'react'
import { getRegionCurrency } from '../engine/regions/regions'
import { useI18n } from '../locales/LocaleProvider'
import { cx } from '../ui/cx'
import { useRegion } from '../ui/region'
import { COLUMNS, ROW_GRID } from './columns'
import { useListChoices } from './listChoices'

/** In the office. The cards of the phone explain themselves. */
export function ListHeading() {
  const { t } = useI18n()
  const currency = getRegionCurrency(useRegion()).code
  const isInsurerView = useListChoices((choices) => choices.amountMode === 'versicherung')
  return (
    <thead className="block max-lg:hidden">
      <tr className={cx(ROW_GRID, HEADING)}>
        <Heading column="customer">{t.kunde}</Heading>
        <Heading column="status">
          <span className="sr-only">{t.status}</span>
        </Heading>
        <Heading column="plate">{t.kennzeichen}</Heading>
        <Heading column="vehicle">{t.fahrzeug}</Heading>
        <Heading column="insurer">{t.versicherung}</Heading>
        <Heading column="amount">
          {isInsurerView ? (
            <span className="text-blue-700">
              {t.betrag} {t.variantVersicherung}
            </span>
          ) : (
            `${t.betrag} ${currency}`
          )}
        </Heading>
        <Heading column="number">{t.invoiceTableNr}</Heading>
        <Heading column="date">{t.datum}</Heading>
      </tr>
    </thead>
  )
}

type Props = { column: keyof typeof COLUMNS; children: ReactNode }

const Heading = ({ column, children }: Props) => (
  <th scope="col" className={cx('truncate text-left text-xs font-medium', COLUMNS[column])}>
    {children}
  </th>
)

const HEADING = 'h-7 border-rule border-y bg-quiet text-ink-soft'
