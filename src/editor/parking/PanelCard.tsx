/*
 * Gathers the dents on one panel into a card and adds up their work. The card picks its own items
 * out of the open job by panel name, gets the net work of each from the list, and passes it on to
 * the dent lines. Preparation comes on top, unless the job has its own value for it. Paint and
 * note concern the whole panel, so they are written to each of its items.
 */
import { Plus, Trash2 } from 'lucide-react'
import { memo } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { type AwList, getPrepShare } from '../../engine/parking/awList'
import { needsPaint, type ParkDamageItem, wholeDentCount } from '../../engine/parking/parkItems'
import { sum } from '../../engine/sum'
import type { CurrencyFormat } from '../../engine/types'
import { isFiniteNumber } from '../../engine/values'
import { getFullLabel } from '../../locales/getFullLabel'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { Switch } from '../../ui/Switch'
import { shortRandomId } from '../../utils/shortRandomId'
import { changeItems } from './changeParkJob'
import { DamageNote } from './DamageNote'
import { DamageRow } from './DamageRow'
import { DentLine } from './DentLine'
import { goToDamage } from './goToDamage'
import { addDentToPanel, isOnPanel, listItems, patchItems } from './parkItemChanges'
import { removeDamage } from './removeDamage'
import { useParkWork } from './useParkWork'
import { WorkFigures } from './WorkFigures'

/** On what the figures of all panels depend. */
export type ListTerms = { list: AwList; ansatz: number; currency: CurrencyFormat }

type Props = ListTerms & {
  panelName: string
  isOpen: boolean
  onToggle: (panelName: string) => void
}

/** A panel with its dents, each priced by its size and features. */
export const PanelCard = memo(function PanelCard({ panelName, isOpen, onToggle, ...terms }: Props) {
  const { list, ansatz, currency } = terms
  const { t, pdfFullLabels } = useI18n()
  const work = useParkWork()
  // The same test picks the lines, spreads a patch over the panel and tells removeDamage what to
  // delete, so the three agree on what belongs here.
  const isHere = isOnPanel(panelName)
  // filter makes a new array on each run. useShallow compares the items in it, so the lines count
  // as changed just when an item of this panel was replaced, added or removed.
  const lines = useOpenJob(useShallow((job) => listItems(job.currentEstimate).filter(isHere)))
  // A preparation value set for the job counts just with a smart list. The card then adds 0 for
  // preparation and leaves out the text about it.
  const hasOwnPrep = useOpenJob(
    (job) => list.isSmart && hasCustomPrep(job.currentEstimate.parkSmartCustomPrepAw),
  )
  // Worked out from the items of the whole job, not just from this panel. A change on another
  // panel can therefore alter the figure here.
  const share = useOpenJob((job) => getPrepShare(listItems(job.currentEstimate), panelName, list))
  const prepAw = hasOwnPrep ? 0 : share
  // Kept in the same order as lines, because the dent lines pick their value by index. The full
  // set of lines goes along with each call.
  const netAws = lines.map((line) => list.getNetAw(line, lines))
  // Net values of 4, 0 and 2.5 give one dent without a price, and the header then shows a notice
  // with that number.
  const unpriced = netAws.filter((aw) => aw <= 0).length
  const name = getFullLabel(pdfFullLabels, panelName)
  // Tells a share of 0 on a panel with dents from one on a panel without. The hint about the cap
  // appears just in the first case.
  const hasDents = lines.some((line) => wholeDentCount(line) > 0)
  const isPainted = needsPaint(lines)
  // Writes to all items of the panel. The card reads the note and the custom mark from the first
  // line alone, so a patch to a single item could be missed or lost when that line is deleted.
  const patchPanel = (patch: Partial<ParkDamageItem>) =>
    changeItems((items) => patchItems(items, isHere, patch))
  function addDent() {
    // Made before the change, so that goToDamage can look for the new line by the same id.
    const id = shortRandomId()
    changeItems((items) => addDentToPanel(items, panelName, id))
    goToDamage(id)
  }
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
          <strong className="font-semibold">
            <WorkFigures aw={sum(netAws) + prepAw} ansatz={ansatz} currency={currency} />
          </strong>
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
          className="coarse:-mx-3 -mx-2"
          onClick={addDent}
        >
          {t.parkBvatAddDent}
        </Button>
        <Switch
          label={`${t.parkBvatPaintRequired}${isPainted ? ` −${list.settings.paintReductionPct}%` : ''}`}
          title={list.isSmart ? getPaintHint(t) : undefined}
          checked={isPainted}
          onChange={(bvatPaintRequired) => patchPanel({ bvatPaintRequired })}
        />
        {!hasOwnPrep && (
          <span className="text-ink-soft">
            {t.parkBvatPrepLabel} +{work.write(prepAw)} {work.unit}
            {prepAw === 0 &&
              hasDents &&
              ` ${t.parkBvatPrepCapped.replace('{cap}', String(list.settings.prepAwCap))}`}
          </span>
        )}
        <DamageNote note={lines[0]?.note} onChange={(note) => patchPanel({ note })} />
      </div>
    </DamageRow>
  )
})

/**
 * The path is handed to replace as a function, since a plain string would have signs such as $&
 * read as patterns.
 */
const getPaintHint = (t: ReturnType<typeof useI18n>['t']) =>
  t.parkPaintRateTooltip.replace('{path}', () =>
    [t.settings, t.parkBadge, t.parkModeSmartBerechnung, t.parkBvatSettingsPaintReduction].join(
      ' > ',
    ),
  )

/**
 * 0 is a valid choice and means no preparation work. A missing value, a negative one or NaN counts
 * as not set.
 */
export const hasCustomPrep = (aw: unknown) => isFiniteNumber(aw) && aw >= 0

/**
 * Text for the folded card: 3 dents with size 20 read "3 × 20 mm", and without a size "3 × –".
 */
const describeDents = (item: ParkDamageItem) =>
  `${wholeDentCount(item)} × ${item.bvatSize ? `${item.bvatSize} mm` : '–'}`
