import { isDatabaseRefusal } from '../quotaErrors'
import { currentTexts } from './currentTexts'

/** How the browsers say that code did not come, which is loaded when it is used. */
const MISSING_CODE = /dynamically imported module|importing a module script failed/i

/** Says what to do where the browser only speaks to developers. */
export function wordFailure(failure: unknown) {
  // The database only says that it was aborted when the disk is full.
  if (isDatabaseRefusal(failure)) return currentTexts().databaseUnavailable
  return failure instanceof TypeError && MISSING_CODE.test(failure.message)
    ? currentTexts().programPartMissing
    : undefined
}
