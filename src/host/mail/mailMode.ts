import type { AppSettings } from '../../records/types/settings'
import { isAndroid } from '../detect'

/** On Android the phone's mail app sends, unless the user wants it otherwise. */
export const usesMailApp = ({ androidEmailMode }: Pick<AppSettings, 'androidEmailMode'>) =>
  isAndroid() && androidEmailMode !== 'smtp'

export const isSmtpConfigured = ({ smtpEnabled, smtpHost, smtpUser, smtpPass }: AppSettings) =>
  Boolean(smtpEnabled && smtpHost && smtpUser && smtpPass)

/** A browser forgets it with the tab, and another device has never known it. */
export const lacksOnlyPassword = (settings: AppSettings) =>
  !settings.smtpPass && isSmtpConfigured({ ...settings, smtpPass: 'any' })
