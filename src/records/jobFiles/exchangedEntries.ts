import { groupBy } from '../../engine/groupBy'
import type { TextKey } from '../../locales/types'
import { pickFields } from '../../utils/pickFields'
import { VEHICLE_LABELS } from '../jobs/jobFields'
import type { JobPayload, Vehicle } from '../types/estimate'
import type { ExchangedEntries } from '../types/partnerWork'

/** What both workshops can enter while a car is away. Two fields of one name are one entry. */
const LABELS = {
  ...VEHICLE_LABELS,
  notiz: 'notiz',
  documentDate: 'dokumentdatum',
} as const satisfies { readonly [name: string]: TextKey }

type Name = keyof typeof LABELS

const ENTRIES = groupBy(Object.keys(LABELS) as Name[], (name): TextKey => LABELS[name])

export const pickExchangedEntries = (payload: JobPayload = {}): ExchangedEntries =>
  pickFields(payload, ['vehicle', 'notiz', 'documentDate'])

/** Without a value, which comes last, the name of an extra field says nothing. */
function readEntry({ vehicle, ...others }: ExchangedEntries, names: readonly Name[]) {
  const texts: { readonly [Key in Name]?: string | undefined } = { ...vehicle, ...others }
  const parts = names.map((name) => texts[name]?.trim() ?? '')
  return parts.at(-1) ? parts.filter(Boolean).join(': ') : ''
}

type Sides = {
  own: ExchangedEntries
  reported: ExchangedEntries
  /** As the two workshops had them last. Older releases noted none: then all that is here stays. */
  before: ExchangedEntries | undefined
}

function compareEntries({ own, reported, before }: Sides) {
  return [...ENTRIES].map(([label, names]) => {
    const [here, there] = [readEntry(own, names), readEntry(reported, names)]
    const last = before && readEntry(before, names)
    const isTaken = there !== '' && (here === '' || here === last)
    const isDisputed = !isTaken && there !== '' && there !== here && there !== last
    return { label, names, here, there, isTaken, isDisputed }
  })
}

/** The entries that stay, though the other workshop has changed them too. */
export const findDisputedEntries = (sides: Sides) =>
  compareEntries(sides).filter(({ isDisputed }) => isDisputed)

/** Whether the other workshop has yet to hear of an entry. */
export const hasOwnEntries = (sides: Omit<Sides, 'before'>) =>
  compareEntries({ ...sides, before: undefined }).some(({ here, there }) => here !== there)

/**
 * The entries of a job once a report was taken over: those that were changed here stay, and no empty one
 * takes the place of another.
 */
export function mixEntries(sides: Sides): ExchangedEntries {
  const { own, reported } = sides
  const taken = compareEntries(sides).flatMap(({ names, isTaken }) => (isTaken ? names : []))
  const isOfCar = (name: Name): name is keyof Vehicle => name in VEHICLE_LABELS
  const vehicle = {
    ...reported.vehicle,
    ...own.vehicle,
    ...pickFields(reported.vehicle ?? {}, taken.filter(isOfCar)),
  }
  return {
    vehicle: own.vehicle || reported.vehicle ? vehicle : undefined,
    notiz: (taken.includes('notiz') ? reported : own).notiz,
    documentDate: (taken.includes('documentDate') ? reported : own).documentDate,
  }
}
