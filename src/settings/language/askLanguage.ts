import { db } from '../../data/database'
import { readLocalStorage, setLocalStorageSafe } from '../../data/safeLocalStorage'
import { storeSettings, useSettings } from '../../data/state/settings'
import { UI_LANGUAGES_BY_REGION } from '../../engine/regions/regions'
import type { UiLanguage } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import { firstLanguageTarget } from './languageTargets'

const ASKED_KEY = 'xqb_pdr_lang_prompt_done'
/** Older versions asked in their welcome. */
const WELCOMED_KEY = 'xqb_pdr_onboarding_shown'

const rememberAsked = () => setLocalStorageSafe(ASKED_KEY, '1')

/** Once, on a new installation: whoever has jobs already works in a language. */
export async function askFirstLanguage() {
  if ([ASKED_KEY, WELCOMED_KEY].some((key) => readLocalStorage(key))) return
  // Without the database there is more to say than this.
  const jobs = await db.estimates.count().catch(() => undefined)
  if (jobs === 0) firstLanguageTarget.open(true)
  else if (jobs) rememberAsked()
}

/** Customers get their documents in the language of the region, whatever the user reads. */
export function chooseFirstLanguage(language: UiLanguage) {
  const { region } = useSettings.getState()
  const [main] = ownEntry(UI_LANGUAGES_BY_REGION, region || 'CH') ?? ['de' as const]
  const documentLanguage = main !== undefined && main !== language ? main : undefined
  storeSettings((now) => ({ ...now, language, ...(documentLanguage && { documentLanguage }) }))
  rememberAsked()
  firstLanguageTarget.close()
  return documentLanguage
}
