/*
 * The settings section in which a support script is checked, looked at and run. load verifies a
 * picked file or pasted text and stores the script with its previews in loaded, or the reason
 * against it in refusal. run asks for confirmation, runs the script from that same object and adds
 * the results. As soon as there are results the run button is gone, so another run needs another
 * check. work tells which of the two steps is under way and locks the controls meanwhile.
 */
import { FileUp, Play, ShieldCheck } from 'lucide-react'
import { useEffect, useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import { showAlert, showGoodNews } from '../../dialogs/notice'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { settingsTarget } from '../../settings/openSettings'
import { useSettings } from '../../storage/stores/settings'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { Notice } from '../../ui/Notice'
import { Section } from '../../ui/Section'
import { TextArea } from '../../ui/TextArea'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { warnBeforeLeaving } from '../../utils/warnBeforeLeaving'
import { getBusinessId } from '../getBusinessId'
import { getRunningVersion } from '../getRunningVersion'
import { previewSupportScript, type SupportOperationPreview } from '../running/previewSupportScript'
import { runSupportScript, type SupportOperationResult } from '../running/runSupportScript'
import { isReadOnlyScript, type SupportScript } from '../scripts/supportScript'
import { verifySupportScript } from '../scripts/verifySupportScript'
import { PlannedActions } from './PlannedActions'
import { ScriptReport } from './ScriptReport'
import { supportScriptErrorText } from './scriptTexts'

/** What runs is the very object that was checked. */
type Loaded = {
  script: SupportScript
  previews: readonly SupportOperationPreview[]
  /**
   * Missing until the script has run. Its presence turns the list from forecast to outcome, takes
   * the run button away and gives ScriptReport a new key, which discards the text copied before
   * the run.
   */
  results?: readonly SupportOperationResult[]
}

export function SupportScriptPanel() {
  const { t } = useI18n()
  // True while the settings are asked to show this very section.
  const isWanted = settingsTarget.use()?.section === 'support-script'
  const [isOpen, setOpen] = useState(false)
  const [pasted, setPasted] = useState('')
  const [refusal, setRefusal] = useState<string>()
  const [loaded, setLoaded] = useState<Loaded>()
  // Undefined when idle. 'checking' shows on the verify button and 'running' on the run button;
  // either one blocks the choice of a file.
  const [work, setWork] = useState<'checking' | 'running'>()
  // Opens the section but never closes it. When the target moves on, the section stays as the user
  // left it, which is why isOpen is a state and not derived from isWanted.
  useEffect(() => {
    if (isWanted) setOpen(true)
  }, [isWanted])

  // Takes a function instead of the text, so that a file is read inside the try and a failure to
  // read it ends as a refusal like the others.
  async function load(read: () => string | Promise<string>) {
    // The previous script goes first. Otherwise its run button would stay while the new one is
    // checked, and also after the new one was refused.
    setLoaded(undefined)
    setRefusal(undefined)
    setWork('checking')
    try {
      // Business, region and version are read at the moment of the check, so a change in the
      // settings since the panel was drawn is taken into account.
      const verdict = await verifySupportScript(await read(), {
        currentCustomerId: getBusinessId(),
        currentRegion: useSettings.getState().region,
        currentAppVersion: getRunningVersion(),
      })
      if (!verdict.ok) setRefusal(supportScriptErrorText(t, verdict.error))
      else {
        const { script } = verdict
        // The previews are awaited before anything is stored, so a script appears together with
        // what it would do. If the preview throws, nothing is loaded and nothing can be run.
        setLoaded({ script, previews: await previewSupportScript(script) })
      }
    } catch (failure) {
      // Whatever was thrown while reading, checking or previewing ends here. The user gets one
      // common text, and the cause goes to the console.
      console.warn('[support] a script could not be read', failure)
      setRefusal(t.supportScriptInvalidJson)
    } finally {
      setWork(undefined)
    }
  }

  // Takes the loaded object as an argument, so what runs after the dialog is what stood on the
  // screen at the click. A script that only reads is announced mildly, one that changes data as a
  // danger.
  async function run({ script, previews }: Loaded) {
    const isReadOnly = isReadOnlyScript(script)
    const isWantedNow = await showConfirm({
      title: isReadOnly ? t.supportScriptReadOnlyConfirmTitle : t.supportScriptConfirmTitle,
      message: isReadOnly ? t.supportScriptReadOnlyConfirmBody : t.supportScriptConfirmBody,
      variant: isReadOnly ? 'info' : 'danger',
      confirmLabel: t.supportScriptConfirmCta,
      cancelLabel: t.abbrechen,
    })
    // Up to here no state was touched: whoever declines finds the panel unchanged, with the run
    // button still there.
    if (!isWantedNow) return
    setWork('running')
    // Gives back the function that lifts the warning. It is called in finally, or the warning
    // would outlast a run that threw.
    const mayLeave = warnBeforeLeaving()
    try {
      const { alreadyApplied, results } = await runSupportScript(script)
      // Shown before the message appears, with the same script and previews; the results are the
      // one addition.
      setLoaded({ script, previews, results })
      // Counts the operations by status for the summary: one that took effect reads '1 angewendet
      // · 0 ohne Treffer · 0 Fehler.'
      const count = (wanted: string) => results.filter(({ status }) => status === wanted).length
      const summary = fillPlaceholders(t.supportScriptSummary, {
        applied: count('applied'),
        noop: count('noop'),
        error: count('error'),
      })
      // A single failed operation makes it an alert, even if the others were applied.
      const tell = count('error') > 0 ? showAlert : showGoodNews
      tell(alreadyApplied ? t.supportScriptAlreadyApplied : summary)
    } catch (failure) {
      // Reached when the run itself threw, not when an operation reports an error. No results are
      // stored then, so the run button stays.
      console.error('[support] the script could not run', failure)
      showAlert(t.supportScriptResultError)
    } finally {
      mayLeave()
      setWork(undefined)
    }
  }

  const isRunning = work === 'running'
  return (
    <Section level={2} title={t.supportScriptTitle} open={isOpen} onOpenChange={setOpen}>
      <div className="space-y-4">
        <p>{t.supportScriptDescription}</p>
        {refusal && <Notice tone="error">{refusal}</Notice>}
        <FileButton
          icon={FileUp}
          accept=".json,application/json"
          disabled={work !== undefined}
          onFiles={([file]) => file && void load(() => file.text())}
        >
          {t.supportScriptPickButton}
        </FileButton>
        <div className="space-y-2">
          <TextArea
            label={t.supportScriptPasteLabel}
            placeholder={t.supportScriptPastePlaceholder}
            rows={3}
            value={pasted}
            onChange={setPasted}
            disabled={isRunning}
            spellCheck={false}
            className="[&_textarea]:max-h-40 [&_textarea]:font-mono [&_textarea]:text-xs"
          />
          <Button
            busy={work === 'checking'}
            disabled={isRunning || !pasted.trim()}
            onClick={() => load(() => pasted)}
          >
            {t.supportScriptVerifyButton}
          </Button>
        </div>
        {loaded && (
          <>
            <Origin script={loaded.script} />
            <PlannedActions previews={loaded.previews} results={loaded.results} />
            {!loaded.results && (
              <Button
                variant={isReadOnlyScript(loaded.script) ? 'primary' : 'danger'}
                icon={Play}
                busy={isRunning}
                onClick={() => run(loaded)}
              >
                {isRunning ? t.supportScriptRunning : t.supportScriptConfirmCta}
              </Button>
            )}
            <ScriptReport
              key={loaded.results ? 'done' : 'preview'}
              {...loaded}
              results={loaded.results}
            />
          </>
        )}
      </div>
    </Section>
  )
}

/**
 * Rendered for a loaded script alone, which has passed verifySupportScript, so the badge needs no
 * check of its own. An empty issuedAt drops out of the facts, and one that formatDateTime gives no
 * text for is shown as it was written.
 */
function Origin({ script: { issuedBy, issuedAt, description } }: Pick<Loaded, 'script'>) {
  const { t } = useI18n()
  const facts = [
    `${t.supportScriptIssuedBy}: ${issuedBy}`,
    issuedAt && `${t.supportScriptIssuedAt}: ${formatDateTime(issuedAt) || issuedAt}`,
  ]
  return (
    <div className="border-rule space-y-1 border-t pt-4">
      <Badge tone="green" icon={ShieldCheck}>
        {t.supportScriptSignatureValid}
      </Badge>
      <p className="text-ink-soft text-sm">{facts.filter(Boolean).join(' · ')}</p>
      <p className="whitespace-pre-line">{description}</p>
    </div>
  )
}
