import { Check } from 'lucide-react'
import { useOpenJob } from '../../app/state/openJob'
import { findInsurer } from '../../data/contacts/insurerNames'
import { useMasterLists } from '../../data/state/masterLists'
import { getRegionCurrency } from '../../engine/regions/regions'
import { useOwnSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { NumberField } from '../../ui/NumberField'
import { changeDeductible, changeVehicle } from './changeVehicle'
import { FieldWithMenu } from './FieldWithMenu'
import { VehicleField } from './VehicleField'

/** Policy and deductible are asked only where there is an insurer. */
export function InsuranceFields() {
  const { t } = useI18n()
  const insurance = useOpenJob((job) => job.currentEstimate.vehicle?.insurance) ?? ''
  return (
    <>
      <FieldWithMenu
        label={t.insurance}
        menuLabel={t.insurancePickerTitle}
        items={useInsurerItems(insurance)}
        className="col-span-full"
        value={insurance}
        onChange={(event) => changeVehicle('insurance', event.target.value)}
      />
      {insurance.trim() && (
        <>
          <VehicleField name="policyNumber" label={t.policenNr} placeholder={t.optional} />
          <Deductible />
        </>
      )}
    </>
  )
}

function useInsurerItems(name: string) {
  const insurers = useMasterLists((lists) => lists.insuranceCompanies)
  const chosen = findInsurer(name, insurers)
  return insurers
    .filter(({ archivedAt, companyName }) => !archivedAt && companyName)
    .map(({ companyName: label = '', city }) => ({
      label,
      hint: city,
      icon: label === chosen?.companyName ? Check : undefined,
      onClick: () => changeVehicle('insurance', label),
    }))
    .sort((a, b) => a.label.localeCompare(b.label, 'de'))
}

function Deductible() {
  const { t } = useI18n()
  const selbstbehalt = useOpenJob((job) => job.selbstbehalt)
  const isEuro = useOpenJob((job) => job.currentEstimate.parkCurrencyCode === 'EUR')
  const currency = getRegionCurrency(useOwnSettings().region).symbol
  return (
    <NumberField
      label={t.selbstbehalt}
      min={0}
      placeholder="0.00"
      unit={isEuro ? '€' : currency}
      value={selbstbehalt}
      onChange={changeDeductible}
    />
  )
}
