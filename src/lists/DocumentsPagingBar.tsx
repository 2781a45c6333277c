import { ChevronLeft, ChevronRight, type LucideIcon } from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import { IconButton } from '../ui/IconButton'
import { choosePage, useListChoices } from './listChoices'

type Props = { total: number; page: number; pageCount: number }

/** Below the list, when there is more than one page. */
export function DocumentsPagingBar({ total, page, pageCount }: Props) {
  const { t } = useI18n()
  const pageSize = useListChoices((choices) => choices.pageSize)
  if (pageCount === 1) return null
  const [first, last] = [(page - 1) * pageSize + 1, Math.min(page * pageSize, total)]
  return (
    <div className="text-ink-soft flex flex-wrap items-center justify-between gap-x-4 px-4 py-1 tabular-nums">
      <p>
        {t.paginationShowing} {first}–{last} {t.paginationOf} {total} {t.paginationEntries}
      </p>
      <div className="-mr-2 flex items-center gap-1">
        <PageButton icon={ChevronLeft} to={page - 1} isThere={page > 1} />
        {t.paginationPage} {page} {t.paginationOf} {pageCount}
        <PageButton icon={ChevronRight} to={page + 1} isThere={page < pageCount} />
      </div>
    </div>
  )
}

type ButtonProps = { icon: LucideIcon; to: number; isThere: boolean }

function PageButton({ icon, to, isThere }: ButtonProps) {
  const { t } = useI18n()
  return (
    <IconButton
      icon={icon}
      label={`${t.paginationPage} ${to}`}
      disabled={!isThere}
      onClick={() => {
        choosePage(to)
        window.scrollTo({ top: 0, behavior: 'instant' })
      }}
    />
  )
}
