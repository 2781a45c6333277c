/*
 * Shows the checks of an imported document as a bar with a summary and a list. Faults turn it red
 * and keep the list open; otherwise it is green and the title is a button that opens and closes
 * the list. A failed check that concerns rows of the table becomes a button, which hands their ids
 * to onFocus so that the parent can lead there.
 */
import { Check, ChevronRight, CircleAlert, Minus } from 'lucide-react'
import { useId, useState } from 'react'
import { useI18n } from '../../../locales/LocaleProvider'
import { cx } from '../../../ui/cx'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { DocumentImportCheck } from '../documentTypes'
import type { PanelRow } from '../plan/importPlan'

type Props = {
  checks: readonly DocumentImportCheck[]
  /**
   * Used to find the panels that a failed check names by its rowIds.
   */
  rows: readonly PanelRow[]
  onFocus: (panelIds: readonly string[]) => void
}

const STATES = {
  fail: { icon: CircleAlert, look: 'text-red-700' },
  pass: { icon: Check, look: 'text-emerald-700' },
  na: { icon: Minus, look: 'text-ink-soft' },
}

/** What the document was checked against. Without a fault the list is of no interest. */
export function ChecksBar({ checks, rows, onFocus }: Props) {
  const { t } = useI18n()
  // Counts only while nothing has failed, since the title is no button otherwise. The choice is
  // kept, so a list opened by hand is still open once the faults are gone.
  const [isAsked, setAsked] = useState(false)
  // The title button refers to this id only while the list is rendered, as it would otherwise
  // point to nothing.
  const listId = useId()
  const of = (state: DocumentImportCheck['state']) => checks.filter((one) => one.state === state)
  const [failed, passed, na] = [of('fail'), of('pass'), of('na')]
  const hasFailed = failed.length > 0
  const isOpen = hasFailed || isAsked
  // Checks that don't apply are not counted as run. With 1 failed, 4 passed and 1 "na" the title
  // speaks of 1 out of 5 and mentions the sixth separately.
  const ran = failed.length + passed.length
  const head = [
    hasFailed
      ? fillPlaceholders(t.docImportChecksFailed, { failed: failed.length, ran })
      : fillPlaceholders(t.docImportChecksPassed, { passed: passed.length, ran }),
    na.length > 0 && fillPlaceholders(t.docImportChecksNa, { n: na.length }),
  ]
  // Without such checks the second entry is false and has to be dropped, or it would be printed
  // after the dot.
  const title = head.filter(Boolean).join(' · ')
  return (
    <section
      className={cx(
        'rounded-md border px-3 py-1',
        hasFailed ? 'border-red-200 bg-red-50' : 'border-emerald-200 bg-emerald-50',
      )}
    >
      <h3 className="font-semibold">
        {hasFailed ? (
          <span className="flex min-h-8 items-center gap-2 text-red-800">
            <CircleAlert aria-hidden className="size-4 shrink-0" />
            {title}
          </span>
        ) : (
          <button
            type="button"
            aria-expanded={isOpen}
            aria-controls={isOpen ? listId : undefined}
            onClick={() => setAsked(!isAsked)}
            className="coarse:min-h-control flex min-h-8 w-full items-center gap-2 text-left text-emerald-900"
          >
            <ChevronRight
              aria-hidden
              className={cx('size-4 shrink-0 transition-transform', isOpen && 'rotate-90')}
            />
            {title}
          </button>
        )}
      </h3>
      {isOpen && (
        <ul id={listId} className="grid gap-1 pb-2">
          {[...failed, ...passed, ...na].map((check) => {
            const { icon: Icon, look } = STATES[check.state]
            // Ids without a row here are dropped. If none is left, or the check names no rows, the
            // label stays plain text, as there is nowhere to lead to.
            const faulty = rows.filter(({ id }) => check.rowIds?.includes(id))
            return (
              <li key={check.id} className="flex gap-2">
                <Icon aria-hidden className={cx('mt-0.5 size-4 shrink-0', look)} />
                {check.state === 'fail' && faulty.length > 0 ? (
                  <button
                    type="button"
                    onClick={() => onFocus(faulty.map(({ id }) => id))}
                    className="min-w-0 text-left wrap-anywhere text-red-800 underline"
                  >
                    {check.label}
                  </button>
                ) : (
                  <span className="min-w-0 wrap-anywhere">{check.label}</span>
                )}
              </li>
            )
          })}
          {hasFailed && <li className="pt-1 text-red-800">{t.docImportChecksHelp}</li>}
        </ul>
      )}
    </section>
  )
}
