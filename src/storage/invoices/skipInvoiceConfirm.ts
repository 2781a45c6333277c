import { readLocalStorage, setLocalStorageSafe } from '../safeLocalStorage'

export const SKIP_INVOICE_CONFIRM_KEY = 'xqb_pdr_skip_invoice_confirm'

/** The user chose not to be asked again before a job becomes an invoice. */
export const shouldSkipInvoiceConfirm = () => readLocalStorage(SKIP_INVOICE_CONFIRM_KEY) === '1'

/** Without the choice nothing changes: it is never taken back here. */
export function rememberSkipInvoiceConfirm(isChosen: boolean) {
  if (isChosen) setLocalStorageSafe(SKIP_INVOICE_CONFIRM_KEY, '1')
}
