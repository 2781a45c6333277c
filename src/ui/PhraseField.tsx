/*
 * Draws a text field for typing a given phrase and shows an error as soon as the text is no longer
 * a beginning of it.
 */
import { useI18n } from '../locales/LocaleProvider'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { cx } from './cx'
import { TextField } from './TextField'

type Props = {
  label?: string
  phrase: string
  /**
   * Held by the caller, who must compare it with the whole phrase: for "abc", both an empty text
   * and "ab" show no error.
   */
  typed: string
  onType: (typed: string) => void
  className?: string
}

/** Nobody deletes everything by a click that went astray. */
export function PhraseField({ label, phrase, typed, onType, className }: Props) {
  const { t } = useI18n()
  return (
    <TextField
      className={cx('max-w-sm [&_input]:font-mono', className)}
      label={label ?? fillPlaceholders(t.resetDataConfirmPrompt, { phrase })}
      placeholder={phrase}
      // Half of it is no mistake yet.
      error={phrase.startsWith(typed) ? undefined : t.workFolderDiscardConfirmMismatch}
      autoComplete="off"
      spellCheck={false}
      value={typed}
      onChange={onType}
    />
  )
}
