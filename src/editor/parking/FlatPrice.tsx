import { useOpenJob } from '../../app/state/openJob'
import { readParkMode } from '../../engine/parking/parkModes'
import { numberOrZero } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { gridCell } from '../shared/gridKeys'
import { patchEstimate } from '../shared/patchEstimate'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'
import { changeItems, changeParkMode } from './changeParkJob'
import { listItems, patchItems } from './parkItemChanges'

/** One price for the whole car, or the way to it. */
export function FlatPrice() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const mode = useOpenJob((job) => readParkMode(job.currentEstimate.parkPricingMode))
  const price = useOpenJob((job) => numberOrZero(job.currentEstimate.parkFlatPriceCHF))
  const hasItems = useOpenJob((job) => listItems(job.currentEstimate).length > 0)
  const hasPrices = useOpenJob((job) =>
    listItems(job.currentEstimate).some((item) => numberOrZero(item.priceCHF) > 0),
  )
  if (mode !== 'FLAT') {
    if (!hasItems || hasPrices || mode === 'DENT_TABLE') return null
    return (
      <Button
        variant="ghost"
        size="sm"
        className="mx-2 mb-2"
        onClick={() => changeParkMode('FLAT')}
      >
        {t.parkFlatPriceSuggest}
      </Button>
    )
  }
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
