import { useEffect, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { cx } from './cx'
import { Spinner } from './Spinner'
import { useTypedAhead } from './useTypedAhead'

const LATE_MS = 8000

type Props = { isDialog?: boolean; className: string }

/**
 * In the place of a part whose code is on its way. Where that lasts, as without a connection, it says so
 * and stands in nobody's way.
 */
export function PartSpinner({ isDialog = false, className }: Props) {
  const { t } = useI18n()
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), LATE_MS)
    return () => clearTimeout(timer)
  }, [])
  // Behind a dialog that doesn't come the screen has its keys again.
  useTypedAhead(!isDialog || !isLate)
  if (!isLate) {
    return <Spinner data-dialog-loading={isDialog || undefined} className={className} />
  }
  return (
    <div
      role="status"
      className={cx(
        'grid justify-items-center gap-2 text-center text-sm',
        isDialog && 'bg-sheet shadow-float mx-3 mt-24 self-start rounded-lg p-3',
      )}
    >
      <Spinner />
      <p className="max-w-sm">{t.programPartAwaited}</p>
    </div>
  )
}
