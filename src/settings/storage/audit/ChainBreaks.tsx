/*
 * Lists the breaks that nobody has explained yet, with a button that accepts them together and one
 * per row that exports what is known around its event. Both actions belong to the parent, which
 * also says what is busy; nothing is stored here. BreakFacts writes the text of a row.
 */
import { Stamp } from 'lucide-react'
import { formatDateTime } from '../../../engine/format'
import { useI18n } from '../../../locales/LocaleProvider'
import { translateGerman } from '../../../locales/translateGerman'
import type { TextKey } from '../../../locales/types'
import type { ChainBreak } from '../../../storage/audit/followChain'
import { writeSummary } from '../../../storage/audit/writeSummary'
import { Button } from '../../../ui/Button'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'

/**
 * Limits the rows that are drawn, not what is accepted: the button above the list hands over all
 * breaks, also those that are merely counted below it.
 */
const MOST_SHOWN = 25

type Props = {
  breaks: readonly ChainBreak[]
  isResealing: boolean
  onReseal: (breaks: readonly ChainBreak[]) => void
  /** The event whose package is made now. */
  exported: string | undefined
  onExport: (entryId: string) => void
}

export function ChainBreaks({ breaks, isResealing, onReseal, exported, onExport }: Props) {
  const { t } = useI18n()
  // Of 30 breaks 25 are drawn and 5 are told as a number. With 25 or fewer this is 0 or negative,
  // and the line is left out. A break without an entryId keeps its row but gets no export, as
  // there is no event to ask for.
  const hidden = breaks.length - MOST_SHOWN
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.chainCausesExplainer}</p>
      <div className="flex flex-wrap items-center gap-3">
        <p className="text-ink-soft min-w-0 flex-1 basis-64 text-sm">{t.chainSealHint}</p>
        <Button icon={Stamp} busy={isResealing} onClick={() => onReseal(breaks)}>
          {t.chainSealButton}
        </Button>
      </div>
      <ul className="border-rule divide-rule divide-y rounded-md border">
        {breaks.slice(0, MOST_SHOWN).map((found) => (
          <li
            // Two lines can have followed the one that is missing.
            key={`${found.key} ${found.entryId}`}
            className="flex flex-wrap items-center gap-x-3 gap-y-1 px-3 py-2"
          >
            <BreakFacts found={found} />
            {found.entryId && (
              <Button
                size="sm"
                title={t.chainForensicTooltip}
                busy={exported === found.entryId}
                onClick={() => onExport(found.entryId)}
              >
                {t.chainForensicExport}
              </Button>
            )}
          </li>
        ))}
      </ul>
      {hidden > 0 && <p>{fillPlaceholders(t.chainMoreBreaks, { count: hidden })}</p>}
    </div>
  )
}

/**
 * The satisfies clause ties this table to the kinds of a break: a new kind without a text does not
 * compile, where otherwise its row would lose that word.
 */
const KIND_KEYS = {
  changed: 'chainBreakChanged',
  added: 'chainBreakAdded',
  missing: 'chainBreakMissing',
} as const satisfies Record<ChainBreak['kind'], TextKey>

function BreakFacts({ found }: { found: ChainBreak }) {
  const { t } = useI18n()
  const { timestamp, eventName, entityType, entityId, actorName } = found
  // The summary may be empty; then the name of the event stands in the first line, and without
  // that a dash.
  const summary = writeSummary(found, t)
  const actor = translateGerman(actorName, t)
  // Eight characters are enough to recognise an entity in a narrow row. Without an id this stays
  // empty, and the filter below drops it together with its separator, as it does with a missing
  // type or actor.
  const entity = entityId ? `${entityId.slice(0, 8)}…` : ''
  return (
    <div className="min-w-0 flex-1 basis-56">
      <p className="truncate" title={summary}>
        {summary || eventName || '—'}
      </p>
      <p className="text-ink-soft truncate text-xs">
        {[t[KIND_KEYS[found.kind]], formatDateTime(timestamp), entityType, entity, actor]
          .filter(Boolean)
          .join(' · ')}
      </p>
    </div>
  )
}
