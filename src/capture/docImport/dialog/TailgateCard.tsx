/*
 * Lets the user say whether the dents of the boot lid belong to the upper half, the lower half or
 * both, and shows beside each option what it would cost. The counts for the upper half come from
 * countUpper, those for the lower half from countLower, and both are priced apart and added up.
 * Choices and typed counts go to review.splitTailgate, and the card shows what then comes back in
 * tailgate.
 */
import { countDents, DENT_SIZES, type DentCounts } from '../../../engine/hail/panelAw'
import { round2 } from '../../../engine/money'
import { clampNumber } from '../../../engine/values'
import { useI18n } from '../../../locales/LocaleProvider'
import { NumberField } from '../../../ui/NumberField'
import { RadioGroup } from '../../../ui/RadioGroup'
import type { DocumentTailgate, TailgateChoice } from '../documentTypes'
import { countLower, countUpper } from '../tailgate'
import { Sheet } from './Sheet'
import type { Review } from './useDocumentImport'

type Props = { review: Review; tailgate: DocumentTailgate }

/** The document counts the boot lid as one part, and the tariff prices each half for itself. */
export function TailgateCard({ review, tailgate }: Props) {
  const { t } = useI18n()
  const { counts, choice, upper, sourceLabel } = tailgate
  const { baseAwFor } = review.job.analysis
  // Without a function for the base work units no option could be priced, so the card is left out.
  if (!baseAwFor) return null

  // The entered split is passed along only while split is the current choice. Under another
  // choice, countUpper is asked for a split without it.
  const upperOf = (value: TailgateChoice['choice']) =>
    countUpper(counts, { choice: value, ...(choice === 'split' && { upper }) })
  function describePrice(above: DentCounts) {
    // The optional calls are needed because the check above doesn't narrow the type inside a
    // function declaration. If either half has no value, no price is shown, as half a sum would
    // mislead. Halves of 1.2 and 0.9 give 2.1 AW, followed by the amount of money if there is one.
    const [upperAw, lowerAw] = [baseAwFor?.(above), baseAwFor?.(countLower(counts, above))]
    if (upperAw === undefined || lowerAw === undefined) return undefined
    const aw = round2(upperAw + lowerAw)
    return [`${aw.toFixed(1)} AW`, review.job.moneyForAw(aw)].filter(Boolean).join(' · ')
  }
  const labels = {
    upper: t.docImportTailgateUpper,
    lower: t.docImportTailgateLower,
    split: t.docImportTailgateSplit,
  }
  // A change to split sends the counts already shown for that option, so the number fields start
  // from them. The other two choices carry no counts.
  const choose = (next: TailgateChoice['choice']) =>
    review.splitTailgate(
      next === 'split' ? { choice: next, upper: upperOf(next) } : { choice: next },
    )
  const rest = countLower(counts, upper)
  // A cleared field arrives as undefined and counts as 0. Entries are clamped to the count in the
  // document, so that with 6 small dents a 9 becomes 6 and the lower half can't fall below zero.
  return (
    <Sheet title={t.docImportTailgateTitle} isAmber>
      <div className="grid gap-2 p-3">
        <p className="text-ink-soft">{t.docImportTailgateHint}</p>
        <p className="font-medium">
          {sourceLabel} — {countDents(counts)} {t.docImportDents} (
          {DENT_SIZES.map((size) => counts[size]).join(' / ')})
        </p>
        <RadioGroup
          label={t.docImportTailgateTitle}
          hideLabel
          value={choice}
          onChange={choose}
          options={(['upper', 'lower', 'split'] as const).map((value) => ({
            value,
            label: (
              <span className="flex flex-wrap gap-x-3">
                {labels[value]}
                <span className="text-ink-soft tabular-nums">{describePrice(upperOf(value))}</span>
              </span>
            ),
          }))}
        />
        {choice === 'split' && (
          <div className="flex flex-wrap items-end gap-2">
            <span className="pb-1.5">{t.docImportTailgateUpperShort}</span>
            {DENT_SIZES.map((size) => (
              <NumberField
                key={size}
                label={{ small: t.dentSmall, medium: t.dentMedium, large: t.dentLarge }[size]}
                className="w-20"
                decimals={0}
                min={0}
                max={counts[size]}
                value={upper[size]}
                onChange={(count = 0) =>
                  review.splitTailgate({
                    choice: 'split',
                    upper: { ...upper, [size]: clampNumber(count, 0, counts[size], 0) },
                  })
                }
              />
            ))}
            <span className="pb-1.5 tabular-nums">
              {t.docImportTailgateLowerShort} {DENT_SIZES.map((size) => rest[size]).join(' / ')}
            </span>
          </div>
        )}
      </div>
    </Sheet>
  )
}
