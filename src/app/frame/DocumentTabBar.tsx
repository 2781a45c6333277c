import { switchDocumentTab } from '../../lists/switchDocumentTab'
import { useJobCounts } from '../../lists/useJobCounts'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'
import { Count } from '../../ui/Tabs'
import { useNavigation } from '../state/navigation'
import { DOCUMENT_TABS } from './documentTabs'
import { WaitingJobs } from './WaitingJobs'

export function DocumentTabBar() {
  const { t } = useI18n()
  const activeView = useNavigation((place) => place.activeView)
  const activeTab = useNavigation((place) => place.activeDocumentTab)
  const counts = useJobCounts()
  return (
    <nav className="-mx-4 flex gap-1 overflow-x-auto px-2">
      {DOCUMENT_TABS.map(({ id, label }) => {
        const isActive = activeView === 'documents' && activeTab === id
        const count = counts.get(id)
        return (
          <button
            key={id}
            type="button"
            aria-current={isActive ? 'page' : undefined}
            onClick={() => switchDocumentTab(id)}
            className={cx(
              TAB,
              isActive
                ? 'border-accent font-medium'
                : 'border-transparent text-ink-soft hover:text-ink',
            )}
          >
            {t[label]}
            {count !== undefined && <Count value={count} />}
          </button>
        )
      })}
      <WaitingJobs />
    </nav>
  )
}

const TAB = 'flex h-10 shrink-0 items-center gap-2 whitespace-nowrap border-b-2 px-2 coarse:h-12'
