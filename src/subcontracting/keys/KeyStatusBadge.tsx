/*
 * Maps a key status to the colour, text, tooltip and lock icon of a badge.
 */
import { Lock, LockOpen } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { KeyStatus } from '../../records/contacts/partnerKey'
import { Badge, type Tone } from '../../ui/Badge'

/** Whether job files to a partner are encrypted, and whether he has the key. */
export function KeyStatusBadge({ level }: { level: KeyStatus }) {
  const { t } = useI18n()
  // The Record type demands an entry for each KeyStatus, so a new status doesn't compile until it
  // has a look here.
  const looks: Record<KeyStatus, { tone: Tone; label: string; hint: string }> = {
    none: { tone: 'slate', label: t.subKeyStatusNone, hint: t.subKeyStatusNoneHint },
    pending: { tone: 'amber', label: t.subKeyStatusPending, hint: t.subKeyStatusPendingHint },
    confirmed: { tone: 'green', label: t.subKeyStatusConfirmed, hint: t.subKeyStatusConfirmedHint },
    active: { tone: 'green', label: t.subKeyStatusActive, hint: t.subKeyStatusActiveHint },
  }
  const { tone, label, hint } = looks[level]
  // Only the status none shows an open lock; a pending key already counts as locked, and just the
  // colour tells it from a confirmed one.
  return (
    <Badge tone={tone} title={hint} icon={level === 'none' ? LockOpen : Lock}>
      {label}
    </Badge>
  )
}
