/*
 * Asks for a phrase to be typed before something is confirmed, and reports the result through
 * `answer`. Closing or cancelling answers false; submitting answers true, but only while the typed
 * text matches.
 */
import { useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { PhraseField } from '../ui/PhraseField'
import type { PhraseOptions } from './phrase'

type Props = PhraseOptions & {
  cancelLabel?: string
  /** Around the phrase. */
  allowsBlanks?: boolean
  answer: (isSure: boolean) => void
}

export function PhraseForm({
  title,
  message,
  confirmLabel,
  cancelLabel,
  phrase,
  allowsBlanks = false,
  answer,
}: Props) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  // Case and inner blanks count. For the phrase 'ab c', typing ' ab c ' matches only with
  // `allowsBlanks`, and 'Ab c' never does. The submit handler checks this as well as the button,
  // so a submit by another way than the button can't say yes.
  const isMatching = (allowsBlanks ? typed.trim() : typed) === phrase
  const cancel = () => answer(false)
  return (
    <Dialog
      title={title}
      onClose={cancel}
      onSubmit={() => isMatching && answer(true)}
      footer={
        <>
          <Button onClick={cancel}>{cancelLabel ?? t.abbrechen}</Button>
          <Button variant="danger" type="submit" disabled={!isMatching}>
            {confirmLabel}
          </Button>
        </>
      }
    >
      <p className="wrap-break-word whitespace-pre-line">{message}</p>
      <PhraseField className="mt-4" phrase={phrase} typed={typed} onType={setTyped} />
    </Dialog>
  )
}
