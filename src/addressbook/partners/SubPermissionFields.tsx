/*
 * Edits what a subcontractor may do with the reports in its job files. The boxes read from the
 * parent's form, and a click runs through changePermissions before it reaches the parent. Partners
 * without the application see the boxes disabled, with a line saying why.
 */
import { partnerHasApp } from '../../data/contacts/partnerIdentity'
import type { SubPermissions } from '../../data/records/paymentModel'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { changePermissions, type SubFormProps } from './subcontractorForm'

/** They travel with each job file, so only who works with the application too can have them. */
export function SubPermissionFields({ form, onChange }: SubFormProps) {
  const { t } = useI18n()
  // A form without permissions gives three undefined values, which read as not given.
  const { canEditRapport, canCreateRapports, noCustomerContact } = form.permissions ?? {}
  // Disabling only blocks clicks; permissions already in the form stay there and still show as
  // ticked.
  const disabled = !partnerHasApp(form)
  const change = (changes: SubPermissions) => onChange(changePermissions(form, changes))
  // The edit box is also locked while canCreateRapports is set, so the two can't be changed
  // separately in that state.
  return (
    <fieldset className="grid">
      <legend className="pb-1 font-semibold">{t.subPermissions}</legend>
      {disabled && <p className="text-ink-soft text-xs">{t.subPermissionsRequireZelvano}</p>}
      <Checkbox
        disabled={disabled || canCreateRapports}
        label={t.subCanEditRapport}
        hint={t.subCanEditRapportHint}
        checked={canEditRapport}
        onChange={(isAllowed) => change({ canEditRapport: isAllowed })}
      />
      <Checkbox
        disabled={disabled}
        label={t.subCanCreateRapports}
        hint={t.subCanCreateRapportsHint}
        checked={canCreateRapports}
        onChange={(isAllowed) => change({ canCreateRapports: isAllowed })}
      />
      <Checkbox
        disabled={disabled}
        label={t.subPermNoCustomerContact}
        hint={t.subPermNoCustomerContactHint}
        checked={noCustomerContact}
        onChange={(isAllowed) => change({ noCustomerContact: isAllowed })}
      />
    </fieldset>
  )
}
