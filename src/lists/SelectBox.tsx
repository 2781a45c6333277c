import type { EstimateRecord } from '../data/records/estimate'
import { useI18n } from '../locales/LocaleProvider'
import { Checkbox } from '../ui/Checkbox'
import { cx } from '../ui/cx'
import { useRowParts } from './rowParts'
import { getCustomerName } from './rowTexts'
import {
  selectPage,
  selectUpTo,
  toggleSelected,
  useIsSelected,
  useIsSelecting,
  useSelection,
} from './selection'

type Props = { job: EstimateRecord; className: string | undefined }

export function JobBox({ job, className }: Props) {
  const { t } = useI18n()
  return (
    <Checkbox
      aria-label={`${t.selectJob}: ${job.reportNumber || getCustomerName(job)}`}
      checked={useIsSelected(job.id)}
      onChange={(_, { nativeEvent }) =>
        'shiftKey' in nativeEvent && nativeEvent.shiftKey
          ? selectUpTo(job.id)
          : toggleSelected(job.id)
      }
      className={cx(AT_THE_EDGE, className)}
    />
  )
}

/** Stands for all rows on screen. */
export function PageBox({ className }: { className?: string }) {
  const { t } = useI18n()
  const isSelecting = useIsSelecting()
  const hasBatch = useRowParts().batch.length > 0
  const [isSome, isAll] = [
    useSelection(({ page, selected }) => page.some((id) => selected.has(id))),
    useSelection(({ page, selected }) => page.every((id) => selected.has(id))),
  ]
  if (!isSelecting && !hasBatch) return null
  return (
    <Checkbox
      aria-label={t.alleAuswaehlen}
      checked={isSome && isAll}
      indeterminate={isSome && !isAll}
      onChange={selectPage}
      className={className}
    />
  )
}

/** A click that misses the box must not open the job. */
export const AT_THE_EDGE =
  'absolute inset-y-0 left-0 w-12 pl-4 max-lg:py-2.5 lg:w-10.5 lg:items-center'
