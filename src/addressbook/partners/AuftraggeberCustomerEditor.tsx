/*
 * Form for a customer whom a principal has sent. Name, address and the choice of reports all go
 * into one local copy of the row, which is stored on saving together with the untouched row and
 * dropped on closing. Prices aren't edited here; a hint says so.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import { onSaveAuftraggeberCustomer } from '../../storage/contacts/saveRecords'
import { SentReports } from '../../subcontracting/terms/SentReports'
import { Fields } from '../../ui/Fields'
import { TextField } from '../../ui/TextField'
import { ContactFormDialog } from '../ContactFormDialog'
import { CountryField } from '../CountryField'
import { ReachFields } from '../ReachFields'

type Row = AuftraggeberCustomerRecord
type Props = { row: Row; onClose: () => void }

/**
 * Whether the company field appears is decided by the row as it was opened, not by the form.
 * Otherwise emptying the field could make it vanish while somebody is typing in it.
 */
export function AuftraggeberCustomerEditor({ row, onClose }: Props) {
  const { t } = useI18n()
  // The same object as the row until the first change, so comparing the two tells whether there is
  // something to save.
  const [form, setForm] = useState(row)
  // Takes partial changes, from a single field as well as from the address fields and the report
  // settings, and lays them over the latest state.
  const change = (changes: Row) => setForm((now) => ({ ...now, ...changes }))
  function save() {
    // No field is required here, so saving isn't refused and the dialog closes right after.
    onSaveAuftraggeberCustomer(form, row)
    onClose()
  }
  return (
    <ContactFormDialog
      title={t.aufCustEditTitle}
      isChanged={form !== row}
      onSave={save}
      onClose={onClose}
    >
      <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
        <Fields columns={3}>
          {isCompanyCustomer(row) && (
            <TextField
              label={t.company}
              className="col-span-full"
              value={form.company}
              onChange={(company) => change({ company })}
            />
          )}
          <TextField
            label={t.firstName}
            value={form.firstName}
            onChange={(firstName) => change({ firstName })}
          />
          <TextField
            label={t.surname}
            className="sm:col-span-2"
            value={form.surname}
            onChange={(surname) => change({ surname })}
          />
          <ReachFields reach={form} onChange={change} />
          <CountryField
            className="col-span-full"
            value={form.country}
            onChange={(country) => change({ country })}
          />
        </Fields>
        <div className="grid gap-4">
          <p className="text-ink-soft">{t.aufCustPricingReadonlyHint}</p>
          <SentReports row={form} onChange={change} />
        </div>
      </div>
    </ContactFormDialog>
  )
}
