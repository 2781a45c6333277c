import { changeStoredJob } from '../../jobs/changeStoredJob'
import type { TextTable } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** When the page that went out was signed. */
type Page = { signedAt?: string | undefined }

/** One that was signed anew meanwhile has not been sent. */
const isSentPage = ({ abnahmeProtokoll }: EstimateRecord, { signedAt }: Page) =>
  abnahmeProtokoll !== undefined && abnahmeProtokoll.signedAt === signedAt

async function recordSentProtocol(id: string, mail: DeliveredMail, page: Page) {
  const job = await estimateRepo.get(id)
  if (job && isSentPage(job, page)) {
    await changeStoredJob(id, {
      right: 'always',
      keep: () => undefined,
      change: (newest) =>
        isSentPage(newest, page) && newest.abnahmeProtokoll
          ? { ...newest, abnahmeProtokoll: { ...newest.abnahmeProtokoll, emailedAt: mail.sentAt } }
          : newest,
      event: () => undefined,
    })
  }
  const rapportNumber = job?.reportNumber ?? ''
  const nameKind = (t: TextTable) => t.abnahmePdfTitle
  await logMail({ entityType: 'estimate', entityId: id, nameKind }, mail, {
    eventName: 'email.sent',
    summarize: (t) => `${rapportNumber} ${t.auditEmailedTo} ${mail.to}`.trim(),
    metadata: { rapportNumber, kind: 'abnahme_protokoll' },
  })
}

/** The report itself has not been sent with it, so the job keeps neither version nor PDF. */
export const recordSentProtocols = (ids: readonly string[], mail: DeliveredMail, page: Page) =>
  recordEach(ids, (id) => recordSentProtocol(id, mail, page))
