import { createContext, useContext } from 'react'

/** The region whose way of writing numbers and days the fields follow. The frame sets it once. */
export const RegionContext = createContext<string>('CH')

/** Stands between day, month and year. The frame sets it too, as lists and papers have it. */
export const DaySignContext = createContext('.')

export function useRegion() {
  return useContext(RegionContext)
}
