/*
 * Writes the mail for a receipt in a formal and an informal tone, both in the same language. The
 * texts are laid out by tone, and writeInTones calls back with a tone to get the mail for it.
 * Number and date come from the receipt, the salutation from the customer.
 */
import { formatDate } from '../../engine/format'
import type { ResolvedCustomer } from '../../records/contacts/customerResolution'
import { getTranslations } from '../../records/getTranslations'
import { buildEmailSalutation } from '../../records/mailTexts/mailSalutation'
import type { EstimateRecord } from '../../records/types/estimate'
import type { ReceiptRecord } from '../../records/types/receipt'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { ownMailTexts, writeUsualMail } from '../../storage/mailTexts/writeMail'
import { useSettings } from '../../storage/stores/settings'
import { writeInTones } from '../writeInTones'

/** In the language of the job that was paid. */
export function writeReceiptMail(
  { receiptNumber = '', createdAt }: ReceiptRecord,
  job: EstimateRecord | undefined,
  customer: ResolvedCustomer,
) {
  const settings = useSettings.getState()
  const language = resolveEstimateDocumentLanguage(settings, job)
  const { t } = getTranslations(language)
  const texts = {
    formal: { subject: t.quittungEmailSubject, body: t.quittungEmailBody },
    informal: { subject: t.quittungEmailSubjectDu, body: t.quittungEmailBodyDu },
  }
  // The tone picks the text and also the salutation, so the values have to be built inside the
  // callback; built once outside, one tone would get the greeting of the other.
  return writeInTones(customer, { settings, language, job }, (tone) => {
    const voice = { settings, language }
    // The number is given under two names, so a text may use either placeholder.
    const values = {
      nummer: receiptNumber,
      receiptNumber,
      datum: formatDate(createdAt),
      Anrede: buildEmailSalutation(customer.cust, tone, t, ownMailTexts(voice)),
    }
    return writeUsualMail(texts[tone], voice, values)
  })
}
