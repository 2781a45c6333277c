/*
 * Lets the user search all given groups at once and open a hit. Each group first hands over a
 * search function, which `useSearches` collects in a map. The typed text then runs through these
 * functions as a deferred query, and the groups with hits go to the list. Groups that are read
 * sooner can be searched while others are still loading.
 */
import { useDeferredValue, useEffect, useMemo, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { Search, SearchGroup, SearchHit } from '../records/search/searchGroup'
import { Badge } from '../ui/Badge'
import { Dialog } from '../ui/Dialog'
import { Notice } from '../ui/Notice'
import { SearchList } from '../ui/SearchList'
import { useMediaQuery } from '../ui/useMediaQuery'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { globalSearch } from './globalSearch'
import { MarkedText } from './MarkedText'

type Props = { groups: readonly SearchGroup[] }

export function GlobalSearchModal({ groups }: Props) {
  const { t } = useI18n()
  const [text, setText] = useState('')
  const hasKeys = useMediaQuery('(pointer: fine)')
  // Typing never waits for the search.
  const query = useDeferredValue(text)
  const { searches, state } = useSearches(groups)
  // Keeps the order of `groups`, whichever was read first. A group without a search yet adds
  // nothing, and one with a total of 0 is dropped with its heading.
  const results = useMemo(
    () =>
      groups.flatMap((group) => searches.get(group)?.(query) ?? []).filter(({ total }) => total),
    [groups, searches, query],
  )
  function open(hit: SearchHit) {
    globalSearch.close()
    hit.open()
  }
  // Said only when every group was read: while some are loading or have failed, a hit could still
  // be missing.
  const nothingFound = state === 'read' && results.length === 0 && t.globalSearchNoResults
  return (
    <Dialog
      flush
      closeOnBackdrop
      title={t.globalSearchTitle}
      onClose={globalSearch.close}
      footer={hasKeys && <p className="text-ink-soft mr-auto text-sm">↑ ↓ · ⏎ · Esc</p>}
    >
      <div className="sm:h-112">
        <SearchList
          autoFocus
          label={t.globalSearchTitle}
          placeholder={t.searchPlaceholder}
          value={text}
          onChange={setText}
          busy={state === 'reading'}
          groups={results.map(({ heading, hits, total }) => ({
            label: t[heading],
            remark: total > hits.length && <MoreHits count={total - hits.length} />,
            items: hits,
          }))}
          renderItem={({ name, details }) => (
            <>
              <MarkedText className="truncate font-medium" text={name} query={query} />
              <MarkedText className="text-ink-soft text-sm" text={details} query={query} />
            </>
          )}
          onPick={open}
        >
          {query.trim() ? nothingFound : t.globalSearchHint}
        </SearchList>
        {state === 'failed' && (
          <Notice tone="error" className="mx-4">
            {t.errorLoadingEstimate}
          </Notice>
        )}
      </div>
    </Dialog>
  )
}

function MoreHits({ count }: { count: number }) {
  const { t } = useI18n()
  // Counts the hits that the list leaves out: with a total of 25 and 8 shown, it reads +17.
  return <Badge title={fillPlaceholders(t.globalSearchMoreHits, { n: count })}>+{count}</Badge>
}

/** Read once, when the search is opened. What can't be read leaves the other groups searchable. */
function useSearches(groups: readonly SearchGroup[]) {
  const [searches, setSearches] = useState<ReadonlyMap<SearchGroup, Search>>(new Map())
  const [state, setState] = useState<'reading' | 'read' | 'failed'>('reading')
  // Runs again whenever `groups` is another array, so the caller should pass the same one on each
  // render.
  useEffect(() => {
    // Answers may arrive after the dialog has closed or the groups have changed; they are then
    // ignored.
    let isOpen = true
    // Each search is added to a copy of the latest map, since React only notices a new object and
    // several groups may answer in quick succession.
    const read = (group: SearchGroup) =>
      group((search) => isOpen && setSearches((known) => new Map(known).set(group, search)))
    // `allSettled` waits for every group and doesn't reject, so one failure can't hide the others.
    void Promise.allSettled(groups.map(read)).then((answers) => {
      const failures = answers.filter(({ status }) => status === 'rejected')
      if (failures.length > 0) console.error('[globalSearch] loading sources failed:', ...failures)
      if (isOpen) setState(failures.length > 0 ? 'failed' : 'read')
    })
    return () => {
      isOpen = false
    }
  }, [groups])
  return { searches, state }
}
