import { clearStoredCredentials } from '../../../host/secrets/credentials'
import { clearStorage } from '../../../storage/emptiedStorage'

/** What a window keeps for itself. */
export function clearSession() {
  clearStorage(sessionStorage)
  return clearStoredCredentials()
}
