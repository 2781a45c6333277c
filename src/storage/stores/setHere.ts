import type { RegionCode } from '../../engine/types'
import { defaultSettings } from '../../records/defaultSettings'
import type { AppSettings } from '../../records/types/settings'
import { changedFields } from '../../utils/changedFields'
import { changeRegion } from './changeRegion'
import { currentTexts } from './currentTexts'
import { readStoredSettings } from './settings'
import { upgradeSettings } from './upgradeSettings'

/** As they are before anybody has entered anything, in the region and language of the given ones. */
export function newBusinessSettings({ region = 'CH', language }: AppSettings) {
  const begun = { ...defaultSettings(), ...(language && { language }) }
  return upgradeSettings(changeRegion(begun, region as RegionCode), currentTexts().kunde)
}

/** What nobody likes to type again. */
export function hasOwnSettings() {
  const { street, iban, logo, smtpUser } = readStoredSettings()
  return [street, iban, logo, smtpUser].some(Boolean)
}

/** False and 0 are an answer, and null means "without limit". */
export const isUnset = (value: unknown) =>
  value === undefined || value === '' || (Array.isArray(value) && value.length === 0)

/** What somebody has entered on this device, whenever that was. */
export function findSetHere(settings: AppSettings): Partial<AppSettings> {
  // The program gives itself that identity as soon as one is asked for.
  const { subSenderId: _, ...changed } = changedFields(newBusinessSettings(settings), settings)
  return Object.fromEntries(Object.entries(changed).filter(([, value]) => !isUnset(value)))
}
