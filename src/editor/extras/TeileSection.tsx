import type { CurrencyFormat, RoundFn } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { SIMPLE_PART_KEYS } from '../../records/jobs/partCatalogues'
import { TextArea } from '../../ui/TextArea'
import { ToggleChip } from '../../ui/ToggleChip'
import { AddField } from './AddField'
import { ExtraSection } from './ExtraSection'
import { PricedRow, RowHead } from './PricedRow'
import { PriceField } from './PriceField'
import { goToPrice } from './rowKeys'
import { SectionSummary } from './SectionSummary'
import { SectionTotal } from './SectionTotal'
import { SidedParts } from './SidedParts'
import { sidedParts } from './sidedPartLines'
import {
  addLine,
  priceOf,
  readTeile,
  removeLine,
  renameLine,
  setLinePrices,
  type Teile,
  type TeileFields,
  toggleLine,
  writeTeile,
} from './teileChanges'

type Props = {
  /** One part a line. */
  lines: string | undefined
  prices: Readonly<Record<string, unknown>> | null | undefined
  onCommit: (fields: TeileFields) => void
  priced: boolean
  pricingAllowed: boolean
  modeToggleVisible: boolean
  onSetPriced: (priced: true | undefined) => void
  rabattApplies: boolean
  onSetRabattApplies: (applies: true | undefined) => void
  discountPercent: number
  roundFn: RoundFn
  currency: CurrencyFormat
  total: number
}

/** Parts that are damaged or must be replaced: a plain list, or priced and billed with the job. */
export function TeileSection(props: Props) {
  const { lines = '', prices, priced, total, currency, discountPercent, onCommit } = props
  const { t } = useI18n()
  const teile = readTeile({ beschaedigteTeile: lines, beschaedigteTeilePreise: prices })
  const commit = (changed: Teile) => onCommit(writeTeile(changed))
  return (
    <ExtraSection
      title={t.beschaedigteTeile}
      detail={teile.lines.join(', ')}
      summary={
        priced && (
          <SectionSummary
            unpriced={teile.lines.filter((line) => !priceOf(teile, line)).length}
            total={total}
            currency={currency}
          />
        )
      }
    >
      <div className="grid gap-3">
        {props.modeToggleVisible && <ModeSwitch {...props} />}
        <SidedParts {...props} teile={teile} onChange={commit} />
        <div className="flex flex-wrap gap-1.5">
          {SIMPLE_PART_KEYS.map((key) => (
            <ToggleChip
              key={key}
              onClickCapture={goToPrice}
              pressed={teile.lines.includes(t[key])}
              onChange={() => commit(toggleLine(teile, t[key]))}
            >
              {t[key]}
            </ToggleChip>
          ))}
        </div>
        {priced ? (
          <FreeLines teile={teile} onChange={commit} currency={currency} />
        ) : (
          <TextArea
            rows={2}
            aria-label={t.beschaedigteTeile}
            placeholder={t.beschaedigteTeileHint}
            value={lines}
            onChange={(text) => onCommit({ ...writeTeile(teile), beschaedigteTeile: text })}
          />
        )}
      </div>
      {priced && (
        <SectionTotal
          total={total}
          totalLabel={t.teileTotalRowLabel}
          currency={currency}
          discount={
            discountPercent > 0
              ? {
                  label: t.teileRabattLabel,
                  applies: props.rabattApplies,
                  onChange: (applies) => props.onSetRabattApplies(applies || undefined),
                }
              : undefined
          }
        />
      )}
    </ExtraSection>
  )
}

function ModeSwitch({ priced, pricingAllowed, onSetPriced }: Props) {
  const { t } = useI18n()
  return (
    <div className="flex gap-1.5">
      <ToggleChip tone="accent" pressed={!priced} onChange={() => onSetPriced(undefined)}>
        {t.teileModeListOnly}
      </ToggleChip>
      <ToggleChip
        tone="accent"
        pressed={priced}
        disabled={!pricingAllowed && !priced}
        onChange={() => pricingAllowed && onSetPriced(true)}
      >
        {t.teileModePriced}
      </ToggleChip>
    </div>
  )
}

type FreeLinesProps = Pick<Props, 'currency'> & { teile: Teile; onChange: (teile: Teile) => void }

/** Every line that is not one side of a part with two sides. */
function FreeLines({ teile, onChange, currency }: FreeLinesProps) {
  const { t } = useI18n()
  const sided = new Set(sidedParts(t).flatMap(({ left, right }) => [left, right]))
  const free = teile.lines.flatMap((line, index) => (sided.has(line) ? [] : [{ line, index }]))
  return (
    <div className="grid gap-1">
      {free.length > 0 && <RowHead titles={[t.price]} />}
      <ul className="grid gap-1">
        {free.map(({ line, index }) => (
          <PricedRow
            key={index}
            label={line}
            onRename={(text) => onChange(renameLine(teile, index, text))}
            onDelete={() => onChange(removeLine(teile, index))}
          >
            <PriceField
              label={`${t.price}: ${line}`}
              unit={currency.symbol}
              price={priceOf(teile, line)}
              onChange={(price) => onChange(setLinePrices(teile, [line], price))}
            />
          </PricedRow>
        ))}
      </ul>
      <AddField
        placeholder={t.teileAddLinePlaceholder}
        onAdd={(line) => onChange(addLine(teile, line))}
      />
    </div>
  )
}
