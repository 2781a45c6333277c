import { useState } from 'react'
import { formatAmount } from '../../engine/format'
import {
  isCustomerPlaceholderName,
  parseTechnicianList,
} from '../../engine/technicians/technicians'
import type { CurrencyFormat, DemontageItem } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import type { JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { ToggleChip } from '../../ui/ToggleChip'
import { AddField } from './AddField'
import { DemontageItems } from './DemontageItems'
import {
  addItem,
  addText,
  inCatalogueSpelling,
  isPricedItem,
  toggleItem,
  toggleText,
} from './demontageChanges'
import { ExtraSection } from './ExtraSection'
import { goToPrice } from './rowKeys'
import { SectionSummary } from './SectionSummary'
import { SectionTotal } from './SectionTotal'

export type DemontageProps = {
  /** Older jobs hold plain names, one a line. */
  value: string | undefined
  onChangeValue: (text: string | undefined) => void
  items: readonly DemontageItem[]
  onCommitItems: (items: DemontageItem[] | undefined) => void
  /** The names offered as chips. */
  parts: readonly string[]
  isLegacyRecord: boolean
  allowPricing: boolean
  /** Amounts of money beside the work units. */
  allowPauschal: boolean
  /** The job's flat rate covers the removal work. */
  pauschalSuppressed: boolean
  awStep: 0.5 | 0.01
  awUnitLabel: string
  currency: CurrencyFormat
  awTotal: number
  pauschalTotal: number
  saveLocked: boolean
}

/** What has to be removed and refitted for the repair. */
export function DemontagePauschalSection(props: DemontageProps) {
  const { value, items, parts, isLegacyRecord, allowPricing, saveLocked } = props
  const { t } = useI18n()
  const [isPricedFormOpen, setPricedFormOpen] = useState(false)
  const lines = (value ?? '').split('\n').filter((line) => line.trim())
  const labels = items.map(({ label = '' }) => label)
  const isPriced = items.some(isPricedItem)
  const showsItems = !isLegacyRecord || items.length > 0 || isPricedFormOpen
  const showsPrices = allowPricing && (!saveLocked || isPriced)
  const commitLines = (changed: readonly string[]) =>
    props.onChangeValue(changed.length > 0 ? changed.join('\n') : undefined)
  const commitItems = (changed: readonly DemontageItem[]) =>
    props.onCommitItems(changed.length > 0 ? [...changed] : undefined)
  const summary = isLegacyRecord ? [...lines, ...labels] : [...labels, ...lines]

  return (
    <ExtraSection
      title={isLegacyRecord ? t.demontageErforderlich : t.demontageSectionTitle}
      detail={summary.join(', ')}
      summary={<Totals {...props} />}
      isUnpriced={!isPriced}
    >
      <div className="grid gap-2">
        <PartChips
          parts={parts}
          chosen={isLegacyRecord ? lines : labels}
          onToggle={(part) =>
            isLegacyRecord
              ? commitLines(toggleText(lines, part))
              : commitItems(toggleItem(items, part))
          }
          customLines={lines.filter((line) => !parts.includes(line))}
          onRemoveLine={(line) => commitLines(toggleText(lines, line))}
        />
        {isLegacyRecord && (
          <AddField
            onlyByKey
            placeholder={t.demontageOneOffPlaceholder}
            onAdd={(text) => commitLines(addText(lines, text, parts))}
          />
        )}
        {showsItems && items.length > 0 && (
          <DemontageItems {...props} showsPrices={showsPrices} onChange={commitItems} />
        )}
        {showsItems && allowPricing && (
          <AddField
            placeholder={t.demontageOneOffPlaceholder}
            onAdd={(text) => commitItems(addItem(items, inCatalogueSpelling(text, parts)))}
          />
        )}
        {!showsItems && showsPrices && (
          <Button variant="ghost" size="sm" onClick={() => setPricedFormOpen(true)}>
            + {t.demontageAddPricedItem}
          </Button>
        )}
        {props.pauschalSuppressed && isPriced && (
          <Notice>{t.demontageItemsPauschalModeHint}</Notice>
        )}
      </div>
      <SectionTotal
        total={props.pauschalTotal}
        totalLabel={t.demontagePauschalTotalRowLabel}
        currency={props.currency}
        discount={undefined}
      />
    </ExtraSection>
  )
}

function Totals(props: DemontageProps) {
  const { items, awTotal, awUnitLabel, pauschalTotal, currency, pauschalSuppressed } = props
  const { t } = useI18n()
  const isCustomersWork = useOpenJob((job) => isRemovedByCustomer(job.currentEstimate))
  const unpriced = pauschalSuppressed ? 0 : items.filter((item) => !isPricedItem(item)).length
  return (
    <SectionSummary
      unpriced={isCustomersWork ? 0 : unpriced}
      total={pauschalTotal}
      currency={currency}
    >
      {isCustomersWork && unpriced > 0 && (
        <span className="text-ink-soft font-normal">{t.kunde}</span>
      )}
      {awTotal > 0 && `${formatAmount(awTotal, '', currency.decimalSep)} ${awUnitLabel}`}
    </SectionSummary>
  )
}

/** As long as nobody else is named for it. */
const isRemovedByCustomer = ({ demontageTechniker }: JobPayload) =>
  parseTechnicianList(demontageTechniker).every(isCustomerPlaceholderName)

type ChipsProps = {
  parts: readonly string[]
  /** Names of the entries that the chips stand for. */
  chosen: readonly string[]
  onToggle: (part: string) => void
  /** Names that only the plain list knows. */
  customLines: readonly string[]
  onRemoveLine: (line: string) => void
}

function PartChips({ parts, chosen, onToggle, customLines, onRemoveLine }: ChipsProps) {
  const custom = [...new Set(chosen)].filter(
    (label) => label && !parts.includes(label) && !customLines.includes(label),
  )
  return (
    <div className="flex flex-wrap gap-1.5">
      {[...parts, ...custom].map((part) => (
        <ToggleChip
          key={part}
          onClickCapture={goToPrice}
          pressed={chosen.includes(part)}
          onChange={() => onToggle(part)}
        >
          {part}
        </ToggleChip>
      ))}
      {[...new Set(customLines)].map((line) => (
        <ToggleChip key={`line ${line}`} pressed onChange={() => onRemoveLine(line)}>
          {line}
        </ToggleChip>
      ))}
    </div>
  )
}
