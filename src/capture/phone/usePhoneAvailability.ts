import { isCompanionAvailable } from '../../host/companion/companion'
import { useSettings } from '../../storage/stores/settings'

/** Whether photos can come from a phone, and the user wants to see that way. */
export const usePhoneAvailability = () =>
  useSettings((settings) => !settings.photoCompanionDisabled) && isCompanionAvailable()
