import { Plus, Trash2 } from 'lucide-react'
import { memo } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { useOpenJob } from '../../app/state/openJob'
import { formatMoney } from '../../engine/format'
import { PARK_SIZE_CLASSES } from '../../engine/parking/parkCatalogue'
import { needsPaint, type ParkDamageItem, wholeDentCount } from '../../engine/parking/parkItems'
import { formatParkWork, getParkWorkUnit } from '../../engine/parking/parkWorkText'
import { awToMoney } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import type { CurrencyFormat } from '../../engine/types'
import { isFiniteNumber, numberOrZero, ownEntry } from '../../engine/values'
import { getFullLabel } from '../../locales/getFullLabel'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { useRegion } from '../../ui/region'
import { Select } from '../../ui/Select'
import { Switch } from '../../ui/Switch'
import { ToggleChip } from '../../ui/ToggleChip'
import { gridCell } from '../shared/gridKeys'
import { type AwList, getFeatureAw, getPrepShare, getRawAw } from './awList'
import { changeItems, patchItem } from './changeParkJob'
import { DamageNote } from './DamageNote'
import { DamageRow } from './DamageRow'
import { ChipLine } from './DamageWords'
import { DentCount } from './DentCount'
import { MoreOptions } from './MoreOptions'
import { addDentToPanel, isOnPanel, listItems, patchItems, toggleWord } from './parkItemChanges'
import { removeDamage } from './removeDamage'

type Terms = { list: AwList; ansatz: number; currency: CurrencyFormat }

type Props = Terms & {
  panelName: string
  isOpen: boolean
  onToggle: (panelName: string) => void
}

/** A panel with its dents, each priced by its size and features. */
export const PanelCard = memo(function PanelCard({ panelName, isOpen, onToggle, ...terms }: Props) {
  const { list } = terms
  const { t, pdfFullLabels } = useI18n()
  const region = useRegion()
  const isHere = isOnPanel(panelName)
  const lines = useOpenJob(useShallow((job) => listItems(job.currentEstimate).filter(isHere)))
  const hasOwnPrep = useOpenJob((job) => hasCustomPrep(job.currentEstimate.parkSmartCustomPrepAw))
  const share = useOpenJob((job) => getPrepShare(listItems(job.currentEstimate), panelName, list))
  const prepAw = hasOwnPrep && 'firstPanelAw' in list.settings ? 0 : share
  const netAws = lines.map((line) => list.getNetAw(line, lines))
  const unpriced = netAws.filter((aw) => aw <= 0).length
  const name = getFullLabel(pdfFullLabels, panelName)
  const isPainted = needsPaint(lines)
  const patchPanel = (patch: Partial<ParkDamageItem>) =>
    changeItems((items) => patchItems(items, isHere, patch))
  return (
    <DamageRow
      id={panelName}
      panelName={panelName}
      isCustom={lines[0]?.isCustomPanel === true}
      detail={lines.map(describeDents).join(', ')}
      isOpen={isOpen}
      onToggle={() => onToggle(panelName)}
      figures={
        <>
          {unpriced > 0 && (
            <span className="mr-2 font-semibold text-orange-700">
              {t.withoutPrice.replace('{count}', String(unpriced))}
            </span>
          )}
          <WorkFigures aw={sum(netAws) + prepAw} {...terms} isStrong />
          <IconButton
            icon={Trash2}
            label={`${t.parkDelete}: ${name}`}
            onClick={() => removeDamage(name, isHere, t)}
          />
        </>
      }
    >
      {lines.map((line, index) => (
        <DentLine
          key={line.id ?? index}
          {...terms}
          item={line}
          name={lines.length > 1 ? `${name} ${index + 1}` : name}
          netAw={netAws[index] ?? 0}
          isOnly={lines.length === 1}
        />
      ))}
      <div className="flex flex-wrap items-center gap-x-6 gap-y-1">
        <Button
          variant="ghost"
          size="sm"
          icon={Plus}
          className="-ml-2"
          onClick={() => changeItems((items) => addDentToPanel(items, panelName))}
        >
          {t.parkBvatAddDent}
        </Button>
        <Switch
          label={`${t.parkBvatPaintRequired}${isPainted ? ` −${list.settings.paintReductionPct}%` : ''}`}
          title={'firstPanelAw' in list.settings ? getPaintHint(t) : undefined}
          checked={isPainted}
          onChange={(bvatPaintRequired) => patchPanel({ bvatPaintRequired })}
        />
        {prepAw > 0 || !hasOwnPrep ? (
          <span className="text-ink-soft">
            {t.parkBvatPrepLabel} +{formatParkWork(prepAw, region)} {getParkWorkUnit(region)}
            {prepAw === 0 &&
              ` ${t.parkBvatPrepCapped.replace('{cap}', String(list.settings.prepAwCap))}`}
          </span>
        ) : null}
        <DamageNote note={lines[0]?.note} onChange={(note) => patchPanel({ note })} />
      </div>
    </DamageRow>
  )
})

const getPaintHint = (t: ReturnType<typeof useI18n>['t']) =>
  t.parkPaintRateTooltip.replace('{path}', () =>
    [t.settings, t.parkBadge, t.parkModeSmartBerechnung, t.parkBvatSettingsPaintReduction].join(
      ' > ',
    ),
  )

export const hasCustomPrep = (aw: unknown) => isFiniteNumber(aw) && aw >= 0

const describeDents = (item: ParkDamageItem) =>
  `${wholeDentCount(item)} × ${item.bvatSize ? `${item.bvatSize} mm` : '–'}`

type FiguresProps = Omit<Terms, 'list'> & { aw: number; rawAw?: number; isStrong?: boolean }

function WorkFigures({ aw, rawAw = aw, ansatz, currency, isStrong = false }: FiguresProps) {
  const region = useRegion()
  const isReduced = rawAw > 0 && Math.abs(rawAw - aw) > 0.001
  return (
    <span className="flex items-baseline gap-3 whitespace-nowrap tabular-nums">
      {aw > 0 && ansatz > 0 && (
        <span className="text-ink-soft max-sm:hidden">
          {formatMoney(awToMoney(aw, ansatz), currency)}
        </span>
      )}
      <span className="min-w-18 text-right">
        {isReduced && (
          <s className="text-ink-soft mr-1.5 font-normal">{formatParkWork(rawAw, region)}</s>
        )}
        <span className={isStrong ? 'font-semibold' : undefined}>
          {formatParkWork(aw, region)} {getParkWorkUnit(region)}
        </span>
      </span>
    </span>
  )
}

type LineProps = Terms & { item: ParkDamageItem; name: string; netAw: number; isOnly: boolean }

/** Dents of one size. */
function DentLine({ item, name, netAw, isOnly, list, ...terms }: LineProps) {
  const { t } = useI18n()
  const region = useRegion()
  const unit = getParkWorkUnit(region)
  const sizes = PARK_SIZE_CLASSES.map((size) => {
    const aw = numberOrZero(ownEntry(list.settings.sizeAw, String(size)))
    return { value: size, label: `${size} mm — ${formatShort(aw, region)} ${unit}` }
  })
  return (
    <div data-damage={item.id} className="border-rule grid gap-2 not-first:border-t not-first:pt-3">
      <div className="flex flex-wrap items-center gap-x-3 gap-y-2">
        <DentCount
          label={name}
          count={wholeDentCount(item)}
          onChange={(dentCount) => patchItem(item, { dentCount })}
        />
        <Select
          {...gridCell(0)}
          className="w-48"
          aria-label={`${name}: ${t.descriptorGruppeDellengroesse}`}
          value={numberOrZero(item.bvatSize)}
          options={[{ value: 0, label: t.parkBvatNoSize }, ...sizes]}
          onChange={(size) => patchItem(item, { bvatSize: size || undefined })}
        />
        <span className="ml-auto flex items-center gap-1">
          <WorkFigures aw={netAw} rawAw={getRawAw(item, list)} {...terms} />
          {!isOnly && (
            <IconButton
              icon={Trash2}
              label={`${t.parkDelete}: ${name}`}
              onClick={() => removeDamage(name, (one) => one === item, t)}
            />
          )}
        </span>
      </div>
      <ChipLine label={`${t.parkBvatMerkmaleLabel} (${unit})`}>
        {list.features.map(({ id, labelKey }) => {
          const label = translateKey(t, labelKey, id)
          const aw = formatShort(getFeatureAw(list, id), region)
          return (
            <ToggleChip
              key={id}
              title={translateKey(t, `${labelKey}Tooltip`, `${label} +${aw} ${unit}`)}
              pressed={item.bvatMerkmale?.includes(id) ?? false}
              onChange={() => patchItem(item, { bvatMerkmale: toggleWord(item.bvatMerkmale, id) })}
            >
              {label} +{aw}
            </ToggleChip>
          )
        })}
      </ChipLine>
      <MoreOptions hasResult item={item} hidden={list.coveredWords} />
    </div>
  )
}

/** The figures of a table are whole, hours aside. */
const formatShort = (aw: number, region: string) => formatParkWork(aw, region).replace(/\.0$/, '')
