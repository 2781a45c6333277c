/*
 * Creates or edits a subcontractor. A prepared start object seeds the form, the field groups send
 * patches into it, and save turns the result into a record and hands it to storage. A missing
 * company name holds the save back. Whether the application-dependent parts show or are enabled is
 * judged from the form, so they follow unsaved changes.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { keyStatusOf } from '../../records/contacts/partnerKey'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { onSaveSubcontractor } from '../../storage/contacts/saveRecords'
import { useSettings } from '../../storage/stores/settings'
import { PartnerKeyFields } from '../../subcontracting/keys/PartnerKeyFields'
import { HailPayment } from '../../subcontracting/terms/HailPayment'
import { ParkPayment } from '../../subcontracting/terms/ParkPayment'
import { PaymentDaysField } from '../../subcontracting/terms/PaymentDaysField'
import { SubPermissionFields } from '../../subcontracting/terms/SubPermissionFields'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { ContactFormDialog } from '../ContactFormDialog'
import { CountryField } from '../CountryField'
import type { FormProps } from '../contactTab'
import { NameField } from '../NameField'
import { ReachFields } from '../ReachFields'
import { SalutationField } from '../SalutationField'
import { BankFields } from './BankFields'
import { ReportPrefix } from './ReportPrefix'
import { finishSubcontractor, startSubcontractor } from './subcontractorForm'

export function SubcontractorEditor({ row, onClose }: FormProps<SubcontractorRecord>) {
  const { t } = useI18n()
  // This is the user's own company name, handed to the key fields; the subcontractor's name lives
  // in the form.
  const { company = '' } = useSettings()
  // The initializer keeps one start object for the life of the dialog. Calling startSubcontractor
  // on each render could give a new object each time, and the reference check for changes would
  // then report an untouched form as changed.
  const [start] = useState(() => startSubcontractor(row))
  const [form, setForm] = useState(start)
  // A counter and not a flag, so a second refused save still hands NameField a new value: 1, then
  // 2.
  const [refusals, setRefusals] = useState(0)
  // The merge is shallow, so nested objects such as senderTax or a payment model must arrive
  // complete. It also makes a new object each time, so typing a value back still counts as a
  // change.
  const change = (changes: SubcontractorRecord) => setForm((now) => ({ ...now, ...changes }))
  // The pair that parts editing several form fields take as their props.
  const part = { form, onChange: change }
  // A name of blanks counts as missing: "  " trims to an empty string.
  const isNamed = Boolean(form.companyName?.trim())
  // The missing id marks a new record and decides the title as well as what save passes as the
  // earlier version.
  const isNew = row.id === undefined
  // Compared with the stored row, because keyConfirmedAt belongs to that key. A different key is
  // shown without the confirmation, and putting the old one back brings it into view again.
  const isStoredKey = form.encryptionKey === row.encryptionKey

  function save() {
    // Returns before anything is stored or closed. The error needs a refusal and an empty name, so
    // it goes away as soon as a name is typed and returns if it is cleared.
    if (!isNamed) return setRefusals(refusals + 1)
    const saved = finishSubcontractor(form, row)
    // A new record has no earlier version, so undefined is passed rather than the row that only
    // served as a template.
    onSaveSubcontractor(saved, isNew ? undefined : row)
    // The id comes from the finished record, since row.id is undefined for a new one.
    onClose(saved.id)
  }

  // Hail and park payment get an empty model when the form has none, and each hands back a model
  // that replaces the old one. The key fields appear only for a partner with the application.
  return (
    <ContactFormDialog
      title={isNew ? t.newSubcontractor : t.editSubcontractor}
      isChanged={form !== start}
      onSave={save}
      onClose={onClose}
    >
      <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
        <div className="grid gap-5">
          <Fields columns={3}>
            <NameField
              refusals={refusals}
              required
              label={t.subcontractorCompany}
              error={refusals > 0 && !isNamed && t.required}
              className="col-span-full"
              value={form.companyName}
              onChange={(companyName) => change({ companyName })}
            />
            <SalutationField
              value={form.salutation}
              onChange={(salutation) => change({ salutation })}
            />
            <TextField
              label={t.ansprechperson}
              className="sm:col-span-2"
              value={form.contactPerson}
              onChange={(contactPerson) => change({ contactPerson })}
            />
            <ReachFields reach={form} onChange={change} />
            <TextField
              label={t.phoneMobile}
              type="tel"
              className="col-span-full"
              value={form.mobile}
              onChange={(mobile) => change({ mobile })}
            />
            <CountryField
              className="col-span-full"
              value={form.country}
              onChange={(country) => change({ country })}
            />
          </Fields>
          <BankFields {...part} />
          <TextArea
            label={t.notiz}
            rows={2}
            value={form.notiz}
            onChange={(notiz) => change({ notiz })}
          />
        </div>
        <div className="grid gap-5">
          <HailPayment
            label={t.subHagelPaymentModel}
            hint={t.subPaymentModelHint}
            model={form.defaultPaymentModel ?? {}}
            onChange={(defaultPaymentModel) => change({ defaultPaymentModel })}
          />
          <ParkPayment
            hint={t.subParkPaymentModelHint}
            model={form.parkPaymentModel ?? {}}
            onChange={(parkPaymentModel) => change({ parkPaymentModel })}
          />
          <PaymentDaysField
            value={form.defaultPaymentTermsDays}
            onChange={(defaultPaymentTermsDays) => change({ defaultPaymentTermsDays })}
          />
        </div>
        <div className="grid gap-3">
          <Checkbox
            label={t.hasZelvano}
            hint={t.hasZelvanoHint}
            checked={form.hasZelvano}
            onChange={(hasZelvano) => change({ hasZelvano })}
          />
          <SubPermissionFields
            permissions={form.permissions}
            hasApp={partnerHasApp(form)}
            onChange={(permissions) => change({ permissions })}
          />
        </div>
        <div className="grid gap-5">
          <ReportPrefix {...part} />
          {partnerHasApp(form) && (
            <PartnerKeyFields
              isGiver
              hasFiles
              company={company}
              status={keyStatusOf({
                encryptionKey: form.encryptionKey,
                keyConfirmedAt: isStoredKey ? row.keyConfirmedAt : undefined,
              })}
              encryptionKey={form.encryptionKey}
              onChange={(encryptionKey) => change({ encryptionKey })}
            />
          )}
        </div>
      </div>
    </ContactFormDialog>
  )
}
