/*
 * Offers, for one panel row, to take over work units that were set by hand or to clear those in
 * the job. Two helpers turn the row into the label and the hint of a checkbox, and a tick is
 * stored by row id through review.choose.
 */
import { useI18n } from '../../../locales/LocaleProvider'
import type { TextTable } from '../../../locales/types'
import { Checkbox } from '../../../ui/Checkbox'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { hasOtherDents, type PanelRow } from '../plan/importPlan'
import type { Review } from './useDocumentImport'

/**
 * A missing value is written as 0.0, and 2 as 2.0.
 */
const writeAw = (aw: number | undefined) => (aw ?? 0).toFixed(1)

function describeOffer(row: PanelRow, t: TextTable) {
  const values = {
    aw: writeAw(row.manualAW),
    cur: writeAw(row.currentManualAW),
    computed: writeAw(row.computedAW),
    source: row.manualSource ?? '',
  }
  // The test is against undefined because false is an offer as well: one that isn't ticked.
  if (row.clearManual !== undefined) return fillPlaceholders(t.docImportManualAwClear, values)
  const isMixed = row.manualReason === 'mixed-size'
  return fillPlaceholders(isMixed ? t.docImportManualAwMixed : t.docImportManualAwLabel, values)
}

function describeConsequence(row: PanelRow, t: TextTable) {
  // The hint names the value of the job only if there is one and the offer isn't to clear it.
  if (row.currentManualAW === undefined || row.clearManual !== undefined)
    return t.docImportManualAwHint
  const text = row.manualFromImport ? t.docImportManualAwFromImport : t.docImportManualAwHasOwn
  return fillPlaceholders(text, { cur: writeAw(row.currentManualAW) })
}

/** Work units that were set by hand, in the document or in the job, win over all dents. */
export function ManualAw({ row, review }: { row: PanelRow; review: Review }) {
  const { t } = useI18n()
  const { id, takeManual, clearManual, currentManualAW } = row
  const isTaken = row.decision === 'take'
  // Undefined means that nothing is offered, and the checkbox is left out. The ?? keeps a
  // takeManual of false, where || would go on to clearManual.
  const isTicked = takeManual ?? clearManual
  const stays = currentManualAW !== undefined && !isTicked && isTaken && hasOtherDents(row)
  return (
    <>
      {isTicked !== undefined && (
        <Checkbox
          className="max-w-2xl text-xs"
          disabled={!isTaken}
          checked={isTicked}
          onChange={(isOn) =>
            review.choose((now) => ({ ...now, manualAw: { ...now.manualAw, [id]: isOn } }))
          }
          label={describeOffer(row, t)}
          hint={describeConsequence(row, t)}
        />
      )}
      {stays && (
        <p className="text-xs text-amber-800">
          {fillPlaceholders(t.docImportManualAwStays, { cur: writeAw(currentManualAW) })}
        </p>
      )}
    </>
  )
}
