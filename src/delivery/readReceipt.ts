import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'

/** As it is stored by now. Throws what to tell the user when it is gone. */
export async function readReceipt(id: string) {
  const receipt = await estimateRepo.getReceipt(id)
  if (!receipt) throw new Error(currentTexts().quittungNichtGefunden)
  return receipt
}
