/*
 * Records a delivered mail twice: in full in the mail log, and as a line in the history of the
 * estimate or invoice. The caller supplies the document, the mail and the story, meaning the event
 * and how to sum it up. The log entry comes first, because the history refers to it by id.
 */
import { logHistory } from '../jobs/writeChange'
import type { TextTable } from '../locales/types'
import type { EmailLogEntry } from '../records/types/audit'
import { buildUserActor } from '../storage/audit/auditActors'
import { auditService } from '../storage/audit/auditService'
import type { EventName } from '../storage/audit/eventNames'
import { useSettings } from '../storage/stores/settings'
import type { MailChannel } from './channels/mail'
import type { DeliveredMail } from './mailDraft'

/**
 * Typed as a full Record, so a new mail channel does not compile until it has a label.
 */
const CHANNEL_LABELS: Record<MailChannel, string> = {
  smtp: 'SMTP',
  resend: 'Resend',
  native: 'Mail-App',
}

/** So much of the text is kept. */
const PREVIEW_LENGTH = 500

export type MailedEntity = {
  entityType: 'estimate' | 'invoice'
  entityId: string
  /** What the mail is about: "Arbeitsrapport", "1. Mahnung" … */
  nameKind: (t: TextTable) => string
}

/** What is said of the mail beyond itself. */
export type MailStory = {
  eventName: EventName
  summarize: (t: TextTable, docKind: string) => string
  /**
   * Spread last into the log entry, so it can replace any default, including the result 'success'.
   */
  logged?: Partial<EmailLogEntry>
  metadata?: { [name: string]: unknown }
}

/** One line in the mail log of a document, and one in its history. */
export async function logMail(
  { entityType, entityId, nameKind }: MailedEntity,
  { channel, sentAt, to, subject, body, attachments }: DeliveredMail,
  { eventName, summarize, logged, metadata }: MailStory,
) {
  // Awaited because the history needs the id; if this fails, no history line is written either.
  const { id: emailLogId } = await auditService.logEmail({
    ...buildUserActor(useSettings.getState().company),
    entityType,
    entityId,
    timestamp: sentAt,
    channel,
    recipients: { to: [to] },
    subject,
    bodyPreview: body.slice(0, PREVIEW_LENGTH),
    attachments: attachments.map(({ file }) => ({
      filename: file.name,
      mimeType: file.type || 'application/pdf',
      sizeBytes: file.size,
    })),
    deliveryResult: 'success',
    ...logged,
  })
  // The history prefers the readable label, while the log above keeps the real file names.
  const names = attachments.map(({ historyLabel, file }) => historyLabel ?? file.name)
  const mail = { emailLogId, to, subject, channel, attachments: names }
  // The summary is built from the texts passed in, so kind and sentence share one language, as in
  // "… (SMTP)".
  logHistory({ entityType }, entityId, (t) => ({
    eventCategory: 'email',
    eventName,
    severity: 'audit',
    summary: `${summarize(t, nameKind(t))} (${CHANNEL_LABELS[channel]})`,
    metadata: { ...mail, docKind: nameKind(t), ...metadata },
  }))
}
