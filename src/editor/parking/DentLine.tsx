/*
 * Edits one dent entry of a panel card: how many dents, their size, and the features that add
 * work. Each change is written to the item with patchItem; the store then gives PanelCard new
 * lines, and the net work comes back down as netAw. The options that are needed less often come
 * from useMoreOptions, which supplies a button and a block that are placed apart.
 */
import { Trash2 } from 'lucide-react'
import { getFeatureAw, getRawAw } from '../../engine/parking/awList'
import { PARK_SIZE_CLASSES } from '../../engine/parking/parkCatalogue'
import { type ParkDamageItem, wholeDentCount } from '../../engine/parking/parkItems'
import { numberOrZero, ownEntry } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { IconButton } from '../../ui/IconButton'
import { Select } from '../../ui/Select'
import { ToggleChip } from '../../ui/ToggleChip'
import { gridCell } from '../shared/gridKeys'
import { patchItem } from './changeParkJob'
import { ChipLine } from './DamageWords'
import { DentCount } from './DentCount'
import type { ListTerms } from './PanelCard'
import { toggleWord } from './parkItemChanges'
import { removeDamage } from './removeDamage'
import { useMoreOptions } from './useMoreOptions'
import { useParkWork } from './useParkWork'
import { WorkFigures } from './WorkFigures'

/**
 * netAw is worked out by PanelCard, since the value of one line is taken with the other lines of
 * the panel in view. With isOnly the bin gives way to a gap of the same kind, so the figures don't
 * shift; the last dent goes with the bin of the whole panel.
 */
type Props = ListTerms & { item: ParkDamageItem; name: string; netAw: number; isOnly: boolean }

/** Dents of one size. */
export function DentLine({ item, name, netAw, isOnly, list, ...terms }: Props) {
  const { t } = useI18n()
  const { unit, writeShort } = useParkWork()
  // Each choice names the work it stands for, so that sizes can be compared before choosing. The
  // extra choice 0 means no size and is saved as undefined.
  const sizes = PARK_SIZE_CLASSES.map((size) => {
    // The settings are keyed by text, hence the String call. A size without an entry is listed
    // with 0.
    const aw = numberOrZero(ownEntry(list.settings.sizeAw, String(size)))
    return { value: size, label: `${size} mm — ${writeShort(aw)} ${unit}` }
  })
  // Words that the list already covers are kept out of the further options, so the same trait
  // isn't asked for twice.
  const more = useMoreOptions(item, { hidden: list.coveredWords, hasResult: true })
  return (
    <div
      data-damage={item.id}
      className="group/row border-rule grid gap-2 not-first:border-t not-first:pt-3"
    >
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
        <span className="-mr-2 ml-auto flex items-center gap-1">
          <WorkFigures aw={netAw} rawAw={getRawAw(item, list)} {...terms} />
          {isOnly ? (
            <span className="w-control" />
          ) : (
            <IconButton
              icon={Trash2}
              label={`${t.parkDelete}: ${name}`}
              onClick={() => removeDamage(name, (one) => one === item, t)}
            />
          )}
        </span>
      </div>
      <ChipLine isBare label={`${t.parkBvatMerkmaleLabel} (${unit})`}>
        {list.features.map(({ id, labelKey }) => {
          const label = translateKey(t, labelKey, id)
          // The work that this feature adds, shown on the chip and given to its tooltip as well.
          const aw = writeShort(getFeatureAw(list, id))
          return (
            <ToggleChip
              key={id}
              look="cell"
              title={translateKey(t, `${labelKey}Tooltip`, `${label} +${aw} ${unit}`)}
              pressed={item.bvatMerkmale?.includes(id) ?? false}
              onChange={() => patchItem(item, { bvatMerkmale: toggleWord(item.bvatMerkmale, id) })}
            >
              {label} +{aw}
            </ToggleChip>
          )
        })}
        {more.button}
      </ChipLine>
      {more.options}
    </div>
  )
}
