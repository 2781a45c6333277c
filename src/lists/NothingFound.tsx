import { FileText, SearchX } from 'lucide-react'
import { useMemo } from 'react'
import { useNavigation } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Count } from '../ui/Count'
import { EmptyState } from '../ui/EmptyState'
import { findElsewhere, type HitsElsewhere } from './findElsewhere'
import { chooseShowArchived, useListChoices } from './listChoices'
import { switchDocumentTab } from './switchDocumentTab'
import { getTabName, useEmptyText } from './tabTexts'
import { useShowArchived } from './useDocumentList'

type Props = {
  jobs: readonly EstimateRecord[]
  isTabEmpty: boolean
}

/** The choices leave nothing, or all that there is was put away. What the search finds elsewhere is told. */
export function NothingFound({ jobs, isTabEmpty }: Props) {
  const { t } = useI18n()
  const tab = useNavigation((place) => place.activeDocumentTab)
  const emptyText = useEmptyText()
  const isArchiveShown = useShowArchived()
  const search = useListChoices((choices) => choices.filters.documentSearchQuery).trim()
  const elsewhere = useMemo(() => (search ? findElsewhere(jobs, search) : []), [jobs, search])
  if (elsewhere.length > 0) {
    return (
      <EmptyState
        icon={SearchX}
        title={t.keinTreffer}
        action={elsewhere.map((hits) => (
          <HitsButton key={`${hits.tab} ${hits.isArchive}`} search={search} {...hits} />
        ))}
      >
        {t.listHitsElsewhere}
      </EmptyState>
    )
  }
  const showAll = (
    <Button onClick={() => chooseShowArchived(tab, true)}>{t.archiviertAnzeigen}</Button>
  )
  return (
    <EmptyState
      icon={isTabEmpty ? FileText : SearchX}
      title={isTabEmpty ? emptyText : t.keinTreffer}
      action={!isArchiveShown && !search && showAll}
    />
  )
}

function HitsButton({ tab, isArchive, count, search }: HitsElsewhere & { search: string }) {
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
