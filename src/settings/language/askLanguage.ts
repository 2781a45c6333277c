import { db } from '../../data/database'
import { readLocalStorage, setLocalStorageSafe } from '../../data/safeLocalStorage'
import { storeSettings, useSettings } from '../../data/state/settings'
import type { UiLanguage } from '../../engine/types'
import { firstLanguageTarget } from './languageTargets'
import { regionDocumentLanguage } from './regionDocumentLanguage'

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

/** Gives the language of the documents where it is another one. */
export function chooseFirstLanguage(language: UiLanguage) {
  const main = regionDocumentLanguage(useSettings.getState().region, language)
  const documentLanguage = main === language ? undefined : main
  storeSettings((now) => ({
    ...now,
    language,
    ...(documentLanguage && { documentLanguage, documentLanguageOfRegion: true }),
  }))
  rememberAsked()
  firstLanguageTarget.close()
  return documentLanguage
}
