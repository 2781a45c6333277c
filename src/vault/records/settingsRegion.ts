import { readStoredSettings } from '../../data/state/settings'

/** For events of the program itself. */
export const settingsRegion = () => readStoredSettings().region || 'CH'
