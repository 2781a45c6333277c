import { writeNumberText } from './numberText'
import { useRegion } from './region'

/** Writes a number as the fields do, with the comma of the region. */
export function useWriteNumber() {
  const region = useRegion()
  return (number: number) => writeNumberText(number, { region, decimals: 2 }, false)
}
