import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import { Sum } from '../hail/GridSums'
import { useSettledTotals } from '../jobTotals'
import { listPanelResults } from './panelResults'
import { useTariff } from './tariffs'

/** The work units below the rows, and what the list says about unusual panels. */
export function WorkSums() {
  const { t } = useI18n()
  const { unit, demontage } = useTariff().listHeads(t)
  const totals = useSettledTotals()
  const { bvat, upex } = totals
  const repair = bvat?.totals.panelRepairAW ?? upex?.totals.panelRepairUT ?? 0
  const removal = bvat?.totals.demontageAW ?? upex?.totals.demontageUT ?? 0
  return (
    <>
      <div className="min-h-control border-rule flex flex-wrap items-center justify-end gap-x-6 border-t px-4 tabular-nums">
        {removal > 0 && <Sum label={demontage} amount={removal} unit={unit} />}
        <Sum label={`${t.summe} ${t.upexRepairLabel}`} amount={repair} unit={unit} />
      </div>
      {listPanelResults(totals).some(({ isOutOfTariff }) => isOutOfTariff) && (
        <Notice tone="warning" band>
          {t.outOfTariffHint}
        </Notice>
      )}
    </>
  )
}
