import { canonicalJson } from '../../utils/json'
import { pickFields } from '../../utils/pickFields'
import { shortSha256Hex } from '../../utils/sha256'
import type { InvoiceRecord } from '../types/invoice'

/**
 * What an invoice says to the customer: neither a payment nor a reminder makes another paper of it.
 * Stored with each PDF, so another text for the same invoice would have all of them printed anew.
 */
export const describePaper = (invoice: InvoiceRecord) =>
  shortSha256Hex(
    canonicalJson(
      pickFields(invoice, [
        'invoiceNumber',
        'createdAt',
        'customerSnapshot',
        'kostenStellNr',
        'buyerReference',
        'lines',
        'totals',
        'currency',
        'vatExemptionType',
        'paymentTermsDays',
        'dueDate',
        'manualIntroText',
        'manualClosingText',
        'creditNoteForInvoiceNumber',
        'creditNoteReason',
        'replacesInvoiceNumber',
      ]),
    ),
  )
