/*
 * Edits how a customer is reached: phone numbers, website, three mail addresses and whether he is
 * on first-name terms. Inputs take their values from the form and report a single changed field
 * through onChange. The one piece of local state remembers whether an office phone was there at
 * the first render, which decides both that input and the width of the website field.
 */
import { useState } from 'react'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { TextField } from '../../ui/TextField'
import { MAIL_FIELD } from '../ReachFields'
import type { FormPartProps } from './customerForm'

export function CustomerReach({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  // The region supplies examples for phone and website; the office phone shares the one of the
  // phone.
  const placeholders = getContactPlaceholders(useRegion())
  // Only imports and older releases have brought one. Emptied, it stays on screen.
  const [hasOfficePhone] = useState(Boolean(form.officeTel))
  // The initial value of useState counts once per mount. An officeTel that comes into the form
  // later does not bring up the field, so showing another customer here needs a fresh mount.
  return (
    <Fields>
      <TextField
        label={t.phone}
        type="tel"
        placeholder={placeholders.phone}
        value={form.mobile}
        onChange={(mobile) => onChange({ mobile })}
      />
      {hasOfficePhone && (
        <TextField
          label={t.officeTel}
          type="tel"
          placeholder={placeholders.phone}
          value={form.officeTel}
          onChange={(officeTel) => onChange({ officeTel })}
        />
      )}
      <TextField
        label={t.website}
        className={hasOfficePhone ? 'col-span-full' : undefined}
        inputMode="url"
        placeholder={placeholders.website}
        value={form.website}
        onChange={(website) => onChange({ website })}
      />
      <TextField
        {...MAIL_FIELD}
        label={t.mainEmail}
        className="col-span-full"
        value={form.email}
        onChange={(email) => onChange({ email })}
      />
      <TextField
        {...MAIL_FIELD}
        label={t.billingEmail}
        hint={t.billingEmailHint}
        value={form.billingEmail}
        onChange={(billingEmail) => onChange({ billingEmail })}
      />
      <TextField
        {...MAIL_FIELD}
        label={t.werkstattEmail}
        hint={t.werkstattEmailHint}
        value={form.werkstattEmail}
        onChange={(werkstattEmail) => onChange({ werkstattEmail })}
      />
      <Checkbox
        className="col-span-full"
        label={t.perDu}
        hint={t.perDuHint}
        checked={form.perDu}
        onChange={(perDu) => onChange({ perDu })}
      />
    </Fields>
  )
}
