import type { Tombstone } from './tombstone'

/** Who did it. */
export type AuditActor = {
  actorId: string
  actorName: string
  /** "user", "system" or "migration". */
  actorType: string
}

/** One line of the activity log; each names the one before. */
export type AuditEvent = AuditActor & {
  id: string
  /** ISO time, strictly rising within the table. */
  timestamp: string
  /** Absent on the first row of an empty table; the empty text counts as none. */
  prevHash?: string
  /** Hash of the whole line before of this device. Absent on lines of earlier releases. */
  prevLineHash?: string
  entityType: string
  entityId: string
  eventCategory: 'lifecycle' | 'document' | 'status' | 'email' | 'pdf' | 'system' | 'note'
  eventName: string
  region: string
  severity: 'info' | 'warning' | 'audit'
  /** One sentence, in the language of whoever did it. */
  summary: string
  /** The same with marks for its texts, to be told in any language. Absent on lines of earlier releases. */
  told?: string
  /** `_importedAt` marks a row that is not from this device's own chain. */
  metadata?: { [name: string]: unknown; _importedAt?: string }
}

/** A document as it was at one moment. */
export type DocumentVersion = {
  id: string
  entityType: string
  entityId: string
  /** From 1, without gap. */
  versionNumber: number
  /** "status_change", "pre_send", "pre_edit", "pre_cancel" and others. */
  trigger: string
  timestamp: string
  metadata?: { [name: string]: unknown }
  /** The record as JSON, gzip-compressed, in base64. */
  snapshotGz?: string
  /** The record itself, only without `snapshotGz`. */
  snapshot?: { [name: string]: unknown }
}

export type EmailLogEntry = AuditActor & {
  id: string
  timestamp: string
  entityType: string
  entityId: string
  /** "native", "smtp", "resend" or "mailto". */
  channel: string
  recipients: { to: string[] }
  subject: string
  bodyPreview: string
  attachments: { filename: string; mimeType: string; sizeBytes: number }[]
  /** Anything but "success" and "failure" means that no outcome was reported. */
  deliveryResult: string
  errorMessage?: string
  versionId?: string
  viaInvoiceNumber?: string
  rapportAttached?: boolean
  dunningLevel?: string
  smtpMessageId?: string
  imapCopied?: boolean
}

/** A PDF as it was sent, with its stored copy. */
export type PdfSnapshot = {
  id: string
  timestamp: string
  entityType: string
  entityId: string
  variant: string
  versionId?: string
  filename: string
  mimeType: string
  sizeBytes: number
  /** Work-folder path; the empty text when no copy was written. */
  filePath: string
  /** SHA-256 of the file. */
  hash: string
  /** Of a print: what its page said. */
  state?: string
  /** The stored copy was removed; the row stays. */
  fileDeletedAt?: string
}

export type DocumentLink = {
  id: string
  createdAt: string
  sourceId: string
  targetId: string
  /** "credit_note_for", "split_pair" or "cancelled_by". */
  linkType: string
  reason?: string
}

export type AuditStream = 'document_versions' | 'email_logs' | 'pdf_snapshots' | 'document_links'

export type AuditStreamRow = DocumentVersion | EmailLogEntry | PdfSnapshot | DocumentLink

/** A line for the logs of the work folder, and in which of them it is written. */
export type AuditLine =
  | { kind: 'global'; event: AuditEvent }
  | { kind: 'estimate'; event: AuditEvent; estimateId: string }
  | {
      kind: 'stream'
      event: AuditStreamRow
      stream: AuditStream
    }
  | { kind: 'tombstone'; event: Tombstone }

/** A line that waits to reach the work folder. */
export type AuditOutboxRow = AuditLine & {
  /** Given by the database, rising. */
  id?: number
  enqueuedAt: string
  /** Tries that ended in "retry". */
  attempts: number
}
