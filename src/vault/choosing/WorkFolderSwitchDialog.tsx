import { PhraseForm } from '../../dialogs/PhraseForm'
import { useI18n } from '../../locales/LocaleProvider'
import { folderSwitchQuestion } from './folderSwitchQuestion'

/** Only who types the phrase gives up what is stored here. */
export function WorkFolderSwitchDialog() {
  const { t } = useI18n()
  const request = folderSwitchQuestion.use()
  return (
    request && (
      <PhraseForm
        {...request.question}
        cancelLabel={t.vaultRelocateCancel}
        allowsBlanks
        answer={request.answer}
      />
    )
  )
}
