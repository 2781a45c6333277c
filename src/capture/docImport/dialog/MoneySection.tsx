/*
 * Gathers the amounts of the import plan in one sheet: dismantling work, additional costs, paint,
 * parts and the terms. The rows come from the plan, and the checkboxes write to the choices
 * through choose, while their ticks are read from the plan again; the section keeps no state of
 * its own. Groups offer their choices only where new rows are affected, and Rounding explains a
 * gap between the total of the document and that of the app.
 */
import type { ReactNode } from 'react'
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import { useI18n } from '../../../locales/LocaleProvider'
import { Checkbox } from '../../../ui/Checkbox'
import { Notice } from '../../../ui/Notice'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { isNew, listNewPaint, type MoneyRow } from '../plan/importPlan'
import { MoneyGroup } from './MoneyGroup'
import { PartsGroup } from './PartsGroup'
import { Sheet } from './Sheet'
import { TermsChoices } from './TermsChoices'
import type { Review } from './useDocumentImport'

const Remark = ({ children }: { children: ReactNode }) => (
  <p className="text-ink-soft max-w-2xl text-xs">{children}</p>
)

/** All amounts that enter the job, and what they bring with them. */
export function MoneySection({ review }: { review: Review }) {
  const { t } = useI18n()
  const { plan, job, choose } = review
  const { demontageRows, nebenkostenRows, lackierungRows, legacyFremdRows } = plan
  const { teile, preparationOverride, hourlyRate, discountPercent, disclosures } = plan
  const newDemontage = demontageRows.filter(isNew)
  const newNebenkosten = nebenkostenRows.filter(isNew)
  // This looks at the rows and not at the choice lackierungImport, because the checkbox that
  // switches the paint off depends on it and has to remain for switching it on again.
  const hasPaint = lackierungRows.some(isNew)
  const newPaint = listNewPaint(plan)
  // Rows that are merely kept don't open the section. It takes new or legacy rows, new paint,
  // parts, a preparation override or an hourly rate.
  const isShown =
    newDemontage.length + newNebenkosten.length + legacyFremdRows.length > 0 ||
    hasPaint ||
    teile ||
    preparationOverride ||
    hourlyRate
  if (!isShown) return null

  /** What the discount makes of the new rows. */
  const describeDiscount = (rows: readonly MoneyRow[]) => {
    // The discount is taken from the sum and not row by row. New rows of 200 and 100 at 10 percent
    // make a total of 300 and a delta of 30, so the text compares 270 with 300.
    const total = sum(rows.map(({ price }) => price))
    const delta = (total * discountPercent) / 100
    return fillPlaceholders(t.docImportRabattOutcomes, {
      with: job.formatMoney(total - delta),
      without: job.formatMoney(total),
      delta: job.formatMoney(delta),
    })
  }
  const existingPaint = lackierungRows.filter((row) => !isNew(row))
  // If the paint isn't imported, its new rows vanish and the others are shown as kept, even those
  // that the plan marks as replaced, since nothing takes their place then. The rows are copied for
  // this, so the plan itself stays as it is.
  const shownPaint = plan.lackierungImport
    ? lackierungRows
    : existingPaint.map((row): MoneyRow => ({ ...row, state: 'kept' }))
  // At zero percent both outcomes of a discount choice would be the same, so those checkboxes and
  // the remark on the discount are left out.
  const isDiscounted = discountPercent > 0
  // A single disclosure stands as plain text, several become a list with the texts as keys, so
  // they have to differ from each other. The rounding remark for parts depends on importPrices,
  // because without prices no sum enters the job that could be compared.
  return (
    <Sheet title={t.docImportSectionMoney}>
      <div className="grid gap-4 p-3">
        {disclosures.length > 0 && (
          <Notice tone="warning">
            {disclosures.length === 1 ? (
              disclosures[0]
            ) : (
              <ul className="list-disc pl-4">
                {disclosures.map((text) => (
                  <li key={text}>{text}</li>
                ))}
              </ul>
            )}
          </Notice>
        )}
        <MoneyGroup
          title={t.demontageSectionTitle}
          rows={demontageRows}
          legacyRows={legacyFremdRows}
          job={job}
        >
          {newDemontage.length > 0 && (
            <>
              {isDiscounted && <Remark>{t.docImportDemontageAlwaysDiscounted}</Remark>}
              <Remark>{t.docImportFremdIdentityNote}</Remark>
            </>
          )}
        </MoneyGroup>
        <MoneyGroup title={t.nebenkosten} rows={nebenkostenRows} job={job}>
          {newNebenkosten.length > 0 && isDiscounted && (
            <Checkbox
              label={t.nebenkostenRabattLabel}
              hint={describeDiscount(newNebenkosten)}
              checked={plan.nebenkostenRabattApplies}
              onChange={(isOn) => choose((now) => ({ ...now, nebenkostenRabattApplies: isOn }))}
            />
          )}
        </MoneyGroup>
        <MoneyGroup title={t.docImportLackierungGroup} rows={shownPaint} job={job}>
          {hasPaint && (
            <Checkbox
              label={t.docImportLackierungImport}
              hint={t.docImportLackierungImportHint}
              checked={plan.lackierungImport}
              onChange={(isOn) => choose((now) => ({ ...now, lackierungImport: isOn }))}
            />
          )}
          {newPaint.length > 0 && (
            <>
              {plan.lackierungTotals && <Rounding {...plan.lackierungTotals} review={review} />}
              {isDiscounted && (
                <Checkbox
                  label={t.fremdleistungenRabattLabel}
                  hint={
                    <>
                      {describeDiscount(newPaint)}
                      <br />
                      {t.docImportLackierungRabattHint}
                    </>
                  }
                  checked={plan.lackierungRabattApplies}
                  onChange={(isOn) => choose((now) => ({ ...now, lackierungRabattApplies: isOn }))}
                />
              )}
              <Remark>
                {t.docImportLackierungIdentityNote}
                {!job.isFremdleistungenEnabled && ` ${t.docImportLackierungSettingsOff}`}
              </Remark>
            </>
          )}
        </MoneyGroup>
        {teile && (
          <PartsGroup teile={teile} review={review}>
            {teile.importPrices && <Rounding {...teile} review={review} />}
          </PartsGroup>
        )}
        <TermsChoices review={review} />
      </div>
    </Sheet>
  )
}

type RoundingProps = { documentTotal: number; appTotal: number; review: Review }

/** Each row is rounded to the coins of the job, so that a sum can differ by some of them. */
function Rounding({ documentTotal, appTotal, review: { job } }: RoundingProps) {
  const { t } = useI18n()
  // Subtracting decimal amounts can leave a tiny remainder, as 0.3 - 0.1 gives
  // 0.19999999999999998, so the difference goes through round2 before it is compared with zero. It
  // is positive if the app arrives at more: 100.02 against 100.00 in the document gives 0.02.
  const delta = round2(appTotal - documentTotal)
  if (delta === 0) return null
  return (
    <Remark>
      {fillPlaceholders(t.docImportTeileDualChecksum, {
        doc: job.formatMoney(documentTotal),
        app: job.formatMoney(appTotal),
        delta: job.formatMoney(delta),
      })}
    </Remark>
  )
}
