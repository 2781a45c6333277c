/*
 * Shows what a job brought a technician and, where several worked on it, lets that share be
 * changed in place. `ShareCell` switches between the amount and `ShareField`, which holds the
 * typed text and checks it. A valid change closes the field first and then goes to
 * `setTechnicianShare`; the new amount appears once the row brings it. `getShareMark` also serves
 * the legend below the table, so sign and explanation come from one source.
 */
import { Undo2 } from 'lucide-react'
import { type KeyboardEvent, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { IconButton } from '../../ui/IconButton'
import { useRegion } from '../../ui/region'
import { TextBox } from '../../ui/TextBox'
import { showToast } from '../../ui/toasts'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { errorText } from '../../utils/errorText'
import { parseDecimal } from '../../utils/parseDecimal'
import { formatAnalyticsMoney } from '../chartFormat'
import type { TechnicianPayoutRow } from './payoutRows'
import { type ShareChoice, setTechnicianShare } from './technicianActions'

export type ShareMark = { sign: string; legend: TextKey }

/**
 * Each mark is one fixed object, and the legend relies on that: it gathers marks in a `Set`, which
 * would keep duplicates if they were built anew for each row.
 */
const MARKS = {
  overridden: { sign: '†', legend: 'techJobsShareOverriddenLegend' },
  derived: { sign: '‡', legend: 'techJobsShareDerivedLegend' },
  shared: { sign: '*', legend: 'techJobsSharedLegend' },
} as const satisfies { [name: string]: ShareMark }

/** How the value of a shared job came about. */
export function getShareMark(row: TechnicianPayoutRow): ShareMark | undefined {
  // The order matters, as more than one flag may be set: a share set by hand goes before a derived
  // one, and the plain sign for shared jobs is left for those with neither.
  if (row.shareOverridden) return MARKS.overridden
  if (row.shareDerived) return MARKS.derived
  return row.multiTech ? MARKS.shared : undefined
}

type Props = { row: TechnicianPayoutRow; technician: string }

/** What he earned by the job. Where others worked on it too, it can be set. */
export function ShareCell({ row, technician }: Props) {
  const { t } = useI18n()
  const [isEdited, setEdited] = useState(false)
  /** The keyboard goes on where it was, but a click elsewhere leads there. */
  const [wasClosedByKey, setClosedByKey] = useState(false)
  const mark = getShareMark(row)
  const value = formatAnalyticsMoney(row.value, row.currencyCode)
  if (!row.multiTech) return value
  if (isEdited) {
    // Enter, Escape and the reset button close with `true`, and the amount then takes the focus
    // when it mounts again. Leaving the field closes with `false`, so the focus stays where the
    // user has moved it.
    const close = (isByKey: boolean) => {
      setEdited(false)
      setClosedByKey(isByKey)
    }
    return <ShareField row={row} technician={technician} onClose={close} />
  }
  return (
    <>
      {mark && (
        <span title={t[mark.legend]} className="text-ink-soft mr-0.5">
          {mark.sign}
        </span>
      )}
      <button
        type="button"
        // biome-ignore lint/a11y/noAutofocus: it takes the focus back from its field
        autoFocus={wasClosedByKey}
        title={t.techJobsEditShareTitle}
        onClick={() => setEdited(true)}
        className="decoration-ink-soft underline decoration-dotted underline-offset-4"
      >
        {value}
      </button>
    </>
  )
}

function ShareField({ row, technician, onClose }: Props & { onClose: (isByKey: boolean) => void }) {
  const { t } = useI18n()
  const region = useRegion()
  const writeNumber = useWriteNumber()
  const [text, setText] = useState(() => writeNumber(row.value))
  const [isRefused, setRefused] = useState(false)
  // There is something to go back to if the share was set by hand, or if the job has a derived
  // split that this row doesn't follow at present.
  const canReset = row.shareOverridden || (row.hasDerivedMap && !row.shareDerived)

  async function store(choice: ShareChoice) {
    // Closed before the storing starts, so a failure can't be shown in the field and goes to a
    // toast instead. Until the row changes, the cell shows the former amount.
    onClose(true)
    try {
      await setTechnicianShare(row.id, technician, choice)
    } catch (failure) {
      console.error('Technician share edit failed:', failure)
      showToast({ text: errorText(failure), tone: 'error' })
    }
  }

  function commit() {
    const amount = parseDecimal(text, region)
    // Half a cent of leeway absorbs rounding: with a job total of 100, an entry of 100.004 passes
    // and 100.01 is refused. Likewise 33.33 typed over a stored 33.3333 is off by less than 0.005
    // and counts as unchanged; storing it would turn an untouched share into one set by hand. A
    // refused entry leaves the field open until it is corrected.
    if (amount === undefined || amount < 0 || amount > row.jobNetTotal + 0.005) setRefused(true)
    else if (Math.abs(amount - row.value) < 0.005) onClose(true)
    else void store(amount)
  }

  function handleKey(event: KeyboardEvent) {
    // Escape leaves the field, not the dialog around it.
    event.stopPropagation()
    if (event.key === 'Escape') onClose(true)
    // Only Enter stores. Leaving the field in another way closes it and drops what was typed.
    if (event.key !== 'Enter') return
    event.preventDefault()
    commit()
  }

  return (
    <span className="inline-flex items-center">
      {canReset && (
        <IconButton
          size="sm"
          icon={Undo2}
          label={
            row.hasDerivedMap ? t.techJobsShareBackToAssignmentTitle : t.techJobsShareResetTitle
          }
          // The field keeps the focus, or it would close first.
          data-reset-share
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => void store(row.hasDerivedMap ? 'derived' : null)}
        />
      )}
      <TextBox
        autoFocus
        inputMode="decimal"
        align="right"
        aria-label={t.techJobsEditShareTitle}
        value={text}
        isInvalid={isRefused}
        onFocus={(event) => event.target.select()}
        onChange={(event) => {
          setText(event.target.value)
          setRefused(false)
        }}
        onKeyDown={handleKey}
        onBlur={({ relatedTarget }) => {
          if (!relatedTarget?.closest('[data-reset-share]')) onClose(false)
        }}
        className="coarse:h-9 h-7 w-24"
      />
    </span>
  )
}
