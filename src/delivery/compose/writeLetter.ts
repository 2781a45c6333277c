import type { MailTone } from '../../records/mailTexts/emailTemplates'
import type { MailTexts } from '../mailDraft'

/** As it stands in the mail until somebody types; without a tone as it was proposed. */
export function writeLetter(
  { subject, body, toneVariants }: MailTexts,
  tone: MailTone | undefined,
) {
  if (!tone || !toneVariants) return { subject, body }
  return { subject: toneVariants.subjects[tone], body: toneVariants[tone] }
}
