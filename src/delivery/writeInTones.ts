/*
 * Writes a mail in the customer's tone and, where the informal one is allowed, adds both versions
 * so that the tone can still be switched.
 */
import type { ResolvedCustomer } from '../records/contacts/customerResolution'
import type { MailTone } from '../records/mailTexts/emailTemplates'
import {
  isInformalToneAllowed,
  resolveEmailTone,
  type ToneContext,
} from '../records/mailTexts/mailTone'
import type { MailTexts } from './mailDraft'

/** In the tone that the customer is used to, and where both are possible, in the other one too. */
export function writeInTones(
  { cust, via }: ResolvedCustomer,
  context: ToneContext,
  write: (tone: MailTone) => { subject: string; body: string },
): MailTexts {
  const tone = resolveEmailTone(cust, context)
  const mail = write(tone)
  if (!isInformalToneAllowed(cust, context)) return mail
  // Both are written anew, whichever tone was resolved. For an informal customer, mail equals the
  // informal variant and initialInformal is true.
  const [formal, informal] = [write('formal'), write('informal')]
  return {
    ...mail,
    toneVariants: {
      formal: formal.body,
      informal: informal.body,
      subjects: { formal: formal.subject, informal: informal.subject },
      initialInformal: tone === 'informal',
      ...(via !== 'snapshot' && { customerId: cust?.id }),
    },
  }
}
