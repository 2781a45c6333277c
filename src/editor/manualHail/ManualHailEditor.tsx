import { ExtrasSections } from '../extras/ExtrasSections'
import { HailEditorFooter } from '../hail/HailEditorFooter'
import { NoteBox } from '../shared/NoteBox'
import { PriceLock } from '../shared/PriceLock'
import { ManualDamageCard } from './ManualDamageCard'

/** The editor of an Australian hail job, which no tariff prices. */
export function ManualHailEditor() {
  return (
    <>
      <PriceLock>
        <ManualDamageCard />
      </PriceLock>
      <ExtrasSections />
      <NoteBox />
      <HailEditorFooter />
    </>
  )
}
