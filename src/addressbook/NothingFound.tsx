import { Plus } from 'lucide-react'
import { useMasterLists } from '../data/state/masterLists'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Count } from '../ui/Count'
import { EmptyState } from '../ui/EmptyState'
import type { ContactTab } from './contactTab'
import { findContacts, useContactTabs } from './useContacts'

type Props = {
  tab: ContactTab
  query: string
  onTab: (kind: ContactTab['kind']) => void
  onCreate: (() => void) | undefined
}

/** Who looked in the wrong tab is led to the right one; a new contact takes the name along. */
export function NothingFound({ tab, query, onTab, onCreate }: Props) {
  const { t } = useI18n()
  const lists = useMasterLists()
  const tabs = useContactTabs()
  const isSearched = query.trim() !== ''
  const elsewhere = isSearched
    ? tabs.map((one) => ({
        ...one,
        hits: findContacts(one, one.list(lists), query).length,
      }))
    : []
  return (
    <EmptyState
      title={isSearched ? t['addressBook.noResults'] : t[tab.emptyLabel]}
      action={
        <>
          {elsewhere.map(
            ({ kind, label, hits }) =>
              hits > 0 && (
                <Button key={kind} onClick={() => onTab(kind)}>
                  {t[label]} <Count value={hits} />
                </Button>
              ),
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
