/*
 * Lays out the German hail editor: edition, grid, sums and flat rates sit inside the price lock,
 * while extras, note and footer stay outside it. The parts get no job data as props; they read the
 * open job or its totals themselves. Two small lines of its own appear just when they apply, one
 * for pushed panels and one for material.
 */
import { formatNumber } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { ExtrasSections } from '../extras/ExtrasSections'
import { usePanelIds } from '../hail/usePanelIds'
import { useSettledTotals } from '../jobTotals'
import { DamageFrame } from '../shared/DamageFrame'
import { NoteBox } from '../shared/NoteBox'
import { PriceLine } from '../shared/PriceCard'
import { PriceLock } from '../shared/PriceLock'
import { useJobMoney } from '../shared/useJobMoney'
import { DividerBar } from './DividerBar'
import { EuroFooter } from './EuroFooter'
import { EuroGrid } from './EuroGrid'
import { FlatRates } from './FlatRates'
import { WorkSums } from './WorkSums'

const MAX_RATE = 200

/** The editor of a hail job under the German list. */
export function BvatEstimateEditor() {
  const { t } = useI18n()
  const { standardIds } = usePanelIds()
  return (
    <>
      <PriceLock>
        <DamageFrame panelIds={standardIds} pauschalHint={t.pauschalBlueBoxHint}>
          <DividerBar />
          <EuroGrid />
          <WorkSums />
          <PushNotice />
          <FlatRates />
        </DamageFrame>
      </PriceLock>
      <ExtrasSections />
      <NoteBox />
      <EuroFooter maxRate={MAX_RATE}>
        <MaterialLine />
      </EuroFooter>
    </>
  )
}

function PushNotice() {
  const { t } = useI18n()
  // One marked panel is enough, whether or not it has dents. A record without panels gives
  // undefined and shows nothing.
  const isPushed = useOpenJob((job) => job.currentEstimate.panels?.some((one) => one.vordrucken))
  if (!isPushed) return null
  return (
    <p className="border-rule text-ink-soft border-t px-4 py-2">
      {t.hinweise}: {t['surcharge.pushToPaint.de']} −40%
    </p>
  )
}

function MaterialLine() {
  const { currency } = useJobMoney()
  const material = useSettledTotals().bvat?.totals.materialNet ?? 0
  // Written as a negated comparison so that NaN is hidden as well as zero.
  if (!(material > 0)) return null
  return (
    <PriceLine label="Material" figure={formatNumber(material, currency)} unit={currency.symbol} />
  )
}
