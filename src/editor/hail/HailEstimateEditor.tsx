import { ExtrasSections } from '../extras/ExtrasSections'
import { NoteBox } from '../shared/NoteBox'
import { PriceLock } from '../shared/PriceLock'
import { DamageCard } from './DamageCard'
import { HailEditorFooter } from './HailEditorFooter'

/** The editor of a hail job under the Swiss and Austrian tariffs or at a flat rate. */
export function HailEstimateEditor() {
  return (
    <>
      <PriceLock>
        <DamageCard />
      </PriceLock>
      <ExtrasSections />
      <NoteBox />
      <HailEditorFooter />
    </>
  )
}
