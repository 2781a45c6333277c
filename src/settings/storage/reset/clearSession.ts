import { clearStorage } from '../../../data/emptiedStorage'
import { clearStoredCredentials } from '../../../host/secrets/credentials'

/** What a window keeps for itself. */
export function clearSession() {
  clearStorage(sessionStorage)
  return clearStoredCredentials()
}
