import { notePartnerFile, type SentPartnerFile } from '../../jobs/subWork/notePartnerFile'
import { currentTexts } from '../../storage/stores/currentTexts'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

type Sent = { partnerFile?: SentPartnerFile | undefined }

async function recordSentPartnerFile(id: string, mail: DeliveredMail, { partnerFile }: Sent) {
  if (!partnerFile) return
  const { auditEmailSentTo } = currentTexts()
  const docKind = mail.subject
  await logMail({ entityType: 'estimate', entityId: id, docKind }, mail, {
    eventName: 'email.sent',
    summary: `${docKind} ${auditEmailSentTo} ${mail.to}`,
    metadata: { subName: partnerFile.subName },
  })
  await notePartnerFile(partnerFile, mail)
}

export const recordSentPartnerFiles = (ids: readonly string[], mail: DeliveredMail, sent: Sent) =>
  recordEach(ids, (id) => recordSentPartnerFile(id, mail, sent))
