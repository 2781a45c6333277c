import { AGING_BUCKETS } from '../../records/statistics/statsSources'
import { Badge, type Tone } from '../../ui/Badge'

/** The longer somebody is late, the more it glows. */
const TONES: readonly Tone[] = ['amber', 'orange', 'red']

/** For how long something has been due. */
export function Lateness({ days, text }: { days: number; text: string }) {
  const tone = TONES[AGING_BUCKETS.findIndex(({ maxDays }) => days <= maxDays)]
  return (
    <Badge tone={tone ?? 'red'} className={tone ? undefined : 'bg-red-800! text-white!'}>
      {text} d
    </Badge>
  )
}
