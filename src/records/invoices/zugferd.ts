import type { CustomerRecord } from '../types/customer'
import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import { isOfSplit } from './invoiceFacts'

/** Data that the e-invoice needs are missing. */
export class ZugferdValidationError extends Error {
  override readonly name = 'ZugferdValidationError'
  /** Text keys, or the texts with which the host refused. */
  readonly missing: string[]

  constructor(missing: string[]) {
    super(`ZUGFeRD validation failed: ${missing.join(', ')}`)
    this.missing = missing
  }
}

/** Parts of a bill between business, insurer and customer have no e-invoice of their own. */
type SubTyped =
  Partial<Pick<InvoiceRecord, 'invoiceSubType' | 'customerSnapshot'>> | null | undefined

export const isZugferdExcludedSubType = (invoice: SubTyped) =>
  invoice?.invoiceSubType === 'sub_invoice' || isOfSplit(invoice ?? {})

export const isZugferdApplicable = (
  settings: Pick<AppSettings, 'region' | 'zugferdEnabled'>,
  customer: Pick<CustomerRecord, 'acceptsEInvoices'> | null | undefined,
  invoice: SubTyped,
) =>
  settings.region === 'DE' &&
  settings.zugferdEnabled === true &&
  customer?.acceptsEInvoices !== false &&
  !isZugferdExcludedSubType(invoice)
