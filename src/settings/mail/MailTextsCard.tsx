/*
 * Edits the subject and body of each kind of mail in MAIL_KINDS. The card holds the tone being
 * edited and hands it to one KindTexts per kind, which looks up the usual texts and names the
 * settings fields that hold the business's own. The tone lives in this component alone and is not
 * stored.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { getEmailTemplates, type MailTone } from '../../records/mailTexts/emailTemplates'
import { greetOnce } from '../../storage/mailTexts/writeMail'
import { useSettings } from '../../storage/stores/settings'
import { RadioGroup } from '../../ui/RadioGroup'
import { Section } from '../../ui/Section'
import { localizeTemplatePlaceholders } from '../../utils/templateVariables'
import { DefaultedText } from '../fields/DefaultedText'
import { Placeholders } from '../fields/Placeholders'
import { keepInView } from '../keepInView'
import { MAIL_KINDS, type MailKindTexts } from './mailKinds'
import { OwnTexts } from './OwnTexts'
import { useMailLanguage } from './useMailLanguage'

export function MailTextsCard() {
  const { t } = useI18n()
  const { hasInformalTone } = useMailLanguage()
  const isInformalOn = useSettings((settings) => settings.emailPerDuEnabled !== false)
  const [chosen, setTone] = useState<MailTone>('formal')
  // Both the language and region and the business's own switch must allow the informal tone.
  const hasTones = hasInformalTone && isInformalOn
  // The chosen tone stays in state when the informal one is switched off, but formal is edited
  // meanwhile. Without this the fields of a tone that can no longer be picked would stay open.
  const tone = hasTones ? chosen : 'formal'
  return (
    <OwnTexts>
      <p className="text-ink-soft text-xs">
        {t.emailVorlagenHint} {t.emailVorlagenPdfScopeHint}
      </p>
      {hasTones && (
        <RadioGroup
          look="buttons"
          label={t.emailToneEditLabel}
          value={tone}
          onChange={setTone}
          options={[
            { value: 'formal', label: t.emailToneFormal },
            { value: 'informal', label: t.emailToneInformal },
          ]}
        />
      )}
      <div className="border-rule -mx-4 border-y">
        {MAIL_KINDS.map((kind) => (
          <KindTexts key={kind.kind} {...kind} tone={tone} />
        ))}
      </div>
    </OwnTexts>
  )
}

/** The subject is the same for both tones. */
function KindTexts({ kind, title, hint, placeholders, tone }: MailKindTexts & { tone: MailTone }) {
  const { t, locale } = useI18n()
  const { region, language } = useMailLanguage()
  const texts = getEmailTemplates(region, tone, language)
  const usual = (text: string) => localizeTemplatePlaceholders(text, locale)
  // The kind is part of the key: "Rapport" reads subjectRapport from the templates and
  // emailSubjectRapport from the settings.
  const usualSubject = usual(texts[`subject${kind}`])
  // An own subject that was emptied is '' and falls back to the usual one, so the closed section
  // always has a detail to show.
  const subject = useSettings((settings) => settings[`emailSubject${kind}`]) || usualSubject
  // Whoever changes a text would else greet twice.
  const usualBody = useSettings((settings) =>
    greetOnce(texts[`body${kind}`], { settings, language }),
  )
  // The body is keyed by tone, so a change of tone builds a fresh field instead of carrying typing
  // over to the other setting. For "Rapport" the formal body is emailBodyRapport and the informal
  // one emailBodyRapportDu, while the subject field stays the same.
  return (
    <Section title={t[title]} detail={subject}>
      <div ref={keepInView} className="space-y-3">
        {hint && <p className="text-ink-soft">{t[hint]}</p>}
        <DefaultedText
          field={`emailSubject${kind}`}
          label={t.emailSubjectLabel}
          usual={usualSubject}
        />
        <DefaultedText
          key={tone}
          field={tone === 'informal' ? `emailBody${kind}Du` : `emailBody${kind}`}
          label={t.emailBodyLabel}
          usual={usual(usualBody)}
          rows={4}
        />
        <Placeholders label={t.emailPlatzhalterHint} names={placeholders} />
      </div>
    </Section>
  )
}
