import { useMemo, useState } from 'react'
import { useListChoices } from '../../lists/listChoices'
import { useShowArchived } from '../../lists/useDocumentList'
import { usePageOfRows } from '../../lists/usePageOfRows'
import { matchesWords } from '../../records/search/matchesWords'
import type { SearchRule } from '../../records/search/searchRules'
import type { TableSort } from '../../ui/Table'

type Paper = { id: string; status?: 'active' | 'cancelled' }

/** What the lists of signed papers differ in. A constant, else each key would search anew. */
export type PaperRules<Row> = {
  search: SearchRule<Row>
  /** The order in which the list opens. */
  start: TableSort
  /** They come with the newest first. */
  sort: (rows: readonly Row[], sort: TableSort) => readonly Row[]
  hasStatus: (row: Row, status: string) => boolean
  /** What there is to choose, with how many there are. */
  countStatuses: (found: readonly Row[]) => readonly (readonly [string, number])[]
}

/** Days begin with the newest, all else with the first; a second time turns the order round. */
const sortBy = (by: string) => (sort: TableSort) => ({
  by,
  descending: by === sort.by ? !sort.descending : by === 'date',
})

/** What the tab lists under the user's choices. */
export function usePaperPage<Row extends Paper>(all: readonly Row[], rules: PaperRules<Row>) {
  const showArchived = useShowArchived()
  const { filterStatus, documentSearchQuery } = useListChoices((choices) => choices.filters)
  const [sort, setSort] = useState(rules.start)
  const listed = useMemo(
    () => (showArchived ? all : all.filter(({ status }) => status !== 'cancelled')),
    [all, showArchived],
  )
  const found = useMemo(
    () => listed.filter((one) => matchesWords(rules.search.texts(one), documentSearchQuery)),
    [listed, documentSearchQuery, rules],
  )
  const shown = useMemo(() => {
    const isChosen = (row: Row) => rules.hasStatus(row, filterStatus)
    return rules.sort(filterStatus === 'all' ? found : found.filter(isChosen), sort)
  }, [found, filterStatus, sort, rules])
  return {
    counts: useMemo(
      () => new Map([['all', found.length], ...rules.countStatuses(found)]),
      [found, rules],
    ),
    shown,
    sort,
    onSort: ({ by }: TableSort) => setSort(sortBy(by)),
    ...usePageOfRows(shown),
  }
}
