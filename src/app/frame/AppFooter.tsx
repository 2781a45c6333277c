import { TriangleAlert } from 'lucide-react'
import { helpTarget } from '../../help/helpTarget'
import { legalTarget } from '../../help/legal/legalTarget'
import { sectionOfView } from '../../help/sectionOfView'
import { hasHostFileSystem } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { useNavigation } from '../../state/navigation'
import { Badge } from '../../ui/Badge'
import { changelogTarget } from '../../updates/changelog/changelogTarget'
import { writeNoticeLine } from '../../utils/publisher'

export function AppFooter() {
  const { t } = useI18n()
  return (
    <footer className="text-ink-soft mx-auto flex max-w-7xl flex-wrap items-center gap-x-4 gap-y-2 px-4 py-6 text-xs">
      <span className="mr-auto">{writeNoticeLine()}</span>
      {!hasHostFileSystem() && (
        <Badge tone="amber" icon={TriangleAlert} className="h-auto! min-h-5 *:whitespace-normal">
          {t.footerDevBadge}
        </Badge>
      )}
      {/* Where they find no room beside the version, they move below it together. */}
      <div className="flex flex-wrap gap-x-4 gap-y-2">
        <FooterLink text={t.footerChangelog} onOpen={() => changelogTarget.open({})} />
        <FooterLink text={t.footerImpressum} onOpen={() => legalTarget.open('impressum')} />
        <FooterLink text={t.footerDatenschutz} onOpen={() => legalTarget.open('datenschutz')} />
        <FooterLink text={t.footerHaftung} onOpen={() => legalTarget.open('haftung')} />
        <FooterLink text={t.footerHelp} onOpen={openHelp} />
      </div>
    </footer>
  )
}

const FooterLink = ({ text, onOpen }: { text: string; onOpen: () => void }) => (
  <button
    type="button"
    onClick={onOpen}
    className="hover:text-ink coarse:min-h-control hover:underline"
  >
    {text}
  </button>
)

function openHelp() {
  const { activeView, activeDocumentTab } = useNavigation.getState()
  helpTarget.open({ section: sectionOfView(activeView, activeDocumentTab) })
}
