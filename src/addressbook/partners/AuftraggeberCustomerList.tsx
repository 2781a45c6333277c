/*
 * Lists the customers of one principal, narrowed by kind and search text, and lets the user pick,
 * edit, hide or merge them. Rows come from the master lists, so a stored change shows up without
 * any reloading. Hidden customers are archived rows that appear only on request. Editing and
 * merging happen in dialogs, each open as long as its state holds a row or a group.
 */
import { Eye, EyeOff, Pencil } from 'lucide-react'
import { useMemo, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import {
  type DuplicateGroup,
  findAuftraggeberCustomerDuplicates,
  nameAuftraggeberCustomer,
} from '../../records/contacts/auftraggeberCustomers'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { resolveSubAttachPrefs } from '../../records/contacts/customerReports'
import { personFullName } from '../../records/contacts/personFullName'
import { matchesWords } from '../../records/search/matchesWords'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { ContactKind } from '../../state/addressBookTarget'
import { onSaveAuftraggeberCustomer } from '../../storage/contacts/saveRecords'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { joinSearchDetails } from '../../utils/joinTexts'
import { archiveRow } from '../archiveRecords'
import { AuftraggeberCustomerEditor } from './AuftraggeberCustomerEditor'
import { AuftraggeberCustomerMergeDialog } from './AuftraggeberCustomerMergeDialog'
import { listPrincipalCustomers } from './listPrincipalCustomers'

type Row = AuftraggeberCustomerRecord

type Props = {
  principal: AuftraggeberRecord
  /** Without one all of them. */
  kind?: ContactKind
  query?: string
  /** Takes one for the job that is being entered. */
  onSelect?: (row: Row) => void
}

/** The customers whom a principal has sent. They are its own and not in the address book. */
export function AuftraggeberCustomerList({ principal, kind, query = '', onSelect }: Props) {
  const { t } = useI18n()
  const all = useMasterLists((lists) => lists.auftraggeberCustomers)
  // Stays the same array while the user types a search, which spares the search for duplicates
  // below from running again with every letter.
  const own = useMemo(
    () => listPrincipalCustomers(all, principal.id, kind),
    [all, principal.id, kind],
  )
  // Looks through all customers of this principal and kind, whatever the search text is.
  const duplicates = useMemo(() => findAuftraggeberCustomerDuplicates(own), [own])
  const [showsHidden, setShowsHidden] = useState(false)
  const [edited, setEdited] = useState<Row>()
  // Takes the first group only. The notice counts all of them, and the next one moves up once the
  // store no longer yields this one.
  const [merged, setMerged] = useState<DuplicateGroup>()

  // Still contains hidden customers; they are filtered out when the rows are drawn.
  const found = own.filter((row) =>
    matchesWords([row.company, row.firstName, row.surname, row.email], query),
  )
  // Counted without regard to the search, so the number at the checkbox may be higher than the
  // rows that it reveals.
  const hidden = own.filter(({ archivedAt }) => archivedAt)
  // Nothing found means no section at all, not even a heading. If only hidden customers match, the
  // section stays, or there would be no checkbox to show them with. It has to come after the
  // hooks, which must run in every render.
  if (found.length === 0) return null
  return (
    <section className="grid gap-2">
      <div className="flex flex-wrap items-center justify-between gap-x-4">
        <h3 className="font-semibold">{`${t.aufKunden} ${principal.companyName ?? ''}`}</h3>
        {hidden.length > 0 && (
          <Checkbox
            label={`${t.aufCustShowHidden} (${hidden.length})`}
            checked={showsHidden}
            onChange={setShowsHidden}
          />
        )}
      </div>
      {duplicates.length > 0 && (
        <Notice
          action={
            <Button size="sm" onClick={() => setMerged(duplicates[0])}>
              {t.aufMergeReview}
            </Button>
          }
        >
          {writeCount(t, 'aufCustDuplicatesFound', duplicates.length)}
        </Notice>
      )}
      <ul>
        {found
          .filter(({ archivedAt }) => !archivedAt || showsHidden)
          .map((row) => (
            <CustomerRow key={row.id} {...{ row, onSelect }} onEdit={() => setEdited(row)} />
          ))}
      </ul>
      {edited && <AuftraggeberCustomerEditor row={edited} onClose={() => setEdited(undefined)} />}
      {merged && (
        <AuftraggeberCustomerMergeDialog group={merged} onClose={() => setMerged(undefined)} />
      )}
    </section>
  )
}

type RowProps = { row: Row; onSelect: Props['onSelect']; onEdit: () => void }

/**
 * One customer with his actions. Only a visible one can be picked or edited; a hidden one has to
 * be shown again first.
 */
function CustomerRow({ row, onSelect, onEdit }: RowProps) {
  const { t } = useI18n()
  const label = nameAuftraggeberCustomer(row)
  const isHidden = Boolean(row.archivedAt)
  // The person is a detail of its own only where a company name is there too. A company customer
  // without one, or a private customer, gets no separate person here.
  const person = isCompanyCustomer(row) && row.company ? personFullName(row) : ''
  const content = (
    <>
      <span className="font-medium">{label}</span>
      <span className="text-ink-soft">
        {joinSearchDetails([person, row.city, describeAttachments(row, t)])}
      </span>
    </>
  )
  function toggleHidden() {
    // Without an id there is no row that could be archived.
    if (row.id === undefined) return
    // Showing again stores a copy without the archive time, while hiding goes through archiveRow,
    // which also gets the label.
    if (isHidden) onSaveAuftraggeberCustomer({ ...row, archivedAt: undefined })
    else archiveRow('auftraggeberCustomers', { id: row.id, label })
  }
  // Without onSelect the same content stands in plain text, so that nothing looks clickable where
  // nobody is choosing.
  return (
    <li
      className={cx('border-rule flex min-h-10 items-center border-t', isHidden && 'text-ink-soft')}
    >
      {onSelect && !isHidden ? (
        <button
          type="button"
          onClick={() => onSelect(row)}
          className="hover:bg-quiet flex min-h-10 min-w-0 flex-1 flex-wrap items-center gap-x-3 text-left"
        >
          {content}
        </button>
      ) : (
        <span className="flex min-w-0 flex-1 flex-wrap items-center gap-x-3">{content}</span>
      )}
      {!isHidden && <IconButton size="sm" icon={Pencil} label={t.aufCustEdit} onClick={onEdit} />}
      <IconButton
        size="sm"
        icon={isHidden ? Eye : EyeOff}
        label={isHidden ? t.aufCustUnhide : t.aufCustHide}
        onClick={toggleHidden}
      />
    </li>
  )
}

/** Which reports this customer gets, where somebody decided it. */
function describeAttachments(row: Row, t: TextTable) {
  // No preferences means that nobody decided, and nothing is said. Without the insurer's report
  // only the customer is named, whatever his own setting is.
  const { prefs } = resolveSubAttachPrefs(row)
  if (!prefs) return ''
  if (!prefs.versicherung) return `${t.subAttachSectionTitle}: ${t.subAttachInfoKunde}`
  // A missing setting for the customer counts as yes; only an explicit false leaves the insurer
  // alone. With the insurer on and the customer undefined, both are named.
  const isBoth = prefs.kunde !== false
  return `${t.subAttachSectionTitle}: ${isBoth ? t.subAttachInfoBoth : t.subAttachInfoVersicherung}`
}
