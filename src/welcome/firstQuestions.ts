import { addAlert } from '../dialogs/notice'
import { createTarget } from '../state/createTarget'
import { db } from '../storage/database'
import { readLocalStorage, setLocalStorageSafe } from '../storage/safeLocalStorage'

const LANGUAGE_KEY = 'xqb_pdr_lang_prompt_done'
const WELCOME_KEY = 'xqb_pdr_onboarding_shown'

export const firstLanguageTarget = createTarget<true>()

/** With the reason when the demo data were chosen there, and did not come. */
export const welcomeTarget = createTarget<{ failure?: string | undefined }>()

const isMarked = (key: string) => readLocalStorage(key) !== null

/** Once, on a new installation: whoever has jobs already works in a language and a region. */
export async function askFirstQuestions(demoFailure?: string) {
  if (!isMarked(WELCOME_KEY)) {
    // Without the database there is more to say than this.
    const jobs = await db.estimates.count().catch(() => undefined)
    if (jobs) setLocalStorageSafe(LANGUAGE_KEY, '1')
    if (jobs === 0 && isMarked(LANGUAGE_KEY)) return welcomeTarget.open({ failure: demoFailure })
    if (jobs === 0) firstLanguageTarget.open(true)
  }
  if (demoFailure) addAlert(demoFailure)
}

export function endLanguageQuestion() {
  setLocalStorageSafe(LANGUAGE_KEY, '1')
  firstLanguageTarget.close()
  // Another window may have been answered.
  if (!isMarked(WELCOME_KEY)) welcomeTarget.open({})
}

export function endWelcome() {
  setLocalStorageSafe(WELCOME_KEY, '1')
  welcomeTarget.close()
}
