import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { TextField } from '../../ui/TextField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { folderSwitchQuestion } from './folderSwitchQuestion'

/** Only who types the phrase gives up what is stored here. */
export function WorkFolderSwitchDialog() {
  const { t } = useI18n()
  const request = folderSwitchQuestion.use()
  const [typed, setTyped] = useState('')
  if (!request) return null
  const { title, message, confirmLabel, confirmPhrase } = request.question
  const isMatching = typed.trim() === confirmPhrase
  const cancel = () => request.answer(false)
  return (
    <Dialog
      title={title}
      onClose={cancel}
      onSubmit={() => isMatching && request.answer(true)}
      footer={
        <>
          <Button onClick={cancel}>{t.vaultRelocateCancel}</Button>
          <Button variant="danger" type="submit" disabled={!isMatching}>
            {confirmLabel}
          </Button>
        </>
      }
    >
      <p className="wrap-break-word whitespace-pre-line">{message}</p>
      <TextField
        className="mt-4 max-w-sm [&_input]:font-mono"
        label={fillPlaceholders(t.workFolderDiscardConfirmPrompt, { phrase: confirmPhrase })}
        error={typed !== '' && !isMatching ? t.workFolderDiscardConfirmMismatch : undefined}
        autoComplete="off"
        spellCheck={false}
        value={typed}
        onChange={setTyped}
      />
    </Dialog>
  )
}
