import { useDeferredValue, useMemo } from 'react'
import { useReceiptedTwice } from '../../lists/doublePapers'
import { useInvoiceList } from '../../lists/invoiceList'
import {
  findDoubleBilledJobs,
  findDuplicateInvoiceNumbers,
} from '../../records/invoices/duplicateInvoices'
import { DoubleBilledJobPanel } from './DoubleBilledJobPanel'
import { DoubleBilledRentals } from './DoubleBilledRentals'
import { DuplicateNumberPanel } from './DuplicateNumberPanel'
import { ReceiptedAndBilled } from './ReceiptedAndBilled'

/** What two devices did at the same moment, until somebody has decided which invoice counts. */
export function DuplicateInvoices() {
  // Nobody waits for it, and a cancellation writes several times.
  const invoices = useDeferredValue(useInvoiceList((list) => list.invoices))
  const jobs = useMemo(() => findDoubleBilledJobs(invoices ?? []), [invoices])
  const numbers = useMemo(() => {
    // Once such a copy is deleted, nobody else needs a new number.
    const surplus = jobs.flatMap((group) => group.surplus)
    return findDuplicateInvoiceNumbers(invoices?.filter((one) => !surplus.includes(one)) ?? [])
  }, [invoices, jobs])
  const receipted = useReceiptedTwice()
  const told = [...numbers.filter(({ kind }) => kind === 'same_job'), ...jobs, ...receipted]
    .flatMap((group) => [...group.invoices, ...('receipts' in group ? group.receipts : [])])
    .map(({ id }) => id)
  return (
    <>
      {numbers.map((group) => (
        <DuplicateNumberPanel key={group.number} group={group} />
      ))}
      {jobs.map((group) => (
        <DoubleBilledJobPanel key={group.key} group={group} />
      ))}
      <ReceiptedAndBilled />
      <DoubleBilledRentals toldIds={told} />
    </>
  )
}
