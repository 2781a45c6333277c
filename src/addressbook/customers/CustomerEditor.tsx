import { useRef, useState } from 'react'
import type { CustomerRecord } from '../../data/records/customer'
import { useI18n } from '../../locales/LocaleProvider'
import { RadioGroup } from '../../ui/RadioGroup'
import { TextArea } from '../../ui/TextArea'
import { ContactFormDialog } from '../ContactFormDialog'
import type { FormProps } from '../contactTab'
import { onSaveCustomer } from '../saveRecords'
import { CustomerAddresses } from './CustomerAddresses'
import { CustomerBilling } from './CustomerBilling'
import { CustomerNames } from './CustomerNames'
import { CustomerRates } from './CustomerRates'
import { CustomerReach } from './CustomerReach'
import { finishForm, isNamed, startForm, switchToCompany, switchToPrivate } from './customerForm'
import { MailHabits } from './MailHabits'
import { Namesake } from './Namesake'

export function CustomerEditor({ row, onClose, onOther }: FormProps<CustomerRecord>) {
  const { t } = useI18n()
  const [start] = useState(() => startForm(row))
  const [form, setForm] = useState(start)
  const [isRefused, setRefused] = useState(false)
  const nameField = useRef<HTMLInputElement>(null)
  const isCompany = form.customerType === 'company'
  const isNew = row.id === undefined
  const newTitle = isCompany ? t.neuerFirmenkunde : t.neuerPrivatkunde
  const part = { form, onChange: (changes: CustomerRecord) => setForm({ ...form, ...changes }) }

  function save() {
    if (isNamed(form)) return onClose(onSaveCustomer(finishForm(form), isNew ? undefined : row).id)
    setRefused(true)
    nameField.current?.focus()
  }

  return (
    <ContactFormDialog
      title={isNew ? newTitle : t.kundeBearbeiten}
      isChanged={form !== start}
      onSave={save}
      onClose={onClose}
    >
      <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
        <div className="grid gap-3">
          <RadioGroup
            look="buttons"
            hideLabel
            label={t.customerTypeLabel}
            options={[
              { value: 'company', label: t.companyCustomer },
              { value: 'private', label: t.privateCustomer },
            ]}
            value={form.customerType}
            onChange={(type) =>
              setForm(type === 'company' ? switchToCompany(form) : switchToPrivate(form))
            }
          />
          <CustomerNames
            {...{ ...part, nameField }}
            error={isRefused && !isNamed(form) && t.nameOrCompanyRequired}
          />
          {isNew && <Namesake form={form} onOther={onOther} />}
          <CustomerReach {...part} />
        </div>
        <div className="grid gap-5">
          <CustomerAddresses {...part} />
          <MailHabits {...part} />
        </div>
        {isCompany && <CustomerRates {...part} />}
        <div className="grid gap-3">
          {isCompany && <CustomerBilling {...part} />}
          <TextArea
            label={t.notiz}
            rows={2}
            value={form.notiz}
            onChange={(notiz) => part.onChange({ notiz })}
          />
        </div>
      </div>
    </ContactFormDialog>
  )
}
