import type { ResolvedCustomer } from '../../data/contacts/customerResolution'
import { resolveEstimateDocumentLanguage } from '../../data/documentLanguage'
import { getTranslations } from '../../data/getTranslations'
import { buildEmailSalutation } from '../../data/mailTexts/mailSalutation'
import { ownMailTexts, writeUsualMail } from '../../data/mailTexts/writeMail'
import type { EstimateRecord } from '../../data/records/estimate'
import type { ReceiptRecord } from '../../data/records/receipt'
import { useSettings } from '../../data/state/settings'
import { formatDate } from '../../engine/format'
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
  return writeInTones(customer, { settings, language, job }, (tone) => {
    const voice = { settings, language }
    const values = {
      nummer: receiptNumber,
      receiptNumber,
      datum: formatDate(createdAt),
      Anrede: buildEmailSalutation(customer.cust, tone, t, ownMailTexts(voice)),
    }
    return writeUsualMail(texts[tone], voice, values)
  })
}
