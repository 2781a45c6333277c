import type { TextTable } from '../locales/types'
import type { RentalExcess, RentalIncluded } from './types/rentalSettings'

/** `freeText` names another way of payment. */
export function rentalPaymentMethodLabel(
  method: string | null | undefined,
  freeText: string | null | undefined,
  t: TextTable,
): string | undefined {
  switch (method) {
    case 'cash':
      return t.rentalPaymentCash
    case 'invoice_renter':
      return t.rentalPaymentInvoiceRenter
    case 'invoice_insurance':
      return t.rentalPaymentInvoiceInsurance
    case 'other':
      return freeText?.trim() || t.rentalPaymentOther
    default:
      return undefined
  }
}

/** What the renter pays himself, by kind of damage and driver. */
export const rentalExcessCategories = (
  t: TextTable,
): { key: keyof RentalExcess; label: string }[] => [
  { key: 'haftpflicht', label: t.mietfahrzeugExcessHaftpflicht },
  { key: 'neulenker', label: t.mietfahrzeugExcessNeulenker },
  { key: 'under25', label: t.mietfahrzeugExcessUnder25 },
  { key: 'vollkasko', label: t.mietfahrzeugExcessVollkasko },
]

/** What comes with the car, in the order in which it is always told. */
export const rentalInsuranceOptions = (
  t: TextTable,
): { key: keyof RentalIncluded; label: string }[] => [
  { key: 'unlimitedKm', label: t.mietfahrzeugIncludedUnlimitedKm },
  { key: 'haftpflicht', label: t.mietfahrzeugIncludedHaftpflicht },
  { key: 'vollkasko', label: t.mietfahrzeugIncludedVollkasko },
  { key: 'insassen', label: t.mietfahrzeugIncludedInsassen },
  { key: 'assistance', label: t.mietfahrzeugIncludedAssistance },
]
