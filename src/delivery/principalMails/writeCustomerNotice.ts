/*
 * Writes subject and body of the mail to the customer whose snapshot is stored in a received job.
 * The language comes from settings and job together, and one formal voice is used for both
 * variables and template. An own report takes fixed texts from the translations, any other job the
 * mail template for its document and job type. The variables fill subject and body alike, then the
 * signature is appended, and last a change note may be put in.
 */
import { personFullName } from '../../records/contacts/personFullName'
import { getTranslations } from '../../records/getTranslations'
import {
  appendSignature,
  buildSubEmailSignature,
  settingsContactName,
} from '../../records/subWork/subMailTexts'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { resolveJobTemplateVars } from '../../storage/mailTexts/mailVariables'
import { fillTemplate, getEmailTemplate } from '../../storage/mailTexts/writeMail'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { insertBeforeRegards } from '../jobMails/insertBeforeRegards'
import type { ReceivedJob } from './readReceivedJob'

/** To the customer of a principal, in whose name this workshop came. */
export function writeCustomerNotice({ job, origin, isOwnReport }: ReceivedJob, changeNote: string) {
  const settings = useSettings.getState()
  const language = resolveEstimateDocumentLanguage(settings, job)
  const { t } = getTranslations(language)
  const voice = { settings, language, tone: 'formal' } as const
  const { senderCompany = '', senderContact } = origin
  // Company is split off so that the rest can be handed over as a person's name. The salutation
  // takes the company first, then the name, then the generic wording; without a snapshot both are
  // empty and the generic one is used.
  const { company, ...person } = job.customerSnapshot ?? {}
  const contactName = settingsContactName(settings)
  const variables = resolveJobTemplateVars(job, voice, {
    customers: useMasterLists.getState().customers,
    extra: {
      FirmaName: senderCompany,
      AuftraggeberCompany: senderCompany,
      SubContact: contactName,
      CustomerSalutation: company || personFullName(person) || t.customerGenericSalutation,
    },
  })
  const { documentType, jobType } = job.estimatePayload ?? {}
  const template = isOwnReport
    ? { subject: t.subOriginatedCustomerEmailSubject, body: t.subOriginatedCustomerEmailBody }
    : getEmailTemplate({ documentType, jobType }, voice)
  const signature = buildSubEmailSignature({
    regards: t.subEmailRegards,
    contactName,
    onBehalfTemplate: t.subCustomerEmailOnBehalfOf,
    auftraggeberCompany: senderCompany,
    auftraggeberContact: senderContact,
  })
  // The signature has to be on before the notice is inserted: insertBeforeRegards is given a body
  // that already ends in its regards.
  const body = appendSignature(fillTemplate(template.body, variables), signature)
  const notice = fillPlaceholders(t.emailCustomerDeviationNoticeWithNote, { note: changeNote })
  // The notice goes in only when there is a note and the report is not an own one; an empty note
  // leaves the body as it is.
  return {
    subject: fillTemplate(template.subject, variables),
    body: changeNote && !isOwnReport ? insertBeforeRegards(body, notice, t) : body,
  }
}
