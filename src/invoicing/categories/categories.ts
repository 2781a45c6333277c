/*
 * Writes the category and damage type of invoices by hand and keeps the known categories in the
 * settings in step. Marking one invoice and renaming a category share `writeMarks`, which stores
 * the change together with a history line. Names are compared and stored without the spaces around
 * them. A rename goes through the invoices first, then the settings, then the filter of the list.
 */
import { showConfirm } from '../../dialogs/confirm'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import type { HistoryLine } from '../../jobs/writeChange'
import { toCategoryChoice } from '../../lists/invoiceTypes'
import { chooseFilter, useListChoices } from '../../lists/listChoices'
import { addInvoiceCategory, renameInvoiceCategory } from '../../records/invoices/invoiceCategories'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'

/** How the list marks an invoice by hand. */
export type Marks = {
  invoiceCategory: string
  manualDamageType: InvoiceRecord['manualDamageType']
}

/**
 * A missing category and a blank one both read as an empty string, so they count as the same.
 */
const readCategory = ({ invoiceCategory = '' }: Partial<Marks>) => invoiceCategory.trim()

/** It is offered for the next invoice. */
export function keepCategory(category: string) {
  const { invoiceCategories } = useSettings.getState()
  // A blank or known name leaves the settings unwritten. Upper and lower case count as different
  // names.
  if (!category.trim() || invoiceCategories?.list.includes(category.trim())) return
  storeSettings((settings) => ({
    ...settings,
    invoiceCategories: addInvoiceCategory(settings.invoiceCategories, category),
  }))
}

/** Also on an invoice that was sent: no document shows the category. */
export async function markInvoice(id: string, marks: Marks) {
  // The invoice comes first: if it cannot be written, the name is not offered either.
  await writeMarks(id, marks, 'row_action')
  keepCategory(readCategory(marks))
}

const writeMarks = (id: string, marks: Marks, via: string) =>
  changeStoredInvoice(id, {
    right: 'always',
    // A blank category is handed on as `undefined` rather than as an empty string.
    change: (invoice) =>
      patchFields(invoice, { ...marks, invoiceCategory: readCategory(marks) || undefined }),
    event: (before, after) => describeMarks(before, after, via),
  })

/**
 * Gives no line when neither mark has changed, as when the dialog is saved untouched. Otherwise
 * only the marks that differ are told, joined by a dot.
 */
function describeMarks(
  before: InvoiceRecord,
  after: InvoiceRecord,
  via: string,
): HistoryLine | undefined {
  const t = currentTexts()
  const types = { hagel: t.invoiceDamageTypeHagel, park: t.invoiceDamageTypePark }
  const nameType = ({ manualDamageType: type }: InvoiceRecord) => (type ? types[type] : '')
  const [from, to] = [readCategory(before), readCategory(after)]
  const changes = [
    tellChange(t.auditInvoiceCategoryChanged, from, to),
    tellChange(t.auditInvoiceDamageTypeChanged, nameType(before), nameType(after)),
  ].filter(Boolean)
  return changes.length === 0
    ? undefined
    : {
        eventName: 'invoice.category_changed',
        eventCategory: 'document',
        severity: 'audit',
        summary: `${after.invoiceNumber}: ${changes.join(' · ')}`,
        metadata: {
          invoiceNumber: after.invoiceNumber,
          ...(from !== to && { from, to }),
          damageTypeFrom: before.manualDamageType,
          damageTypeTo: after.manualDamageType,
          via,
        },
      }
}

const quote = (name: string) => (name ? `«${name}»` : '—')

/**
 * `false` for equal names, which the caller filters out. From none to `Miete` it gives the label
 * followed by `— → «Miete»`.
 */
const tellChange = (label: string, from: string, to: string) =>
  from !== to && `${label} ${quote(from)} → ${quote(to)}`

/** In the settings and on all invoices by hand. Two categories become one when the new name exists. */
export async function renameCategory(oldName: string, newName: string) {
  const [from, to] = [oldName.trim(), newName.trim()]
  if (!from || !to || from === to) return
  const invoices = await estimateRepo.listInvoices()
  // Invoices of other types are passed over even if they carry the same name.
  const marked = invoices.filter(
    (invoice) => invoice.invoiceType === 'manual' && readCategory(invoice) === from,
  )
  if (!(await confirmRename(from, to, marked.length))) return
  // One after the other, with the settings last: if a write fails midway, the old name is still in
  // the settings, and renaming once more picks up the invoices that are left. The damage type is
  // passed along so that it stays as it is.
  for (const { id, manualDamageType } of marked) {
    await writeMarks(id, { invoiceCategory: to, manualDamageType }, 'settings_rename')
  }
  storeSettings((settings) => ({
    ...settings,
    invoiceCategories: renameInvoiceCategory(settings.invoiceCategories, from, to),
  }))
  const { filterInvoiceType } = useListChoices.getState().filters
  // Otherwise the list would go on filtering by a name that is gone.
  if (filterInvoiceType === toCategoryChoice(from)) {
    chooseFilter({ filterInvoiceType: toCategoryChoice(to) })
  }
}

async function confirmRename(from: string, to: string, count: number) {
  const t = currentTexts()
  const isMerge = useSettings.getState().invoiceCategories?.list.includes(to)
  // A name that no invoice carries and that meets no other can change without a question. A merge
  // is asked about even with a count of 0, since two entries become one.
  if (count === 0 && !isMerge) return true
  const question = isMerge ? t.invoiceCategoryRenameMergeConfirm : t.invoiceCategoryRenameConfirm
  return showConfirm({
    title: t.invoiceCategoryChangeTitle,
    message: fillPlaceholders(question, { old: from, new: to, count }),
  })
}
