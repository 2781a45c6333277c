import { useI18n } from '../../locales/LocaleProvider'
import type { SubPermissions } from '../../records/types/paymentModel'
import { Checkbox } from '../../ui/Checkbox'

type Props = {
  permissions: SubPermissions | undefined
  /** They travel with each job file, so only who works with the application too can have them. */
  hasApp: boolean
  onChange: (permissions: SubPermissions) => void
}

/** What a subcontractor may do with the jobs that he gets. */
export function SubPermissionFields({ permissions, hasApp, onChange }: Props) {
  const { t } = useI18n()
  const { canEditRapport, canCreateRapports, noCustomerContact } = permissions ?? {}
  const disabled = !hasApp
  /** Who creates reports changes them too. */
  const change = (changes: SubPermissions) =>
    onChange({
      ...permissions,
      ...changes,
      ...(changes.canCreateRapports && { canEditRapport: true }),
    })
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
