import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  exportAllEstimates,
  exportInvoicesBackup,
  exportSelectedBackup,
  importJson,
} from './jsonFiles'

/** The records as they are stored, to keep them or to take them to another device. */
export function JsonFiles({ selected }: { selected: readonly string[] }) {
  const { t } = useI18n()
  const [isBusy, setBusy] = useState(false)
  async function run(label: string, work: () => Promise<unknown>) {
    setBusy(true)
    try {
      await work()
    } catch (error) {
      console.error(`${label}:`, error)
      const failed = t.actionFailed.replace('{action}', label)
      showToast({ text: `${failed} ${errorText(error)}`, tone: 'error' })
    } finally {
      setBusy(false)
    }
  }
  const saving = [
    [t.jsonAllJobs, exportAllEstimates],
    [t.jsonAllInvoices, exportInvoicesBackup],
    [
      fillPlaceholders(t.jsonSelected, { count: selected.length }),
      () => exportSelectedBackup(selected),
    ],
  ] as const
  return (
    <fieldset disabled={isBusy}>
      <legend className="text-ink-soft mb-1 text-xs font-medium">{t.jsonFiles}</legend>
      <div className="flex flex-wrap gap-2">
        {saving.slice(0, selected.length > 0 ? 3 : 2).map(([label, save]) => (
          <Button key={label} size="sm" onClick={() => void run(label, save)}>
            {label}
          </Button>
        ))}
        <FileButton
          size="sm"
          accept=".json"
          onFiles={([file]) => void (file && run(t.importieren, () => importJson(file)))}
        >
          {t.importieren}
        </FileButton>
      </div>
    </fieldset>
  )
}
