import { SearchX } from 'lucide-react'
import { type ReactNode, useMemo } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Count } from '../ui/Count'
import { EmptyState } from '../ui/EmptyState'
import { countPlaces, type Place, useDocuments } from './documentPlaces'
import { chooseShowArchived, useListChoices } from './listChoices'
import { switchDocumentTab } from './switchDocumentTab'
import { getTabName } from './tabTexts'

type Props = {
  /** Stands there when nothing is found elsewhere either. */
  children: ReactNode
}

/** In place of the rows that a search did not find here: where it has hits, and the way to them. */
export function HitsElsewhere({ children }: Props) {
  const { t } = useI18n()
  const search = useListChoices((choices) => choices.filters.documentSearchQuery).trim()
  const showArchived = useListChoices((choices) => choices.showArchivedByTab)
  const documents = useDocuments()
  const elsewhere = useMemo(
    () => (search ? countPlaces(documents, { search, showArchived }) : []),
    [documents, search, showArchived],
  )
  if (elsewhere.length === 0) return children
  return (
    <EmptyState
      icon={SearchX}
      title={t.keinTreffer}
      action={elsewhere.map((place) => (
        <HitsButton key={`${place.tab} ${place.isArchive}`} search={search} {...place} />
      ))}
    >
      {t.listHitsElsewhere}
    </EmptyState>
  )
}

function HitsButton({ tab, isArchive, count, search }: Place & { search: string }) {
  const { t } = useI18n()
  const lead = () => {
    if (isArchive) chooseShowArchived(tab, true)
    switchDocumentTab(tab, { documentSearchQuery: search })
  }
  return (
    <Button onClick={lead}>
      {getTabName(tab, t)}
      {isArchive && ` · ${t.archiviert}`} <Count value={count} />
    </Button>
  )
}
