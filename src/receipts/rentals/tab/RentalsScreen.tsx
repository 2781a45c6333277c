/*
 * Shows the rentals by filling the shared PapersScreen with their list, rules, table and notices.
 * Before that, each rental passes through priceAsBilled, which may need the invoice or receipt
 * that billed it, so three list stores are read together. While there are no rentals, a hint leads
 * to the tabs where one begins.
 */
import { CarFront } from 'lucide-react'
import { useMemo } from 'react'
import { DoubleBilledRentals } from '../../../invoicing/duplicates/DoubleBilledRentals'
import { useInvoiceList } from '../../../lists/invoiceList'
import { useReceiptList } from '../../../lists/receiptList'
import { loadRentalList, useRentalList } from '../../../lists/rentalList'
import { switchDocumentTab } from '../../../lists/switchDocumentTab'
import { useEmptyText } from '../../../lists/tabTexts'
import { useI18n } from '../../../locales/LocaleProvider'
import { priceAsBilled } from '../../../records/rentals/billedPrice'
import { Button } from '../../../ui/Button'
import { EmptyState } from '../../../ui/EmptyState'
import { DoubleRentalNumbers } from '../../tab/DoublePapers'
import { PapersScreen } from '../../tab/PapersScreen'
import { RentalTable } from './RentalTable'
import { RENTAL_RULES } from './rentalRules'

/** With the price that their bills ask, where only they tell it. */
function usePricedRentals() {
  // Stays undefined until the list was read; the optional call below passes that on, and
  // PapersScreen then shows a spinner or the failure.
  const rentals = useRentalList((list) => list.rentals)
  const invoices = useInvoiceList((list) => list.invoices)
  const receipts = useReceiptList((list) => list.receipts)
  // The map makes a new array, so it is kept until one of the three lists changes. Otherwise
  // PapersScreen would get other papers at each render.
  return useMemo(
    () =>
      rentals?.map((rental) => {
        const { endDate, invoiceId, receiptId } = rental
        // With an endDate neither document is looked up. Without one, a list that is not loaded or
        // has no match gives undefined, and the price is worked out again when that list arrives.
        return priceAsBilled(rental, {
          invoice: endDate ? undefined : invoices?.find(({ id }) => id === invoiceId),
          receipt: endDate ? undefined : receipts?.find(({ id }) => id === receiptId),
        })
      }),
    [rentals, invoices, receipts],
  )
}

/** All replacement cars: which are out, which should be back, and which nobody has billed. */
export function RentalsScreen() {
  const { isIncomplete, hasFailed } = useRentalList()
  return (
    <PapersScreen
      papers={usePricedRentals()}
      isIncomplete={isIncomplete}
      hasFailed={hasFailed}
      load={loadRentalList}
      rules={RENTAL_RULES}
      Table={RentalTable}
      notice={
        <>
          <DoubleRentalNumbers />
          <DoubleBilledRentals />
        </>
      }
    >
      <FirstRentalHint />
    </PapersScreen>
  )
}

/** A car is lent with the estimate or the work report for the customer's own. */
function FirstRentalHint() {
  // The texts are those of the two target tabs, so the buttons read like the places they lead to.
  const { t } = useI18n()
  return (
    <EmptyState
      icon={CarFront}
      title={useEmptyText()}
      action={
        <>
          <Button onClick={() => switchDocumentTab('kostenvoranschlag')}>
            {t.kostenvoranschlaege}
          </Button>
          <Button onClick={() => switchDocumentTab('arbeitsrapport')}>{t.arbeitsrapporte}</Button>
        </>
      }
    >
      {t.rentalsFirstHint}
    </EmptyState>
  )
}
