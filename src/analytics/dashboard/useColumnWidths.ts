import { useMediaQuery } from '../../ui/useMediaQuery'

type Widths = {
  day: number
  vehicle: number
  plate: number
  type: number
  number: number
  end: number
}

const WIDE: Widths = { day: 7, vehicle: 13, plate: 8, type: 5, number: 8, end: 13 }
const NARROW: Widths = { day: 6.5, vehicle: 9.5, plate: 6.5, type: 4.5, number: 7.5, end: 7 }

/**
 * The tables stand below each other, and so do their columns. A table that has fewer of them joins some;
 * customers get what is left.
 */
export function useColumnWidths() {
  const hasRoom = useMediaQuery('(min-width: 80rem)')
  const widths = hasRoom ? WIDE : NARROW
  const join = (...columns: (keyof Widths)[]) =>
    `${columns.reduce((sum, column) => sum + widths[column], 0)}rem`
  return { hasRoom, join }
}
