import { MAX_LIST_PAGE_SIZE } from '../engine/documentTypes'
import { useI18n } from '../locales/LocaleProvider'
import { useNavigation } from '../state/navigation'
import { Checkbox } from '../ui/Checkbox'
import { RadioGroup } from '../ui/RadioGroup'
import { Select } from '../ui/Select'
import {
  chooseAmountMode,
  choosePageSize,
  chooseShowArchived,
  chooseSort,
  PAGE_SIZES,
  useListChoices,
} from './listChoices'
import { useRowParts } from './rowParts'
import { useSelection } from './selection'
import { useShowArchived } from './useDocumentList'

/** How the list shows what it found. */
export function ViewFields({ total }: { total: number }) {
  const { t } = useI18n()
  const tab = useNavigation((place) => place.activeDocumentTab)
  return (
    <>
      <SortSelect />
      <AmountMode />
      <RowsPerPage total={total} />
      <Checkbox
        label={t.archiviertAnzeigen}
        checked={useShowArchived()}
        onChange={(isShown) => chooseShowArchived(tab, isShown)}
      />
      <Tools />
    </>
  )
}

function Tools() {
  const { ListTools } = useRowParts()
  const selected = useSelection((selection) => selection.selected)
  return ListTools && <ListTools selected={[...selected]} />
}

/** Where the columns are all in sight, their headings sort. */
function SortSelect() {
  const { t } = useI18n()
  const sortBy = useListChoices((choices) => choices.sortBy)
  return (
    <Select
      label={t.sortBy}
      value={sortBy}
      options={[
        { value: 'date-desc', label: `${t.datum} (${t.sortDateDesc})` },
        { value: 'date-asc', label: `${t.datum} (${t.sortDateAsc})` },
        { value: 'customer', label: t.kunde },
        { value: 'customer-desc', label: `${t.kunde} (Z → A)` },
        { value: 'insurance', label: t.versicherung },
        { value: 'insurance-desc', label: `${t.versicherung} (Z → A)` },
        { value: 'amount', label: t.betrag },
        { value: 'amount-asc', label: `${t.betrag} (0 → 9)` },
      ]}
      onChange={chooseSort}
      className="xl:hidden"
    />
  )
}

function AmountMode() {
  const { t } = useI18n()
  const amountMode = useListChoices((choices) => choices.amountMode)
  return (
    <RadioGroup
      label={t.betrag}
      look="buttons"
      value={amountMode}
      onChange={chooseAmountMode}
      options={[
        {
          value: 'kunde',
          label: <span title={t.amountModeKundeTooltip}>{t.variantKunde}</span>,
        },
        {
          value: 'versicherung',
          label: <span title={t.amountModeVersicherungTooltip}>{t.variantVersicherung}</span>,
        },
      ]}
    />
  )
}

/** There is nothing to choose while all fit on the shortest page. */
export function RowsPerPage({ total }: { total: number }) {
  const { t } = useI18n()
  const pageSize = useListChoices((choices) => choices.pageSize)
  if (total <= PAGE_SIZES[0]) return null
  const isCapped = total > MAX_LIST_PAGE_SIZE
  return (
    <Select
      label={t.paginationRowsPerPage}
      value={pageSize}
      options={PAGE_SIZES.map((size) => ({
        value: size as number,
        label: size === MAX_LIST_PAGE_SIZE ? t.paginationAll : String(size),
      }))}
      hint={isCapped && t.paginationCapHint.replace('{n}', String(MAX_LIST_PAGE_SIZE))}
      onChange={choosePageSize}
    />
  )
}
