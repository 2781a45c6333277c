import { type DocumentTab, showDocumentTab } from '../app/state/navigation'
import { resetDocumentFilters } from './listChoices'
import { loadEstimatesList } from './loadEstimatesList'

/** Nothing that was looked for on another tab leaves out documents of this one. */
export function switchDocumentTab(tab: DocumentTab) {
  resetDocumentFilters()
  showDocumentTab(tab)
  // Only does something after a failed read: a good moment to try again.
  void loadEstimatesList()
}
