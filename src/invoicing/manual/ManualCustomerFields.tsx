/*
 * Edits the customer of a manual invoice, either typed by hand or picked from the address book.
 * The form keeps no state and hands a whole new customer to onChange at each change. Picking
 * replaces all fields at once with what readCustomer makes of the record, while typing goes
 * through a helper that also cuts the link to the address book. Which fields and labels appear
 * depends partly on the region.
 */
import { useMemo } from 'react'
import { StateField } from '../../dialogs/StateField'
import { getCountryRecordLabel } from '../../engine/regions/countries'
import { COUNTRIES } from '../../engine/regions/countryTable'
import { getCityLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName, customerFullName } from '../../records/contacts/customerNames'
import { isInAddressBook } from '../../records/contacts/isInAddressBook'
import type { CustomerRecord } from '../../records/types/customer'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { Select } from '../../ui/Select'
import { SuggestField } from '../../ui/SuggestField'
import { TextField } from '../../ui/TextField'
import { type ManualCustomer, readCustomer } from './manualInvoice'

/**
 * Unlike a partial change, onChange gets the complete customer, so fields that weren't touched
 * have to be spread into it.
 */
type Props = { customer: ManualCustomer; onChange: (customer: ManualCustomer) => void }

/**
 * German order puts "Ä" beside "A", where a plain comparison of strings would put it after "Z".
 */
const byName = new Intl.Collator('de')

function useAddressBook() {
  const customers = useMasterLists((lists) => lists.customers)
  // Built anew only when the list of customers is another one, not at each letter typed.
  return useMemo(() => {
    const describe = (customer: CustomerRecord, index: number) => {
      // Read in the same way as for a pick, so the list shows the city that the form would then
      // fill in.
      const { city } = readCustomer(customer)
      const label = customerDisplayName(customer)
      const person = customerFullName(customer)
      // The person is left out where the label already says the same, and the filter below drops
      // whatever is empty, so no separator stands alone.
      const details = [person !== label && person, city, customer.email]
      return { key: index, label, detail: details.filter(Boolean).join(' · '), customer }
    }
    // The index becomes the key before nameless entries are dropped and the rest is sorted, so
    // keys can have gaps but no duplicates. Sorting in place is harmless to the stored list,
    // because the filters have already made a new array.
    return customers
      .filter(isInAddressBook)
      .map(describe)
      .filter(({ label }) => label)
      .sort((a, b) => byName.compare(a.label, b.label))
  }, [customers])
}

/** Typing the first letters of a name is enough for whoever stands in the address book. */
export function ManualCustomerFields({ customer, onChange }: Props) {
  const { t, locale } = useI18n()
  const region = useRegion()
  const known = useAddressBook()
  // With another address or name it is no longer the customer of the address book.
  const change = (changes: Partial<ManualCustomer>) =>
    onChange({ ...customer, customerId: null, ...changes })
  // The company field ignores a report of unchanged text, which would otherwise set customerId to
  // null for nothing. The buyer reference goes past the helper on purpose of the same link: it can
  // be edited while customerId stays.
  return (
    <Fields columns={4}>
      <SuggestField
        autoFocus
        className="col-span-2"
        label={t.company}
        placeholder={t.manualInvoiceCustomerFromBook}
        value={customer.company}
        onChange={(company) => company !== customer.company && change({ company })}
        suggestions={known}
        onPick={(picked) => onChange(readCustomer(picked.customer))}
      />
      <TextField
        className="col-span-2"
        label={t.manualInvoiceCustomerName}
        value={customer.name}
        onChange={(name) => change({ name })}
      />
      <TextField
        className="col-span-2"
        label={t.street}
        value={customer.street}
        onChange={(street) => change({ street })}
      />
      <TextField
        label={t.postalCode}
        value={customer.postalCode}
        onChange={(postalCode) => change({ postalCode })}
      />
      <TextField
        label={getCityLabel(region, t.city)}
        value={customer.city}
        onChange={(city) => change({ city })}
      />
      <StateField value={customer.state} onChange={(state) => change({ state })} />
      <Select
        label={t.country}
        value={customer.country}
        options={[
          { value: '', label: '—' },
          ...COUNTRIES.map((row) => ({
            value: row.code,
            label: getCountryRecordLabel(row, locale),
          })),
        ]}
        onChange={(country) => change({ country })}
      />
      <TextField
        label={region === 'AU' ? t.customerAbnNumber : t.kundeUstIdNr}
        value={customer.vatId}
        onChange={(vatId) => change({ vatId })}
      />
      <TextField
        className="col-span-2"
        type="email"
        label={t.email}
        value={customer.billingEmail}
        onChange={(billingEmail) => change({ billingEmail })}
      />
      {(region === 'DE' || region === 'AT') && (
        <TextField
          className="col-span-full"
          label={t.buyerReferenceLabel}
          placeholder={t.buyerReferencePlaceholder}
          value={customer.buyerReference}
          onChange={(buyerReference) => onChange({ ...customer, buyerReference })}
        />
      )}
    </Fields>
  )
}
