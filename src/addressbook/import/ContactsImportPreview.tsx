/*
 * Shows what an import would do before anything is stored, and carries it out on submit. The
 * candidates pass through two filters, first the categories still switched on, then the contacts
 * not yet in the address book; what remains is counted, partly named and handed to
 * importContactsCsv. All numbers are worked out again on each render, so they follow the chips and
 * the stored customers.
 */
import { useMemo, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import { createKnownContacts } from '../../records/contactImport/knownContacts'
import type {
  ContactsExport,
  ContactsExportFormat,
} from '../../records/contactImport/parseContactsExport'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { ToggleChip } from '../../ui/ToggleChip'
import { showToast } from '../../ui/toasts'
import { importContactsCsv } from './bulkActions'
import { categoriesOf, countCategories, NO_CATEGORY } from './importChoice'

/**
 * The mapped type demands an entry for each format, so a new one does not compile until it has a
 * name here. Both Outlook formats share one.
 */
const FORMAT_NAMES: { readonly [format in ContactsExportFormat]: TextKey } = {
  bexio: 'contactsImportFormatBexio',
  google: 'contactsImportFormatGoogle',
  outlook: 'contactsImportFormatOutlook',
  'outlook-crm': 'contactsImportFormatOutlook',
}

/** So many are named. */
const NAMED = 6

type Props = {
  read: ContactsExport & { fileName: string }
  onClose: () => void
  onDone: (() => void) | undefined
}

export function ContactsImportPreview({ read, onClose, onDone }: Props) {
  const { t } = useI18n()
  const { candidates, format, fileName, skippedInvalid } = read
  const customers = useMasterLists((lists) => lists.customers)
  const categories = useMemo(() => countCategories(candidates), [candidates])
  // Holds the categories switched off, not those switched on, so the empty set at the start means
  // that all are chosen.
  const [left, setLeft] = useState<ReadonlySet<string>>(new Set())
  // Built anew when the stored customers change, so the preview does not compare with an outdated
  // list.
  const isKnown = useMemo(() => createKnownContacts(customers), [customers])
  // A contact in several categories stays as long as one of them is on: with A and B, switching
  // off A keeps him, switching off both drops him.
  const chosen = candidates.filter((one) => categoriesOf(one).some((name) => !left.has(name)))
  const fresh = chosen.map(({ customer }) => customer).filter((customer) => !isKnown(customer))
  // Of 120 chosen contacts with 117 fresh ones, 3 are present. Contacts dropped by their category
  // count in neither number.
  const present = chosen.length - fresh.length
  // With 117 fresh contacts six are named, and the dialog gives the other 111 as a number.
  const names = fresh.slice(0, NAMED).map((customer) => customerDisplayName(customer))

  // Changes a copy, because React compares state by reference and would not render again for the
  // same set.
  function toggle(category: string, isChosen: boolean) {
    const next = new Set(left)
    if (isChosen) next.delete(category)
    else next.add(category)
    setLeft(next)
  }
  function importChosen() {
    // Only the fresh contacts go in; the rest is for the record. totalRows counts the candidates
    // before any category is switched off, and NO_CATEGORY is left out of the names because it
    // marks contacts that have none.
    const restore = importContactsCsv(fresh, {
      format,
      fileName,
      totalRows: candidates.length,
      skippedDuplicates: present,
      skippedInvalid,
      selectedCategories: categories
        .map(([name]) => name)
        .filter((name) => name !== NO_CATEGORY && !left.has(name)),
    })
    // The undo action holds the restore function of this very import, so it still works after the
    // dialog is gone.
    showToast({
      text: writeCount(t, 'contactsImportSuccess', fresh.length, {
        dup: present,
        invalid: skippedInvalid,
      }),
      tone: 'success',
      action: { label: t.vaultScanUndo, onClick: restore },
    })
    // Closing comes first and clears the file that was read; onDone is optional and lets a
    // surrounding dialog close too.
    onClose()
    onDone?.()
  }

  return (
    <Dialog
      title={t.contactsImportPreviewTitle}
      onClose={onClose}
      onSubmit={importChosen}
      footer={
        <>
          <Button onClick={onClose}>{t.abbrechen}</Button>
          <Button autoFocus type="submit" variant="primary" disabled={fresh.length === 0}>
            {t.contactsImportConfirmButton}
          </Button>
        </>
      }
    >
      <div className="grid gap-4">
        <p>
          {writeCount(t, 'contactsImportPreviewBody', candidates.length, {
            filename: fileName,
            total: candidates.length,
            format: t[FORMAT_NAMES[format]],
          })}
        </p>
        {/* Where each contact has categories of its own, they are no choice. */}
        {categories.some(([name, count]) => name !== NO_CATEGORY && count > 1) && (
          <fieldset>
            <legend className="text-ink-soft pb-1 text-xs font-medium">
              {t.contactsImportPreviewCategories}
            </legend>
            <div className="flex flex-wrap gap-2">
              {categories.map(([name, count]) => (
                <ToggleChip
                  key={name}
                  tone="accent"
                  pressed={!left.has(name)}
                  onChange={(isChosen) => toggle(name, isChosen)}
                >
                  {`${name === NO_CATEGORY ? t.contactsImportPreviewNoCategory : name} (${count})`}
                </ToggleChip>
              ))}
            </div>
          </fieldset>
        )}
        <div role="status" className="grid gap-1">
          <p className="text-lg font-semibold">
            {writeCount(t, 'contactsImportPreviewWillImport', fresh.length)}
          </p>
          {names.length > 0 && (
            <p className="text-ink-soft">
              {names.join(', ')}
              {fresh.length > NAMED &&
                ` … ${writeCount(t, 'contactsImportPreviewMore', fresh.length - NAMED)}`}
            </p>
          )}
          {present > 0 && <p>{writeCount(t, 'contactsImportPreviewDuplicates', present)}</p>}
          {skippedInvalid > 0 && (
            <p>{writeCount(t, 'contactsImportPreviewInvalid', skippedInvalid)}</p>
          )}
        </div>
      </div>
    </Dialog>
  )
}
