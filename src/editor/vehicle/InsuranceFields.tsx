import { Check } from 'lucide-react'
import { useMemo } from 'react'
import { getRegionCurrency } from '../../engine/regions/regions'
import { nameVat } from '../../engine/regions/regionTexts'
import { useCaseStates } from '../../jobs/insurance/caseStates'
import { useOwnSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { findInsurer } from '../../records/contacts/insurerNames'
import { useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { NumberField } from '../../ui/NumberField'
import { SuggestField } from '../../ui/SuggestField'
import { useLinkedInvoice } from '../shared/useLinkedInvoice'
import { changeDeductible, changeVehicle } from './changeVehicle'
import { ChoiceMenu } from './FieldWithMenu'
import { VehicleField } from './VehicleField'

/** Policy and deductible are asked only where there is an insurer. */
export function InsuranceFields() {
  const { t } = useI18n()
  const insurance = useOpenJob((job) => job.currentEstimate.vehicle?.insurance) ?? ''
  const insurers = useInsurers()
  const chosen = findInsurer(insurance, insurers)
  return (
    <>
      <SuggestField
        label={t.insurance}
        className="col-span-full"
        value={insurance}
        onChange={setInsurance}
        suggestions={insurers
          .filter(({ companyName }) => companyName !== insurance)
          .map(({ id, companyName: label = '', city }) => ({
            key: id ?? label,
            label,
            detail: city,
          }))}
        after={
          <ChoiceMenu
            label={t.insurancePickerTitle}
            items={insurers.map(({ companyName: label = '', city }) => ({
              label,
              hint: city,
              icon: label === chosen?.companyName ? Check : undefined,
              onClick: () => setInsurance(label),
            }))}
          />
        }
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

const setInsurance = (name: string) => changeVehicle('insurance', name)

/** Those that can be chosen, by name. */
function useInsurers() {
  const insurers = useMasterLists((lists) => lists.insuranceCompanies)
  return useMemo(
    () =>
      insurers
        .filter(({ archivedAt, companyName }) => !archivedAt && companyName)
        .sort((a, b) => (a.companyName ?? '').localeCompare(b.companyName ?? '', 'de')),
    [insurers],
  )
}

function Deductible() {
  const { t } = useI18n()
  const selbstbehalt = useOpenJob((job) => job.selbstbehalt)
  const isEuro = useOpenJob((job) => job.currentEstimate.parkCurrencyCode === 'EUR')
  const currency = getRegionCurrency(useOwnSettings().region).symbol
  const jobId = useOpenJob((job) => job.currentEstimateId) ?? ''
  const isBilled = useCaseStates(({ caseStates }) => caseStates.get(jobId) === 'complete')
  return (
    <>
      <NumberField
        label={t.selbstbehalt}
        min={0}
        placeholder="0.00"
        unit={isEuro ? '€' : currency}
        value={selbstbehalt}
        onChange={changeDeductible}
        disabled={isBilled}
      />
      {isBilled && <BilledHint />}
    </>
  )
}

/** Its bills stand on it, so they have to go first. */
function BilledHint() {
  const { t } = useI18n()
  const { region } = useOwnSettings()
  const invoice = useLinkedInvoice()
  const cancel = async () => {
    const { askToCancelInvoice } = await import('../../invoicing/takingBack/cancelInvoice')
    if (invoice) await askToCancelInvoice(invoice.id, 'nothing')
  }
  return (
    <div className="text-ink-soft col-span-full text-xs">
      <p>{nameVat(t.insuranceLockedHint, t, region)}</p>
      {invoice && (
        <Button size="sm" variant="ghost" className="-ml-2" onClick={() => void cancel()}>
          {t.cancelInvoiceAction}
        </Button>
      )}
    </div>
  )
}
