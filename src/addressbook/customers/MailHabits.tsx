/*
 * Offers two checkboxes for the reports that are attached to mails, each of which reports its own
 * field through onChange. The heading and both labels use the same texts as the preview card.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import type { FormPartProps } from './customerForm'

/** What goes along with mails to this customer. */
export function MailHabits({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  return (
    <div className="grid">
      <h3 className="pb-1 font-semibold">{t.customerAttachRapportSectionTitle}</h3>
      <Checkbox
        label={t.attachRapportVersicherungLabel}
        checked={form.attachRapportVersicherung}
        onChange={(attachRapportVersicherung) => onChange({ attachRapportVersicherung })}
      />
      <Checkbox
        label={t.attachRapportKundeLabel}
        hint={t.attachRapportHint}
        checked={form.attachRapportKunde}
        onChange={(attachRapportKunde) => onChange({ attachRapportKunde })}
      />
    </div>
  )
}
