/*
 * Puts the open changeNoteQuestion on screen and answers it with the trimmed note, or with
 * undefined when the user cancels or closes. Each keystroke goes into the drafts under the job's
 * id, so giving up keeps the text for the next time that job is asked about.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { TextArea } from '../../ui/TextArea'
import { changeNoteQuestion, keepChangeNote, useChangeNote } from './changeNoteQuestion'

export function ChangeNoteDialog() {
  const request = changeNoteQuestion.use()
  return request && <Question {...request} />
}

type Props = NonNullable<ReturnType<typeof changeNoteQuestion.use>>

/**
 * Blanks alone are no note: the button stays disabled, and a submit leaves the question open.
 */
function Question({ question: { jobId, reportNumber }, answer }: Props) {
  const { t } = useI18n()
  const typed = useChangeNote(jobId) ?? ''
  const note = typed.trim()
  const giveUp = () => answer(undefined)
  return (
    <Dialog
      size="sm"
      title={`${t.subChangesLabel} ${reportNumber}`.trim()}
      onClose={giveUp}
      onSubmit={() => note && answer(note)}
      footer={
        <>
          <Button onClick={giveUp}>{t.abbrechen}</Button>
          <Button variant="primary" type="submit" disabled={!note}>
            {t.weiter}
          </Button>
        </>
      }
    >
      <TextArea
        autoFocus
        label={t.subChangeNoteRequired}
        placeholder={t.subChangeNotePlaceholder}
        rows={3}
        value={typed}
        onChange={(text) => keepChangeNote(jobId, text)}
      />
    </Dialog>
  )
}
