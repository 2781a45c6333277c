/*
 * Lays out the Belgian hail editor: grid, sums and notices inside the price lock, with extras,
 * note and footer after it. It shares the grid and footer with the German editor but has no
 * edition to choose, and its footer adds the total work in place of material. The parts fetch
 * their own data from the open job and its totals.
 */
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Notice } from '../../ui/Notice'
import { ExtrasSections } from '../extras/ExtrasSections'
import { usePanelIds } from '../hail/usePanelIds'
import { useSettledTotals } from '../jobTotals'
import { DamageFrame } from '../shared/DamageFrame'
import { NoteBox } from '../shared/NoteBox'
import { PriceLine } from '../shared/PriceCard'
import { PriceLock } from '../shared/PriceLock'
import { useWorkText } from '../shared/useWorkText'
import { EuroFooter } from './EuroFooter'
import { EuroGrid } from './EuroGrid'
import { WorkSums } from './WorkSums'

const MAX_RATE = 500

/** The editor of a hail job under the Belgian list. */
export function UpexEstimateEditor() {
  const { t } = useI18n()
  const { standardIds } = usePanelIds()
  return (
    <>
      <PriceLock>
        <DamageFrame panelIds={standardIds} pauschalHint={t.pauschalBlueBoxHint}>
          <EuroGrid />
          <WorkSums />
          <Notices />
        </DamageFrame>
      </PriceLock>
      <ExtrasSections />
      <NoteBox />
      <EuroFooter maxRate={MAX_RATE}>
        <WorkTotal />
      </EuroFooter>
    </>
  )
}

function Notices() {
  const { t } = useI18n()
  const results = useSettledTotals().upex?.panelResults ?? []
  // One panel is enough, but it must have dents and not be a new part; others flagged for re-entry
  // don't raise the banner.
  const needsReentry = results.some((one) => one.needsReentry && one.totalDents > 0 && !one.neuTeil)
  // Put into the note as a number, so 2 panels set by hand replace {n} with 2.
  const manual = results.filter(({ isManual }) => isManual).length
  return (
    <>
      {needsReentry && (
        <Notice tone="warning" band>
          {t.upexReentryBanner}
        </Notice>
      )}
      <div className="border-rule text-ink-soft grid gap-1 border-t px-4 py-2">
        {manual > 0 && <p>{t.upexManualOverrideNote.replace('{n}', String(manual))}</p>}
        <p>{t.upexOver50Hint}</p>
      </div>
    </>
  )
}

/** A flat figure counts in the work units of all tariffs. */
function WorkTotal() {
  const { t } = useI18n()
  const write = useWorkText()
  const isFlatRate = useOpenJob((job) => isPauschalRecord(job.currentEstimate))
  const unit = isFlatRate ? t.aw : t.upexUnitLabel
  // Falls back to 0 while there is no Belgian result, so the line stays in place.
  const work = useSettledTotals().upex?.totals.totalUT ?? 0
  return <PriceLine label={`${t.summe} ${unit}`} figure={write(work)} unit={unit} />
}
