import { CarDrawing } from '../shared/CarDrawing'

type Props = {
  /** Panels whose price or hours are set, 0 included. */
  valuedPanelIds: ReadonlySet<string>
  onPanelClick: (panelId: string) => void
  activePanelId?: string | undefined
  width?: string
}

/** Stands beside a list with a field for each panel; a click leads to the panel's field. */
export function HailCarDiagram({ valuedPanelIds, onPanelClick, ...look }: Props) {
  return <CarDrawing {...look} markedPanelIds={valuedPanelIds} onPick={onPanelClick} />
}
