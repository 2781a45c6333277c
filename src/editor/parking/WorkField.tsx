/*
 * A number field for stored work. Most regions see the figure as it is; where work is read in
 * hours, it is divided by ten on the way in and multiplied by ten on the way out, so the job keeps
 * one scale.
 */
import type { ComponentProps } from 'react'
import { round2 } from '../../engine/money'
import { getParkWorkUnit, readsParkHours } from '../../engine/parking/parkWorkText'
import { useRegion } from '../../ui/region'
import { TypedNumberField } from '../shared/TypedNumberField'

type Props = Omit<ComponentProps<typeof TypedNumberField>, 'value' | 'unit'> & {
  /** As the job stores it. */
  value: number | undefined
}

/** Work units, or hours where the region counts in those. */
export function WorkField({ value, onChange, ...field }: Props) {
  const region = useRegion()
  const unit = getParkWorkUnit(region)
  if (!readsParkHours(region)) {
    return <TypedNumberField {...field} unit={unit} value={value} onChange={onChange} />
  }
  // A stored 15 shows as 1.5, and typing 2 stores 20. Undefined passes through both ways, so an
  // emptied field does not turn into 0.
  return (
    <TypedNumberField
      {...field}
      fixed
      unit={unit}
      value={value === undefined ? undefined : value / 10}
      onChange={(hours) => onChange(hours === undefined ? undefined : round2(hours * 10))}
    />
  )
}
