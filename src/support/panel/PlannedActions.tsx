/*
 * Lists the operations of a support script, one row for each preview. The caller passes the
 * previews before and after the run, and adds the results once there are some. PlannedActions
 * pairs the two, and Outcome decides in each row whether to show the forecast or what came of it.
 * Neither keeps state of its own.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { SupportOperationPreview } from '../running/previewSupportScript'
import type { SupportOperationResult } from '../running/runSupportScript'
import { supportOperationLabel, supportResultLabel } from './scriptTexts'

type Props = {
  /**
   * The opIndex of a preview is used as the position in results, so results must stay in the order
   * of the script's operations.
   */
  previews: readonly SupportOperationPreview[]
  /** None before the script has run. */
  results: readonly SupportOperationResult[] | undefined
}

/**
 * The status of a result is the key, so a new status needs a colour here. Finding nothing to do is
 * no failure and stays grey.
 */
const RESULT_TONES = { applied: 'green', error: 'red', noop: 'slate' } as const

/** What a script would find, and afterwards what it has done. */
export function PlannedActions({ previews, results }: Props) {
  const { t } = useI18n()
  return (
    <div>
      <h3 className="font-semibold">{t.supportScriptPreflightTitle}</h3>
      {!results && <p className="text-ink-soft text-sm">{t.supportScriptPreviewNote}</p>}
      <ul className="divide-rule border-rule mt-2 divide-y border-y">
        {previews.map((preview) => (
          <li key={preview.opIndex} className="flex items-start justify-between gap-3 py-2">
            <span className="min-w-0 wrap-anywhere">
              {[supportOperationLabel(t, preview.op), preview.target].filter(Boolean).join(' · ')}
            </span>
            <Outcome preview={preview} result={results?.[preview.opIndex]} />
          </li>
        ))}
      </ul>
    </div>
  )
}

type OutcomeProps = {
  preview: SupportOperationPreview
  result: SupportOperationResult | undefined
}

/**
 * Without a result the row shows the forecast: 3 expected hits are filled into the text as n,
 * while 0 gets a text of its own.
 */
function Outcome({ preview: { willAffect }, result }: OutcomeProps) {
  const { t } = useI18n()
  if (!result) {
    const found = fillPlaceholders(t.supportScriptOpFound, { n: willAffect })
    return (
      <span className="text-ink-soft shrink-0">
        {willAffect > 0 ? found : t.supportScriptOpMissing}
      </span>
    )
  }
  const { status, affectedCount, detail } = result
  // A count of 0 is left out: one changed setting reads 'gesetzt (1)', while an operation that
  // only reports shows its bare label.
  const count = affectedCount === 0 ? '' : ` (${affectedCount})`
  return (
    <span className="flex shrink-0 flex-col items-end gap-1">
      <Badge tone={RESULT_TONES[status]}>{supportResultLabel(t, result) + count}</Badge>
      {status === 'error' && (
        <span className="max-w-56 text-right text-xs text-red-700">{detail}</span>
      )}
    </span>
  )
}
