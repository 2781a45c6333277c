/*
 * Draws one company of the list with its name, its slug if it has one, and what can be done with
 * it. The current company gets a badge in place of the buttons, so this row neither opens it again
 * nor removes it. While a launch runs, the open button is busy and the remove button is disabled,
 * so that a company isn't removed in the middle of its start.
 */
import { ExternalLink } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { CompanyProfile } from '../../records/types/companyProfile'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'

type Props = {
  profile: CompanyProfile
  name: string
  isOpening: boolean
  onOpen: () => void
  onRemove: () => void
}

export function CompanyRow({ profile, name, isOpening, onOpen, onRemove }: Props) {
  const { t } = useI18n()
  const { slug, isCurrent, canRemove } = profile
  return (
    <li className="flex min-h-12 flex-wrap items-center gap-x-3 gap-y-1 px-3 py-2">
      <div className="min-w-0 flex-1 basis-40">
        <p className="truncate">{name}</p>
        {slug && <p className="text-ink-soft truncate font-mono text-xs">{slug}</p>}
      </div>
      {isCurrent ? (
        <Badge tone="blue">{t.mehrereBetriebeCurrentBadge}</Badge>
      ) : (
        <div className="flex gap-2">
          {canRemove && (
            <Button size="sm" disabled={isOpening} onClick={onRemove}>
              {t.mehrereBetriebeRemove}
            </Button>
          )}
          <Button size="sm" icon={ExternalLink} busy={isOpening} onClick={onOpen}>
            {t.mehrereBetriebeOpen}
          </Button>
        </div>
      )}
    </li>
  )
}
