import type { CurrencyFormat, ExtraRow } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { ToggleChip } from '../../ui/ToggleChip'
import { AddField } from './AddField'
import { ExtraSection } from './ExtraSection'
import { MoneyCell } from './MoneyCell'
import { PricedRow, RowHead } from './PricedRow'
import { PriceField } from './PriceField'
import {
  addRow,
  isPriced,
  type RowsChange,
  removeRow,
  renameRow,
  rowsChange,
  setRowPrice,
  toggleRow,
} from './pricedRows'
import { goToPrice } from './rowKeys'
import { SectionSummary } from './SectionSummary'
import { SectionTotal } from './SectionTotal'

export type RowsSectionProps = {
  rows: readonly ExtraRow[]
  rabattApplies: boolean
  onCommit: (change: RowsChange) => void
  /** Of the whole job. */
  discountPercent: number
  currency: CurrencyFormat
  total: number
  /** Only the workshop that bills the customer sets prices. */
  allowEdit: boolean
}

type Props = RowsSectionProps & {
  title: TextKey
  addPlaceholder: TextKey
  rabattLabel: TextKey
  /** Texts offered as chips. */
  catalog?: readonly string[]
}

/** A list of names with a price each. */
export function RowsSection({
  title,
  addPlaceholder,
  rabattLabel,
  catalog = [],
  rows,
  rabattApplies,
  onCommit,
  discountPercent,
  currency,
  total,
  allowEdit,
}: Props) {
  const { t } = useI18n()
  const commit = (changed: readonly ExtraRow[]) => onCommit(rowsChange(changed, rabattApplies))
  const hasDiscount = allowEdit && discountPercent > 0 && rows.length > 0
  return (
    <ExtraSection
      title={t[title]}
      detail={rows.flatMap(({ label }) => label || []).join(', ')}
      summary={
        <SectionSummary
          unpriced={allowEdit ? rows.filter((row) => !isPriced(row)).length : 0}
          total={total}
          currency={currency}
        />
      }
    >
      <div className="grid gap-2">
        {allowEdit && catalog.length > 0 && (
          <div className="flex flex-wrap gap-1.5">
            {catalog.map((label) => (
              <ToggleChip
                key={label}
                onClickCapture={goToPrice}
                pressed={rows.some((row) => row.label === label)}
                onChange={() => commit(toggleRow(rows, label))}
              >
                {label}
              </ToggleChip>
            ))}
          </div>
        )}
        {rows.length > 0 && (
          <div>
            {allowEdit && <RowHead titles={[t.price]} />}
            <ul className="grid gap-1">
              {rows.map((row, index) => (
                <PricedRow
                  // Rows have no id, and the field beside a changed name must stay the same one.
                  key={index}
                  label={row.label ?? ''}
                  onRename={allowEdit ? (text) => commit(renameRow(rows, index, text)) : undefined}
                  onDelete={() => commit(removeRow(rows, index))}
                >
                  {allowEdit ? (
                    <PriceField
                      label={`${t.price}: ${row.label}`}
                      unit={currency.symbol}
                      price={Number(row.price)}
                      onChange={(price) => commit(setRowPrice(rows, index, price))}
                    />
                  ) : (
                    <MoneyCell hideZero amount={Number(row.price)} currency={currency} />
                  )}
                </PricedRow>
              ))}
            </ul>
          </div>
        )}
        {allowEdit && (
          <AddField
            placeholder={t[addPlaceholder]}
            onAdd={(label) => commit(addRow(rows, label))}
          />
        )}
      </div>
      <SectionTotal
        total={total}
        totalLabel={t[title]}
        currency={currency}
        discount={
          hasDiscount
            ? {
                label: t[rabattLabel],
                applies: rabattApplies,
                onChange: (applies) => onCommit(rowsChange(rows, applies)),
              }
            : undefined
        }
      />
    </ExtraSection>
  )
}
