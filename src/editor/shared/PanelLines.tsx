import { memo, type ReactNode, useCallback, useState } from 'react'
import { flushSync } from 'react-dom'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'
import type { Column } from '../../ui/Table'

export type PanelLinesProps = {
  panelIds: readonly string[]
  /** The line of each panel: its name, what is typed most, its work. */
  lineColumns: readonly Column<string>[]
  /** The second line, which only the panel in use has. */
  renderTools?: (panelId: string) => ReactNode
}

/** The whole car on one screen of the phone. */
export function PanelLines({ panelIds, lineColumns, renderTools }: PanelLinesProps) {
  const { t } = useI18n()
  const [idInUse, setIdInUse] = useState<string>()
  /** The line stays under the finger while the one above it closes. */
  const use = useCallback((panelId: string, line: HTMLElement) => {
    const { top } = line.getBoundingClientRect()
    flushSync(() => setIdInUse(panelId))
    scrollBy({ top: line.getBoundingClientRect().top - top, behavior: 'instant' })
  }, [])
  return (
    <>
      <div aria-hidden className={cx(HEAD, LINE)} style={placeColumns(lineColumns)}>
        {lineColumns.map(({ id, align, header }) => (
          <span key={id} className={cx(align === 'right' && 'text-right')}>
            {header}
          </span>
        ))}
      </div>
      <ul aria-label={t.damageInput}>
        {panelIds.map((panelId) => (
          <PanelLine
            key={panelId}
            {...{ panelId, lineColumns, renderTools }}
            isInUse={panelId === idInUse}
            onUse={use}
          />
        ))}
      </ul>
    </>
  )
}

type LineProps = Omit<PanelLinesProps, 'panelIds'> & {
  panelId: string
  isInUse: boolean
  onUse: (panelId: string, line: HTMLElement) => void
}

const PanelLine = memo(function PanelLine({
  panelId,
  lineColumns,
  renderTools,
  isInUse,
  onUse,
}: LineProps) {
  const use = isInUse
    ? undefined
    : ({ currentTarget }: { currentTarget: HTMLElement }) => onUse(panelId, currentTarget)
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: for the keyboard the focus of a field does it
    <li
      onFocus={use}
      onClick={use}
      data-in-use={isInUse || undefined}
      className="group/line border-rule data-in-use:bg-accent-soft isolate border-b"
    >
      <div className={cx('min-h-12', LINE)} style={placeColumns(lineColumns)}>
        {lineColumns.map(({ id, align, cell }) => (
          <div key={id} className={cx('min-w-0', align === 'right' && 'text-right')}>
            {cell(panelId)}
          </div>
        ))}
      </div>
      {isInUse && renderTools && (
        <div className="flex gap-1.5 px-4 pb-2">{renderTools(panelId)}</div>
      )}
    </li>
  )
})

const placeColumns = (columns: readonly Column<string>[]) => ({
  gridTemplateColumns: columns.map(({ width = 'minmax(0, 1fr)' }) => width).join(' '),
})

const LINE = 'grid items-center gap-x-1 px-4'

const HEAD =
  'sticky top-(--sticky-top,0px) z-10 border-rule border-y bg-quiet py-1 font-medium text-ink-soft text-xs'
