import { useEffect, useMemo, useState } from 'react'
import { findSimilar } from '../records/contacts/findSimilar'
import { matchesWords } from '../records/search/matchesWords'
import type { MasterLists } from '../records/types/masterLists'
import type { PartyId } from '../records/types/stamp'
import type { AddressBookTarget, ContactKind } from '../state/addressBookTarget'
import { useMasterLists } from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import type { Contact, ContactTab } from './contactTab'
import { CONTACT_TABS } from './contactTabs'
import { listPrincipalCustomers } from './partners/listPrincipalCustomers'

const germanOrder = new Intl.Collator('de')

export function useContactTabs() {
  const settings = useSettings()
  return useMemo(
    () => CONTACT_TABS.filter((tab) => !tab.isOffered || tab.isOffered(settings)),
    [settings],
  )
}

/** The contacts of a kind to be listed, and how many there are of each kind. */
export function useContacts(
  kind: ContactKind,
  query: string,
  showsDeactivated: boolean,
  /** For whose job somebody is chosen. */
  principalId: PartyId | undefined,
) {
  const lists = useMasterLists()
  const byKind = useMemo(
    () => new Map(CONTACT_TABS.map((tab) => [tab.kind, tab.list(lists)])),
    [lists],
  )
  const tab = CONTACT_TABS.find((one) => one.kind === kind) ?? CONTACT_TABS[0]
  const sorted = useMemo(() => sortContacts(tab, byKind.get(tab.kind) ?? []), [tab, byKind])
  const active = useMemo(() => sorted.filter(isActive), [sorted])
  const found = useMemo(() => findContacts(tab, active, query), [tab, active, query])
  const similar = useSimilar(tab, active, found.length === 0 ? query : '')
  const deactivated = useMemo(() => sorted.filter((row) => !isActive(row)), [sorted])
  const rows = useMemo(() => {
    const shown = found.length > 0 ? found : similar
    return showsDeactivated ? [...shown, ...deactivated] : shown
  }, [found, similar, deactivated, showsDeactivated])
  return {
    tab,
    found,
    hasSimilar: similar.length > 0,
    rows,
    deactivated,
    countOf: (one: ContactTab) =>
      (byKind.get(one.kind)?.filter(isActive).length ?? 0) +
      listGuests(lists, principalId, one).length,
    /** For the Enter key, which can be quicker than the list. */
    findFirst: (text: string) => findContacts(tab, active, text)[0],
  }
}

export const isActive = (row: Contact) => row.isActive !== false

const NONE: readonly Contact[] = []
const AFTER_TYPING_MS = 250

/** Who mistyped a name needn't begin again. Comparing takes a moment, so it waits for the typing. */
function useSimilar(tab: ContactTab, rows: readonly Contact[], query: string) {
  const [similar, setSimilar] = useState(NONE)
  useEffect(() => {
    const compare = () => setSimilar(findSimilar(rows, query, (row) => tab.name(row)))
    const timer = query.trim() ? setTimeout(compare, AFTER_TYPING_MS) : undefined
    return () => {
      clearTimeout(timer)
      setSimilar(NONE)
    }
  }, [tab, rows, query])
  return similar
}

function sortContacts(tab: ContactTab, rows: readonly Contact[]) {
  const keyed = rows.map((row) => ({ row, key: tab.sortKey(row).toLowerCase() }))
  return keyed.sort((a, b) => germanOrder.compare(a.key, b.key)).map(({ row }) => row)
}

export const findContacts = (tab: ContactTab, rows: readonly Contact[], query: string) =>
  query.trim() ? rows.filter((row) => matchesWords(tab.texts(row), query)) : rows

export const isCustomerTab = ({ kind }: ContactTab) => kind === 'company' || kind === 'private'

/** The customers of the principal who stand above the own ones of a tab. */
const listGuests = (
  { auftraggeberCustomers }: MasterLists,
  principalId: PartyId | undefined,
  { kind }: ContactTab,
) =>
  listPrincipalCustomers(auftraggeberCustomers, principalId, kind).filter((row) => !row.archivedAt)

/** Insurers come with the application, so they are not whom somebody looks for first. */
export function findFirstKind({ kind, onSelect, principal }: AddressBookTarget): ContactKind {
  if (kind) return kind
  const lists = useMasterLists.getState()
  const hasEntries = (tab: ContactTab) =>
    tab.kind !== 'insurance' &&
    (tab.list(lists).some(isActive) || listGuests(lists, principal?.id, tab).length > 0)
  const tabs = onSelect ? CONTACT_TABS.filter(isCustomerTab) : CONTACT_TABS
  return (tabs.find(hasEntries) ?? CONTACT_TABS[0]).kind
}

type Hits = { tab: ContactTab; rows: readonly Contact[] }

/** Who is found in these tabs, without those that find nobody. */
export const findHits = (tabs: readonly ContactTab[], lists: MasterLists, query: string): Hits[] =>
  query.trim()
    ? tabs
        .map((tab) => ({ tab, rows: findContacts(tab, tab.list(lists).filter(isActive), query) }))
        .filter(({ rows }) => rows.length > 0)
    : []

export function getOnlyHit([hits, ...others]: readonly Hits[]) {
  const [row, ...more] = hits?.rows ?? []
  return hits && row && others.length + more.length === 0 ? { tab: hits.tab, row } : undefined
}

/** A contact as it is stored, and where it is listed. */
export function findSaved(id: PartyId) {
  const lists = useMasterLists.getState()
  const found = CONTACT_TABS.map((tab) => ({
    tab,
    row: tab.list(lists).find((row) => row.id === id),
  }))
  return found.find((one): one is { tab: ContactTab; row: Contact } => one.row !== undefined)
}
