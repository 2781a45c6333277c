/*
 * Edits the few fields of a principal that don't come from its job files, beside a read-only view
 * of those that do. Changes gather in form state and reach storage only through save, which also
 * passes the untouched row along. Switching a principal off or on is one more form change, so
 * closing without saving drops it as well.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { isKnownLanguage, LANGUAGE_NAMES } from '../../locales/languages'
import { keyStatusOf } from '../../records/contacts/partnerKey'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import { onSaveAuftraggeber } from '../../storage/contacts/saveRecords'
import { useSettings } from '../../storage/stores/settings'
import { PartnerKeyFields } from '../../subcontracting/keys/PartnerKeyFields'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { patchFields } from '../../utils/patchFields'
import { ContactFormDialog } from '../ContactFormDialog'
import type { FormProps } from '../contactTab'
import { SalutationField } from '../SalutationField'
import { trimTexts } from '../trimTexts'
import { PrincipalFacts } from './PrincipalFacts'

/** A principal tells what it is with its job files; here stands what this business adds. */
export function AuftraggeberEditor({ row, onClose }: FormProps<AuftraggeberRecord>) {
  const { t } = useI18n()
  const { subcontractorEnabled } = useSettings()
  // The state starts as the row object itself, not a copy. The dialog's isChanged compares the two
  // by reference, so a copy here would make an untouched form count as changed.
  const [form, setForm] = useState(row)
  // The updater form builds on the latest state, so two changes within one event don't overwrite
  // each other.
  const change = (changes: AuftraggeberRecord) => setForm((now) => patchFields(now, changes))
  // Taken from row and not from form, since the name can't be edited here. The empty default lets
  // the title fall back to the general text.
  const { companyName = '' } = row

  // Mobile and note are trimmed only now; trimming while typing would swallow the space between
  // two words.
  function save() {
    onSaveAuftraggeber(patchFields(form, trimTexts(form, ['mobile', 'notiz'])), row)
    // The row keeps its id through an edit, so the caller gets the same id back that it opened.
    onClose(row.id)
  }

  // Picking the automatic entry sends '' as the language. Whatever isKnownLanguage refuses clears
  // language and languageSetManually together, so no manual mark stays behind without a language.
  // A missing isActive counts as active, because only an explicit false switches a principal off.
  return (
    <ContactFormDialog
      title={companyName || t.editAuftraggeber}
      isChanged={form !== row}
      onSave={save}
      onClose={onClose}
    >
      <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
        <div className="grid gap-4">
          <PrincipalFacts principal={row} />
          <p className="text-ink-soft text-xs">{t.aufIdentityLockedHint}</p>
        </div>
        <div className="grid gap-5">
          <Fields>
            <SalutationField
              value={form.salutation}
              onChange={(salutation) => change({ salutation })}
            />
            <TextField
              label={t.phoneMobile}
              type="tel"
              value={form.mobile}
              onChange={(mobile) => change({ mobile })}
            />
            <Select
              label={t.docLangTitle}
              className="col-span-full"
              value={form.language ?? ''}
              options={[
                { value: '', label: t.docLangAuto },
                ...Object.entries(LANGUAGE_NAMES).map(([value, label]) => ({ value, label })),
              ]}
              onChange={(language) =>
                // Chosen here, it no longer follows the job files.
                change(
                  isKnownLanguage(language)
                    ? { language, languageSetManually: true }
                    : { language: undefined, languageSetManually: undefined },
                )
              }
            />
            <TextArea
              label={t.notiz}
              rows={2}
              className="col-span-full"
              value={form.notiz}
              onChange={(notiz) => change({ notiz })}
            />
          </Fields>
          <PartnerKeyFields
            hasFiles={subcontractorEnabled}
            company={companyName}
            status={keyStatusOf(form, false)}
            encryptionKey={form.encryptionKey}
            onChange={(encryptionKey) => change({ encryptionKey })}
          />
          <Activity
            isActive={form.isActive !== false}
            onChange={(isActive) => change({ isActive })}
          />
        </div>
      </div>
    </ContactFormDialog>
  )
}

/**
 * The callback gets the state wanted next, not a toggle signal.
 */
type ActivityProps = { isActive: boolean; onChange: (isActive: boolean) => void }

/** It counts once the form is saved, so it needs no question. */
function Activity({ isActive, onChange }: ActivityProps) {
  const { t } = useI18n()
  // Built once and placed in either layout below. It reports the opposite of the current state:
  // with isActive true the click sends false and the text offers to deactivate.
  const button = (
    <Button size="sm" onClick={() => onChange(!isActive)}>
      {isActive ? t.aufDeactivate : t.aufReactivate}
    </Button>
  )
  // A deactivated principal gets a warning with the button as its action, so the state stands out
  // when the form is opened again.
  if (!isActive) {
    return (
      <Notice tone="warning" title={t.aufIsDeactivated} action={button}>
        {t.aufDeactivateHint}
      </Notice>
    )
  }
  return (
    <div className="grid justify-items-start gap-1">
      {button}
      <p className="text-ink-soft text-xs">{t.aufDeactivateHint}</p>
    </div>
  )
}
