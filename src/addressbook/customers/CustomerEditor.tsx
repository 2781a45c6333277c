/*
 * Lets the user enter a new customer or edit a known one in a dialog. The row becomes a form once,
 * the parts send their changes into that one state, and saving checks the name, finishes the form,
 * converts the rates and stores the record. After that the dialog closes with the id, or the new
 * customer is chosen for whoever asked for one. Company and private customers share the form, but
 * rates and billing appear for companies only.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { countryOfNewCustomer } from '../../records/contacts/countryOfNewCustomer'
import { migrateCustomerPricingUnit, raiseSmallRate } from '../../records/pricingUnit'
import type { CustomerRecord } from '../../records/types/customer'
import { addressBookTarget } from '../../state/addressBookTarget'
import { onSaveCustomer } from '../../storage/contacts/saveRecords'
import { RadioGroup } from '../../ui/RadioGroup'
import { useRegion } from '../../ui/region'
import { TextArea } from '../../ui/TextArea'
import { ContactFormDialog } from '../ContactFormDialog'
import type { FormProps } from '../contactTab'
import { CustomerAddresses } from './CustomerAddresses'
import { CustomerBilling } from './CustomerBilling'
import { CustomerNames } from './CustomerNames'
import { CustomerRates } from './CustomerRates'
import { CustomerReach } from './CustomerReach'
import { chooseCustomer } from './customerActions'
import { finishForm, isNamed, startForm, switchToCompany, switchToPrivate } from './customerForm'
import { MailHabits } from './MailHabits'
import { Namesake } from './Namesake'

export function CustomerEditor({ row, onClose, onOther }: FormProps<CustomerRecord>) {
  const { t } = useI18n()
  const region = useRegion()
  const isNew = row.id === undefined
  // The initializer runs on the first render only, so a later change of row does not reset what
  // was typed. The region's country is a default: a row with country "DE" keeps it, since row is
  // spread last.
  const [start] = useState(() =>
    startForm(isNew ? { country: countryOfNewCustomer(region), ...row } : row),
  )
  // Begins as the very object in start. The dialog compares the two by identity, so any edit
  // counts as a change, even one that is typed back.
  const [form, setForm] = useState(start)
  // A count and not a flag: NameField takes the focus again when the number changes, which setting
  // true a second time would not bring about.
  const [refusals, setRefusals] = useState(0)
  const isCompany = form.customerType === 'company'
  // Whoever looked for a customer in vain and enters him wants this one.
  const isWanted = addressBookTarget.use()?.onSelect !== undefined && isNew
  const newTitle = isCompany ? t.neuerFirmenkunde : t.neuerPrivatkunde
  const part = {
    form,
    // Builds on the latest state, so two changes before the next render are both kept. The merge
    // is shallow: nested addresses must arrive complete.
    onChange: (changes: CustomerRecord) => setForm((now) => ({ ...now, ...changes })),
  }

  function save() {
    // Nothing is stored without a name. The error shows after the first refusal and goes as soon
    // as the form is named, without another save.
    if (!isNamed(form)) return setRefusals(refusals + 1)
    // As every job takes them.
    const raised = migrateCustomerPricingUnit(finishForm(form), region, raiseSmallRate)
    // A new customer has no earlier record to pass along, even if row brought a name from the
    // search.
    const { id } = onSaveCustomer(raised, isNew ? undefined : row)
    // Choosing takes the place of closing with the id; without an id the dialog just closes.
    if (isWanted && id !== undefined) chooseCustomer(id)
    else onClose(id)
  }

  return (
    <ContactFormDialog
      title={isNew ? newTitle : t.kundeBearbeiten}
      isChanged={form !== start}
      saveLabel={isWanted ? t.saveAndSelect : t.save}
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
            {...part}
            refusals={refusals}
            error={refusals > 0 && !isNamed(form) && t.nameOrCompanyRequired}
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
