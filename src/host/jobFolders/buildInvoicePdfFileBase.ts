import { customerDisplayName } from '../../records/contacts/customerNames'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { sanitizePathSegment } from '../workFolder/pathSegments'
import { invoiceCivilDateIso } from './documentFolders'
import { DEFAULT_FILENAME_TEMPLATE_INVOICE, resolveFilenameTemplate } from './filenameTemplates'
import { type FiledCustomer, isFiledAsPrivate, NO_CUSTOMER_FOLDER_NAME } from './jobFolderPath'

/** The name of an invoice's PDF, without its ending. */
export function buildInvoicePdfFileBase(
  invoice: Pick<InvoiceRecord, 'createdAt' | 'invoiceNumber'>,
  customer: FiledCustomer,
  settings: Pick<AppSettings, 'filenameTemplateInvoice'>,
) {
  const isPrivate = isFiledAsPrivate(customer)
  const name = customerDisplayName(customer, isPrivate) || (isPrivate ? 'Privatkunde' : '')
  return resolveFilenameTemplate(
    settings.filenameTemplateInvoice || DEFAULT_FILENAME_TEMPLATE_INVOICE,
    {
      Nr: invoice.invoiceNumber || 'Rechnung',
      Kunde: sanitizePathSegment(name) || NO_CUSTOMER_FOLDER_NAME,
      Datum: invoiceCivilDateIso(invoice),
    },
  )
}
