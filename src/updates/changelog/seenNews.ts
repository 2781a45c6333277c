/*
 * Remembers the build whose news were told; any other stored version, older or newer, counts as
 * not seen.
 */
import { readLocalStorage, setLocalStorageSafe } from '../../storage/safeLocalStorage'
import { APP_BUILD_VERSION } from '../../utils/version'

const CHANGELOG_SEEN_KEY = 'xqb_pdr_changelog_seen_version'

export const areNewsSeen = () => readLocalStorage(CHANGELOG_SEEN_KEY) === APP_BUILD_VERSION

export const noteNewsSeen = () => setLocalStorageSafe(CHANGELOG_SEEN_KEY, APP_BUILD_VERSION)
