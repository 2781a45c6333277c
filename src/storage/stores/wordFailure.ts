import { translateGerman } from '../../locales/translateGerman'
import { isDatabaseRefusal } from '../quotaErrors'
import { currentTexts } from './currentTexts'

/** How the browsers say that code did not come, which is loaded when it is used. */
const MISSING_CODE = /dynamically imported module|importing a module script failed/i

/** Says what to do where the browser only speaks to developers, and what the host says in German. */
export function wordFailure(failure: unknown) {
  // The database only says that it was aborted when the disk is full.
  if (isDatabaseRefusal(failure)) return currentTexts().databaseUnavailable
  if (!(failure instanceof Error)) return undefined
  if (failure instanceof TypeError && MISSING_CODE.test(failure.message)) {
    return currentTexts().programPartMissing
  }
  return translateGerman(failure.message, currentTexts())
}
