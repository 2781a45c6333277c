import type { ResolvedCustomer } from '../data/contacts/customerResolution'
import type { MailTone } from '../data/mailTexts/emailTemplates'
import {
  isInformalToneAllowed,
  resolveEmailTone,
  type ToneContext,
} from '../data/mailTexts/mailTone'
import type { MailDraft } from './mailDraft'

type MailTexts = Pick<MailDraft, 'subject' | 'body' | 'toneVariants'>

/** In the tone that the customer is used to, and where both are possible, in the other one too. */
export function writeInTones(
  { cust, via }: ResolvedCustomer,
  context: ToneContext,
  write: (tone: MailTone) => { subject: string; body: string },
): MailTexts {
  const tone = resolveEmailTone(cust, context)
  const mail = write(tone)
  if (!isInformalToneAllowed(cust, context)) return mail
  return {
    ...mail,
    toneVariants: {
      formal: write('formal').body,
      informal: write('informal').body,
      initialInformal: tone === 'informal',
      ...(via !== 'snapshot' && { customerId: cust?.id }),
    },
  }
}
