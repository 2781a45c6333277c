import { useMediaQuery } from '../ui/useMediaQuery'
import type { RowParts } from './rowParts'
import { useSelection } from './selection'

/** Rows have no room for their buttons, or there is no pointer that would call them up. */
const HANDHELD = '(width < 64rem), (pointer: coarse)'

export const useIsHandheld = () => useMediaQuery(HANDHELD)

const isHandheld = () => matchMedia(HANDHELD).matches

/**
 * In the office one selects for what can be done with several jobs; on the phone also to reach the
 * buttons of a single one.
 */
export const canSelect = ({ batch }: RowParts) => batch.length > 0 || isHandheld()

/** Once the first is selected, a finger that touches a row means its box. */
export const isSelectingByTap = () => useSelection.getState().isSelecting && isHandheld()
