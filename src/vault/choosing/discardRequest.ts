/** Outlives the reload of this window, and is of no other one. */
const KEY = '_zelvano_discard'

/** The next start of this window gives up what is stored here, before anything else can write. */
export const requestDiscard = () => sessionStorage.setItem(KEY, 'true')

/** Counts once. Every start asks, also where the browser refuses the storage. */
export function takeDiscardRequest() {
  try {
    const isRequested = sessionStorage.getItem(KEY) !== null
    sessionStorage.removeItem(KEY)
    return isRequested
  } catch {
    return false
  }
}
