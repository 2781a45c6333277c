/*
 * Saves jobs and invoices as JSON downloads and reads such files back in. Exports take their text
 * from the repository and differ in the records chosen and the file name. An import checks the
 * text, asks before going on if invoices are touched, and only then writes and reports the result.
 * Errors are thrown to the caller, and tellFailure turns them into a toast.
 */
import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { downloadText } from '../../host/downloads'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { TouchedInvoice } from '../../storage/repository/recordExchange'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { parseJsonOrNull } from '../../utils/json'

const saveJson = (text: string, name: string) =>
  downloadText(text, `${name}.json`, 'application/json')

export const exportAllEstimates = async () =>
  saveJson(await estimateRepo.exportAll(), `alle_offerten_${todayIso()}`)

export const exportInvoicesBackup = async () =>
  saveJson(await estimateRepo.exportInvoices(), `rechnungen_backup_${todayIso()}`)

/**
 * The repository functions are stored here and later called on their own, so they have to work
 * without this.
 */
const BACKUPS = {
  jobs: { name: 'rapporte', write: estimateRepo.exportAll },
  invoices: { name: 'rechnungen', write: estimateRepo.exportInvoices },
}

export type ListedKind = keyof typeof BACKUPS

export async function exportSelectedBackup(kind: ListedKind, ids: readonly string[]) {
  const [id = ''] = ids
  // Only a single job has an export and name of its own, with the first eight characters of its
  // id. A single invoice is saved as a backup like several.
  if (kind === 'jobs' && ids.length === 1) {
    return saveJson(await estimateRepo.exportOne(id), `offerte_${id.slice(0, 8)}`)
  }
  const { name, write } = BACKUPS[kind]
  return saveJson(await write(ids), `${name}_backup_${todayIso()}`)
}

const LONGEST_LIST = 10

/**
 * Lists at most ten invoices so that the dialog stays readable: with 13 touched, ten lines are
 * followed by one that says 3 remain. Credit notes get a wording of their own.
 */
function askToTouch(touched: readonly TouchedInvoice[]) {
  const t = currentTexts()
  const lines = touched.slice(0, LONGEST_LIST).map(({ imported, here }) =>
    fillPlaceholders(isCreditNote(imported) ? t.jsonImportCredits : t.jsonImportBillsAgain, {
      imported: imported.invoiceNumber,
      number: here.invoiceNumber,
    }),
  )
  const remaining = touched.length - lines.length
  if (remaining > 0) lines.push(fillPlaceholders(t.backupAndMore, { remaining }))
  return showConfirm({
    title: t.jsonImportAnyway,
    message: lines.join('\n'),
    confirmLabel: t.importieren,
    variant: 'warning',
  })
}

/** Nothing that is here already is touched, also when the file has it newer. */
export async function importJson(file: File) {
  const t = currentTexts()
  const json = await file.text()
  // Checked before the repository sees the text, so a broken file ends with a clear message and
  // nothing is imported.
  if (parseJsonOrNull(json) === null) throw new Error(t.supportScriptInvalidJson)
  const touched = await estimateRepo.findTouchedInvoices(json)
  // The question must come before the import, which is what writes. Declining is no error: the
  // function simply returns, and no toast appears.
  if (touched.length > 0 && !(await askToTouch(touched))) return
  const { region } = useSettings.getState()
  const { imported, skipped, errors } = await estimateRepo.import(json, region)
  const text = fillPlaceholders(t.jsonImported, { imported, skipped })
  // Single records can fail while others are imported, so the counts come first and the errors
  // below them, in an alert that has room for them.
  if (errors.length > 0) showAlert([text, ...errors].join('\n'))
  else showToast({ text, tone: 'success' })
}

/** The buttons stand where there is no room for an error. */
export async function tellFailure(label: string, work: () => Promise<unknown>) {
  // Work that throws at once and work that rejects later both end here, so callers can drop the
  // promise or reset their busy state after it.
  try {
    await work()
  } catch (failure) {
    console.error(`${label}:`, failure)
    const failed = currentTexts().actionFailed.replace('{action}', label)
    showToast({ text: `${failed} ${errorText(failure)}`, tone: 'error' })
  }
}
