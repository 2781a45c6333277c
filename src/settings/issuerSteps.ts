import { hasValidCheckDigits } from '../documents/qrBill/account'
import { getRegionConfig } from '../engine/regions/regions'
import { trimmedText } from '../engine/values'
import type { TextKey } from '../locales/types'
import { getIssuerName } from '../records/contacts/issuerName'
import type { AppSettings } from '../records/types/settings'
import type { SettingsTab } from './settingsCard'

export type SettingsStep = {
  tab: SettingsTab
  section: string
  label: TextKey
  value: string | undefined
  /** The value stands there by default, or is mistyped: somebody has to look at it. */
  isOpen?: boolean
}

/** The number that an invoice with VAT has to name. */
function getTaxNumber({ region, vatNumber, abnNumber, steuernummer }: AppSettings) {
  if (region === 'AU') return trimmedText(abnNumber)
  // In Germany either will do.
  return trimmedText(vatNumber) || (region === 'DE' ? trimmedText(steuernummer) : '')
}

/** Without these an invoice doesn't say who asks for the money, and where it is to go. */
export function listIssuerSteps(settings: AppSettings): SettingsStep[] {
  const { region = 'CH', iban, qrIban, accountNumber, mwstPflichtig } = settings
  const number = getRegionConfig(region)?.businessRegistration.find(({ required }) => required)
  const isAustralian = region === 'AU'
  const ownIban = trimmedText(iban) || trimmedText(qrIban)
  const account = isAustralian ? trimmedText(accountNumber) : ownIban
  return [
    { tab: 'betrieb', section: 'company', label: 'company', value: getIssuerName(settings) },
    {
      tab: 'finanzen',
      section: 'bank',
      label: isAustralian ? 'accountNumberLabel' : 'iban',
      value: account,
      isOpen: !isAustralian && !hasValidCheckDigits(account),
    },
    ...(mwstPflichtig !== false && number
      ? [
          {
            tab: 'finanzen',
            section: 'taxes',
            label: number.labelKey as TextKey,
            value: getTaxNumber(settings),
          } as const,
        ]
      : []),
  ]
}
