/*
 * Edits the insurer's part of the form, whose state stays with the dialog. Every field reports a
 * function from the old form to the new one. The name has two ways in: typing goes through
 * nameInsurer, which keeps an address or e-mail entered by hand, while picking a suggestion
 * replaces both with those of the address book.
 */
import { useMemo } from 'react'
import { listAddressLines } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { findInsurerOfJob } from '../../records/contacts/insurerAddress'
import { useMasterLists } from '../../storage/stores/masterLists'
import { DateField } from '../../ui/DateField'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { SuggestField } from '../../ui/SuggestField'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { type AssignmentForm, nameInsurer } from './assignmentForm'

type Props = {
  value: AssignmentForm
  /**
   * Stays as it was on opening. When the name returns to the first insurer, its first address and
   * e-mail can come back from here.
   */
  start: AssignmentForm
  /** `setState` fits. */
  onChange: (change: (before: AssignmentForm) => AssignmentForm) => void
}

/** Against whom the customer has his claim, and by which numbers the insurer knows it. */
export function InsurerFields({ value, start, onChange }: Props) {
  const { t } = useI18n()
  const region = useRegion()
  const insurers = useMasterLists((lists) => lists.insuranceCompanies)
  // Merges into the newest form and not into the value of this render, so two changes in a row do
  // not undo each other.
  const change = (changes: Partial<AssignmentForm>) =>
    onChange((before) => ({ ...before, ...changes }))
  // Archived and unnamed insurers are not offered, and one without an id takes its name as key.
  // The sorting works on the new array that map returns, so the list in the store keeps its order.
  // It follows German rules in every screen language.
  const suggestions = useMemo(
    () =>
      insurers
        .filter(({ archivedAt, companyName }) => !archivedAt && companyName)
        .map(({ id, companyName: label = '', city }) => ({ key: id ?? label, label, detail: city }))
        .sort((a, b) => a.label.localeCompare(b.label, 'de')),
    [insurers],
  )
  function takeInsurer(name: string) {
    // A name that is not found gives an empty record, which clears the e-mail instead of leaving
    // that of the insurer before.
    const insurer = findInsurerOfJob(insurers, name) ?? {}
    // One change for all three, so the name is never shown with the address of another insurer in
    // between.
    change({
      insuranceCompany: name,
      insuranceAddress: listAddressLines(insurer, region).join('\n'),
      insuranceEmail: insurer.email ?? '',
    })
  }
  return (
    <div className="grid content-start gap-3">
      <SuggestField
        label={t.versicherungsgesellschaft}
        required
        value={value.insuranceCompany}
        onChange={(name) =>
          onChange((before) => nameInsurer(before, name, { start, insurers, region }))
        }
        suggestions={suggestions}
        onPick={({ label }) => takeInsurer(label)}
      />
      <TextArea
        label={t.versicherungsadresse}
        placeholder={t.addressPlaceholder}
        value={value.insuranceAddress}
        onChange={(insuranceAddress) => change({ insuranceAddress })}
      />
      <TextField
        label={t.email}
        type="email"
        hint={value.insuranceEmail ? undefined : t.abtretungEmailHint}
        value={value.insuranceEmail}
        onChange={(insuranceEmail) => change({ insuranceEmail })}
      />
      <Fields columns={2}>
        <TextField
          label={t.schadenNr}
          value={value.claimNumber}
          onChange={(claimNumber) => change({ claimNumber })}
        />
        <TextField
          label={t.policenNr}
          value={value.policyNumber}
          onChange={(policyNumber) => change({ policyNumber })}
        />
        <DateField
          label={t.schadensdatum}
          value={value.damageDate}
          onChange={(damageDate = '') => change({ damageDate })}
        />
        <DateField
          label={t.reparaturdatum}
          value={value.repairDate}
          onChange={(repairDate = '') => change({ repairDate })}
        />
      </Fields>
    </div>
  )
}
