/*
 * Shows the diagnosis as a collapsible settings section, with a summary of its hints in the
 * header. Mounting starts a run through diagnose, and the result arrives by way of the shared
 * state that useDiagnosis reads. From that snapshot findHints derives the hints, while
 * DiagnosisFacts shows the details. Refreshing and measuring the photos call diagnose again, and
 * unmounting calls endDiagnosis.
 */
import { ChevronRight, RotateCw } from 'lucide-react'
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { openSettings, settingsTarget } from '../../settings/openSettings'
import { Button } from '../../ui/Button'
import { Section } from '../../ui/Section'
import { Spinner } from '../../ui/Spinner'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { DiagnosisFacts } from './DiagnosisFacts'
import { diagnose, endDiagnosis, useDiagnosis } from './diagnosisState'
import { type DiagnosticHint, findHints } from './findHints'

/** Looks as soon as it is shown. It opens by itself once, where something is wrong. */
export function DiagnosticsPanel() {
  const { t, locale } = useI18n()
  const { snapshot, isRunning } = useDiagnosis()
  // True while the settings were asked to go to this very section.
  const isWanted = settingsTarget.use()?.section === 'diagnosis'
  const [isOpen, setOpen] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the tab is shown
  useEffect(() => {
    // Only this first run may open the section. Later runs update the hints but leave it as the
    // user has set it.
    void diagnose(locale).then((first) => {
      if (first && findHints(first, t).length > 0) setOpen(true)
    })
    // Returned uncalled, so React runs it as the cleanup on unmount.
    return endDiagnosis
  }, [])
  // Reacts to the change, not to the state: a user can close the section while it is still the
  // target, and it stays closed.
  useEffect(() => {
    if (isWanted) setOpen(true)
  }, [isWanted])
  // Derived on each render, so the hints follow both a new snapshot and a change of language. The
  // empty list before the first snapshot isn't a result, which is why Summary gets undefined then
  // and not 0.
  const hints = snapshot ? findHints(snapshot, t) : []

  return (
    <Section
      level={2}
      title={t.diagnoseTitle}
      summary={<Summary hintCount={snapshot && hints.length} />}
      open={isOpen}
      onOpenChange={setOpen}
    >
      <div className="space-y-4">
        {hints.length > 0 && <Hints hints={hints} />}
        <p className="text-ink-soft text-sm">{t.diagnoseDescription}</p>
        {snapshot && (
          <DiagnosisFacts snapshot={snapshot} onMeasure={() => void diagnose(locale, true)} />
        )}
        <Button icon={RotateCw} busy={isRunning} onClick={() => void diagnose(locale)}>
          {t.diagnoseRefresh}
        </Button>
      </div>
    </Section>
  )
}

/** Nobody knows the number before the first look is over. */
function Summary({ hintCount }: { hintCount: number | undefined }) {
  const { t } = useI18n()
  // Has to come before the check for 0, or a first run still under way would look like all is
  // well.
  if (hintCount === undefined) {
    return (
      <span role="status" className="text-ink-soft flex items-center gap-2 font-normal">
        <Spinner />
        {t.diagnoseRunning}
      </span>
    )
  }
  if (hintCount === 0) {
    return <span className="font-normal text-emerald-800">{t.diagnoseAllOk}</span>
  }
  // One hint has a text of its own; for 2 or more the number is filled in.
  const text = hintCount === 1 ? t.diagnoseOneHint : t.diagnoseNHints
  return <span className="text-amber-800">{fillPlaceholders(text, { n: hintCount })}</span>
}

/**
 * Shared by the button and the plain paragraph, so hints with and without a destination line up.
 */
const HINT = 'flex min-h-control w-full items-center gap-2 px-3 py-2 text-left'

/**
 * A hint with a place becomes a button that leads to those settings, and one without is plain
 * text. The text serves as the key, so two hints must not read the same.
 */
function Hints({ hints }: { hints: readonly DiagnosticHint[] }) {
  return (
    <ul className="divide-y divide-amber-200 overflow-clip rounded-md border border-amber-200 bg-amber-50 text-amber-900">
      {hints.map(({ text, place }) => (
        <li key={text}>
          {place ? (
            <button
              type="button"
              className={`${HINT} hover:bg-amber-100`}
              onClick={() => openSettings(...place)}
            >
              <span className="flex-1">{text}</span>
              <ChevronRight aria-hidden className="size-4 shrink-0" />
            </button>
          ) : (
            <p className={HINT}>{text}</p>
          )}
        </li>
      ))}
    </ul>
  )
}
