import { loadRentalList, useRentalList } from '../../../lists/rentalList'
import { showRental } from '../../../lists/switchDocumentTab'
import { isRentalFeatureOn } from '../../../records/rentals/billRental'
import { createSearchGroup } from '../../../records/search/searchGroup'
import { rentalRule } from '../../../records/search/searchRules'
import { useSettings } from '../../../storage/stores/settings'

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
