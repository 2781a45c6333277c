import { useEffect, useState } from 'react'
import { StateField } from '../../dialogs/StateField'
import { useLeave } from '../../dialogs/useLeave'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { getCountryLabel } from '../../engine/regions/countries'
import { getCityLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { countryOfNewCustomer } from '../../records/contacts/countryOfNewCustomer'
import type { CustomerAddress, CustomerRecord } from '../../records/types/customer'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { useRegion } from '../../ui/region'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { goOnAfterCustomer } from './goOnFromCustomer'
import {
  createOneOffCustomer,
  editOneOffCustomer,
  type OneOffCustomer,
  oneOffCustomerTarget,
} from './oneOffCustomer'

type Props = {
  /** The customer to edit; none for a new one. */
  initial: CustomerRecord | undefined
  onSave: (fields: OneOffCustomer) => void
  onCancel: () => void
}

/**
 * Outside the cards: they are built anew when a tablet is turned, and what was typed would be gone.
 */
export function OneOffCustomerEntry() {
  const target = oneOffCustomerTarget.use()
  useEffect(() => oneOffCustomerTarget.close, [])
  if (!target) return null
  const initial = target === 'new' ? undefined : target

  function save(fields: OneOffCustomer) {
    if (initial) editOneOffCustomer(fields)
    else createOneOffCustomer(fields)
    oneOffCustomerTarget.close()
    goOnAfterCustomer()
  }
  return (
    <OneOffCustomerDialog initial={initial} onSave={save} onCancel={oneOffCustomerTarget.close} />
  )
}

/** The few words that an estimate needs of somebody who may never come again. */
function OneOffCustomerDialog({ initial, onSave, onCancel }: Props) {
  const { t, locale } = useI18n()
  const region = useRegion()
  const [start] = useState(() =>
    formOf(
      initial ?? {
        country: getCountryLabel(countryOfNewCustomer(region), locale),
        omitFromAddressBook: true,
      },
    ),
  )
  const [form, setForm] = useState(start)
  const leave = useLeave(form !== start, onCancel)
  const [isIncomplete, setIncomplete] = useState(false)
  const { deliveryAddress: address = {} } = form

  const change = (fields: OneOffCustomer) => setForm({ ...form, ...fields })
  const changeAddress = (fields: CustomerAddress) =>
    change({ deliveryAddress: { ...address, ...fields } })
  const optional = (label: string) => `${label} (${t.optional})`

  function save() {
    const isNamed = [form.firstName, form.surname, form.company].some((name) => name?.trim())
    if (isNamed) onSave(form)
    else setIncomplete(true)
  }

  return (
    <Dialog
      title={initial ? t.kundeBearbeiten : t.newPrivateCustomer}
      onClose={leave}
      onSubmit={save}
      footer={
        <>
          <Button onClick={leave}>{t.cancel}</Button>
          <Button type="submit" variant="primary">
            {initial ? t.save : t.saveAndSelect}
          </Button>
        </>
      }
    >
      {isIncomplete && (
        <Notice tone="error" className="mb-3">
          {t.nameOrCompanyRequired}
        </Notice>
      )}
      <Fields columns={3}>
        <Select
          label={optional(t.salutation)}
          value={form.salutation ?? ''}
          options={[
            { value: '', label: '—' },
            { value: 'mr', label: t.mr },
            { value: 'mrs', label: t.mrs },
          ]}
          onChange={(salutation) => change({ salutation })}
          className="max-sm:col-span-full"
        />
        <TextField
          label={t.firstName}
          autoFocus
          value={form.firstName}
          onChange={(firstName) => change({ firstName })}
        />
        <TextField
          label={t.surname}
          value={form.surname}
          onChange={(surname) => change({ surname })}
        />
        <TextField
          label={optional(t.company)}
          placeholder={t.companyPrivateHint}
          className="col-span-full"
          value={form.company}
          onChange={(company) => change({ company })}
        />
        <TextField
          label={t.phone}
          type="tel"
          placeholder={getContactPlaceholders(region).phone}
          value={form.mobile}
          onChange={(mobile) => change({ mobile })}
        />
        <TextField
          label={optional(t.email)}
          type="email"
          className="sm:col-span-2"
          value={form.email}
          onChange={(email) => change({ email })}
        />
        <TextField
          label={t.street}
          className="col-span-full"
          value={address.street}
          onChange={(street) => changeAddress({ street })}
        />
        <TextField
          label={t.postalCode}
          value={address.postalCode}
          onChange={(postalCode) => changeAddress({ postalCode })}
        />
        <TextField
          label={getCityLabel(region, t.city)}
          className="sm:col-span-2"
          value={address.city}
          onChange={(city) => changeAddress({ city })}
        />
        <StateField value={address.state} onChange={(state) => changeAddress({ state })} />
        <TextField
          label={optional(t.country)}
          className="col-span-full"
          value={form.country}
          onChange={(country) => change({ country })}
        />
        <Checkbox
          label={t.saveToContacts}
          className="col-span-full"
          checked={!form.omitFromAddressBook}
          onChange={(isKept) => change({ omitFromAddressBook: isKept ? undefined : true })}
        />
      </Fields>
    </Dialog>
  )
}

function formOf(customer: CustomerRecord): OneOffCustomer {
  const { street = '', postalCode = '', city = '' } = customer.deliveryAddress ?? {}
  return {
    salutation: customer.salutation ?? '',
    firstName: customer.firstName ?? '',
    surname: customer.surname ?? '',
    company: customer.company ?? '',
    mobile: customer.mobile ?? '',
    email: customer.email ?? '',
    deliveryAddress: { ...customer.deliveryAddress, street, postalCode, city },
    country: customer.country ?? '',
    omitFromAddressBook: customer.omitFromAddressBook,
  }
}
