/*
 * Decides whether a mail may be informal and which tone to propose. isInformalToneAllowed checks
 * settings, language, recipient, job and invoice type; resolveEmailTone also wants the customer's
 * perDu mark. If either is lacking, the tone is formal.
 */
import type { Maybe } from '../../engine/types'
import type { CustomerRecord } from '../types/customer'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import type { MailTone } from './emailTemplates'

/** The other languages have mail texts in one tone only. */
export const INFORMAL_TONE_LANGUAGES: readonly string[] = ['de', 'nl']

export type ToneContext = {
  settings: Pick<AppSettings, 'emailPerDuEnabled' | 'region'>
  /** Of the mail. */
  language: Maybe<string>
  /** Several people may read the mail. */
  isRecipientAmbiguous?: boolean
  job?: Maybe<Pick<EstimateRecord, 'subJobOrigin' | 'originatedBySub'>>
  invoiceSubType?: InvoiceRecord['invoiceSubType']
}

const isForPartner = (job: ToneContext['job']) => Boolean(job?.subJobOrigin || job?.originatedBySub)

/**
 * These invoice types stay formal even for a customer marked perDu.
 */
const isForBusiness = (subType: ToneContext['invoiceSubType']) =>
  subType === 'sub_invoice' || subType === 'insurance_direct' || subType === 'insurance_full'

export function isInformalToneAllowed(customer: Maybe<CustomerRecord>, context: ToneContext) {
  const { settings, language, isRecipientAmbiguous, job, invoiceSubType } = context
  // A single failed condition forbids the tone. An unset emailPerDuEnabled counts as on, since
  // only false blocks it, and an absent or empty language counts as "de". Codes must match
  // exactly, so "de-CH" would be refused.
  return (
    settings.emailPerDuEnabled !== false &&
    settings.region !== 'AU' &&
    INFORMAL_TONE_LANGUAGES.includes(language || 'de') &&
    !isRecipientAmbiguous &&
    !isForPartner(job) &&
    !isForBusiness(invoiceSubType) &&
    Boolean(customer) &&
    !customer?._auftraggeberSource
  )
}

/** The tone in which a mail is proposed. */
export const resolveEmailTone = (
  customer: Maybe<CustomerRecord>,
  context: ToneContext,
): MailTone => (customer?.perDu && isInformalToneAllowed(customer, context) ? 'informal' : 'formal')
