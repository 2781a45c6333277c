import { showAlert } from '../../app/dialogs/notice'
import { getJobCurrencyFormat } from '../../data/jobs/jobCurrency'
import { formatMoney } from '../../engine/format'
import type { SaveContext } from './saveContext'

/** The entries are safe, but the amount is not theirs. */
export async function tellMissingPrice({ totals, record, pricing }: SaveContext) {
  if (totals.total !== undefined) return
  const amount = formatMoney(record.totalCHF ?? 0, getJobCurrencyFormat(record))
  showAlert(pricing.texts.savedWithoutPrice.replace('{betrag}', () => amount))
}
