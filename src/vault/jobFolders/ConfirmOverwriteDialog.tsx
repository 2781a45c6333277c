/*
 * Asks whether waiting folders may be overwritten and passes the answer on. The waiting
 * replacements come from overwriteTarget, and the question is held back until useQuietMoment says
 * that nobody is typing. Question words itself by the tables of those replacements, lists their
 * folders and hands one answer for them all to answerOverwrite.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { answerOverwrite, overwriteTarget, type Replacement } from './overwriteQuestion'
import { useQuietMoment } from './useQuietMoment'

/** One question for all folders that wait for the answer. Only its buttons answer it. */
export function ConfirmOverwriteDialog() {
  const waiting = overwriteTarget.use()
  const isQuiet = useQuietMoment()
  // The tick lives in Question, so it begins empty whenever the question is mounted anew.
  return waiting && isQuiet && <Question waiting={waiting} />
}

function Question({ waiting }: { waiting: readonly Replacement[] }) {
  const { t } = useI18n()
  const [skipFromNowOn, setSkip] = useState(false)
  // The tick goes along with either button: cancelling with it set passes false and true.
  const answer = (isYes: boolean) => void answerOverwrite(isYes, skipFromNowOn)
  // One entry of another table is enough for the general text: two invoices and one estimate give
  // false.
  const isInvoice = waiting.every(({ table }) => table === 'invoices')
  const text = isInvoice
    ? {
        title: t.autoSaveOverwriteInvoiceTitle,
        body: t.autoSaveOverwriteInvoiceBody,
        update: t.autoSaveOverwriteInvoiceUpdateExplain,
        skip: t.autoSaveOverwriteInvoiceSkipExplain,
      }
    : {
        title: t.autoSaveOverwriteTitle,
        body: t.autoSaveOverwriteBody,
        update: t.autoSaveOverwriteUpdateExplain,
        skip: t.autoSaveOverwriteSkipExplain,
      }
  // Several replacements may name one folder. The Set lists it once, which also keeps the keys of
  // the list unique.
  return (
    <Dialog
      size="sm"
      title={text.title}
      footer={
        <>
          <Button onClick={() => answer(false)}>{t.autoSaveOverwriteCancel}</Button>
          <Button variant="primary" autoFocus onClick={() => answer(true)}>
            {t.autoSaveOverwriteConfirm}
          </Button>
        </>
      }
    >
      <p>{text.body}</p>
      <ul className="bg-quiet my-2 max-h-36 space-y-1 overflow-y-auto rounded-md px-3 py-2 font-mono text-xs break-all">
        {[...new Set(waiting.map(({ folder }) => folder))].map((folder) => (
          <li key={folder}>{folder}</li>
        ))}
      </ul>
      <dl className="text-ink-soft mb-3 space-y-1 text-sm">
        <Explanation label={t.autoSaveOverwriteConfirm}>{text.update}</Explanation>
        <Explanation label={t.autoSaveOverwriteCancel}>{text.skip}</Explanation>
      </dl>
      <Checkbox
        label={t.autoSaveOverwriteDontAskAgain}
        checked={skipFromNowOn}
        onChange={setSkip}
      />
    </Dialog>
  )
}

/**
 * Its label is the text of the button that it explains, so the two can't drift apart.
 */
function Explanation({ label, children }: { label: string; children: string }) {
  return (
    <div>
      <dt className="text-ink inline font-medium">{label}: </dt>
      <dd className="inline">{children}</dd>
    </div>
  )
}
