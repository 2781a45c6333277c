import { isRentalFeatureOn } from '../../../data/rentals/billRental'
import { createSearchGroup } from '../../../data/search/searchGroup'
import { rentalRule } from '../../../data/search/searchRules'
import { useSettings } from '../../../data/state/settings'
import { loadRentalList, useRentalList } from '../../../lists/rentalList'
import { showRental } from '../../../lists/switchDocumentTab'

/** The replacement cars in the search over everything; a hit stands out in their list. */
export const rentalSearch = createSearchGroup({
  rule: rentalRule,
  async read(show) {
    if (!isRentalFeatureOn(useSettings.getState())) return
    await loadRentalList()
    show(useRentalList.getState().rentals ?? [])
  },
  open: ({ id }) => showRental(id),
})
