/*
 * Form for a new or an existing insurer, branches included. The fields write into a local copy of
 * the row, and nothing reaches the storage before saving. Saving needs a name; it then has the
 * copy tidied by finishInsurer, stores it and closes with the id of the stored record.
 */
import { useState } from 'react'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { useI18n } from '../../locales/LocaleProvider'
import type { InsurerRecord } from '../../records/types/insurer'
import { onSaveInsuranceCompany } from '../../storage/contacts/saveRecords'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { ContactFormDialog } from '../ContactFormDialog'
import type { FormProps } from '../contactTab'
import { NameField } from '../NameField'
import { ReachFields } from '../ReachFields'
import { finishInsurer } from './insurerForm'
import { OfficeFields } from './OfficeFields'

export function InsuranceCompanyEditor({ row, onClose }: FormProps<InsurerRecord>) {
  const { t } = useI18n()
  const { website } = getContactPlaceholders(useRegion())
  // Takes the row of the first render; a row that changes later doesn't overwrite what is being
  // typed.
  const [form, setForm] = useState(row)
  // Counts the attempts to save without a name. The error waits for the first one and disappears
  // as soon as a name is typed, since it also depends on isNamed.
  const [refusals, setRefusals] = useState(0)
  // Merges into the latest state, so that two changes before the next render don't lose one
  // another. Each one makes a new object, which is how the dialog notices a change: typing a text
  // back to what it was still counts as one.
  const change = (changes: InsurerRecord) => setForm((now) => ({ ...now, ...changes }))
  // A name of blanks alone counts as missing.
  const isNamed = Boolean(form.companyName?.trim())
  const isNew = row.id === undefined

  function save() {
    if (!isNamed) return setRefusals(refusals + 1)
    // The untouched row goes to finishInsurer as well, which takes the former name from it. A row
    // without an id is passed on as undefined, which marks the insurer as new.
    onClose(onSaveInsuranceCompany(finishInsurer(form, row), isNew ? undefined : row).id)
  }

  return (
    <ContactFormDialog
      title={isNew ? t.neueVersicherung : row.companyName}
      isChanged={form !== row}
      onSave={save}
      onClose={onClose}
    >
      <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
        <Fields columns={3}>
          <NameField
            refusals={refusals}
            required
            label={t.firmenname}
            error={refusals > 0 && !isNamed && t.required}
            className="col-span-full"
            value={form.companyName}
            onChange={(companyName) => change({ companyName })}
          />
          <ReachFields reach={form} onChange={change} />
          <TextField
            label={t.kontaktperson}
            className="col-span-full"
            value={form.contactPerson}
            onChange={(contactPerson) => change({ contactPerson })}
          />
          <TextField
            label={t.website}
            inputMode="url"
            placeholder={website}
            className="col-span-full"
            value={form.website}
            onChange={(site) => change({ website: site })}
          />
          <TextArea
            label={t.notiz}
            rows={2}
            className="col-span-full"
            value={form.notiz}
            onChange={(notiz) => change({ notiz })}
          />
        </Fields>
        <OfficeFields offices={form.offices ?? []} onChange={(offices) => change({ offices })} />
      </div>
    </ContactFormDialog>
  )
}
