/*
 * Offers checkboxes for the terms by which the document and the job may differ, the hourly rate
 * and the preparation time. No state is held here: a click hands `choose` an updater that sets
 * takeHourlyRate or takePreparation beside the choices made before. The plan that follows from
 * them comes back as `review`, and its `take` decides whether the box is ticked.
 */
import { useI18n } from '../../../locales/LocaleProvider'
import { Checkbox } from '../../../ui/Checkbox'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { Review } from './useDocumentImport'

/** By what the job counts its work. */
export function TermsChoices({ review: { plan, choose } }: { review: Review }) {
  const { t } = useI18n()
  const { hourlyRate, preparationOverride } = plan
  // Both are objects where the plan has them, so a figure of 0 inside one doesn't hide its box.
  // Without either, no empty grid is left in the dialog.
  if (!hourlyRate && !preparationOverride) return null
  return (
    <div className="grid justify-items-start gap-1">
      {hourlyRate && (
        <Checkbox
          label={fillPlaceholders(t.docImportHourlyRateLabel, {
            doc: hourlyRate.document.toFixed(2),
          })}
          hint={
            hourlyRate.current === undefined
              ? t.docImportHourlyRateHint
              : fillPlaceholders(t.docImportHourlyRateCurrent, {
                  cur: hourlyRate.current.toFixed(2),
                })
          }
          checked={hourlyRate.take}
          onChange={(isOn) => choose((now) => ({ ...now, takeHourlyRate: isOn }))}
        />
      )}
      {preparationOverride && (
        <Checkbox
          label={fillPlaceholders(t.docImportPrepOverride, {
            doc: preparationOverride.documentAW,
            rule: preparationOverride.ruleAW,
          })}
          hint={
            preparationOverride.currentOverride === undefined
              ? t.docImportPrepHint
              : fillPlaceholders(t.docImportPrepHasOverride, {
                  cur: preparationOverride.currentOverride,
                })
          }
          checked={preparationOverride.take}
          onChange={(isOn) => choose((now) => ({ ...now, takePreparation: isOn }))}
        />
      )}
    </div>
  )
}
