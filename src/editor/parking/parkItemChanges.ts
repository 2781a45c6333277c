/*
 * Builds and changes the list of parking damage without touching the list or items it is given.
 * Except for listItems, which reads the job, the functions know nothing of the store, so callers
 * have to put the result back into the job.
 */
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { sanitizeObjectArray, trimmedText } from '../../engine/values'
import type { JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { shortRandomId } from '../../utils/shortRandomId'

type Items = readonly ParkDamageItem[]

export const listItems = (job: JobPayload) =>
  sanitizeObjectArray<ParkDamageItem>(job.parkDamageItems, [])

/**
 * Only the item's name is trimmed, so the name passed in must be trimmed already.
 */
export const isOnPanel = (panelName: string) => (item: ParkDamageItem) =>
  trimmedText(item.panelName) === panelName

export const createItem = (panelName: string, isCustomPanel: boolean): ParkDamageItem => ({
  id: shortRandomId(),
  panelName,
  ...(isCustomPanel && { isCustomPanel }),
  descriptors: ['Drücktechnik'],
  note: '',
  priceCHF: 0,
  dentCount: 1,
})

export const patchItems = (
  items: Items,
  isMeant: (item: ParkDamageItem) => boolean,
  patch: Partial<ParkDamageItem>,
) => items.map((item) => (isMeant(item) ? patchFields(item, patch) : item))

const insertAfter = (items: Items, item: ParkDamageItem | undefined, added: ParkDamageItem) => {
  // The item is found by identity. A mere copy of it gives -1 + 1 = 0 and would put the new entry
  // first, while no item at all puts it last.
  const place = item ? items.indexOf(item) + 1 : items.length
  return items.toSpliced(place, 0, added)
}

export const duplicateItem = (items: Items, item: ParkDamageItem, id: string) =>
  insertAfter(items, item, { ...item, id })

/** Another dent on the same panel, which is painted and described as a whole. */
export function addDentToPanel(items: Items, panelName: string, id: string) {
  const lines = items.filter(isOnPanel(panelName))
  const blank: ParkDamageItem = {
    ...(lines[0] ?? { panelName, descriptors: [], note: '' }),
    id,
    priceCHF: 0,
    dentCount: 1,
    bvatMerkmale: [],
  }
  const dent = patchFields(blank, {
    bvatSize: undefined,
    repairResult: undefined,
    repairResultReasons: undefined,
  })
  return insertAfter(items, lines.at(-1), dent)
}

/** Puts removed entries back to where they stood, among what has been entered since. */
export function putItemsBack(
  items: Items,
  before: Items,
  isRemoved: (item: ParkDamageItem) => boolean,
) {
  const restored = [...items]
  // Going upwards lets each index count those already put back: with b and c removed from a, b, c,
  // d and e added since, b enters a, d, e at 1, then c at 2.
  before.forEach((item, index) => {
    if (isRemoved(item)) restored.splice(index, 0, item)
  })
  return restored
}

export const toggleWord = (words: readonly string[] | null | undefined, word: string) => {
  const list = words ?? []
  return list.includes(word) ? list.filter((one) => one !== word) : [...list, word]
}
