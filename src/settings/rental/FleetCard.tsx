/*
 * Edits the workshop's rental cars as a list of small forms. FleetCard owns the list and Vehicle
 * draws one car, reporting changes as partial objects without storing anything itself. Each edit
 * builds a new list and writes it whole to the rental settings. The id of the car added last is
 * kept in component state, so that its form can take the focus.
 */
import { Plus, Trash2 } from 'lucide-react'
import { useState } from 'react'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { nameVat } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { FleetVehicle } from '../../records/types/rentalSettings'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/Fields'
import { IconButton } from '../../ui/IconButton'
import { NumberField } from '../../ui/NumberField'
import { TextField } from '../../ui/TextField'
import { generateUUID } from '../../utils/uuid'
import { setRentalSettings, useRentalSettings } from './rentalSettings'

type VehicleProps = {
  vehicle: FleetVehicle
  /** Whoever adds a car goes on with its make. */
  isNew: boolean
  /**
   * Gets just the changed fields; FleetCard merges them into the car with the matching id.
   */
  onChange: (changes: Partial<FleetVehicle>) => void
  onRemove: () => void
}

/**
 * A rate of 0 is shown as an empty field with its placeholder, and clearing the field stores 0
 * again. An unset rate and a rate of zero are therefore the same thing here.
 */
function Vehicle({ vehicle, isNew, onChange, onRemove }: VehicleProps) {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region)
  const currency = getDefaultCurrencyCode(region)
  // Names the car in the remove button's label. Blank parts are dropped before joining, so a car
  // with just a make and a plate gets one space between them, and a new car gives an empty name.
  const name = [vehicle.make, vehicle.model, vehicle.plate].filter(Boolean).join(' ')
  return (
    <li className="border-rule relative rounded-md border p-3 pr-12">
      <Fields columns={3}>
        <TextField
          autoFocus={isNew}
          label={t.mietfahrzeugMake}
          placeholder={t.mietfahrzeugMakePlaceholder}
          value={vehicle.make}
          onChange={(make) => onChange({ make })}
        />
        <TextField
          label={t.mietfahrzeugModel}
          placeholder={t.mietfahrzeugModelPlaceholder}
          value={vehicle.model}
          onChange={(model) => onChange({ model })}
        />
        <TextField
          label={t.mietfahrzeugPlate}
          placeholder={getContactPlaceholders(region).plate}
          value={vehicle.plate}
          onChange={(plate) => onChange({ plate })}
        />
        <TextField
          label={t.mietfahrzeugColourOptional}
          placeholder={t.mietfahrzeugColourPlaceholder}
          value={vehicle.colour}
          onChange={(colour) => onChange({ colour })}
        />
        <NumberField
          className="max-sm:col-span-full"
          label={nameVat(t.mietfahrzeugDailyRateGross, t, region)}
          placeholder="0.00"
          unit={currency}
          min={0}
          fixed
          value={vehicle.dailyRateGross || undefined}
          onChange={(dailyRateGross) => onChange({ dailyRateGross: dailyRateGross ?? 0 })}
        />
      </Fields>
      <span className="absolute top-2 right-2">
        <IconButton
          icon={Trash2}
          label={`${t.mietfahrzeugRemoveVehicle}: ${name}`}
          onClick={onRemove}
        />
      </span>
    </li>
  )
}

export function FleetCard() {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region)
  const { vehicles = [] } = useRentalSettings()
  // Lives as long as the card is mounted. Once the card is opened afresh, no car counts as new and
  // none asks for the focus.
  const [newId, setNewId] = useState<string>()
  // Copies the list because callers may pass a readonly one.
  const store = (next: readonly FleetVehicle[]) => setRentalSettings({ vehicles: [...next] })
  // Cars are matched by id, not by position, and the others are passed on unchanged. An unknown id
  // changes no car.
  const change = (id: string, changes: Partial<FleetVehicle>) =>
    store(vehicles.map((vehicle) => (vehicle.id === id ? { ...vehicle, ...changes } : vehicle)))
  // The id is noted along with the new car, so its form counts as new when it first mounts, which
  // is when autofocus works. The other fields stay unset until something is typed; the rate starts
  // at 0 and so appears empty.
  const add = () => {
    const id = generateUUID()
    setNewId(id)
    store([...vehicles, { id, dailyRateGross: 0 }])
  }
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">
        {t.mietfahrzeugFleetHint} {nameVat(t.mietfahrzeugDailyRateGrossHint, t, region)}
      </p>
      {vehicles.length === 0 && <p>{t.mietfahrzeugNoVehicles}</p>}
      <ul className="space-y-3 empty:hidden">
        {vehicles.map((vehicle) => (
          <Vehicle
            key={vehicle.id}
            vehicle={vehicle}
            isNew={vehicle.id === newId}
            onChange={(changes) => change(vehicle.id, changes)}
            onRemove={() => store(vehicles.filter(({ id }) => id !== vehicle.id))}
          />
        ))}
      </ul>
      <Button icon={Plus} onClick={add}>
        {t.mietfahrzeugAddVehicle}
      </Button>
    </div>
  )
}
