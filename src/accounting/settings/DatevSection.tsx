/*
 * Lets the user enter the four numbers that the export needs and starts it. The fields are checked
 * on each render, and a click either moves the focus to the first faulty field or loads the
 * exporter and runs it. Its result or its failure is kept in one state, from which the notices
 * below the button are drawn.
 */
import { Download } from 'lucide-react'
import { useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { SettingText } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { errorText } from '../../utils/errorText'
import { type DatevField, readDatevNumbers } from '../datev/datevNumbers'
import type { DatevOutcome } from '../datev/exportDatev'
import { NumbersNotice } from '../NumbersNotice'

/** The four numbers by which the adviser's program knows the business, and the file for it. */
export function DatevSection() {
  const { t } = useI18n()
  const settings = useSettings()
  // Set by the first click and never reset: from then on empty fields show their error too.
  const [isTried, setTried] = useState(false)
  const [isRunning, setRunning] = useState(false)
  // Holds a result or a failure, never both; the key failure tells them apart when the notices are
  // drawn.
  const [outcome, setOutcome] = useState<DatevOutcome | { failure: string }>()
  // Wraps the four fields, so that the search for a faulty one does not leave this card.
  const fields = useRef<HTMLDivElement>(null)
  // Worked out anew on each render from the current settings. Without numbers there is no export,
  // and problems says which field is to blame.
  const { problems, numbers } = readDatevNumbers(settings)

  async function run() {
    // Clears the last notice first, so that an old success does not stand beside a new error in
    // the fields.
    setOutcome(undefined)
    setTried(true)
    if (!numbers) {
      // The fields say what is missing once they are drawn again.
      queueMicrotask(() => fields.current?.querySelector<HTMLElement>('[aria-invalid]')?.focus())
      return
    }
    setRunning(true)
    try {
      // The exporter is loaded on demand. The import stands inside the try, so a failed download
      // ends in the same error notice as a failed export.
      const { exportDatev } = await import('../datev/exportDatev')
      setOutcome(await exportDatev(settings, numbers))
    } catch (failure) {
      console.error('[DATEV]', failure)
      setOutcome({ failure: errorText(failure) })
    }
    // Reached after a failure as well, since the catch does not throw again; otherwise the button
    // would stay busy.
    setRunning(false)
  }

  const describeField = (field: DatevField) => {
    const problem = problems[field]
    // A field that is still empty is not blamed before the first try, but one with a wrong entry
    // shows its error at once. Blanks alone count as empty.
    const isShown = isTried || settings[field]?.trim()
    return { field, error: problem && isShown && t[problem], inputMode: 'numeric' as const }
  }
  return (
    <div className="space-y-4">
      <p className="text-ink-soft text-sm">{t.datevExportHint}</p>
      <div ref={fields}>
        <Fields isLong>
          <SettingText
            {...describeField('datevBeraterNr')}
            label={t.datevBeraterNr}
            placeholder={t.egNumber}
          />
          <SettingText
            {...describeField('datevMandantenNr')}
            label={t.datevMandantenNr}
            placeholder={t.egNumber}
          />
          <SettingText
            {...describeField('datevKontoErloes')}
            label={t.datevKontoErloes}
            placeholder="8400"
          />
          <SettingText
            {...describeField('datevKontoForderungen')}
            label={t.datevKontoForderungen}
            placeholder="1400"
          />
        </Fields>
      </div>
      <Button icon={Download} busy={isRunning} onClick={run}>
        {t.datevExportButton}
      </Button>
      <div role="status" className="empty:hidden">
        {outcome && !('failure' in outcome) && <Told {...outcome} />}
      </div>
      {outcome && 'failure' in outcome && (
        <div ref={showWhole}>
          <Notice tone="error" title={t.exportError}>
            {outcome.failure}
          </Notice>
        </div>
      )}
    </div>
  )
}

/** The card stands at the end of its tab, where what came of it would be out of sight. */
const showWhole = (place: HTMLElement | null) => place?.scrollIntoView({ block: 'nearest' })

/**
 * An export without any bookings gets a warning instead of a success. The lists of numbers follow
 * in both cases, as they can explain why the count is low or 0.
 */
function Told({ count, leftOut, unsent, cancelled, unbilledRentals }: DatevOutcome) {
  const { t } = useI18n()
  return (
    <div ref={showWhole} className="space-y-2">
      {count > 0 ? (
        <Notice tone="success" title={`${count} ${writeCount(t, 'datevExportSuccess', count)}`}>
          {t.datevReplaces}
        </Notice>
      ) : (
        <Notice tone="warning">{t.datevExportEmpty}</Notice>
      )}
      <NumbersNotice reason={t.datevLeftOut} numbers={leftOut} />
      <NumbersNotice reason={t.datevUnsent} numbers={unsent} />
      <NumbersNotice reason={t.datevCancelled} numbers={cancelled} />
      <NumbersNotice reason={t.exportUnbilledRentals} numbers={unbilledRentals} />
    </div>
  )
}
