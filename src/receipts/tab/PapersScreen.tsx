/*
 * The common screen for receipts and rentals: it starts loading, then chooses between spinner,
 * failure, first hint and list. The caller brings the papers, their rules and the table;
 * usePaperPage turns these into counts, the filtered papers and the rows of the page. Notices
 * stand above the card, so they show in whichever state the list is.
 */
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { DocumentsPagingBar } from '../../lists/DocumentsPagingBar'
import { DocumentsToolbar } from '../../lists/DocumentsToolbar'
import { ListSpinner } from '../../lists/ListSpinner'
import { LoadingFailed } from '../../lists/LoadingFailed'
import { chooseShowArchived } from '../../lists/listChoices'
import { NothingFound } from '../../lists/NothingFound'
import { RowMenu } from '../../lists/RowMenu'
import { useTabName } from '../../lists/tabTexts'
import { useShowArchived } from '../../lists/useDocumentList'
import { useKeptFocus } from '../../lists/useKeptFocus'
import { RowsPerPage } from '../../lists/ViewFields'
import { useI18n } from '../../locales/LocaleProvider'
import type { ReceiptRecord } from '../../records/types/receipt'
import { useNavigation } from '../../state/navigation'
import { Card } from '../../ui/Card'
import { Checkbox } from '../../ui/Checkbox'
import type { TableSort } from '../../ui/Table'
import { GrossSums } from './GrossSums'
import { type PaperRules, usePaperPage } from './usePaperPage'

/**
 * The least a paper must have: the id, and what GrossSums adds up.
 */
type Paper = Pick<ReceiptRecord, 'id' | 'status' | 'currency' | 'grossTotal'>

/**
 * The table gets its rows ready and only reports a wish to sort; the order is made outside it.
 */
export type PaperTableProps<Row> = {
  rows: readonly Row[]
  sort: TableSort
  onSort: (sort: TableSort) => void
}

type Props<Row> = {
  /** Missing until they were read. */
  papers: readonly Row[] | undefined
  /** Older ones are still being read. */
  isIncomplete: boolean
  hasFailed: boolean
  /**
   * Also goes to LoadingFailed, for another try after a failure.
   */
  load: () => Promise<unknown>
  rules: PaperRules<Row>
  Table: ComponentType<PaperTableProps<Row>>
  /** What has to be decided before anything else. */
  notice?: ReactNode
  /** How they begin, while there are none. */
  children: ReactNode
}

/** All signed papers of one kind. */
export function PapersScreen<Row extends Paper>(props: Props<Row>) {
  const { papers, load, notice } = props
  // void drops the promise, since an effect may return nothing but a cleanup function. load has to
  // be the same function at each render, or the list would be loaded again each time.
  useEffect(() => void load(), [load])
  return (
    <>
      <main {...useKeptFocus()} className="mx-auto max-w-7xl sm:p-4">
        <h1 className="sr-only">{useTabName()}</h1>
        {notice}
        <Card flush>{papers ? <Papers {...props} papers={papers} /> : <Missing {...props} />}</Card>
      </main>
      <RowMenu />
    </>
  )
}

/**
 * Stands in for the whole list before the first papers arrive, and below the rows while older ones
 * are on their way.
 */
const Missing = ({ hasFailed, load }: Pick<Props<never>, 'hasFailed' | 'load'>) =>
  hasFailed ? <LoadingFailed load={load} /> : <ListSpinner />

function Papers<Row extends Paper>(props: Props<Row> & { papers: readonly Row[] }) {
  const { papers, isIncomplete, rules, Table, children } = props
  // Has to run before the return below, as hooks must be called in the same order at each render.
  // shown holds what the filters leave, rows only the current page.
  const { counts, shown, rows, place, sort, onSort } = usePaperPage(papers, rules)
  // Asks for all papers, not the filtered ones: if only the filters leave nothing, NothingFound
  // appears instead of the first hint.
  if (papers.length === 0) return children
  // The sums wait until all papers were read, as they would be too low before.
  return (
    <>
      <DocumentsToolbar
        counts={counts}
        total={place.total}
        view={<ViewFields total={place.total} />}
      />
      {!isIncomplete && <GrossSums shown={shown} />}
      {rows.length > 0 && <Table rows={rows} sort={sort} onSort={onSort} />}
      {isIncomplete && <Missing {...props} />}
      {rows.length === 0 && !isIncomplete && <NothingFound isTabEmpty={false} />}
      <DocumentsPagingBar {...place} />
    </>
  )
}

function ViewFields({ total }: { total: number }) {
  const { t } = useI18n()
  // The choice about archived ones is stored for the tab that is open.
  const tab = useNavigation((place) => place.activeDocumentTab)
  return (
    <>
      <RowsPerPage total={total} />
      <Checkbox
        label={t.archiviertAnzeigen}
        checked={useShowArchived()}
        onChange={(isShown) => chooseShowArchived(tab, isShown)}
      />
    </>
  )
}
