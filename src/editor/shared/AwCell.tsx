import { Check, Pencil, RotateCcw, TriangleAlert } from 'lucide-react'
import { type Ref, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { changeOpenJob, useOpenJob } from '../../state/openJob'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { TypedNumberField } from './TypedNumberField'
import { useWorkText } from './useWorkText'

type Props = {
  panelId: string
  panelName: string
  aw: number
  /** Set by hand, or read from a document. */
  source: 'tariff' | 'manual' | 'imported'
  isOutOfTariff: boolean
  /** Undefined goes back to the tariff. */
  onChange: (manualAW: number | undefined) => void
  /** Stands behind the figure where no column head names it. */
  unit?: string
}

/** One panel at a time, in whichever editor. */
function editAw(panelId: string | null) {
  changeOpenJob(useOpenJob.getState().session, { editingAWPanel: panelId })
}

/** The work units of a panel. A press lets the user set them by hand. */
export function AwCell(props: Props) {
  const isEditing = useOpenJob((job) => job.editingAWPanel === props.panelId)
  const takesFocusBack = useRef(false)
  if (isEditing) {
    return <AwField {...props} onKeyboardEnd={() => (takesFocusBack.current = true)} />
  }
  const focusAfterEditing = (figure: HTMLButtonElement | null) => {
    if (figure && takesFocusBack.current) figure.focus()
    takesFocusBack.current = false
  }
  return <AwFigure {...props} ref={focusAfterEditing} />
}

function AwFigure(props: Props & { ref: Ref<HTMLButtonElement> }) {
  const { panelId, panelName, aw, source, isOutOfTariff, unit, ref } = props
  const { t } = useI18n()
  const remark = isOutOfTariff
    ? t.outOfTariffTooltip
    : { tariff: '', manual: t.awManuallyAdjusted, imported: t.docImportManualAwImported }[source]
  const write = useWorkText()
  const figure = write(aw)
  return (
    <button
      ref={ref}
      type="button"
      title={remark || t.awEdit}
      aria-label={[`${panelName}: ${figure}`, remark, t.awEdit].filter(Boolean).join(', ')}
      onClick={() => editAw(panelId)}
      className={cx(FIGURE, (remark || source !== 'tariff') && 'text-orange-700')}
    >
      <Pencil
        aria-hidden
        className="text-ink-soft size-3 opacity-0 group-hover/aw:opacity-100 group-focus-visible/aw:opacity-100"
      />
      {isOutOfTariff && <TriangleAlert aria-hidden className="size-3.5" />}
      {remark && !isOutOfTariff && <span aria-hidden>*</span>}
      {figure}
      {unit && ` ${unit}`}
    </button>
  )
}

function AwField({
  panelName,
  aw,
  source,
  onChange,
  onKeyboardEnd,
}: Props & { onKeyboardEnd: () => void }) {
  const { t } = useI18n()
  const [before] = useState(source === 'tariff' ? undefined : aw)
  const end = () => editAw(null)
  return (
    // Where the column is narrow it covers what stands before it.
    <span className="bg-accent-soft coarse:h-control z-1 flex h-7 shrink-0 items-center justify-end gap-1 pl-2 max-md:pl-9">
      <IconButton
        icon={RotateCcw}
        size="sm"
        label={t.awReset}
        tabIndex={-1}
        // Acts before the field loses the focus and with it these buttons.
        onMouseDown={(event) => event.preventDefault()}
        onClick={() => {
          onChange(undefined)
          end()
        }}
      />
      {/* To press it is to leave the field. */}
      <IconButton icon={Check} size="sm" label={t.save} tabIndex={-1} />
      <TypedNumberField
        autoFocus
        className="ml-0! w-16"
        look="cell"
        aria-label={`${panelName}, ${t.awEdit}`}
        value={aw}
        onChange={onChange}
        onLeave={end}
        onKeyDown={(event) => {
          if (event.key !== 'Enter' && event.key !== 'Escape') return
          // The figure takes the focus, and this key must not press it again.
          event.preventDefault()
          if (event.key === 'Enter' && event.currentTarget.dataset.unreadable) return
          if (event.key === 'Escape') onChange(before)
          onKeyboardEnd()
          end()
        }}
      />
    </span>
  )
}

const FIGURE =
  'group/aw -mx-2 inline-flex h-7 items-center gap-1 rounded-md border border-transparent px-[7px] font-semibold tabular-nums hover:border-rule-strong coarse:-my-2 coarse:h-control'
