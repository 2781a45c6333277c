/*
 * Lets the user swap the text of a reminder mail for that of another letter. The letter whose
 * reminder the documents of the mail carry counts as the current one. Choosing another writes its
 * subject, body, tone variants and reminder into the mail in one patch, after a question if the
 * text was changed by hand.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { DUNNING_STATUS_LABEL_KEYS, type Reminder } from '../../records/invoices/dunningLevels'
import { Select } from '../../ui/Select'
import type { ReminderLetter } from '../mailDraft'
import { askToReplaceText } from './askToReplaceText'
import type { MailPartProps } from './RecipientFields'
import { writeLetter } from './writeLetter'

/** Proposed is the next letter. Who only sends the last one again chooses that, and no level rises. */
export function LetterChoice({
  letters,
  mail,
  onChange,
}: MailPartProps & { letters: readonly ReminderLetter[] }) {
  const { t } = useI18n()
  const { documents } = mail
  const current = letters.find(({ reminder }) => reminder === documents?.reminder)

  async function choose(chosen: Reminder) {
    const letter = letters.find(({ reminder }) => reminder === chosen)
    if (!letter || !documents) return
    const written = current && writeLetter(current, mail.tone)
    // The current letter is written again in the chosen tone and compared with the mail: with
    // "informal" chosen, the informal subject and body count as untouched.
    const isTyped = written && (written.subject !== mail.subject || written.body !== mail.body)
    if (isTyped && !(await askToReplaceText(t.mailReminderLetter))) return
    const { reminder, toneVariants } = letter
    // The new reminder makes this letter the current one at the next render, so the next
    // comparison is made with its text.
    onChange({
      ...writeLetter(letter, mail.tone),
      toneVariants,
      documents: { ...documents, reminder },
    })
  }
  return (
    <Select
      label={t.mailReminderLetter}
      options={letters.map(({ reminder }) => ({
        value: reminder,
        label: t[DUNNING_STATUS_LABEL_KEYS[reminder]],
      }))}
      value={current?.reminder}
      onChange={choose}
    />
  )
}
