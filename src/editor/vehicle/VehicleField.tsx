import type { Vehicle } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { TextField } from '../../ui/TextField'
import { changeVehicle, isInCapitals } from './changeVehicle'

type Props = {
  name: keyof Vehicle
  label: string
  placeholder?: string
  hint?: string | undefined
  autoFocus?: boolean
  className?: string
}

export function VehicleField({ name, ...field }: Props) {
  const value = useOpenJob((job) => job.currentEstimate.vehicle?.[name])
  return (
    <TextField
      {...field}
      autoCapitalize={isInCapitals(name) ? 'characters' : undefined}
      spellCheck={!isInCapitals(name)}
      value={value}
      onChange={(text) => changeVehicle(name, text)}
    />
  )
}
