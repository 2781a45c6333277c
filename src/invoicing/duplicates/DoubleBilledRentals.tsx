/*
 * Warns of rentals billed by more than one document, with a panel for each rental and a line for
 * each bill. The groups come from useDoubleBilledRentals, while the other lists supply rental
 * numbers and details. Bill works out whether its document is an invoice or a receipt.
 */
import { useDoubleBilledRentals } from '../../lists/doubleBilledRentals'
import { useInvoiceList } from '../../lists/invoiceList'
import { useReceiptList } from '../../lists/receiptList'
import { useRentalList } from '../../lists/rentalList'
import { showRentalBill } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import type { RentalBill } from '../../records/rentals/rentalLock'
import { Button } from '../../ui/Button'
import { DuplicateLine, DuplicatePanel, describePaper } from './DuplicatePanel'

type Props = {
  /** Of them is said already that they bill one job twice. */
  toldIds?: readonly string[]
}

/** Replacement cars for which two documents ask, until one of them is cancelled. */
export function DoubleBilledRentals({ toldIds = [] }: Props) {
  const { t } = useI18n()
  const rentals = useRentalList((list) => list.rentals)
  const numberOf = (id: string) => rentals?.find((one) => one.id === id)?.rentalNumber ?? ''
  // A group is left out only when all its bills are in toldIds. With bills A and B and only A
  // told, the panel still appears, or B would go unmentioned.
  return useDoubleBilledRentals()
    .filter(({ bills }) => !bills.every(({ id }) => toldIds.includes(id)))
    .map(({ rentalId, bills }) => (
      <DuplicatePanel
        key={rentalId}
        title={t.duplicateRentalGroupTitle.replace('{nummer}', () => numberOf(rentalId))}
        hint={t.duplicateRentalGroupHint}
      >
        {bills.map((bill) => (
          <Bill key={bill.id} {...bill} />
        ))}
      </DuplicatePanel>
    ))
}

function Bill(bill: RentalBill) {
  const { t } = useI18n()
  // The bill's id is looked up in both lists. When neither has it, the line is built from the bill
  // itself and the button speaks of a receipt.
  const invoice = useInvoiceList(({ invoices }) => invoices?.find(({ id }) => id === bill.id))
  const receipt = useReceiptList(({ receipts }) => receipts?.find(({ id }) => id === bill.id))
  return (
    <DuplicateLine invoice={invoice ?? describePaper(receipt ?? bill)} label={bill.number}>
      <Button size="sm" onClick={() => showRentalBill(bill)}>
        {invoice ? t.rentalOpenInvoice : t.rentalOpenReceipt}
      </Button>
    </DuplicateLine>
  )
}
