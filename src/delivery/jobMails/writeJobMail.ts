/*
 * Writes subject and body for the mail of one job or of several. Both ways settle the language
 * first, then hand writeInTones a function that fills the variables and the template for a given
 * tone. A single job uses the language of its document and may get a notice of deviation; a bulk
 * mail uses the language from the settings.
 */
import type { TextTable } from '../../locales/types'
import type { ResolvedCustomer } from '../../records/contacts/customerResolution'
import { getTranslations } from '../../records/getTranslations'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import {
  resolveDocumentLanguage,
  resolveEstimateDocumentLanguage,
} from '../../storage/documentLanguage'
import {
  resolveBulkTemplateVars,
  resolveJobTemplateVars,
} from '../../storage/mailTexts/mailVariables'
import { writeMail } from '../../storage/mailTexts/writeMail'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { writeInTones } from '../writeInTones'
import { insertBeforeRegards } from './insertBeforeRegards'

/** The customer learns that the report differs from what was agreed, before the mail says goodbye. */
function withDeviationNotice(body: string, job: EstimateRecord, t: TextTable) {
  // The flag alone decides whether there is a notice. A note only chooses the wording, and a note
  // without the flag is ignored.
  const { subDeviationRapportModified, subDeviationChangeNote: note } = job
  if (!subDeviationRapportModified) return body
  const notice = note
    ? fillPlaceholders(t.emailCustomerDeviationNoticeWithNote, { note })
    : t.emailCustomerDeviationNotice
  return insertBeforeRegards(body, notice, t)
}

/**
 * The notice is added inside the tone function, after the template is filled, so the text of each
 * tone carries it.
 */
export function writeJobMail(job: EstimateRecord, customer: ResolvedCustomer) {
  const settings = useSettings.getState()
  const { customers } = useMasterLists.getState()
  const language = resolveEstimateDocumentLanguage(settings, job)
  // Texts in the language of the mail, which can differ from that of the user interface; the
  // notice has to match the body around it.
  const { t } = getTranslations(language)
  const { documentType, jobType } = job.estimatePayload ?? {}
  // A principal is not greeted by the name of the customer.
  const addressee = isAuftraggeberBilledJob(job) ? null : customer.cust
  // The resolved customer is still passed here when a principal is billed; only the addressee in
  // the template's variables becomes null.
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
  // An empty list is tolerated: at(-1) is then undefined and the type stays open.
  const { documentType } = jobs.at(-1)?.estimatePayload ?? {}
  // Unlike the document type, this comes from the first job that has one. If the first of three
  // has none, the second's is used.
  const jobType = jobs.map(({ estimatePayload }) => estimatePayload?.jobType).find(Boolean)
  // A job without a number contributes an empty string, so the list stays as long as the jobs.
  const numbers = jobs.map(({ reportNumber = '' }) => reportNumber)
  // Here the customer was found only through a snapshot, and writeInTones is told that the
  // recipient is not certain.
  const isRecipientAmbiguous = customer.via === 'snapshot'
  return writeInTones(customer, { settings, language, isRecipientAmbiguous }, (tone) => {
    const voice = { settings, language, tone }
    const values = resolveBulkTemplateVars(numbers, customer.cust, voice)
    return writeMail({ documentType, jobType }, voice, values)
  })
}
