import type { AppSettings } from '../../records/types/settings'

export const compactIban = (iban: string | undefined) =>
  (iban ?? '').replace(/\s/g, '').toUpperCase()

/** As banks print it. Another kind of account stays as it was typed. */
export const writeIban = (typed: string | undefined) =>
  hasValidCheckDigits(typed ?? '') ? compactIban(typed).replace(/.{4}(?=.)/g, '$& ') : typed

export const isSwissOrLiechtensteinIban = (iban: string) => /^(CH|LI)/.test(compactIban(iban))

/** The two check digits catch a mistyped account of any country, which no bank would take. */
export function hasValidCheckDigits(typed: string) {
  const iban = compactIban(typed)
  if (isSwissOrLiechtensteinIban(iban) && iban.length !== 21) return false
  if (!/^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/.test(iban)) return false
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) =>
    String(letter.charCodeAt(0) - 55),
  )
  return [...digits].reduce((sum, digit) => (sum * 10 + Number(digit)) % 97, 0) === 1
}

/** Banks keep these institution numbers for payments with a reference. */
function isQrIban(iban: string) {
  const institution = Number(iban.slice(4, 9))
  return institution >= 30_000 && institution <= 31_999
}

type Account = { iban: string; hasReference: boolean }

/**
 * Where the customer is to pay. Nothing when no bill can name the account. Whichever field a QR-IBAN
 * was typed into, it needs a reference, which exists for francs only.
 */
export function findQrAccount(
  settings: Pick<AppSettings, 'qrIban' | 'iban'>,
  currency: string,
): Account | undefined {
  const isFranc = currency === 'CHF'
  const typed = (isFranc && settings.qrIban?.trim()) || settings.iban?.trim() || ''
  const iban = compactIban(typed)
  if (!isSwissOrLiechtensteinIban(iban) || !hasValidCheckDigits(iban)) return undefined
  const hasReference = isQrIban(iban)
  return hasReference && !isFranc ? undefined : { iban, hasReference }
}

/** Settings that keep the bill from being printed; the settings warn of them. */
export const hasNonSwissIban = ({ qrIban, iban }: Pick<AppSettings, 'qrIban' | 'iban'>) =>
  [qrIban, iban].some((account) => account?.trim() && !isSwissOrLiechtensteinIban(account))

export const isCreditorAddressIncomplete = ({
  postalCode,
  city,
}: Pick<AppSettings, 'postalCode' | 'city'>) => !postalCode?.trim() || !city?.trim()
