/*
 * Joins jobs, invoices, subcontracted work, master data and a few settings from their stores into
 * one object for the analytics. It is undefined until the jobs are complete and the invoices are
 * there. The object stays the same until one of its parts changes, so effects and memos can depend
 * on it.
 */
import { useMemo } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'
import { useInvoiceList } from '../lists/invoiceList'
import { useJobList } from '../lists/loadEstimatesList'
import type { AppSettings } from '../records/types/settings'
import { useMasterLists } from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import { PAY_SETTINGS } from '../subcontracting/statements/payTotals'
import { pickFields } from '../utils/pickFields'
import type { Business } from './figures/computeFigures'

/** Any other setting leaves the figures alone. */
const pickSettings = (settings: AppSettings): AppSettings =>
  pickFields(settings, [
    ...PAY_SETTINGS,
    'paymentTermsDays',
    'firstName',
    'surname',
    'technicianPayoutPercent',
    'demontagePayoutPercent',
    'demontageHourlyRate',
  ])

/** The live lists, as soon as all of them were read. Half of the jobs would tell wrong numbers. */
export function useBusiness(): Business | undefined {
  // An empty list is truthy, so a business without any jobs still gets its figures; only undefined
  // holds them back.
  const jobs = useJobList((list) => (list.isIncomplete ? undefined : list.jobs))
  const invoices = useInvoiceList((list) => list.invoices)
  const { liveAssignments, cancelledAssignmentIds, statements } = useSubAssignments()
  const subcontractors = useMasterLists((lists) => lists.subcontractors)
  const principals = useMasterLists((lists) => lists.auftraggeber)
  // The shallow comparison keeps the earlier object while the picked fields are equal, so saving
  // some other setting does not set off a new computation.
  const settings = useSettings(useShallow(pickSettings))
  return useMemo(
    () =>
      jobs &&
      invoices && {
        jobs,
        invoices,
        liveAssignments,
        cancelledAssignmentIds,
        statements,
        subcontractors,
        principals,
        settings,
      },
    [
      jobs,
      invoices,
      liveAssignments,
      cancelledAssignmentIds,
      statements,
      subcontractors,
      principals,
      settings,
    ],
  )
}
