import { CircleCheck, Download, TriangleAlert } from 'lucide-react'
import { useId, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Notice } from '../../ui/Notice'
import { errorText } from '../../utils/errorText'
import { NumbersNotice } from '../NumbersNotice'
import { type ExportOrder, type ExportOutcome, runAccountingExport } from './runAccountingExport'

type Props = {
  title: string
  description: string
  order: ExportOrder
  isReady?: boolean
  /** Before the file is made; false when something must be mended first. */
  check?: () => boolean
}

export function ExportCard({ title, description, order, isReady = true, check }: Props) {
  const { t } = useI18n()
  const titleId = useId()
  const { isRunning, outcome, run } = useExport(order, t)
  return (
    <section aria-labelledby={titleId} className="py-3">
      <div className="flex items-center gap-3">
        <div className="min-w-0 flex-1">
          <h3 id={titleId} className="font-semibold">
            {title}
          </h3>
          <p className="text-ink-soft text-sm">{description}</p>
        </div>
        <Button
          icon={Download}
          busy={isRunning}
          disabled={!isReady}
          aria-describedby={titleId}
          onClick={() => (check?.() ?? true) && run()}
        >
          {t.exportButton}
        </Button>
      </div>
      <div role="status">{outcome?.done && <Told {...outcome.done} />}</div>
      {outcome?.failure && (
        <Notice tone="error" title={t.exportError} className="mt-2">
          {outcome.failure}
        </Notice>
      )}
    </section>
  )
}

type Outcome = { order: string; done?: ExportOutcome; failure?: string }

/** So many documents, that an empty month is noticed before the bookkeeper asks. */
function Told({ count, unbilledRentals }: ExportOutcome) {
  const { t } = useI18n()
  const isEmpty = count === undefined
  const Icon = isEmpty ? TriangleAlert : CircleCheck
  return (
    <>
      <p
        className={cx(
          'mt-1 mb-2 flex items-center gap-1.5 text-sm',
          isEmpty ? 'text-orange-700' : 'text-emerald-700',
        )}
      >
        <Icon aria-hidden className="size-4 shrink-0" />
        {isEmpty ? t.exportNoData : `${count} ${writeCount(t, 'exportDocuments', count)}`}
      </p>
      <NumbersNotice reason={t.exportUnbilledRentals} numbers={unbilledRentals} />
    </>
  )
}

/** What came of it stays until another file is asked for. */
function useExport(order: ExportOrder, t: TextTable) {
  const [isRunning, setRunning] = useState(false)
  const [outcome, setOutcome] = useState<Outcome>()
  const key = JSON.stringify(order)
  async function run() {
    setRunning(true)
    setOutcome(undefined)
    try {
      const done = await runAccountingExport(order, useSettings.getState(), t)
      setOutcome({ order: key, done })
    } catch (failure) {
      console.error('[Export] Error:', failure)
      setOutcome({ order: key, failure: errorText(failure) })
    }
    setRunning(false)
  }
  return { isRunning, outcome: outcome?.order === key ? outcome : undefined, run }
}
