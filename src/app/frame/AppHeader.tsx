import { useI18n } from '../../locales/LocaleProvider'
import { SearchButton } from '../../search/SearchButton'
import { SmtpStatusButton } from '../../settings/mail/SmtpStatusButton'
import { WorkFolderStatusButton } from '../../settings/storage/folder/WorkFolderStatusButton'
import { showView } from '../../state/navigation'
import { DocumentTabBar } from './DocumentTabBar'
import { HeaderActions } from './HeaderActions'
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
            className="flex items-center gap-2 rounded-md text-lg font-semibold sm:mr-3"
            onClick={() => showView('dashboard')}
          >
            <Logo />
            {/* The phone needs the room for what can be started. */}
            <span className="max-sm:sr-only">Zelvano</span>
          </button>
          <NewJobButtons />
          <SearchButton />
          <HeaderActions />
          <SmtpStatusButton />
          <WorkFolderStatusButton />
        </div>
        <DocumentTabBar />
      </div>
    </header>
  )
}
