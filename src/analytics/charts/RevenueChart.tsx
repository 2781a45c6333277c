import { type KeyboardEvent, type PointerEvent, useRef, useState } from 'react'
import { formatNumber } from '../../engine/format'
import { getRegionCurrency } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import type { MonthRevenue } from '../../records/statistics/revenueByMonth'
import { useRegion } from '../../ui/region'
import { formatAnalyticsMoney, formatMonthLabel, getCurrencyColor } from '../chartFormat'
import { getLabelStep, listTicks } from './scale'
import { useWidth } from './useWidth'

const HEIGHT = 240
const TOP = 12
const BOTTOM = 24
/** Wider bars would look like walls. */
const WIDEST_BAR = 36
const LABEL_WIDTH = 72
const YEAR_WIDTH = 36

type Props = {
  months: readonly MonthRevenue[]
  /** Opens what was billed then. */
  onOpen: (month: string) => void
}

const listCurrencies = (months: readonly MonthRevenue[]) => [
  ...new Set(months.flatMap(({ revenueByCurrency }) => [...revenueByCurrency.keys()])),
]

/** A calendar of what was billed: each month has its place, and credit notes hang below the line. */
export function RevenueChart({ months, onOpen }: Props) {
  const frame = useRef<HTMLDivElement>(null)
  const width = useWidth(frame)
  const [active, setActive] = useState<number>()
  const region = useRegion()
  const currencies = listCurrencies(months)
  const amounts = months.flatMap(({ revenueByCurrency }) => [...revenueByCurrency.values()])
  const lowest = Math.min(0, ...amounts)
  const ticks = listTicks(lowest, Math.max(0, ...amounts))
  const format = getRegionCurrency(region)
  const tickTexts = ticks.map((tick) => formatNumber(tick, format, Number.isInteger(tick) ? 0 : 2))
  const left = Math.max(...tickTexts.map((text) => text.length)) * 6.5 + 10
  const monthWidth = Math.max(0, width - left) / months.length
  const highest = ticks.at(-1) ?? 0
  const y = (amount: number) =>
    TOP + ((highest - amount) / (highest - lowest || 1)) * (HEIGHT - TOP - BOTTOM)

  const touch = useTouch(active)
  const findMonth = ({ clientX, currentTarget }: PointerEvent) => {
    const x = clientX - currentTarget.getBoundingClientRect().left - left
    return Math.min(months.length - 1, Math.max(0, Math.floor(x / monthWidth)))
  }
  const current = active === undefined ? undefined : months[active]
  return (
    <div>
      {currencies.length > 1 && <Legend currencies={currencies} />}
      <div ref={frame} className="relative h-60">
        {/* At the top of the chart, so that the focus brings all of it into sight. */}
        <MonthTable {...{ months, currencies, active, setActive, onOpen }} />
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: the table above is for the keyboard */}
        {/* biome-ignore lint/a11y/noStaticElementInteractions: it holds a button for each month */}
        <div
          className="h-full cursor-pointer touch-pan-y select-none"
          onPointerDown={(event) => {
            touch.begin(event, findMonth(event))
            setActive(findMonth(event))
          }}
          onPointerMove={(event) => setActive(findMonth(event))}
          onPointerLeave={({ pointerType }) => pointerType === 'mouse' && setActive(undefined)}
          onClick={() => current && !touch.onlyLooked() && onOpen(current.month)}
        >
          <svg aria-hidden width={width} height={HEIGHT} className="block">
            {ticks.map((tick, index) => (
              <g key={tick}>
                <line
                  x1={left}
                  x2={width}
                  y1={y(tick)}
                  y2={y(tick)}
                  className={tick === 0 ? 'stroke-ink-soft' : 'stroke-rule'}
                />
                <text
                  x={left - 8}
                  y={y(tick) + 4}
                  textAnchor="end"
                  className="fill-ink-soft text-xs tabular-nums"
                >
                  {tickTexts[index]}
                </text>
              </g>
            ))}
            {active !== undefined && (
              <rect
                x={left + active * monthWidth}
                y={TOP}
                width={monthWidth}
                height={HEIGHT - TOP - BOTTOM}
                className="fill-ink/6"
              />
            )}
            {months.map(({ month, revenueByCurrency }, index) => (
              <Bars
                key={month}
                sums={revenueByCurrency}
                currencies={currencies}
                x={left + index * monthWidth}
                width={monthWidth}
                y={y}
              />
            ))}
            <MonthLabels months={months} left={left} monthWidth={monthWidth} />
          </svg>
        </div>
        {current && active !== undefined && (
          <MonthAmounts {...current} at={(left + (active + 0.5) * monthWidth) / width} />
        )}
      </div>
    </div>
  )
}

/** A finger looks first: only a second tap on the same month opens it. */
function useTouch(active: number | undefined) {
  const isLook = useRef(false)
  return {
    begin({ pointerType }: PointerEvent, month: number) {
      isLook.current = pointerType !== 'mouse' && month !== active
    },
    onlyLooked: () => isLook.current,
  }
}

const Legend = ({ currencies }: { currencies: readonly string[] }) => (
  <ul className="flex flex-wrap justify-end gap-x-4 text-xs">
    {currencies.map((currency) => (
      <li key={currency} className="flex items-center gap-1.5">
        <Dot color={getCurrencyColor(currency, currencies)} />
        {currency}
      </li>
    ))}
  </ul>
)

const Dot = ({ color }: { color: string | undefined }) => (
  <span aria-hidden className="size-2.5 shrink-0 rounded-sm" style={{ backgroundColor: color }} />
)

type BarsProps = {
  sums: MonthRevenue['revenueByCurrency']
  currencies: readonly string[]
  x: number
  width: number
  y: (amount: number) => number
}

function Bars({ sums, currencies, x, width, y }: BarsProps) {
  const barWidth = Math.min(WIDEST_BAR, (width * 0.8) / currencies.length)
  const start = x + (width - barWidth * currencies.length) / 2
  return currencies.map((currency, index) => {
    const amount = sums.get(currency) ?? 0
    if (Math.abs(amount) < 0.005) return null
    return (
      <rect
        key={currency}
        x={start + index * barWidth}
        y={y(Math.max(0, amount))}
        width={Math.max(0.5, barWidth - (barWidth > 4 ? 1 : 0))}
        // A small month is still one with an invoice.
        height={Math.max(1, Math.abs(y(amount) - y(0)))}
        fill={getCurrencyColor(currency, currencies)}
      />
    )
  })
}

type LabelProps = { months: readonly MonthRevenue[]; left: number; monthWidth: number }

function MonthLabels({ months, left, monthWidth }: LabelProps) {
  const { locale } = useI18n()
  const nearest = getLabelStep(monthWidth, LABEL_WIDTH)
  const step = nearest < 12 ? nearest : getLabelStep(monthWidth, YEAR_WIDTH)
  const isYear = step >= 12
  return months.map(({ month }, index) => {
    const [year = 0, number = 1] = month.split('-').map(Number)
    if ((year * 12 + number - 1) % step !== 0) return null
    const x = left + (index + (isYear ? 0 : 0.5)) * monthWidth
    return (
      <text
        key={month}
        x={x}
        y={HEIGHT - 6}
        textAnchor={isYear ? 'start' : 'middle'}
        className="fill-ink-soft text-xs"
      >
        {isYear ? year : formatMonthLabel(month, locale)}
      </text>
    )
  })
}

/** Stands at the bar, and stays on the chart. */
function MonthAmounts({ month, revenueByCurrency, at }: MonthRevenue & { at: number }) {
  const { locale } = useI18n()
  return (
    <div
      aria-hidden
      className="bg-ink pointer-events-none absolute top-0 rounded-md px-2 py-1 text-xs whitespace-nowrap text-white tabular-nums"
      style={{ left: `${at * 100}%`, translate: `${-at * 100}%` }}
    >
      {formatMonthLabel(month, locale)}
      {[...revenueByCurrency].map(([currency, amount]) => (
        <span key={currency} className="block font-semibold">
          {formatAnalyticsMoney(amount, currency)}
        </span>
      ))}
    </div>
  )
}

type TableProps = Props & {
  currencies: readonly string[]
  active: number | undefined
  setActive: (month: number | undefined) => void
}

const STEPS = new Map([
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
])

const cellId = (month: string, currency: string) => `revenue-${month}-${currency}`

/** The same figures read aloud. The keyboard goes from month to month, and the chart follows. */
function MonthTable({ months, currencies, active, setActive, onOpen }: TableProps) {
  const { t, locale } = useI18n()
  const buttons = useRef<HTMLTableElement>(null)
  const reachable = active ?? months.length - 1
  function move(event: KeyboardEvent, from: number) {
    const step = STEPS.get(event.key)
    const next = buttons.current?.querySelectorAll('button')[from + (step ?? 0)]
    if (!step || !next) return
    event.preventDefault()
    next.focus({ preventScroll: true })
  }
  return (
    <table ref={buttons} aria-label={t.analyticsMonthlyRevenue} className="sr-only">
      <thead>
        <tr>
          <th scope="col">{t.analyticsMonth}</th>
          {currencies.map((currency) => (
            <th key={currency} scope="col">
              {currency}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {months.map(({ month, revenueByCurrency }, index) => (
          <tr key={month}>
            <th scope="row">
              <button
                type="button"
                tabIndex={index === reachable ? 0 : -1}
                aria-describedby={currencies.map((code) => cellId(month, code)).join(' ')}
                onFocus={() => setActive(index)}
                onBlur={() => setActive(undefined)}
                onKeyDown={(event) => move(event, index)}
                onClick={() => onOpen(month)}
              >
                {formatMonthLabel(month, locale)}
              </button>
            </th>
            {currencies.map((currency) => (
              <td key={currency} id={cellId(month, currency)}>
                {formatAnalyticsMoney(revenueByCurrency.get(currency) ?? 0, currency)}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  )
}
