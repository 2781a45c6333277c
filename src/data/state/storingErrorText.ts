import { isDatabaseRefusal } from '../quotaErrors'
import { currentTexts } from './currentTexts'

/** Names the full disk, where the database only says that it was aborted. */
export const storingErrorText = (failure: unknown) =>
  isDatabaseRefusal(failure) ? currentTexts().databaseUnavailable : undefined
