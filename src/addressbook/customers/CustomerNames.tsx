import type { ComponentProps } from 'react'
import type { Salutation } from '../../data/records/customer'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { NameField } from '../NameField'
import type { FormPartProps } from './customerForm'

type Props = FormPartProps & Pick<ComponentProps<typeof NameField>, 'refusals' | 'error'>

export const CustomerNames = (props: Props) =>
  props.form.customerType === 'company' ? <CompanyNames {...props} /> : <PrivateNames {...props} />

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
      <SalutationField {...{ form, onChange }} />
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

function PrivateNames({ form, onChange, ...name }: Props) {
  const { t } = useI18n()
  return (
    <Fields columns={3}>
      <SalutationField {...{ form, onChange }} className="max-sm:col-span-full" />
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

type SalutationProps = FormPartProps & { className?: string }

/** Nobody is taken for a man because nothing is known. */
function SalutationField({ form, onChange, className }: SalutationProps) {
  const { t } = useI18n()
  return (
    <Select<Salutation | ''>
      label={t.salutation}
      value={form.salutation ?? ''}
      options={[
        { value: '', label: '—' },
        { value: 'mr', label: t.mr },
        { value: 'mrs', label: t.mrs },
      ]}
      onChange={(salutation) => onChange({ salutation: salutation || null })}
      className={className}
    />
  )
}
