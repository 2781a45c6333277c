import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { type Column, Table } from '../../ui/Table'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { handleGridKeyDown } from './gridKeys'
import { PanelLines, type PanelLinesProps } from './PanelLines'
import { useStartInGrid } from './useStartInGrid'

type Props = PanelLinesProps & {
  /** Of the table, which also holds what the phone shows in the second line. */
  columns: readonly Column<string>[]
  /** More columns than there is room for, though the screen is no phone's. */
  isCrowded?: boolean
}

/** Where the table has no room for its columns. */
export const useHasLines = () => useMediaQuery('(max-width: 767px)')

/**
 * Where the damage is entered panel by panel: a table, or lines on the phone. The rows are panel
 * ids: each cell looks up its own panel, so a key redraws one row alone.
 */
export function PanelGrid({ columns, isCrowded = false, ...lines }: Props) {
  const { t } = useI18n()
  const isHighlighted = useSettings((settings) => settings.panelRowHighlight !== false)
  const grid = useStartInGrid()
  const hasLines = useHasLines()
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the cells inside
    <div ref={grid} onKeyDown={handleGridKeyDown} className="-mb-px">
      {hasLines || isCrowded ? (
        <PanelLines {...lines} />
      ) : (
        <Table
          label={t.damageInput}
          columns={columns}
          rows={lines.panelIds}
          rowKey={(panelId) => panelId}
          rowClassName={() => (isHighlighted ? 'hover:bg-quiet' : undefined)}
        />
      )}
    </div>
  )
}
