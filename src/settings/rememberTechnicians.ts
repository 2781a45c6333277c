/*
 * Adds technician names newly typed on a job to the lists in the settings, and stores nothing when
 * there is no new list to keep.
 */
import { personFullName } from '../records/contacts/personFullName'
import { addNewTechnicianNames, technicianNamesNotIn } from '../records/jobs/technicianNames'
import { storeSettings, useSettings } from '../storage/stores/settings'

/** Names typed on a job are offered on the next one. */
export function rememberTechnicians(field: string, previous: string | undefined) {
  // Read directly from the store, since this runs outside a component.
  const settings = useSettings.getState()
  const names = technicianNamesNotIn(field, previous)
  const technicians = addNewTechnicianNames(settings.technicians, names, personFullName(settings))
  if (technicians) storeSettings((now) => ({ ...now, technicians }))
}

/**
 * Works on a separate list and, unlike rememberTechnicians, does not pass along the full name from
 * the settings.
 */
export function rememberDemontageTechnicians(field: string, previous: string | undefined) {
  const names = technicianNamesNotIn(field, previous)
  const list = addNewTechnicianNames(useSettings.getState().demontageTechnicians, names)
  if (list) storeSettings((now) => ({ ...now, demontageTechnicians: list }))
}
