/*
 * Renders the name inputs of the customer form, in one arrangement for companies and another for
 * private persons. The choice follows customerType in the form, so a change of type swaps the
 * inputs on the next render. Both arrangements hold no state of their own: values are read from
 * form, and edits go up through onChange as an object with just the changed fields.
 */
import type { ComponentProps } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { TextField } from '../../ui/TextField'
import { NameField } from '../NameField'
import { SalutationField } from '../SalutationField'
import type { FormPartProps } from './customerForm'

type Props = FormPartProps & Pick<ComponentProps<typeof NameField>, 'refusals' | 'error'>

export const CustomerNames = (props: Props) =>
  props.form.customerType === 'company' ? <CompanyNames {...props} /> : <PrivateNames {...props} />

/**
 * The contact person is one text kept in firstName, so an edit of it also empties surname; an old
 * surname would otherwise still count as part of the full name. The invoice checkbox compares with
 * false, so a customer without that field shows as ticked.
 */
function CompanyNames({ form, onChange, ...name }: Props) {
  const { t } = useI18n()
  return (
    <Fields columns={3}>
      <NameField
        {...name}
        required
        label={t.company}
        className="col-span-full"
        value={form.company}
        onChange={(company) => onChange({ company })}
      />
      <SalutationField
        value={form.salutation}
        onChange={(salutation) => onChange({ salutation: salutation ?? null })}
      />
      <TextField
        label={t.ansprechperson}
        placeholder={t.vornameNachname}
        className="sm:col-span-2"
        value={form.firstName}
        onChange={(firstName) => onChange({ firstName, surname: '' })}
      />
      <Checkbox
        className="col-span-full"
        label={t.showContactPersonOnInvoiceLabel}
        hint={t.showContactPersonOnInvoiceHint}
        checked={form.showContactPersonOnInvoice !== false}
        onChange={(showContactPersonOnInvoice) => onChange({ showContactPersonOnInvoice })}
      />
    </Fields>
  )
}

/**
 * The refusals and the error in name go to the first name here, while a company gets them at its
 * company name.
 */
function PrivateNames({ form, onChange, ...name }: Props) {
  const { t } = useI18n()
  return (
    <Fields columns={3}>
      <SalutationField
        className="max-sm:col-span-full"
        value={form.salutation}
        onChange={(salutation) => onChange({ salutation: salutation ?? null })}
      />
      <NameField
        {...name}
        label={t.firstName}
        value={form.firstName}
        onChange={(firstName) => onChange({ firstName })}
      />
      <TextField
        label={t.surname}
        value={form.surname}
        onChange={(surname) => onChange({ surname })}
      />
      <TextField
        label={t.company}
        placeholder={t.companyPrivateHint}
        className="col-span-full"
        value={form.company}
        onChange={(company) => onChange({ company })}
      />
    </Fields>
  )
}
