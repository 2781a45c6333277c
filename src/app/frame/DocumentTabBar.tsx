import { type ReactNode, Suspense } from 'react'
import { openAnalytics } from '../../analytics/statsChoice'
import { listOfferedTabs } from '../../lists/documentTabs'
import { switchDocumentTab } from '../../lists/switchDocumentTab'
import { getTabName } from '../../lists/tabTexts'
import { useDocumentCounts } from '../../lists/useDocumentCounts'
import { useI18n } from '../../locales/LocaleProvider'
import { showView, useNavigation } from '../../state/navigation'
import { useSettings } from '../../storage/stores/settings'
import { Count } from '../../ui/Count'
import { cx } from '../../ui/cx'
import { LazyPart, lazyPart } from '../../ui/LazyPart'
import { showInStrip } from '../../ui/showInStrip'
import { useUnsavedJobs } from './useUnsavedJobs'

const WAITING_JOBS = lazyPart(async () => (await import('./WaitingJobs')).WaitingJobs)

export function DocumentTabBar() {
  const { t } = useI18n()
  const activeView = useNavigation((place) => place.activeView)
  const activeTab = useNavigation((place) => place.activeDocumentTab)
  const counts = useDocumentCounts()
  const tabs = listOfferedTabs(useSettings())
  const hasWaitingJobs = useUnsavedJobs().length > 0
  return (
    // On the phone the waiting jobs have a line of their own: beside the tabs they would hide them.
    <div className="-mx-4 flex justify-between max-sm:flex-wrap">
      <nav className="flex [scrollbar-width:none] gap-1 overflow-x-auto px-2">
        <Tab isActive={activeView === 'dashboard'} onClick={() => showView('dashboard')}>
          {t.dashboard}
        </Tab>
        {tabs.map(({ id }) => {
          const count = counts.get(id)
          return (
            <Tab
              key={id}
              isActive={activeView === 'documents' && activeTab === id}
              onClick={() => switchDocumentTab(id)}
            >
              {getTabName(id, t)}
              {count !== undefined && <Count value={count} />}
            </Tab>
          )
        })}
        <Tab isActive={activeView === 'analytics'} onClick={openAnalytics}>
          {t.analytics}
        </Tab>
      </nav>
      <Suspense>{hasWaitingJobs && <LazyPart part={WAITING_JOBS} />}</Suspense>
    </div>
  )
}

type TabProps = { isActive: boolean; onClick: () => void; children: ReactNode }

const Tab = ({ isActive, onClick, children }: TabProps) => (
  <button
    ref={isActive ? showInStrip : undefined}
    type="button"
    aria-current={isActive ? 'page' : undefined}
    onClick={onClick}
    className={cx(
      'flex h-10 shrink-0 items-center gap-2 whitespace-nowrap border-b-2 px-2 coarse:h-12',
      isActive ? 'border-accent font-medium' : 'border-transparent text-ink-soft hover:text-ink',
    )}
  >
    {children}
  </button>
)
