/*
 * Writes subject and body of two mails, the claim to the insurer and the copies to the customer,
 * in the document language of the job. Both fill a text with values from the job and the settings.
 * Only the claim mail lets the business's own templates replace the usual texts.
 */
import { describeCustomer } from '../../documents/claims/describeCustomer'
import { getTranslations } from '../../records/getTranslations'
import type { EstimateRecord } from '../../records/types/estimate'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import {
  composeEmailBody,
  fillTemplate,
  ownMailTexts,
  writeUsualMail,
} from '../../storage/mailTexts/writeMail'
import { useSettings } from '../../storage/stores/settings'
import { joinNameParts } from '../../utils/joinTexts'

/**
 * Reads the settings at the time of the call, so a changed company name or language counts from
 * the next mail on.
 */
const voiceOf = (job: EstimateRecord) => {
  const settings = useSettings.getState()
  return { settings, language: resolveEstimateDocumentLanguage(settings, job) }
}

/** To the insurer. What the business wrote itself stays as typed. */
export function writeClaimMail(job: EstimateRecord, { hasAssignment }: { hasAssignment: boolean }) {
  const voice = voiceOf(job)
  const { t } = getTranslations(voice.language)
  const { schadenNr = '', make, model } = job.estimatePayload?.vehicle ?? {}
  // The keys are the placeholder names that stored templates refer to, so renaming one would leave
  // those templates unfilled.
  const values = {
    SchadenNr: schadenNr,
    Fahrzeug: joinNameParts(make, model),
    RapportNr: job.reportNumber ?? '',
    FirmaName: voice.settings.company ?? '',
    Kunde: describeCustomer(job).customerName ?? '',
  }
  const usual = writeUsualMail(
    {
      subject: t.insuranceEmailSubjectDefault,
      // Else the insurer would look for it.
      body: hasAssignment ? t.insuranceEmailBodyDefault : t.insuranceEmailBodyUnassigned,
    },
    voice,
    values,
  )
  const { emailSubjectVersicherung: subject, emailBodyVersicherung: body } = ownMailTexts(voice)
  // A template of nothing but blanks counts as unset. Subject and body are chosen apart: an own
  // subject can stand above the usual body.
  return {
    subject: subject?.trim() ? fillTemplate(subject, values) : usual.subject,
    body: body?.trim() ? composeEmailBody(fillTemplate(body, values), voice) : usual.body,
  }
}

/** To the customer, with copies of what his insurer got. */
export function writeCopiesMail(job: EstimateRecord) {
  const voice = voiceOf(job)
  const { t } = getTranslations(voice.language)
  return writeUsualMail(
    { subject: t.customerCopyEmailSubject, body: t.customerCopyEmailBody },
    voice,
    {
      customerName: describeCustomer(job).customerName ?? '',
      userCompany: voice.settings.company ?? '',
    },
  )
}
