/*
 * Warns while a new customer is being entered that one of the same name is already in the address
 * book, and offers to show that one. The form is compared with the stored customers through
 * findNamesake; the button hands the record found to onOther, and the caller decides what happens
 * then.
 */
import { useDeferredValue, useMemo } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { getCustomerPhone } from '../../records/contacts/customerPhone'
import type { CustomerRecord } from '../../records/types/customer'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { joinSearchDetails } from '../../utils/joinTexts'
import { findNamesake } from './customerForm'

type Props = { form: CustomerRecord; onOther: (customer: CustomerRecord) => void }

/** Nobody needs to be entered twice. */
export function Namesake({ form, onOther }: Props) {
  const { t } = useI18n()
  const { customers } = useMasterLists()
  // Typing never waits for a search among thousands.
  const searched = useDeferredValue(form)
  // While typing, React first renders with the previous searched value. The memo then returns the
  // earlier result without searching again, and without it the deferral would save nothing.
  const namesake = useMemo(() => findNamesake(searched, customers), [searched, customers])
  if (!namesake) return null
  return (
    <Notice
      title={t.jobTransferCustomerMaybe}
      action={
        <Button size="sm" onClick={() => onOther(namesake)}>
          {t.show}
        </Button>
      }
    >
      {joinSearchDetails([
        customerDisplayName(namesake),
        namesake.deliveryAddress?.city,
        getCustomerPhone(namesake),
      ])}
    </Notice>
  )
}
