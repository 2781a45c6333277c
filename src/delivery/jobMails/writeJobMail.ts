import type { ResolvedCustomer } from '../../data/contacts/customerResolution'
import {
  resolveDocumentLanguage,
  resolveEstimateDocumentLanguage,
} from '../../data/documentLanguage'
import { getTranslations } from '../../data/getTranslations'
import { resolveBulkTemplateVars, resolveJobTemplateVars } from '../../data/mailTexts/mailVariables'
import { writeMail } from '../../data/mailTexts/writeMail'
import type { EstimateRecord } from '../../data/records/estimate'
import { useMasterLists } from '../../data/state/masterLists'
import { useSettings } from '../../data/state/settings'
import { isAuftraggeberBilledJob } from '../../data/subWork/subJobs'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { writeInTones } from '../writeInTones'
import { insertBeforeRegards } from './insertBeforeRegards'

/** The customer learns that the report differs from what was agreed, before the mail says goodbye. */
function withDeviationNotice(body: string, job: EstimateRecord, t: TextTable) {
  const { subDeviationRapportModified, subDeviationChangeNote: note } = job
  if (!subDeviationRapportModified) return body
  const notice = note
    ? fillPlaceholders(t.emailCustomerDeviationNoticeWithNote, { note })
    : t.emailCustomerDeviationNotice
  return insertBeforeRegards(body, notice, t)
}

export function writeJobMail(job: EstimateRecord, customer: ResolvedCustomer) {
  const settings = useSettings.getState()
  const { customers } = useMasterLists.getState()
  const language = resolveEstimateDocumentLanguage(settings, job)
  const { t } = getTranslations(language)
  const { documentType, jobType } = job.estimatePayload ?? {}
  // A principal is not greeted by the name of the customer.
  const addressee = isAuftraggeberBilledJob(job) ? null : customer.cust
  return writeInTones(customer, { settings, language, job }, (tone) => {
    const voice = { settings, language, tone }
    const values = resolveJobTemplateVars(job, voice, { customers, addressee })
    const { subject, body } = writeMail({ documentType, jobType }, voice, values)
    return { subject, body: withDeviationNotice(body, job, t) }
  })
}

/** Of several documents, in the language of the business; the last one says what they are called. */
export function writeBulkMail(jobs: readonly EstimateRecord[], customer: ResolvedCustomer) {
  const settings = useSettings.getState()
  const language = resolveDocumentLanguage(settings)
  const { documentType } = jobs.at(-1)?.estimatePayload ?? {}
  const jobType = jobs.map(({ estimatePayload }) => estimatePayload?.jobType).find(Boolean)
  const numbers = jobs.map(({ reportNumber = '' }) => reportNumber)
  const isRecipientAmbiguous = customer.via === 'snapshot'
  return writeInTones(customer, { settings, language, isRecipientAmbiguous }, (tone) => {
    const voice = { settings, language, tone }
    const values = resolveBulkTemplateVars(numbers, customer.cust, voice)
    return writeMail({ documentType, jobType }, voice, values)
  })
}
