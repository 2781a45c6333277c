import type { DentPanelRr, DentServiceChoice } from '../../../engine/parking/dentTable'
import { asList, sanitizeObjectArray, trimmedText } from '../../../engine/values'
import type { JobPayload } from '../../../records/types/estimate'
import { patchFields } from '../../../utils/patchFields'
import { shortRandomId } from '../../../utils/shortRandomId'

export type Dent = NonNullable<JobPayload['parkDentItems']>[number]
export type RrItem = { itemId?: string; hours?: number | null }

const listDents = (job: JobPayload) => sanitizeObjectArray<Dent>(job.parkDentItems, [])
const listRr = (job: JobPayload) => sanitizeObjectArray<DentPanelRr>(job.parkDentPanelRR, [])
export const listServices = (job: JobPayload) =>
  sanitizeObjectArray<DentServiceChoice>(job.parkDentServices, [])

const isOnPanel = (name: string) => (entry: { panelName?: string }) =>
  trimmedText(entry.panelName) === name

/** In the order of their first dents. Removal work without a dent is billed too, so it stays in sight. */
export function listDentPanels(job: JobPayload): string[] {
  const rr = listRr(job).filter(({ items }) => asList(items).length > 0)
  return [...new Set([...listDents(job), ...rr].map(({ panelName }) => trimmedText(panelName)))]
}

export const listPanelDents = (job: JobPayload, name: string) =>
  listDents(job).filter(isOnPanel(name))

export const listPanelRr = (job: JobPayload, name: string): RrItem[] =>
  listRr(job)
    .filter(isOnPanel(name))
    .flatMap(({ items }) => sanitizeObjectArray<RrItem>(items, []))

const changeDents = (job: JobPayload, change: (dents: Dent[]) => Dent[]): JobPayload => ({
  ...job,
  parkDentItems: change(listDents(job)),
})

export const addDent = (job: JobPayload, dent: Dent) =>
  changeDents(job, (dents) => [...dents, dent])

export const patchDent = (job: JobPayload, id: string | undefined, patch: Partial<Dent>) =>
  changeDents(job, (dents) =>
    dents.map((dent) => (dent.id === id ? patchFields(dent, patch) : dent)),
  )

/** The copy stands right after its model. */
export const duplicateDent = (job: JobPayload, dent: Dent, id = shortRandomId()) =>
  changeDents(job, (dents) => dents.flatMap((one) => (one === dent ? [one, { ...one, id }] : one)))

/** With the last dent of a panel goes its removal work, which would be billed unseen. */
export function removeDent(job: JobPayload, dent: Dent): JobPayload {
  const name = trimmedText(dent.panelName)
  const changed = changeDents(job, (dents) => dents.filter((one) => one !== dent))
  return listPanelDents(changed, name).length > 0 ? changed : setPanelRr(changed, name, [])
}

/** Puts back one dent with the removal work that went with it, among what was entered since. */
export function restoreDent(job: JobPayload, dent: Dent, before: JobPayload): JobPayload {
  const name = trimmedText(dent.panelName)
  const place = listDents(before).indexOf(dent)
  const restored = changeDents(job, (dents) => dents.toSpliced(place, 0, dent))
  const lost = listPanelRr(before, name)
  const hadLast = listPanelDents(before, name).length === 1
  return hadLast ? setPanelRr(restored, name, [...lost, ...listPanelRr(job, name)]) : restored
}

/** A panel has one entry, and none without positions. */
export function setPanelRr(job: JobPayload, name: string, items: RrItem[]): JobPayload {
  const others = listRr(job).filter((entry) => !isOnPanel(name)(entry))
  const parkDentPanelRR = items.length > 0 ? [...others, { panelName: name, items }] : others
  return { ...job, parkDentPanelRR }
}

export const addRrItem = (job: JobPayload, name: string, item: RrItem) =>
  setPanelRr(job, name, [...listPanelRr(job, name), item])

/** What was switched off stays in the list, so that a service of the job's own keeps its name. */
export function toggleService(job: JobPayload, serviceId: string, enabled: boolean): JobPayload {
  const services = listServices(job)
  const isKnown = services.some((one) => one.serviceId === serviceId)
  const parkDentServices = isKnown
    ? services.map((one) => (one.serviceId === serviceId ? { ...one, enabled } : one))
    : [...services, { serviceId, enabled }]
  return { ...job, parkDentServices }
}

export const addOwnService = (job: JobPayload, customLabel: string, customValue: number) => ({
  ...job,
  parkDentServices: [
    ...listServices(job),
    { serviceId: `custom-${shortRandomId()}`, enabled: true, customLabel, customValue },
  ],
})

export const removeService = (job: JobPayload, serviceId: string) => ({
  ...job,
  parkDentServices: listServices(job).filter((one) => one.serviceId !== serviceId),
})
