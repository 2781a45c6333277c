import { demontageItemAmount, demontageItemAw } from '../../engine/extras'
import type { DemontageItem } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'
import { useIsPhone } from '../../ui/useMediaQuery'
import type { DemontageProps } from './DemontagePauschalSection'
import { renameItem, roundWork, setItemPrice } from './demontageChanges'
import { PricedRow, RowHead } from './PricedRow'
import { PriceField } from './PriceField'
import { removeRow } from './pricedRows'

type Props = Pick<
  DemontageProps,
  'items' | 'allowPricing' | 'allowPauschal' | 'awStep' | 'awUnitLabel' | 'currency'
> & {
  showsPrices: boolean
  onChange: (items: readonly DemontageItem[]) => void
}

/** Each part with its work or its price. */
export function DemontageItems(props: Props) {
  const { items, allowPricing, allowPauschal, awStep, awUnitLabel, currency } = props
  const { showsPrices, onChange } = props
  const { t } = useI18n()
  const isPhone = useIsPhone()
  const titles = allowPauschal ? [awUnitLabel, t.price] : [awUnitLabel]
  return (
    <div>
      {showsPrices && !isPhone && <RowHead titles={titles} />}
      <ul className={cx('grid gap-1', allowPauschal && 'max-sm:gap-4')}>
        {items.map((item, index) => {
          const { label = '' } = item
          const aw = demontageItemAw(item)
          const setWork = (value: number | undefined) =>
            onChange(setItemPrice(items, index, 'aw', value))
          return (
            <PricedRow
              key={index}
              label={label}
              onRename={
                allowPricing ? (text) => onChange(renameItem(items, index, text)) : undefined
              }
              onDelete={() => onChange(removeRow(items, index))}
            >
              {showsPrices && (
                <span className={cx('flex gap-2', allowPauschal && OWN_LINE_ON_PHONE)}>
                  <PriceField
                    fixed={false}
                    label={`${t.demontageItemAwInputTitle}: ${label}`}
                    title={t.demontageItemAwInputTitle}
                    unit={awUnitLabel}
                    price={aw}
                    onChange={setWork}
                    onLeave={() => {
                      if (aw > 0 && roundWork(aw, awStep) !== aw) setWork(roundWork(aw, awStep))
                    }}
                  />
                  {allowPauschal && (
                    <PriceField
                      label={`${t.demontageItemPauschalInputTitle}: ${label}`}
                      unit={currency.symbol}
                      price={demontageItemAmount(item)}
                      onChange={(amount) => onChange(setItemPrice(items, index, 'amount', amount))}
                    />
                  )}
                </span>
              )}
            </PricedRow>
          )
        })}
      </ul>
    </div>
  )
}

/** Beside two figures the name of a part would be cut off. */
const OWN_LINE_ON_PHONE = 'max-sm:order-last max-sm:w-full max-sm:*:flex-1'
