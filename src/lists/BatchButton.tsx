import type { BatchAction } from '../jobs/jobActions'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { cx } from '../ui/cx'
import { refuse, startBatch, useRunningBatch } from './rowActions'

type Props<Shown> = { action: BatchAction<Shown>; selected: readonly Shown[] }

/** Does its work with all documents that are selected. */
export function BatchButton<Shown extends { id: string }>({ action, selected }: Props<Shown>) {
  const { t } = useI18n()
  const running = useRunningBatch()
  const look = action.describe(selected, t)
  const { icon, label, note, disabled } = look
  const ids = selected.map(({ id }) => id)
  return (
    <Button
      variant="light"
      icon={icon}
      busy={running === action}
      disabled={running !== undefined && running !== action}
      title={(disabled && note) || label}
      aria-label={label}
      // It can be pressed, to say why not.
      className={cx('max-sm:w-control', disabled && 'opacity-50')}
      onClick={() => (disabled ? refuse(look) : startBatch(ids, action, label))}
    >
      <span className="max-sm:hidden">{label}</span>
    </Button>
  )
}
