/*
 * Works out the figures for subcontracting once and hands the same object to both panels. Job and
 * totals come from the settled hooks, which lag behind the typing.
 */
import { useMemo } from 'react'
import { getSubCalcInput } from '../../jobs/pricing/subCalcInput'
import { useOpenJob } from '../../state/openJob'
import { SubAssignmentPanel } from '../../subcontracting/panel/SubAssignmentPanel'
import { ReceivedJobPanel } from '../../subcontracting/received/ReceivedJobPanel'
import { useSettledJob, useSettledTotals } from '../jobTotals'
import { useJobMoney } from '../shared/useJobMoney'

/** Follows what is typed a moment later, as all figures do that nobody looks at while typing. */
export function DelegationSection() {
  const payload = useSettledJob((job) => job.currentEstimate)
  const totals = useSettledTotals()
  const { currency } = useJobMoney()
  // Read from the open job directly, so it can change a moment before the settled payload does.
  const isParking = useOpenJob((job) => job.currentEstimate.jobType === 'PARKSCHADEN')
  // Calculated again only when the settled totals or the settled job are replaced.
  const input = useMemo(() => getSubCalcInput(totals, payload), [totals, payload])
  const figures = { input, currency: currency.code, isParking }
  return (
    <>
      <SubAssignmentPanel figures={figures} />
      <ReceivedJobPanel figures={figures} />
    </>
  )
}
