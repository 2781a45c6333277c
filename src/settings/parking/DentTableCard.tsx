/*
 * Lets a workshop edit its dent table prices: a price per size, two surcharge lists, an hourly
 * rate with its item catalogue, and services. The stored overrides are resolved into full values
 * for display, and each edit goes back through store, which writes the overrides plus the one part
 * that changed. The four row lists share EntryList, which draws labels, buttons and the limit,
 * while a function passed as its child draws the figures. No draft is held here, so what is shown
 * follows the settings store.
 */
import { Plus, Trash2 } from 'lucide-react'
import type { ReactNode } from 'react'
import {
  type DentTableSettings,
  localizeDentTableLabel,
  MAX_RR_CATALOGUE_ITEMS,
  resolveParkDentTableSettings,
} from '../../engine/parking/dentTableSettings'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/Fields'
import { IconButton } from '../../ui/IconButton'
import { NumberField } from '../../ui/NumberField'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { setSettings } from '../fields/SettingFields'
import { ResetLink } from './ResetLink'

/**
 * Settings keys that hold rows. The name becomes the computed key in store, so it has to match the
 * stored field exactly.
 */
type ListName = 'depthSurcharges' | 'otherSurcharges' | 'rrCatalogue' | 'services'
type Entry = { id: string; label: string }

export function DentTableCard() {
  const { t } = useI18n()
  // The raw overrides, which ResetLink sets to null. They stay apart from the resolved values so
  // that store builds on what was really set.
  const own = useSettings((settings) => settings.parkDentTableSettings)
  const currency = useSettings((settings) => getDefaultCurrencyCode(settings.region))
  const { sizeTable, rrRate, ...lists } = resolveParkDentTableSettings({
    parkDentTableSettings: own,
  })
  // Spreading null adds nothing, so after a reset a rate of 80 is stored as just { rrRate: 80 }.
  // Parts are replaced whole, not merged deeply: a caller must pass the complete list or size
  // table.
  const store = (part: Partial<DentTableSettings>) =>
    setSettings({ parkDentTableSettings: { ...own, ...part } })

  // Ties one settings key to one EntryList. Row is inferred from the rows, so the figures of a new
  // row and the fields that change accepts are checked against the same type.
  const list = <Row extends Entry>(
    name: ListName,
    rows: Row[],
    addKey: TextKey,
    empty: Omit<Row, 'id' | 'label'>,
    figures: (row: Row, change: (part: Partial<Row>) => void) => ReactNode,
  ) => (
    <EntryList
      rows={rows}
      addLabel={t[addKey]}
      empty={empty}
      onChange={(next) => store({ [name]: next })}
    >
      {figures}
    </EntryList>
  )
  // Switching the mode leaves the value alone: 10 percent becomes 10 in the region's currency. A
  // new surcharge starts at 0 percent.
  const surcharges = (name: 'depthSurcharges' | 'otherSurcharges') =>
    list(
      name,
      lists[name],
      'parkDentTableAddSurcharge',
      { mode: 'PERCENT', value: 0 },
      (row, change) => (
        <>
          <Select
            className="w-24"
            aria-label={row.label}
            value={row.mode}
            options={[
              { value: 'PERCENT', label: '%' },
              { value: 'FIXED', label: currency },
            ]}
            onChange={(mode) => change({ mode })}
          />
          <Amount label={row.label} value={row.value} onChange={(value) => change({ value })} />
        </>
      ),
    )

  // A cleared size or hourly rate arrives as undefined, and the default parameter turns it into 0.
  // Changing one size writes the whole resolved table, so from then on the other sizes are stored
  // too.
  return (
    <div className="space-y-5">
      <p className="text-ink-soft text-sm">{t.parkDentTableSettingsHint}</p>
      <Group title={t.parkDentTableSizeTableHeading}>
        <Fields columns={4}>
          {Object.entries(sizeTable).map(([size, price]) => (
            <NumberField
              key={size}
              label={`${size} cm`}
              min={0}
              value={price}
              onChange={(value = 0) => store({ sizeTable: { ...sizeTable, [size]: value } })}
            />
          ))}
        </Fields>
      </Group>
      <Group title={t.parkDentTableDepthHeading}>{surcharges('depthSurcharges')}</Group>
      <Group title={t.parkDentTableOtherSurchargesHeading}>{surcharges('otherSurcharges')}</Group>
      <Group title={t.deMontage}>
        <NumberField
          className="mb-2 w-48"
          label={t.parkDentTableRrRateLabel}
          min={0}
          unit={`${currency}/h`}
          value={rrRate}
          onChange={(value = 0) => store({ rrRate: value })}
        />
        {list(
          'rrCatalogue',
          lists.rrCatalogue,
          'parkDentTableAddRrItem',
          { defaultHours: 0 },
          (row, change) => (
            <Amount
              label={row.label}
              unit="h"
              min={0}
              value={row.defaultHours}
              onChange={(defaultHours) => change({ defaultHours })}
            />
          ),
        )}
      </Group>
      <Group title={t.parkDentTableServicesHeading}>
        {list(
          'services',
          lists.services,
          'parkDentTableAddService',
          { value: 0 },
          (row, change) => (
            <Amount
              label={row.label}
              unit={currency}
              value={row.value}
              onChange={(value) => change({ value })}
            />
          ),
        )}
      </Group>
      <ResetLink field="parkDentTableSettings" label={t.zuruecksetzen} />
    </div>
  )
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h3 className="mb-2 font-medium">{title}</h3>
    {children}
  </section>
)

type AmountProps = {
  label: string
  unit?: string
  min?: number
  value: number
  onChange: (value: number) => void
}

/**
 * A cleared field reports 0, so rows keep a number. The label goes to aria-label because the row's
 * text field already shows the name. Hours pass a min of 0; surcharges and services pass none.
 */
const Amount = ({ label, onChange, ...field }: AmountProps) => (
  <NumberField
    {...field}
    aria-label={label}
    className="w-28"
    onChange={(value = 0) => onChange(value)}
  />
)

type ListProps<Row extends Entry> = {
  rows: Row[]
  addLabel: string
  /** The figures of a new row. */
  empty: Omit<Row, 'id' | 'label'>
  /**
   * Receives the complete new list, not the changed row.
   */
  onChange: (rows: Row[]) => void
  children: (row: Row, change: (part: Partial<Row>) => void) => ReactNode
}

/**
 * Keeps no state: every edit, addition or removal builds a new array and hands it to onChange,
 * leaving the rows it was given untouched.
 */
function EntryList<Row extends Entry>({
  rows,
  addLabel,
  empty,
  onChange,
  children,
}: ListProps<Row>) {
  const { t } = useI18n()
  // One limit serves all four lists, each counted by itself. A list at or above it can still be
  // edited and shortened; just adding is blocked.
  const isFull = rows.length >= MAX_RR_CATALOGUE_ITEMS
  // Cuts off the leading "0." and takes up to eight base 36 digits: 0.5 gives "0.i" and so
  // "cust-i". The id is the React key of the row and also goes into the label lookup.
  const newId = () => `cust-${Math.random().toString(36).slice(2, 10)}`
  return (
    <div className="space-y-1.5">
      {rows.map((row, index) => {
        // The part is spread last, so it wins over the old row. With two rows, { value: 5 } at
        // index 1 replaces the second and keeps the first as it is.
        const change = (part: Partial<Row>) => onChange(rows.with(index, { ...row, ...part }))
        return (
          <div key={row.id} className="flex flex-wrap items-center gap-2">
            <TextField
              className="min-w-40 flex-1"
              aria-label={t.customFieldPlaceholder}
              placeholder={t.customFieldPlaceholder}
              value={localizeDentTableLabel(row.id, row.label, t)}
              onChange={(label) => change({ label } as Partial<Row>)}
            />
            {children(row, change)}
            <IconButton
              icon={Trash2}
              label={`${t.loeschen}: ${row.label}`}
              onClick={() => onChange(rows.toSpliced(index, 1))}
            />
          </div>
        )
      })}
      <div className="flex items-center gap-2">
        <Button
          size="sm"
          icon={Plus}
          disabled={isFull}
          onClick={() => onChange([...rows, { ...empty, id: newId(), label: '' } as Row])}
        >
          {addLabel}
        </Button>
        {isFull && (
          <span className="text-ink-soft text-sm">
            {t.parkDentTableMaxReached} ({MAX_RR_CATALOGUE_ITEMS})
          </span>
        )}
      </div>
    </div>
  )
}
