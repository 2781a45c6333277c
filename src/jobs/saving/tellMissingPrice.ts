/*
 * Alerts the user when a job was written although no total could be computed, and names the amount
 * that the written record holds.
 */
import { addAlert } from '../../dialogs/notice'
import { formatMoney } from '../../engine/format'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import type { SaveContext } from './saveContext'

/** The entries are safe, but the amount is not theirs. */
export async function tellMissingPrice({ totals, written, pricing }: SaveContext) {
  // A total of 0 is a price; only undefined is none.
  if (totals.total !== undefined || !written) return
  const amount = formatMoney(written.totalCHF ?? 0, getJobCurrencyFormat(written))
  addAlert(pricing.texts.savedWithoutPrice.replace('{betrag}', () => amount))
}
