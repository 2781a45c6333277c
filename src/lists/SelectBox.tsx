import { useI18n } from '../locales/LocaleProvider'
import type { EstimateRecord } from '../records/types/estimate'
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
  const name = job.reportNumber || getCustomerName(job)
  return <RowBox id={job.id} name={name} className={cx(AT_THE_EDGE, className)} />
}

type RowBoxProps = { id: string; name: string | undefined; className?: string }

/** With the shift key it selects all up to the row. */
export function RowBox({ id, name, className }: RowBoxProps) {
  const { t } = useI18n()
  return (
    <Checkbox
      aria-label={`${t.selectJob}: ${name}`}
      checked={useIsSelected(id)}
      onChange={(_, { nativeEvent }) =>
        'shiftKey' in nativeEvent && nativeEvent.shiftKey ? selectUpTo(id) : toggleSelected(id)
      }
      className={className}
    />
  )
}

export function PageBox({ className }: { className?: string }) {
  const isSelecting = useIsSelecting()
  const hasBatch = useRowParts().batch.length > 0
  return (isSelecting || hasBatch) && <AllRowsBox className={className} />
}

/** Stands for all rows on screen. */
export function AllRowsBox({ className }: { className?: string | undefined }) {
  const { t } = useI18n()
  const [isSome, isAll] = [
    useSelection(({ page, selected }) => page.some((id) => selected.has(id))),
    useSelection(({ page, selected }) => page.every((id) => selected.has(id))),
  ]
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
  'absolute inset-y-0 left-0 w-12 pl-4 max-lg:py-2.5 lg:min-h-0! lg:w-10.5 lg:items-center lg:py-0!'
