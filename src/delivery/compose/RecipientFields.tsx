/*
 * Edits who gets the mail: a field for the recipients, one for CC on demand, and checkboxes for
 * the known addresses. The text of the field is the only record of who is chosen, so the
 * checkboxes read their state from it and write the changed list back into it.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { TextField } from '../../ui/TextField'
import type { MailDraft } from '../mailDraft'
import { findInvalidRecipient, hasRecipient, toggleRecipient } from './recipients'

export type MailPartProps = { mail: MailDraft; onChange: (patch: Partial<MailDraft>) => void }

export function RecipientFields({ mail, onChange }: MailPartProps) {
  const { t } = useI18n()
  const { to, cc } = mail
  // Goes only from false to true: the CC field stays when it is emptied. Opened by the button it
  // has no address yet, and so takes the focus.
  const [hasCc, setHasCc] = useState(Boolean(cc))
  const isMissing = !to.trim()
  return (
    <>
      <div className="flex items-start gap-2">
        <AddressField
          label={t.emailPreviewTo}
          value={to}
          autoFocus={isMissing}
          hint={isMissing && t.emailPreviewNoTo}
          onChange={(value) => onChange({ to: value })}
        />
        {!hasCc && (
          <Button variant="ghost" className="mt-5" onClick={() => setHasCc(true)}>
            CC
          </Button>
        )}
      </div>
      <KnownAddresses mail={mail} onChange={onChange} />
      {hasCc && (
        <AddressField
          label="CC"
          value={cc ?? ''}
          autoFocus={!cc}
          placeholder={t.emailPreviewCcPlaceholder}
          onChange={(value) => onChange({ cc: value })}
        />
      )}
    </>
  )
}

/**
 * The value must be a string here, because it is also searched for wrong addresses.
 */
type AddressProps = Omit<Parameters<typeof TextField>[0], 'value'> & { value: string }

/**
 * A plain text field: one for addresses would turn "garage-müller.ch" into its technical form. What
 * is wrong is said once the field is left.
 */
function AddressField({ value, ...field }: AddressProps) {
  const { t } = useI18n()
  const [isTyping, setTyping] = useState(false)
  const invalid = isTyping ? undefined : findInvalidRecipient(value)
  // The address is put into the message by a function, since replace would read signs such as "$&"
  // in a plain string as patterns.
  return (
    <TextField
      {...field}
      value={value}
      error={invalid && t.mailAddressInvalid.replace('{address}', () => invalid)}
      inputMode="email"
      autoComplete="off"
      autoCapitalize="off"
      spellCheck={false}
      className="flex-1"
      onFocus={() => setTyping(true)}
      onBlur={() => setTyping(false)}
    />
  )
}

/** Nothing to choose is nothing to show: the one known address stands in its field already. */
function KnownAddresses({ mail: { to, availableEmails }, onChange }: MailPartProps) {
  // With two or more known addresses all stay on offer, ticked or not. A single one is offered
  // only while it is missing among the recipients, for instance after the field was emptied.
  const isChoice = availableEmails.length > 1
  const offered = availableEmails.filter(({ email }) => isChoice || !hasRecipient(to, email))
  return (
    offered.length > 0 && (
      <div className="-mt-1 flex flex-wrap gap-x-5">
        {offered.map(({ label, email }) => (
          <Checkbox
            key={email}
            label={email}
            hint={label}
            checked={hasRecipient(to, email)}
            onChange={() => onChange({ to: toggleRecipient(to, email) })}
          />
        ))}
      </div>
    )
  )
}
