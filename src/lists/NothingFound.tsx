import { FileText, SearchX } from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import { useNavigation } from '../state/navigation'
import { Button } from '../ui/Button'
import { EmptyState } from '../ui/EmptyState'
import { HitsElsewhere } from './HitsElsewhere'
import { chooseShowArchived, useListChoices } from './listChoices'
import { useEmptyText } from './tabTexts'
import { useShowArchived } from './useDocumentList'

/** The choices leave nothing, or all that there is was put away. */
export function NothingFound({ isTabEmpty }: { isTabEmpty: boolean }) {
  const { t } = useI18n()
  const tab = useNavigation((place) => place.activeDocumentTab)
  const emptyText = useEmptyText()
  const isArchiveShown = useShowArchived()
  const isSearching = useListChoices((choices) => choices.filters.documentSearchQuery.trim() !== '')
  const showAll = (
    <Button onClick={() => chooseShowArchived(tab, true)}>{t.archiviertAnzeigen}</Button>
  )
  return (
    <HitsElsewhere>
      <EmptyState
        icon={isTabEmpty ? FileText : SearchX}
        title={isTabEmpty ? emptyText : t.keinTreffer}
        action={!isArchiveShown && !isSearching && showAll}
      />
    </HitsElsewhere>
  )
}
