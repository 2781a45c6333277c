import type { QrBillData, QrBillParty } from './billData'
import { cleanQrField } from './cleanQrField'

/** The carry for each sum of the check digit. */
const MOD10_RECURSIVE_TABLE = [0, 9, 4, 6, 8, 2, 7, 1, 3, 5]

function mod10RecursiveCheckDigit(digits: string) {
  const carry = [...digits].reduce(
    (sum, digit) => MOD10_RECURSIVE_TABLE[(sum + Number(digit)) % 10] ?? 0,
    0,
  )
  return (10 - carry) % 10
}

/** By the letter of a half, the bank tells the insurer's payment from the customer's. */
const HALVES: { readonly [letter: string]: string } = { A: '1', B: '2' }

export function buildQrReference(invoiceNumber: string) {
  const digits = invoiceNumber.replace(/\D/g, '')
  const half = HALVES[invoiceNumber.trim().slice(-1)]
  const reference = half
    ? half + digits.slice(-25).padStart(25, '0')
    : digits.slice(-26).padStart(26, '0')
  return `${reference}${mod10RecursiveCheckDigit(reference)}`
}

/** A number behind the last blank is the house number. */
export function splitStreetAndBuildingNumber(street = '') {
  const [, name = street, buildingNumber = ''] =
    /^(.*\S)\s+(\d+\s?[a-z]?)$/i.exec(street.trim()) ?? []
  return { street: name.trim(), buildingNumber }
}

function partyLines(party: QrBillParty | undefined) {
  if (!party) return Array<string>(7).fill('')
  const { street, buildingNumber } = splitStreetAndBuildingNumber(party.street)
  const place = [party.postalCode, party.city, party.country]
  return ['S', party.name, street, cleanQrField(buildingNumber, 16), ...place]
}

export const messageOf = ({ invoiceLabel, invoiceNumber }: QrBillData) =>
  cleanQrField(`${invoiceLabel} ${invoiceNumber}`, 140)

/** What the code says, line by line, as the Swiss payment standard has it. */
export const buildQrBillPayload = (bill: QrBillData) =>
  [
    'SPC',
    '0200',
    '1',
    bill.creditorIban,
    ...partyLines(bill.creditor),
    // Payments go to nobody else in the end.
    ...partyLines(undefined),
    bill.amount.toFixed(2),
    bill.currency,
    ...partyLines(bill.debtor),
    bill.useQrReference ? 'QRR' : 'NON',
    bill.useQrReference ? buildQrReference(bill.invoiceNumber) : '',
    messageOf(bill),
    'EPD',
  ].join('\r\n')
