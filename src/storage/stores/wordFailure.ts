import { translateGerman } from '../../locales/translateGerman'
import { isCodeMissing } from '../../utils/missingCode'
import { isDatabaseRefusal } from '../quotaErrors'
import { currentTexts } from './currentTexts'

/** Says what to do where the browser only speaks to developers, and what the host says in German. */
export function wordFailure(failure: unknown) {
  // The database only says that it was aborted when the disk is full.
  if (isDatabaseRefusal(failure)) return currentTexts().databaseUnavailable
  if (!(failure instanceof Error)) return undefined
  if (isCodeMissing(failure)) return currentTexts().programPartMissing
  return translateGerman(failure.message, currentTexts())
}
