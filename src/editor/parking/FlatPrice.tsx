/*
 * Handles the one price that can stand for the whole car: a link that suggests switching to it,
 * and the bar where it is typed. Both read the same three facts from usePrices. In FLAT mode the
 * link is gone and the bar appears; item prices entered earlier stay stored until the user clears
 * them.
 */
import { useShallow } from 'zustand/react/shallow'
import { readParkMode } from '../../engine/parking/parkModes'
import { numberOrZero } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { gridCell } from '../shared/gridKeys'
import { patchEstimate } from '../shared/patchEstimate'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'
import { changeItems, changeParkMode } from './changeParkJob'
import { listItems, patchItems } from './parkItemChanges'

/**
 * The selector returns a new object each time, so useShallow compares its three booleans. Changing
 * an item price from 100 to 120 leaves them as they are and renders nothing here.
 */
const usePrices = () =>
  useOpenJob(
    useShallow(({ currentEstimate: job }) => ({
      isFlat: readParkMode(job.parkPricingMode) === 'FLAT',
      hasItems: listItems(job).length > 0,
      hasPrices: listItems(job).some((item) => numberOrZero(item.priceCHF) > 0),
    })),
  )

/** As long as nothing has a price of its own, one for the whole car may be what is wanted. */
export function FlatPriceLink() {
  const { t } = useI18n()
  const { isFlat, hasItems, hasPrices } = usePrices()
  // One item priced above 0 is enough to hide the suggestion; prices of 0 don't count.
  if (isFlat || !hasItems || hasPrices) return null
  return (
    <Button variant="ghost" className="-mx-3" onClick={() => changeParkMode('FLAT')}>
      {t.parkFlatPriceSuggest}
    </Button>
  )
}

/** One price for the whole car. */
export function FlatPrice() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  // A price of 0 shows as an empty field with its placeholder. The other way round, a cleared
  // field arrives as undefined and is stored as 0.
  const price = useOpenJob((job) => numberOrZero(job.currentEstimate.parkFlatPriceCHF))
  const { isFlat, hasPrices } = usePrices()
  // This has to come after the hooks, because React needs them in the same order on each render.
  if (!isFlat) return null
  return (
    <div className="bg-accent-soft border-rule flex flex-wrap items-end gap-x-6 gap-y-2 border-t px-4 py-3">
      <TypedNumberField
        {...gridCell(0)}
        fixed
        className="w-44"
        label={`${t.parkFlatPriceLabelBase} (${currency.code})`}
        placeholder="0.00"
        value={price || undefined}
        onChange={(parkFlatPriceCHF = 0) => patchEstimate({ parkFlatPriceCHF })}
      />
      {hasPrices && (
        <p className="text-ink-soft">
          {t.parkFlatPriceIgnoreHint}{' '}
          <Button
            variant="ghost"
            size="sm"
            onClick={() => changeItems((items) => patchItems(items, () => true, { priceCHF: 0 }))}
          >
            {t.parkFlatPriceClearItems}
          </Button>
        </p>
      )}
    </div>
  )
}
