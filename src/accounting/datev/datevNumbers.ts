import { trimmedText } from '../../engine/values'
import type { TextKey } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'

export type DatevNumbers = { adviser: number; client: number; revenue: string; receivables: string }

/** The fields of the settings by which a tax adviser knows the business. */
export type DatevField =
  'datevBeraterNr' | 'datevMandantenNr' | 'datevKontoErloes' | 'datevKontoForderungen'

type Problems = { [field in DatevField]?: TextKey }

const isAccount = (text: string) => /^\d{4,9}$/.test(text) && Number(text) > 0

/**
 * Without right numbers DATEV refuses a file, or books on another account: the length of the revenue
 * account tells it how many digits all accounts have. That of a customer may have one more.
 */
export function readDatevNumbers(settings: AppSettings) {
  const read = (field: DatevField) => trimmedText(settings[field])
  const [adviser, client] = [read('datevBeraterNr'), read('datevMandantenNr')]
  const revenue = read('datevKontoErloes') || '8400'
  const receivables = read('datevKontoForderungen') || '1400'.padEnd(revenue.length, '0')
  const moreDigits = receivables.length - revenue.length
  const isRevenue = isAccount(revenue) && revenue.length <= 8
  const problems: Problems = {
    ...(!(/^\d{4,7}$/.test(adviser) && Number(adviser) > 1000) && {
      datevBeraterNr: 'datevAdviserInvalid',
    }),
    ...(!(/^\d{1,5}$/.test(client) && Number(client) > 0) && {
      datevMandantenNr: 'datevClientInvalid',
    }),
    ...(!isRevenue && { datevKontoErloes: 'datevRevenueInvalid' }),
    ...(isRevenue &&
      !(isAccount(receivables) && (moreDigits === 0 || moreDigits === 1)) && {
        datevKontoForderungen: 'datevReceivablesInvalid',
      }),
  }
  const numbers = { adviser: Number(adviser), client: Number(client), revenue, receivables }
  return { problems, numbers: Object.keys(problems).length === 0 ? numbers : undefined }
}
