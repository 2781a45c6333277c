import { useMemo } from 'react'
import {
  findDoubleBilledJobs,
  findDuplicateInvoiceNumbers,
} from '../../data/invoices/duplicateInvoices'
import { useInvoiceList } from '../../lists/invoiceList'
import { DoubleBilledJobPanel } from './DoubleBilledJobPanel'
import { DuplicateNumberPanel } from './DuplicateNumberPanel'

/** What two devices did at the same moment, until somebody has decided which invoice counts. */
export function DuplicateInvoices() {
  const invoices = useInvoiceList((list) => list.invoices)
  const numbers = useMemo(() => findDuplicateInvoiceNumbers(invoices ?? []), [invoices])
  const jobs = useMemo(() => findDoubleBilledJobs(invoices ?? []), [invoices])
  return (
    <>
      {numbers.map((group) => (
        <DuplicateNumberPanel key={group.number} group={group} />
      ))}
      {jobs.map((group) => (
        <DoubleBilledJobPanel key={group.key} group={group} />
      ))}
    </>
  )
}
