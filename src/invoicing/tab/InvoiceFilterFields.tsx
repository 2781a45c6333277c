/*
 * Renders the filter and view controls of the invoice list. The current choices come from shared
 * list state, and a chosen status or type is written back there rather than kept here. The options
 * for status, category and customer are gathered from the invoices in `listed`, while the fixed
 * types come from listInvoiceTypes.
 */
import { useMemo } from 'react'
import { JsonFiles } from '../../delivery/jsonFiles/JsonFiles'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { CustomerFilter } from '../../lists/CustomerFilter'
import { uniqueNames } from '../../lists/FilterFields'
import { getCategory, listInvoiceTypes, toCategoryChoice } from '../../lists/invoiceTypes'
import { chooseFilter, chooseShowArchived, useListChoices } from '../../lists/listChoices'
import { getStatusChoiceLabel } from '../../lists/StatusFilter'
import { useSelection } from '../../lists/selection'
import { useShowArchived } from '../../lists/useDocumentList'
import { RowsPerPage } from '../../lists/ViewFields'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Select } from '../../ui/Select'
import { listStatuses } from './filterInvoices'

/** The choices that leave invoices out. Names are offered as the invoices hold them. */
export function InvoiceFilterFields({ listed }: { listed: readonly InvoiceRow[] }) {
  const { t } = useI18n()
  const { filterInvoiceType: chosen, filterStatus: status } = useListChoices(
    (choices) => choices.filters,
  )
  // Depends on `listed` alone, so a render caused by a new choice reuses the names as long as the
  // list is the same one.
  const customers = useMemo(
    () => uniqueNames(listed.map(({ invoice }) => invoice.customerName)),
    [listed],
  )
  // Trimmed first, so that a category stored with a space at its end does not become a second
  // entry.
  const categories = useMemo(
    () => uniqueNames(listed.map(({ invoice }) => invoice.invoiceCategory?.trim())),
    [listed],
  )
  // The chosen category is added even if no listed invoice has it, so that the select still has an
  // option for its value. The status options below do the same with `status`. There 'all' is
  // filtered out, because it already stands first with its own label.
  const offered = uniqueNames([...categories, getCategory(chosen)])
  return (
    <>
      <Select
        label={t.status}
        value={status}
        options={[
          { value: 'all', label: t.allStatuses },
          ...[...new Set([...listStatuses(listed), status])]
            .filter((one) => one !== 'all')
            .map((value) => ({ value, label: getStatusChoiceLabel(value, t) })),
        ]}
        onChange={(filterStatus) => chooseFilter({ filterStatus })}
      />
      <Select
        label={t.typ}
        value={chosen}
        options={[
          { value: 'all', label: t.alle },
          ...listInvoiceTypes(t),
          ...offered.map((name) => ({ value: toCategoryChoice(name), label: name })),
        ]}
        onChange={(filterInvoiceType) => chooseFilter({ filterInvoiceType })}
      />
      <CustomerFilter names={customers} />
    </>
  )
}

/** How the list shows what it found. */
export function InvoiceViewFields({ total }: { total: number }) {
  const { t } = useI18n()
  // Subscribes to the selected ids alone. They are spread into an array below, as JsonFiles gets a
  // list.
  const selected = useSelection((selection) => selection.selected)
  return (
    <>
      <RowsPerPage total={total} />
      <Checkbox
        label={t.storniertAnzeigen}
        checked={useShowArchived()}
        onChange={(isShown) => chooseShowArchived('rechnung', isShown)}
      />
      <JsonFiles kind="invoices" selected={[...selected]} />
    </>
  )
}
