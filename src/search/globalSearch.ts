import { createTarget } from '../state/createTarget'
import { isLayerOpen } from '../ui/isLayerOpen'

/** On screen while it is set. */
export const globalSearch = createTarget<true>()

/** A dialog is answered first: what the search leads to would lie behind it. */
export function openGlobalSearch() {
  if (!isLayerOpen()) globalSearch.open(true)
}
