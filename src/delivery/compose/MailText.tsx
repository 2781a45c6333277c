/*
 * Edits the subject and body of a mail and, where it has tone variants, switches between formal
 * and informal wording. Every edit goes out as a patch through onChange, and the new values come
 * back with the mail. When the tone differs from the one known for the customer, a question offers
 * to store it in the customer's row.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { stampRow } from '../../records/contacts/changedRow'
import type { MailTone } from '../../records/mailTexts/emailTemplates'
import type { PartyId } from '../../records/types/stamp'
import { storeMasterList } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { RadioGroup } from '../../ui/RadioGroup'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { showToast } from '../../ui/toasts'
import type { EmailToneVariants } from '../mailDraft'
import { askToReplaceText } from './askToReplaceText'
import type { MailPartProps } from './RecipientFields'

export function MailText({ mail, onChange }: MailPartProps) {
  const { t } = useI18n()
  const { subject, body, toneVariants } = mail
  return (
    <>
      <TextField
        label={t.emailPreviewSubject}
        value={subject}
        onChange={(value) => onChange({ subject: value })}
      />
      <TextArea
        label={t.emailPreviewBody}
        rows={8}
        value={body}
        onChange={(value) => onChange({ body: value })}
      />
      {toneVariants && <ToneChoice variants={toneVariants} mail={mail} onChange={onChange} />}
    </>
  )
}

function ToneChoice({
  variants,
  mail: { subject, body, tone: chosenTone },
  onChange,
}: MailPartProps & { variants: EmailToneVariants }) {
  const { t } = useI18n()
  const proposedTone: MailTone = variants.initialInformal ? 'informal' : 'formal'
  // Until somebody chooses, the mail has no tone of its own and the proposed one applies.
  const tone = chosenTone ?? proposedTone
  // Starts as the proposed tone and moves only when the user has the choice remembered, so going
  // back to the known tone also takes the question away.
  const [knownTone, setKnownTone] = useState(proposedTone)
  const [isDeclined, setDeclined] = useState(false)
  const { customerId } = variants

  const change = async (chosen: MailTone) => {
    // A body that differs from the variant of the present tone was typed, and is replaced only
    // with consent.
    if (body !== variants[tone] && !(await askToReplaceText(t.emailToneLabel))) return
    // A typed subject stays without a question: "Ihre Quittung" becomes "Deine Quittung", but
    // "Mein Betreff" is kept while the body changes.
    const isUsual = subject === variants.subjects[tone]
    onChange({
      tone: chosen,
      body: variants[chosen],
      ...(isUsual && { subject: variants.subjects[chosen] }),
    })
    // A "no" holds for one choice of tone only; the next change may ask again.
    setDeclined(false)
  }
  const remember = (id: PartyId) => {
    const isInformal = tone === 'informal'
    rememberPerDu(id, isInformal)
    const text = isInformal ? t.emailToneRememberedDu : t.emailToneRememberedSie
    showToast({ text, tone: 'success' })
    setKnownTone(tone)
  }
  // Without a customer id there is no row in which the tone could be kept.
  const isAsked = customerId !== undefined && tone !== knownTone && !isDeclined
  return (
    <div className="flex flex-wrap items-center gap-x-4 gap-y-2">
      <RadioGroup
        label={t.emailToneLabel}
        hideLabel
        look="buttons"
        options={[
          { value: 'formal', label: t.emailToneFormal },
          { value: 'informal', label: t.emailToneInformal },
        ]}
        value={tone}
        onChange={change}
      />
      {isAsked && (
        <p className="flex flex-wrap items-center gap-2">
          {tone === 'informal' ? t.emailToneRememberPromptDu : t.emailToneRememberPromptSie}
          <Button size="sm" onClick={() => remember(customerId)}>
            {t.ja}
          </Button>
          <Button size="sm" variant="ghost" onClick={() => setDeclined(true)}>
            {t.nein}
          </Button>
        </p>
      )}
    </div>
  )
}

const rememberPerDu = (id: PartyId, perDu: boolean) =>
  storeMasterList('customers', (customers) =>
    customers.map((customer) =>
      customer.id === id ? stampRow({ ...customer, perDu }, customer) : customer,
    ),
  )
