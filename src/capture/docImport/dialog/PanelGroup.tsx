/*
 * Shows panels with their dent counts in a table, as an open sheet or folded away. With isConflict
 * a second column holds the counts of the job beside those of the document, and the user picks one
 * of the two; the decision goes to review.choose under the id of the panel. The focused ids come
 * from the parent: they colour their rows, open a folded group that contains one of them, and
 * scroll to the first.
 */
import { TriangleAlert } from 'lucide-react'
import { useEffect, useRef } from 'react'
import type { DentCounts } from '../../../engine/hail/panelAw'
import { useI18n } from '../../../locales/LocaleProvider'
import { Badge } from '../../../ui/Badge'
import { cx } from '../../../ui/cx'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { ImportedMarker } from '../documentTypes'
import type { Decision, PanelRow } from '../plan/importPlan'
import { ManualAw } from './ManualAw'
import { PickButton } from './PickButton'
import { Sheet } from './Sheet'
import type { Review } from './useDocumentImport'

type Props = {
  title: string
  rows: readonly PanelRow[]
  review: Review
  /**
   * Ids of the rows to point out. Their order matters, since the view scrolls to the first one.
   */
  focused: readonly string[]
  isConflict?: boolean
  isFolded?: boolean
}

export function PanelGroup({ title, rows, isFolded, isConflict, ...group }: Props) {
  // An empty group leaves no heading behind, so callers can pass a filtered list without looking
  // at its length.
  if (rows.length === 0) return null
  const table = <PanelTable {...group} title={title} rows={rows} isConflict={isConflict} />
  if (!isFolded) {
    return (
      <Sheet title={title} count={rows.length} isAmber={isConflict}>
        {table}
      </Sheet>
    )
  }
  // While no focused row is inside, open is undefined at each render. React sees no change in it
  // then and leaves the group as the user has folded or unfolded it.
  return (
    <details
      // A row that a check leads to can't stay hidden.
      open={rows.some(({ id }) => group.focused.includes(id)) || undefined}
      className="border-rule overflow-clip rounded-md border"
    >
      <summary className="bg-quiet coarse:min-h-control cursor-pointer px-3 py-2 font-semibold">
        {title} <span className="font-normal tabular-nums">{rows.length}</span>
      </summary>
      {table}
    </details>
  )
}

function PanelTable({ title, rows, review, focused, isConflict }: Omit<Props, 'isFolded'>) {
  const { t } = useI18n()
  // The sizes stand in the same order as in writeCounts, so that heading and figures match.
  const sizes = [t.dentSmall, t.dentMedium, t.dentLarge].join(' / ')
  return (
    <table aria-label={title} className="w-full">
      <thead className="text-ink-soft text-xs">
        <tr className="border-rule border-b">
          <th className={cx(HEAD, 'text-left')}>{t.panel}</th>
          <th className={cx(HEAD, FIGURE_HEAD)}>
            {isConflict && <span className="block">{t.docImportColDocument}</span>}
            {sizes}
          </th>
          {isConflict && <th className={cx(HEAD, FIGURE_HEAD)}>{t.docImportColCurrent}</th>}
        </tr>
      </thead>
      <tbody>
        {rows.map((row) => (
          <Row
            key={row.id}
            row={row}
            review={review}
            isConflict={isConflict}
            isFocused={focused.includes(row.id)}
            isFirstFocused={focused[0] === row.id}
          />
        ))}
      </tbody>
    </table>
  )
}

/**
 * This constant and the other class names further down are read only when a component renders. The
 * module has been evaluated by then, so they can stand below the functions that use them.
 */
const HEAD = 'px-3 py-1.5 align-bottom font-medium'

/** As narrow as the figures, so that those of document and job stand side by side. */
const FIGURE_HEAD = 'w-px text-right sm:whitespace-nowrap'

/**
 * Three small dents, one medium and no large one are written as 3 / 1 / 0.
 */
const writeCounts = ({ small, medium, large }: DentCounts) => `${small} / ${medium} / ${large}`

type RowProps = {
  row: PanelRow
  review: Review
  isConflict: boolean | undefined
  isFocused: boolean
  isFirstFocused: boolean
}

function Row({ row, review, isConflict, isFocused, isFirstFocused }: RowProps) {
  const { t } = useI18n()
  const line = useRef<HTMLTableRowElement>(null)
  // The effect runs after mounting and when the flag changes, not at every render, so a choice
  // made elsewhere in the review doesn't pull the view back here. A folded group has already been
  // opened in the same commit, so the row has a place to scroll to.
  useEffect(() => {
    if (isFirstFocused) line.current?.scrollIntoView({ block: 'center', behavior: 'smooth' })
  }, [isFirstFocused])
  // The mapped type asks for a text for each marker, so a marker added to ImportedMarker doesn't
  // compile until it is named here. The badges below follow the keys of newFlags and don't look at
  // the values.
  const flags: { [Marker in ImportedMarker]: string } = {
    aluminium: t.aluminium,
    glueTech: t.klebetechnik,
    vordrucken: t.vordrucken,
  }
  // Replaces the decision for this row alone; the spreads carry over the other panels and all
  // other choices.
  const decide = (decision: Decision) =>
    review.choose((now) => ({ ...now, panels: { ...now.panels, [row.id]: decision } }))
  // A missing panel can't be decided on: its document counts are struck through, the cell for the
  // job stays empty and ManualAw is left out. Otherwise a conflict turns the document counts into
  // a button. On the side of the job, a new part is named as such in place of its counts.
  return (
    <tr
      ref={line}
      title={row.sourceLabel}
      className={cx('border-rule align-top not-last:border-b', isFocused && 'bg-red-50')}
    >
      <td className="px-3 py-1">
        <span className="flex min-h-6 flex-wrap items-center gap-x-2 gap-y-1">
          {isConflict && <TriangleAlert aria-hidden className="size-4 shrink-0 text-amber-700" />}
          <span className="font-medium">{review.job.labelForPanel(row.id)}</span>
          {Object.keys(row.newFlags).map((flag) => (
            <Badge key={flag} tone="sky">
              + {flags[flag as ImportedMarker]}
            </Badge>
          ))}
          {row.manualAW !== undefined && (
            <Badge tone="amber">
              {fillPlaceholders(t.docImportManualAwBadge, { aw: row.manualAW.toFixed(1) })}
            </Badge>
          )}
        </span>
        {row.isMissing && <p className="text-xs text-amber-800">{t.docImportPanelMissing}</p>}
        {!row.isMissing && <ManualAw row={row} review={review} />}
      </td>
      <td className={FIGURES}>
        {row.conflict && !row.isMissing ? (
          <PickButton isPicked={row.decision === 'take'} onClick={() => decide('take')}>
            {writeCounts(row.document)}
          </PickButton>
        ) : (
          <span className={cx('inline-block py-0.5', row.isMissing && 'line-through')}>
            {writeCounts(row.document)}
          </span>
        )}
      </td>
      {isConflict && (
        <td className={FIGURES}>
          {!row.isMissing && (
            <PickButton isPicked={row.decision === 'keep'} onClick={() => decide('keep')}>
              {row.isNewPart ? t.neuTeil : writeCounts(row.current)}
            </PickButton>
          )}
        </td>
      )}
    </tr>
  )
}

const FIGURES = 'whitespace-nowrap px-3 py-1 text-right tabular-nums'
