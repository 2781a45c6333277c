/*
 * Lets the user decide what happens to the customer who comes with a transferred job: link to a
 * known one, create a new one, or neither. The component holds no state; the parent keeps the
 * value, takes its default from getUsualChoice and gets each change through onChange. Match and
 * snapshot decide which options are on offer.
 */
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import {
  isConfidentCustomerMatch,
  type TransferCustomerMatch,
} from '../../records/contacts/customerMatching'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { CustomerSnapshot } from '../../records/types/estimate'
import { RadioGroup, type RadioOption } from '../../ui/RadioGroup'
import { joinSearchDetails } from '../../utils/joinTexts'

export type CustomerKind = 'link' | 'created' | 'none'

type Found = {
  match: TransferCustomerMatch | undefined
  snapshot: CustomerSnapshot | undefined
}

/** Who is surely known is linked; of several who might be meant, none is without asking. */
export function getUsualChoice(match: Found['match'], snapshot: Found['snapshot']): CustomerKind {
  // A match that isn't confident is passed over here, though listOptions still offers it: the user
  // then starts on "created" if there is a snapshot, otherwise on "none".
  if (isConfidentCustomerMatch(match)) return 'link'
  return snapshot ? 'created' : 'none'
}

/**
 * Tells why the match is in doubt. A tier other than these two adds no remark, and ambiguity is
 * noted whatever the tier.
 */
function describeMatch({ customer, tier, ambiguous }: TransferCustomerMatch, t: TextTable) {
  return joinSearchDetails([
    customerDisplayName(customer),
    tier === 'equivalent' ? t.jobTransferCustomerSpellingNote : '',
    tier === 'similar' ? t.jobTransferCustomerSimilarNote : '',
    ambiguous ? t.jobTransferCustomerAmbiguous : '',
  ])
}

/**
 * "none" is there in every case, so the list can't be empty. The other two appear only with the
 * data that they need, which the filter at the end ensures.
 */
function listOptions({ match, snapshot }: Found, t: TextTable): RadioOption<CustomerKind>[] {
  const isSure = isConfidentCustomerMatch(match)
  const options: (RadioOption<CustomerKind> | undefined)[] = [
    match && {
      value: 'link',
      label: isSure ? t.jobTransferCustomerLink : t.jobTransferCustomerMaybe,
      hint: describeMatch(match, t),
    },
    snapshot && {
      value: 'created',
      label: t.jobTransferCustomerCreate,
      hint: customerDisplayName(snapshot) || '—',
    },
    { value: 'none', label: t.jobTransferCustomerNone, hint: t.jobTransferCustomerNoneHint },
  ]
  return options.filter((option) => option !== undefined)
}

type Props = Found & { value: CustomerKind; onChange: (kind: CustomerKind) => void }

export function CustomerChoice({ match, snapshot, value, onChange }: Props) {
  const { t } = useI18n()
  return (
    <RadioGroup
      label={t.jobTransferCustomerTitle}
      options={listOptions({ match, snapshot }, t)}
      value={value}
      onChange={onChange}
    />
  )
}
