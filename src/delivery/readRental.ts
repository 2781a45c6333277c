import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'

/** As it is stored by now. Throws what to tell the user when it is gone. */
export async function readRental(id: string) {
  const rental = await estimateRepo.getRental(id)
  if (!rental) throw new Error(currentTexts().rentalNotFound)
  return rental
}
