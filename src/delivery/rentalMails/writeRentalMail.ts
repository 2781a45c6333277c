/*
 * Writes subject and body for one rental contract, each either from the business's own template or
 * from the usual translated text.
 */
import { formatDate } from '../../engine/format'
import { getTranslations } from '../../records/getTranslations'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { resolveDocumentLanguage, settingsLanguageIs } from '../../storage/documentLanguage'
import { composeEmailBody, fillTemplate, writeUsualMail } from '../../storage/mailTexts/writeMail'
import { useSettings } from '../../storage/stores/settings'

/** In the language of the documents. What the business wrote itself stays as typed. */
export function writeRentalMail({ rentalNumber = '', signedAt, createdAt }: RentalAgreementRecord) {
  const settings = useSettings.getState()
  const language = resolveDocumentLanguage(settings)
  const voice = { settings, language }
  // A contract without a signature is dated by the day it was created.
  const day = formatDate(signedAt || createdAt)
  // Several spellings of each name, so that '{nummer}' and '{Nummer}' in a template both find
  // their value.
  const values = {
    nummer: rentalNumber,
    Nummer: rentalNumber,
    rentalNumber,
    RentalNumber: rentalNumber,
    datum: day,
    Datum: day,
  }
  const { t } = getTranslations(language)
  const usual = writeUsualMail(
    { subject: t.rentalEmailSubject, body: t.rentalEmailBody },
    voice,
    values,
  )
  const { emailSubject, emailBody } =
    (settingsLanguageIs(settings, language) && settings.mietfahrzeug) || {}
  // Decided separately: a blank own subject falls back to the usual one while an own body still
  // counts.
  return {
    subject: emailSubject?.trim() ? fillTemplate(emailSubject, values) : usual.subject,
    body: emailBody?.trim() ? composeEmailBody(fillTemplate(emailBody, values), voice) : usual.body,
  }
}
