/*
 * Fills the place of an empty list with ways to go on. The query is looked up in the given tabs: a
 * single hit can be opened directly, otherwise each tab with hits gets a button with their number.
 * Below that the tab may offer to create a contact, and without a search it can add a hint or an
 * action of its own.
 */
import { Plus } from 'lucide-react'
import { useMemo } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { useMasterLists } from '../storage/stores/masterLists'
import { Button } from '../ui/Button'
import { Count } from '../ui/Count'
import { EmptyState } from '../ui/EmptyState'
import { EnterKey } from '../ui/Kbd'
import type { Contact, ContactTab } from './contactTab'
import { findHits, getOnlyHit } from './useContacts'

type Props = {
  tab: ContactTab
  /** Where else somebody may stand who is looked for. */
  tabs: readonly ContactTab[]
  query: string
  onTab: (kind: ContactTab['kind']) => void
  onOpen: (row: Contact, tab: ContactTab) => void
  onCreate: (() => void) | undefined
}

/** Who looked in the wrong tab is led to the right one; a new contact takes the name along. */
export function NothingFound({ tab, tabs, query, onTab, onOpen, onCreate }: Props) {
  const { t } = useI18n()
  const lists = useMasterLists()
  const hits = useMemo(() => findHits(tabs, lists, query), [tabs, lists, query])
  const only = getOnlyHit(hits)
  // A query of spaces counts as no search, so the texts for an empty tab appear and the create
  // button carries no name. With " Steiner " the button ends in ": Steiner".
  const isSearched = query.trim() !== ''
  return (
    <EmptyState
      title={isSearched ? t['addressBook.noResults'] : t[tab.emptyLabel]}
      action={
        <>
          {only ? (
            <Button onClick={() => onOpen(only.row, only.tab)}>
              {t[only.tab.label]}: {only.tab.name(only.row)}
              <EnterKey />
            </Button>
          ) : (
            hits.map(({ tab: { kind, label }, rows }) => (
              <Button key={kind} onClick={() => onTab(kind)}>
                {t[label]} <Count value={rows.length} />
              </Button>
            ))
          )}
          {tab.create && (
            <Button icon={Plus} onClick={onCreate}>
              {t[tab.create.label]}
              {isSearched && `: ${query.trim()}`}
            </Button>
          )}
          {!isSearched && tab.EmptyAction && <tab.EmptyAction />}
        </>
      }
    >
      {!isSearched && tab.emptyHint && t[tab.emptyHint]}
    </EmptyState>
  )
}
