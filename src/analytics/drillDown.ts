import { listOfferedTabs } from '../lists/documentTabs'
import { OVERDUE } from '../lists/invoiceList'
import { chooseShowArchived, type ListFilters } from '../lists/listChoices'
import { showReports, switchDocumentTab } from '../lists/switchDocumentTab'
import type { StatsDamageType } from '../records/statistics/statsFilter'
import { useSettings } from '../storage/stores/settings'

/** Each leads from a figure to the documents behind it; Back leads to the figures again. */

const NAMELESS = '—'

const ofCustomer = (name: string): Partial<ListFilters> =>
  name === NAMELESS ? {} : { filterCustomer: name }

function showInvoices(filters: Partial<ListFilters>) {
  chooseShowArchived('rechnung', true)
  switchDocumentTab('rechnung', filters)
}

export const showAllInvoices = () => showInvoices({})

export const showInvoicesOf = (customer: string) => showInvoices(ofCustomer(customer))

export const showOverdue = (customer = NAMELESS) =>
  showInvoices({ filterStatus: OVERDUE, ...ofCustomer(customer) })

export const showReportsOfInsurer = (filterInsurance: string) => showReports({ filterInsurance })

/** The lists know hail and parking damage; by which tariff hail was priced does not matter there. */
export const showReportsOfDamage = (type: StatsDamageType) =>
  showReports({ filterDocSubType: type === 'park' ? 'park' : 'hagel' })

export const showReportsWith = (documentSearchQuery: string) => showReports({ documentSearchQuery })

/** Jobs of principals have a tab of their own, where that is offered. */
export function showJobsOfPrincipal(filterSubCompany: string) {
  const hasOwnTab = listOfferedTabs(useSettings.getState()).some(({ id }) => id === 'subarbeit')
  if (hasOwnTab) switchDocumentTab('subarbeit', { filterSubCompany })
  else showReports({ filterSubCompany })
}
