import { readStoredSettings } from '../../storage/stores/settings'

/** For events of the program itself. */
export const settingsRegion = () => readStoredSettings().region || 'CH'
