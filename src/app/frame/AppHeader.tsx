import { useI18n } from '../../locales/LocaleProvider'
import { showView } from '../state/navigation'
import { DocumentTabBar } from './DocumentTabBar'
import { Logo } from './Logo'
import { NewJobButtons } from './NewJobButtons'

/** The bar above every view: where you are, what can be started, and the tabs of the documents. */
export function AppHeader() {
  const { t } = useI18n()
  return (
    <header className="border-rule bg-sheet border-b">
      <div className="mx-auto max-w-7xl px-4">
        <div className="flex items-center gap-2 pt-2">
          <button
            type="button"
            title={t.backToDashboard}
            className="mr-3 flex items-center gap-2 rounded-md text-lg font-semibold"
            onClick={() => showView('dashboard')}
          >
            <Logo />
            Zelvano
          </button>
          <NewJobButtons />
        </div>
        <DocumentTabBar />
      </div>
    </header>
  )
}
