import type { AuftraggeberCustomerRecord } from '../types/auftraggeber'
import type { CustomerSnapshot } from '../types/estimate'
import { getAttachOverride } from './auftraggeberCustomers'

/** The customer's report has his discount, the insurer's has none. */
type Variant = 'kunde' | 'versicherung'

type AttachPrefs = { readonly [variant in Variant]?: boolean | undefined }

/** Who decided which reports a principal's customer gets: this business, the principal, or nobody. */
export type AttachSource = 'override' | 'delegation' | 'snapshot' | 'default'

type Customer = Pick<CustomerSnapshot, 'attachRapportKunde' | 'attachRapportVersicherung'>

function readFlags(customer: Customer | null | undefined): AttachPrefs | undefined {
  const { attachRapportKunde: kunde, attachRapportVersicherung: versicherung } = customer ?? {}
  return kunde === undefined && versicherung === undefined ? undefined : { kunde, versicherung }
}

export function resolveSubAttachPrefs(
  row: AuftraggeberCustomerRecord | undefined,
  snapshot?: Customer | null,
): { prefs: AttachPrefs | undefined; source: AttachSource } {
  const choices = [
    { prefs: row && getAttachOverride(row), source: 'override' },
    { prefs: readFlags(row), source: 'delegation' },
    { prefs: readFlags(snapshot), source: 'snapshot' },
  ] as const
  return choices.find(({ prefs }) => prefs) ?? { prefs: undefined, source: 'default' }
}

/** What of it the customer will get: one report always goes out. */
export function listSentVariants(resolved: ReturnType<typeof resolveSubAttachPrefs>) {
  const { mandatoryVariant, optional } = resolveAttachVariants(true, resolved)
  const isSent = (variant: Variant) =>
    variant === mandatoryVariant || optional.some((one) => one.variant === variant && one.preTicked)
  return { kunde: isSent('kunde'), versicherung: isSent('versicherung') }
}

/** Which report always goes to the customer, and which others are offered with it. */
export function resolveAttachVariants(
  hasDiscount: boolean,
  { prefs, source }: ReturnType<typeof resolveSubAttachPrefs>,
): {
  mandatoryWithDiscount: boolean
  mandatoryVariant: Variant
  optional: { variant: Variant; preTicked: boolean }[]
} {
  // Without a discount all reports are the same.
  if (!hasDiscount) {
    return { mandatoryWithDiscount: false, mandatoryVariant: 'kunde', optional: [] }
  }
  const getsInsurers = prefs?.versicherung === true
  // What a job brought along alone never drops the customer's own report.
  const isDecided = source === 'override' || source === 'delegation'
  if (getsInsurers && prefs.kunde === false && isDecided) {
    return {
      mandatoryWithDiscount: false,
      mandatoryVariant: 'versicherung',
      optional: [{ variant: 'kunde', preTicked: false }],
    }
  }
  return {
    mandatoryWithDiscount: true,
    mandatoryVariant: 'kunde',
    optional: [{ variant: 'versicherung', preTicked: getsInsurers }],
  }
}
