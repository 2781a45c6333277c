/*
 * Gathers the paths under which the PDFs and the XML of one invoice may lie, then removes them one
 * by one. PDF names are rebuilt from the filename template for each likely customer, date and year
 * folder, and joined by the names noted on the invoice itself. The answer is false as soon as one
 * removal failed, so that the caller can try again.
 */
import { buildInvoicePdfFileBase } from '../../host/jobFolders/buildInvoicePdfFileBase'
import { invoiceSidecarSubfolder, invoiceVaultYear } from '../../host/jobFolders/documentFolders'
import { DEFAULT_FILENAME_TEMPLATE_INVOICE } from '../../host/jobFolders/filenameTemplates'
import { type FiledCustomer, isFiledAsPrivate } from '../../host/jobFolders/jobFolderPath'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import type { CustomerRecord } from '../../records/types/customer'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { invalidateContentHashes } from './contentHashes'

/** It may have been printed before or after he was found in the address book. */
function customersOf(invoice: InvoiceRecord, customers: readonly CustomerRecord[]) {
  const { customerSnapshot: snapshot } = invoice
  const id = invoice.customerId || snapshot?.id
  const known = customers.find((customer) => !customer.archivedAt && customer.id === id)
  // If the address book no longer has him, both entries are the snapshot; the set of paths later
  // drops the repeats.
  const candidates: FiledCustomer[] = [known ?? snapshot, snapshot]
  return candidates.flatMap((customer) => {
    const isNamedByCompany =
      customer?.company && isFiledAsPrivate(customer) && !customer.firstName && !customer.surname
    return isNamedByCompany ? [customer, { ...customer, company: '' }] : [customer]
  })
}

/** A date in the name is that of this device or that of the world. */
const datesOf = (invoice: InvoiceRecord) => [
  invoice,
  ...(invoice.createdAt
    ? [{ ...invoice, createdAt: `${invoice.createdAt.slice(0, 10)}T12:00:00.000Z` }]
    : []),
]

async function remove(path: string) {
  // The hash is forgotten only after the removal, so a file that stays keeps its own.
  if (!(await removeVaultPath(path))) return false
  invalidateContentHashes(path)
  return true
}

/** Removes the PDFs of an invoice and its XML. Files whose number another invoice has stay. */
export async function removeInvoicePdfFromVault(
  invoice: InvoiceRecord,
  customers: readonly CustomerRecord[],
  settings: AppSettings,
  otherInvoiceNumbers: readonly string[],
) {
  const number = invoice.invoiceNumber?.trim()
  // True means that nothing is left to do here. Spaces around a number don't count: "RE-7 "
  // protects the files of "RE-7".
  if (!number || otherInvoiceNumbers.some((other) => other.trim() === number)) return true
  const years = [invoiceVaultYear(invoice), invoice.createdAt?.slice(0, 4)]
  const folders = [...new Set(years)].flatMap((year) => (year ? `${year}/${INVOICES_DIR}` : []))
  const paths = new Set<string>()

  const subfolder = invoiceSidecarSubfolder(invoice)
  // Different numbers may lead to one subfolder, and then the XML in it stays.
  const isShared = otherInvoiceNumbers.some(
    (invoiceNumber) => invoiceSidecarSubfolder({ invoiceNumber }) === subfolder,
  )
  for (const folder of isShared ? [] : folders) paths.add(`${folder}/${subfolder}/factur-x.xml`)

  // Without the number a name may be that of many invoices.
  const template = settings.filenameTemplateInvoice || DEFAULT_FILENAME_TEMPLATE_INVOICE
  if (/\{(Nr|No)\}/.test(template)) {
    for (const customer of customersOf(invoice, customers)) {
      for (const dated of datesOf(invoice)) {
        // Two customers, two dates and two year folders give 8 paths, fewer where names coincide.
        const name = buildInvoicePdfFileBase(dated, customer, settings)
        for (const folder of folders) paths.add(`${folder}/${name}.pdf`)
      }
    }
  }
  // These names are known for certain, so they are removed even if the template has no number.
  const written = Object.keys(invoice.writtenFiles?.files ?? {})
  for (const name of written) paths.add(`${invoiceVaultYear(invoice)}/${INVOICES_DIR}/${name}`)
  const removed: boolean[] = []
  // A failure doesn't end the loop: the other files are still tried.
  for (const path of paths) removed.push(await remove(path))
  return !removed.includes(false)
}
