/*
 * Connects the shared car drawing, sills included, to parking damage: panels are marked by id, but
 * a click reports the stored name and whether the panel is custom, so callers needn't translate
 * ids.
 */
import { getPanelDisplayLabel, isCustomParkPanel } from '../../records/jobs/parkPanels'
import { CarDrawing } from '../shared/CarDrawing'

type Props = {
  usedPanelIds: ReadonlySet<string>
  /** Gets the name under which damages store the panel. */
  onPanelClick: (panelName: string, isCustom: boolean) => void
  width?: string | undefined
}

export function ParkingCarDiagram({ usedPanelIds, onPanelClick, width }: Props) {
  return (
    <CarDrawing
      hasSills
      width={width}
      markedPanelIds={usedPanelIds}
      onPick={(id) => onPanelClick(getPanelDisplayLabel(id), isCustomParkPanel(id))}
    />
  )
}
