import { createTarget } from '../app/state/createTarget'
import { db } from '../data/database'
import { readLocalStorage, setLocalStorageSafe } from '../data/safeLocalStorage'

const LANGUAGE_KEY = 'xqb_pdr_lang_prompt_done'
const WELCOME_KEY = 'xqb_pdr_onboarding_shown'

export const firstLanguageTarget = createTarget<true>()

export const welcomeTarget = createTarget<true>()

const isMarked = (key: string) => readLocalStorage(key) !== null

/** Once, on a new installation: whoever has jobs already works in a language and a region. */
export async function askFirstQuestions() {
  if (isMarked(WELCOME_KEY)) return
  // Without the database there is more to say than this.
  const jobs = await db.estimates.count().catch(() => undefined)
  if (jobs) setLocalStorageSafe(LANGUAGE_KEY, '1')
  if (jobs !== 0) return
  if (isMarked(LANGUAGE_KEY)) welcomeTarget.open(true)
  else firstLanguageTarget.open(true)
}

export function endLanguageQuestion() {
  setLocalStorageSafe(LANGUAGE_KEY, '1')
  firstLanguageTarget.close()
  // Another window may have been answered.
  if (!isMarked(WELCOME_KEY)) welcomeTarget.open(true)
}

export function endWelcome() {
  setLocalStorageSafe(WELCOME_KEY, '1')
  welcomeTarget.close()
}
