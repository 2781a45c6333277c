/*
 * Edits the list of parts to remove and refit, which is stored on the open job. Adding, renaming,
 * pricing and deleting all go through changeItems, which hands the current list to a function and
 * stores what it returns. The mode decides which number of an item is shown and edited; by hours,
 * the amount at the settled hourly rate stands beside it.
 */
import { formatNumber } from '../../engine/format'
import { type HailRnRItem, hailRnRItemAmount } from '../../engine/hail/hailPricingModes'
import { asList, readNumber } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { useIsPhone } from '../../ui/useMediaQuery'
import { generateUUID } from '../../utils/uuid'
import { AddField } from '../extras/AddField'
import { PricedRow, RowHead } from '../extras/PricedRow'
import { PriceField } from '../extras/PriceField'
import { removeRow } from '../extras/pricedRows'
import { useSettledTotals } from '../jobTotals'
import { useJobMoney } from '../shared/useJobMoney'

/**
 * The list is read from the job at the moment of the change, not from the last render, so changes
 * in quick succession build on each other. A job without a list starts from an empty one.
 */
const changeItems = (change: (items: readonly HailRnRItem[]) => HailRnRItem[]) =>
  changeEstimate((job) => ({ ...job, hailRnRItems: change(asList(job.hailRnRItems)) }))

/** Parts to remove and refit. Each keeps its price and its hours; the mode bills one of them. */
export function RnRItems({ isByHours }: { isByHours: boolean }) {
  const { t } = useI18n()
  const { currency, round } = useJobMoney()
  const isPhone = useIsPhone()
  const rate = useSettledTotals().calc?.effectiveHourlyRate ?? 0
  const items = useOpenJob((job) => job.currentEstimate.hailRnRItems)
  const rows = asList(items)
  // Only this field is written when a number is typed, which is how the other one survives a
  // change of mode.
  const field = isByHours ? 'hours' : 'amount'
  // Rows are addressed by their place, since an item may lack an id. The change is laid over the
  // item, so its remaining fields stay.
  const patch = (index: number, change: HailRnRItem) =>
    changeItems((now) =>
      now.map((item, place) => (place === index ? { ...item, ...change } : item)),
    )
  // A number field that is emptied stores 0. A newly added part has a label and an id but neither
  // price nor hours yet. By hours, 0.5 at a rate of 100 shows 50.
  return (
    <section aria-label={t.hailRnRHeading} className="border-rule grid gap-2 border-t px-4 py-3">
      <h3 className="font-semibold">{t.hailRnRHeading}</h3>
      {rows.length > 0 && (
        <div>
          {!isPhone && <RowHead titles={isByHours ? [t.hailHoursLabel, t.price] : [t.price]} />}
          <ul className="grid gap-1">
            {rows.map((item, index) => (
              <PricedRow
                key={item.id ?? index}
                label={item.label ?? ''}
                onRename={(label) => patch(index, { label: label.trim() })}
                onDelete={() => changeItems((now) => removeRow(now, index))}
              >
                <span className="flex items-center gap-2 max-sm:order-last max-sm:w-full max-sm:justify-end">
                  <PriceField
                    fixed={!isByHours}
                    unit={isByHours ? t.hailHoursAbbrev : currency.symbol}
                    label={`${isByHours ? t.hailHoursLabel : t.price}: ${item.label}`}
                    price={readNumber(item[field])}
                    onChange={(value = 0) => patch(index, { [field]: value })}
                  />
                  {isByHours && (
                    <span className="w-24 pr-2 text-right font-semibold tabular-nums">
                      {formatNumber(round(hailRnRItemAmount(item, rate, true)), currency)}
                    </span>
                  )}
                </span>
              </PricedRow>
            ))}
          </ul>
        </div>
      )}
      <AddField
        placeholder={t.hailRnRLabelPlaceholder}
        onAdd={(label) => changeItems((now) => [...now, { id: generateUUID(), label }])}
      />
    </section>
  )
}
