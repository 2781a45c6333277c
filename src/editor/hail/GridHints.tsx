import { getRepairedPanel } from '../../engine/hail/hailPanels'
import { getDentCounts } from '../../engine/hail/panelAw'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Notice } from '../../ui/Notice'
import { useSettledTotals } from '../jobTotals'
import { useHailTariff } from './hailTariff'

/** What the tariff says about unusual counts. */
export function GridHints() {
  const { t } = useI18n()
  const isZurich = useHailTariff() === 'zurich'
  const hasLargeDents = useOpenJob(
    (job) =>
      job.currentEstimate.panels?.some(
        (panel) => getDentCounts(getRepairedPanel(panel)).large > 0,
      ) === true,
  )
  const { calc } = useSettledTotals()
  return (
    <>
      {isZurich && hasLargeDents && (
        <p className="border-rule text-ink-soft border-t px-4 py-2">* {t.zurichMixedSizesHint}</p>
      )}
      {calc?.hasOutOfTariff && (
        <Notice tone="warning" band>
          {t.outOfTariffHint}
        </Notice>
      )}
    </>
  )
}
