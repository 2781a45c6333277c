/*
 * Tells in one toast how many jobs and invoices a filling was about, as an error as soon as
 * anything failed.
 */
import { writeCount } from '../../locales/writeCount'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

type Filled = { estimates: number; invoices: number; errors: number }

/** Nothing where there was nothing to write. */
export function tellFilled({ estimates, invoices, errors }: Filled) {
  // Errors are told even without records, as when only the shared files failed.
  if (estimates + invoices === 0 && errors === 0) return
  const texts = currentTexts()
  const text = errors > 0 ? texts.vaultBackfillDoneWithErrors : texts.vaultBackfillDone
  // The names of these two are those of the placeholders in the texts.
  const rapporte = writeCount(texts, 'arrivedJobs', estimates)
  const rechnungen = writeCount(texts, 'arrivedInvoices', invoices)
  showToast({
    text: fillPlaceholders(text, { rapporte, rechnungen, errors }),
    tone: errors > 0 ? 'error' : 'success',
  })
}
