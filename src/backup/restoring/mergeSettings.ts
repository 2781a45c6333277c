import type { AppSettings } from '../../records/types/settings'

/** What concerns the device or its folder: where a file comes from, none of it is true here. */
const OF_DEVICE =
  /^(last[A-Z]|experimental|companion|android|settingsUpdatedAt|photoStorage|docScanKeyProvider)|(Done(V\d+)?|PromptShown)$/

const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length)

/**
 * On a new device the settings of the file count, with the next numbers, but for what was `changed`
 * since the restore began. Elsewhere they only fill what is empty: a file that was fetched for one lost
 * job would print last year's IBAN.
 */
export function mergeSettings(
  now: AppSettings,
  file: AppSettings,
  changed: AppSettings = now,
): AppSettings {
  const told = Object.entries(file).filter(
    ([name]) => !OF_DEVICE.test(name) && isEmpty(changed[name as keyof AppSettings]),
  )
  return { ...now, ...Object.fromEntries(told) }
}
