/*
 * Shows the attachment names stored in the metadata of an email event as small badges, and renders
 * nothing for other events.
 */
import { useI18n } from '../locales/LocaleProvider'
import type { AuditEvent } from '../records/types/audit'
import { Badge } from '../ui/Badge'

/** What was sent with a mail. */
export function AttachmentNames({ event }: { event: AuditEvent }) {
  const { t } = useI18n()
  const listed = event.eventCategory === 'email' ? event.metadata?.attachments : undefined
  // A value that is no array counts as empty, and entries that are not strings are dropped.
  const names = Array.isArray(listed) ? listed.filter((name) => typeof name === 'string') : []
  if (names.length === 0) return null
  return (
    <p className="text-ink-soft mt-1 flex flex-wrap items-center gap-1 text-xs">
      {t.historyAttachmentsLabel}
      {names.map((name, index) => (
        <Badge key={index}>{name}</Badge>
      ))}
    </p>
  )
}
