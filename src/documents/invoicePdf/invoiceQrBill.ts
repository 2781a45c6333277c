/*
 * Gives the data and texts for the QR slip of an invoice, or undefined when none belongs on it.
 * The check by shouldAppendQrSlip comes first, so slip texts are loaded only for invoices that
 * pass it.
 */
import type { UiLanguage } from '../../engine/types'
import { loadLanguage } from '../../locales/loadLanguage'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { isInsuranceHalfInvoice } from '../../records/invoices/invoiceFacts'
import type { CustomerSnapshot } from '../../records/types/estimate'
import type { InvoicePdfInput } from '../invoice/invoicePdfInput'
import { buildQrBillData, shouldAppendQrSlip } from '../qrBill/billData'
import { QR_SLIP_LANGUAGES } from '../qrBill/QrSlip'

type Invoice = Omit<InvoicePdfInput, 'qrBill'>

/** An invoice goes out without its QR bill rather than not at all. */
export async function makeQrBill(
  input: Invoice,
  customer: CustomerSnapshot | undefined,
  language: UiLanguage,
): Promise<InvoicePdfInput['qrBill']> {
  const { invoice, userSettings: settings, customerCountry = '', isCopy = false } = input
  const currency = input.currency.code
  if (!shouldAppendQrSlip({ settings, customerCountry, invoice, currency, isCopy }))
    return undefined
  // The country is set after the spread and so replaces one from the resolved address. A company
  // name goes before that of a person.
  const debtor = {
    ...resolveCustomerAddress(customer, true),
    name: input.customerCompany || input.customerName,
    country: customerCountry,
  }
  // The await inside the block matters: it brings a failed loading of texts to the same catch as a
  // failed bill.
  try {
    const { t: texts } = await loadLanguage(QR_SLIP_LANGUAGES.includes(language) ? language : 'en')
    // An outstanding of 0 stays 0 under ??; only a missing one falls back to the grand total.
    const bill = buildQrBillData(
      {
        settings,
        debtor: isInsuranceHalfInvoice(invoice) ? undefined : debtor,
        amount: input.outstanding ?? input.coverTotals.gesamttotal,
        currency,
        invoiceNumber: invoice.invoiceNumber ?? '',
      },
      texts,
    )
    return bill && { bill, texts }
  } catch (failure) {
    console.warn('[QR Slip] generation failed, skipping:', failure)
    return undefined
  }
}
