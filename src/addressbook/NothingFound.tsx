import { Plus } from 'lucide-react'
import { useMemo } from 'react'
import { useMasterLists } from '../data/state/masterLists'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Count } from '../ui/Count'
import { EmptyState } from '../ui/EmptyState'
import type { ContactTab } from './contactTab'
import { CONTACT_TABS } from './contactTabs'
import { findContacts, isActive, useContactTabs } from './useContacts'

type Props = {
  tab: ContactTab
  query: string
  onTab: (kind: ContactTab['kind']) => void
  onCreate: (() => void) | undefined
}

/** Who looked in the wrong tab is led to the right one; a new contact takes the name along. */
export function NothingFound({ tab, query, onTab, onCreate }: Props) {
  const { t } = useI18n()
  const hitsOf = useHitsElsewhere(tab, query)
  const tabs = useContactTabs()
  const isSearched = query.trim() !== ''
  return (
    <EmptyState
      title={isSearched ? t['addressBook.noResults'] : t[tab.emptyLabel]}
      action={
        <>
          {isSearched &&
            tabs.map(({ kind, label }) => {
              const hits = hitsOf.get(kind)
              return hits ? (
                <Button key={kind} onClick={() => onTab(kind)}>
                  {t[label]} <Count value={hits} />
                </Button>
              ) : null
            })}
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

/** How many of each other kind are found. */
function useHitsElsewhere(tab: ContactTab, query: string) {
  const lists = useMasterLists()
  return useMemo(() => {
    const countHits = (one: ContactTab) =>
      findContacts(one, one.list(lists).filter(isActive), query).length
    const others = CONTACT_TABS.filter(({ kind }) => kind !== tab.kind)
    return new Map(others.map((one) => [one.kind, countHits(one)]))
  }, [lists, tab, query])
}
