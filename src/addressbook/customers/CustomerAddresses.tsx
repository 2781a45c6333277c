/*
 * Edits the addresses within the customer form. Everybody has a delivery address and a country,
 * while a company also has a billing address that may follow the delivery address. Each change is
 * merged into its address here and handed up as a whole, because the form merges only its top
 * level.
 */
import { useI18n } from '../../locales/LocaleProvider'
import type { CustomerAddress } from '../../records/types/customer'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { CountryField } from '../CountryField'
import { AddressFields } from './AddressFields'
import type { FormPartProps } from './customerForm'

export function CustomerAddresses({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  const { deliveryAddress, billingAddress } = form
  // A private customer's address is stored as deliveryAddress too; only the heading differs.
  const isCompany = form.customerType === 'company'
  return (
    <div className="grid gap-3">
      <h3 className="font-semibold">{isCompany ? t.deliveryAddress : t.address}</h3>
      <Fields columns={3}>
        <AddressFields
          hasExtra={isCompany}
          address={deliveryAddress}
          onChange={(changes) => onChange({ deliveryAddress: { ...deliveryAddress, ...changes } })}
        />
        <CountryField
          className="col-span-full"
          value={form.country}
          onChange={(country) => onChange({ country })}
        />
      </Fields>
      {isCompany && (
        <BillingAddress
          address={billingAddress}
          onChange={(address) => onChange({ billingAddress: address })}
        />
      )}
    </div>
  )
}

/**
 * Stands in for a missing billing address, so the box starts ticked. It also overwrites street,
 * postal code and city when the box is ticked again.
 */
const NO_ADDRESS = { street: '', postalCode: '', city: '', sameAsDelivery: true }

type BillingProps = {
  address: CustomerAddress | undefined
  onChange: (address: CustomerAddress) => void
}

function BillingAddress({ address = NO_ADDRESS, onChange }: BillingProps) {
  const { t } = useI18n()
  // Without a stored answer these three decide: a city "Chur" alone means a separate address,
  // three empty values mean the same one. Every edit below therefore stores sameAsDelivery as
  // false; otherwise clearing the last of them would hide the fields while somebody types.
  const { street, postalCode, city } = address
  // Records from elsewhere don't say it.
  const isSame = address.sameAsDelivery ?? !(street || postalCode || city)
  return (
    <>
      <div className="flex flex-wrap items-center justify-between gap-x-4">
        <h3 className="font-semibold">{t.billingAddress}</h3>
        <Checkbox
          label={t.sameAsDelivery}
          checked={isSame}
          onChange={(isNowSame) =>
            onChange({ ...address, ...(isNowSame ? NO_ADDRESS : { sameAsDelivery: false }) })
          }
        />
      </div>
      {!isSame && (
        <Fields columns={3}>
          <AddressFields
            hasExtra
            address={address}
            onChange={(changes) => onChange({ ...address, ...changes, sameAsDelivery: false })}
          />
        </Fields>
      )}
    </>
  )
}
