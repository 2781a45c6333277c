import { ExtrasSections } from '../extras/ExtrasSections'
import { HailEditorFooter } from '../hail/HailEditorFooter'
import { NoteBox } from '../shared/NoteBox'
import { ManualDamageCard } from './ManualDamageCard'

/** The editor of an Australian hail job, which no tariff prices. */
export function ManualHailEditor() {
  return (
    <>
      <ManualDamageCard />
      <ExtrasSections />
      <NoteBox />
      <HailEditorFooter />
    </>
  )
}
