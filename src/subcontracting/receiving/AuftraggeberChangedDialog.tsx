/*
 * Asks whether the contact details in a principal's file may replace the stored ones. The open
 * request comes from changedPrincipalQuestion and carries the company, the changed fields and the
 * function that answers it. Each change becomes a table row with the stored value beside the
 * incoming one. Submitting answers true, ignoring or closing answers false; the dialog itself
 * stores nothing.
 */
import { useI18n } from '../../locales/LocaleProvider'
import {
  AUFTRAGGEBER_PROFILE_FIELDS,
  type ProfileChange,
} from '../../records/contacts/auftraggeberProfile'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { type Column, Table } from '../../ui/Table'
import { changedPrincipalQuestion } from './principalQuestion'

const isLogo = ({ field }: ProfileChange) => field === 'logoDataUrl'

const Logo = ({ source }: { source: string }) => (
  <img src={source} alt="Logo" className="inline-block max-h-10 max-w-32 object-contain" />
)

/** What a principal's file would change about him in the address book, and nothing else changes. */
export function AuftraggeberChangedDialog() {
  const { t } = useI18n()
  const request = changedPrincipalQuestion.use()
  if (!request) return null
  const { question, answer } = request
  // A field without an entry in AUFTRAGGEBER_PROFILE_FIELDS is labelled Logo.
  const nameField = ({ field }: ProfileChange) => {
    const known = AUFTRAGGEBER_PROFILE_FIELDS.find((one) => one.field === field)
    return known ? t[known.labelKey] : 'Logo'
  }
  // A logo is shown as an image only if it has a value; an empty one gets the dash like an empty
  // text, which avoids an image without a source.
  const show = (change: ProfileChange, value: string) =>
    isLogo(change) && value ? <Logo source={value} /> : value || '—'
  const columns: readonly Column<ProfileChange>[] = [
    { id: 'field', header: t.field, cell: nameField, width: '28%' },
    {
      id: 'stored',
      header: t.aufFieldCurrent,
      cell: (change) => (
        <span className="text-ink-soft wrap-anywhere">{show(change, change.stored)}</span>
      ),
    },
    {
      id: 'incoming',
      header: t.aufFieldNew,
      cell: (change) => (
        <span className="font-medium wrap-anywhere">{show(change, change.incoming)}</span>
      ),
    },
  ]
  // Closing the dialog counts as a refusal, so whoever asked gets an answer that way too.
  const ignore = () => answer(false)
  return (
    <Dialog
      title={t.aufDetailsChanged}
      onClose={ignore}
      onSubmit={() => answer(true)}
      footer={
        <>
          <Button onClick={ignore}>{t.aufIgnoreChanges}</Button>
          <Button variant="primary" type="submit" autoFocus>
            {t.aufAcceptChanges}
          </Button>
        </>
      }
    >
      <p className="text-ink-soft -mt-2 mb-4">{question.company}</p>
      <Table
        label={t.aufDetailsChanged}
        columns={columns}
        rows={question.changes}
        rowKey={({ field }) => field}
      />
    </Dialog>
  )
}
