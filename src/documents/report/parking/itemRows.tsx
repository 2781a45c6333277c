/*
 * Builds the table rows for parking damages that are not priced by the dent table, as panel,
 * damage and figure. One way writes a row for each item in the given order and lets the caller
 * supply the figure; the other groups the items by panel and reads the work from a list of sizes
 * and features. Both describe the damage through the same component, which drops empty parts, so a
 * part may be an empty string or false.
 */
import { type AwList, getFeatureAw, getRawAw } from '../../../engine/parking/awList'
import {
  groupParkItemsByPanel,
  needsPaint,
  type ParkDamageItem,
  panelNameOf,
  wholeDentCount,
} from '../../../engine/parking/parkItems'
import { formatParkWork, formatShortParkWork } from '../../../engine/parking/parkWorkText'
import type { Maybe } from '../../../engine/types'
import { asList, readNumber, trimmedText } from '../../../engine/values'
import { translateKey } from '../../../locales/translateKey'
import type { TranslationSet } from '../../../locales/types'
import type { ReportCell } from '../jobReportModel'
import { Work } from '../Work'
import { Damage, listWords, PanelName, writeDentCount, writeRepairResult } from './damageTexts'

type Items = readonly ParkDamageItem[]

/** Damages whose price or work was set by hand: a row for each, and what it costs in the last cell. */
export const listItemRows = (
  items: Items,
  texts: TranslationSet,
  writeFigure: (item: ParkDamageItem, index: number) => ReportCell,
): ReportCell[][] =>
  items.map((item, index) => [
    <PanelName
      key="panel"
      name={trimmedText(item.panelName)}
      isCustom={item.isCustomPanel}
      texts={texts}
    />,
    <Damage
      key="damage"
      note={item.note}
      parts={[
        // Somebody who lists a damage without a count means one dent.
        writeDentCount(readNumber(item.dentCount) || 1, texts),
        ...listWords(item, texts),
        writeRepairResult(item, texts),
      ]}
    />,
    writeFigure(item, index),
  ])

/** Damages whose work follows from size and features, by panel. */
export function listAwRows(
  items: Items,
  list: AwList,
  region: Maybe<string>,
  texts: TranslationSet,
): ReportCell[][] {
  const { t } = texts
  // Filtering the list's features, not the item's ids, prints them in the order of the list and
  // skips ids that the list doesn't know.
  const writeFeatures = (item: ParkDamageItem) =>
    list.features
      .filter(({ id }) => asList(item.bvatMerkmale).includes(id))
      .map(({ id, labelKey }) => {
        const aw = formatShortParkWork(getFeatureAw(list, id), region)
        return `${translateKey(t, labelKey, id)} +${aw}`
      })
  const writeOthers = (item: ParkDamageItem) => {
    // Words that the list names as covered are left out. The rest takes the usual path, so a size
    // word that isn't covered still comes first.
    const descriptors = asList(item.descriptors).filter((word) => !list.coveredWords.includes(word))
    return listWords({ descriptors }, texts)
  }
  // A plain string pattern replaces one occurrence, so a translation can hold the placeholder
  // once.
  const paintNote = t.parkBvatPaintReduction.replace('{pct}', `${list.settings.paintReductionPct}`)
  return groupParkItemsByPanel(items).flatMap((panel) => {
    // Paint is decided for the panel as a whole: one answer governs the struck figures of all its
    // rows, while the note about the reduction stands in the first row alone.
    const isPainted = needsPaint(panel)
    return panel.map((item, index): ReportCell[] => {
      // The work of this item before the paint reduction. It is printed struck through on a
      // painted panel, and left out when it is zero; the net work beside it is worked out from the
      // item together with its panel.
      const rawAw = getRawAw(item, list)
      const isFirst = index === 0
      return [
        isFirst && (
          <PanelName
            key="panel"
            name={panelNameOf(panel)}
            isCustom={panel.some(({ isCustomPanel }) => isCustomPanel)}
            texts={texts}
          />
        ),
        <Damage
          key="damage"
          note={item.note}
          parts={[
            writeDentCount(wholeDentCount(item), texts),
            item.bvatSize ? `${item.bvatSize} mm` : '—',
            ...writeFeatures(item),
            ...writeOthers(item),
            writeRepairResult(item, texts),
            isFirst && isPainted && <span className="caution">{paintNote}</span>,
          ]}
        />,
        <>
          {isPainted && rawAw > 0 && <s>{formatParkWork(rawAw, region)}</s>}
          <Work>{formatParkWork(list.getNetAw(item, panel), region)}</Work>
        </>,
      ]
    })
  })
}
