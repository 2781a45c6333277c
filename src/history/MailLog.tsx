/*
 * Lists the mails sent for a document, each with its recipients, subject, files and how the
 * delivery went. The list draws the mails in the order it gets them and hands each to a row, which
 * works out delivery state and dunning level first and derives the icon colour and badges from
 * them.
 */
import { Mail } from 'lucide-react'
import { formatDateTime } from '../engine/format'
import { useI18n } from '../locales/LocaleProvider'
import { DUNNING_STATUS_LABEL_KEYS, normalizeDunningLevel } from '../records/invoices/dunningLevels'
import type { EmailLogEntry } from '../records/types/audit'
import { Badge } from '../ui/Badge'
import { EmptyStateLabel } from '../ui/EmptyStateLabel'
import { toKilobytes } from './fileSize'
import { HistoryRow } from './HistoryRow'

type Props = { mails: readonly EmailLogEntry[]; emptyLabel: string | undefined }

export function MailLog({ mails, emptyLabel }: Props) {
  const { t } = useI18n()
  // The caller's text comes first, as it tells that the mails may be in the archive.
  if (mails.length === 0) return <EmptyStateLabel label={emptyLabel ?? t.noEmailEntries} />
  return (
    <ol>
      {mails.map((mail) => (
        <MailRow key={mail.id} mail={mail} />
      ))}
    </ol>
  )
}

/**
 * A channel that is not listed here gets no badge.
 */
const CHANNELS: { readonly [channel: string]: string } = { mailto: 'Mailto', resend: 'Zelvano' }

function MailRow({ mail }: { mail: EmailLogEntry }) {
  const { t } = useI18n()
  // An entry without attachments gets an empty list, so the line with the files is left out.
  const { deliveryResult, viaInvoiceNumber, attachments = [] } = mail
  const files = attachments.map(
    ({ filename, sizeBytes }) => `${filename} (${toKilobytes(sizeBytes)} KB)`,
  )
  const level = normalizeDunningLevel(mail.dunningLevel)
  // A level without a label key is still shown, by its bare value; without a level there is no
  // badge.
  const levelKey = level && DUNNING_STATUS_LABEL_KEYS[level]
  const isDelivered = deliveryResult === 'success'
  // Success and failure are tested apart because there is a third case: any other result, or none,
  // is shown as unknown in a neutral colour. A dunning level turns the icon red even when the mail
  // was delivered.
  const hasFailed = deliveryResult === 'failure'
  return (
    <HistoryRow
      icon={Mail}
      colour={
        hasFailed || level ? 'text-red-700' : isDelivered ? 'text-emerald-700' : 'text-ink-soft'
      }
      facts={
        <>
          <time dateTime={mail.timestamp}>{formatDateTime(mail.timestamp)}</time>
          {isDelivered && <span>{t.emailDelivered}</span>}
          {hasFailed && <Badge tone="red">{t.emailFailed}</Badge>}
          {!isDelivered && !hasFailed && <span>{t.emailUnknown}</span>}
          {CHANNELS[mail.channel] && <Badge>{CHANNELS[mail.channel]}</Badge>}
          {viaInvoiceNumber && (
            <Badge>
              {t.rechnung} {viaInvoiceNumber}
            </Badge>
          )}
          {mail.rapportAttached === false && <Badge>{t.auditRapportNotAttached}</Badge>}
          {level && <Badge tone="red">{levelKey ? t[levelKey] : level}</Badge>}
        </>
      }
    >
      <p>→ {mail.recipients.to.join(', ')}</p>
      <p className="truncate font-medium">{mail.subject}</p>
      {files.length > 0 && <p className="text-ink-soft text-xs">{files.join(', ')}</p>}
      {mail.errorMessage && <p className="text-xs text-red-700">{mail.errorMessage}</p>}
    </HistoryRow>
  )
}
