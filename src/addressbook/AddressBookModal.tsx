/*
 * Shows the address book as a dialog with a search, tabs for the kinds of contacts, and a list
 * over which a card or a form can open. The kind and the deferred search text go into useContacts,
 * which gives back the tab and its rows; the marked row is kept by id and looked up in them on
 * each render. Clicks, the Enter key and the hints for an empty result all end in open, which
 * either chooses a customer or shows a pane. A closing form may report a saved id, and the book
 * then moves to that contact.
 */
import { BookUser, Plus } from 'lucide-react'
import { type ReactNode, useDeferredValue, useId, useMemo, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { PartyId } from '../records/types/stamp'
import { type AddressBookTarget, addressBookTarget } from '../state/addressBookTarget'
import { useMasterLists } from '../storage/stores/masterLists'
import { Button } from '../ui/Button'
import { Checkbox } from '../ui/Checkbox'
import { Dialog } from '../ui/Dialog'
import { IconButton } from '../ui/IconButton'
import { Tabs } from '../ui/Tabs'
import { useIsPhone } from '../ui/useMediaQuery'
import { ContactList } from './ContactList'
import { ContactSearch } from './ContactSearch'
import type { Contact, ContactTab } from './contactTab'
import { chooseCustomer } from './customers/customerActions'
import { ContactsMenu } from './import/ContactsMenu'
import { NothingFound } from './NothingFound'
import {
  findContacts,
  findFirstKind,
  findHits,
  findSaved,
  getOnlyHit,
  isCustomerTab,
  useContacts,
  useContactTabs,
} from './useContacts'

/** All contacts of the business; opened from a job, it gives this its customer. */
export function AddressBookModal() {
  // The dialog exists only while there is a target, so its state begins anew each time the book is
  // opened.
  const target = addressBookTarget.use()
  return target && <AddressBook target={target} />
}

/** What lies over the list. */
type Pane = { shows: 'card' | 'form'; row: Contact }

function AddressBook({ target }: { target: AddressBookTarget }) {
  const { t } = useI18n()
  // The target is read only for the first values of kind and text; later changes come from the
  // user or from a saved contact.
  const [kind, setKind] = useState(() => findFirstKind(target))
  const [text, setText] = useState(target.search ?? '')
  // Typing never waits for a search; without one the list needs no time.
  const searched = useDeferredValue(text)
  // An emptied field takes effect at once: with text '' the query is '' even while the deferred
  // value still holds the old search.
  const query = text && searched
  const [markedId, setMarkedId] = useState<PartyId>()
  const [pane, setPane] = useState<Pane>()
  const [showsDeactivated, setShowsDeactivated] = useState(false)
  const { tab, found, hasSimilar, rows, deactivated, countOf, findFirst } = useContacts(
    kind,
    query,
    showsDeactivated,
    target.principal?.id,
  )
  const tabs = useContactTabs()
  // Nobody else can be chosen for a job.
  const searchedTabs = useMemo(
    () => (target.onSelect ? tabs.filter(isCustomerTab) : tabs),
    [target, tabs],
  )
  // List and search field share this id: the marked row is named by it and its index, such as the
  // id followed by -0 for the first. An empty list names none.
  const gridId = useId()
  // The first label is for exactly one contact, the second for all other numbers, 0 included.
  const countLabel = tab.countLabels[found.length === 1 ? 0 : 1]

  // An id that isn't among the rows gives -1, which becomes 0, so the first row counts as marked
  // after a new search. Keeping the id and not the index holds the mark on the same contact when
  // rows are added or leave.
  const marked = Math.max(
    rows.findIndex((row) => row.id === markedId),
    0,
  )

  /** A card also shows what another window stores; a form needs the row that it began with. */
  const card = pane?.shows === 'card' && (rows.find(({ id }) => id === pane.row.id) ?? pane.row)

  function search(next: string) {
    setText(next)
    // The mark belongs to the old hits; without it Enter takes the first of the new ones.
    setMarkedId(undefined)
  }
  function showTab(next: ContactTab['kind']) {
    setKind(next)
    setMarkedId(undefined)
  }
  // Marks the row too, so that the list stands at this contact when the pane is closed.
  function show(shows: Pane['shows'], row: Contact) {
    setMarkedId(row.id)
    setPane({ shows, row })
  }
  // The tab is passed along when the row comes from another kind than the one shown; the book then
  // switches to that kind first, since card and form are taken from the current tab.
  function open(row: Contact, from = tab) {
    // Only a stored customer can be chosen for a job. A row without an id, or of another kind,
    // opens its pane even then.
    if (target.onSelect && isCustomerTab(from) && row.id !== undefined) chooseCustomer(row.id)
    else {
      setKind(from.kind)
      show(from.opens, row)
    }
  }
  function create() {
    // The typed text is handed to the new contact only when nothing was found; with hits it was a
    // search and not the name of somebody new.
    if (tab.create) setPane({ shows: 'form', row: tab.create.row(found.length > 0 ? '' : text) })
  }
  function closePane(savedId?: PartyId) {
    // Closes the pane in any case. Without a saved id, or when that contact can't be found, kind,
    // text and mark stay as they are.
    setPane(undefined)
    const saved = savedId !== undefined && findSaved(savedId)
    if (!saved) return
    // He has perhaps another kind or name than those that are listed.
    setKind(saved.tab.kind)
    // The search is kept if it still finds the saved contact, and emptied if it would hide him.
    if (findContacts(saved.tab, [saved.row], text).length === 0) setText('')
    setMarkedId(savedId)
  }

  function step(by: number) {
    // Stops at both ends: from row 0 a step of -1 stays at 0. In an empty list the index becomes
    // -1, which finds no row and leaves nothing marked.
    setMarkedId(rows[Math.min(Math.max(marked + by, 0), rows.length - 1)]?.id)
  }
  function openMarked() {
    // What was typed while the book opened is lost: the first of all would be somebody else.
    if (!text && markedId === undefined && rows.length > 1) return
    // While the deferred query lags behind the text, the rows still belong to the older search.
    // Enter must not open one of those, so the first hit is looked up for the text as it stands
    // now.
    const listed = query === text ? rows[marked] : findFirst(text)
    // Names that are only like the one looked for stand back behind it.
    const isMeant = found.length > 0 || markedId !== undefined
    // Looks through all tabs that may be searched and reads the store directly, at the moment of
    // the key press. It is a function so that this happens only when the list has no row that is
    // meant.
    const findOnly = () => getOnlyHit(findHits(searchedTabs, useMasterLists.getState(), text))
    const only = listed && isMeant ? undefined : findOnly()
    // A single hit in another tab goes before a merely similar name; without one the similar name
    // is opened after all.
    const next = only?.row ?? listed
    if (next) open(next, only?.tab)
  }

  return (
    <Dialog
      flush
      size="lg"
      title={
        <Title
          found={query.trim() !== '' && found.length > 0 && `${found.length} ${t[countLabel]}`}
        />
      }
      onClose={addressBookTarget.close}
    >
      <div className="flex h-full flex-col sm:h-[min(44rem,calc(100dvh-6.5rem))]">
        <search className="flex items-center gap-2 px-4 pt-1 pb-2">
          <ContactSearch
            text={text}
            onChange={search}
            listId={gridId}
            markedId={rows.length > 0 ? `${gridId}-${marked}` : undefined}
            onStep={step}
            onEnter={openMarked}
          />
          {tab.create && <NewButton label={t[tab.create.label]} onClick={create} />}
          <ContactsMenu />
        </search>
        <Tabs
          flush
          label={t.addressBook}
          value={tab.kind}
          onChange={(next) => {
            // A click on a tab also empties the search, whereas the hints for an empty result call
            // showTab alone and keep the text.
            showTab(next)
            setText('')
          }}
          items={tabs.map((one) => ({
            value: one.kind,
            label: t[one.label],
            count: countOf(one),
          }))}
        />
        {tab.Above && <tab.Above query={query} kind={tab.kind} />}
        {found.length === 0 && (
          <NothingFound
            {...{ tab, query }}
            tabs={searchedTabs}
            onTab={showTab}
            onOpen={open}
            onCreate={tab.create && create}
          />
        )}
        {hasSimilar && <h3 className="px-4 pb-1 font-semibold">{t.similarNames}</h3>}
        <ContactList
          id={gridId}
          key={tab.kind}
          {...{ tab, rows, query, marked }}
          opens={target.onSelect && isCustomerTab(tab) ? undefined : tab.opens}
          onOpen={open}
          onCard={(row) => show('card', row)}
          onForm={(row) => show('form', row)}
        />
        {deactivated.length > 0 && (
          <Checkbox
            label={`${t.showDeactivated} (${deactivated.length})`}
            checked={showsDeactivated}
            onChange={setShowsDeactivated}
            className="border-rule border-t px-4 py-2"
          />
        )}
      </div>
      {card && <tab.Card row={card} onEdit={() => show('form', card)} onClose={closePane} />}
      {pane?.shows === 'form' && (
        <tab.Form
          key={pane.row.id}
          row={pane.row}
          onClose={closePane}
          onOther={(row) => show('form', row)}
        />
      )}
    </Dialog>
  )
}

/** The tabs say how many there are in all. */
function Title({ found }: { found: ReactNode }) {
  // The span with the status role stays in place even when there is nothing to say, so that screen
  // readers can announce a count that appears later.
  const { t } = useI18n()
  return (
    <span className="flex items-center gap-2">
      <BookUser aria-hidden className="text-ink-soft size-4.5 shrink-0" />
      {t.addressBook}
      <span role="status" className="text-ink-soft text-base font-normal">
        {found}
      </span>
    </span>
  )
}

function NewButton({ label, onClick }: { label: string; onClick: () => void }) {
  return useIsPhone() ? (
    <IconButton icon={Plus} label={label} onClick={onClick} />
  ) : (
    <Button icon={Plus} onClick={onClick}>
      {label}
    </Button>
  )
}
