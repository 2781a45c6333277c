import { finishJob } from '../../jobs/lifecycle/statusActions'
import { useOfferAction } from '../../lists/rowActions'
import type { EstimateRecord } from '../../records/types/estimate'
import { Button } from '../../ui/Button'

type Props = {
  job: EstimateRecord
  /** There is little room beside the customer. */
  isShort?: boolean
}

export function FinishButton({ job, isShort = false }: Props) {
  const action = useOfferAction(job)(finishJob)
  if (!action) return null
  const { busy, disabled, onClick } = action
  const label = (isShort && action.short) || action.label
  return (
    <Button
      size="sm"
      variant="ghost"
      className="coarse:max-lg:-mr-3 -ml-2 max-lg:-mr-2 max-lg:ml-0"
      busy={busy}
      disabled={disabled}
      aria-label={`${label}: ${job.reportNumber ?? ''}`}
      onClick={onClick}
    >
      {label}
    </Button>
  )
}
