/*
 * Shows the invoice fields of a company, chosen by the region the app works in and not by the
 * customer's country. Cost centres depend on a capability of the region, e-invoice fields appear
 * for DE only, and the tax number is there in each region with fitting texts. All parts share the
 * same form and report single changes to it.
 */
import { getRegionCapabilities, isEuEngineRegion } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { TextField } from '../../ui/TextField'
import type { FormPartProps } from './customerForm'

/** What else the jobs and invoices of a company need to know. */
export function CustomerBilling({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  const region = useRegion()
  return (
    <Fields>
      {getRegionCapabilities(region).hasCostCenter && (
        <TextField
          label={t.kstNrLabel}
          hint={t.kostenstellennummerLabel}
          value={form.kostenStellNr}
          onChange={(kostenStellNr) => onChange({ kostenStellNr })}
        />
      )}
      <VatNumber {...{ form, onChange }} />
      {region === 'DE' && <EInvoices {...{ form, onChange }} />}
      <Checkbox
        className="col-span-full"
        label={t.hagelVorbereitungBelongsToCustomerLabel}
        hint={t.hagelVorbereitungBelongsToCustomerHint}
        checked={form.hagelVorbereitungBelongsToCustomer}
        onChange={(hagelVorbereitungBelongsToCustomer) =>
          onChange({ hagelVorbereitungBelongsToCustomer })
        }
      />
    </Fields>
  )
}

/**
 * One stored field, kundeUstIdNr, serves for every kind of number; only label, hint and
 * placeholder change.
 */
function VatNumber({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  const region = useRegion()
  const isAustralian = region === 'AU'
  // Matters outside Australia only: for AU the field below takes its own hint, whatever is chosen
  // here.
  const hint = isEuEngineRegion(region) ? t.kundeUstIdNrHintExport : t.kundeUstIdNrHint
  return (
    <TextField
      label={isAustralian ? t.kundeAbnLabel : t.kundeUstIdNr}
      hint={isAustralian ? t.kundeAbnHint : hint}
      placeholder={isAustralian ? '12 345 678 901' : 'DE123456789'}
      value={form.kundeUstIdNr}
      onChange={(kundeUstIdNr) => onChange({ kundeUstIdNr })}
    />
  )
}

/**
 * A customer whose record says nothing about e-invoices counts as accepting them: undefined shows
 * a ticked box, and just a stored false clears it. Code that reads acceptsEInvoices must tell
 * undefined from false.
 */
function EInvoices({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  return (
    <>
      <TextField
        label={t.buyerReferenceLabel}
        placeholder={t.buyerReferencePlaceholder}
        hint={t.buyerReferenceHint}
        value={form.buyerReference}
        onChange={(buyerReference) => onChange({ buyerReference })}
      />
      <Checkbox
        label={t.customerAcceptsEInvoicesLabel}
        hint={t.customerAcceptsEInvoicesHint}
        checked={form.acceptsEInvoices !== false}
        onChange={(acceptsEInvoices) => onChange({ acceptsEInvoices })}
      />
    </>
  )
}
