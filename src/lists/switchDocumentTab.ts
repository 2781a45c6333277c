import { type DocumentTab, showDocument, showDocumentTab } from '../app/state/navigation'
import {
  chooseFilter,
  chooseShowArchived,
  type ListFilters,
  resetDocumentFilters,
} from './listChoices'
import { loadEstimatesList } from './loadEstimatesList'

/** Nothing that was looked for on another tab leaves out documents of this one. */
export function switchDocumentTab(tab: DocumentTab) {
  resetDocumentFilters()
  showDocumentTab(tab)
  // Only does something after a failed read: a good moment to try again.
  void loadEstimatesList()
}

/** Leads to the work reports that somebody has counted, and to no others. */
export function showReports(filters: Partial<ListFilters>) {
  switchDocumentTab('arbeitsrapport')
  chooseShowArchived('arbeitsrapport', false)
  chooseFilter(filters)
}

/** It stands out among the others of its tab. */
export function navigateToDocument(id: string, tab: DocumentTab) {
  resetDocumentFilters()
  showDocument(tab, id)
}
