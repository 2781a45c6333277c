/*
 * Offers a principal's customers for choosing while the address book is open on behalf of one of
 * its jobs. The request comes from addressBookTarget, the record from the store.
 */
import { useI18n } from '../../locales/LocaleProvider'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import { addressBookTarget, type ContactKind } from '../../state/addressBookTarget'
import { useMasterLists } from '../../storage/stores/masterLists'
import { AuftraggeberCustomerList } from './AuftraggeberCustomerList'

/** Above the own customers, when one is chosen for a job of a principal. */
export function PrincipalCustomers({ query, kind }: { query: string; kind: ContactKind }) {
  const { t } = useI18n()
  const wanted = addressBookTarget.use()?.principal
  const principal = useMasterLists(({ auftraggeber }) =>
    auftraggeber.find(({ id }) => id === wanted?.id),
  )
  // Both are checked: without a request the lookup compares ids with undefined and could match a
  // record that has none.
  if (!wanted || !principal) return null
  function select(customer: AuftraggeberCustomerRecord) {
    // Closing first is fine for the callback, because wanted was read during render and still
    // holds it.
    addressBookTarget.close()
    wanted?.onSelect(customer)
  }
  return (
    <div className="border-rule max-h-1/2 shrink-0 overflow-y-auto border-b px-4 py-2">
      <AuftraggeberCustomerList {...{ principal, query, kind }} onSelect={select} />
      <h3 className="pt-2 font-semibold">{t.eigeneKunden}</h3>
    </div>
  )
}
