import type { DeliveredMail } from '../mailDraft'

/** A mail as it has gone out. */
export const deliveredTo = (to: string, fields: Partial<DeliveredMail> = {}): DeliveredMail => ({
  channel: 'smtp',
  sentAt: '2026-05-02T10:00:00.000Z',
  to,
  subject: '',
  body: '',
  attachments: [],
  ...fields,
})
