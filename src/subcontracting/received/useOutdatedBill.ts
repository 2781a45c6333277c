import { useEffect, useState } from 'react'
import { assessBill } from '../corrections/assessCorrectionInvoice'
import type { CorrectionInvoiceImpact } from '../files/partnerHandlers'
import type { ReceivedJob } from './describeReceivedJob'

/** What becomes of a bill that asks for another amount than its report gives by now. */
export function useOutdatedBill(received: ReceivedJob) {
  const [impact, setImpact] = useState<CorrectionInvoiceImpact>()
  useEffect(() => {
    if (!received.isBillOutdated) return undefined
    let isWanted = true
    void assessBill(received.job.invoiceId).then((found) => isWanted && setImpact(found))
    return () => {
      isWanted = false
    }
  }, [received])
  return received.isBillOutdated ? impact : undefined
}
