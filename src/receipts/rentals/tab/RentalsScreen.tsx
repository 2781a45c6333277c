import { CarFront } from 'lucide-react'
import { useMemo } from 'react'
import { DoubleBilledRentals } from '../../../invoicing/duplicates/DoubleBilledRentals'
import { loadRentalList, useRentalList } from '../../../lists/rentalList'
import { switchDocumentTab } from '../../../lists/switchDocumentTab'
import { useEmptyText } from '../../../lists/tabTexts'
import { useI18n } from '../../../locales/LocaleProvider'
import { endWithReturn } from '../../../records/rentals/rentalPeriod'
import { Button } from '../../../ui/Button'
import { EmptyState } from '../../../ui/EmptyState'
import { DoubleRentalNumbers } from '../../tab/DoublePapers'
import { PapersScreen } from '../../tab/PapersScreen'
import { RentalTable } from './RentalTable'
import { RENTAL_RULES } from './rentalRules'

/** All replacement cars: which are out, which should be back, and which nobody has billed. */
export function RentalsScreen() {
  const { rentals, isIncomplete, hasFailed } = useRentalList()
  const papers = useMemo(() => rentals?.map(endWithReturn), [rentals])
  return (
    <PapersScreen
      papers={papers}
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
