import { TriangleAlert } from 'lucide-react'
import { hasHostFileSystem } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { APP_VERSION_LABEL } from '../../utils/version'

export function AppFooter() {
  const { t } = useI18n()
  return (
    <footer className="text-ink-soft mx-auto flex max-w-7xl flex-wrap items-center gap-x-4 gap-y-2 px-4 py-6 text-xs">
      <span>
        {APP_VERSION_LABEL} · © {new Date().getFullYear()} Zelvano
      </span>
      {!hasHostFileSystem() && (
        <Badge tone="amber" icon={TriangleAlert} className="h-auto! min-h-5 *:whitespace-normal">
          {t.footerDevBadge}
        </Badge>
      )}
    </footer>
  )
}
