import { customerMatchNameFolded, type Named } from '../contacts/customerMatchNames'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
  ReceivedDelegation,
} from '../types/auftraggeber'

/** Customers whom a principal has handed over, without a report by now. The oldest first. */
export const listOpenDelegations = ({ pendingDelegations = [] }: AuftraggeberRecord) =>
  pendingDelegations.filter(({ usedAt }) => !usedAt)

/** Also for a person it is one text. */
const foldName = ({ customerName: company = '' }: ReceivedDelegation) =>
  customerMatchNameFolded({ customerType: 'company', company })

/**
 * By which delegation a new report is paid. As soon as it names a customer, that of another one says
 * nothing about it.
 */
export function pickDelegation(principal: AuftraggeberRecord, customer: Named | undefined) {
  const name = customer ? customerMatchNameFolded(customer) : ''
  return listOpenDelegations(principal).find(
    (delegation) => name === '' || ['', name].includes(foldName(delegation)),
  )
}

/** The customer who was handed over, as the list of his principal knows him. */
export const findDelegatedCustomer = (
  rows: readonly AuftraggeberCustomerRecord[],
  { id }: AuftraggeberRecord,
  delegation: ReceivedDelegation,
) =>
  rows.find(
    (row) =>
      row.auftraggeberId === id &&
      !row.archivedAt &&
      customerMatchNameFolded(row) === foldName(delegation),
  )

/** An open delegation allows the report, whatever else the principal allows. */
export const mayReportFor = (principal: AuftraggeberRecord) =>
  !principal.permissions ||
  principal.permissions.canCreateRapports === true ||
  listOpenDelegations(principal).length > 0
