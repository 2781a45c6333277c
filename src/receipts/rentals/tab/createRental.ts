/*
 * Offers to lend a car from a job and starts the agreement. The check is split: describe decides
 * from the job and the settings whether the step is offered, while run looks at the fleet and
 * either opens the rental or points to the settings.
 */
import { CarFront } from 'lucide-react'
import { isOwnWorkReport } from '../../../engine/documentTypes'
import type { JobAction } from '../../../jobs/jobActions'
import { isPutAside } from '../../../lists/statusColors'
import { isRentalFeatureOn, listFleet } from '../../../records/rentals/billRental'
import { isAuftraggeberBilledJob } from '../../../records/subWork/subJobs'
import { openSettings } from '../../../settings/openSettings'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { useSettings } from '../../../storage/stores/settings'
import { showToast } from '../../../ui/toasts'

/** There is no car to lend yet. */
function tellEmptyFleet() {
  // Runs from a press and not while rendering, so the texts come from the store instead of a hook.
  const t = currentTexts()
  showToast({
    text: t.rentalFleetEmptyHint,
    tone: 'warning',
    action: {
      label: t['settings.nav.mietfahrzeug'],
      onClick: () => openSettings('mietfahrzeug', 'rental-fleet'),
    },
  })
}

/** The customer leaves his car here and gets another one. */
export const createRental: JobAction = {
  describe(job, t) {
    // A job without estimatePayload has no type to compare.
    const { documentType } = job.estimatePayload ?? {}
    const isOffered = documentType === 'kostenvoranschlag' || isOwnWorkReport(documentType)
    if (!isOffered || isAuftraggeberBilledJob(job) || isPutAside(job)) return undefined
    if (!isRentalFeatureOn(useSettings.getState())) return undefined
    return { icon: CarFront, label: t.rentalSubmenuLabel }
  },
  async run(id) {
    // The fleet is read at the press, so a car added since the row was drawn counts. The dialog
    // code is loaded only after this check.
    if (listFleet(useSettings.getState()).length === 0) return tellEmptyFleet()
    await (await import('../openRental')).openRental(id)
  },
}
