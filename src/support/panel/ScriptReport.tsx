/*
 * Lets the user give support a written report on a script, before or after it has run, by
 * clipboard or by mail. Both ways build the text anew through buildSupportScriptReport, and
 * useAction supplies the busy state and the problem shown below the buttons. A copied report also
 * stays visible in a field, from which it can be taken by hand.
 */
import { Check, Copy, Mail } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { TextArea } from '../../ui/TextArea'
import { useAction } from '../../ui/useAction'
import { copyTextToClipboard } from '../../utils/clipboard'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { PUBLISHER } from '../../utils/publisher'
import { mailSupport, textFile } from '../contact/mailSupport'
import { getRunningVersion } from '../getRunningVersion'
import { buildSupportScriptReport } from '../report/buildSupportScriptReport'
import type { SupportOperationPreview } from '../running/previewSupportScript'
import type { SupportOperationResult } from '../running/runSupportScript'
import type { SupportScript } from '../scripts/supportScript'

type Props = {
  script: SupportScript
  previews: readonly SupportOperationPreview[]
  /**
   * Undefined as long as the script hasn't run; the report is then built from the script and its
   * previews.
   */
  results: readonly SupportOperationResult[] | undefined
}

const COPIED_MS = 2000

/** What support wants to see when a script finds nothing, or was made to look around. */
export function ScriptReport(props: Props) {
  const { t } = useI18n()
  const [text, setText] = useState<string>()
  const [isCopied, setCopied] = useState(false)
  const { isBusy, problem, run } = useAction()
  const appVersion = getRunningVersion()
  // A function, so the report is built at the click and not with each render.
  const build = () => buildSupportScriptReport({ ...props, appVersion })

  async function copy() {
    const report = await build()
    // Comes before the clipboard on purpose: if copying fails, the text is already on the screen,
    // and a click into the field selects it whole.
    setText(report)
    // Without success the button keeps its label and doesn't claim a copy that isn't there.
    if (!(await copyTextToClipboard(report))) return
    setCopied(true)
    setTimeout(() => setCopied(false), COPIED_MS)
  }

  async function mail() {
    const { scriptId } = props.script
    // The id comes from the script and may hold characters that don't belong in a file name. Each
    // run of them becomes one underscore: 'fix 12/a' gives 'support-report-fix_12_a.txt'. Umlauts
    // are replaced as well, since \w knows only ASCII letters.
    const name = `support-report-${scriptId.replace(/[^\w.-]+/g, '_')}.txt`
    await mailSupport(
      fillPlaceholders(t.supportScriptReportEmailSubject, { scriptId, version: appVersion }),
      t.supportScriptReportEmailBody,
      [textFile(name, await build())],
    )
  }

  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.supportScriptReportHint}</p>
      <div className="flex flex-wrap gap-2">
        <Button icon={isCopied ? Check : Copy} busy={isBusy} onClick={() => run(copy)}>
          {isCopied ? t.supportScriptCopied : t.supportScriptCopyReport}
        </Button>
        {PUBLISHER.supportMail && (
          <Button icon={Mail} busy={isBusy} onClick={() => run(mail)}>
            {t.supportScriptEmailReport}
          </Button>
        )}
      </div>
      {problem !== undefined && <Notice tone="error">{problem}</Notice>}
      {text !== undefined && (
        <TextArea
          label={t.supportScriptOpCollectReport}
          hideLabel
          readOnly
          rows={8}
          value={text}
          onChange={() => undefined}
          onFocus={({ currentTarget }) => currentTarget.select()}
          className="[&_textarea]:font-mono [&_textarea]:text-xs"
        />
      )}
    </div>
  )
}
