/*
 * Shows the job's note in a section of a card and writes each change straight to the open job.
 * Below it come the attachments, if the layout is folded, and the delegation part, which is loaded
 * lazily.
 */
import { Suspense } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { Card } from '../../ui/Card'
import { useIsFolded } from '../../ui/FoldingCard'
import { LazyPart } from '../../ui/LazyPart'
import { Section } from '../../ui/Section'
import { TextArea } from '../../ui/TextArea'
import { Attachments } from '../Attachments'
import { delegationPart } from '../delegation/delegationPart'

/** The free note of the job, folded away until it is wanted, and what has no room before the damage. */
export function NoteBox() {
  // Suspense has no fallback, so nothing stands in for the delegation part while it loads, and the
  // note stays usable meanwhile.
  const { t } = useI18n()
  const notiz = useOpenJob((job) => job.currentEstimate.notiz)
  return (
    <Card flush>
      <Section title={t.notiz} detail={notiz}>
        <TextArea
          autoFocus
          rows={2}
          aria-label={t.notiz}
          placeholder={t.optionaleNotiz}
          value={notiz}
          onChange={(text) => changeEstimate((job) => ({ ...job, notiz: text }))}
        />
      </Section>
      {useIsFolded() && <Attachments />}
      <Suspense>
        <LazyPart part={delegationPart} />
      </Suspense>
    </Card>
  )
}
