/*
 * Lists the damage of a job as rows of a name and a description, and leaves out prices.
 * listDamages first decides between parking damage and hail. Parking damage comes from one of two
 * lists, depending on the pricing mode. Hail panels are put in order and then passed through
 * describePanel, which can drop a panel that needs no work.
 */
import type { ReactNode } from 'react'
import { isParkingPayload } from '../../engine/documentTypes'
import { getDentCounts } from '../../engine/hail/panelAw'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { numberOrZero, readNumber, sanitizeObjectArray, trimmedText } from '../../engine/values'
import type { TranslationSet } from '../../locales/types'
import { sortByPanelOrder } from '../../records/jobs/panelOrder'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { getPanelName } from '../report/panelName'
import { Damage, listWords, PanelName, writeDentCount } from '../report/parking/damageTexts'

/**
 * Both are nodes and not strings, since names carry small print and a new part is set in bold.
 */
export type DamageRow = { name: ReactNode; damage: ReactNode }

/**
 * Drops the letter in front: "s20" becomes "20", and "cOver30" becomes "c>30" and then ">30".
 */
const writeMillimetres = (size: string) => size.replace('Over', '>').replace(/^[a-z]/, '')

/** The lists of the EU count dents by their size: "s20", "c20", "cOver30". */
const listByMillimetres = (counts: object | null | undefined) =>
  Object.entries(counts ?? {}).flatMap(([size, count]) =>
    numberOrZero(count) > 0 ? [`${numberOrZero(count)} × ${writeMillimetres(size)} mm`] : [],
  )

/**
 * Reads every way of counting dents, whatever the tariff of the job, and keeps what is above zero.
 * A panel with { small: 3, large: 1 } gives two entries, and one with just manualAW 5 gives "5 AW"
 * with the word for manual. The order here is the order in the document.
 */
function listDents(panel: JobPanel, { t }: TranslationSet) {
  const { small, medium, large } = getDentCounts(panel)
  const manualAW = numberOrZero(panel.manualAW)
  return [
    small > 0 && `${small} ${t.small}`,
    medium > 0 && `${medium} ${t.medium}`,
    large > 0 && `${large} ${t.large}`,
    ...listByMillimetres(panel.bvatDentCounts),
    ...listByMillimetres(panel.upexBands),
    manualAW > 0 && `${manualAW} AW (${t.manual})`,
  ].filter(Boolean)
}

/** What the repair needs to know of the metal. */
const listMarks = ({ aluminium, hfSteel, glueTech }: JobPanel, { t }: TranslationSet) =>
  [aluminium && t.aluminium, hfSteel && t.hfSteel, glueTech && t.glueTech].filter(Boolean)

function describePanel(panel: JobPanel, texts: TranslationSet): DamageRow[] {
  const dents = listDents(panel, texts)
  // A panel without dents is left out, unless it is to be replaced: a new part is work too. The
  // empty array lets flatMap in listDamages skip the panel.
  if (dents.length === 0 && !panel.neuTeil) return []
  const marks = listMarks(panel, texts)
  return [
    {
      name: (
        <>
          {getPanelName(panel, texts)} {marks.length > 0 && <small>[{marks.join(', ')}]</small>}
        </>
      ),
      damage: (
        <>
          {panel.neuTeil && <b className="alarm">{texts.t.newPart}</b>}
          {panel.neuTeil && dents.length > 0 && ', '}
          {dents.join(', ')}
        </>
      ),
    },
  ]
}

/** A damage that somebody lists without a count is one dent. */
const describeParkDamage = (item: ParkDamageItem, texts: TranslationSet): DamageRow => ({
  name: <PanelName name={trimmedText(item.panelName)} isCustom={false} texts={texts} />,
  damage: (
    <Damage
      note={item.note}
      parts={[
        writeDentCount(readNumber(item.dentCount) || 1, texts),
        item.bvatSize ? `${item.bvatSize} mm` : '',
        ...listWords(item, texts),
      ]}
    />
  ),
})

/**
 * The type is taken from the payload, so it follows any change there.
 */
type Dent = NonNullable<JobPayload['parkDentItems']>[number]

/**
 * An entry of the dent table stands for one dent, so the count is fixed at 1. A missing or zero
 * size leaves its part empty.
 */
const describeParkDent = ({ panelName, sizeCm, note }: Dent, texts: TranslationSet): DamageRow => ({
  name: <PanelName name={trimmedText(panelName)} isCustom={false} texts={texts} />,
  damage: <Damage note={note} parts={[writeDentCount(1, texts), sizeCm ? `${sizeCm} cm` : '']} />,
})

/** What there is to repair, without any price. */
export function listDamages(
  payload: JobPayload,
  { hagelPanelOrder }: AppSettings,
  texts: TranslationSet,
): DamageRow[] {
  if (isParkingPayload(payload)) {
    // A job may hold both lists, as the samples do. Only the one that its mode prices is shown, or
    // the same damage could be listed twice.
    const isByDent = payload.parkPricingMode === 'DENT_TABLE'
    return isByDent
      ? sanitizeObjectArray<Dent>(payload.parkDentItems, []).map((dent) =>
          describeParkDent(dent, texts),
        )
      : sanitizeObjectArray<ParkDamageItem>(payload.parkDamageItems, []).map((item) =>
          describeParkDamage(item, texts),
        )
  }
  // Panels added by hand are treated like the others. Either list may be missing, and a job
  // without both has no rows.
  const panels = [payload.panels, payload.customPanels].flatMap((list) =>
    sanitizeObjectArray<JobPanel>(list, []),
  )
  // Sorting comes before describing, because the finished rows no longer carry the id that the
  // order goes by.
  return sortByPanelOrder(panels, ({ id }) => id, hagelPanelOrder).flatMap((panel) =>
    describePanel(panel, texts),
  )
}
