import { useState } from 'react'
import { isCompanyCustomer } from '../../data/contacts/customerKind'
import { resolveSubAttachPrefs } from '../../data/contacts/customerReports'
import { onSaveAuftraggeberCustomer } from '../../data/contacts/saveRecords'
import type { AuftraggeberCustomerRecord } from '../../data/records/auftraggeber'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { TextField } from '../../ui/TextField'
import { ContactFormDialog } from '../ContactFormDialog'
import { CountryField } from '../CountryField'
import { ReachFields } from '../ReachFields'

type Row = AuftraggeberCustomerRecord
type Props = { row: Row; onClose: () => void }

export function AuftraggeberCustomerEditor({ row, onClose }: Props) {
  const { t } = useI18n()
  const [form, setForm] = useState(row)
  const change = (changes: Row) => setForm((now) => ({ ...now, ...changes }))
  function save() {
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
          <SentReports form={form} onChange={change} />
        </div>
      </div>
    </ContactFormDialog>
  )
}

/** What the customer gets: as the principal says, until somebody here decides otherwise. */
function SentReports({ form, onChange }: { form: Row; onChange: (changes: Row) => void }) {
  const { t } = useI18n()
  const { prefs, source } = resolveSubAttachPrefs(form)
  const isOwn = source === 'override'
  const kunde = prefs?.kunde !== false
  const versicherung = prefs?.versicherung === true
  const shown = { kunde, versicherung }
  const decide = (changes: Partial<typeof shown>) =>
    onChange({ subAttachOverride: { ...shown, ...changes } })
  return (
    <div className="grid">
      <div className="flex items-center justify-between pb-1">
        <h3 className="font-semibold">{t.subAttachSectionTitle}</h3>
        <Badge>{isOwn ? t.subAttachOwnSetting : t.subAttachFromAuftraggeber}</Badge>
      </div>
      <Checkbox
        label={t.subAttachKundeLabel}
        checked={kunde}
        onChange={(isSent) => decide({ kunde: isSent })}
      />
      <Checkbox
        label={t.subAttachVersicherungLabel}
        hint={t.subAttachHint}
        checked={versicherung}
        onChange={(isSent) => decide({ versicherung: isSent })}
      />
      {isOwn && (
        <Button
          variant="ghost"
          size="sm"
          className="justify-self-start"
          onClick={() => onChange({ subAttachOverride: {} })}
        >
          {t.subAttachOverrideReset}
        </Button>
      )}
    </div>
  )
}
