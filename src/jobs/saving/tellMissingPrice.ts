import { addAlert } from '../../app/dialogs/notice'
import { getJobCurrencyFormat } from '../../data/jobs/jobCurrency'
import { formatMoney } from '../../engine/format'
import type { SaveContext } from './saveContext'

/** The entries are safe, but the amount is not theirs. */
export async function tellMissingPrice({ totals, written, pricing }: SaveContext) {
  if (totals.total !== undefined || !written) return
  const amount = formatMoney(written.totalCHF ?? 0, getJobCurrencyFormat(written))
  addAlert(pricing.texts.savedWithoutPrice.replace('{betrag}', () => amount))
}
