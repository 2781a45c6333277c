import type { EstimateRecord } from '../records/types/estimate'
import { useRowParts } from './rowParts'
import { StepTools } from './StepTools'
import { useIsSelecting } from './selection'

type Props = {
  job: EstimateRecord
  /** The line of a tablet leaves its room to the names. */
  hasRoom: boolean
}

/** What can be done with a job, where no pointer calls up its buttons. */
export function CardTools({ job, hasRoom }: Props) {
  const { steps, buttons, menu } = useRowParts()
  const isSelecting = useIsSelecting()
  // The bar of the selection has them all, and a tap means the box.
  if (isSelecting) return null
  const others = buttons.filter((action) => !steps.includes(action))
  return (
    <StepTools
      shown={job}
      steps={steps}
      menu={[...others, 'separator', ...menu]}
      hasRoom={hasRoom}
    />
  )
}
