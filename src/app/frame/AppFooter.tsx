import { TriangleAlert } from 'lucide-react'
import { legalTarget } from '../../help/legal/legalTarget'
import { hasHostFileSystem } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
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
      {LINKS.map(({ label, open }) => (
        <button
          key={label}
          type="button"
          onClick={open}
          className="hover:text-ink coarse:min-h-control hover:underline"
        >
          {t[label]}
        </button>
      ))}
    </footer>
  )
}

const LINKS = [
  { label: 'footerChangelog', open: () => changelogTarget.open({}) },
  { label: 'footerImpressum', open: () => legalTarget.open('impressum') },
  { label: 'footerDatenschutz', open: () => legalTarget.open('datenschutz') },
  { label: 'footerHaftung', open: () => legalTarget.open('haftung') },
] as const
