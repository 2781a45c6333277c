/*
 * Records that a billing statement was mailed to a subcontractor. The statement is stored with the
 * time and address of the mail, then the mail is logged under the job's id. Without a statement
 * neither happens.
 */
import { holdStatements, storeIssuedStatement } from '../../jobs/subWork/storeStatement'
import type { TextTable } from '../../locales/types'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

type Sent = { statement?: SubBillingStatement | undefined }

/** Stored as the subcontractor has got it. The mail is told by the job, whose own report was not sent. */
async function recordSentStatement(jobId: string, mail: DeliveredMail, { statement }: Sent) {
  if (!statement) return
  const { sentAt: emailSentAt, to: emailSentTo } = mail
  // Storing comes first and runs inside holdStatements. If it fails, the error ends the work for
  // this job before a mail is logged.
  await holdStatements(() => storeIssuedStatement(statement, { emailSentAt, emailSentTo }))
  const { statementNumber = '' } = statement
  const nameKind = (t: TextTable) => t.subBillingTitle
  await logMail({ entityType: 'estimate', entityId: jobId, nameKind }, mail, {
    eventName: 'email.sent',
    summarize: (t, docKind) => `${docKind} ${statementNumber} ${t.auditEmailSentTo} ${mail.to}`,
    metadata: { statementNumber },
  })
}

export const recordSentStatements = (ids: readonly string[], mail: DeliveredMail, sent: Sent) =>
  recordEach(ids, (id) => recordSentStatement(id, mail, sent))
