import { SearchX } from 'lucide-react'
import { type ReactNode, useMemo } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Count } from '../ui/Count'
import { EmptyState } from '../ui/EmptyState'
import { findElsewhere, type Hits } from './findElsewhere'
import { useInvoiceList } from './invoiceList'
import { chooseShowArchived, useListChoices } from './listChoices'
import { useJobList } from './loadEstimatesList'
import { switchDocumentTab } from './switchDocumentTab'
import { getTabName } from './tabTexts'

type Props = {
  /** Stands there when nothing is found elsewhere either. */
  children: ReactNode
}

/** In place of the rows that a search did not find here: where it has hits, and the way to them. */
export function HitsElsewhere({ children }: Props) {
  const { t } = useI18n()
  const search = useListChoices((choices) => choices.filters.documentSearchQuery).trim()
  const jobs = useJobList((list) => list.jobs)
  const invoices = useInvoiceList((list) => list.invoices)
  const elsewhere = useMemo(
    () => (search ? findElsewhere(jobs ?? [], invoices ?? [], search) : []),
    [jobs, invoices, search],
  )
  if (elsewhere.length === 0) return children
  return (
    <EmptyState
      icon={SearchX}
      title={t.keinTreffer}
      action={elsewhere.map((hits) => (
        <HitsButton key={`${hits.tab} ${hits.isArchive}`} search={search} {...hits} />
      ))}
    >
      {t.listHitsElsewhere}
    </EmptyState>
  )
}

function HitsButton({ tab, isArchive, count, search }: Hits & { search: string }) {
  const { t } = useI18n()
  const lead = () => {
    // Invoices are listed with those that are put away.
    if (isArchive || tab === 'rechnung') chooseShowArchived(tab, true)
    switchDocumentTab(tab, { documentSearchQuery: search })
  }
  return (
    <Button onClick={lead}>
      {getTabName(tab, t)}
      {isArchive && ` · ${t.archiviert}`} <Count value={count} />
    </Button>
  )
}
