/*
 * Records that a file for a subcontractor went out by mail. The ids go through recordEach, and
 * each gets a log entry before the partner file itself is noted with the same mail.
 */
import { notePartnerFile, type SentPartnerFile } from '../../jobs/subWork/notePartnerFile'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

type Sent = { partnerFile?: SentPartnerFile | undefined }

async function recordSentPartnerFile(id: string, mail: DeliveredMail, { partnerFile }: Sent) {
  if (!partnerFile) return
  await logMail({ entityType: 'estimate', entityId: id, nameKind: () => mail.subject }, mail, {
    eventName: 'email.sent',
    summarize: (t, docKind) => `${docKind} ${t.auditEmailSentTo} ${mail.to}`,
    metadata: { subName: partnerFile.subName },
  })
  // Comes after the log entry: if that fails, nothing is noted here.
  await notePartnerFile(partnerFile, mail)
}

export const recordSentPartnerFiles = (ids: readonly string[], mail: DeliveredMail, sent: Sent) =>
  recordEach(ids, (id) => recordSentPartnerFile(id, mail, sent))
