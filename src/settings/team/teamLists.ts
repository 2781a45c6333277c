/*
 * Adds and removes people and sets their rates, returning settings without changing the ones
 * passed in. Names are compared in normalized form, while the lists keep the spelling that was
 * entered. The removal list also maintains a default person.
 */
import { normalizeTechnicianName } from '../../engine/technicians/technicians'
import type { AppSettings } from '../../records/types/settings'

export type TeamField = 'technicians' | 'demontageTechnicians'

/** By person; a rate serves every spelling of a name. */
export type RateField = 'technicianPayoutPercent' | 'demontageHourlyRate' | 'demontagePayoutPercent'

const isSamePerson = (one: string | undefined, other: string) =>
  normalizeTechnicianName(one) === normalizeTechnicianName(other)

export function addPerson(settings: AppSettings, field: TeamField, name: string): AppSettings {
  const list = settings[field] ?? []
  // Returns the same object, so adding a known person changes nothing.
  if (list.some((known) => isSamePerson(known, name))) return settings
  const isDefault = field === 'demontageTechnicians' && !settings.defaultDemontageTechniker
  return {
    ...settings,
    [field]: [...list, name],
    ...(isDefault && { defaultDemontageTechniker: name }),
  }
}

/** The rates stay, for whoever comes back. */
export function removePerson(settings: AppSettings, field: TeamField, index: number): AppSettings {
  const name = settings[field]?.[index] ?? ''
  const list = settings[field]?.filter((_, position) => position !== index) ?? []
  // If the default person leaves, the first one remaining takes over. An empty list leaves an
  // empty string, which addPerson treats as no default, so the next person added gets it.
  const wasDefault =
    field === 'demontageTechnicians' && isSamePerson(settings.defaultDemontageTechniker, name)
  return {
    ...settings,
    [field]: list,
    ...(wasDefault && { defaultDemontageTechniker: list[0] ?? '' }),
  }
}

export function setRate(
  settings: AppSettings,
  field: RateField,
  name: string,
  rate: number | undefined,
): AppSettings {
  // Takes out the former entry first, so an undefined rate deletes it instead of storing
  // undefined.
  const { [normalizeTechnicianName(name)]: _former, ...others } = settings[field] ?? {}
  const rates = rate === undefined ? others : { ...others, [normalizeTechnicianName(name)]: rate }
  return { ...settings, [field]: rates }
}
