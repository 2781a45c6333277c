import { useEffect, useMemo, useState } from 'react'
import type { ContactKind } from '../app/state/addressBookTarget'
import { findSimilar } from '../data/contacts/findSimilar'
import { matchesWords } from '../data/search/matchesWords'
import { useMasterLists } from '../data/state/masterLists'
import type { Contact, ContactTab } from './contactTab'
import { CONTACT_TABS } from './contactTabs'

const germanOrder = new Intl.Collator('de')

/** The found contacts of a kind, sorted, and how many there are of each kind. */
export function useContacts(kind: ContactKind, query: string) {
  const lists = useMasterLists()
  const byKind = useMemo(
    () => new Map(CONTACT_TABS.map((tab) => [tab.kind, tab.list(lists)])),
    [lists],
  )
  const tab = CONTACT_TABS.find((one) => one.kind === kind) ?? CONTACT_TABS[0]
  const sorted = useMemo(() => sortContacts(tab, byKind.get(tab.kind) ?? []), [tab, byKind])
  const found = useMemo(() => findContacts(tab, sorted, query), [tab, sorted, query])
  const similar = useSimilar(tab, sorted, found.length === 0 ? query : '')
  const counts = new Map([...byKind].map(([one, { length }]) => [one, length]))
  return { tab, found, rows: found.length > 0 ? found : similar, counts }
}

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
  const keys = new Map(rows.map((row) => [row, tab.sortKey(row).toLowerCase()]))
  return [...rows].sort((a, b) => germanOrder.compare(keys.get(a) ?? '', keys.get(b) ?? ''))
}

/** Stored rows never change in place, so their texts are put together once, not at every key. */
const searched = new WeakMap<Contact, ReturnType<ContactTab['texts']>>()

function textsOf(tab: ContactTab, row: Contact) {
  const texts = searched.get(row) ?? tab.texts(row)
  searched.set(row, texts)
  return texts
}

export const findContacts = (tab: ContactTab, rows: readonly Contact[], query: string) =>
  query.trim() ? rows.filter((row) => matchesWords(textsOf(tab, row), query)) : rows
