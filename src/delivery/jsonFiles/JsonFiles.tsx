/*
 * Shows the buttons that save records as JSON files, next to the one that imports them. Each
 * button pairs a label with an export, run through tellFailure so that an error ends in a toast.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { JsonImport } from './JsonImport'
import {
  exportAllEstimates,
  exportInvoicesBackup,
  exportSelectedBackup,
  type ListedKind,
  tellFailure,
} from './jsonFiles'

type Props = {
  /** What the list shows. */
  kind?: ListedKind
  /**
   * Ids of the ticked rows, read as jobs or invoices according to kind.
   */
  selected: readonly string[]
}

/** The records as they are stored, to keep them or to take them to another device. */
export function JsonFiles({ kind = 'jobs', selected }: Props) {
  const { t } = useI18n()
  // The export of the selection has to stay last: with nothing selected, only the first two
  // entries are shown, which cuts it off.
  const saving = [
    [t.jsonAllJobs, exportAllEstimates],
    [t.jsonAllInvoices, exportInvoicesBackup],
    [
      fillPlaceholders(t.jsonSelected, { count: selected.length }),
      () => exportSelectedBackup(kind, selected),
    ],
  ] as const
  return (
    <fieldset>
      <legend className="text-ink-soft mb-1 text-xs font-medium">{t.jsonFiles}</legend>
      <div className="flex flex-wrap gap-2">
        {saving.slice(0, selected.length > 0 ? 3 : 2).map(([label, save]) => (
          <Button key={label} size="sm" onClick={() => void tellFailure(label, save)}>
            {label}
          </Button>
        ))}
        <JsonImport size="sm" />
      </div>
    </fieldset>
  )
}
