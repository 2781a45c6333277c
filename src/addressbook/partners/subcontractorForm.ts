import type { TextKey } from '../../locales/types'
import {
  normalizeConsumablesSharePct,
  normalizePaymentModel,
} from '../../records/subPayment/paymentModel'
import { isValidSubPrefix } from '../../records/subWork/subPrefix'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { patchFields } from '../../utils/patchFields'
import { trimTexts } from '../trimTexts'

/** What a part of the form needs: the subcontractor as entered so far, and the way to change him. */
export type SubFormProps = {
  form: SubcontractorRecord
  onChange: (changes: SubcontractorRecord) => void
}

/** Who is new gets the usual rights; what a stored one lacks he was never given. */
export function startSubcontractor(row: SubcontractorRecord): SubcontractorRecord {
  const isNew = row.id === undefined
  const { canCreateRapports = isNew, canEditRapport = false } = row.permissions ?? {}
  return {
    hasZelvano: isNew,
    ...row,
    defaultPaymentModel: {
      type: 'percentage',
      percentageBase: 'net_after_discount',
      subGetsConsumables: true,
      subGetsVorbereitung: true,
      ...row.defaultPaymentModel,
    },
    parkPaymentModel: normalizePaymentModel(row.parkPaymentModel),
    permissions: {
      ...row.permissions,
      canCreateRapports,
      canEditRapport: canEditRapport || canCreateRapports,
    },
  }
}

/** Why the prefix can't stand; numbers under it must tell whose report it is. */
export function checkPrefix(
  { id, assignedRapportPrefix }: SubcontractorRecord,
  all: readonly SubcontractorRecord[],
): TextKey | undefined {
  const prefix = assignedRapportPrefix?.trim()
  if (!prefix) return undefined
  if (!isValidSubPrefix(prefix)) return 'subPrefixInvalid'
  const isTaken = all.some((row) => row.id !== id && row.assignedRapportPrefix === prefix)
  return isTaken ? 'subPrefixCollision' : undefined
}

const TEXTS = [
  'contactPerson',
  'email',
  'phone',
  'mobile',
  'street',
  'postalCode',
  'city',
  'state',
  'country',
  'vatNumber',
  'bankName',
  'iban',
  'swift',
  'notiz',
  'assignedRapportPrefix',
] as const satisfies readonly (keyof SubcontractorRecord)[]

export function finishSubcontractor(
  form: SubcontractorRecord,
  before: SubcontractorRecord,
): SubcontractorRecord {
  const { defaultPaymentModel: model = {}, companyName = '', encryptionKey } = form
  const { currency, subGetsConsumables, subGetsVorbereitung } = model
  const shared: PaymentModel = { currency, subGetsConsumables, subGetsVorbereitung }
  const isOtherKey = encryptionKey !== before.encryptionKey
  return patchFields(form, {
    ...trimTexts(form, TEXTS),
    id: form.id ?? Date.now(),
    companyName: companyName.trim(),
    isActive: form.isActive ?? true,
    defaultPaymentModel: {
      ...model,
      consumablesSharePct: normalizeConsumablesSharePct(model.consumablesSharePct),
    },
    parkPaymentModel: { ...form.parkPaymentModel, ...shared },
    // The partner has to confirm a new key anew.
    ...(isOtherKey && { keyDeliveredAt: undefined, keyConfirmedAt: undefined }),
  })
}
