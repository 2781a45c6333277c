import { Check, X } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'

/** What one workshop lets the other do, in a list of such lines. */
export function Permission({
  label,
  isGiven = false,
}: {
  label: string
  isGiven: boolean | undefined
}) {
  const { t } = useI18n()
  const Icon = isGiven ? Check : X
  return (
    <li className="flex items-center gap-1.5">
      <Icon
        aria-label={isGiven ? t.subPermissionAllowed : t.subPermissionDenied}
        className={isGiven ? 'size-4 text-emerald-700' : 'text-ink-soft size-4'}
      />
      {label}
    </li>
  )
}
