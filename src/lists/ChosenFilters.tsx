import { X } from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { getInvoiceTypeLabel } from './invoiceTypes'
import { chooseFilter, resetDocumentFilters, useListChoices } from './listChoices'
import { SUB_STATE_FILTERS } from './SubWorkFilters'

/** What leaves jobs out, to be taken away one by one or all at once. */
export function ChosenFilters() {
  const { t } = useI18n()
  const { filters, searchText } = useListChoices()
  const isAnyChosen = Object.values(filters).some((choice) => choice !== 'all' && choice !== '')
  if (!isAnyChosen && !searchText) return null
  const damage = { hagel: t.hagelschaden, park: t.parkBadge }[filters.filterDocSubType]
  const subState = SUB_STATE_FILTERS.find(
    ({ value }) => value !== 'all' && value === filters.filterSubState,
  )?.label
  const chips = [
    { name: 'filterDocSubType', text: damage ?? 'all' },
    { name: 'filterSubCompany', text: filters.filterSubCompany },
    { name: 'filterSubState', text: subState ? t[subState] : 'all' },
    { name: 'filterInvoiceType', text: getInvoiceTypeLabel(filters.filterInvoiceType, t) ?? 'all' },
    { name: 'filterInsurance', text: filters.filterInsurance },
    { name: 'filterCustomer', text: filters.filterCustomer },
  ].filter(({ text }) => text !== 'all')
  return (
    <div className="flex min-w-0 flex-wrap justify-end gap-1 max-lg:order-3 max-lg:ml-auto lg:flex-1">
      {chips.map(({ name, text }) => (
        <Button
          key={name}
          size="sm"
          icon={X}
          title={text}
          className="max-w-44"
          onClick={() => chooseFilter({ [name]: 'all' })}
        >
          {text}
        </Button>
      ))}
      <Button size="sm" variant="ghost" onClick={() => resetDocumentFilters()}>
        {t.zuruecksetzen}
      </Button>
    </div>
  )
}
