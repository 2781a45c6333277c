/*
 * Lays out the parking editor and lets the pricing mode decide what it holds. In `DENT_TABLE` the
 * dent table replaces the damage list, and the surcharges are left out. Modes and damage sit
 * inside `PriceLock`, whereas the note and the footer stay outside it.
 */
import { readParkMode } from '../../engine/parking/parkModes'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Card } from '../../ui/Card'
import { NoteBox } from '../shared/NoteBox'
import { PriceLock } from '../shared/PriceLock'
import { DamageList } from './DamageList'
import { DentTable } from './dentTable/DentTable'
import { FlatPrice } from './FlatPrice'
import { ParkEditorFooter } from './ParkEditorFooter'
import { ParkModeSelect } from './ParkModeSelect'
import { SurchargeSection } from './SurchargeSection'

/** The editor of parking damage, in whichever way it is priced. */
export function ParkingDamageEditor() {
  const { t } = useI18n()
  // The selector gives a boolean, so this component renders again when the answer flips and not at
  // each entry in the job.
  const isDentTable = useOpenJob(
    (job) => readParkMode(job.currentEstimate.parkPricingMode) === 'DENT_TABLE',
  )
  return (
    <>
      <PriceLock>
        <Card title={t.parkschadenTitle} flush>
          <ParkModeSelect />
          <FlatPrice />
          {isDentTable ? <DentTable /> : <DamageList />}
        </Card>
        {!isDentTable && <SurchargeSection />}
      </PriceLock>
      <NoteBox />
      <ParkEditorFooter />
    </>
  )
}
