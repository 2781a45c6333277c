import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** Whoever looks for the job by the number of its sender would not find it. */
export function tellNewNumber({ job }: PartnerManifest, number: string) {
  const original = job.reportNumber?.trim()
  if (!original || original === number) return
  showToast({ text: fillPlaceholders(currentTexts().subJobRenumbered, { number, original }) })
}
