import { ArrowDown, ArrowUp } from 'lucide-react'
import type { ReactNode } from 'react'
import { getRegionCurrency } from '../engine/regions/regions'
import { useI18n } from '../locales/LocaleProvider'
import { cx } from '../ui/cx'
import { useRegion } from '../ui/region'
import { COLUMNS, ROW_GRID } from './columns'
import { SORT_ORDERS, type SortColumn, sortByColumn, useListChoices } from './listChoices'
import { AT_THE_EDGE, PageBox } from './SelectBox'

/** In the office. The cards of the phone explain themselves. */
type ListProps = {
  hasInsurers: boolean
  /** Each row has a button at its end. */
  isTouched: boolean
}

export function ListHeading({ hasInsurers, isTouched }: ListProps) {
  const { t } = useI18n()
  const currency = getRegionCurrency(useRegion()).code
  const isInsurerView = useListChoices((choices) => choices.amountMode === 'versicherung')
  return (
    <thead className="block max-lg:hidden">
      <tr className={cx(ROW_GRID, HEADING, isTouched && 'pr-14')}>
        <Heading column="customer" sort="customer">
          {t.kunde}
        </Heading>
        <Heading column="status">
          <PageBox className={AT_THE_EDGE} />
          <span className="sr-only">{t.status}</span>
        </Heading>
        {/* Without any plate there is no column to head. */}
        <Heading column="plate" className="lg:mr-0!">
          {t.kennzeichen}
        </Heading>
        <Heading column="vehicle">{t.fahrzeug}</Heading>
        {hasInsurers && (
          <Heading column="marks" sort="insurance" className="max-xl:hidden">
            {t.versicherung}
          </Heading>
        )}
        <Heading column="amount" sort="amount">
          {isInsurerView ? (
            <span className="text-blue-700">
              {t.betrag} {t.variantVersicherung}
            </span>
          ) : (
            `${t.betrag} ${currency}`
          )}
        </Heading>
        <Heading column="number">{t.invoiceTableNr}</Heading>
        <Heading column="date" sort="date">
          {t.datum}
        </Heading>
      </tr>
    </thead>
  )
}

type Props = {
  column: keyof typeof COLUMNS
  sort?: SortColumn
  className?: string
  children: ReactNode
}

function Heading({ column, sort, className, children }: Props) {
  const sortBy = useListChoices((choices) => choices.sortBy)
  const isSorted = sort && SORT_ORDERS[sort].some((order) => order === sortBy)
  const isDescending = /-desc$|^amount$/.test(sortBy)
  const Arrow = isDescending ? ArrowDown : ArrowUp
  return (
    <th
      scope="col"
      aria-sort={isSorted ? (isDescending ? 'descending' : 'ascending') : undefined}
      className={cx('truncate text-left font-medium text-xs', COLUMNS[column], className)}
    >
      {sort ? (
        <button
          type="button"
          onClick={() => sortByColumn(sort)}
          className={cx(
            'inline-flex h-7 max-w-full items-center gap-0.5 hover:text-ink -outline-offset-2',
            isSorted && 'font-semibold text-ink',
          )}
        >
          <span className="truncate">{children}</span>
          {isSorted && <Arrow aria-hidden className="size-3 shrink-0" />}
        </button>
      ) : (
        children
      )}
    </th>
  )
}

const HEADING = 'relative h-7 border-rule border-y bg-quiet text-ink-soft'
