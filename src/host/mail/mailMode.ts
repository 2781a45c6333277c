import type { AppSettings } from '../../records/types/settings'
import { isAndroid } from '../detect'
import { smtpPasswordOf } from './mailPasswords'

/** On Android the phone's mail app sends, unless the user wants it otherwise. */
export const usesMailApp = ({ androidEmailMode }: Pick<AppSettings, 'androidEmailMode'>) =>
  isAndroid() && androidEmailMode !== 'smtp'

const hasAccount = ({ smtpEnabled, smtpHost, smtpUser }: AppSettings) =>
  Boolean(smtpEnabled && smtpHost && smtpUser)

export const isSmtpConfigured = (settings: AppSettings) =>
  hasAccount(settings) && smtpPasswordOf(settings) !== ''

/** A browser forgets it with the tab, and another device has never known it. */
export const lacksOnlyPassword = (settings: AppSettings) =>
  hasAccount(settings) && smtpPasswordOf(settings) === ''
