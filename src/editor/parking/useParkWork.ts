import { getParkWorkUnit, readsParkHours } from '../../engine/parking/parkWorkText'
import { writeNumberText } from '../../ui/numberText'
import { useRegion } from '../../ui/region'

/** Writes work units, or hours where the region reads those, as the fields beside them do. */
export function useParkWork() {
  const region = useRegion()
  const isInHours = readsParkHours(region)
  const rules = { region, decimals: isInHours ? 2 : 1 }
  const toUnits = (aw: number) => (isInHours ? aw / 10 : aw)
  return {
    unit: getParkWorkUnit(region),
    write: (aw: number) => writeNumberText(toUnits(aw), rules, true),
    /** For the figures of a table, which are whole but for hours. */
    writeShort: (aw: number) => writeNumberText(toUnits(aw), rules, isInHours),
  }
}
